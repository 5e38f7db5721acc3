namespace Tovik.Game;

/// <summary>
/// The result of a run on its way to the server. It takes the place of the run's record in the save and stays there until it
/// is accepted, so that no end of the program loses it. The server pays the same text only once.
/// </summary>
public static class RunReport
{
    public static bool IsKept => AppData.Instance.runReport != "";

    /// <summary>Returns when the report is safe on the disk.</summary>
    public static void Keep(Call report)
    {
        AppData.Instance.runReport = report.Text;
        GameInsideData.Instance.ClearGameInsideData();
        AppData.OnQuitSave();
    }

    /// <summary>Sends the report that is kept. Nobody is told of an answer that comes after the player has gone on without it.</summary>
    public static void SendKept(Action accepted, Action failed)
    {
        var text = AppData.Instance.runReport;
        new Call(Op.Result, text).Ask(() =>
        {
            // Every result that the server takes ends the trial, whoever still waits for it.
            PlayerDataMgr.Instance.UsedTryEquipment();
            if (AppData.Instance.runReport != text)
                return;
            Forget();
            accepted();
        }).Else(_ =>
        {
            if (AppData.Instance.runReport == text)
                failed();
        });
    }

    public static void Forget()
    {
        AppData.Instance.runReport = "";
        AppData.SaveData();
    }
}

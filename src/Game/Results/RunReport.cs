namespace Tovik.Game;

/// <summary>
/// The result of a run on its way to the server. It takes the place of the run's record in the save and stays there until it
/// is accepted, so that no end of the program loses it. The server pays the same text only once.
/// </summary>
public static class RunReport
{
    /// <summary>Returns when the report is safe on the disk.</summary>
    public static void Keep(Call report)
    {
        AppData.Instance.runReport = report.Text;
        GameInsideData.Instance.ClearGameInsideData();
        AppData.OnQuitSave();
    }

    /// <summary>Sends the report that is kept, if there is one.</summary>
    public static Request? SendKept(Action? accepted = null)
    {
        if (AppData.Instance.runReport is not { Length: > 0 } text)
            return null;
        return new Call(Op.Result, text).Ask(() =>
        {
            // Its player may have gone on without it.
            if (AppData.Instance.runReport != text)
                return;
            Forget();
            accepted?.Invoke();
        });
    }

    public static void Forget()
    {
        AppData.Instance.runReport = "";
        AppData.SaveData();
    }
}

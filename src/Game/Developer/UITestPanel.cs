/*
 * Turns a tester's form into calls on the server and writes to the game's managers. OnWake ties
 * the four toggles to their handlers, and the buttons that change something read the test switch
 * and their fields first. Those that set the time, the player, the enemies or the items end with
 * the tip from Done, while a reset loads the game anew instead.
 */
using System.Globalization;

namespace Tovik.Game;

/// <summary>Shortcuts for testers. Each asks the test switch itself, and does nothing with a text that is no number.</summary>
public sealed class UITestPanel : Component
{
    /// <summary>
    /// About a hundred years either way, so AddDays stays well within what DateTime can hold.
    /// </summary>
    private const int MostDays = 36_500;
    private const float MostEnemies = 100;

    /// <summary>Who takes the new time; empty for the game server.</summary>
    public string timeServer = "";

    public InputField dayField = null!;
    public InputField hpField = null!;
    public InputField attackField = null!;
    public InputField enemyMulField = null!;
    public InputField itemIdField = null!;
    public InputField itemNumField = null!;
    public Toggle refreshToggle = null!;
    public Toggle wearToggle = null!;
    public Toggle heroToggle = null!;
    public Toggle relicsToggle = null!;

    private static bool IsOpen => CommonParam.isOpenTest;

    public void Btn_OnChangeTimeClick()
    {
        // One pattern turns away both null from Number and days out of range; 0 and negative days
        // pass.
        if (!IsOpen || Number(dayField) is not ({ } day and >= -MostDays and <= MostDays))
            return;
        Debugger.Log($"day = {day}");
        // Day 0 sends no query at all. The quotes in the format make %20 come out literally as the
        // encoded space; unquoted, the percent sign would be read as part of the format.
        var query = day == 0 ? "" : "?dateString=" + TAStatisticsControl.Now.AddDays(day).ToString("yyyy-MM-dd'%20'HH:mm:ss", CultureInfo.InvariantCulture);
        Http.Get((timeServer == "" ? ServerSystem.Instance.urlPort_Short : timeServer) + Addresses.SetTime + query, request =>
        {
            if (request == null)
                return;
            Debugger.Log("时间设定成功....");
            WindowNodeControl.Instance!.FetchDay();
            Done();
        });
    }

    /// <summary>Nothing that the game holds is true afterwards, so it starts again.</summary>
    public void CleanAllData()
    {
        if (IsOpen)
            ServerSystem.GameDataReset().Ask(() => World.Current.Load("Loading"));
    }

    public void Btn_OnSetPlayerInfoClick()
    {
        if (!IsOpen || Number(hpField) is not { } hp || Number(attackField) is not { } attack)
            return;
        PlayerDataMgr.Instance.SetPlayerBaseInfo_Test(hp, attack);
        Done();
    }

    public void Btn_OnSetEnemyMulClick()
    {
        // TryParse accepts "NaN", which Clamp would let through, so the number must also be
        // finite.
        if (!IsOpen || !float.TryParse(enemyMulField.Value, NumberStyles.Float, CultureInfo.InvariantCulture, out var times) || !float.IsFinite(times))
            return;
        // What is kept is the surplus over 1: 3 is stored as 2, 0.5 is raised to 1 and stored as
        // 0, and 500 is cut to 100 and stored as 99.
        EnemySpawnerMgr.Instance.TestEnemyMul = Math.Clamp(times, 1, MostEnemies) - 1;
        Done();
    }

    public void Btn_OnAddPropItemClick()
    {
        if (IsOpen && Number(itemIdField) is { } id && Number(itemNumField) is { } number)
            ServerSystem.GetPropTest(id, number).Ask(() => ProbabilityDropMgr.Instance.Grant([new(id, number)], "TestPanel")).Then(this, Done);
    }

    /// <summary>
    /// With the test switch off, even turning the toggle on writes false.
    /// </summary>
    public void OnKeepRefreshToggleValueChange(bool isOn) => GameInsideData.Instance.IsKeepRefreshTovik = IsOpen && isOn;

    public void OnWearToogleValueChange(bool isOn) => EquipmentDataMgr.Instance.isAllWearRed = IsOpen && isOn;

    public void OnHeroMaxToogleValueChange(bool isOn) => PlayerDataMgr.Instance.Param_IsAllHeroEntry = IsOpen && isOn;

    public void OnRelicsMaxToogleValueChange(bool isOn) => AltarDataMgr.Instance.Param_IsAllRelicsEntry = IsOpen && isOn;

    public void Btn_OnTestBenchClick()
    {
        if (IsOpen)
            TestBench.Open();
    }

    public void Btn_OnCloseClick() => Node.On = false;

    protected override void OnWake()
    {
        refreshToggle.Changed += OnKeepRefreshToggleValueChange;
        wearToggle.Changed += OnWearToogleValueChange;
        heroToggle.Changed += OnHeroMaxToogleValueChange;
        relicsToggle.Changed += OnRelicsMaxToogleValueChange;
    }

    /// <summary>
    /// Null for an empty text, a fraction such as "1.5" or a number beyond int, so callers can test
    /// it with a pattern.
    /// </summary>
    private static int? Number(InputField field) => int.TryParse(field.Value, CultureInfo.InvariantCulture, out var number) ? number : null;

    private static void Done() => UIDynamicEffectMgr.Instance.ShowCommonTipsEffect(null, "Done");
}

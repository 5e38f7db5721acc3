namespace Tovik.Game;

/// <summary>A counter of the wallet. What was won is counted up when its icons arrive here.</summary>
public sealed class UICurrencyShow : Component
{
    private const float Flight = 0.9f;
    private const int Steps = 20;
    private const float Pause = 0.03f;

    public Enums.CurrencyType type;
    public Text numText = null!;

    private int shown;

    protected override void OnEnable()
    {
        RefreshText();
        CurrencyMgr.Instance.OnRefreshCurrencyAction += Change;
    }

    protected override void OnDisable() => CurrencyMgr.Instance.OnRefreshCurrencyAction -= Change;

    public void RefreshText()
    {
        StopRoutines();
        Show(CurrencyMgr.Instance.GetCurrencyByType(type));
    }

    private void Change()
    {
        if (CurrencyMgr.Instance.GetCurrencyByType(type) <= shown)
        {
            RefreshText();
            return;
        }
        StopRoutines();
        Run(CountUp());
    }

    private IEnumerator<Wait> CountUp()
    {
        // The grant comes first and opens the tip in the same breath.
        yield return Wait.Frame;
        if (UIMgr.Instance is { } screens && screens.IsShowByTip(UITipId.Award))
        {
            while (screens.IsShowByTip(UITipId.Award))
                yield return Wait.Frame;
            yield return Wait.Real(Flight);
        }
        var from = shown;
        for (var i = 1; i <= Steps; i++)
        {
            // Read anew each time: the wallet may change meanwhile.
            var held = CurrencyMgr.Instance.GetCurrencyByType(type);
            Show(from + (int)((long)(held - from) * i / Steps));
            SoundSys.Instance?.PlaySoundByType(SoundType.CounterTick);
            yield return Wait.Real(Pause);
        }
        Show(CurrencyMgr.Instance.GetCurrencyByType(type));
    }

    private void Show(int number)
    {
        shown = number;
        numText.text = Common.ConvertIntToString(number);
    }
}

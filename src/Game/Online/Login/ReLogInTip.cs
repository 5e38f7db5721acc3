namespace Tovik.Game;

/// <summary>The session was replaced by a later login. The game stands still until one press has logged in again.</summary>
public sealed class ReLogInTip : Component
{
    private float foundScale;
    private bool foundPlaying;
    private bool isLogInStay;

    public void Btn_OnLogInClick()
    {
        if (isLogInStay)
            return;
        isLogInStay = true;
        LoadingDataMgr.Instance.LogInAgain().Then(this, () => UIMgr.Instance.HideTip(UITipId.ReLogIn)).Else(_ => isLogInStay = false);
    }

    protected override void OnEnable()
    {
        isLogInStay = false;
        Hold();
    }

    /// <summary>A dialog behind the tip may have closed meanwhile and let the clock run.</summary>
    protected override void OnLateFrame()
    {
        if (GameTime.Scale != 0)
            Hold();
    }

    /// <summary>Puts back the scale that was found, unless the run has been stopped meanwhile, as by its end.</summary>
    protected override void OnDisable() => GameManager.Instance.SetTimeScale_Force(foundPlaying && !GameManager.Instance.IsPlaying ? 0 : foundScale);

    private void Hold()
    {
        (foundScale, foundPlaying) = (GameTime.Scale, GameManager.Instance.IsPlaying);
        GameManager.Instance.SetTimeScale_Force(0);
    }
}

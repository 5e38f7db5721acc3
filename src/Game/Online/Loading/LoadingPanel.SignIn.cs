namespace Tovik.Game;

// From the name of the account to the game.
public sealed partial class LoadingPanel
{
    private const float SignInAfter = 0.1f;
    private const int ShortestTestName = 5;

    /// <summary>A second login would end the session of the first.</summary>
    private bool signingIn;
    private bool isSignInSuccess;

    public void SDKInitFinishEvent(string name)
    {
        ServerSystem.Instance.SetUserName(name);
        Delay.DelayInvoke(this, isOpenTest ? ShowRegister : Btn_OnSignInClick, SignInAfter, true);
    }

    public void Btn_OnSignInClick()
    {
        if (signingIn || isSignInSuccess)
            return;
        signingIn = true;
        ShowProgress();
        SignIn();
    }

    public void Btn_OnRegisterClick()
    {
        var name = registerField.Get<InputField>()!.Value;
        if (name.Length < ShortestTestName)
        {
            Debugger.Log($"Regist userName is too short [{name}]");
            return;
        }
        AppData.Clear();
        ServerSystem.Instance.SetTestUserName(name);
        Btn_OnSignInClick();
    }

    private void SignIn() => ServerSystem.Game_Register(SDKControl.Instance.AdVideoID())
        .Ask(LoadingDataMgr.Instance.Begin).Then(this, SettleLastRun).Else(ResultCallBack);

    /// <summary>Nobody knows whether the server has counted a result that got no answer, so a second login says what the account has after it.</summary>
    private void SettleLastRun()
    {
        if (KeptReport.Exists)
            KeptReport.Send(SignIn, CallBack_LogIn);
        else
            CallBack_LogIn();
    }

    private void CallBack_LogIn()
    {
        isSignInSuccess = true;
        ShopDataMgr.Instance.LoadingLocalPositionData();
        LogInControl.Instance.EnterGame();
        SDKControl.Instance.LoadingTrigger();
        curtain.Lift();
        World.Current.Load("Game");
    }

    private void ResultCallBack(Outcome outcome)
    {
        signingIn = false;
        var detail = outcome.Refusal is { } code ? $"{(int)code}" : outcome.Flag == Outcome.Failed ? outcome.Text : $"{outcome.Flag}";
        ShowFailure(NoLoginText, $"PlayerID : {AppData.Instance.roleID} Error : {detail}", logInBtn);
    }
}

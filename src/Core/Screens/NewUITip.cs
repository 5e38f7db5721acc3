namespace Tovik.Core;

/// <summary>A tip, known by its id. Its own script stands on the same object and listens for the argument.</summary>
public sealed class NewUITip : AbstractUIWindow
{
    public UITipId tip;

    private Params? mParam;

    public event Action<Params?>? onParamChange;

    public void SetParam(Params? param)
    {
        mParam = param;
        onParamChange.Raise(mParam);
    }
}

namespace Tovik.Core;

/// <summary>A screen that opens above the window, with one argument for the script that stands on the same object.</summary>
public abstract class AbstractUIPopup : AbstractUIWindow
{
    public event Action<Params?>? onParamChange;

    public void SetParam(Params? param) => onParamChange.Raise(param);

    protected override void OnWake()
    {
        if (Get<IArgumentTaker>() is { } script)
            onParamChange += script.Take;
    }
}

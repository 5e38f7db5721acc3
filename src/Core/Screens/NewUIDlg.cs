namespace Tovik.Core;

/// <summary>A dialog, known by its id. Its own script stands on the same object and listens for the argument.</summary>
public sealed class NewUIDlg : AbstractUIWindow
{
    public UIDlgId dlg;

    private Params? mParam;

    public event Action<Params?>? onParamChange;

    public void SetParam(Params? param)
    {
        mParam = param;
        onParamChange.Raise(mParam);
    }
}

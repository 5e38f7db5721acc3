namespace Tovik.Core;

/// <summary>A switch with one look for on and one for off.</summary>
public sealed class SwitchUI : Component
{
    public Node openGo = null!;
    public Node closeGo = null!;
    public bool isOpen = true;

    /// <summary>Shows a state without taking it on.</summary>
    public void InitData(bool isFlag)
    {
        openGo.On = isFlag;
        closeGo.On = !isFlag;
    }

    public void OnHandleClick(Action? callback)
    {
        isOpen = !isOpen;
        ChangeStatue(isOpen, callback);
    }

    public void ChangeStatue(bool isFlag, Action? callback)
    {
        InitData(isFlag);
        callback?.Invoke();
    }
}

namespace Tovik.Core;

/// <summary>What makes an object a screen: it is open while the object is on.</summary>
public abstract class AbstractUIWindow : Component
{
    /// <summary>Screens with a higher number are drawn above the others of their kind; the same number keeps the order of the ids.</summary>
    public int height;

    /// <summary>Only the common frame stands here until the screen itself is made.</summary>
    public bool isFrame;

    /// <summary>Opens the screen. One that is just closing is closed at once, so that it opens like any other.</summary>
    public virtual void Show()
    {
        if (Node.Get<DlgAction>() is { Closing: true } action)
            action.Close();
        Node.On = true;
    }

    public virtual void Hide()
    {
        if (!Node.On)
            return;
        if (Node.Get<DlgAction>() is { } action)
            action.Hide(false);
        else
            Node.On = false;
    }

    /// <summary>For screens where closing means nothing more.</summary>
    public void Btn_OnCloseClick() => Hide();
}

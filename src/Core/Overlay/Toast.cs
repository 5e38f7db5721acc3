namespace Tovik.Core;

/// <summary>A line that floats up in the middle of the display.</summary>
public static class Toast
{
    public static void Tell(int textId) => UIDynamicEffectMgr.Instance.ShowCommonTipsEffect(null, LanguageMgr.GetMessageByTextId(textId));

    /// <summary>Why a press has done nothing.</summary>
    public static void Refuse(int textId) => Refuse(LanguageMgr.GetMessageByTextId(textId));

    public static void Refuse(string message) => UIDynamicEffectMgr.Instance.ShowCommonTipsEffect_Other(null, message);
}

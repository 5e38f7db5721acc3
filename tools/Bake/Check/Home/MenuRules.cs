using Tovik.Runtime.Objects;

namespace Tovik.Bake.Check;

/// <summary>
/// Each feature button of a page has a type of its own, a name and a picture; each kind of timed gift has a button; each chapter
/// has as many stages as its page has boxes.
/// </summary>
public static class MenuRules
{
    public static IEnumerable<string> Look(Node model)
    {
        var seen = new HashSet<PanelButtonType>();
        foreach (var button in model.FindAll<UIButtonStorageItem>())
        {
            if (!seen.Add(button.m_BtnType))
                yield return $"there are two feature buttons of the type {button.m_BtnType}";
            if (button.nameText.textId == 0)
                yield return $"the feature button {button.m_BtnType} has no name";
            if (button.iconImage.picture == null)
                yield return $"the feature button {button.m_BtnType} has no picture";
        }
        if (model.Find<ButtonFoldingTip>() is { } folded)
            foreach (var type in ConfigAssetsMgr.BuiltIn._timeGiftConfig.Rows.Select(gift => gift.giftType).Distinct())
                if (!folded.timeGiftList.Exists(button => button.m_GiftType == type))
                    yield return $"there is no button for the timed gifts of the type {type}";
        if (model.Get<UIChapterItem>() is not { unitList.Count: var boxes })
            yield break;
        foreach (var (chapter, stages) in ConfigAssetsMgr.BuiltIn._stageConfig.Rows.CountBy(stage => stage.chapterId))
            if (stages != boxes)
                yield return $"chapter {chapter} has {stages} stages for {boxes} boxes";
    }
}

using Tovik.Protocol;
using Tovik.Runtime.Objects;

namespace Tovik.Bake.Check;

/// <summary>
/// Each red point and feature button has its line; each button of a page has a type of its own, a name and a picture; each kind of
/// timed gift has a button; each chapter has as many stages as its page has boxes.
/// </summary>
public static class MenuRules
{
    private static readonly HashSet<Enum> Known = [.. MenuLines.Signs.Select(line => line.Sign), Marker.None];

    /// <summary>The login is answered at the door; the others wait for an operator or a developer.</summary>
    private static readonly Op[] Apart = [Op.Game_Init, Op.Game_Register, Op.ResultCheck, Op.GameData];

    /// <summary>The red points and feature buttons that an object shows.</summary>
    public static IEnumerable<Enum> Signs(Node model) =>
        model.FindAll<UIMarker>().Select(marker => (Enum)marker.of).Concat(model.FindAll<UIButtonStorageItem>().Select(button => (Enum)button.m_BtnType));

    /// <summary>Those of them that no line gives a meaning.</summary>
    public static IEnumerable<(string Sign, string What)> Unknown(Node model) => Signs(model).Where(sign => !Known.Contains(sign)).Select(sign => ($"{sign}", sign is Marker
        ? $"nothing says when the marker {sign} is lit: Markers.Table.cs lacks its line"
        : $"nothing says where the feature button {sign} leads: FeatureButton.cs lacks its line"));

    /// <summary>Operations that the server would answer, but that nobody sends, and the other way round.</summary>
    public static IEnumerable<string> Operations(Source source)
    {
        foreach (var op in Enum.GetValues<Op>().Except(Apart).Select(op => $"{op}"))
            if (source.Answers(op) != source.Sends(op))
                yield return source.Answers(op) ? $"the game never sends {op}; a list is fetched by a line in Loads.cs" : $"the server has no rule for {op}";
    }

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

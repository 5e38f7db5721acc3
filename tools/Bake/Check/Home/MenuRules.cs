using System.Xml;
using System.Xml.Linq;
using Tovik.Protocol;
using Tovik.Runtime.Content;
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

    /// <summary>The theme's buttons that do nothing until they are told what.</summary>
    private static readonly Lazy<HashSet<string>> Clickable = new(() =>
    {
        var pieces = Library.Read(Path.Combine(Library.Folder, "theme.xml")).Elements("Template").ToDictionary(piece => piece.Attribute("name")!.Value);
        return [.. pieces.Where(piece => piece.Key.EndsWith("Button", StringComparison.Ordinal) && piece.Key != "GreyButton" && Original(piece.Value).Attribute("click")?.Value == "").Select(piece => piece.Key)];

        XElement Original(XElement piece) => piece.Attribute("like") is { } like ? Original(pieces[like.Value]) : piece;
    });

    /// <summary>The red points and feature buttons that an object shows.</summary>
    public static IEnumerable<Enum> Signs(Node model) =>
        model.FindAll<UIMarker>().Select(marker => (Enum)marker.of).Concat(model.FindAll<UIButtonStorageItem>().Select(button => (Enum)button.m_BtnType));

    /// <summary>Those of them that no line gives a meaning.</summary>
    public static IEnumerable<Finding> Unknown(IEnumerable<Enum> signs) => signs.Where(sign => !Known.Contains(sign)).Select(sign => sign is Marker
        ? Finding.By(" Table =", Source.PathOf("Game/Menu/Markers/Markers.Table.cs"), $"no line says when the marker {sign} is lit")
        : Finding.By(" All =", Source.PathOf("Game/Menu/Buttons/FeatureButton.cs"), $"no line says where the feature button {sign} leads"));

    /// <summary>The signs of these screens that no page shows. A finding stands where a neighbour is shown.</summary>
    /// <param name="shown">All that are, with the place.</param>
    public static IEnumerable<Finding> Unseen(IReadOnlySet<Enum> screens, IReadOnlyDictionary<Enum, Finding> shown)
    {
        foreach (var (sign, screen) in MenuLines.Signs.Where(line => screens.Contains(line.Screen) && !shown.ContainsKey(line.Sign)))
            if (sign is PanelButtonType)
                yield return shown[Nearest(sign)] with { What = $"no page has the feature button {sign}" };
            // It belongs on the button that leads to the same screen, and may only be missing with that.
            else if (MenuLines.Signs.FirstOrDefault(line => line.Sign is PanelButtonType && line.Screen.Equals(screen)).Sign is not { } button)
                yield return shown[Nearest(sign)] with { What = $"no {nameof(UIMarker)} shows the marker {sign}" };
            else if (shown.TryGetValue(button, out var place))
                yield return place with { What = $"no {nameof(UIMarker)} shows the marker {sign}" };

        Enum Nearest(Enum sign) => shown.Keys.Where(other => other.GetType() == sign.GetType()).MinBy(other => Math.Abs(Convert.ToInt32(other) - Convert.ToInt32(sign)))!;
    }

    /// <summary>Operations that the server would answer, but that nobody sends, and the other way round.</summary>
    public static IEnumerable<Finding> Operations(Source source)
    {
        foreach (var op in Enum.GetValues<Op>().Except(Apart))
            if (source.Answers(op) && !source.Sends(op))
                yield return IsLoad(op)
                    ? Finding.By(" All =", Source.PathOf("Game/Menu/Lists/Loads.cs"), $"no line fetches the list {op}")
                    : Declared(op, $"the game never sends {op}: its method in src/Game/Online/Operations is missing, or nothing calls it");
            else if (source.Sends(op) && !source.Answers(op))
                yield return Declared(op, $"the server has no rule for {op}: no method in src/Server has [Operation(Op.{op})]");
        foreach (var op in Loads.All.Select(load => load.Op).Distinct())
            if (!IsLoad(op))
                yield return Declared(op, $"{op} only fetches a list, but lacks [Load]");

        static bool IsLoad(Op op) => typeof(Op).GetField($"{op}")!.IsDefined(typeof(LoadAttribute), false);

        static Finding Declared(Op op, string what) => Finding.By($" {op} =", Source.PathOf("Protocol/Op.cs"), what);
    }

    /// <summary>Buttons that a screen's file writes without saying what they do, and texts without words. A grey button only says that there is nothing to press.</summary>
    public static IEnumerable<Finding> Dead(string file) =>
        from piece in Library.Read(file).Descendants()
        let lacks = Clickable.Value.Contains(piece.Name.LocalName) && piece.Attribute("click") == null ? "click"
            : piece.Name == "Text" && !piece.HasElements && piece.Attribute("text") == null && piece.Attribute("id") == null ? "text" : null
        where lacks != null
        select new Finding(file, $"the {piece.Name} {piece.Attribute("name")?.Value ?? piece.Attribute("text")?.Value} has no {lacks}", ((IXmlLineInfo)piece).LineNumber);

    public static IEnumerable<Finding> Look(Node model, string file)
    {
        var seen = new HashSet<PanelButtonType>();
        foreach (var button in model.FindAll<UIButtonStorageItem>())
        {
            if (!seen.Add(button.m_BtnType))
                yield return Of(button, $"there are two feature buttons of the type {button.m_BtnType}");
            if (button.nameText.textId == 0)
                yield return Of(button, $"the feature button {button.m_BtnType} has no name");
            if (button.iconImage.picture == null)
                yield return Of(button, $"the feature button {button.m_BtnType} has no picture");
            if (button.Node.Up<UIButtonStorageGroup>() is { } group && !group.storgeList.Contains(button) && !group.endList.Contains(button))
                yield return Of(button, $"the feature button {button.m_BtnType} gets no place in its group without id=\"{nameof(group.storgeList)}\" or \"{nameof(group.endList)}\"");
        }
        if (model.Find<ButtonFoldingTip>() is { } folded)
            foreach (var type in ConfigAssetsMgr.BuiltIn._timeGiftConfig.Rows.Select(gift => gift.giftType).Distinct())
                if (!folded.timeGiftList.Exists(button => button.m_GiftType == type))
                    yield return new(file, $"there is no button for the timed gifts of the type {type}");
        if (model.Get<UIChapterItem>() is not { unitList.Count: var boxes })
            yield break;
        foreach (var (chapter, stages) in ConfigAssetsMgr.BuiltIn._stageConfig.Rows.CountBy(stage => stage.chapterId))
            if (stages != boxes)
                yield return new(file, $"chapter {chapter} has {stages} stages for {boxes} boxes");

        Finding Of(UIButtonStorageItem button, string what) => Finding.By($"\"{button.m_BtnType}\"", file, what);
    }
}

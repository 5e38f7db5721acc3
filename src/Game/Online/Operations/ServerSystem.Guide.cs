/*
 * Puts the guide string, as given, into one call under `newUserGuide`.
 */
namespace Tovik.Game;

public sealed partial class ServerSystem
{
    public static Call SendGuideData(string guideInfo) => new(Op.SendGuideData, ("newUserGuide", guideInfo));
}

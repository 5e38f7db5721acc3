/*
 * Builds three untyped calls; `GameDataReset` and `GameData_Add` share `Op.GameData` and differ by
 * `command`, 1 or 2.
 */
namespace Tovik.Game;

public sealed partial class ServerSystem
{
    public static Call GetPropTest(int id, int num) => new(Op.GetPropTest, ("id", id), ("num", num));

    public static Call GameDataReset() => new(Op.GameData, ("command", 1));

    public static Call GameData_Add(int id, int num) => new(Op.GameData, ("command", 2), ("data", Call.Object(("id", id), ("num", num))));
}

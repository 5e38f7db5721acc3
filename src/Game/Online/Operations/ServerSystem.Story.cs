/*
 * Builds one untyped call that submits a story record by id.
 */
namespace Tovik.Game;

public sealed partial class ServerSystem
{
    public static Call SubmitStoryRecord(int id) => new(Op.SubmitStoryRecord, ("id", id));
}

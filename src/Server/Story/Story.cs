/*
 * Accepts a finished story record, raises the highest id reached, which Fill sends at login, and
 * tells the collection of a skill tied to it.
 */
namespace Tovik.Server;

/// <summary>How far the story is told.</summary>
public sealed class Story : IInLogin
{
    public int highest;

    public void Fill(Turn turn, LoginReply login) => login.storyId = highest;

    [Operation(Op.SubmitStoryRecord)]
    public Reply Finish(Turn turn, int id)
    {
        var lines = turn.Tables._storyConfig;
        var line = lines.GetInfo(id) ?? throw new Refusal(Code.UnknownId);
        turn.Need(turn.Of<Stages>().IsReached(line.chapterId), Code.ConditionNotMet);
        // Of a chapter's records of one type, the last alone counts: with 5, 6 and 7, only 7
        // passes.
        turn.Need(lines.GetInfoList(line.chapterId).FindLast(other => other.type == line.type)?.index == id, Code.ConditionNotMet);
        highest = Math.Max(highest, id);
        if (turn.Tables._skillCollectConfig.GetSkillId(id) is > 0 and var weapon)
            turn.Of<Collection>().Meet(weapon, inRed: false);
        return Reply.None;
    }
}

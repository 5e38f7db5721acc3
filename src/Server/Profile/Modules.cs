namespace Tovik.Server;

/// <summary>The corners of the shop and of other pages that pay for one video a day.</summary>
public sealed class Modules : IInLogin, IDaily
{
    public List<int> paidToday = [];

    public void NewDay(Turn turn, Day last) => paidToday.Clear();

    public void Fill(Turn turn, LoginReply login) => login.moduleIdList = paidToday;

    [Operation(Op.GetModuleVedioReward)]
    public ItemReply Claim(Turn turn, int moduleId)
    {
        var module = (Enums.GameModuleType)moduleId;
        turn.Need(Enum.IsDefined(module), Code.UnknownId);
        turn.Need(!paidToday.Contains(moduleId), Code.UsedUpToday);
        paidToday.Add(moduleId);
        turn.Count(Enums.TaskOverAllType.Video);
        return new(turn.Ledger.Grant(Ledger.Diamond, module.VideoDiamonds()));
    }
}

namespace Tovik.Tests.Game.Weapons;

/// <summary>The options of a run without the run: what is owned, what is offered.</summary>
internal sealed class Arsenal : GameWorld
{
    /// <summary>Whoever has reached the last stage may be offered everything.</summary>
    public Arsenal(int reached = 60)
    {
        PlayerDataMgr.Instance.curChapterId = reached;
        WeaponSkillManager.Instance.Loading();
        AttributeSkillMgr.Instance.LoadingData();
        TovikOptionsMgr.Instance.LoadingData();
    }

    public static TovikOptionsMgr Options => TovikOptionsMgr.Instance;

    public static void Own(int option, int level)
    {
        for (var i = 0; i < level; i++)
            Options.ChooseTovikOption(option);
    }

    /// <summary>Everything that many level-ups offer.</summary>
    public static List<TovikOptionStr> Offers(int rolls = 300) => [.. Enumerable.Range(0, rolls).SelectMany(_ => Options.GenerateOptionInfo(5, 3)).Distinct()];
}

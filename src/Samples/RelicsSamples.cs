/*
 * Lists samples of relics in a fight and on the pages where they are worn and raised. The fights
 * go through Release, which fills the client's managers directly and leaves the server's account
 * alone. The pages go through OpenPage, which stores altar and relics on the server, lets the
 * login bring them to the game and returns the panel for a further click.
 */
namespace Tovik.Samples;

internal sealed class RelicsSamples : FeatureSamples
{
    /// <summary>
    /// Also the start of the range 81101 to 81107, from which All makes one sample per relic; a new
    /// value moves the whole range.
    /// </summary>
    private const int Sun = 81101;
    private const int Crossbow = 81102;
    private const int Roar = 81104;

    public override IEnumerable<Sample> All =>
    [
        new("PlayWindowScreen-relics", () => Release([Sun, Crossbow, Roar], Crossbow, Roar), 2),
        new("PlayWindowScreen-crossed", () =>
        {
            var pets = PetDataMgr.Instance;
            // The inner assignment yields the key, so pet 1 is both stored and made the current
            // one. This is done before Release opens the playing window.
            pets.petDic[pets.curFightId = 1] = new() { lv = 20, skillList = [3, 10, 40, 44, 57] };
            Release([Sun, Crossbow, Roar]);
            // Nine bullets in slanting rows, relative to the player: x runs from -18 to 6 in steps
            // of 3, z cycles through -17, -22 and -27. For i = 4 that is x = -6 and z = -22.
            for (var i = 0; i < 9; i++)
                EnemyBulletSpawner.Instance.CreateBullet(Library.Template("BoneShot")).Position = Player.Instance.Node.Position + new System.Numerics.Vector3(3 * i - 18, 1.5f, -17 - i % 3 * 5);
        }),
        .. Enumerable.Range(Sun, 7).Select(relic => new Sample($"PlayWindowScreen-relic{relic}", () => Release([relic], relic), relic == Roar ? 0.3f : 1.4f)),
        new("RelicsPage-first", () => SampleRole.Open(UIRolePanel.RolePageType.Relics, 25)),
        new("RelicsPage-worn", () => OpenPage(22)),
        new("AltarScreen-next", () => OpenPage(14).Btn_OnAltarLevelUpClick()),
        new("AltarScreen-last", () => OpenPage(30).Btn_OnAltarLevelUpClick()),
        new("RelicsChangeScreen-taken", () => OpenPage(22).slotList[0].Btn_OnWearClick()),
        new("RelicsChangeScreen-empty", () => OpenPage(22).slotList[2].Btn_OnWearClick()),
        new("RelicsShowScreen-owned", () => OpenTip(Crossbow)),
        new("RelicsShowScreen-locked", () => OpenTip(RelicId.ThirstyAxe)),
    ];

    /// <summary>
    /// Shows the relics page with the altar at this level and a fixed set of seven relics, four of
    /// them in slots 101, 102, 201 and 202.
    /// </summary>
    private static UIRelicsPanel OpenPage(int altarLevel)
    {
        SampleAccount.Reach(25);
        SampleAccount.Give((18, 60), (19, 2), (82102, 70), (82105, 40), (82106, 7), (82251, 12));
        (int Id, int Level, int Slot)[] owned =
            [(Sun, 2, 101), (Roar, 5, 102), (Crossbow, 3, 0), (81103, 1, 0), (RelicId.Buckler, 3, 201), (RelicId.ArcaneOrb, 1, 202), (RelicId.Compass, 2, 0)];
        SampleAccount.Change(turn =>
        {
            var relics = turn.Of<Tovik.Server.Relics>();
            relics.altarLevel = altarLevel;
            // Replaces the whole dictionary, so relics the account had before are gone. An id
            // listed twice would make ToDictionary throw.
            relics.owned = owned.ToDictionary(relic => relic.Id, relic => new Tovik.Server.OwnedRelic { level = relic.Level, slot = relic.Slot });
        });
        SampleRole.Open(UIRolePanel.RolePageType.Relics);
        return UIRolePanel.Instance!.Node.Find<UIRelicsPanel>()!;
    }

    private static void OpenTip(int relic)
    {
        OpenPage(22);
        RelicsShowTip.Open(relic, RelicView.List);
    }

    /// <summary>A run in which these relics are worn, and those have just been pressed.</summary>
    private static void Release(int[] worn, params int[] released)
    {
        (PlayerDataMgr.Instance.curChapterId, PlayerDataMgr.Instance.insideVedioLayerId) = (26, 3);
        AltarDataMgr.Instance.LoadingAltarLv(25);
        // Relics take consecutive slots in the order given, at level 5: three of them get
        // FirstActive, FirstActive + 1 and FirstActive + 2.
        AltarDataMgr.Instance.LoadingData(new([.. worn.Select((relic, i) => new RelicsReply.Relic(relic, 5, AltarSlotData.FirstActive + i))]));
        var relics = RelicsSkillSys.Instance;
        // Follows the loading of altar and relics, and precedes the power and the releases that
        // work on this system.
        relics.InitData();
        relics.AddBluePower(100, false);
        UI.ChangeWindow(UIWindowID.Playing);
        // Pressed only once the playing window is open; without released ids the relics are merely
        // worn.
        foreach (var relic in released)
            relics.ReleaseSkills(relic);
    }
}

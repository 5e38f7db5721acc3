using System.Numerics;

namespace Tovik.Game;

/// <summary>Owns all that a run leaves on the ground: gems, pickups and loot.</summary>
public sealed partial class EnemyDropSpawner : Component
{
    private const int StartGems = 301;
    private const int GemMargin = 1;
    private static readonly Vector2 Scatter = new(5, 10);

    public Vector2 expDistanceVec2_Start = new(25, 30);
    public int startExpNum = 25;
    public float expStepTime = 20;

    private StageBounds bounds = new(0, 0);
    private Enums.StageType stageType;
    private Vector2 expDistanceVec2_Keep = new(50, 75);
    private List<AwardClassInfo> expUpdateList = [];
    private bool isCreate;
    private float curExpStepTime;

    public static EnemyDropSpawner Instance
    {
        get => Global<EnemyDropSpawner>.Value!;
        private set => Global<EnemyDropSpawner>.Value = value;
    }

    /// <summary>How near the hero must come to a drop.</summary>
    public float CollectRadius { get; private set; } = 3;

    public List<Node> ExpList { get; } = [];
    public List<Node> propList { get; } = [];
    public List<Node> dropList { get; } = [];

    protected override void OnWake() => Instance = this;

    protected override void OnStart() => EventManager.Instance.OnWaveExpSpawnerEvent = RefreshExpParams;

    /// <summary>Lays the first gems of a run; more follow as the waves ask.</summary>
    public void CreateExp_Start()
    {
        var run = GameInsideData.Instance;
        stageType = run.GetCurStageType;
        var stage = ConfigAssetsMgr.Instance.StagesOf(stageType).GetInfo(run.GetCurChapterId)!;
        bounds = new(stage.bounds_x, stage.bounds_z);
        isCreate = true;
        expUpdateList = [];
        var hero = Player.Instance.Node.Position;
        for (var i = 0; i < startExpNum; i++)
            SpawnerDrop(StartGems, hero + StageBounds.Direction(Rand.Int(-180, 180)) * Rand.Float(expDistanceVec2_Start.X, expDistanceVec2_Start.Y) + Vector3.UnitY);
    }

    /// <summary>The gems of a wave: how many of each at a time, how far away and how often.</summary>
    public void RefreshExpParams(List<AwardClassInfo> acList, List<int> lists)
    {
        expUpdateList = acList;
        expDistanceVec2_Keep = new(lists[0], lists[1]);
        expStepTime = lists[2];
    }

    /// <summary>Anywhere around the hero, between a least and a greatest distance.</summary>
    public Vector3 RandomEnemyPos(Vector2 limitVector)
    {
        var hero = Player.Instance.Node.Position;
        bounds.KeepAway(hero, limitVector.X);
        return bounds.Around(hero, limitVector, GemMargin);
    }

    /// <summary>Rolls a row of chances and lays what comes out.</summary>
    public void SpawnerDrop(int probabilityId, Vector3 pos)
    {
        if (ConfigAssetsMgr.Instance._probabilityConfig[probabilityId].content.Draw(Rand.Float) is { } item)
            SpawnerDrop_Item(item.itemId, pos);
    }

    public void SpawnerDrop_Item(int itemId, Vector3 pos)
    {
        var (isGem, isPickup, isLoot) = (itemId is >= 200 and <= 203, itemId is >= 204 and <= 216 or 219 or 220, itemId is 2001 or 2002);
        if (!isGem && !isPickup && !isLoot || !stageType.PaysFinds() && (isLoot || itemId is 207 or 208))
            return;
        // The report of a box stage has no place for loot.
        if (isLoot && stageType == Enums.StageType.BoxStage)
            return;
        var tables = ConfigAssetsMgr.Instance;
        if (tables.itemTemplateConfig.GetObject(tables._itemConfig[itemId].templateName) is not { } template)
            return;
        var scattered = pos + StageBounds.Direction(Rand.Int(-180, 180)) * Rand.Float(Scatter.X, Scatter.Y);
        var drop = PoolManager.Instance.GetObject(template);
        if (isGem)
        {
            drop.Position = bounds.Keep(pos);
            ExpList.Add(drop);
            drop.Get<ExperiencePropTrigger>()!.InitData(itemId);
            return;
        }
        var mushroom = drop.Get<Prop_Mushroom>();
        drop.Position = bounds.Keep(mushroom == null ? scattered : pos);
        (isLoot ? dropList : propList).Add(drop);
        mushroom?.InitData();
        drop.Get<PropTrigger>()?.InitData(itemId);
        drop.Get<Prop_OtherDrop>()?.InitData(itemId);
    }

    /// <summary>The treasure chests that nobody has opened yet.</summary>
    public List<int> Chests() => [.. propList.Select(node => node.Get<PropTrigger>()?.Chest ?? 0).Where(chest => chest > 0)];

    /// <summary>A chest of a run that goes on lies within his reach, but not at his feet.</summary>
    public void BringBack(int chest) => SpawnerDrop_Item(chest, RandomEnemyPos(expDistanceVec2_Start));

    /// <summary>Walls rise around so much ground: a chest beyond them comes inside, or it would be lost with the last fight.</summary>
    public void BringChestsInside(Vector3 middle, Vector2 half)
    {
        var reach = new Vector3(half.X, 0, half.Y);
        foreach (var node in propList)
            if (node.Get<PropTrigger>() is { Chest: > 0 } chest)
                chest.HopTo(Vector3.Clamp(node.Position, middle - reach, middle + reach));
    }

    public void CollectAllExp() => CollectExpByDistance(float.PositiveInfinity);

    public void CollectExpByDistance(float radius)
    {
        var hero = Player.Instance.Node.Position;
        for (var i = ExpList.Count - 1; i >= 0; i--)
            if (Vector3.DistanceSquared(ExpList[i].Position, hero) < radius * radius)
                ExpList[i].Get<ExperiencePropTrigger>()!.Collect();
    }

    public void RemoveExp(Node node) => Remove(ExpList, node);
    public void RemoveProp(Node node) => Remove(propList, node);
    public void RemoveDrop(Node node) => Remove(dropList, node);

    /// <summary>Clears the ground. No gems come until the next run begins.</summary>
    public void Clear()
    {
        isCreate = false;
        foreach (var list in (ReadOnlySpan<List<Node>>)[ExpList, propList, dropList])
        {
            for (var i = list.Count - 1; i >= 0; i--)
                PoolManager.Instance.RecycleObject(list[i]);
            list.Clear();
        }
    }

    protected override void OnFrame()
    {
        CollectRadius = Player.Instance.collectLength * TovikOptionsMgr.Instance.GetAddValue(Enums.AttributeType.AddExpDistance);
        if (!GameManager.Instance.IsPlaying)
            return;
        CallNearGems();
        if (!isCreate || (curExpStepTime += GameTime.Delta) < expStepTime)
            return;
        curExpStepTime = 0;
        foreach (var gem in expUpdateList)
            for (var i = 0; i < gem.number; i++)
                SpawnerDrop_Item(gem.itemId, RandomEnemyPos(expDistanceVec2_Keep) + Vector3.UnitY);
    }

    private void CallNearGems()
    {
        var hero = Player.Instance.Node.Position;
        var reach = CollectRadius * CollectRadius;
        foreach (var node in ExpList)
            if (Vector3.DistanceSquared(node.Position, hero) <= reach && node.Get<ExperiencePropTrigger>() is { isTrigger: false } gem)
                gem.Collect();
    }

    private static void Remove(List<Node> list, Node node)
    {
        list.Remove(node);
        PoolManager.Instance.RecycleObject(node);
    }
}

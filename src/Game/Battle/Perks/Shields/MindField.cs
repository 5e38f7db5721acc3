namespace Tovik.Game;

/// <summary>A blue ring around the hero. The next hit breaks it, and it bursts outward.</summary>
internal sealed class MindField : Perk
{
    private const float psychokinesisRedius = 15;
    private const float HealEvery = 3;
    private const int Power = 100;
    private const float Repel = 40;

    private readonly List<Node> around = [];
    private bool isPsychokinesis;
    private int hpLossStatistics;
    private float sinceBurst;
    private float sinceHeal;

    /// <summary>It opens each time that he has lost this share of all HP; never at 0.</summary>
    public float OpensByLoss { get; set; }

    public int ReopenChance { get; set; }

    /// <summary>While it is open it bursts every so many seconds; never at 0.</summary>
    public float BurstEvery { get; set; }

    public float HealShare { get; set; }

    /// <summary>Begins when it breaks.</summary>
    public MindFlight? Flight { get; set; }

    public void Open() => Looks.mindField.Show(isPsychokinesis = true);

    public override void OnFrame(float delta)
    {
        if (!isPsychokinesis)
            return;
        if (BurstEvery > 0 && (sinceBurst += delta) >= BurstEvery)
        {
            sinceBurst = 0;
            Burst();
        }
        if (HealShare > 0 && (sinceHeal += delta) >= HealEvery)
        {
            sinceHeal = 0;
            Heal(HealShare);
        }
    }

    public override void OnHitArrives()
    {
        if (!isPsychokinesis)
            return;
        Looks.mindField.Show(isPsychokinesis = Rolls(ReopenChance));
        Burst();
        Flight?.Begin();
    }

    public override void OnHurt(int loss, float left, bool isFar)
    {
        if (OpensByLoss == 0 || (hpLossStatistics += loss) < OpensByLoss * Stats.GetTotalHp())
            return;
        hpLossStatistics = 0;
        Open();
    }

    private void Burst()
    {
        var at = Hero.Node.Position;
        Looks.Play(Looks.mindBurst);
        // A list of its own: whatever a death sets off may search too.
        around.Clear();
        around.AddRange(EnemySpawnerMgr.Instance.GetRadiusEnemyList(at, psychokinesisRedius));
        foreach (var enemy in around)
            enemy.Get<Enemy>()!.EnemyHit(Power, null, Repel);
    }
}

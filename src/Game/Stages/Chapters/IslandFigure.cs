namespace Tovik.Game;

/// <summary>A creature that strolls to and fro on an island, with the gait that it has in battle.</summary>
public sealed class IslandFigure : Component
{
    private const string Walk = "Walk";
    private const float TurnSpeed = 24;

    /// <summary>What walks and turns round.</summary>
    public Node body = null!;
    public Image image = null!;

    /// <summary>How far it goes to either side, and in how many seconds it is back.</summary>
    public float reach;
    public float period = 8;

    /// <summary>The share of its round that it has behind it.</summary>
    public float phase;

    private Island island = null!;
    private EnemyInfo? enemy;
    private bool walks;

    protected override void OnWake() => island = Node.Up<Island>()!;

    protected override void OnEnable()
    {
        walks = false;
        Stand();
    }

    /// <param name="enemyId">0 for nobody.</param>
    public void Show(int enemyId, Color tint)
    {
        var before = enemy;
        enemy = enemyId == 0 ? null : ConfigAssetsMgr.Instance._enemyConfig.GetInfo(enemyId);
        if (enemy == before && image.color == tint && Node.On == (enemy != null))
            return;
        // Off and on, so that its gait takes the new picture for its resting one.
        Node.On = false;
        (image.picture, image.color) = (enemy == null ? null : Pictures.Find($"figures/{enemy.name}"), tint);
        Node.On = image.picture != null;
    }

    protected override void OnFrame()
    {
        if (walks != island.IsAlive)
            SetWalking(island.IsAlive);
        if (!walks)
            return;
        phase = (phase + RealTime.Delta / period) % 1;
        Stand();
    }

    private void SetWalking(bool on)
    {
        var gait = image.Get<Animator>()!;
        if (!(walks = on))
        {
            gait.Stop();
            return;
        }
        gait.style = Library.Template(enemy!.name).Model.Find<Animator>()?.style ?? "";
        gait.Play(Walk);
    }

    private void Stand()
    {
        var (place, way) = MathF.SinCos(phase * MathF.Tau);
        body.Area!.Offset = new(place * reach, 0);
        // Figures are drawn looking to the left.
        body.Scale = new(Math.Clamp(-way * TurnSpeed, -1, 1), 1, 1);
    }
}

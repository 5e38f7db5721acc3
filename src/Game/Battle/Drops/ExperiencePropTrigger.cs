using System.Numerics;

namespace Tovik.Game.Battle;

/// <summary>A gem. When the hero comes near it leaps away from him, then flies to him and gives its experience.</summary>
public sealed class ExperiencePropTrigger : Drop
{
    private const float LeapDistance = 10;
    private const float LeapTime = 0.25f;

    /// <summary>The experience that it gives.</summary>
    public int num;

    private Action? fly;
    private bool isFlyToOutSide;
    private bool isDie;

    public int m_ItemId { get; private set; }

    public void InitData(int itemId) => m_ItemId = itemId;

    public bool GetTriggerState() => isTrigger;

    /// <summary>Calls it to the hero; one that flies already leaps once more.</summary>
    public void Collect()
    {
        isTrigger = isFlyToOutSide = true;
        var away = (Node.Position - Hero) with { Y = 0 };
        var outsidePos = Node.Position + (away == Vector3.Zero ? Vector3.UnitZ : Vector3.Normalize(away)) * LeapDistance;
        Node.Stop();
        Node.Motion().MoveTo(outsidePos, LeapTime).AtEnd(fly ??= () => isFlyToOutSide = false);
    }

    /// <summary>Takes it away without its experience.</summary>
    public void Hide()
    {
        isDie = true;
        EnemyDropSpawner.Instance.RemoveExp(Node);
    }

    protected override void OnEnable()
    {
        Lie();
        isDie = isFlyToOutSide = false;
    }

    protected override void OnFrame()
    {
        if (isDie || !GameManager.Instance.IsPlaying)
            return;
        if (!isTrigger)
        {
            if (IsNear)
                Collect();
            return;
        }
        if (isFlyToOutSide || !Fly())
            return;
        Player.Instance.AddExperienceValue(num);
        Hide();
    }
}

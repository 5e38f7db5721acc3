using System.Numerics;

namespace Tovik.Game;

// What moves it against its will: the push of a hit, and things that draw it in.
public sealed partial class Enemy
{
    private const float Squash = 0.8f;

    /// <summary>How strongly pushes and pulls move it; at 0 nothing does.</summary>
    public float additionalPercent = 1;

    /// <summary>Units a second that a push loses in each second.</summary>
    public float beAttackAcceleration = 10;

    private readonly List<Node> adsorbList = [];
    private float adsorbSpeed;
    private float beAttackSpeed;
    private bool isSpasticity;
    private Tween spasticitySq;

    /// <summary>A hit pushes it away from the hero.</summary>
    public void StartSpasticity(float repelF)
    {
        StartLightning();
        if (repelF <= 0 || additionalPercent <= 0 || Player.Instance.GetIsEnemyCantBeatBack)
            return;
        beAttackSpeed = repelF * additionalPercent;
        if (!isSpasticity)
            Stagger();
    }

    /// <summary>Pushes with a set speed, whatever its weight. The strong stand.</summary>
    public void StartSpasticity_Force(float speed)
    {
        if (IsStrong || m_State == EnemyState.Die || Player.Instance.GetIsEnemyCantBeatBack)
            return;
        StartLightning();
        if (additionalPercent <= 0)
            return;
        beAttackSpeed = speed;
        Stagger();
    }

    /// <summary>An object draws it in. Of several the nearest does; the last one to begin says how fast.</summary>
    public void StartAdsorb(Node obj, float speed)
    {
        adsorbSpeed = speed;
        if (!adsorbList.Contains(obj))
            adsorbList.Add(obj);
    }

    public void EndAdsorb(Node obj) => adsorbList.Remove(obj);

    public void StrongAdsorbToPosition(Vector3 pos, float time) => Node.Motion().MoveTo(pos, time);

    private void ResetPushes()
    {
        adsorbList.Clear();
        isSpasticity = false;
    }

    private void Stagger()
    {
        isSpasticity = true;
        var half = beAttackSpeed / beAttackAcceleration * 0.5f;
        spasticitySq.Stop();
        spasticitySq = Node.Motion().ScaleTo(normalSize * Squash, half).Ease(Ease.OutSine).ScaleTo(normalSize, half).Ease(Ease.OutSine);
    }

    private void SlowPush(float delta)
    {
        if (isSpasticity && (beAttackSpeed -= beAttackAcceleration * delta) <= 0)
            isSpasticity = false;
    }

    private Vector3 Push(Vector3 at, float delta) => isSpasticity ? Way(at - m_player.Position) * (beAttackSpeed * delta) : Vector3.Zero;

    private Vector3 Pull(Vector3 at, float delta)
    {
        if (adsorbList.Count == 0)
            return Vector3.Zero;
        Node? nearest = null;
        var least = float.MaxValue;
        foreach (var source in adsorbList)
        {
            if (!source.Exists() || !source.Active)
                continue;
            var distance = Vector3.DistanceSquared(source.Position, at);
            if (distance < least)
                (nearest, least) = (source, distance);
        }
        // No farther than into its middle, or it would tremble there.
        return nearest == null ? Vector3.Zero : Turn.Toward(at, nearest.Position, adsorbSpeed * additionalPercent * delta) - at;
    }

    /// <summary>A direction; none where both are in one place.</summary>
    private static Vector3 Way(Vector3 between) => between == Vector3.Zero ? between : Vector3.Normalize(between);
}

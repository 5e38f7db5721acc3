namespace Tovik.Game;

/// <summary>Each kill adds to his attack for a while, up to twenty at a time.</summary>
internal sealed class KillFrenzy(float step) : Perk
{
    private const int Most = 20;
    private const float Lasts = 5;

    /// <summary>When each of them ends, on a clock that stands with the hero.</summary>
    private readonly Queue<float> ends = new(Most);
    private float now;

    public override void OnKill()
    {
        if (ends.Count < Most)
            ends.Enqueue(now + Lasts);
        Stats.powerUp_KillEnemy = ends.Count * step;
    }

    public override void OnFrame(float delta)
    {
        now += delta;
        while (ends.TryPeek(out var end) && end <= now)
            ends.Dequeue();
        Stats.powerUp_KillEnemy = ends.Count * step;
    }
}

/*
 * Gives the hero a mushroom once he has stood within the radius for waitTime without leaving.
 * OnFrame runs the wait and shows it in fillImage, then PropAction gives the reward and the
 * spawner takes the node back. One that has lain too long and that he has left behind is removed,
 * and the hero is asked for a new one.
 */
using System.Numerics;

namespace Tovik.Game;

/// <summary>A mushroom that the hero gets by standing next to it for a while.</summary>
public sealed class Prop_Mushroom : Component
{
    public float waitTime = 3;
    public float distanceRadius = 5;

    /// <summary>Fills while he stands there.</summary>
    public Mark fillImage = null!;
    public Clip? m_audioClip;

    private StayTime stay;
    private bool isOver;
    private bool isKeep;
    private float curFillTime;

    public void InitData()
    {
        (isOver, isKeep) = (false, false);
        // Pooled mushrooms carry old values. curFillTime can stay as it is, because isKeep is
        // false and his first step inside sets it to 0.
        stay = default;
        fillImage.fill = 0;
    }

    public void PropAction()
    {
        isOver = true;
        if (m_audioClip != null)
            SoundSys.Instance?.PlayerSoundEffect(m_audioClip);
        Player.Instance.AddMushroomNumber();
        PlayWindow.Instance?.RefreshMushroomText();
        Player.Instance.HeroEntry_EatPropRecoveryHp();
    }

    protected override void OnFrame()
    {
        var hero = Player.Instance;
        if (isOver || !GameManager.Instance.IsPlaying || hero.IsDie)
            return;
        if (stay.IsLeftBehind(Node.Position))
        {
            isOver = true;
            EnemyDropSpawner.Instance.RemoveProp(Node);
            hero.CreateMushroom();
            return;
        }
        var isNear = Vector3.DistanceSquared(hero.Node.Position, Node.Position) <= distanceRadius * distanceRadius;
        // Entering and leaving both start the wait anew: 2.9 of 3 seconds are lost if he steps
        // out.
        if (isNear != isKeep)
            (isKeep, curFillTime, fillImage.fill) = (isNear, 0, 0);
        if (!isKeep)
            return;
        curFillTime += GameTime.Delta;
        fillImage.fill = curFillTime / waitTime;
        if (curFillTime < waitTime)
            return;
        PropAction();
        EnemyDropSpawner.Instance.RemoveProp(Node);
    }
}

namespace Tovik.Game;

/// <summary>A hit sets off a blast that hurts every enemy. Its time is that of the recharge.</summary>
internal sealed class IceBlast(int power) : TimedPerk(nameof(IceBlast), 60)
{
    private float rechargePower;

    /// <summary>Twice the blast, and more attack while it recharges.</summary>
    public void Strengthen(float attack) => (power, rechargePower) = (power * 2, attack);

    public override void OnBegin() => Give(false);

    public override void OnHurt(int loss, float left, bool isFar)
    {
        if (IsOn)
            return;
        Looks.Play(Looks.iceRing);
        CameraFollow.Instance?.Shake(0.8f, 0.4f);
        EnemySpawnerMgr.Instance.OnBombClear(power);
        Begin();
    }

    protected override void Give(bool on)
    {
        Stats.powerUp_IceBoomTime = on ? rechargePower : 0;
        Looks.iceReady.Show(!on);
    }
}

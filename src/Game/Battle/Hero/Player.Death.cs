namespace Tovik.Game;

// Death, and the ways back from it.
public sealed partial class Player
{
    private const float ChainAfter = 0.5f;
    private const float RevivedRest = 2;
    private const int ReviveFromChapter = 3;

    private Routine? reviveChain;
    private int normalReviveNum;
    private int maxReviveNumber = 1;

    /// <summary>Revives by gear and by the pet. They are stored with the run, so going on with it gives none back.</summary>
    internal int reviveNum;
    internal int petSkillReviveNum;

    /// <summary>Revives that were paid for.</summary>
    public int GetNormalReviveNum => normalReviveNum;

    public bool IsNormalRevive() => normalReviveNum > 0;

    public void NormalRevive(int hpPercent)
    {
        normalReviveNum++;
        Revive(hpPercent * 0.01f);
    }

    /// <summary>Stands up again with a share of all HP.</summary>
    public void Revive(float percent)
    {
        foreach (var perk in perks)
            perk.OnRevived();
        m_Struct.curHp = MathF.Round(m_Struct.GetTotalHp() * percent);
        ShowHp();
        skinMode?.Rise();
        StartInvincible(RevivedRest);
        EnemySpawnerMgr.Instance.OnReviveClear();
        ShowEffect(reviveEffect);
        IsDie = false;
        GameInsideData.Instance.KeepOn();
    }

    /// <summary>Nothing brings him back: the run is lost.</summary>
    public void Die() => EnemySpawnerMgr.Instance.ResultClick(false);

    /// <summary>The run was won while he fell, so nobody asks whether he gets up again.</summary>
    public void StopReviveChain() => reviveChain?.Stop();

    private void Fall()
    {
        foreach (var perk in perks)
        {
            if (!perk.Saves())
                continue;
            m_Struct.curHp = 1;
            ShowHp();
            return;
        }
        IsDie = true;
        CameraFollow.Instance?.Shake(1.6f, 0.5f);
        skinMode?.Fall();
        GameInsideData.Instance.KeepResult(false);
        reviveChain = Delay.DelayInvoke(this, ReviveChain, ChainAfter, false);
    }

    private void ReviveChain()
    {
        foreach (var perk in perks)
            if (perk.Revives())
                return;
        if (normalReviveNum < maxReviveNumber && PlayerDataMgr.Instance.curChapterId >= ReviveFromChapter)
            UIMgr.Instance.ShowDlg(UIDlgId.Revive);
        else
            Die();
    }
}

namespace Tovik.Game;

// What pickups and perks show around the hero.
public sealed partial class Player
{
    private const float MagnetTime = 1.5f;
    private const float PropTime = 5;
    private const float SprintSpeed = 12;
    private const float LightAfter = 0.5f;

    /// <summary>Parts of the hero that are off until they are needed.</summary>
    public Node? magnet;
    public Node? flames;
    public Node? sprint;
    public Node? farShield;

    public Template? recoveryEffect;
    public Template? reviveEffect;
    public Template? optionEffect;
    public Template? lastFormEffect;
    public Clip? lastFormClip;
    public Template? bluePowerEffect;
    public Template? iceEffect;
    public Template? meteorite;

    /// <summary>The pet that comes along, whichever it is, and the light that rises from it when one of its skills works.</summary>
    public Template? petFollower;
    public Template? petSkillEffect;

    private Routine? magnetEnd;

    public void CreateMagentEffect()
    {
        magnetEnd?.Stop();
        magnet?.On = true;
        magnetEnd = Delay.DelayInvoke(this, () => magnet?.On = false, MagnetTime, true);
    }

    public void PropAddSpeed()
    {
        m_Struct.speedUp_Prop = SprintSpeed;
        sprint?.On = true;
        StartTimer("SpeedUp_Prop", PropTime, () =>
        {
            m_Struct.speedUp_Prop = 0;
            sprint?.On = false;
        });
    }

    public void Flames()
    {
        flames?.On = true;
        StartTimer("Flames_Prop", PropTime, () => flames?.On = false);
    }

    public void IceBlock() => EnemySpawnerMgr.Instance.OnIceBlock(iceEffect);

    public void Meteorite() => ShowEffect(meteorite);

    /// <summary>Something has risen by a card, a chest or a deal.</summary>
    public void CelebrateOption(bool isLastForm)
    {
        if (isLastForm)
            CreateLastFormEffect();
        else
            CreateTovikEffect();
    }

    public void CreateTovikEffect() => ShowEffect(optionEffect);

    /// <summary>A weapon has reached its last form: the greatest moment of a run.</summary>
    public void CreateLastFormEffect()
    {
        ShowEffect(lastFormEffect);
        SoundSys.Instance?.PlayerSoundEffect(lastFormClip);
        CameraFollow.Instance?.Shake(1.5f, 0.6f);
    }

    public void CreateBluePowerEffect() => ShowEffect(bluePowerEffect);

    public void CreatePetSkillEffect() => PetBehaviour.Instance?.CreateEffect(petSkillEffect);

    public void SetOldSoldierShieldGo(bool isShow) => farShield?.On = isShow;

    /// <summary>Brings the fighting pet to his side.</summary>
    public void CreatePet()
    {
        if ((PetBehaviour.Instance ?? petFollower?.Make().Get<PetBehaviour>()) is not { } pet)
            return;
        pet.InitPetData(Node);
        // These two were rolled before it was here, and the picture is still opening.
        if (m_Struct.hpUp_PetSkill > 0 || m_Struct.powerUp_PetSkillUp > 0)
            Delay.DelayInvoke(this, CreatePetSkillEffect, LightAfter, true);
    }

    private void HideEffects()
    {
        foreach (var part in (ReadOnlySpan<Node?>)[magnet, flames, sprint])
            part?.On = false;
    }

    private void ShowEffect(Template? effect)
    {
        if (effect != null)
            PoolManager.Instance.GetObject(effect).Position = Node.Position;
    }
}

namespace Tovik.Game;

// What is seen of it: its figure, what it does with it, and the light of its skills.
public sealed partial class PetBehaviour
{
    /// <summary>The picture of the run is still opening until then.</summary>
    private const float GreetsAfter = 0.4f;
    private const float GreetTime = 0.9f;
    private const float EffectTime = 2;

    private Node? petMode;
    private PetSkinMode? m_PetMode;
    private Node? effectMode;
    private float effectLeft;
    private Mood mood;

    /// <summary>Seconds until its strike or its greeting is over.</summary>
    private float busy;
    private float greetsIn;

    private enum Mood { Idle, Walk, Strikes, Greets, Mourns }

    /// <summary>Light rises from it for a while: one of its skills works.</summary>
    public void CreateEffect(Template? effect)
    {
        if (effect == null || petMode == null)
            return;
        effectMode ??= effect.Make(Node);
        // Off and on: each time it rises anew.
        effectMode.On = false;
        effectMode.On = true;
        effectLeft = EffectTime;
    }

    private void Behave(float delta)
    {
        if (effectLeft > 0 && (effectLeft -= delta) <= 0)
            HideEffect();
        if (Player.Instance.IsDie)
        {
            Show(Mood.Mourns);
            return;
        }
        if (greetsIn > 0 && (greetsIn -= delta) <= 0 || mood == Mood.Mourns)
        {
            busy = GreetTime;
            Show(Mood.Greets);
        }
        if (busy > 0 && (busy -= delta) > 0)
            return;
        Show(m_MoveState is { isMove: true, moveType: 0 } ? Mood.Walk : Mood.Idle);
    }

    private void ShowModel()
    {
        petMode?.Destroy();
        petMode = Info == null ? null : ItemModel.Make(Info.petId, Node);
        m_PetMode = petMode?.Get<PetSkinMode>();
        m_PetMode?.GoToBattle();
        mood = Mood.Idle;
    }

    private void Show(Mood next)
    {
        if (next == mood && next != Mood.Strikes || m_PetMode == null)
            return;
        if (mood == Mood.Strikes && next != mood)
            EndStrike();
        mood = next;
        if (next == Mood.Greets)
            m_PetMode.Greet();
        else if (next == Mood.Mourns)
            m_PetMode.Mourn();
        else
            m_PetMode.CrossAnimation(next switch
            {
                Mood.Walk => Enums.AnimationClipType.Walk,
                Mood.Strikes => Enums.AnimationClipType.Attack,
                _ => Enums.AnimationClipType.Idle,
            });
    }

    /// <summary>It may go again, and looks where it goes, unless its ray still holds somebody.</summary>
    private void EndStrike()
    {
        m_MoveState.moveType = 0;
        if (curSkillType != Enums.PetSkillType.WrongLocked)
            m_MoveState.rotateType = 0;
    }

    private void HideEffect()
    {
        effectLeft = 0;
        effectMode?.On = false;
    }
}

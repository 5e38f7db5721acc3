/*
 * Shows the one page of the Level tab that matches the type raised by the level panel click event,
 * listening only while enabled, and has the top bar show the resource that goes with it.
 */
namespace Tovik.Game;

/// <summary>The Level tab, which shows one of its pages.</summary>
public sealed class UILevelPanel : Component
{
    public Node normalGo = null!;
    public Node specialModeGo = null!;
    public Node? boxStageGo;

    protected override void OnEnable() => EventManager.Instance.OnLevelPanelClickEvent += LevelPanelActive;

    protected override void OnDisable() => EventManager.Instance.OnLevelPanelClickEvent -= LevelPanelActive;

    public void LevelPanelActive(Enums.LevelPanelType type)
    {
        normalGo.On = type == Enums.LevelPanelType.Normal;
        specialModeGo.On = type == Enums.LevelPanelType.SpecialMode;
        boxStageGo?.On = type == Enums.LevelPanelType.BoxStage;
        // The box stage asks for pet pieces; any other type, not just the normal page, asks for
        // power.
        EventManager.Instance.OnTopShowRefreshEvent.Raise(type == Enums.LevelPanelType.BoxStage ? Enums.TopResourcesType.PetPiece : Enums.TopResourcesType.Power);
    }
}

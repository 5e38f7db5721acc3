namespace Tovik.Game;

/// <summary>The player as he would go into a run: hero, strength, what he wears, his pet.</summary>
public sealed class UIRoleGroup : Component
{
    public UICountingText powerText = null!;
    public UICountingText hpText = null!;
    public UICountingText reduceText = null!;
    public UIHeroFigure figure = null!;
    public Node? modeParent_pet;
    public UIEquipmentItem? tryItem;
    public List<UIWearItem>? wearList;

    private Node? skinMode_pet;

    private static PlayerDataMgr Profile => PlayerDataMgr.Instance;

    public void RefreshRoleInfo()
    {
        powerText.Show(Profile.GetPlayerPower());
        hpText.Show(Profile.GetPlayerHp());
        reduceText.Show(Profile.GetTanlentAddValue(Enums.PlayerAttributeType.Reduce));
        wearList?.ForEach(slot => slot.RefreshWearInfo());
        RefreshSkinMode();
        RefreshSkinMode_Pet();
        TryEquipment();
    }

    public void RefreshSkinMode() => figure.Show(Profile.CurSkinId);

    public void RefreshSkinMode_Pet()
    {
        skinMode_pet?.Destroy();
        skinMode_pet = modeParent_pet != null && PetDataMgr.Instance.GetFightingPet() is { } pet ? ItemModel.Make(pet.petId, modeParent_pet) : null;
    }

    public void TryEquipment()
    {
        var trial = Profile.tryRecord;
        tryItem?.Node.On = trial is { equipmentId: not 0, state: TryEquipmentRecord.Held };
        if (trial.equipmentId != 0)
            tryItem?.InitDataShow(trial.equipmentId);
    }

    // Neither a change of hero nor the load of their list tells anybody, so the summary looks whenever it is shown.
    protected override void OnEnable()
    {
        Profile.OnTryEquipmentRefreshAction += RefreshRoleInfo;
        RefreshRoleInfo();
    }

    protected override void OnDisable() => Profile.OnTryEquipmentRefreshAction -= RefreshRoleInfo;
}

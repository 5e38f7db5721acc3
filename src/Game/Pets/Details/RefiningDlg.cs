/*
 * Lets the player keep some skills of a pet, pays for a draw of the others, and then asks whether
 * the new set or the old one stays. Choose shows the present skills and takes the taps, Refine
 * sends the kept ones, Revealing rolls the new ones, and Decide offers the two answers, both of
 * which lead back to Choose. beforeSkillList holds the skills from before the draw until Choose
 * reads them again. The mask goes up with each request and comes down only in Choose or Decide.
 */
namespace Tovik.Game;

/// <summary>Draws new passive skills for a pet. The argument is its unique id; without one it is the pet that fights.</summary>
public sealed class RefiningDlg : UIScreen<int>, IPetSkillHint
{
    private const int NoGoldText = 9010028;

    public Node selectPanel = null!;
    public Node nonePanel = null!;
    public Node rulePanelGo = null!;
    public UIPetHead head = null!;
    public Node keepHintGo = null!;
    public Text lockedText = null!;
    public Text goldText = null!;
    public Text diamondText = null!;
    public Node diamondGo = null!;
    public Node payGroupGo = null!;
    public List<UIPetSkillItem> beforeList = [];
    public List<UIPetSkillItem> afterList = [];
    public Node btn_ChangeGo = null!;
    public Node btn_StartGo = null!;
    public Node btn_CloseGo = null!;
    public Node btn_CheckNewGo = null!;
    public Node btn_CheckReturnGo = null!;

    /// <summary>Takes all presses while an answer is on its way, and until the skills have stopped.</summary>
    public Node maskGo = null!;
    public UISkillDesHint desHintGo = null!;
    public float refliningTime = 2;
    public Clip m_ResultSelectClip = null!;

    /// <summary>Of the slots that the player keeps, in the order in which he chose them.</summary>
    private readonly List<int> selectIdList = [];
    private int m_OnlyId;
    private List<int> beforeSkillList = [];

    private static PetDataMgr Pets => PetDataMgr.Instance;

    private static CommonInfo Prices => ConfigAssetsMgr.Instance.GetCommonParam();

    private int Gold => Prices.rafiningGoldPay.number;

    /// <summary>
    /// The list is priced by the number of kept skills: none costs nothing, 1 takes entry 0, 2
    /// takes entry 1. At most one less than the pet's skills can be kept, so the list needs that
    /// many entries.
    /// </summary>
    private int Diamonds => selectIdList.Count == 0 ? 0 : Prices.rafiningDiamondList[selectIdList.Count - 1];

    public void ShowDesHint(UIMgr.DescribeClassHigh dc) => desHintGo.Open(dc);

    public void Btn_OnChangePetClick() => UIMgr.Instance.ShowTip(UITipId.PetPackage, m_OnlyId);

    /// <summary>
    /// Opens the rules for 1 and closes them for any other number.
    /// </summary>
    public void Btn_OnRuleClick(int id) => rulePanelGo.On = id == 1;

    public void Btn_OnCloseClick() => Hide();

    public void Btn_OnStartClick()
    {
        var wallet = CurrencyMgr.Instance;
        // Gold is checked first, so a player who lacks both hears only of the gold.
        if (wallet.GetCurrencyByType(Enums.CurrencyType.Gold) < Gold)
            Toast.Refuse(NoGoldText);
        else if (wallet.GetCurrencyByType(Enums.CurrencyType.Diamond) < Diamonds)
            Toast.Refuse(CurrencyMgr.NoDiamondsText);
        else
            Refine();
    }

    public void Btn_OnCheckNewClick()
    {
        // Has to come before Clear, for it reports how many skills were kept.
        Track("New");
        // Nothing is sent, since Refine has already booked the new skills. The picks are dropped,
        // as the next draw starts from a new set.
        selectIdList.Clear();
        Choose();
    }

    public void Btn_OnCheckReturnClick()
    {
        // Choose replaces beforeSkillList, so the booking holds on to the old list itself.
        var (id, old) = (m_OnlyId, beforeSkillList);
        maskGo.On = true;
        ServerSystem.PetRefliningResetting(id).Ask(() => Pets.Reflining(id, old)).Then(this, () =>
        {
            Track("Old");
            // The picks stay, because the old skills are back in the slots they point to.
            Choose();
        }).Else(this, () => GoOn(Decide));
    }

    protected override void OnEnable()
    {
        Pets.OnPetComposeSelectAction += Open;
        desHintGo.Node.On = rulePanelGo.On = false;
        Open(Pets.curFightId);
    }

    protected override void OnDisable() => Pets.OnPetComposeSelectAction -= Open;

    protected override void SetParams(int id) => Open(id);

    private void Open(int onlyId)
    {
        m_OnlyId = onlyId;
        // The picks are slot numbers of the former pet and mean nothing for this one.
        selectIdList.Clear();
        Choose();
    }

    /// <summary>The skills as they are; a tap keeps one.</summary>
    private void Choose()
    {
        // A Revealing that still runs would end in Decide and bring back the two answer buttons
        // over this view.
        StopRoutines();
        var pet = Pets.GetPetRecord(m_OnlyId);
        selectPanel.On = pet != null;
        nonePanel.On = pet == null;
        maskGo.On = btn_CheckNewGo.On = btn_CheckReturnGo.On = false;
        btn_CloseGo.On = btn_ChangeGo.On = btn_StartGo.On = payGroupGo.On = keepHintGo.On = true;
        if (pet is not { Row: { } row })
            return;
        head.Show(row);
        // This is the pet's own list and the only record of the old skills, so a booking has to
        // give the pet another list rather than change this one.
        beforeSkillList = pet.skillList;
        foreach (var slot in beforeList)
        {
            slot.Show(SkillIn(beforeSkillList, slot));
            slot.Pressed = SelectLocked;
        }
        // Show has switched off the mark of each slot, so the marks are set after it.
        RefreshSelect();
    }

    /// <summary>
    /// With 3 skills, 2 can be kept, and a tap on the third only tells what it does; with a single
    /// skill none can be kept. Locked slots answer in the same way.
    /// </summary>
    private void SelectLocked(int index)
    {
        // One at least has to go.
        if (index >= beforeSkillList.Count || selectIdList.Count == beforeSkillList.Count - 1 && !selectIdList.Contains(index))
        {
            // The index is the arrayId of the slot, so beforeList must be sorted by it, without
            // gaps.
            beforeList[index].ShowSkillDestribute();
            return;
        }
        if (!selectIdList.Remove(index))
            selectIdList.Add(index);
        RefreshSelect();
    }

    private void RefreshSelect()
    {
        foreach (var slot in beforeList)
            slot.selectGo.On = selectIdList.Contains(slot.arrayId);
        foreach (var slot in afterList)
        {
            // A kept skill is shown in advance in its slot; the others get a question mark, and
            // slots that the pet doesn't have stay locked.
            var isKept = selectIdList.Contains(slot.arrayId);
            slot.Show(isKept ? SkillIn(beforeSkillList, slot) : 0, !isKept && slot.arrayId < beforeSkillList.Count);
        }
        lockedText.text = $"{selectIdList.Count}/{beforeSkillList.Count - 1}";
        goldText.text = Common.ConvertIntToString(Gold);
        diamondText.text = Common.ConvertIntToString(Diamonds);
        diamondGo.On = Diamonds > 0;
    }

    private void Refine()
    {
        // The server gets skill ids, not slots, in the order of the taps: with skills 11, 12, 13
        // and taps on slots 2 and 0 it is 13, 11.
        var (id, kept) = (m_OnlyId, selectIdList.ConvertAll(index => beforeSkillList[index]));
        maskGo.On = true;
        ServerSystem.PetSkillRefining(id, kept).Tagged("Refining").Ask(reply =>
        {
            // They are the pet's own from now on, also if the game ends before the choice.
            Pets.Reflining(id, reply.skills);
            TaskRecordControl.Instance.TaskStatistics(Enums.TaskOverAllType.PetRafining, 1);
        }).Then(this, Reveal).Else(this, () => GoOn(Reveal));
    }

    /// <summary>After a failure, and by then the account tells: as long as the pet has other skills than before, the old ones can come back.</summary>
    private void GoOn(Action decide)
    {
        // The order counts too. A pet whose skills are the same in the same places has nothing to
        // decide about.
        if (Pets.GetPetRecord(m_OnlyId) is { } pet && !pet.skillList.SequenceEqual(beforeSkillList))
            decide();
        else
            Choose();
    }

    private void Reveal() => Run(Revealing());

    private IEnumerator<Wait> Revealing()
    {
        // Read from the record and not from the reply, so that it also works when GoOn comes here
        // after a failure.
        var after = Pets.GetPetRecord(m_OnlyId)!.skillList;
        btn_CloseGo.On = btn_ChangeGo.On = btn_StartGo.On = payGroupGo.On = keepHintGo.On = false;
        // From here on a tap explains the skill and no longer changes the picks; Choose sets the
        // handler again.
        foreach (var slot in beforeList)
            slot.Pressed = null;
        foreach (var slot in afterList)
        {
            slot.Show(SkillIn(after, slot));
            // Kept skills are shown at once, only the drawn ones roll.
            if (!selectIdList.Contains(slot.arrayId))
                slot.IconAnimation(refliningTime);
        }
        // As long as the slots roll, so that sound and buttons come when they stop.
        yield return Wait.Real(refliningTime);
        SoundSys.Instance?.PlayerSoundEffect(m_ResultSelectClip);
        Decide();
    }

    /// <summary>The new skills, or the old ones?</summary>
    private void Decide()
    {
        maskGo.On = false;
        btn_CheckNewGo.On = btn_CheckReturnGo.On = true;
    }

    /// <summary>
    /// Beyond the end of the list this gives 0, which a slot shows as empty.
    /// </summary>
    private static int SkillIn(List<int> skills, UIPetSkillItem slot) => skills.ElementAtOrDefault(slot.arrayId);

    private void Track(string selectType) =>
        TAStatisticsControl.Instance.DoStatistics_PetReflining($"{m_OnlyId}", $"{beforeSkillList.Count}", $"{selectIdList.Count}", selectType);
}

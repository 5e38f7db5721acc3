/*
 * Shows one target of a seven-day event with its progress, and claims its award. InitData sets up
 * what depends only on the target, then Refresh draws state and numbers, and can be called again
 * alone while the target stays the same. Both kinds read the same record of the activity: payments
 * its accumulatedRecharge, days its maxTargetDay.
 */
namespace Tovik.Game;

/// <summary>A target of a seven-day event: days played, or dollars paid.</summary>
public sealed class UISevenTargetItem : Component
{
    private const int GiftPage = 2;
    private const float CellSize = 148;

    public Image kindImage = null!;
    public Text mesText = null!;
    public Text fillText = null!;
    public Node incompleteGo = null!;
    public Node finishGo = null!;
    public Node receivedGo = null!;

    /// <summary>Leads to the gifts, which count as payments.</summary>
    public Node goBtnGo = null!;
    public Node awardGroup = null!;
    public Template awardItem = null!;

    private SevenTargetInfo m_Info = new();
    private SevenDayDlg m_Dlg = null!;

    private static SevenDayDataMgr Data => SevenDayDataMgr.Instance;

    private bool IsPayment => m_Info.taskType == SevenTargetInfo.Payments;

    public void InitData(SevenTargetInfo target, SevenDayDlg dlg)
    {
        (m_Info, m_Dlg) = (target, dlg);
        if (IsPayment)
            kindImage.picture = ItemFace.IconOf((int)Enums.CurrencyType.Diamond);
        goBtnGo.On = IsPayment;
        // Targets of days show no go button, and their progress text sits at offset zero.
        if (!IsPayment)
            fillText.Node.Area!.Offset = default;
        awardItem.Fill(awardGroup, target.awardList, CellSize);
        Refresh();
    }

    public void Refresh()
    {
        var (state, record) = (Data.GetSevenTargetState(m_Info.taskType, m_Info.unit, m_Dlg.curActivityId), Data.GetSevenNormalRecord(m_Dlg.curActivityId));
        mesText.text = LanguageMgr.Format(m_Info.languageId, m_Info.value);
        // Progress is capped at the target: a record of 9 against a value of 7 reads 7/7.
        fillText.text = $"{Math.Min(IsPayment ? record.accumulatedRecharge : record.maxTargetDay, m_Info.value)}/{m_Info.value}";
        (incompleteGo.On, finishGo.On, receivedGo.On) = (state == TaskState.Running, state == TaskState.Done, state == TaskState.Claimed);
    }

    public void Btn_OnGoToBuyClick() => m_Dlg.SelectPage(GiftPage);

    public void Btn_OnGetClick()
    {
        // Locals keep the claimed target and activity for the callback, even if InitData refills
        // the cell meanwhile.
        var (target, activity) = (m_Info, m_Dlg.curActivityId);
        // The two calls take type and unit in opposite order.
        var call = activity == SevenDayDataMgr.FirstWeek ? ServerSystem.GetSevenDayTargetReward(target.taskType, target.unit)
            : ServerSystem.NewSevenOtherTaskReward(Data.GetSevenNormalRecord(activity).index, target.unit, target.taskType);
        Claims.Take(m_Dlg, call, "SevenTargetAward", _ =>
        {
            Data.GetTargetTaskReward(target.taskType, target.unit, activity);
            TAStatisticsControl.Instance.DoStatistics_SevenDayTargetTask($"{target.index}", $"{Data.GetSevenNormalRecord(activity).maxTargetDay}");
        });
    }
}

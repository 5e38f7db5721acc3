namespace Tovik.Game;

/// <summary>Chooses another pet. The argument is the one that is chosen now; who asked hears of the new one by the event.</summary>
public sealed class PetPackageTip : UIScreen<int>, IPetPicker
{
    public CellList groupTrans = null!;

    private int curSelectId;

    public void Pick(int onlyId)
    {
        if (onlyId == curSelectId)
        {
            Debugger.Log("已选的不可重复选择......");
            return;
        }
        PetDataMgr.Instance.SelectForRefining(onlyId);
        Hide();
    }

    public void Btn_OnCloseClick() => Hide();

    protected override void SetParams(int selected)
    {
        curSelectId = selected;
        var pets = PetOrder.Sort(PetDataMgr.Instance.petDic.Values);
        groupTrans.ToTop();
        groupTrans.Show(pets.Count, (cell, i) => cell.Get<UIPetPickItem>()!.Show(pets[i], pets[i].id == curSelectId));
    }
}

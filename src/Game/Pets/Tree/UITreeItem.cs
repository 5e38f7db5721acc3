/*
 * Draws one fruit from the pile and the share that TreeDlg.Refresh hands to InitData, and passes a
 * tap back to the dialog with the number last shown; the dialog does the picking.
 */
namespace Tovik.Game;

/// <summary>One of the tree's six fruits, as full as its share.</summary>
public sealed class UITreeItem : Component
{
    private const float Bud = 0.62f;

    public Text numText = null!;
    public Image fillImage = null!;
    public Node ripeGo = null!;

    /// <summary>Its place on the tree, from 0.</summary>
    public int m_Id;

    private int curNum;

    public void InitData(int num, int totalNum)
    {
        // Compared before curNum is overwritten. Only a fruit that was empty pops up; one that
        // merely swells, say from 5 to 9, is set to full size at once.
        var hasGrown = num > curNum && curNum == 0;
        curNum = num;
        numText.text = num > 0 ? Common.ConvertIntToString(num) : "";
        fillImage.fill = totalNum > 0 ? (float)num / totalNum : 0;
        ripeGo.On = num >= totalNum && num > 0;
        Node.Stop();
        if (num == 0)
            Node.Motion().Real().ScaleTo(Bud, 0.12f);
        else if (hasGrown)
            Node.Motion().Real().ScaleTo(1.15f, 0.25f).ScaleTo(1, 0.12f);
        else
            Node.Scale = new(1);
        Get<UIGuideDriver>()!.Serve(m_Id == First && num > 0 ? Enums.GuideStepEnum.Tree_GetPiece : null);
    }

    public void Btn_OnCollectClick()
    {
        if (curNum > 0)
            Node.Up<TreeDlg>()!.OnGetPetExpSomeClick(this, curNum);
    }

    /// <summary>The first that has anything.</summary>
    private static int First => PetDataMgr.TreeExpList.FindIndex(pile => pile > 0);
}

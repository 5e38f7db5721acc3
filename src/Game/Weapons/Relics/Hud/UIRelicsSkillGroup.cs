/*
 * Shows the run's relic energy as a number and a bar, and keeps a pool of skill buttons. Switching
 * it on fetches the skill system, subscribes to energy changes and fills the buttons; InitData
 * needs that system, so it can't run earlier.
 */
namespace Tovik.Game;

/// <summary>The relics' energy, and a button for each skill of the run.</summary>
public sealed class UIRelicsSkillGroup : Component
{
    public Node groupTrans = null!;
    public Template itemGo = null!;
    public Text blueText = null!;
    public Image fillImage = null!;

    private readonly List<UIRelicsSkillShowItem> itemList = [];
    private RelicsSkillSys relics = null!;

    /// <summary>Each run has new records, so each button is told again whose it is.</summary>
    public void InitData()
    {
        foreach (var item in itemList)
            item.Node.On = false;
        foreach (var (i, relicsId) in relics.GetSkillDic().Keys.Index())
        {
            if (i == itemList.Count)
                itemList.Add(itemGo.Make(groupTrans).Get<UIRelicsSkillShowItem>()!);
            // On comes first: the button fetches the skill system in its OnEnable, and its
            // InitData reads it.
            itemList[i].Node.On = true;
            itemList[i].InitData(relicsId);
        }
        RefreshBluePower();
    }

    protected override void OnEnable()
    {
        relics = RelicsSkillSys.Instance;
        relics.OnBluePowerChangeAction += RefreshBluePower;
        InitData();
    }

    protected override void OnDisable() => relics.OnBluePowerChangeAction -= RefreshBluePower;

    private void RefreshBluePower()
    {
        relics.GetBluePowerData(out var energy, out var most);
        // Room for two of the longest numbers and the slash.
        Span<char> text = stackalloc char[2 * Common.LongestNumber + 1];
        // The text drops the fraction while the bar keeps it: 7.9 of 10 reads 7/10 and fills 0.79.
        var length = Common.WriteNumber((int)energy, text);
        text[length++] = '/';
        blueText.Write(text[..(length + Common.WriteNumber(most, text[length..]))]);
        fillImage.fill = energy / most;
    }
}

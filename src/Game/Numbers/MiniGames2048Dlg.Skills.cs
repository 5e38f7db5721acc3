namespace Tovik.Game;

// The tools. Whatever needs a tile is chosen first; only the server's answer changes the board.
public sealed partial class MiniGames2048Dlg
{
    private const int FullText = 9657041;

    /// <summary>The flying icons of the board's energy.</summary>
    private const int EnergyIcons = 10009;

    /// <summary>What to choose for the first tool that needs a tile; the others follow.</summary>
    [Series(3)] private const int FirstHintText = 9657035;

    /// <summary>Tiles above this level can't be raised.</summary>
    private const int MostToRaise = 5;

    private static readonly SkillType[] Skills = [SkillType.TiL, SkillType.Delete, SkillType.Exchange, SkillType.Up];

    /// <summary>Dims all but the tiles, and says what to choose.</summary>
    public Node select_BG = null!;
    public Image selectIcon = null!;
    public Text selectText = null!;

    /// <summary>In the order of the items.</summary>
    public List<Text> skillNumList = [];
    public List<Clip> toolClips = [];

    private SkillType skillType;
    private bool isAsking;
    private CubeItem? firstChoice;

    /// <summary>A tool is used, or bought if there is none.</summary>
    public void Btn_OnSkillClick(int itemId)
    {
        noPowiTip.On = gameOver.On = false;
        if (Data.GetSkillNum(itemId) == 0)
            Btn_OnShopClick();
        else if (itemId != (int)SkillType.TiL)
            ShowOrHideSelect_BG((SkillType)itemId);
        else if (Data.Strength >= Data.Energy.Most)
            Toast.Refuse(FullText);
        else
            Ask(SkillType.TiL, static () => { });
    }

    public void Btn_OnCancelSelectClick()
    {
        if (!isAsking)
            ShowOrHideSelect_BG(SkillType.No);
    }

    internal void Choose(CubeItem tile)
    {
        if (isAsking)
            return;
        if (skillType == SkillType.Delete)
            Ask(SkillType.Delete, () => Remove(tile));
        else if (skillType == SkillType.Up)
            Ask(SkillType.Up, () => tile.ChangeBG(tile.num + 1));
        else if (firstChoice is not { } first)
            (firstChoice, tile.chosenGo.On) = (tile, true);
        else if (first == tile)
            (firstChoice, tile.chosenGo.On) = (null, false);
        else if (first.num == tile.num)
            // Two alike would change nothing: he chooses this one instead.
            (firstChoice, first.chosenGo.On, tile.chosenGo.On) = (tile, false, true);
        else
        {
            tile.chosenGo.On = true;
            Ask(SkillType.Exchange, () =>
            {
                var level = first.num;
                first.ChangeBG(tile.num);
                tile.ChangeBG(level);
                first.Appear();
                tile.Appear();
            });
        }
    }

    private void Ask(SkillType skill, Action apply)
    {
        isAsking = true;
        var held = Data.GetSkillNum((int)skill);
        ServerSystem.UseSkill2048((int)skill).Ask(reply =>
        {
            Use();
            Data.Get2048DataBack(reply.state);
        }).Then(this, Show).Else(_ =>
        {
            // Only its answer was lost.
            if (Data.GetSkillNum((int)skill) >= held)
                return;
            Use();
            if (Running)
                Show();
        }).Finally(() => isAsking = false);

        void Use()
        {
            apply();
            AddAppData();
        }

        void Show()
        {
            SoundSys.Instance?.PlayerSoundEffect(toolClips[(int)skill - (int)SkillType.TiL]);
            if (skill == SkillType.TiL)
                UIDynamicEffectMgr.Instance.CreateCurrencyEffect(EnergyIcons, Node);
            ShowOrHideSelect_BG(SkillType.No);
        }
    }

    private void ShowOrHideSelect_BG(SkillType skill)
    {
        FinishMove();
        (skillType, firstChoice, select_BG.On) = (skill, null, skill != SkillType.No);
        foreach (var tile in cube_List)
            tile.Offer(select_BG.On && (skill != SkillType.Up || tile.num <= MostToRaise), select_BG.On);
        if (!select_BG.On)
            return;
        selectIcon.picture = ItemFace.IconOf((int)skill);
        selectText.Show(FirstHintText + (int)skill - (int)SkillType.Delete);
    }

    private void RefreshSkillNum()
    {
        for (var i = 0; i < Skills.Length; i++)
            skillNumList[i].Write(Data.GetSkillNum((int)Skills[i]));
        refillGo.On = Data.GetSkillNum((int)SkillType.TiL) > 0;
    }
}

namespace Tovik.Game;

// Attack and HP. Until heroes, equipment and talents can be raised, the player grows with the stages he reaches.
public sealed partial class PlayerDataMgr
{
    public int GetPlayerPower() => Growth.PowerAt(curChapterId);

    public int GetPlayerHp() => Growth.HpAt(curChapterId);
}

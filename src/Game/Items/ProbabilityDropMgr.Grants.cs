/*
 * Routes items to the manager that keeps their kind. Grant and Charge both go through Book, which
 * drops invalid entries, gives the numbers their sign and hands them one by one to ItemObtain;
 * that calls Place, where the kind picks the manager, and then tells the listeners. Held reads
 * counts back from those managers. A new kind that can be paid with needs a case in Place and,
 * unless the wallet keeps it, one in Held too.
 */
namespace Tovik.Game;

// Each kind of item has its place. The tag of a grant tells the analytics where it came from.
public sealed partial class ProbabilityDropMgr
{
    /// <summary>After every grant.</summary>
    public event Action? OnRefreshPoropItem;

    /// <summary>Books what an answer gave, and returns it as the reward tip takes it.</summary>
    public List<PropItem> Grant(IEnumerable<Item> items, string scene_id) => Book(items, 1, scene_id);

    /// <summary>Books what an answer names as paid.</summary>
    public List<PropItem> Charge(IEnumerable<Item> items, string scene_id) => Book(items, -1, scene_id);

    /// <summary>A negative number takes away.</summary>
    public void ItemObtain(PropItem item, string scene_id)
    {
        // Ids below 1 stand for no item; a roll, for example, can give id 0. They raise no event
        // either.
        if (item.itemId < 1)
            return;
        // Placed first, so that the avatar check and the listeners find the item booked. Both also
        // follow a charge, and a batch of three items raises the event three times.
        Place(item.itemId, item.number, scene_id);
        PlayerDataMgr.Instance.NewAvatarIdCheckIn(AvatarLock.Item, item.itemId);
        OnRefreshPoropItem.Raise();
    }

    /// <summary>How many the player could pay.</summary>
    public static int Held(int id) => Items.KindOf(id) switch
    {
        ItemKind.Stamina => PowMgr.Instance.curPow,
        ItemKind.ActivityScore => ShopDataMgr.Instance.activitySecore,
        ItemKind.PetPiece => PetDataMgr.Instance.petPieceNum,
        ItemKind.RaffleTicket => RaffleDataMgr.Instance.newRafRecord.ticketNum,
        ItemKind.HeroPiece or ItemKind.SkinPiece => PlayerDataMgr.Instance.GetPieceNum(id),
        ItemKind.BoardSkill => MiniGames2048DataMgr.Instance.GetSkillNum(id),
        ItemKind.Drawing => EquipmentDataMgr.Instance.GetDrawingNumber((Enums.EquipmentType)id),
        _ => CurrencyMgr.Instance.GetTokensById(id),
    };

    /// <summary>
    /// The sign turns one list format into gains or costs: an item with num 30 is booked as 30 for
    /// Grant and as -30 for Charge.
    /// </summary>
    private List<PropItem> Book(IEnumerable<Item> items, int sign, string scene_id)
    {
        // The filter looks at the number before the sign is applied, so a charge must name its
        // cost as a positive number. Entries with the same id are not merged but booked one after
        // the other.
        List<PropItem> booked = [.. items.Where(item => item is { id: > 0, num: > 0 }).Select(item => new PropItem { itemId = item.id, number = sign * item.num })];
        foreach (var item in booked)
            ItemObtain(item, scene_id);
        return booked;
    }

    /// <summary>
    /// The number is signed, and each case hands it on as far as its manager needs it. A kind
    /// without a matching case is passed over without a word.
    /// </summary>
    private static void Place(int id, int number, string scene_id)
    {
        var profile = PlayerDataMgr.Instance;
        switch (Items.KindOf(id))
        {
            case ItemKind.Currency:
            // The condition covers both kinds on this line, but not Currency above. An item whose
            // row is no token matches neither this case nor the one at the end, so nothing is
            // booked for it.
            case ItemKind.Other or ItemKind.RelicPiece when Tables._itemConfig.GetInfo(id) is { IsToken: true }:
                CurrencyMgr.Instance.AddTokens(id, number, scene_id);
                break;
            case ItemKind.Stamina:
                PowMgr.Instance.AddPow(number, true, scene_id);
                break;
            case ItemKind.Experience:
                profile.AddExp(number, scene_id);
                break;
            case ItemKind.ActivityScore:
                ShopDataMgr.Instance.AddActivitySecore(number);
                break;
            case ItemKind.PetPiece:
                PetDataMgr.Instance.AddPetPiece(number, scene_id);
                break;
            case ItemKind.RaffleTicket:
                RaffleDataMgr.Instance.AddTicket(number);
                break;
            case ItemKind.BoardSkill:
                // The manager takes a list, so the single item is wrapped in one.
                MiniGames2048DataMgr.Instance.LoadingSkillItemData([new(id, number)]);
                break;
            case ItemKind.Drawing:
                // The id of a drawing is itself the number of its equipment type; Held casts it
                // the same way.
                EquipmentDataMgr.Instance.AddDrawing((Enums.EquipmentType)id, number, scene_id);
                break;
            case ItemKind.HeroPiece or ItemKind.SkinPiece:
                profile.AddHeroPiece(id, number, scene_id);
                break;
            case ItemKind.Hero:
                profile.AddHero(id, number);
                break;
            case ItemKind.Skin:
                profile.AddHeroSkin(id, number);
                break;
            case ItemKind.Avatar:
                // Portraits and frames are passed on by id alone, without the number.
                profile.AddRoleAvatarId(Enums.AvatarType.Avatar, id);
                break;
            case ItemKind.AvatarFrame:
                profile.AddRoleAvatarId(Enums.AvatarType.AvatarFrame, id);
                break;
            case ItemKind.Pet:
                PetDataMgr.Instance.AddPet(id, number);
                break;
            case ItemKind.Relic:
                AltarDataMgr.Instance.AddRelics(id, number, scene_id);
                break;
            case ItemKind.Rune:
                // Only the list tells their unique ids.
                Loads.Instance.FetchAgain(Op.GetRuneData);
                // The number is not used here: what is held comes from the list that is fetched
                // again.
                break;
            case ItemKind.TimeBox:
                Loads.Instance.FetchAgain(Op.GetStageBoxData);
                break;
            case ItemKind.Equipment:
                // Each copy is added by a call of its own: 3 makes three calls, while 0 or a
                // negative number makes none.
                for (var copy = 0; copy < number; copy++)
                    EquipmentDataMgr.Instance.AddEquipment(id);
                break;
            // Reached only by an item without a row, since a missing row also fails the token
            // condition above. The tag in the log shows which grant named the id.
            case ItemKind.Other or ItemKind.RelicPiece when Tables._itemConfig.GetInfo(id) == null:
                Debugger.LogError($"{scene_id}: there is no item {id}");
                break;
        }
    }
}

/*
 * Builds one list of shelves from the entry, talent and pet skill tables when it wakes, and keeps
 * an index into it and a set of those worn. The buttons change the index or the set. Each change
 * to the set goes through Hand, which gives the range a whole new loadout and then redraws;
 * leafing only redraws.
 */
using static Tovik.Tables.Enums.EntryType;

namespace Tovik.Game;

/// <summary>On the shooting range: leafs through every perk that a run knows, and puts it on or takes it off.</summary>
public sealed class PerkRack : Component
{
    private const int PetLevel = 30;
    private const int PetLevelLimit = 100;

    public Text perkText = null!;
    public Node wornGo = null!;

    private readonly HashSet<Shelf> worn = [];
    private List<Shelf> shelves = [];
    private int shown;

    private ShootingRange Range => Node.Up<ShootingRange>()!;

    public void Btn_OnPerkClick(int step)
    {
        // Wraps at both ends. The count is added since a remainder can be negative: with 10
        // shelves, from 0 a step of -1 gives (0 - 1 + 10) % 10 = 9.
        shown = (shown + step % shelves.Count + shelves.Count) % shelves.Count;
        Show();
    }

    public void Btn_OnWearClick()
    {
        if (!worn.Remove(shelves[shown]))
            worn.Add(shelves[shown]);
        Hand();
    }

    /// <summary>All that helps the hero, or nothing when he wears anything.</summary>
    public void Btn_OnAllClick()
    {
        if (worn.Count == 0)
        {
            WearAll(withRunes: true);
            return;
        }
        worn.Clear();
        Hand();
    }

    public void WearAll(bool withRunes)
    {
        // Adds to what is worn already. Talents and pet skills pass, as their shelves have the
        // kind Other.
        worn.UnionWith(shelves.Where(shelf => shelf.Kind is not (LevelUp or LevelDown) && (withRunes || shelf.Kind != Rune)));
        Hand();
    }

    /// <summary>Many perks only show in danger: from now on hits count, and the first is deadly. Once more, and they don't.</summary>
    public void Btn_OnDangerClick()
    {
        // Flips the switch and tests its new value, so the deadly hit comes only on turning it on.
        if (Range.isMortal = !Range.isMortal)
            Player.Instance.CutHp(Player.Instance.m_Struct.GetTotalHp() * 100, null, false);
    }

    protected override void OnWake()
    {
        var tables = ConfigAssetsMgr.Instance;
        shelves =
        [
            .. tables._entryConfig.Rows.Where(row => row.type is Other or HeroSkill or LevelUp or LevelDown or Rune)
                .Select(row => new Shelf(row.entryId, row.desId, row.value, row.type)),
            .. tables._talentConfig.GetAllMainTalentList().Select(id => tables._talentConfig[id])
                .Select(row => new Shelf(row.attributeType, row.desLanguageId, row.addValue)),
            .. tables._petSkillConfig.Rows.GroupBy(row => row.skillTypeId, (_, rows) => rows.Last())
                .Select(row => new Shelf(row.index, row.mesId, row.addValue, IsPet: true)),
        ];
        Show();
    }

    private void Hand()
    {
        // A lookup gives an empty sequence for a missing key, so either list may be empty.
        var ids = worn.ToLookup(shelf => shelf.IsPet, shelf => shelf.Id);
        Range.Wear(new([.. ids[false]], [.. ids[true]], PetLevel, PetLevelLimit));
        Show();
    }

    private void Show()
    {
        var shelf = shelves[shown];
        perkText.text = $"{shelf.Id}  {PerkText.Of(shelf.TextId, shelf.Value, "#ffd84a")}";
        wornGo.On = worn.Contains(shelf);
    }

    /// <summary>
    /// Compared by all its values, which is how the worn set finds a shelf again; IsPet keeps a pet
    /// skill apart from an entry with the same numbers.
    /// </summary>
    private readonly record struct Shelf(int Id, int TextId, int Value, Enums.EntryType Kind = Other, bool IsPet = false);
}

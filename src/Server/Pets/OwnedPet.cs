using System.Text.Json.Serialization;

namespace Tovik.Server;

/// <summary>A pet that a player has.</summary>
public sealed class OwnedPet : IMerging<OwnedPet>
{
    public int id;
    public int petId;
    public int level = 1;
    public bool isLocked;

    /// <summary>At most one does.</summary>
    public bool fights;

    /// <summary>Its passive skills, in the order of the slots.</summary>
    public List<int> skills = [];

    /// <summary>What it knew before it was refined, for who prefers that.</summary>
    public List<int> skillsBefore = [];

    /// <summary>It may be used up.</summary>
    [JsonIgnore]
    public bool IsFree => !isLocked && !fights;

    int IMerging<OwnedPet>.Id => id;

    int IMerging<OwnedPet>.Row => petId;

    IComparable IMerging<OwnedPet>.Worth => (fights, isLocked, level);

    public PetInfo RowIn(ConfigTables tables) => tables._petConfig[petId];

    /// <summary>The shards that its levels have cost.</summary>
    public int SpentIn(ConfigTables tables) => tables._petLevelConfig.Spent(level);

    public PetEntry ToEntry(ConfigTables tables)
    {
        var row = RowIn(tables);
        return new(id, petId, level, SpentIn(tables), isLocked ? 1 : 0, (int)row.quality, row.childQua, skills);
    }

    /// <summary>Fills its slots. Of two skills of one kind only the later would count, so a pet never has both.</summary>
    public void Learn(Turn turn)
    {
        while (skills.Count < RowIn(turn.Tables).skillNum)
            skills.Add(Draw(turn, skills));
    }

    /// <summary>Each slot that isn't kept gets another skill than it had.</summary>
    public void Refine(Turn turn, List<int> kept)
    {
        skillsBefore = [.. skills];
        for (var slot = 0; slot < skills.Count; slot++)
            if (!kept.Contains(skillsBefore[slot]))
                skills[slot] = Draw(turn, kept.Concat(skills.Take(slot)), skillsBefore[slot]);
    }

    int IMerging<OwnedPet>.Needs(ConfigTables tables) => RowIn(tables).MaterialCount;

    bool IMerging<OwnedPet>.Takes(ConfigTables tables, OwnedPet material) => material.IsFree && tables._petConfig.Fits(RowIn(tables), material.RowIn(tables));

    bool IMerging<OwnedPet>.IsQuick(ConfigTables tables) => RowIn(tables).IsFastComposed;

    void IMerging<OwnedPet>.BecomeNext(Turn turn, List<OwnedPet> materials)
    {
        petId = turn.Tables._petConfig.NextOf(RowIn(turn.Tables))!.petId;
        // They lack the skill that it learns now.
        skillsBefore = [];
        Learn(turn);
    }

    private static int Draw(Turn turn, IEnumerable<int> known, int except = 0)
    {
        var rows = turn.Tables._petSkillConfig;
        var kinds = known.Select(id => rows[id].skillTypeId).ToHashSet();
        return turn.Chance.Pick(rows.Rows.Where(row => row.index != except && !kinds.Contains(row.skillTypeId)).ToList(), row => row.weight).index;
    }
}

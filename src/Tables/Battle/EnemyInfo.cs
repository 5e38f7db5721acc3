/*
 * One row of the enemy sheet, keyed by index; Parse reads the cells by position, so a column moved
 * in the sheet must be moved here too.
 */
namespace Tovik.Tables;

/// <summary>A kind of enemy.</summary>
public sealed record EnemyInfo : IKeyedRow<EnemyInfo>
{
    public int index;
    public string name = ""; // its template
    public Enums.EnemyType type;
    public float speed;
    public int hp;
    public int power;
    public List<int> dropList = []; // each is rolled once

    public int Key => index;

    public static EnemyInfo Parse(Cells c) => new()
    {
        index = c.Int(0),
        name = c.Text(1),
        type = (Enums.EnemyType)c.Int(2),
        speed = c.Float(3),
        hp = c.Int(4),
        power = c.Int(5),
        dropList = c.Ints(6, '/'),
    };
}

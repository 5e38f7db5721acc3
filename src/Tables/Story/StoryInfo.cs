namespace Tovik.Tables;

/// <summary>A line of a story that is told in a run.</summary>
public sealed record StoryInfo : IKeyedRow<StoryInfo>
{
    public const int Left = 1;
    public const int Right = 2;

    public int index; // stage x 100 + moment x 10 + line; servers keep it, so it never changes
    public int chapterId; // a stage
    public Enums.StoryType type;
    public int storyId;
    public string des = "";
    public int desId;
    public string templateName = ""; // the figure that speaks
    public int objectId; // who speaks: the hero on the left, the figure on the right, else nobody
    public float time_forward;
    public int creatPropId; // what lies in the arena; 1 is the boss himself

    public int Key => index;

    public static StoryInfo Parse(Cells c) => new()
    {
        index = c.Int(0),
        chapterId = c.Int(1),
        type = (Enums.StoryType)c.Int(2),
        storyId = c.Int(3),
        des = c.Text(4),
        desId = c.Int(5),
        templateName = c.Text(6),
        objectId = c.Int(7),
        time_forward = c.Float(8),
        creatPropId = c.Int(9),
    };
}

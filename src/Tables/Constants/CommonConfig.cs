namespace Tovik.Tables;

/// <summary>The constants: one a line, the value in the fourth cell. Only their order tells which is which.</summary>
public sealed class CommonConfig : AbstractConfig
{
    private const int NameColumn = 1;
    private const int ValueColumn = 3;

    private List<Cells> rows = [];

    public CommonInfo m_Info = new();

    public CommonInfo GetInfo() => m_Info;

    public override int LineOf(object row) => rows.Find(cells => row.Equals(cells.Text(NameColumn)))?.Line ?? 0;

    public override void reset(Sheet sheet) => (m_Info, rows) = (sheet.Turn(ValueColumn).Read(CommonInfo.Parse), sheet.Rows);
}

namespace Tovik.Tables;

/// <summary>The constants: one a line, the value in the fourth cell. Only their order tells which is which.</summary>
public sealed class CommonConfig : AbstractConfig
{
    private const int ValueColumn = 3;

    public CommonInfo m_Info = new();

    public CommonInfo GetInfo() => m_Info;

    public override void reset(Sheet sheet) => m_Info = sheet.Turn(ValueColumn).Read(CommonInfo.Parse);
}

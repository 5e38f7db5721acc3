namespace Tovik.Game;

/// <summary>The box stages, and the privilege that helps in them.</summary>
public sealed class BoxStageDataMgr
{
    public PrivilegeRecord priRecord = new();

    public static BoxStageDataMgr Instance => Mirror.Of<BoxStageDataMgr>();

    public BoxStageState? Boxes { get; private set; }

    public void LoadingBoxData(BoxStageState boxStageData) => Boxes = boxStageData;

    public sealed class PrivilegeRecord
    {
        public bool isOpen;
    }
}

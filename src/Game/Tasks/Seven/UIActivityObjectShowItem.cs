namespace Tovik.Game;

/// <summary>Gives a dialog the pictures and objects of the activity that it shows.</summary>
public sealed class UIActivityObjectShowItem : Component
{
    public List<ActivityItemObject> showObjectList = [];
    public List<ChangeClass> changList = [];

    public void ChangeActivityBehaviour(int activityId)
    {
        foreach (var change in changList)
            if (change.raplaceList.Find(other => other.activityId == activityId)?.sp is { } picture)
                foreach (var image in change.targetImages)
                    image.picture = picture;
        SetActivityItemObject(activityId);
    }

    public void SetActivityItemObject(int activityId)
    {
        foreach (var entry in showObjectList)
            foreach (var item in entry.showList)
                item.On = entry.activityId == activityId;
    }

    /// <summary>What is there for one activity only.</summary>
    public sealed class ActivityItemObject
    {
        public int activityId;
        public List<Node> showList = [];
    }

    /// <summary>Images that look different in each activity.</summary>
    public sealed class ChangeClass
    {
        public List<Image> targetImages = [];
        public List<ReplaceObject> raplaceList = [];
    }

    public sealed class ReplaceObject
    {
        public int activityId;
        public Picture? sp;
    }
}

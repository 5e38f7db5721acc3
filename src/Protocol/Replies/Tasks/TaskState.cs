namespace Tovik.Protocol;

/// <summary>How far a task is.</summary>
public static class TaskState
{
    public const int Running = 0;
    public const int Done = 1;
    public const int Claimed = 2;
}

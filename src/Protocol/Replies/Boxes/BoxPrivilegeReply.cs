namespace Tovik.Protocol;

/// <summary>The privilege of the box stages.</summary>
/// <param name="paidDate">Unix milliseconds; 0 for who never had it.</param>
public sealed record BoxPrivilegeReply(bool activated, bool dailyPicked, long paidDate) : Reply
{
    public const int Days = 30;
}

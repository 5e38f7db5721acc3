namespace Tovik.Protocol;

/// <summary>The wait for the next free box.</summary>
/// <param name="totalSeconds"><see cref="UsedUp"/> when today's boxes are gone.</param>
public sealed record FreeBoxReply(int continueSeconds, int totalSeconds) : Reply
{
    public const int UsedUp = -1;
}

namespace Tovik.Game;

/// <summary>What the popups are chosen by, read once before the first of them is asked.</summary>
/// <param name="Stage">The highest one reached.</param>
/// <param name="IsFirstPass">The run just over has opened that stage.</param>
internal readonly record struct Occasion(PropTriggerType Type, int Stage, bool IsFirstPass)
{
    public bool IsWon => Type == PropTriggerType.Result_Success;

    public bool IsResult => IsWon || Type == PropTriggerType.Result_Default;

    public bool JustPassed(int stageId) => IsFirstPass && Stage == stageId + 1;
}

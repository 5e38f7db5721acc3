namespace Tovik.Protocol;

/// <summary>How a letter's reward is had.</summary>
public enum LetterKind
{
    ForVideo,
    Gift,

    /// <summary>It brings none.</summary>
    Notice,
}

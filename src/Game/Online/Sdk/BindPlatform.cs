namespace Tovik.Game;

/// <summary>What an account can be tied to.</summary>
public enum BindPlatform
{
    Apple,
    FaceBook,
    Google,
}

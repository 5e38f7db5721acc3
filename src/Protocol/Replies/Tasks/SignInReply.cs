namespace Tovik.Protocol;

/// <summary>The day of the sign-in, and 1 once it is claimed, as in the login.</summary>
public sealed record SignInReply(int dayNum, int state) : Reply;

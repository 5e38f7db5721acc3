namespace Tovik.Tables;

/// <summary>The sign-in days.</summary>
public sealed class SignInConfig : KeyedConfig<SignInInfo>;

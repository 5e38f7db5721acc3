namespace Tovik.Server;

/// <summary>Ends an operation, and undoes all that it has done so far.</summary>
public sealed class Refusal(Code code, string? remark = null) : Exception($"Refused: {code}")
{
    public Code Code => code;

    /// <summary>The "message" of the answer.</summary>
    public string? Remark => remark;
}

namespace Tovik.Server;

/// <summary>How an operation has ended: with a reply, or with the code of its refusal.</summary>
public sealed record Verdict(Reply Reply, Code? Refused = null, string? Message = null)
{
    /// <summary>The answer as it travels.</summary>
    public Answer ToAnswer(int op, AES_Crypt cipher) =>
        new((int?)Refused ?? op, Reply == Reply.None ? "" : cipher.AesEncrypt(Wire.Write(Reply)), Message);
}

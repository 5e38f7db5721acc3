namespace Tovik.Game;

/// <summary>How a request has ended.</summary>
/// <param name="Text">The answer as it came, or why none did.</param>
/// <param name="Body">Decrypted; null when the answer has none.</param>
/// <param name="Message">What the server has said about a silent refusal.</param>
public sealed record Outcome(int Flag, string Text, string? Body = null, Code? Refusal = null, string Message = "")
{
    public const int NoBody = 0;
    public const int WithBody = 1;
    public const int Empty = 2;
    public const int Failed = 100;

    /// <summary>The server has done it. The flag alone can't say so: a refusal has no body, like many a success.</summary>
    public bool IsAccepted => Flag is NoBody or WithBody && Refusal == null;

    internal static Outcome Of(WebRequest request, AES_Crypt cipher)
    {
        if (request.Error is { } error)
            return new(Failed, error);
        var text = request.Text;
        if (text == "")
            return new(Empty, text);
        try
        {
            var answer = Wire.Read<Answer>(text);
            var body = answer.body == "" ? null : cipher.AesDecrypt(answer.body);
            return new(body == null ? NoBody : WithBody, text, body, answer.IsRefusal ? (Code)answer.opCode : null, answer.message ?? "");
        }
        catch (FormatException unreadable)
        {
            return new(Failed, unreadable.Message);
        }
    }
}

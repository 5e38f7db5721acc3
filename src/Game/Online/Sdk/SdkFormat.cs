using System.Text.Json;
using System.Text.Json.Serialization;

namespace Tovik.Game;

/// <summary>How the records of the bridge travel: compact JSON, a text that is not set as null.</summary>
[JsonSourceGenerationOptions(IncludeFields = true, UseStringEnumConverter = true)]
[JsonSerializable(typeof(AdResultResponse))]
[JsonSerializable(typeof(AdStatusResponse))]
[JsonSerializable(typeof(BaseAdParams))]
[JsonSerializable(typeof(ConsumeResponse))]
[JsonSerializable(typeof(DefaultResponse))]
[JsonSerializable(typeof(DeviceResponse))]
[JsonSerializable(typeof(GetPurchaseResponse))]
[JsonSerializable(typeof(GooglePurchase))]
[JsonSerializable(typeof(GoogleUserData))]
[JsonSerializable(typeof(PayParams))]
[JsonSerializable(typeof(PayResponse))]
[JsonSerializable(typeof(SdkMsg))]
[JsonSerializable(typeof(SdkResponse))]
[JsonSerializable(typeof(ShareResponse))]
[JsonSerializable(typeof(TopOnAdInfo))]
[JsonSerializable(typeof(TopOnAdParams))]
[JsonSerializable(typeof(UserResponse))]
[JsonSerializable(typeof(ZelPayParams))]
[JsonSerializable(typeof(ZelPurchase))]
[JsonSerializable(typeof(ZelUserData))]
[JsonSerializable(typeof(List<ZelPurchase>))]
[JsonSerializable(typeof(List<GooglePurchase>))]
internal sealed partial class SdkFormat : JsonSerializerContext
{
    public static string Write(object record) => JsonSerializer.Serialize(record, record.GetType(), Default);

    /// <summary>Null for an empty text, and for one that can't be read. That is logged without the text, which may hold secrets.</summary>
    public static T? Read<T>(string? text, string complaint) where T : class
    {
        try
        {
            return string.IsNullOrEmpty(text) ? null : (T?)JsonSerializer.Deserialize(text, typeof(T), Default);
        }
        catch (JsonException error)
        {
            World.Current.Log.Error($"{complaint}no {typeof(T).Name} at {error.Path}");
            return null;
        }
    }
}

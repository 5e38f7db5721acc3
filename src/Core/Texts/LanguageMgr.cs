using System.Globalization;

namespace Tovik.Core;

/// <summary>The current language and the texts in it.</summary>
public sealed class LanguageMgr
{
    /// <summary>Set once the player has picked a language himself; from then on the device's no longer counts.</summary>
    private const string PickedKey = "Key_LanguagePicked";

    private static readonly NumberFormatInfo Vietnamese = new() { NumberDecimalSeparator = ",", NumberGroupSeparator = "." };

    public Enums.LanguageType languageId = Enums.LanguageType.Chinese;

    private LanguageConfig config = ConfigAssetsMgr.Instance._languageConfig;

    public static LanguageMgr Instance => Global.Of<LanguageMgr>();

    /// <summary>How the player's language writes a number: "1,5" in Vietnamese.</summary>
    public static NumberFormatInfo Numbers => World.Current.Wording.Language == nameof(Enums.LanguageType.Vietnamese) ? Vietnamese : NumberFormatInfo.InvariantInfo;

    /// <summary>The language changed: whoever shows a text shows it anew.</summary>
    public event Action? RefreshTextEvent;

    public static string GetMessageByTextId(int textId) => Instance.Message(textId);

    /// <summary>A text with its gaps filled in.</summary>
    public static string Format(int textId, params ReadOnlySpan<object?> values) => string.Format(Numbers, GetMessageByTextId(textId), values);

    /// <summary>A chance or a share.</summary>
    /// <param name="percent">As tables write it: "43.5".</param>
    public static string Percent(string percent) => percent.Replace(".", Numbers.NumberDecimalSeparator, StringComparison.Ordinal) + "%";

    public void LoadingConfigData() => config = ConfigAssetsMgr.Instance._languageConfig;

    public Enums.LanguageType GetLanguageType() => languageId;

    /// <summary>The first step of every start: the language that the player picked, else the device's.</summary>
    public void LocalLanguageCheck(string locale) =>
        SetLanguageById(Stored.Number(PickedKey) == 1 ? (Enums.LanguageType)AppData.Instance.languageId : OfDevice(locale));

    /// <summary>The player's own choice.</summary>
    public void Pick(Enums.LanguageType typeId)
    {
        World.Current.Storage.Set(PickedKey, 1);
        SetLanguageById(typeId);
    }

    public void SetLanguageById(Enums.LanguageType typeId)
    {
        languageId = typeId;
        AppData.Instance.languageId = (int)typeId;
        AppData.SaveData();
        ChangeFont();
        RefreshTextEvent.Raise();
    }

    /// <summary>Gives every text on screen the words and letters of the language.</summary>
    public void ChangeFont()
    {
        World.Current.Wording.Find = GetMessageByTextId;
        World.Current.Wording.Use(languageId.ToString());
    }

    private string Message(int textId)
    {
        if (config.GetText(textId, languageId) is { } text)
            return text;
        Debugger.LogError("Error languageId : " + textId);
        return "";
    }

    /// <summary>Reads names such as "zh-TW", "zh-Hans" or "en".</summary>
    private static Enums.LanguageType OfDevice(string locale)
    {
        var parts = locale.Split('-', '_');
        return parts[0] switch
        {
            "zh" when parts is [_] or [_, "CN", ..] or [_, "Hans", ..] => Enums.LanguageType.Chinese,
            "zh" => Enums.LanguageType.TraditionalChinese,
            "ko" => Enums.LanguageType.Korean,
            "vi" => Enums.LanguageType.Vietnamese,
            "ja" => Enums.LanguageType.Japanese,
            _ => Enums.LanguageType.English,
        };
    }
}

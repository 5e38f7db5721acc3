using System.Text.Json;

namespace Tovik.Core;

// Reading and writing. Each role has a record of its own; the language and the downloaded tables belong to the device.
public sealed partial class AppData
{
    private const string Key = "AppData";
    private const string NoRole = "#";

    private string storedRun = "";

    public static AppData Instance => Global<AppData>.Value ?? Use(Read(Key) ?? new AppData());

    /// <summary>Something changed. It is stored within a second, and at once when it concerns the saved run.</summary>
    public static void SaveData()
    {
        if (Instance.gameInsideData != Instance.storedRun)
            WriteSoon();
        else
            Keeper.Start();
    }

    /// <summary>Stores the whole record now and waits until it is safe.</summary>
    public static void OnQuitSave()
    {
        Write(Key, Instance);
        World.Current.Storage.Flush();
    }

    /// <summary>Puts another role's record in place of this one, which is kept for its own role.</summary>
    public static void ChangeRole(string roleId)
    {
        var old = Instance;
        if (old.roleID == roleId)
            return;
        if (old.roleID != NoRole)
        {
            Write(KeyOf(old.roleID), old);
            var next = Read(KeyOf(roleId)) ?? new AppData();
            (next.languageId, next.assetVersionId, next.assetCacheList) = (old.languageId, old.assetVersionId, old.assetCacheList);
            Use(next);
        }
        Instance.roleID = roleId;
        OnQuitSave();
    }

    /// <summary>True when the player's records have come only now, with his folder.</summary>
    public static bool Reopen()
    {
        if (!World.Current.Storage.Reopen())
            return false;
        Global<AppData>.Value = null;
        return true;
    }

    /// <summary>Forgets everything that is stored, in the storage and in memory.</summary>
    public static void Clear()
    {
        World.Current.Storage.Clear();
        Use(new AppData());
    }

    /// <summary>Hands the whole record to the storage, which writes it while the game goes on.</summary>
    public static void WriteSoon() => Write(Key, Instance);

    /// <summary>There from the first look at the record, so that the end of the program finds it.</summary>
    private static SaveTimer Keeper => Global.Lasting<SaveTimer>("SaveTimer");

    private static string KeyOf(string roleId) => $"{Key}_{roleId}";

    private static AppData Use(AppData data)
    {
        data.storedRun = data.gameInsideData;
        Global<AppData>.Value = data;
        _ = Keeper;
        return data;
    }

    private static void Write(string key, AppData data)
    {
        World.Current.Storage.Set(key, JsonSerializer.Serialize(data, SaveFormat.Compact.AppData));
        data.storedRun = data.gameInsideData;
    }

    private static AppData? Read(string key) => Stored.Read(key, static text => JsonSerializer.Deserialize(text, SaveFormat.Compact.AppData));
}

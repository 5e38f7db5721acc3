using System.Text.Json.Nodes;

namespace Tovik.Game;

/// <summary>Where every feature reports what the player does. While the switch is off, a report costs nothing.</summary>
public sealed partial class TAStatisticsControl
{
    private readonly AnalyticsFile client = new(World.Current.Storage.Folder);
    private Property[]? superProperties;

    public enum UserSetType
    {
        UserSet,

        /// <summary>Only if it has no value yet.</summary>
        UserSetOnce,
        UserAdd,
        UserUnset,
    }

    public static TAStatisticsControl Instance => Global.Of<TAStatisticsControl>();

    /// <summary>The time on the player's wall.</summary>
    public static DateTime Now => World.Current.Clock.Utc().ToLocalTime();

    private static bool IsOn => CommonParam.isOpenTAStatistics;

    /// <summary>Reads anew what is attached to every event.</summary>
    public void SetSuperProperties()
    {
        if (IsOn)
            superProperties = SuperProperties();
    }

    public void Track(string eventName, params ReadOnlySpan<Property> properties)
    {
        if (IsOn)
            client.Write("track", eventName, Property.Map([.. superProperties ??= SuperProperties(), .. properties]));
    }

    public void UserSet(UserSetType type, string name, string value) => UserSet(type, (name, value));

    public void UserSet(UserSetType type, string name, int value) => UserSet(type, (name, value));

    public void UserSet(UserSetType type, string name, float value) => UserSet(type, (name, value));

    public void UserSet(UserSetType type, string name, DateTime value) => UserSet(type, (name, value));

    public void UserSetAll()
    {
        if (IsOn)
            client.Write(nameof(UserSetType.UserSet), null, Property.Map(UserProperties()));
    }

    /// <summary>The first completed login of an install.</summary>
    public void DoStatistics_FirstActiviate()
    {
        if (!IsOn)
            return;
        Track("device_activiate", ("device_activate_time", Now));
        KorvexControl.Get<DeviceSdk>().GetDevice(device => UserSet(UserSetType.UserSetOnce, "device_id", device.uuid ?? ""));
        UserSet(UserSetType.UserSetOnce, "open_id", PlayerDataMgr.Instance.roleId);
        UserSet(UserSetType.UserSetOnce, "first_login_time", Now);
        UserSet(UserSetType.UserSetOnce, "register_time", Now);
        UserSet(UserSetType.UserSet, "max_chapter_id", 1);
    }

    /// <summary>A place shows its offer of a video.</summary>
    public void DoStatistics_ADShow(AdLocation place)
    {
        if (IsOn)
            DoStatistics_ADShow(place.ToString(), place.ToString());
    }

    private void UserSet(UserSetType type, Property property)
    {
        if (IsOn)
            client.Write(type.ToString(), null, type == UserSetType.UserUnset ? new() { [property.Name] = null } : Property.Map(property));
    }

    private void TrackAd(string eventName, string ad_id, string ad_positon, DateTime time)
    {
        if (IsOn)
            Track(eventName, ("ad_id", ad_id), ("ad_positon", ad_positon), ("ad_id_date", $"{Common.TimeFormatConversion(time)}/{ad_id}"));
    }

    private static JsonArray? Maps(List<ObjectArray.Prop<string, string>> list, string first, string second) =>
        Maps(list, (first, second), static (pair, keys) => Property.Map((keys.first, pair.paramT1), (keys.second, pair.paramT2)));

    private static JsonArray? Maps(List<ObjectArray.Prop<int, int, string>> list, string first, string second, string third) =>
        Maps(list, (first, second, third), static (triple, keys) =>
            Property.Map((keys.first, triple.paramT1), (keys.second, triple.paramT2), (keys.third, triple.paramT3)));

    private static JsonArray? Maps<T, TKeys>(List<T> list, TKeys keys, Func<T, TKeys, JsonObject> map)
    {
        if (!IsOn)
            return null;
        var maps = new JsonArray();
        foreach (var element in list)
            maps.Add((JsonNode)map(element, keys));
        return maps;
    }
}

namespace Tovik.Game;

/// <summary>A module of the bridge: the platform's class that it calls, and who waits for which answer.</summary>
public abstract class BaseSdk(string sdkClass)
{
    private readonly Dictionary<string, List<Handler>> responseMap = [];

    /// <summary>Waits for answers under a key; with <paramref name="isAutoDelete"/> for the next one only.</summary>
    public void AddResponse<T>(string key, Action<T>? callback, bool isAutoDelete) where T : class
    {
        if (callback == null || key == "")
            return;
        if (!responseMap.TryGetValue(key, out var handlers))
            responseMap[key] = handlers = [];
        if (handlers.Exists(handler => handler.Callback.Equals(callback)))
        {
            World.Current.Log.Error("该返回值已经在项目中");
            return;
        }
        handlers.Add(new(isAutoDelete, callback, data =>
        {
            if (SdkFormat.Read<T>(data, $"{key}:") is { } record)
                callback.Raise(record);
        }));
    }

    public void DelResponse(string key) => responseMap.Remove(key);

    public void DelResponse(string key, Delegate callback) => responseMap.GetValueOrDefault(key)?.RemoveAll(handler => handler.Callback.Equals(callback));

    /// <summary>False when nobody here waits for it.</summary>
    public bool OnResponse(SdkMsg sdkMsg)
    {
        if (sdkMsg.msg == null || !responseMap.TryGetValue(sdkMsg.msg, out var handlers))
            return false;
        // Before the calls, since one of them may register for the next answer.
        if (handlers.Exists(handler => handler.IsAutoDelete))
            DelResponse(sdkMsg.msg);
        foreach (var handler in handlers.ToArray())
            handler.Take(sdkMsg.data);
        return true;
    }

    /// <summary>Waits for answers in place of whoever waited before.</summary>
    protected void Replace<T>(string key, Action<T>? callback, bool isAutoDelete) where T : class
    {
        DelResponse(key);
        AddResponse(key, callback, isAutoDelete);
    }

    protected object? Call(string method, params object[] arguments) => IPlatform.Current.Call(sdkClass, method, arguments);

    private sealed record Handler(bool IsAutoDelete, Delegate Callback, Action<string?> Take);
}

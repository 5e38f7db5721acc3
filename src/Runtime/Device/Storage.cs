using System.Globalization;

namespace Tovik.Runtime.Device;

/// <summary>Texts and numbers that outlive the program, by key. This one keeps them in memory only.</summary>
public class Storage
{
    private readonly Dictionary<string, string> values = [];
    private readonly Dictionary<string, string> secrets = [];

    /// <summary>The folder for files that are too large to be kept as texts; null when nothing outlives the program.</summary>
    public virtual string? Folder => null;

    /// <summary>Something that was set could not be written yet.</summary>
    public virtual bool Failing => false;

    public virtual string? Text(string key) => values.GetValueOrDefault(key);

    public virtual void Set(string key, string value) => values[key] = value;

    public virtual void Remove(string key) => values.Remove(key);

    public virtual void Clear() => values.Clear();

    /// <summary>The folder can come later than the program, with a drive. True once it has: what lies there takes the place of what was set before.</summary>
    public virtual bool Reopen() => false;

    /// <summary>Returns when everything set so far is safe.</summary>
    public virtual void Flush() { }

    /// <summary>The text before the last one, for when the last one is damaged.</summary>
    public virtual string? Earlier(string key) => null;

    /// <summary>A text that only the player may read. <see cref="Clear"/> leaves it.</summary>
    public virtual string? Secret(string key) => secrets.GetValueOrDefault(key);

    /// <summary>It is safe when the call returns.</summary>
    public virtual void SetSecret(string key, string value) => secrets[key] = value;

    public void Set(string key, int value) => Set(key, value.ToString(CultureInfo.InvariantCulture));
}

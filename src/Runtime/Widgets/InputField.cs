using Tovik.Runtime.Device;
using Tovik.Runtime.Objects;
using Tovik.Runtime.Time;

namespace Tovik.Runtime.Widgets;

/// <summary>A line that the player writes, in any script.</summary>
public sealed class InputField : Component, IClick
{
    /// <summary>Shows what was written.</summary>
    public Text? label;

    /// <summary>Shown while there is nothing and nobody writes.</summary>
    public Node? placeholder;

    /// <summary>Blinks behind the last letter while the player writes.</summary>
    public Node? caret;

    /// <summary>The most letters that it takes; 0 for any number.</summary>
    public int limit;

    private string value = "";
    private bool writing;
    private double began;

    public event Action<string>? Changed;

    /// <summary>The player pressed enter or went elsewhere.</summary>
    public event Action<string>? Ended;

    public string Value
    {
        get => value;
        set
        {
            var next = Cut(value);
            if (this.value == next)
                return;
            this.value = next;
            Show();
            Changed.Raise(next);
        }
    }

    /// <summary>Typed letters go here.</summary>
    public bool Writing
    {
        get => writing;
        set
        {
            if (writing == value)
                return;
            (writing, began) = (value, RealTime.Now);
            Show();
            if (!value)
                Ended.Raise(this.value);
        }
    }

    public void OnPointerClick(Pointer pointer) => Writing = true;

    protected internal override void OnEnable()
    {
        label?.tags = false;
        Show();
    }

    protected internal override void OnDisable() => Writing = false;

    protected internal override void OnFrame()
    {
        if (!writing)
            return;
        var pointer = World.Current.Pointer;
        World.Current.Keys.TakeAll();
        if (World.Current.Input.Command == Command.Back || pointer.Pressed && !Area.Of(Node).Contains(pointer.Point))
        {
            Writing = false;
            return;
        }
        foreach (var letter in World.Current.Input.Typed.EnumerateRunes())
        {
            if (letter.Value is '\n' or '\r')
            {
                // Before the first letter it is meant to begin the line.
                if (value == "")
                    continue;
                Writing = false;
                World.Current.Keys.LeadOn(Node);
                return;
            }
            Value = letter.Value == '\b' ? Shorter() : letter.Value < ' ' ? value : value + letter;
        }
        caret?.On = (RealTime.Now - began) % 1 < 0.5f;
        if (label != null && caret?.Area is { } place)
            place.Place = new(label.Node.ToWorld(new(label.End, 0)).X, place.Place.Y);
    }

    private string Shorter() => value.Length == 0 ? "" : value[..^(char.IsLowSurrogate(value[^1]) ? 2 : 1)];

    private string Cut(string text)
    {
        if (limit <= 0 || text.Length <= limit)
            return text;
        // Half of a pair of characters is no letter.
        return text[..(char.IsHighSurrogate(text[limit - 1]) ? limit - 1 : limit)];
    }

    private void Show()
    {
        label?.text = value;
        placeholder?.On = value == "" && !writing;
        caret?.On = writing;
    }
}

using Tovik.Runtime.Content;
using Tovik.Runtime.Device;
using Tovik.Runtime.Motion;
using Tovik.Runtime.Objects;
using Tovik.Runtime.Time;
using Tovik.Runtime.Touch;
using Tovik.Runtime.Widgets;

namespace Tovik.Runtime;

/// <summary>
/// One running game. Everything that changes lives in it, and each thread has one of its own,
/// so that tests and simulations run side by side.
/// </summary>
public sealed class World : IDisposable
{
    [ThreadStatic] private static World? current;

    private Scene? scene;
    private string? nextScene;
    private float stepTime;

    public World(ulong seed = 1, Storage? storage = null)
    {
        current = this;
        Storage = storage ?? new Storage();
        Random = new Rand(seed);
        Lasting = new Scene("Lasting");
    }

    public static World Current => current ?? throw new InvalidOperationException("No world runs on this thread.");

    public Clock Clock { get; } = new();
    public Rand Random { get; }
    public Log Log { get; } = new();
    public Storage Storage { get; }
    public Input Input { get; } = new();
    public Display Display { get; } = new();
    public Browser Browser { get; } = new();
    public Phases Phases { get; } = new();
    public Routines Routines { get; } = new();
    public Motions Motions { get; } = new();
    public TouchGrid Touch { get; } = new();
    public Pointer Pointer { get; } = new();
    public Keys Keys { get; } = new();
    public Canvases Canvases { get; } = new();
    public Wording Wording { get; } = new();
    internal Layouts Layouts { get; } = new();
    public Drawing.Drawn Drawn { get; } = new();
    public Drawing.Photos Photos { get; } = new();
    public Sounds.Mixer Mixer { get; } = new();

    /// <summary>The scene on stage; its objects go when the next one comes.</summary>
    public Scene Scene => scene ??= new Scene("Empty");

    /// <summary>The scene whose objects outlive every other.</summary>
    public Scene Lasting { get; }

    /// <summary>The game wants to end; whoever runs the world does it.</summary>
    public bool Ending { get; private set; }

    /// <summary>The player looks at the window, as far as is known.</summary>
    public bool Focused { get; private set; } = true;

    public void End() => Ending = true;

    /// <summary>Loads a scene of the content folder before the next frame.</summary>
    public void Load(string name) => nextScene = name;

    /// <summary>Puts a scene on stage at once and wakes it.</summary>
    public void Show(Scene next)
    {
        var last = scene;
        scene = next;
        last?.Clear();
        next.Wake();
    }

    /// <summary>Lives through one frame that took so many seconds of real time.</summary>
    public void Tick(float seconds)
    {
        current = this;
        if (nextScene is { } name)
        {
            nextScene = null;
            Show(Builder.Scene(name));
        }
        Clock.Next(seconds);
        Keys.Frame(Input);
        Pointer.Frame(Input);
        Phases.Start();
        for (stepTime += Clock.Delta; stepTime >= Clock.Step; stepTime -= Clock.Step)
        {
            Phases.Step();
            Touch.Step();
        }
        Phases.Start();
        Phases.Frame();
        Routines.Frame();
        Motions.Frame(Clock);
        Phases.Start();
        Phases.LateFrame();
        Routines.FrameEnd();
        Layouts.Settle();
        Keys.Settle();
        Mixer.Frame(Clock.RealNow);
        Input.Next();
    }

    /// <summary>Tells every component that the window was minimised or came back.</summary>
    public void Pause(bool paused) => Each(c => c.OnAppPause(paused));

    public void Focus(bool focused)
    {
        Focused = focused;
        Each(c => c.OnAppFocus(focused));
    }

    /// <summary>The last call: what must be kept is kept before it returns.</summary>
    public void Quit()
    {
        Each(c => c.OnAppQuit());
        Storage.Flush();
    }

    public void Dispose()
    {
        scene?.Clear();
        Lasting.Clear();
        if (current == this)
            current = null;
    }

    private void Each(Action<Component> tell)
    {
        current = this;
        // What lasts hears it last, and keeps what the scene has changed.
        foreach (var component in Scene.Components().Concat(Lasting.Components()).ToArray())
        {
            if (!component.Node.Active)
                continue;
            try
            {
                tell(component);
            }
            catch (Exception error)
            {
                Log.Failure(component, error);
            }
        }
    }
}

using System.Collections.Concurrent;

namespace Engine;

public sealed record WorldSetup(string ContentFolder, int Seed = 1)
{
    /// <summary>For the player's own files; null when nothing is saved.</summary>
    public string? SaveFolder { get; init; }

    /// <summary>For a game without a window, which runs faster than real time.</summary>
    public bool WaitsForReplies { get; init; }

    /// <summary>Programs that run several games in a row share these files, so that each is read only once.</summary>
    public ConcurrentDictionary<string, object>? FilesRead { get; init; }
}

/// <summary>One running game: its clock, its scenes and all services, and the order in which a frame runs.</summary>
public sealed class World : IDisposable
{
    /// <summary>A process can run only one game at a time.</summary>
    public static World Current => _current ?? throw new InvalidOperationException("no game is running");
    private static World? _current;

    public WorldSetup Setup { get; }
    public ContentFiles Content { get; }
    public Clock Clock { get; } = new();
    public Chance Chance { get; }
    public Loop Loop { get; } = new();
    public Input Input { get; } = new();
    public Delays Delays { get; }
    public Tweens Tweens { get; }
    public Routines Routines { get; }
    public Fonts Fonts { get; }
    public Interface Interface { get; }
    public Snapshots Snapshots { get; }
    public ContactLayers ContactLayers { get; } = new();
    public Contacts Contacts { get; }
    public Paths Paths { get; } = new();
    public SortingLayers SortingLayers { get; } = new();
    public Drawables Drawables { get; }
    public Lights Lights { get; } = new();
    public Camera Camera { get; }
    public Clutter Clutter { get; }
    public Atmosphere Atmosphere { get; } = new();

    /// <summary>Null where all ground is dry.</summary>
    public Shallows? Shallows { get; set; }
    public ShockWaves ShockWaves { get; } = new();
    public Pictures Pictures { get; }
    public Figures Figures { get; }
    public Effects Effects { get; }
    public Templates Templates { get; }
    public Scenes Scenes { get; }
    public Preferences Preferences { get; }
    public Sounds Sounds { get; }
    public Web Web { get; }

    /// <summary>Frames a second; 0 = the display's own rate.</summary>
    public int FrameCap { get; set; }

    /// <summary>
    /// Asks the game whether the player is waiting for it, for example while it loads. If so, the game runs on without sound
    /// even while the player uses another window.
    /// </summary>
    public Func<bool> KeepsWaiting { get; set; } = static () => false;

    /// <summary>
    /// Whether something hides the whole scene, such as the picture that is shown while another map loads.
    /// </summary>
    public Func<bool> HidesScene { get; set; } = static () => false;

    /// <summary>
    /// Whether a dark cover lies over the whole scene. The game sets this, and keeps the cover there while <see
    /// cref="IsSceneOpening"/>.
    /// </summary>
    public Func<bool> IsSceneDark { get; set; } = static () => false;

    /// <summary>Whether some pictures of the scene are still missing behind its dark cover.</summary>
    public bool IsSceneOpening { get; internal set; }

    /// <summary>
    /// Called when the player closes the window. True keeps it open, so that the game can ask a question first. The second
    /// attempt always closes it.
    /// </summary>
    public Func<bool>? AskBeforeEnd { get; set; }

    public bool IsOver { get; set; }
    public Exception? Failure { get; private set; }

    /// <summary>For errors that would leave the player waiting for ever.</summary>
    public void Fail(Exception error) => (Failure, IsOver) = (error, true);

    public World(WorldSetup setup)
    {
        _current?.Dispose();
        Setup = setup;
        Content = new(setup.ContentFolder, setup.FilesRead);
        Chance = new(setup.Seed);
        Delays = new(Clock);
        Snapshots = new(Delays);
        Tweens = new(Clock);
        Routines = new(Clock);
        Contacts = new(ContactLayers);
        Drawables = new(SortingLayers);
        Camera = new(Clock);
        Clutter = new(Camera, Clock);
        Pictures = new(Content);
        Figures = new(Content, Pictures);
        Fonts = new(setup.ContentFolder);
        Effects = new(this);
        Templates = new(this);
        Scenes = new(this);
        Interface = new(this);
        Sounds = new(setup.ContentFolder);
        Web = new(setup.WaitsForReplies);
        Preferences = new(setup.SaveFolder == null ? null : Path.Combine(setup.SaveFolder, "player.db"));
        _current = this; // set last, so that a world that couldn't be made never becomes the running game
    }

    /// <summary>
    /// Replaces installed layouts, scenes, templates and pictures by those in this folder from now on; null = uses the
    /// installed ones again.
    /// </summary>
    /// <exception cref="InvalidDataException">A file is broken. Others of the folder may already be in use.</exception>
    public void UsePatch(string? folder)
    {
        Content.PatchFolder = folder;
        Interface.Layouts.ReadAnew();
        Templates.ReadAnew();
        Pictures.UsePatch(Content.PathInPatch(folder: "", PicturePack.FileName));
        if (folder == null)
            return;
        Content.TryPatch();
        Interface.Layouts.TryPatch();
    }

    public void Frame(float realSeconds)
    {
        Preferences.BeginFrame();
        Web.Frame();
        Clock.BeginFrame(realSeconds);
        Input.Frame();
        Interface.Frame();
        Lights.Pulses.Clear();
        while (Clock.BeginStep())
        {
            Loop.Starts(); // before the contacts, so that objects have started when they are told of a touch
            Loop.FixedUpdates();
            Contacts.Step();
        }
        Clock.EndSteps();
        Loop.Starts();
        Loop.Updates();
        Routines.Frame();
        Paths.Frame();
        Loop.Thinks();
        Tweens.Frame();
        Delays.Frame();
        Loop.Animates();
        Loop.LateUpdates();
        Effects.Frame();
        Contacts.SetDrawOffsets(Clock.ShareOfStep);
        Camera.Frame();
        (Sounds.ScreenCentre, Sounds.ScreenHalfWidth) = (Camera.Position, Camera.HalfSize.X);
        Sounds.Frame(Clock.RealDelta);
        ShockWaves.Frame(Clock.Delta);
        Snapshots.Frame(hasScreen: Pictures.Page != null);
        Loop.Destroys();
        Scenes.Frame();
        Preferences.EndFrame(realSeconds);
    }

    public void Dispose()
    {
        Interface.Clear();
        Scenes.UnloadAll();
        Pictures.Dispose();
        Preferences.Dispose();
        Sounds.Dispose();
        Web.Dispose();
        if (_current == this)
            _current = null;
    }
}

/*
 * Runs a world inside the framework's game loop, from opening the window to saving its place at
 * the end. Run starts making the world on another thread while the window opens, and Initialize
 * waits for the result before it connects renderer, sound and input. After that Update either
 * plays a frame or, when the player is elsewhere, rests, and Draw shows the result. With a shot
 * file set, Update instead simulates up to the wanted moment, saves one picture and exits.
 */
using System.Runtime.InteropServices;
using Microsoft.Xna.Framework.Graphics;
using Microsoft.Xna.Framework.Input;
using Xna = Microsoft.Xna.Framework;

namespace Engine;

/// <summary>Shows a world in a native window and feeds it the player's input.</summary>
public sealed class Window : Xna.Game
{
    private const string FullScreenKey = "window_full_screen";
    private const double RestSeconds = 0.1;

    private readonly Task<World> _making;
    private readonly WindowSetup _setup;
    private readonly Xna.GraphicsDeviceManager _graphics;
    private readonly FullScreen _fullScreen;
    private World _world = null!;
    private Renderer _renderer = null!;
    private Keyboard? _keyboard;
    private KeyboardLayoutSwitch? _keyboardLayout;
    private WindowPlace? _place;
    private Pointers? _pointers;
    private InputMethod? _inputMethod;
    private bool _backspaceIsDown;
    private bool _showsHand;
    private bool _isElsewhere;
    /// <summary>
    /// Null until KeepAwake has run once, so that its first call reaches the display whatever the
    /// value.
    /// </summary>
    private bool? _keepsAwake;
    /// <summary>
    /// Set in the signal handler, which runs on another thread, and read in Update, hence volatile.
    /// The first signal finds it false and cancels the system's default action, which leaves the
    /// ending to Update; the second finds it true and lets the default action happen.
    /// </summary>
    private volatile bool _endsBySystem;
    private bool _hasAskedBeforeEnd;
    private int _rests;
    /// <summary>
    /// True until the shot is taken or, without a shot, until Draw has shown its first picture.
    /// </summary>
    private bool _first = true;
    private double _cap;

    private Window(Task<World> making, WindowSetup setup)
    {
        NativeMemory.GiveTexturesBack();
        (_making, _setup) = (making, setup);
        // IsSizeFixed reads _setup, so the assignment above must come first. A fixed size, which
        // includes each shot, isn't enlarged to suit the display.
        float scale = IsSizeFixed ? 1 : Display.Growth(setup.Width, setup.Height);
        _graphics = new Xna.GraphicsDeviceManager(this)
        {
            PreferredBackBufferWidth = (int)(setup.Width * scale),
            PreferredBackBufferHeight = (int)(setup.Height * scale),
            SynchronizeWithVerticalRetrace = setup.ShotFile == null,
            GraphicsProfile = GraphicsProfile.HiDef,
            HardwareModeSwitch = false,
        };
        _fullScreen = new(_graphics, base.Window);
        IsFixedTimeStep = false;
        MaxElapsedTime = TimeSpan.FromSeconds(Clock.LongestFrameSeconds); // otherwise the game would make up for lost time after a long frame
        IsMouseVisible = true;
        base.Window.AllowUserResizing = true;
        base.Window.Title = setup.Title;
    }

    private bool IsSizeFixed => _setup.IsSizeFixed || _setup.ShotFile != null;

    /// <summary>Returns when the game has ended.</summary>
    /// <exception cref="NoScreenException"/>
    public static void Run(Func<World> make, WindowSetup setup)
    {
        XErrors.Survive();
        InputMethod.ShowSuggestions();
        WindowSystem.SetHint("SDL_APP_NAME", setup.Title);
        WindowSystem.SetHint("SDL_WINDOWS_DPI_AWARENESS", "permonitorv2");
        // If making the world fails, the exception surfaces in Initialize, where the result is
        // awaited.
        using var window = new Window(Task.Run(make), setup);
        if (setup.ShotFile == null && !Display.IsReachable)
            throw new NoScreenException("no display can be reached");
        // The registrations last until Run returns; disposing them gives the signals back their
        // default effect.
        using var terminate = PosixSignalRegistration.Create(PosixSignal.SIGTERM, window.EndBySystem);
        using var interrupt = PosixSignalRegistration.Create(PosixSignal.SIGINT, window.EndBySystem);
        using var hangUp = PosixSignalRegistration.Create(PosixSignal.SIGHUP, window.EndBySystem);
        try
        {
            window.Run();
        }
        catch (NoSuitableGraphicsDeviceException error)
        {
            throw new NoScreenException("no graphics driver draws on the display", error);
        }
    }

    /// <summary>A second signal ends the program at once.</summary>
    private void EndBySystem(PosixSignalContext signal) =>
        (signal.Cancel, _endsBySystem) = (!_endsBySystem, true);

    protected override void Initialize()
    {
        base.Initialize();
        WindowSystem.SetTitle(base.Window.Handle, _setup.Title);
        var page = Pictures.FirstPage(GraphicsDevice);
        _world = _making.GetAwaiter().GetResult(); // from now on, only this thread uses the world
        _renderer = new Renderer(_world, GraphicsDevice, page);
        if (_setup.ShotFile == null)
        {
            _place = new(_graphics, base.Window, _world.Preferences);
            // A fixed size ignores the saved place. Otherwise Fit is only needed when Restore
            // finds nothing usable.
            if (IsSizeFixed || !_place.Restore())
                Display.Fit(
                    base.Window.Handle,
                    _graphics.PreferredBackBufferWidth,
                    _graphics.PreferredBackBufferHeight
                );
            if (_world.Preferences.GetInt(FullScreenKey) == 1)
                _fullScreen.Toggle();
            _world.Sounds.OpenDevice();
        }
        // Comes last because the listeners pass events straight to the input of the world, which
        // must exist by then.
        ListenToPlayer();
    }

    /// <summary>Listens to each event of the devices, so that a short tap isn't lost.</summary>
    private void ListenToPlayer()
    {
        _pointers = new Pointers(_world.Input, KeyMoved);
        _inputMethod = new InputMethod();
        _keyboard = new Keyboard(KeyMoved);
        _keyboardLayout = new KeyboardLayoutSwitch(base.Window.Handle);
        base.Window.TextInput += (_, e) => Type(e.Character);
        _world.Input.Clipboard = WindowSystem.ReadClipboard;
    }

    private void SwitchFullScreen()
    {
        _fullScreen.Toggle();
        _world.Preferences.Set(FullScreenKey, _graphics.IsFullScreen ? 1 : 0);
    }

    private void KeyMoved(Key key, bool down)
    {
        if (key == Key.F11 && !down) // when the key goes up, which is reported only once
            SwitchFullScreen();
        if (down)
            _world.Input.Press(key);
        else
            _world.Input.Release(key);
        if (key == Key.Enter && down)
            _world.Input.Type('\r');
        if (key != Key.Backspace)
            return;
        // A held key can be reported as down repeatedly; the flag lets only the first report type,
        // until the key goes up.
        if (down && !_backspaceIsDown)
            _world.Input.Type('\b');
        _backspaceIsDown = down;
    }

    /// <summary>Leaves out Backspace and Enter, which <see cref="KeyMoved"/> types.</summary>
    private void Type(char letter)
    {
        if (letter is not ('\b' or '\r'))
            _world.Input.Type(letter);
    }

    private void ShowCursor()
    {
        bool hand = _world.Interface.Touches.PointsAtUsable;
        // The cursor is only set when the answer changes, not in each frame.
        if (hand != _showsHand)
            Mouse.SetCursor(hand ? MouseCursor.Hand : MouseCursor.Arrow);
        _showsHand = hand;
    }

    protected override void Update(Xna.GameTime time)
    {
        if (_setup.ShotFile is { } shot)
        {
            if (_first)
                TakeShot(shot); // only once, since the window may update again before it closes
            _first = false;
            return;
        }
        // The signal handler only sets the flag, so that Exit is called here, on the window's own
        // thread.
        if (_endsBySystem)
        {
            Exit();
            return;
        }
        float seconds = (float)time.ElapsedGameTime.TotalSeconds;
        _world.Sounds.IsPaused = _isElsewhere;
        KeepAwake(!_isElsewhere && _world.Clock.Scale > 0);
        // A world that wants to keep waiting goes on playing even while the player is in another
        // window.
        bool rests = _isElsewhere && !_world.KeepsWaiting();
        // The framework sleeps this long between updates of an inactive window: 0.1 seconds allow
        // about 10 updates a second, of which Rest draws about 5. Zero lets a world that plays on
        // run at full speed.
        InactiveSleepTime = TimeSpan.FromSeconds(rests ? RestSeconds : 0);
        if (rests)
            Rest(seconds);
        else
            Play(seconds);
    }

    private void KeepAwake(bool isPlayed)
    {
        if (isPlayed == _keepsAwake)
            return;
        _keepsAwake = isPlayed;
        Display.LetSleep(!isPlayed);
    }

    private void Play(float seconds)
    {
        // The mouse and fingers are left out while the player is elsewhere, although the world's
        // frame still runs.
        if (!_isElsewhere)
            _pointers?.Frame();
        _keyboardLayout?.Frame(seconds);
        _world.Frame(seconds);
        ShowCursor();
        _inputMethod?.Serve(_world.Interface.Focus, _world.Interface);
        if (_world.IsOver)
            Exit();
        // This is asked in every frame, because the window may be moved to another display
        double cap = Display.EvenCap(_world.FrameCap, Display.RateAt(base.Window.Handle));
        // Cap changes the timing of the loop, so it is only called when the value differs from the
        // last one.
        if (_cap != cap)
            Cap(_cap = cap);
    }

    private void Rest(float seconds)
    {
        const int UpdatesAPicture = 2; // the resting game draws at every second update, since another window may have covered its picture
        // Only the sounds get a frame here; the world itself stands still while resting.
        _world.Sounds.Frame(seconds);
        if (++_rests % UpdatesAPicture != 0 || Display.IsMinimised(base.Window.Handle))
            SuppressDraw();
    }

    /// <summary>The game rests while the player uses another window.</summary>
    protected override void OnDeactivated(object sender, EventArgs args)
    {
        base.OnDeactivated(sender, args);
        _isElsewhere = true;
    }

    protected override void OnActivated(object sender, EventArgs args)
    {
        base.OnActivated(sender, args);
        _isElsewhere = false;
    }

    protected override void OnExiting(object sender, Xna.ExitingEventArgs args)
    {
        // Only an ending that neither a signal nor the world itself has caused may be held up by a
        // question.
        bool isByPlayer = !_endsBySystem && !_world.IsOver;
        if (isByPlayer && !_hasAskedBeforeEnd && _world.AskBeforeEnd?.Invoke() == true)
        {
            args.Cancel = _hasAskedBeforeEnd = true; // the next click on the close button closes the window
            return;
        }
        // Reached only when the ending goes ahead. No place exists for a shot, so nothing is saved
        // then.
        _place?.Save();
        base.OnExiting(sender, args);
    }

    /// <summary>Draws only the last frame, and saves it.</summary>
    private void TakeShot(string path)
    {
        const float Frame = 1 / 50f;
        _world.Camera.Screen = new(_setup.Width, _setup.Height);
        // Half a frame is taken off the limit so that rounding in the sum can't add a frame: for 1
        // second the limit is 0.99, and the steps from 0 to 0.98 make 50 frames.
        for (float seconds = 0; seconds < _setup.ShotAfterSeconds - Frame / 2; seconds += Frame)
            _world.Frame(Frame);
        _renderer.Draw(_setup.Width, _setup.Height);
        _renderer.Save(path);
        Log.Note($"{path}: {_renderer.DrawCalls} draw calls, {_renderer.Batch.Quads} quads");
        Exit();
    }

    private void Cap(double framesASecond)
    {
        // A cap of 0 leaves the time step variable, as it was set in the constructor; 50 gives a
        // fixed step of 0.02 seconds.
        IsFixedTimeStep = framesASecond > 0;
        if (framesASecond > 0)
            TargetElapsedTime = TimeSpan.FromSeconds(1.0 / framesASecond);
    }

    protected override void Draw(Xna.GameTime time)
    {
        // TakeShot has already drawn the picture from within Update.
        if (_setup.ShotFile != null)
            return;
        _renderer.Draw(
            GraphicsDevice.PresentationParameters.BackBufferWidth,
            GraphicsDevice.PresentationParameters.BackBufferHeight
        );
        _renderer.Show();
        if (!_first)
            return;
        _first = false;
        // Runs once, after the first picture has been shown.
        _setup.FirstFrame?.Invoke();
    }

    /// <summary>
    /// Run can fail before or during Initialize, so each of these may still be null, even the
    /// fields declared as if they never were. The base call comes last, because it disposes the
    /// graphics device that the renderer uses.
    /// </summary>
    protected override void Dispose(bool disposing)
    {
        if (disposing)
        {
            _keyboard?.Dispose();
            _pointers?.Dispose();
            _renderer?.Dispose();
            _world?.Sounds.CloseDevice();
        }
        base.Dispose(disposing);
    }
}

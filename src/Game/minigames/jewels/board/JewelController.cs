namespace EmberWilds;

/// <summary>Plays the jewel board: takes the player's swaps, and lets everything that follows from them happen in order.</summary>
public sealed partial class JewelController : Component
{
    public enum GameState
    {
        PLAYING,

        /// <summary>No new jewels come, and nothing earns points.</summary>
        PAUSE,
    }

    private const float FirstSeconds = 1.5f;

    public static JewelController action = null!;
    public static ref JewelController Instance => ref action;

    public SpawnController drop;

    public GameState gameState;

    private bool _hasYetToBegin = true;

    private int _underWay;
    private static JewelBoard Board => GribManager.Instance.Board;
    private static JewelSpawner Spawner => JewelSpawner.Instance;
    private static EffectSpawner Effects => EffectSpawner.effect;

    public bool IsAtRest => _underWay == 0 && !drop.IsWaiting;

    /// <summary>Whether the player can make a move.</summary>
    public bool TakesMoves =>
        Registry.JewelGameWindow is { canMove: true, canClose: true } && IsAtRest && !_hasYetToBegin;

    protected override void Awake()
    {
        Instance = this;
        board_btn.OnPress((_, pressed) => Touch(pressed));
        board_btn.OnClick(_ => PressKeys());
    }

    protected override void Start()
    {
        GribManager.Instance.GribMapCreate();
        Registry.JewelGameWindow!.canMove = false;
        World.Routines.Run(this, Begin());
    }

    private IEnumerator<float> Begin()
    {
        yield return FirstSeconds;
        gameState = GameState.PLAYING;
        _hasYetToBegin = false;
        Registry.JewelGameWindow!.canMove = true;
    }

    /// <summary>
    /// When the window is opened again, the board is filled with new jewels if its day is over, or if a jewel isn't in
    /// its place.
    /// </summary>
    protected override void OnEnable()
    {
        if (_hasYetToBegin)
            return;
        gameState = GameState.PLAYING;
        bool isOfToday = SaveUtil.loadGameJewelMapData().Length > 0;
        if (!isOfToday || !IsAtRest || !Board.IsFull)
            Redraw();
        else
            Registry.JewelGameWindow!.canMove = true;
    }

    public void Redraw()
    {
        if (_hasYetToBegin)
            return;
        World.Routines.StopAll(this);
        (_underWay, KeepsPlaceForPower) = (0, false);
        GribManager.Instance.BoardDimmer.Active = false;
        Choose();
        Registry.JewelGameWindow!.canMove = false;
        Spawner.JewelSpriteInit();
        drop.ReSpawnGrib();
    }

    /// <summary>Runs a routine of the board. A swap of the player waits until all these routines have ended.</summary>
    public void Play(IEnumerator<float> steps)
    {
        _underWay++;
        World.Routines.Run(this, Counted(steps));
    }

    private IEnumerator<float> Counted(IEnumerator<float> steps)
    {
        try
        {
            while (steps.MoveNext())
                yield return steps.Current;
        }
        finally
        {
            _underWay--;
        }
    }
}

/*
 * Connects the rules of 2048 with the tiles on screen. The board changes first and is the truth;
 * the tiles and the glide then replay its steps. StartGame loads the saved board, and each Move
 * shows its steps, adds a tile, saves, and tests for the end.
 */
namespace EmberWilds;

public enum GameState
{
    Playing,

    /// <summary>No tile can move, or today's games are used up.</summary>
    GameOver,
}

/// <summary>The board of 2048 in its window. <see cref="NumberBoard"/> has the rules.</summary>
public sealed class Game2048Manager : Component
{
    /// <summary>
    /// With at most one tile on its 16 fields, a board counts as new and gets two more.
    /// </summary>
    private const int FewestEmptyToBegin = 15;

    [Count(NumberBoard.Fields)]
    public List<Tile> AllTilesOneDim;
    public TileGlide glide;

    public GameState state;

    private NumberBoard board = new();
    private bool isInit;

    protected override void Start() => isInit = true;

    public void StartGame()
    {
        // An earlier start may still be waiting for its frame; two of them would each add tiles.
        World.Routines.StopAll(this);
        World.Routines.Run(this, _startGame());
    }

    private IEnumerator<float> _startGame()
    {
        // StartGame can be called before Start has run.
        while (!isInit)
            yield return Routines.NextFrame;
        // Ends the former game's glide before the tiles get new numbers, so that its arrivals
        // don't play over the new board.
        glide.Finish();
        board = NumberBoard.Read(SaveUtil.loadGame2048MapData());
        for (int field = 0; field < NumberBoard.Fields; field++)
            AllTilesOneDim[field].Number = board[field];
        if (board.EmptyTiles().Count >= FewestEmptyToBegin)
        {
            Generate();
            Generate();
        }
        // A saved board without a move ends at once, unless the state is already GameOver.
        if (state == GameState.Playing && !CanMove())
            GameOver();
    }

    public bool CanMove() => board.CanMove();

    public string GetMapData() => board.GetMapData();

    public void Move(MoveDirection moveDirection)
    {
        // The board now holds the result while the tiles still show the old numbers, which Show
        // needs.
        var steps = board.Move(moveDirection);
        if (steps.Count > 0)
        {
            Show(steps);
            // Comes before saving, so that the map includes the new tile, and before CanMove,
            // because this tile may fill the last field.
            Generate();
            Registry.NumberGameWindow!.SaveMapData();
            if (!CanMove())
                GameOver();
        }
        bool hasMerge = steps.Exists(step => step.IsMerge);
        Audio_Util.Play(hasMerge ? "mini_game_clear" : "mini_game_click");
    }

    private void Show(List<NumberStep> steps)
    {
        // Has to come first: it reads the old numbers that the loop below overwrites.
        glide.Begin(AllTilesOneDim, steps);
        foreach (int field in steps.Select(step => step.To).Distinct())
            glide.HideUntilArrived(AllTilesOneDim[field]);
        foreach (var step in steps)
        {
            // Replayed in order, a tile sliding from field 3 to 0 passes through 2 and 1 and
            // leaves both at 0.
            AllTilesOneDim[step.From].Number = 0;
            AllTilesOneDim[step.To].Number = step.Number;
            if (!step.IsMerge)
                continue;
            // Replaces the entry without an action that the loop above made for this field.
            glide.HideUntilArrived(AllTilesOneDim[step.To], AllTilesOneDim[step.To].PlayMergeAnimation);
            Registry.NumberGameWindow!.AddScore(step.Number);
        }
    }

    private void Generate()
    {
        if (board.Generate(World.Chance) is not { } field)
            return;
        var tile = AllTilesOneDim[field];
        tile.Number = board[field];
        glide.HideUntilArrived(tile, tile.PlayAppearAnimation);
    }

    public void GameOver()
    {
        state = GameState.GameOver;
        Registry.NumberGameWindow!.GameOver();
    }
}

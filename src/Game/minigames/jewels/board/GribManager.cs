/*
 * Builds the board's model and a CellObj for each of its cells, and keeps the two in step: a
 * change to a cell goes into the Board first and is then drawn by Show. GribMapCreate sets all
 * this up and needs JewelSpawner.Instance; later JewelController calls CelltypeProcess and
 * BreakCover as jewels break.
 */
namespace EmberWilds;

/// <summary>Lays out the cells of the jewel board, and holds the board's rules.</summary>
public sealed class GribManager : Component
{
    public static GribManager cell = null!;
    public static ref GribManager Instance => ref cell;

    public SceneObject GribParent,
        CoverParent;
    public SceneObject NoSelect;

    public ref SceneObject BoardDimmer => ref NoSelect;

    public CellObj CellSprite;

    private readonly CellObj[,] GribCellObj = new CellObj[JewelBoard.Side, JewelBoard.Side];

    public JewelBoard Board { get; private set; } = null!;

    /// <summary>By column and row.</summary>
    public int[,] Map { get; } = MapReader();

    protected override void Awake() => Instance = this;

    private static int[,] MapReader()
    {
        var map = new int[JewelBoard.Side, JewelBoard.Side];
        foreach (var (x, y) in JewelBoard.Places)
            map[x, y] = Cell.Plain;
        return map;
    }

    public void GribMapCreate()
    {
        Board = new JewelBoard(Map, World.Chance);
        foreach (var (x, y) in JewelBoard.Places)
            if (Board.CellAt(x, y) != null)
                CellInstantiate(x, y);
        // The board gets its jewels from the save or, if Read returns false, from Respawn, before
        // the spawner is set to work.
        if (!Board.Read(SaveUtil.loadGameJewelMapData()))
            Board.Respawn();
        JewelSpawner.Instance.JewelSpriteInit();
        JewelSpawner.Instance.JewelMapCreate();
    }

    private void CellInstantiate(int x, int y)
    {
        var made = CellSprite.Object.Clone(GribParent).Get<CellObj>();
        JewelSpawner.Put(made.Object, (x, y));
        // The cover moves to a parent of its own, so it no longer follows its cell and has to be
        // placed separately.
        made.cover.Object.SetParent(CoverParent);
        JewelSpawner.Put(made.cover.Object, (x, y));
        GribCellObj[x, y] = made;
        Show(x, y);
    }

    /// <summary>
    /// Odd sums are dark, which gives a chequered ground: (0, 0) is light, (1, 0) dark, (1, 1)
    /// light.
    /// </summary>
    private void Show(int x, int y) =>
        GribCellObj[x, y].SetSprite(Board.CellAt(x, y)!, isDark: (x + y) % 2 == 1);

    /// <returns>Whether the last layer under the jewels is gone now.</returns>
    public bool CelltypeProcess((int X, int Y) at)
    {
        bool wasLast = Board.CelltypeProcess(at);
        Show(at.X, at.Y);
        return wasLast;
    }

    /// <summary>Breaks a cover.</summary>
    public void RemoveEffect((int X, int Y) at)
    {
        EffectSpawner.effect.CoverCrash(GribCellObj[at.X, at.Y].cover, at);
        Board.CellAt(at.X, at.Y)!.CellEffect = Cell.NoCover;
        Show(at.X, at.Y);
        // The freed jewel may already stand in a line, so it is checked as if it had just landed.
        if (Board[at.X, at.Y] is { } jewel)
            JewelController.Instance.BreakLineThrough(JewelSpawner.Instance[jewel]);
    }

    public void BreakCover((int X, int Y) at) => RemoveEffect(at);
}

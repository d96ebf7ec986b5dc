namespace EmberWilds;

/// <summary>Lays out the cells, and keeps the board that stands on them.</summary>
public sealed class GribManager : Component
{
    public static GribManager cell = null!;

    /// <summary>The templates of a light and a dark cell.</summary>
    public SceneObject GribParent;

    [Count(2)]
    public SceneObject[] CellSprite;

    public JewelBoard Board { get; private set; } = null!;

    protected override void Awake() => cell = this;

    /// <summary>Every cell is plain.</summary>
    private static int[,] MapReader()
    {
        var map = new int[JewelBoard.Side, JewelBoard.Side];
        foreach (var (x, y) in JewelBoard.Places)
            map[x, y] = Cell.Plain;
        return map;
    }

    /// <summary>The saved board, or one that is drawn when that can't be played on.</summary>
    public void GribMapCreate()
    {
        Board = new JewelBoard(MapReader(), World.Chance);
        foreach (var (x, y) in JewelBoard.Places)
            CellSprite[(x + y) % CellSprite.Length].Clone(GribParent).LocalPosition = JewelSpawner.PlaceOf((x, y));
        if (!Board.Read(SaveUtil.loadGameJewelMapData()))
            Board.Respawn();
        JewelSpawner.spawn.JewelSpriteInit();
        JewelSpawner.spawn.JewelMapCreate();
    }
}

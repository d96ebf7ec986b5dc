namespace EmberWilds;

/// <summary>Makes the objects that show the board's jewels, and knows which object shows which jewel.</summary>
public sealed class JewelSpawner : Component
{
    /// <summary>The distance from the middle of one cell to the next.</summary>
    public const float BaseDistance = 86;

    public static JewelSpawner spawn = null!;
    public static ref JewelSpawner Instance => ref spawn;

    /// <summary>The parent of all jewels.</summary>
    public SceneObject JewelParent;

    /// <summary>The template of all jewels.</summary>
    public JewelObj JewelObject;

    private readonly Dictionary<Jewel, JewelObj> _shown = [];
    private string[] JewelSprite = [];

    private static JewelBoard Board => GribManager.Instance.Board;

    protected override void Awake() => Instance = this;

    /// <summary>Where the middle of a cell is on the board.</summary>
    public static Vector2 PlaceOf((int X, int Y) cell) => new Vector2(cell.X, cell.Y) * BaseDistance;

    /// <summary>Puts something on a cell at once.</summary>
    public static void Put(SceneObject thing, (int X, int Y) cell) => thing.Get<Widget>().PutAt(PlaceOf(cell));

    public JewelObj this[Jewel jewel] => _shown[jewel];

    /// <summary>Loads the pictures of the day's items.</summary>
    public void JewelSpriteInit() =>
        JewelSprite = [.. JewelDataObj.JEWELS.Select(picture => ItemPictures.Icon(int.Parse(picture)))];

    /// <summary>Makes the object that shows this jewel.</summary>
    public JewelObj JewelInstantiate(Jewel jewel)
    {
        var view = JewelObject.Object.Clone(JewelParent).Get<JewelObj>();
        Put(view.Object, jewel.JewelPosition);
        view.Show(jewel, jewel.MakesLines ? JewelSprite[jewel.JewelType] : "");
        return _shown[jewel] = view;
    }

    /// <summary>Shows the jewels of a new or a saved board, and removes those of the board before it.</summary>
    public void JewelMapCreate()
    {
        foreach (var old in _shown.Values)
            old.Object.Destroy();
        _shown.Clear();
        foreach (var jewel in Board.Jewels)
            JewelInstantiate(jewel).Appear();
    }

    /// <summary>Lets all jewels shrink away.</summary>
    public void JewelMapDisable()
    {
        foreach (var view in _shown.Values)
            view.Vanish();
    }

    /// <summary>Removes a jewel that breaks. Its picture fades while its splinters begin to fly.</summary>
    public void Forget(JewelObj view)
    {
        _shown.Remove(view.jewel);
        World.Interface.FadeOut(view.Object); // a copy of its picture fades, so the jewel itself can be destroyed at once
        view.Object.Destroy();
    }

    /// <summary>The jewel in the cell under a point of the interface.</summary>
    public JewelObj? JewelTouchChecker(Vector2 at)
    {
        var cell = CellAt(at);
        return ShownIn((int)MathF.Round(cell.X), (int)MathF.Round(cell.Y));
    }

    /// <summary>
    /// The jewel beside another one, in the direction of a point of the interface.
    /// Null while that point is in the jewel's own cell.
    /// </summary>
    public JewelObj? NeighbourTowards(Jewel jewel, Vector2 at)
    {
        var (x, y) = jewel.JewelPosition;
        var way = CellAt(at) - new Vector2(x, y);
        if (Math.Max(Math.Abs(way.X), Math.Abs(way.Y)) <= 0.5f)
            return null;
        return Math.Abs(way.X) > Math.Abs(way.Y)
            ? ShownIn(x + Math.Sign(way.X), y)
            : ShownIn(x, y + Math.Sign(way.Y));
    }

    private Vector2 CellAt(Vector2 at) => JewelParent.ToLocal(at) / BaseDistance;

    /// <summary>The object that shows the jewel of this cell; null for an empty one.</summary>
    public JewelObj? ShownIn(int x, int y) => Board[x, y] is { } jewel ? this[jewel] : null;
}

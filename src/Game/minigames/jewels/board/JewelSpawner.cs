/*
 * Keeps the view of each shown jewel in _shown, with the Jewel object as key, and converts between
 * cells and points. JewelInstantiate adds a view, Forget removes one, and JewelMapCreate rebuilds
 * them from the board. JewelSpriteInit has to run before ordinary jewels are shown, since their
 * pictures come from JewelSprite.
 */
namespace EmberWilds;

/// <summary>Makes the objects that show the board's jewels, and knows which object shows which jewel.</summary>
public sealed class JewelSpawner : Component
{
    public const float BaseDistance = 86;

    public static JewelSpawner spawn = null!;
    public static ref JewelSpawner Instance => ref spawn;

    public SceneObject JewelParent;

    public JewelObj JewelObject;

    private readonly Dictionary<Jewel, JewelObj> _shown = [];
    private string[] JewelSprite = [];

    private static JewelBoard Board => GribManager.Instance.Board;

    protected override void Awake() => Instance = this;

    /// <summary>
    /// Gives the middle of a cell: cell (2, 3) lies at (172, 258).
    /// </summary>
    public static Vector2 PlaceOf((int X, int Y) cell) => new Vector2(cell.X, cell.Y) * BaseDistance;

    public static void Put(SceneObject thing, (int X, int Y) cell) => thing.Get<Widget>().PutAt(PlaceOf(cell));

    /// <summary>
    /// Throws for a jewel without a view, so a jewel put on the board needs one before it is looked
    /// up, by touch or by fall.
    /// </summary>
    public JewelObj this[Jewel jewel] => _shown[jewel];

    public void JewelSpriteInit() =>
        JewelSprite = [.. JewelDataObj.JEWELS.Select(picture => ItemPictures.Icon(int.Parse(picture)))];

    public JewelObj JewelInstantiate(Jewel jewel)
    {
        var view = JewelObject.Object.Clone(JewelParent).Get<JewelObj>();
        Put(view.Object, jewel.JewelPosition);
        // Only kinds that make lines have an item picture; the index of a magic jewel, 8, would
        // lie outside the array.
        view.Show(jewel, jewel.MakesLines ? JewelSprite[jewel.JewelType] : "");
        return _shown[jewel] = view;
    }

    public void JewelMapCreate()
    {
        foreach (var old in _shown.Values)
            old.Object.Destroy();
        _shown.Clear();
        foreach (var jewel in Board.Jewels)
            JewelInstantiate(jewel).Appear();
    }

    public void JewelMapDisable()
    {
        // Only starts the animation. The views stay in _shown until JewelMapCreate destroys them.
        foreach (var view in _shown.Values)
            view.Vanish();
    }

    public void Forget(JewelObj view)
    {
        _shown.Remove(view.jewel);
        World.Interface.FadeOut(view.Object); // a copy of its picture fades, so the jewel itself can be destroyed at once
        view.Object.Destroy();
    }

    public JewelObj? JewelTouchChecker(Vector2 at)
    {
        var cell = CellAt(at);
        // Cells have their middles at whole numbers, so rounding finds the nearest: (1.4, 2.6) is
        // cell (1, 3).
        return ShownIn((int)MathF.Round(cell.X), (int)MathF.Round(cell.Y));
    }

    /// <summary>
    /// The jewel's neighbour in the direction of a point; null while the point is in the jewel's own cell.
    /// </summary>
    public JewelObj? NeighbourTowards(Jewel jewel, Vector2 at)
    {
        var (x, y) = jewel.JewelPosition;
        var way = CellAt(at) - new Vector2(x, y);
        if (Math.Max(Math.Abs(way.X), Math.Abs(way.Y)) <= 0.5f)
            return null;
        // The longer way wins, so a slanted drag still gives one neighbour: (0.9, -0.6) leads to
        // the right. A tie goes up or down.
        return Math.Abs(way.X) > Math.Abs(way.Y)
            ? ShownIn(x + Math.Sign(way.X), y)
            : ShownIn(x, y + Math.Sign(way.Y));
    }

    private Vector2 CellAt(Vector2 at) => JewelParent.ToLocal(at) / BaseDistance;

    public JewelObj? ShownIn(int x, int y) => Board[x, y] is { } jewel ? this[jewel] : null;
}

/*
 * Moves an icon along a bar at a steady pace and sets off the event points that it reaches. Init
 * builds the points from StagePlan, with a wave for each, and must run before any can go off;
 * ReStart rewinds the icon and resets the same points. Update does the moving, and waits while the
 * field is paused or missing.
 */
namespace EmberWilds.SpaceShooter;

/// <summary>The bar that shows how far the ship has come in a stage.</summary>
public sealed class TimeLineController : Component
{
    private const float Pace = 80;

    /// <summary>Chosen so that the icon crosses the bar in 48 seconds.</summary>
    private const float LayoutUnits = 425;

    public SceneObject PlayerIcon;
    public SceneObject eventPoint;
    public SceneObject start,
        end;

    /// <summary>
    /// A larger number slows the icon: 80 / 150000 * 425 is about 0.227 units in 1/35 of a second,
    /// or 7.9 a second.
    /// </summary>
    public float speedNum = 150000;

    /// <summary>The ship.</summary>
    public SceneObject? player;

    /// <summary>How far the icon moves in 1/35 of a second, as a multiple of <see cref="LayoutUnits" />.</summary>
    public float speed;
    public Vector2 startPlayerPos = new(-190, 0);
    public List<EventController> eventControllers = [];

    public void Init()
    {
        PlayerIcon.Get<Widget>().PutAt(startPlayerPos);
        foreach (var old in eventControllers)
            old.Object.Destroy();
        eventControllers.Clear();
        var places = StagePlan.PointsBetween(start.LocalPosition.X, end.LocalPosition.X);
        for (int i = 0; i < places.Length; i++)
            eventControllers.Add(MakePoint(i, places[i], isLast: i == places.Length - 1));
        PlayerIcon.SiblingIndex = int.MaxValue;
    }

    public void NewCreate() => Init();

    public void ReStart()
    {
        PlayerIcon.LocalPosition = startPlayerPos;
        foreach (var point in eventControllers)
            point.ReStart();
    }

    protected override void Update()
    {
        if (PlaneGameManager.Instance is not { isPause: false } field)
            return;
        // speed is worked out only once the ship is known, so while it is still 0 the icon rests
        // in the frame that finds the ship.
        if (player == null)
            player = field.Player;
        else
            speed = Pace / speedNum;
        var icon = PlayerIcon.LocalPosition;
        // Stopping at the end still sets off the last point, since that point was placed at the
        // same X and the test below is >=.
        icon.X = Math.Min(icon.X + speed * LayoutUnits * Clock.ThirtyFifthsPassed, end.LocalPosition.X);
        PlayerIcon.LocalPosition = icon;
        // A long frame may pass two points, and then both go off.
        foreach (var point in eventControllers)
            if (!point.activated && icon.X >= point.Object.LocalPosition.X)
                point.Activate();
    }

    private EventController MakePoint(int index, float x, bool isLast)
    {
        var made = eventPoint.Clone(Object);
        made.Get<Widget>().PutAt(start.LocalPosition with { X = x });
        made.Active = true;
        var point = made.Get<EventController>();
        point.Fill(index, StagePlan.WaveOf(index, World.Chance), isLast);
        return point;
    }
}

namespace EmberWilds.SpaceShooter;

/// <summary>The bar of a stage. An icon crosses it, and the enemies of each point come when the icon reaches it.</summary>
public sealed class TimeLineController : Component
{
    private const float Pace = 80;

    /// <summary>
    /// The factor that turns the icon's speed into units of the layout. It lets the icon cross the bar in 48
    /// seconds, so that the second wave comes when the first is beaten.
    /// </summary>
    private const float LayoutUnits = 425;

    public SceneObject PlayerIcon;
    public SceneObject eventPoint;
    public SceneObject start,
        end;

    /// <summary>The number by which the icon's speed is divided.</summary>
    public float speedNum = 150000;

    /// <summary>The ship. This variable has only one use: the icon begins to move once it is set.</summary>
    public SceneObject? player;

    /// <summary>How far the icon moves in 1/35 of a second, as a multiple of <see cref="LayoutUnits"/>.</summary>
    public float speed;
    public Vector2 startPlayerPos = new(-190, 0);
    public List<EventController> eventControllers = [];

    /// <summary>Gives the stage new points with new enemies.</summary>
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

    /// <inheritdoc cref="Init"/>
    public void NewCreate() => Init();

    /// <summary>Begins the stage again with the same points.</summary>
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
        if (player == null)
            player = field.Player;
        else
            speed = Pace / speedNum;
        var icon = PlayerIcon.LocalPosition;
        icon.X = Math.Min(icon.X + speed * LayoutUnits * Clock.ThirtyFifthsPassed, end.LocalPosition.X);
        PlayerIcon.LocalPosition = icon;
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

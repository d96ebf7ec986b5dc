namespace EmberWilds.SpaceShooter;

/// <summary>A strip of the background, which drifts to the left and creates the next strip.</summary>
public sealed class Parallax_Controller : Component
{
    private const float FrameSeconds = 1 / Clock.UsualFramesASecond,
        GoneAfter = 10;

    public SceneObject? mplayer,
        start,
        end,
        leftBorder;

    /// <summary>In units per 1/35 of a second.</summary>
    public float speed;

    /// <summary>The strip's speed while the ship is at x = 0, in units per 1/35 of a second.</summary>
    public float auxspeed;

    /// <summary>The strip's layer: 1 to 4, from the far stars to the near clouds.</summary>
    public int thislayer;

    private Parallax_Controller? _before;

    private static PlaneGameManager Field => PlaneGameManager.Instance!;

    protected override void Start()
    {
        (mplayer, start, end, leftBorder) = (Field.Player, Field.Start, Field.End, Field.LeftBorder);
        PlaneUtil.setLayer(FieldLayer.Background, Object);
        PlaneUtil.setLayer(FieldLayer.RightBorder, end);
        if (World.Scenes.Find("Layers") is { } layers)
            Object.SetParent(layers);
        // FrameSeconds / 5 is a fifth of a unit a second
        (thislayer, speed) = Object.Name switch
        {
            "Layer1" => (1, FrameSeconds / 5),
            "Layer2" => (2, FrameSeconds / 4),
            "Layer3" => (3, FrameSeconds / 2),
            "Layer4" => (4, FrameSeconds / 2.7f),
            _ => (thislayer, speed),
        };
        auxspeed = speed;
    }

    public void setY(int layer)
    {
        float shift = layer switch
        {
            1 => -1 / 14f,
            2 => -1 / 10f,
            3 => -1 / 9f,
            4 => -1 / 16f,
            _ => 0,
        };
        if (shift != 0)
            Position = Position with { Y = mplayer!.Position.Y * shift };
    }

    public void setSpeed(int layer)
    {
        float ahead = mplayer?.Position.X ?? 0;
        speed = layer switch
        {
            1 => auxspeed + ahead / 600,
            2 => auxspeed + ahead / 300,
            3 => auxspeed + ahead / 100,
            _ => speed,
        };
    }

    public void onDestroy() => Object.Destroy();

    protected override void Update()
    {
        if (Field.isPause)
            return;
        if (mplayer is { Exists: true })
        {
            setY(thislayer);
            setSpeed(thislayer);
        }
        else
            mplayer = Field.Player;
        // The strip moves straight to the left.
        var goal = leftBorder!.Position with
        {
            Y = Position.Y,
        };
        Position = PlaneUtil.StepTowards(Position, goal, speed * Clock.ThirtyFifthsPassed);
        // This strip stays joined to the strip before it while both are on their way
        if (_before is { Object.Exists: true } before && before.Position.X > goal.X)
            Position = Position with { X = before.Position.X + Width };
        else
            _before = null;
    }

    protected override void OnTriggerEnter(Collider mine, Collider other)
    {
        if (other.Object.Name == "End")
            CallNext();
        else if (other.Object.Name == "LeftBorder")
            After(GoneAfter, onDestroy);
    }

    private float Width => Object.Get<Backdrop>().Size.X;

    private void CallNext()
    {
        if (PlaneUtil.Make(Strip(thislayer), Object.Parent, Position + new Vector2(Width, 0)) is not { } next)
            return;
        next.Name = Object.Name;
        next.Get<Parallax_Controller>()._before = this;
    }

    [TemplateName]
    private static string Strip([CheckedWith("1..4")] int layer) => $"Parallax/Type1/Layer{layer}";
}

namespace EmberWilds;

/// <summary>A place on the world map with the road that leads there.</summary>
public sealed class MapPlace : Component
{
    private const float DashStep = 14.5f,
        Bend = 0.24f,
        FadedAlpha = 0.6f;

    /// <summary>Where the road ends, relative to the middle of the place's button.</summary>
    private static readonly Vector2 Foot = new(0, -20);

    /// <summary>Dashes of the road are hidden if their middle is closer than this to a caption.</summary>
    private static readonly Vector2 Margin = new(7, 5);
    private static readonly Colour Faded = Colour.FromBytes(196, 170, 132, 190),
        OpenRoad = Colour.FromBytes(224, 112, 42, 235),
        ShutRoad = Colour.FromBytes(138, 106, 80, 130);

    public Image icon,
        plate;
    public SceneObject padlock;

    private readonly List<Image> _road = [];

    public void Pave(SceneObject dash, SceneObject roads, Vector2 home)
    {
        var way = Object.LocalPosition + Foot - home;
        var bend = home + way / 2 + Bend * new Vector2(-way.Y, way.X);
        int dashes = (int)(way.Length() / DashStep);
        for (int i = 0; i < dashes; i++)
        {
            float t = (i + 0.5f) / dashes;
            var (before, after) = (Vector2.Lerp(home, bend, t), Vector2.Lerp(bend, home + way, t));
            var one = dash.Clone(roads);
            one.Get<Widget>().PutAt(Vector2.Lerp(before, after, t));
            one.LocalAngle = float.RadiansToDegrees(MathF.Atan2(after.Y - before.Y, after.X - before.X));
            _road.Add(one.Get<Image>());
        }
    }

    public void Show(bool isOpen)
    {
        icon.Tint = isOpen ? Colour.White : Faded;
        plate.Alpha = isOpen ? 1 : FadedAlpha;
        padlock.Active = !isOpen;
        foreach (var dash in _road)
            dash.Tint = isOpen ? OpenRoad : ShutRoad;
    }

    /// <summary>Shows the road, except where it would run through a text on the map.</summary>
    public void ShowRoad(IReadOnlyCollection<MapPlace> places)
    {
        foreach (var dash in _road)
            dash.Object.Active =
                Object.Active && !places.Any(place => place.HasCaptionAt(dash.Object.LocalPosition));
    }

    /// <summary>Whether a text on the map lies at this point.</summary>
    private bool HasCaptionAt(Vector2 point)
    {
        if (!Object.Active)
            return false;
        foreach (var child in Object.Children)
        {
            if (!child.Active || child.Find<Label>() is not { Text.Length: > 0 } caption)
                continue;
            var away = Vector2.Abs(point - Object.LocalPosition - child.LocalPosition);
            var reach = caption.TextSize / 2 + Margin;
            if (away.X < reach.X && away.Y < reach.Y)
                return true;
        }
        return false;
    }
}

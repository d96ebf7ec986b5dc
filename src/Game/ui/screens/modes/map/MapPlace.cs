namespace EmberWilds;

/// <summary>A place on the world map with the road that leads there. What is shut looks faded.</summary>
public sealed class MapPlace : Component
{
    private const float DashStep = 14.5f,
        Bend = 0.24f,
        FadedAlpha = 0.6f;

    /// <summary>The ground on which it stands, seen from the middle of its key.</summary>
    private static readonly Vector2 Foot = new(0, -20);
    private static readonly Colour Faded = Colour.FromBytes(196, 170, 132, 190),
        OpenRoad = Colour.FromBytes(224, 112, 42, 235),
        ShutRoad = Colour.FromBytes(138, 106, 80, 130);

    public Image icon,
        plate;
    public SceneObject padlock;

    private readonly List<Image> _road = [];

    /// <summary>Lays dashes in a light bend from home to the place.</summary>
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
        {
            dash.Object.Active = Object.Active;
            dash.Tint = isOpen ? OpenRoad : ShutRoad;
        }
    }
}

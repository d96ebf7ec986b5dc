namespace EmberWilds;

public sealed partial class WayAhead
{
    public static SceneObject? LeadsTo => Registry.WayArrowPointsAt?.Parent;

    /// <summary>Lets the arrow lead to a place. Null takes the arrow away.</summary>
    public static void LeadTo(SceneObject? place)
    {
        if (place == null)
            M_Way_Arrow_Point.Clear();
        else
            M_Way_Arrow_Point.PointTo(MakeAt(place).Object);
    }

    public static void LeadThrough(SceneObject map, SceneObject place)
    {
        var way = MakeAt(place);
        (way._car, way._barrier) = (map.FindBelow<playerDriveCar>(), map.FindBelow<Msg_MustDrive>());
        M_Way_Arrow_Point.PointTo(way.Object);
    }

    public static void StopLeadingTo(SceneObject? place)
    {
        if (place != null && WayAhead.LeadsTo == place)
            M_Way_Arrow_Point.Clear();
    }

    public static void LeadToNearest(IEnumerable<SceneObject> places) => LeadTo(places.MinBy(Walk));

    private static WayAhead MakeAt(SceneObject place) =>
        new SceneObject(place.World, "way_ahead", place).Add<WayAhead>();

    private static float Walk(SceneObject place)
    {
        var from = Registry.Hero.getFootPos();
        var corners = new List<Vector2>();
        if (GroundAt(place.World.Paths, from)?.Find(from, place.Position, corners, orNearest: true) != true)
            return float.MaxValue;
        corners.Add(place.Position); // the path found may end before the place, for example at a gate
        return corners.Zip(corners.Prepend(from), Vector2.Distance).Sum();
    }

    /// <summary>The ground on which the player stands, or the nearest ground.</summary>
    private static PathGround? GroundAt(Paths paths, Vector2 feet) =>
        paths.GroundAt(feet) ?? paths.GroundAt(paths.Nearest(feet));
}

/*
 * Samples the walkable ground every 0.15 units and tests how much of a body standing there stays
 * visible. Flaws reduces the sprites to Things, picks for each row those that stand in front, and
 * for each point those that reach it sideways. Where too little is seen, the blame goes to the one
 * thing that hides the most by itself, and each thing is reported once, with the first place
 * found.
 */
using System.Numerics;
using System.Xml.Linq;
using Engine;
using static ContentBuild.Maps.BuiltMap;

namespace ContentBuild.Maps;

/// <summary>Finds places on a map where something hides the hero and doesn't fade.</summary>
/// <param name="standing">The sorting layer of things that stand on the ground.</param>
internal sealed class HiddenPlaces(Build build, BuiltMap map, WalkableGround ground, string standing)
{
    private const float Step = 0.15f;

    /// <summary>The share of the hero that must be visible.</summary>
    private const float SeenEnough = 0.25f;

    /// <summary>
    /// These make 40 sample points on the body; with SeenEnough at 0.25, nine visible points are a
    /// flaw and ten are not.
    /// </summary>
    private const int Across = 5,
        Upright = 8;
    /// <summary>
    /// The least value of a texel's top byte, taken as its opacity, that hides what is behind it.
    /// </summary>
    private const uint Solid = 128;

    private static readonly Vector2 Body = new(0.26f, 0.6f);

    public IEnumerable<Flaw> Flaws()
    {
        var things = map.ObjectsWith("Sprite").Select(ThingOf).OfType<Thing>().ToList();
        var hiding = new Dictionary<XElement, Vector2>();
        // Samples lie in the middle of their steps. Width and Height count cells, so the position
        // is converted from units before it is compared.
        for (float y = Step / 2; y * WalkableGround.CellsInUnit < ground.Height; y += Step)
        {
            float feet = ground.Origin.Y + y;
            // A thing is in front when its own place is lower than the feet. If its top isn't
            // above the feet, it can't cover a body that rises from there.
            var before = things.FindAll(thing => thing.At.Y < feet && thing.Bounds.High > feet);
            for (float x = Step / 2; x * WalkableGround.CellsInUnit < ground.Width; x += Step)
            {
                var at = new Vector2(ground.Origin.X + x, feet);
                // The tests go from cheap to costly, as SeenShare looks up pixels. Several things
                // may hide the hero only together, so all of them are tested at once before MinBy
                // picks the worst one.
                if (
                    ground.IsWalkable(at)
                    && before.FindAll(thing => thing.MayHide(at)) is { Count: > 0 } near
                    && SeenShare(at, near) < SeenEnough
                )
                    hiding.TryAdd(near.MinBy(thing => SeenShare(at, [thing]))!.Object, at);
            }
        }
        return hiding.Select(pair => new Flaw(
            pair.Key,
            $"the hero can't be seen at {Shapes.Text(pair.Value)}, behind \"{NameOf(pair.Key)}\""
        ));
    }

    private static float SeenShare(Vector2 feet, List<Thing> before)
    {
        int seen = 0;
        for (int i = 0; i < Across; i++)
        for (int k = 0; k < Upright; k++)
        {
            // The body is centred on the feet sideways and rises from them. The first point lies
            // 0.104 units to the left and 0.0375 up.
            var point = feet + Body * new Vector2((i + 0.5f) / Across - 0.5f, (k + 0.5f) / Upright);
            if (!before.Exists(thing => thing.Covers(point)))
                seen++;
        }
        return (float)seen / (Across * Upright);
    }

    /// <summary>
    /// Null for things that aren't judged: those that lie on the ground, scaled ones, and buildings with a fading of their
    /// own.
    /// </summary>
    private Thing? ThingOf(XElement obj)
    {
        XElement? Component(string type) =>
            obj.Elements("com").FirstOrDefault(com => (string?)com.Attribute("is") == type);
        var sprite = Component("Sprite")!;
        if (
            (string?)sprite.Attribute("Layer") != standing
            || sprite.Attribute("Pass") != null
            || obj.Attribute("scale") != null
            || obj.Descendants("com").Attributes("isHideMy").Any()
            || obj.Parent!.Elements("com").Attributes("is").Any(type => type.Value == "GroupBuildReset")
            || (string?)sprite.Attribute("Art") is not { Length: > 0 } art
        )
            return null;
        var at = PlaceOf(obj);
        var picture = build.Drawings.Bake(art);
        // The pivot is measured from the top of the picture, while the world's y grows upwards.
        // With a height of 100 and a pivot at 80, the picture reaches 20 pixels below the object's
        // place and 80 above.
        var low = at - new Vector2(picture.Pivot.X, picture.Height - picture.Pivot.Y) / Units.PerWorldUnit;
        var high = low + new Vector2(picture.Width, picture.Height) / Units.PerWorldUnit;
        // The corners are relative to the object; without a SeeThrough the thing never fades.
        Footprint? fadesAt = Component("SeeThrough") is { } fades
            ? Shapes.Bounds([at + Corner(fades, "Low"), at + Corner(fades, "High")])
            : null;
        return new(obj, at, picture, Shapes.Bounds([low, high]), fadesAt);
    }

    private static Vector2 Corner(XElement fades, string name) =>
        Shapes.Places((string)fades.Attribute(name)!)[0];

    private sealed record Thing(
        XElement Object,
        Vector2 At,
        Pixels Picture,
        Footprint Bounds,
        Footprint? FadesAt
    )
    {
        /// <summary>
        /// A quick test of the sideways overlap only; the height was tested for the whole row. Feet
        /// inside the fading box rule the thing out.
        /// </summary>
        public bool MayHide(Vector2 feet) =>
            Bounds.Left < feet.X + Body.X / 2
            && Bounds.Right > feet.X - Body.X / 2
            && FadesAt?.Holds(feet) != true;

        public bool Covers(Vector2 point)
        {
            // Undoes the placing in ThingOf, so y is flipped again.
            var texel = Picture.Pivot + (point - At) * new Vector2(1, -1) * Units.PerWorldUnit;
            // The range is tested before the casts, which would otherwise turn -0.5 into texel 0.
            return texel.X >= 0
                && texel.Y >= 0
                && texel.X < Picture.Width
                && texel.Y < Picture.Height
                && Picture.Texels[(int)texel.Y * Picture.Width + (int)texel.X] >> 24 >= Solid;
        }
    }
}

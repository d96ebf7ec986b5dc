/*
 * Answers questions about floors, ledges, stairs and pullable things near a collision box by
 * casting short rays. Cast, Mask and Way wrap the contact world; Row and Surfaces build the floor
 * checks on them, StairsAhead and Stairs the stair checks. Loops from -1 to 1 spread three rays
 * over the box, so that one standing half over a gap still finds its support. Where upSign is
 * passed, it mirrors the vertical offsets, with -1 for a body that is upside down. No results are
 * kept between calls.
 */
using static EmberWilds.KorruEngine.TagLayerHelper;

namespace EmberWilds.KorruEngine;

/// <summary>Looks with short rays at what surrounds a collision box.</summary>
/// <remarks>"vertical" is the direction in which each method looks.</remarks>
public static class RaycastHelper
{
    /// <summary>
    /// When the spot is covered, didHit is false although hitY still holds the height that was met.
    /// </summary>
    public readonly record struct LedgeInfo(bool didHit, float hitY);

    public readonly record struct StairsInfo(
        bool didHit,
        Direction.Horizontal stairDirection,
        Collider? stairCollider
    );

    /// <summary>
    /// An inset moves a ray's start inside the edge of the box, and a reach is how far a ray looks.
    /// </summary>
    private const float PullReach = 0.5f,
        PullInset = 0.1f,
        SurfaceReach = 0.25f,
        DropReach = 0.05f,
        OverhangInset = 0.025f,
        LedgeGap = 0.01f;

    private static bool Cast(Vector2 from, Vector2 way, float length, ulong mask, out RayHit hit) =>
        World.Current.Contacts.FirstHit(from, way, length, mask, out hit);

    private static ulong Mask(params ReadOnlySpan<string> layers) => World.Current.ContactLayers.Mask(layers);

    private static ulong Floors => Mask(Layer_name.Terrain, Layer_name.OneWayPlatform);

    /// <summary>
    /// Y grows upwards, and a value other than Up looks down.
    /// </summary>
    private static Vector2 Way(Direction.Vertical vertical) =>
        new(0, vertical == Direction.Vertical.Up ? 1 : -1);

    /// <summary>Returns what the rays from the left edge, the middle and the right edge of the box meet.</summary>
    private static IEnumerable<Collider> Row(
        Collider box,
        float height,
        Direction.Vertical vertical,
        float length,
        ulong mask
    )
    {
        // The rays are cast only while the caller enumerates, so First or Any stops at the first
        // match. A wide collider can come up three times.
        for (int side = -1; side <= 1; side++)
            if (
                Cast(
                    new(box.Position.X + side * box.Size.X / 2, height),
                    Way(vertical),
                    length,
                    mask,
                    out var hit
                )
            )
                yield return hit.Collider;
    }

    /// <summary>
    /// The rays start at the box's middle height and end 0.25 past its edge: a box 2 high gets rays
    /// of 1.25.
    /// </summary>
    private static IEnumerable<Collider> Surfaces(Direction.Vertical vertical, Collider box, float upSign) =>
        Row(box, box.Position.Y + box.Offset.Y * upSign, vertical, box.Size.Y / 2 + SurfaceReach, Floors);

    public static bool IsOnSurface(
        string surfaceTag,
        Direction.Vertical vertical,
        Collider box,
        float upSign
    ) => GetColliderForSurface(surfaceTag, vertical, box, upSign) != null;

    /// <summary>
    /// Each ray reports only the first floor it meets, so a surface with the right tag behind
    /// another floor is not found.
    /// </summary>
    public static Collider? GetColliderForSurface(
        string surfaceTag,
        Direction.Vertical vertical,
        Collider box,
        float upSign
    ) => Surfaces(vertical, box, upSign).FirstOrDefault(collider => collider.Object.Tag == surfaceTag);

    /// <summary>
    /// Returns the things with a certain tag that lie right above or below the box. A wide thing is listed more than
    /// once.
    /// </summary>
    public static List<SceneObject> GetCollidingObject(
        string objectTag,
        Direction.Vertical vertical,
        Collider box,
        float upSign
    )
    {
        List<SceneObject> found = [];
        List<RayHit> hits = [];
        for (int side = -1; side <= 1; side++)
        {
            var from = box.Position + new Vector2(side * box.Size.X / 2, box.Offset.Y * upSign);
            // Collects the hits along the ray instead of just the first, so a tagged thing behind
            // another one can be found too.
            World.Current.Contacts.AllHits(
                from,
                Way(vertical),
                hits,
                partnersOf: Layer_name.Player,
                box.Size.Y / 2 + SurfaceReach
            );
            found.AddRange(hits.Select(static hit => hit.Collider.Object).Where(o => o.Tag == objectTag));
        }
        return found;
    }

    /// <summary>
    /// Looks only 0.05 past the edge, so the box must nearly touch the platform or stairs. A value
    /// other than Down counts as Up here, whereas Way alone would look down.
    /// </summary>
    public static bool DropThroughFloorRaycast(Direction.Vertical vertical, Collider box, float upSign) =>
        Row(
                box,
                box.Position.Y + box.Offset.Y * upSign,
                vertical == Direction.Vertical.Down ? vertical : Direction.Vertical.Up,
                box.Size.Y / 2 + DropReach,
                Mask(Layer_name.OneWayPlatform, Layer_name.Stairs)
            )
            .Any();

    /// <summary>Finds a thing beside the actor that he can pull; null when there is none.</summary>
    public static Collider? IsNextToPullableObject(Direction.Horizontal direction, Collider box)
    {
        var at = Box.Of(box);
        bool toRight = direction == Direction.Horizontal.Right;
        // Starting 0.1 inside the edge, the ray of 0.5 looks 0.4 beyond the box.
        float x = toRight ? at.Right - PullInset : at.Left + PullInset;
        // Tries the bottom, the middle and the top in this order, and the first hit decides.
        for (int part = -1; part <= 1; part++)
            if (
                Cast(
                    new(x, at.Middle.Y + part * at.Height / 2),
                    new((int)direction, 0),
                    PullReach,
                    Mask(Layer_name.Pushable),
                    out var hit
                )
            )
                return hit.Collider;
        return null;
    }

    /// <summary>
    /// The same search turned by a quarter: the rays go from left to right along the top or bottom
    /// edge. The enum's number serves as the ray's direction, so it must keep its sign.
    /// </summary>
    public static Collider? IsAboveOrBelowPullableObject(Direction.Vertical direction, Collider box)
    {
        var at = Box.Of(box);
        float y = direction == Direction.Vertical.Up ? at.Top - PullInset : at.Bottom + PullInset;
        for (int part = -1; part <= 1; part++)
            if (
                Cast(
                    new(at.Middle.X + part * at.Width / 2, y),
                    new(0, (int)direction),
                    PullReach,
                    Mask(Layer_name.Pushable),
                    out var hit
                )
            )
                return hit.Collider;
        return null;
    }

    /// <summary>
    /// A single ray at the leading edge decides, and finding no floor means a ledge. With a box 2
    /// high and a rayLength of 0.5, a floor 0.6 below the feet is out of reach and counts as a
    /// ledge.
    /// </summary>
    public static bool IsNextToLedge(
        Direction.Horizontal horizontal,
        Direction.Vertical vertical,
        Collider box,
        float upSign,
        float rayLength
    )
    {
        float aside = horizontal == Direction.Horizontal.Left ? -box.Size.X / 2 : box.Size.X / 2;
        var from = box.Position + new Vector2(aside, box.Offset.Y * upSign);
        return !Cast(from, Way(vertical), box.Size.Y / 2 + rayLength, Floors, out _);
    }

    public static LedgeInfo DetectLedgeOnWall(
        Direction.Horizontal horizontal,
        Direction.Vertical vertical,
        Collider box,
        float distanceOfStep,
        float startsBeforeBox
    )
    {
        var at = Box.Of(box);
        var way = Way(vertical);
        // The ray covers the whole box plus the lead before it and the coming step behind it.
        // Looking down with height 2, step -0.3 and lead 0.5, it is 2.8 long, from 0.5 above the
        // top to 0.3 below the bottom.
        float outwards = horizontal == Direction.Horizontal.Left ? -1 : 1,
            length = MathF.Abs(distanceOfStep) + box.Size.Y + startsBeforeBox;
        // The ray runs outside the box, a tenth of its width beyond the side, where the wall is.
        var from = new Vector2(
            box.Position.X + box.Size.X * (0.5f * (int)horizontal + 0.1f * outwards),
            way.Y > 0 ? at.Bottom - startsBeforeBox : at.Top + startsBeforeBox
        );
        ulong terrain = Mask(Layer_name.Terrain);
        if (!Cast(from, way, length, terrain, out var hit))
            return default;
        // Looks back over the same distance from just past the point that was met. Terrain on that
        // way means the edge is not open, so it is no ledge.
        bool isCovered = Cast(hit.Point + way * LedgeGap, -way, hit.Distance, terrain, out _);
        return new(didHit: !isCovered, hit.Point.Y);
    }

    /// <summary>
    /// Tells whether something solid reaches into a body of this size at this position. Both are
    /// parameters, so a size or place other than the present one can be tried.
    /// </summary>
    public static bool IsUnderOverhang(Direction.Vertical vertical, Vector2 size, Vector2 position)
    {
        for (int side = -1; side <= 1; side++)
            if (
                Cast(
                    position + new Vector2(side * (size.X / 2 - OverhangInset), -(int)vertical * SurfaceReach),
                    Way(vertical),
                    size.Y / 2 + SurfaceReach,
                    Mask(Layer_name.Terrain, Layer_name.Pushable),
                    out _
                )
            )
                return true;
        return false;
    }

    // ---- stairs

    /// <summary>The stairs on which somebody in the air comes down: he must be above them with both feet.</summary>
    public static StairsInfo IsOnStairs(
        Direction.Vertical vertical,
        Collider box,
        bool isOnSurface,
        float upSign
    )
    {
        if (isOnSurface)
            return default;
        // The ray grows with the speed, so that a fast fall does not skip the stairs: at -30 a
        // step covers about 0.5, at -6 only 0.1, and then the minimum of 0.25 holds.
        float edge = box.Position.Y - box.Size.Y / 2 * upSign + box.Offset.Y * upSign,
            length = MathF.Max(MathF.Abs(RiseInStep(box)), SurfaceReach);
        ulong stairs = Mask(Layer_name.Stairs);
        StairsInfo found = default;
        for (int side = -1; side <= 1; side++)
        {
            var from = new Vector2(box.Position.X + side * box.Size.X / 2, edge);
            // Stairs on the other side of a foot mean that it is not above them yet. One such foot
            // rejects the whole result, even if an earlier ray found stairs.
            if (Cast(from, -Way(vertical), box.Size.X, stairs, out _))
                return default;
            if (
                Cast(from, Way(vertical), length, stairs, out var hit)
                && Stairs(hit.Collider) is { didHit: true } on
            )
                found = on;
        }
        return found;
    }

    /// <summary>
    /// Starts a quarter of the height above the feet and looks 1 further, plus the signed rise of
    /// this step. Looking down at rest, a box 2 high finds stairs down to 0.5 below its feet.
    /// </summary>
    public static StairsInfo IsAtTopOfStairs(
        Direction.Vertical vertical,
        Direction.Horizontal horizontal,
        Collider box,
        bool isOnSurface,
        float upSign
    ) =>
        StairsAhead(
            vertical,
            horizontal,
            box,
            isOnSurface,
            (box.Offset.Y - box.Size.Y * 0.25f) * upSign,
            RiseInStep(box) + 1
        );

    /// <summary>
    /// Starts 0.25 above the feet and, at rest, ends right at them, so it finds only stairs that
    /// rise into the lowest part of the box.
    /// </summary>
    public static StairsInfo IsAtFootOfStairs(
        Direction.Vertical vertical,
        Direction.Horizontal horizontal,
        Collider box,
        bool isOnSurface,
        float upSign
    ) =>
        StairsAhead(
            vertical,
            horizontal,
            box,
            isOnSurface,
            (box.Offset.Y - box.Size.Y * 0.5f + SurfaceReach) * upSign,
            RiseInStep(box) + SurfaceReach
        );

    private static StairsInfo StairsAhead(
        Direction.Vertical vertical,
        Direction.Horizontal horizontal,
        Collider box,
        bool isOnSurface,
        float height,
        float length
    )
    {
        // One ray at the leading edge, and only for a body on a surface, the reverse of
        // IsOnStairs.
        var from = box.Position + new Vector2(box.Size.X * 0.5f * (int)horizontal, height);
        return isOnSurface && Cast(from, Way(vertical), length, Mask(Layer_name.Stairs), out var hit)
            ? Stairs(hit.Collider)
            : default;
    }

    /// <summary>
    /// The layer alone is not enough; the tag must match too. The object's x scale, cut to a whole
    /// number, gives the direction, so mirroring the stairs turns them round.
    /// </summary>
    private static StairsInfo Stairs(Collider found) =>
        found.Object.Tag == Tag_Name.Stairs
            ? new(didHit: true, (Direction.Horizontal)(int)found.Object.LocalScale.X, found)
            : default;

    /// <summary>
    /// Signed: a fall gives a negative rise, which shortens the rays of StairsAhead. The box's
    /// object needs a KorruPhysics.
    /// </summary>
    private static float RiseInStep(Collider box) =>
        box.Object.Get<KorruPhysics>().properties.velocity.Y * PhysicsManager.Instance.fixedDeltaTime;
}

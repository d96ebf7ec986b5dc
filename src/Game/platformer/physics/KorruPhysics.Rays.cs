/*
 * Keeps a body out of terrain by casting rays from the middle of its box and correcting
 * properties.position. CheckHorizontalCollisions must run before CheckVerticalCollisions in a
 * step, because it notes slopes in didHitSlopeThisFrame and the direction in
 * bufferedHorizontalDirection, which the slope lift then uses. The vertical check lifts the body
 * onto slopes, slides it past corners, looks for floor or ceiling and sets the contact flags. The
 * rays are placed by rectangle, so it has to be refreshed after a move before casting again. Other
 * code can also ask for contacts or drop the body to the floor.
 */
using static EmberWilds.KorruEngine.TagLayerHelper;

namespace EmberWilds.KorruEngine;

/// <summary>How a body finds the walls, floors and slopes around it.</summary>
public partial class KorruPhysics
{
    /// <summary>Distance of the rays from the collision box's corners, so that no floor is taken for a wall.</summary>
    private const float Skin = 0.005f,
        SkinWhenCarried = 0.05f,
        SideSkin = 0.001f;

    /// <summary>
    /// A body with <see cref="Slopes.enableDetailedSlopeCollisions"/> casts a second ray this close to its first and
    /// its last one. Each pair tells how steep something is.
    /// </summary>
    private const float CloseRay = 0.005f;
    /// <summary>
    /// How far a body may have sunk into a one-way floor and still count as being on its outer
    /// side.
    /// </summary>
    private const float OneWayTolerance = 0.1f;
    private const float WallReach = 0.01f;
    private const float FloorReach = 200;
    /// <summary>
    /// Slope rays are shorter than the floor rays, at 0.6 of their length, but start at the same
    /// middle height.
    /// </summary>
    private const float SlopeShareOfRay = 0.6f;
    private const float SlopePair = 0.01f;

    /// <summary>
    /// Hits of the latest DoVerticalRaycasts call, kept for StepOntoMovers. The next call clears
    /// them.
    /// </summary>
    private readonly List<RayHit> _feet = [];

    private bool Cast(Vector2 from, Vector2 way, float length, ulong mask, out RayHit hit) =>
        World.Contacts.FirstHit(from, way, length, mask, out hit);

    /// <summary>
    /// Spreads rays evenly: three rays get 0, 0.5 and 1. One ray would divide by zero, so
    /// HeightOfRay and DoVerticalRaycasts handle that count before they ask.
    /// </summary>
    private static float Share(int i, int count) => Math.Clamp(i / (float)(count - 1), 0, 1);

    // ---- sideways

    /// <summary>
    /// Stops the body at walls beside it. A slope stops nothing: it is noted, and <see cref="CheckVerticalCollisions"/>
    /// lifts the body.
    /// </summary>
    public void CheckHorizontalCollisions(float distanceOfStep, bool isTranslatingDirectly)
    {
        properties.isAgainstLeftWall = properties.isAgainstRightWall = false;
        RefreshRectangle();
        // Comes after the reset, so a body that doesn't move sideways has neither wall flag set.
        if (distanceOfStep == 0 || willIgnoreTerrain)
            return;
        bool toRight = distanceOfStep > 0;
        bufferedHorizontalDirection = toRight ? Direction.Horizontal.Right : Direction.Horizontal.Left;
        // Rays start in the middle of the box, so half the width is added to reach the step's
        // length beyond its edge.
        float half = rectangle.Width / 2,
            length = MathF.Abs(distanceOfStep) + half;
        var wall = DoHorizontalRaycasts(
            distanceOfStep,
            isTranslatingDirectly,
            bufferedHorizontalDirection,
            length
        );
        // DoHorizontalRaycasts has set these flags; its result counts as a wall only together with
        // them.
        if (toRight ? properties.isAgainstRightWall : properties.isAgainstLeftWall)
        {
            // Puts the box's edge exactly at the wall. With half = 0.5 and a wall 0.6 from the
            // middle the body moves 0.1 towards it; at 0.4 it is pushed back by 0.1.
            properties.position.X += (toRight ? 1 : -1) * (wall.Distance - half);
            StopSideways(toRight);
            var side = toRight ? KorruObject.Side.Right : KorruObject.Side.Left;
            bool isNew = toRight ? DidHitRightWallThisFrame() : DidHitLeftWallThisFrame();
            NotifyOfCollision(
                wall.Collider,
                side,
                isNew ? KorruObject.CollisionType.Enter : KorruObject.CollisionType.Stay
            );
            CheckForcesForTerrainHit(side);
        }
        else if (isTranslatingDirectly)
            properties.position.X += distanceOfStep;
    }

    private void StopSideways(bool toRight)
    {
        // Removes the part of a speed that points into the wall and keeps the rest, so the body
        // can still leave. At a right wall 3 becomes 0 and -2 stays.
        float AwayFromWall(float speed) => toRight ? MathF.Min(speed, 0) : MathF.Max(speed, 0);
        properties.velocity.X = AwayFromWall(properties.velocity.X);
        properties.externalVelocity.X = AwayFromWall(properties.externalVelocity.X);
        tempForces.X = AwayFromWall(tempForces.X);
    }

    /// <summary>
    /// Looks for a wall or a slope beside the body. Of several walls the farthest is returned: the nearer ones may be
    /// only the rounded edge of the same thing.
    /// </summary>
    private RayHit DoHorizontalRaycasts(
        float distanceOfStep,
        bool isTranslatingDirectly,
        Direction.Horizontal direction,
        float rayLength
    )
    {
        int count = advanced.raycastAmounts.horizontal;
        bool toRight = direction == Direction.Horizontal.Right;
        var way = new Vector2((int)direction, 0);
        RayHit first = default,
            wall = default,
            below = default;
        // At least one ray is cast, even when the count is 0; HeightOfRay then puts it at middle
        // height.
        for (int i = 0; i < Math.Max(count, 1); i++)
        {
            var from = new Vector2(rectangle.Middle.X, HeightOfRay(i, count, isTranslatingDirectly));
            bool isHit = Cast(from, way, rayLength, collisionLayerMask, out var hit);
            if (i == 0)
                first = hit;
            if (!isHit || hit.Collider.Object.Tag == Tag_Name.Stairs)
                continue;
            // The lowest hit is only a point to compare with. With several rays it takes a second
            // hit to tell a wall from a slope.
            if (below.Collider == null && count > 1)
            {
                below = hit;
                continue;
            }
            // Compares the line between two neighbouring hits with the vertical. Hits at (1, 0)
            // and (1, 0.5) give 90, a wall; (1, 0) and (1.5, 0.5) give 45, a slope if
            // slopeAngleBuffer is 45 or less.
            if (count < 2 || MathF.Abs(Lean(below.Point, hit.Point) - 90) < slopeAngleBuffer)
            {
                if (toRight)
                    properties.isAgainstRightWall = true;
                else if (distanceOfStep < 0)
                    properties.isAgainstLeftWall = true;
                properties.wallTag = hit.Collider.Object.Tag;
                if (hit.Distance > wall.Distance)
                    wall = hit;
            }
            else
                didHitSlopeThisFrame = true;
            below = hit;
        }
        // Without a wall the lowest ray's result is returned, which may be empty.
        return wall.Collider != null ? wall : first;
    }

    private float HeightOfRay(int i, int count, bool isTranslatingDirectly)
    {
        if (count < 2)
            return rectangle.Middle.Y;
        float skin = isTranslatingDirectly ? SkinWhenCarried : Skin,
            share = Share(i, count);
        // Moves the second and the second to last ray close to the outer ones. Four rays get the
        // shares 0, 0.005, 0.995 and 1. With three rays both tests fit the middle one, and the
        // first test wins.
        if (advanced.slopes.enableDetailedSlopeCollisions)
            if (i == 1)
                share = CloseRay;
            else if (i == count - 2)
                share = 1 - CloseRay;
        // For a box from 0 to 1 and a skin of 0.005, three evenly spread rays lie at 0.005, 0.5
        // and 0.995.
        return rectangle.Bottom + skin + (rectangle.Height - 2 * skin) * share;
    }

    /// <summary>How steep a way is, in degrees from 0 to 180; 0 and 180 lie flat.</summary>
    private static float Lean(Vector2 from, Vector2 to)
    {
        var way = to - from;
        float length = way.Length();
        // Points that practically coincide count as flat, which avoids dividing by zero. The clamp
        // keeps rounding from pushing the cosine past 1, where Acos gives NaN.
        return length * length < 1e-15f ? 0 : MathF.Acos(Math.Clamp(way.X / length, -1, 1)) * 180 / MathF.PI;
    }

    // ---- up and down

    public void CheckVerticalCollisions(float distanceOfStep, bool isTranslatingDirectly)
    {
        RefreshRectangle();
        bool isDetailed = advanced.slopes.enableDetailedSlopeCollisions;
        // With detailed slopes even a body without vertical movement is checked, and it looks
        // down.
        if (willIgnoreTerrain || (distanceOfStep == 0 && !isDetailed))
            return;
        // The side that gravity pulls to is tried first, the other one only if no slope is found
        // there.
        if (didHitSlopeThisFrame && isDetailed)
        {
            int toFloor = GravityScale() > 0 ? -1 : 1;
            if (!ApplySlopeOffset(toFloor))
                ApplySlopeOffset(-toFloor);
        }
        // Has to come before the vertical rays, or they would still report the ceiling that the
        // body can slip past.
        SlidePastCorner(distanceOfStep);
        // A body that already touches the surface it moves towards looks as far as
        // slopeDetectionMargin instead of its step. That way it keeps contact when a slope falls
        // away under it.
        bool down = distanceOfStep <= 0,
            follows = distanceOfStep < 0
                ? properties.isGrounded
                : distanceOfStep > 0 && properties.isAgainstCeiling;
        float half = rectangle.Height / 2,
            length = half + (follows ? slopeDetectionMargin : MathF.Abs(distanceOfStep));
        var hit = DoVerticalRaycasts(
            new(rectangle.Left + SideSkin, rectangle.Middle.Y),
            new(rectangle.Right - SideSkin, rectangle.Middle.Y),
            length,
            down ? Direction.Vertical.Down : Direction.Vertical.Up,
            advanced.raycastAmounts.vertical,
            MaskTowards(down)
        );
        // No contact clears both flags, whichever way the body was looking.
        if (hit.Collider == null)
        {
            properties.isGrounded = properties.isAgainstCeiling = false;
            if (isTranslatingDirectly)
                properties.position.Y += distanceOfStep;
            return;
        }
        StepOntoMovers(hit.Distance);
        tempForces.Y = properties.externalVelocity.Y = properties.velocity.Y = 0;
        TouchSurface(hit.Collider, down);
        if (down && isDetailed)
            properties.slopeAngle = GetSlopeAngle(Direction.Vertical.Down, length);
        // Puts the box's edge on the surface: with half = 0.5 and a floor at 0.52 the body goes
        // down by 0.02. Left out when the slope lift has already set the height in this frame,
        // since this would shift it a second time.
        if (slopeOffsetThisFrame == 0 && !wasOffsetForSlopeCeilingContact && IsStuckToSlope(distanceOfStep))
            properties.position.Y += (down ? -1 : 1) * (hit.Distance - half);
        NotifyOfVerticalPhysicsCollisions(hit.Collider);
    }

    /// <summary>Moves a rising body aside when only its corner would hit a ceiling.</summary>
    private void SlidePastCorner(float rise)
    {
        // Applies only to a movement against gravity, outside water, and with a cornerReach other
        // than 0.
        if (
            cornerReach == 0
            || rise * GravityScale() <= 0
            || korruObject is KorruActor { waterProperties.isInWater: true }
        )
            return;
        float half = rectangle.Width / 2 - SideSkin;
        bool isLeftBelow = IsBelowCeiling(-half, rise, out var left),
            isRightBelow = IsBelowCeiling(half, rise, out var right);
        // Both corners blocked is a real ceiling, and neither is a free way; only one blocked
        // corner can be slipped past.
        if (isLeftBelow == isRightBelow)
            return;
        int away = isLeftBelow ? 1 : -1;
        // A body that moves towards the blocked side isn't pushed against its own movement.
        if (VelocityX * away < 0)
            return;
        var ceiling = isLeftBelow ? left.Collider : right.Collider;
        // Probes cornerReach inwards from the blocked edge. A hit there means that the ceiling
        // covers too much of the body. Ceilings that are a KorruObject themselves are left alone.
        if (
            IsBelowCeiling(away * (cornerReach - half), rise, out _)
            || ceiling.Object.Find<KorruObject>() != null
        )
            return;
        // The shift that just clears the ceiling: if its right edge is at 2.1 and the body's left
        // edge at 2, the way is 0.1.
        float way = isLeftBelow
            ? Box.Of(ceiling).Right - rectangle.Left
            : rectangle.Right - Box.Of(ceiling).Left;
        if (way > cornerReach || !HasRoomBeside(away, way))
            return;
        properties.position.X += away * way;
        RefreshRectangle();
    }

    private bool IsBelowCeiling(float fromMiddle, float rise, out RayHit hit) =>
        Cast(
            rectangle.Middle + new Vector2(fromMiddle, 0),
            new(0, MathF.Sign(rise)),
            rectangle.Height / 2 + MathF.Abs(rise),
            MaskTowards(down: rise < 0),
            out hit
        );

    /// <summary>
    /// Casts at the bottom, middle and top, as far as the shifted edge would reach; a single hit
    /// forbids the shift.
    /// </summary>
    private bool HasRoomBeside(int side, float way)
    {
        foreach (
            float y in (ReadOnlySpan<float>)[rectangle.Bottom + Skin, rectangle.Middle.Y, rectangle.Top - Skin]
        )
            if (
                Cast(
                    new(rectangle.Middle.X, y),
                    new(side, 0),
                    rectangle.Width / 2 + way,
                    collisionLayerMask,
                    out _
                )
            )
                return false;
        return true;
    }

    /// <summary>
    /// collisionLayerMaskDown belongs to the side gravity pulls to: down for a positive scale,
    /// otherwise up.
    /// </summary>
    private ulong MaskTowards(bool down) =>
        down == GravityScale() > 0 ? collisionLayerMaskDown : collisionLayerMask;

    /// <summary>
    /// The flags follow the box and not gravity: isGrounded means contact below, isAgainstCeiling
    /// contact above, even when gravity is reversed.
    /// </summary>
    private void TouchSurface(Collider collider, bool below)
    {
        if (below)
        {
            properties.isGrounded = true;
            properties.isFalling = properties.isAgainstCeiling = willSnapToFloorOnStart = false;
        }
        else
        {
            properties.isAgainstCeiling = true;
            // With normal gravity a bump against the ceiling starts a fall; with reversed gravity
            // the ceiling is what the body stands on.
            properties.isFalling = GravityScale() > 0;
        }
        // The surface's tag and layer are recorded only on the side that the body stands on, so a
        // ceiling it bumps into doesn't replace its floor.
        if (below ? GravityScale() >= 0 : GravityScale() < 0)
            (properties.surfaceTag, properties.surfaceLayer) = (collider.Object.Tag, collider.Layer);
    }

    /// <summary>
    /// Looks for a floor or a ceiling. The rays look through one-way floors that the body isn't above yet.
    /// </summary>
    private RayHit DoVerticalRaycasts(
        Vector2 startPoint,
        Vector2 endPoint,
        float rayLength,
        Direction.Vertical direction,
        int numberOfRaycasts,
        ulong mask
    )
    {
        var way = new Vector2(0, direction == Direction.Vertical.Up ? 1 : -1);
        RayHit nearest = default;
        _feet.Clear();
        for (int i = 0; i < Math.Max(numberOfRaycasts, 1); i++)
        {
            // A single ray starts in the middle of the box, several are spread between both end
            // points.
            var from =
                numberOfRaycasts < 2
                    ? rectangle.Middle
                    : Vector2.Lerp(startPoint, endPoint, Share(i, numberOfRaycasts));
            if (!CastPastOverhead(from, way, rayLength, mask, out var hit))
                continue;
            _feet.Add(hit);
            if (nearest.Collider == null || hit.Distance < nearest.Distance)
                nearest = hit;
        }
        return nearest;
    }

    /// <summary>
    /// Takes every mover as near as the nearest hit, so a body across two level platforms is
    /// carried by both. The exact comparison works because the given distance was copied from one
    /// of these hits.
    /// </summary>
    private void StepOntoMovers(float distance)
    {
        foreach (var foot in _feet)
            if (
                foot.Distance == distance
                && foot.Collider.Object.Tag == Tag_Name.PhysicsMover
                && foot.Collider.Object.Find<PhysicsMover>() is { } mover
                && IsRaycastHitOutsideCollider(foot.Collider)
            )
                AddPhysicsMover(mover);
    }

    private bool CastPastOverhead(Vector2 from, Vector2 way, float length, ulong mask, out RayHit hit)
    {
        if (!Cast(from, way, length, mask, out hit))
            return false;
        // From the inner side of a one-way floor the ray is cast again without that layer, so that
        // a floor or ceiling behind it is still found.
        if (hit.Collider.Layer == Layer_name.OneWayPlatform && !IsRaycastHitOutsideCollider(hit.Collider))
            return Cast(from, way, length, mask & ~Mask(Layer_name.OneWayPlatform), out hit);
        // A platform coming down on a standing body counts as no hit, though hit stays filled; go
        // by the returned value.
        return !IsRaycastMovingPlatformOverhead(hit);
    }

    /// <summary>
    /// Whether the body is on the outer side of a one-way floor. Only from there it can land on the floor.
    /// </summary>
    private bool IsRaycastHitOutsideCollider(Collider floor)
    {
        var box = Box.Of(floor);
        // For a floor with its top at 1, the body's bottom may be as low as 0.9.
        return GravityScale() > 0
            ? rectangle.Bottom >= box.Top - OneWayTolerance
            : rectangle.Top <= box.Bottom + OneWayTolerance;
    }

    // ---- slopes

    private bool IsStuckToSlope(float distanceOfStep)
    {
        if (distanceOfStep < 0)
            return true;
        // A positive angle rises to the right. Without downward movement the body is put on a
        // slope only while it goes uphill: at 30 degrees the new X must be greater than
        // Position.X. Flat ground has no such condition.
        return properties.slopeAngle switch
        {
            > 0 and < 90 => properties.position.X > Position.X,
            < 0 and > -90 => properties.position.X < Position.X,
            _ => true,
        };
    }

    /// <summary>
    /// Lifts the body out of a slope that its leading edge has entered. Towards is -1 for a slope
    /// below and 1 for one above; the result tells whether one was found.
    /// </summary>
    private bool ApplySlopeOffset(int towards)
    {
        var slopes = advanced.slopes;
        float before = properties.position.Y,
            reach = slopes.slopeRaycastDistance,
            edge = towards < 0 ? rectangle.Bottom : rectangle.Top,
            half = rectangle.Height / 2;
        int ahead = bufferedHorizontalDirection == Direction.Horizontal.Right ? 1 : -1;
        for (int i = 0; i < slopes.slopeRaycasts; i++)
        {
            // The first ray is at the leading edge, later ones move back by slopeRaycastIncrement.
            // The first hit decides.
            float x =
                properties.position.X
                + ahead * (rectangle.Width / 2 - SideSkin - slopes.slopeRaycastIncrement * i);
            // Starts inside the box and ends at its edge, so it finds a surface that reaches up to
            // slopeRaycastDistance into the box.
            if (!Cast(new(x, edge - towards * reach), new(0, towards), reach, collisionLayerMask, out var hit))
                continue;
            float boxOffset = rectangle.Middle.Y - before;
            slopeOffsetThisFrame = hit.Point.Y - towards * half - before;
            // Rests the box's edge on the hit and allows for a box that isn't centred on the
            // position. Without such an offset, a height of 1, half = 0.5 and a slope below at 0.7
            // give 1.2, a lift of 0.2.
            properties.position.Y = hit.Point.Y - boxOffset - towards * half;
            RefreshRectangle();
            if (
                Cast(
                    new(x, hit.Point.Y),
                    new(0, -towards),
                    rectangle.Height,
                    collisionLayerMask,
                    out var ceiling
                )
            )
                KeepBelow(ceiling.Point.Y, before, towards);
            return true;
        }
        return false;
    }

    /// <summary>
    /// Takes back the part of the lift that would push the body into a ceiling, and the same share
    /// of its sideways step. The body thus stops where slope and ceiling get too close together.
    /// </summary>
    private void KeepBelow(float ceiling, float before, int towards)
    {
        // Keeps CheckVerticalCollisions from moving the body again, even when nothing of the lift
        // is left and the offset is 0.
        wasOffsetForSlopeCeilingContact = true;
        float wanted = slopeOffsetThisFrame,
            lift = properties.position.Y - before,
            over = (towards < 0 ? rectangle.Top : rectangle.Bottom) - ceiling,
            lost = MathF.Abs(over) > MathF.Abs(lift) ? lift : over;
        slopeOffsetThisFrame = lift - lost;
        properties.position.Y = before + lift - lost;
        properties.velocity.X = properties.externalVelocity.X = singleFrameVelocityAddition.X = 0;
        float start = previousFrameProperties.position.X,
            share = wanted == 0 ? 0 : MathF.Min(MathF.Abs(lift - lost) / MathF.Abs(wanted), 1);
        // Keeping 0.15 of 0.2 gives a share of 0.75: from X 3 to 3.4 the body only gets to 3.3. A
        // cancelled lift puts it back at the previous frame's X.
        properties.position.X = start + share * (properties.position.X - start);
    }

    private float GetSlopeAngle(Direction.Vertical direction, float rayLength)
    {
        bool down = direction == Direction.Vertical.Down;
        ulong mask = MaskTowards(down);
        // Two close pairs, one at each end of the box, in order from left to right. Angles are
        // therefore positive when the ground rises to the right.
        ReadOnlySpan<float> places =
        [
            rectangle.Left + SideSkin,
            rectangle.Left + SideSkin + SlopePair,
            rectangle.Right - SideSkin - SlopePair,
            rectangle.Right - SideSkin,
        ];
        float angle = 0;
        RayHit last = default;
        for (int i = 0; i < places.Length; i++)
        {
            bool isHit = Cast(
                new(places[i], rectangle.Middle.Y),
                new(0, down ? -1 : 1),
                rayLength * SlopeShareOfRay,
                mask,
                out var hit
            );
            if (i > 0 && isHit)
            {
                // Two neighbouring rays of equal length mean level ground, which outweighs a slope
                // under another part of the body.
                if (hit.Distance == last.Distance)
                    return 0;
                // Later rays overwrite the angle, so the right end of the box decides. Hits 0.01
                // apart with a rise of 0.01 give 45 degrees, with a drop of 0.01 they give -45.
                angle = KorruMath.AngleFromPoint(last.Point, hit.Point);
            }
            last = hit;
        }
        return angle;
    }

    // ---- questions that other code asks between time steps

    public bool CheckForWallContact(Direction.Horizontal direction)
    {
        RefreshRectangle();
        // Asking also changes state: the rays can set the wall flag, wallTag and
        // didHitSlopeThisFrame.
        DoHorizontalRaycasts(
            (int)direction,
            isTranslatingDirectly: false,
            direction,
            rectangle.Width / 2 + WallReach
        );
        return direction == Direction.Horizontal.Right
            ? properties.isAgainstRightWall
            : properties.isAgainstLeftWall;
    }

    public bool CheckForCeilingFloorContact(Direction.Vertical direction, bool willDetectWithMargin)
    {
        const float Inset = 0.025f,
            Margin = 0.25f;
        if (direction == Direction.Vertical.Neutral)
            return false;
        RefreshRectangle();
        int count = advanced.raycastAmounts.vertical;
        bool down = direction == Direction.Vertical.Down;
        // Looks 0.25 beyond the box with the margin and 0.001 without it.
        float length = rectangle.Height / 2 + (willDetectWithMargin ? Margin : SideSkin);
        for (int i = 0; i < count; i++)
        {
            float x = rectangle.Left + Inset + (rectangle.Width - 2 * Inset) * Share(i, count);
            ulong mask = down ? collisionLayerMaskDown : collisionLayerMask;
            if (!Cast(new(x, rectangle.Middle.Y), new(0, (int)direction), length, mask, out var hit))
                continue;
            // The first hit settles the answer and is written to the contact flags. A miss leaves
            // them as they were.
            if (down)
                (properties.isGrounded, willSnapToFloorOnStart) = (true, false);
            else
                properties.isAgainstCeiling = true;
            if (down ? GravityScale() >= 0 : GravityScale() < 0)
                (properties.surfaceTag, properties.surfaceLayer) = (
                    hit.Collider.Object.Tag,
                    hit.Collider.Layer
                );
            return true;
        }
        return false;
    }

    /// <summary>
    /// Drops the body onto the floor on the side gravity pulls to, up to 200 away. It changes only
    /// the position, not the contact flags, and without a floor in reach the body stays.
    /// </summary>
    public void AnchorToFloor()
    {
        RefreshRectangle();
        bool down = GravityScale() >= 0;
        float half = rectangle.Height / 2;
        var hit = DoVerticalRaycasts(
            new(rectangle.Left, rectangle.Middle.Y),
            new(rectangle.Right, rectangle.Middle.Y),
            half + FloorReach,
            down ? Direction.Vertical.Down : Direction.Vertical.Up,
            advanced.raycastAmounts.vertical,
            collisionLayerMaskDown
        );
        if (hit.Collider != null)
            properties.position.Y += (down ? -1 : 1) * (hit.Distance - half);
    }
}

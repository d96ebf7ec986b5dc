/*
 * Carries one dropped thing from the dropper to the floor in a hop and a bouncing fall. The
 * constructor looks at which component the dropper has, takes the first match, and fixes the
 * start, the optional landing point and the fall depth from it. Throw then plays the movement and
 * asks OnGround for the real landing place only when the fall begins. A FloorDrop serves one thing
 * and one throw: the caller constructs it and calls Throw once the thing is in its room.
 */
namespace EmberWilds;

/// <summary>The path of one dropped thing to the floor.</summary>
public sealed class FloorDrop
{
    /// <summary>
    /// UsualFall doubles as the sign that no branch has chosen a depth yet. The fall starts 0.3 s
    /// after the throw, 0.1 s before the hop's 0.4 s are over.
    /// </summary>
    private const float UsualFall = 1,
        HopSeconds = 0.4f,
        FallAfter = 0.3f,
        FallSeconds = 1;
    private static readonly HashSet<Monster_All_Pb> TallBosses =
    [
        Monster_All_Pb.boss1,
        Monster_All_Pb.boss2,
        Monster_All_Pb.boss6,
        Monster_All_Pb.boss7,
        Monster_All_Pb.boss8,
        Monster_All_Pb.boss9,
    ];

    private readonly V_Collect _item;
    private readonly int _idx;

    /// <summary>
    /// The point from which OnGround looks for walkable floor: a monster's feet, otherwise the
    /// dropper's own position.
    /// </summary>
    private readonly Vector2 _feet;

    public Vector2 Start { get; }

    /// <summary>Where the thing lands; null = it falls straight down after its hop.</summary>
    public Vector2? End { get; }

    /// <summary>How far the thing falls when <see cref="End"/> is null.</summary>
    public float FallDepth { get; } = UsualFall;

    /// <param name="placeInFan">The thing's number among those that are dropped together, from 0.</param>
    public FloorDrop(SceneObject dropper, V_Collect item, int placeInFan)
    {
        (_item, _idx, _feet) = (
            item,
            placeInFan,
            dropper.Find<V_Monster>()?.Feet.Position ?? dropper.Position
        );
        // Cleared for every dropper, since only the monster branch below sets it again.
        item.isBossDrop = false;
        if (dropper.Find<V_Destroy>() is { } prop)
        {
            (Start, End) =
                prop.dropPointStart != null
                    ? (prop.dropPointStart.Position, prop.dropPointEnd?.Position)
                    : ((prop.dropPoint ?? prop.Middle).Position, null);
            // This depth counts only while End is null, so a prop with its own end point ignores
            // it.
            if (prop.Kind.BreaksUnderfoot)
                FallDepth = 0.5f;
        }
        else if (dropper.Find<V_Monster>() is { } monster)
        {
            item.isBossDrop = monster.isBigBoss();
            Start =
                monster.Middle.Position
                - new Vector2(0, item.isBossDrop && TallBosses.Contains(monster.Kind) ? 1.5f : 0);
            // Measured from the feet, not from Start, so lowering the start for a tall boss
            // doesn't move the landing place.
            End = monster.Feet.Position + AroundMonster(placeInFan, Registry.IsFloorNarrow);
        }
        else if (dropper.Find<V_Search>() is { } spot)
            (Start, End) = (spot.dropPointStart.Position, spot.dropPointEnd.Position);
        else if (dropper.Find<M_little_1>() is { blood: { } besideHeap })
            Start = besideHeap.Position;
        else if (dropper.Find<M_Mi_Jing_Reward_Box>() is { } box)
            (Start, End) = (
                box.dropPointStart.Position,
                box.dropPointEnd.Position + new Vector2(Side(placeInFan) * 0.2f, Util.rndFloat(-0.2f, 0))
            );
        else
            Start = dropper.Position;

        // A salvage pile is higher than other things
        if (dropper.Name.Contains("boomCar_") && FallDepth == UsualFall)
            FallDepth = 1.3f;
        // Must stay last: on a narrow floor 0.8 replaces whatever depth was chosen above, be it
        // 0.5, 1 or 1.3.
        if (Registry.IsFloorNarrow)
            FallDepth = 0.8f;
        item.dropStartPos = Start;
    }

    /// <summary>By how many places each thing of the fan lands to the side: 0, -1, 1, -2, 2 …</summary>
    public static int Side(int placeInFan) => (placeInFan + 1) / 2 * (placeInFan % 2 == 0 ? 1 : -1);

    /// <summary>
    /// The first thing lands straight below the feet, the others fan out by Side. Number 3 has side
    /// -2, so it lands 0.4 to the left, or 0.14 on a narrow floor.
    /// </summary>
    private static Vector2 AroundMonster(int placeInFan, bool isInPlace) =>
        (placeInFan, isInPlace) switch
        {
            (0, false) => new(0, Util.rndFloat(-0.2f, -0.05f)),
            (0, true) => new(0, Util.rndFloat(-0.05f, -0.03f)),
            (_, false) => new(Side(placeInFan) * 0.2f, Util.rndFloat(-0.2f, 0)),
            (_, true) => new(Side(placeInFan) * 0.07f, Util.rndFloat(-0.04f, -0.01f)),
        };

    private Vector2 OnGround(Paths paths, Vector2 place)
    {
        // Comes before the walkability tests, so that they judge the place already moved by the
        // rays.
        place = OutOfLasers(place);
        if (paths.IsWalkable(place))
            return place;
        // The point found on the way from the feet is tested again, because it may not be walkable
        // either; then the nearest place to the wanted one is taken.
        var last = paths.LastWalkable(_feet, place);
        return paths.IsWalkable(last) ? last : paths.Nearest(place);
    }

    /// <summary>
    /// Each ray gets the position that the one before it returned; a scripted object without a ray
    /// leaves it unchanged, as does having no current map.
    /// </summary>
    private static Vector2 OutOfLasers(Vector2 place) =>
        (Registry.CurrentMap?.Areas ?? [])
            .Where(area => area.Exists)
            .SelectMany(area => area.Get<EnterAreaSetNormal>().eventObjArr)
            .Where(scripted => scripted.Exists)
            .Aggregate(place, (at, scripted) => scripted.Find<Map_15_ray_1>()?.WayOutOf(at) ?? at);

    public void Throw()
    {
        var laid = _item.Object;
        var tweens = laid.World.Tweens;
        laid.Position = Start;
        float aside = Side(_idx) * (Registry.IsFloorNarrow ? 0.08f : 0.25f);
        // With a known end the hop already covers the sideways distance, so the fall goes mostly
        // down. Without one, the fan number gives the sideways step: number 2 goes 0.25 to the
        // right, or 0.08 on a narrow floor.
        var top = End is { } end
            ? new Vector2(end.X, Start.Y + 0.4f)
            : Start + new Vector2(aside, Util.rndFloat(0.4f, 0.7f));
        tweens.Move(laid, top, HopSeconds).Ease(Ease.OutCubic);
        Timeline.Plan(
            FallAfter,
            () =>
            {
                // The thing may have gone during the 0.3 s wait.
                if (!laid.Exists)
                    return;
                // Without an end the depth is measured from the height reached at this moment, not
                // from Start.
                var floor = OnGround(laid.World.Paths, End ?? laid.Position - new Vector2(0, FallDepth));
                tweens.Move(laid, floor, FallSeconds).Ease(Ease.OutBounce);
            }
        );
    }
}

/*
 * Checks how SortLiveUtil decides whether an object takes part in depth sorting and which drawing
 * order it gets. Objects that stand still join Registry.DepthSorted while the player is near, and
 * moving ones get an order from their height on the ground when sortAllLiveObj runs. Zones behind
 * buildings take a figure out of the common list. The same component also enters things that can
 * be hit in Registry.PropsInReach.
 */
using System.Numerics;
using Engine;

namespace EmberWilds.Tests;

public sealed class DepthSortTests : IDisposable
{
    private readonly TestGame _game = new();

    public void Dispose() => _game.Dispose();

    /// <summary>
    /// Makes a hero of whom only the place matters. The object is inactive and serves as its own
    /// feet, the point from which distances are measured.
    /// </summary>
    private void PutPlayerAt(Vector2 feet)
    {
        var player = _game.World.Scenes.Make("player");
        player.Active = false;
        player.Position = feet;
        Registry.Hero = player.Add(new V_Player { Feet = player });
    }

    [Theory]
    [InlineData(7, false, true)]
    [InlineData(7.01f, false, false)]
    [InlineData(11, true, true)]
    [InlineData(11.01f, true, false)]
    public void Buildings_are_sorted_while_the_player_is_near(float distance, bool inCar, bool isSorted)
    {
        // The limits belong to the near side: 7 on foot and 11 in a car still count, and 0.01 more
        // does not.
        PutPlayerAt(feet: default);
        Registry.IsDriving = inCar;
        var house = _game.World.Scenes.Make("house").Add(new SortLiveUtil());
        house.Position = new(distance, 0);
        house.checkInOrder();
        Assert.Equal(isSorted, Registry.DepthSorted.Contains(house));
    }

    [Fact]
    public void Actors_are_sorted_between_walls_in_every_frame_without_allocating_memory()
    {
        int wall = GroundLine.OrderAt(y: 3); // what stands 0.001 lower is drawn one order further in front
        var root = new V_GameingMainService();
        SortLiveUtil walker = Actor(),
            hidden = Actor(),
            parked = Actor();
        // Two ways to be left out: a hidden actor keeps order 0 although it stands where the
        // walker does, and an inactive one is not in the sorting at all.
        hidden.isInAroundHide = true;
        parked.Object.Active = false;

        // 0.05 above the wall's line is 50 orders behind it. The range below allows for rounding
        // by one.
        walker.Position = hidden.Position = new(0, 3.05f);
        root.sortAllLiveObj();
        Assert.InRange(walker.Picture!.Order, wall - 51, wall - 1);
        Assert.Equal((0, false), (hidden.Picture!.Order, parked.isInSort));

        walker.Position = new(0, 2.95f);
        // The first sorting above has already paid for anything that is allocated once. Nothing
        // that allocates may be put between this line and the comparison, or the test blames the
        // sorting for it.
        long before = GC.GetAllocatedBytesForCurrentThread();
        root.sortAllLiveObj();
        Assert.Equal(before, GC.GetAllocatedBytesForCurrentThread());
        Assert.True(walker.Picture.Order > wall);

        SortLiveUtil Actor()
        {
            var actor = _game.World.Scenes.Make("actor");
            actor.Add(new Figure { Kind = "normal" });
            return actor.Add(new SortLiveUtil { StandsStill = false });
        }
    }

    [Fact]
    public void A_building_keeps_checking_whether_the_player_is_near()
    {
        // The player starts out of reach, so the house stays out of the list. After he moves next
        // to it, the house must notice by itself, without a call from the test.
        PutPlayerAt(new(100, 0));
        var house = _game.World.Scenes.Make("house").Add(new SortLiveUtil());
        _game.World.Frame(Clock.StepSeconds);
        Assert.Empty(Registry.DepthSorted);
        Registry.Hero.Position = default;
        for (int i = 0; i < 60; i++) // once a second the building checks whether the player is near
            _game.World.Frame(Clock.StepSeconds);
        Assert.Equal([house], Registry.DepthSorted);
    }

    [Fact]
    public void A_figure_behind_several_buildings_is_sorted_behind_the_furthest_one()
    {
        var live = _game.World.Scenes.Make("dog").Add(new SortLiveUtil { StandsStill = false });
        SceneObject far = Zone(order: 100),
            near = Zone(order: 300);
        // Takes the dog out of the sorting first, so that its presence in the list later can come
        // only from addMyToAllList.
        live.StopBeingSorted();
        live.addNewBack(near);
        live.addNewBack(far);
        // Entering the same zone twice counts once: a single removeOneBack is enough to leave it.
        live.addNewBack(far);
        // The furthest building is the one with the lowest order, so 100 wins over 300. The last
        // zone has order 0 but was never entered and therefore does not compete.
        Assert.Equal(
            (SortLiveUtil.BehindThis, SortLiveUtil.BehindAnother, SortLiveUtil.NotInZone),
            (live.isMinBack(far), live.isMinBack(near), live.isMinBack(Zone(order: 0)))
        );

        // A figure that is still in a zone is refused by the common list. It gets in once both
        // zones are left.
        live.addMyToAllList();
        Assert.Empty(Registry.DepthSorted);
        live.removeOneBack(far);
        live.removeOneBack(near);
        live.addMyToAllList();
        Assert.Equal([live], Registry.DepthSorted);

        // Returns the child zone, while the order is on the building's sprite, so the comparison
        // has to look at the zone's parent.
        SceneObject Zone(int order)
        {
            var building = _game.World.Scenes.Make("building");
            building.Add(new Sprite { Order = order, Layer = "live_idx" });
            return new SceneObject(_game.World, "back", building);
        }
    }

    [Theory]
    [InlineData(Destroy_All_Pb.woodBox, false, true)]
    [InlineData(Destroy_All_Pb.woodBox, true, false)]
    [InlineData(Destroy_All_Pb.boomCar, false, false)]
    public void Only_what_can_be_hit_is_a_target(Destroy_All_Pb kind, bool isDead, bool isTarget)
    {
        var o = _game.World.Scenes.Make("thing");
        o.Active = false;
        var live = o.Add(
            new SortLiveUtil
            {
                elem_type = SortLiveUtil.Breakable,
                vDestroy = o.Add(new V_Destroy { Kind = kind, isDead = isDead }),
            }
        );
        live.addToTarget();
        // The second call must not enter the thing twice. The list may still be null if nothing
        // was ever added, hence the fallback values below.
        live.addToTarget();
        Assert.Equal(isTarget ? 1 : 0, Registry.PropsInReach?.Count ?? 0);
        live.StopBeingTarget();
        Assert.Empty(Registry.PropsInReach ?? []);
    }
}

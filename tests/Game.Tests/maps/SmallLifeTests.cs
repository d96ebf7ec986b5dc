/*
 * Checks the small things that enliven the maps: props that fall over, animals, searchlights,
 * fireworks and rain. Apart from the table of falls, which asks Topple directly, each test starts
 * a session on the map that holds its object, finds the object below Map and lets game time pass.
 * Many tests note a position or a counter first and compare it afterwards, so the order of reading
 * and running matters.
 */
using System.Numerics;
using EmberWilds.Rehearsal;
using Engine;

namespace EmberWilds.Tests;

public sealed class SmallLifeTests
{
    private static SceneObject Map => Registry.CurrentMap.Object;

    /// <summary>
    /// The side of the push doesn't settle the direction by itself: with isPushedFromRight false,
    /// the bucket turns by -120 and chair_4 by 118. A floor height of null differs from 0, as the
    /// music room and the anvil show.
    /// </summary>
    [Theory]
    // Topple finds the rule for a prop by a part of the prop's name
    [InlineData("little1_bucket_2", false, -120, 0.13f)]
    [InlineData("little7_trolley", true, 115, 0.46f)]
    [InlineData("chair_4", false, 118, 0.28f)]
    [InlineData("china_chair_2", true, -120, 0.4f)]
    [InlineData("music_room_2", false, -118, null)]
    [InlineData("anvil", true, 0, 0f)]
    public void The_name_of_a_prop_decides_how_it_falls(
        string name,
        bool isPushedFromRight,
        float degrees,
        float? floorLineHeight
    )
    {
        var fall = Topple.Of(name, isPushedFromRight);
        Assert.Equal((degrees, floorLineHeight), (fall.Degrees, fall.FloorHeight));
    }

    [Fact]
    public void In_the_dispatch_room_the_hero_finds_a_diary_and_knocks_over_a_chair()
    {
        using var session = new Session(Account.Camp with { Map = MapId.DispatchRoom });
        var walker = new TestPlayer(session) { WalksOn = false };
        // Book and crow are looked up before the walk, so that the test still holds them once the
        // book is inactive and the crow is gone.
        var (book, crow) = (Map.FindBelow<M_In_hide>()!.hideArr[0], Map.FindBelow<M_dead_body_wuya>()!);
        walker.WalkTo(book.Position, until: () => !book.Active);
        walker.PlayFor(6);
        Assert.True(!book.Active && SaveUtil.IsFacilityOpen(System_Name_All.diary));

        var chair = Map.AllBelow<M_little_1>().First();
        // The counter is a running total, so it is read before the hero touches the chair.
        int knockedOver = Registry.TotalPropsKnockedOver;
        walker.WalkTo(chair.Position);
        session.Run(1);
        const float degreesOfFallenChair = 118;
        // The sign depends on the side from which the hero comes, so 118 and -118 both pass.
        Assert.Equal(degreesOfFallenChair, Math.Abs(chair.Object.LocalAngle), 0.5f);
        Assert.True(Registry.TotalPropsKnockedOver > knockedOver);

        walker.WalkTo(crow.Position, until: () => crow.isFly);
        session.Run(3);
        Assert.False(crow.Exists);
    }

    [Fact]
    public void A_rubbish_bag_that_the_hero_knocks_over_bursts_and_drops_loot()
    {
        using var session = new Session(Account.Mid with { Map = MapId.Chinatown });
        var bag = Map.AllBelow<M_little_1>().First(thing => thing.isRubbish);
        // The hero is set down right on the bag instead of walking there, so nothing else on the
        // way can be knocked over first.
        Registry.Hero.setPlayerPos(bag.Position, WhoComesAlong.Nobody);
        session.Run(0.5f);
        Assert.Equal((false, 1), (bag.Object.Active, bag.rubbish2!.Get<Sprite>().Tint.A));
        Assert.NotNull(bag.dropSerObj);
    }

    [Fact]
    public void The_girl_of_the_shelter_walks_her_pet()
    {
        using var session = new Session(Account.Mid);
        // The search for girl and pet stays below the one area that belongs to the girl. Single
        // fails if there are none or several such areas.
        var area = Map.AllBelow<WormAreaMain>().Single(area => area.worm1 == Worm_All_Pb.worm_girl).Object;
        var (girl, pet) = (area.FindBelow<V_Worm>()!, area.FindBelow<V_Pet>()!);
        var start = pet.Position;
        // The pet must first get more than 2 away from its start. Without this, a pair that stands
        // still would pass the check of the distance.
        session.RunUntil(() => Vector2.Distance(pet.Position, start) > 2);
        Assert.True(Vector2.Distance(pet.Position, girl.Position) < 3);
    }

    [Fact]
    public void The_beam_of_a_searchlight_follows_its_spot_of_light()
    {
        using var session = new Session(Account.Late with { Map = MapId.Prison });
        var light = Map.FindBelow<Searchlight>()!;
        var before = light.spot!.Position;
        session.Run(2);
        // Shows that the spot moves at all, since a beam that rests on a resting spot would prove
        // nothing.
        Assert.True(Vector2.Distance(before, light.spot.Position) > 0.5f);
        // The picture of the searchlight's beam is 1000 drawing units long
        var end = Vector2.Transform(new Vector2(1000 / Units.PerWorldUnit, 0), light.beam!.ToWorld);
        // ToWorld carries the tip of the beam from the picture's own x axis into the world, so a
        // wrong angle, length or place would each show up here.
        Assert.True(Vector2.Distance(end, light.spot.Position) < 0.01f);
    }

    [Theory]
    [InlineData(30)]
    [InlineData(50)]
    public void A_searchlight_moves_equally_fast_at_every_frame_rate(float framesASecond)
    {
        using var session = new Session(
            new SessionSetup
            {
                Account = Account.Late with { Map = MapId.Prison },
                FramesASecond = framesASecond,
            }
        );
        var light = Map.FindBelow<Searchlight>()!;
        var before = light.spot!.LocalPosition;
        // After light.seconds the spot must be back within 0.1 of its start, at 30 frames a second
        // as at 50. Movement counted by frames would miss it at one of the two rates.
        session.Run(light.seconds);
        Assert.True(Vector2.Distance(before, light.spot.LocalPosition) < 0.1f);
        // With the clock's scale at 0 the session runs on but the spot must stay exactly where it
        // is, hence no tolerance below.
        session.World.Clock.Scale = 0;
        before = light.spot.LocalPosition;
        session.Run(1);
        Assert.Equal(before, light.spot.LocalPosition);
    }

    [Fact]
    public void A_hen_turns_at_both_ends_of_her_way()
    {
        using var session = new Session(Account.Camp);
        var hen = Map.FindBelow<ShipAnim>()!;
        // The far end is awaited first, so the "idle" awaited afterwards is one that follows the
        // turn there and not the state at the start.
        session.RunUntil(() => hen.animator!.State == "idle_back");
        Assert.Equal(hen.tarX, hen.Position.X, 0.1f);
        session.RunUntil(() => hen.animator!.State == "idle");
        Assert.Equal(hen.initPos.X, hen.Position.X, 0.1f);
    }

    [Fact]
    public void Fireworks_rise_only_in_colours_that_the_player_has_earned()
    {
        using var session = new Session(Account.Mid);
        var sky = Map.FindBelow<Map_Fire_Works>()!.Object;
        // No colour has been earned yet, so the sky must stay empty for these 11 seconds. Green is
        // then unlocked in the running game, without a restart.
        session.Run(11);
        Assert.Empty(sky.Children);
        session.Player.NewYearEvent.isGreenFireWorksOpen = true;
        session.RunUntil(() => sky.Children.Count > 0);
        var rocket = sky.FindBelow<Effect>()!;
        Assert.Equal("firework_green", rocket.Name);
        // The rocket found above is kept, so the wait is for this one to burn out, whatever rises
        // after it.
        session.RunUntil(() => !rocket.IsSwitchedOn, mostSeconds: 4);
    }

    [Fact]
    public void The_rain_at_the_bus_stop_ends_when_the_hero_enters_a_dry_zone()
    {
        using var session = new Session(Account.Camp with { Map = MapId.BusStop });
        var rain = Registry.MainScene!.mainCamera.Child("rain_2")!;
        session.RunUntil(() => rain.Active);
        // The dry zone is laid around the hero where he stands, so the rain's end can't come from
        // a change of place.
        var dry = new SceneObject(session.World, "dry", Map) { Position = Registry.Hero.Position };
        dry.Add(new M_Hide_Fog());
        dry.Add(new Collider { Layer = "zone", Size = Vector2.One });
        session.RunUntil(() => !rain.Active, mostSeconds: 1);
        new TestPlayer(session).PlayUntil(() => session.Player.getCurMapId() == MapId.BrokenBridge);
    }
}

/*
 * Plays the two resource maps, the lumber camp and the mine, in a simulated game and checks their
 * goods, talk points and signs. In builds the session for these maps: it backdates the last
 * visits, enters the map and waits until the goods lie there. After that the tests read the
 * running game through Registry, and a TestPlayer steers the hero. The guardian's test starts on
 * the forest slope instead and sets up its own session.
 */
using EmberWilds.Rehearsal;
using Engine;
using static EmberWilds.System_Name_All;

namespace EmberWilds.Tests;

public sealed class ResourceHubTests
{
    private static SceneObject Map => Registry.CurrentMap.Object;

    private static Session In(int map, Studio? studio = null)
    {
        var session = new Session(
            new SessionSetup
            {
                Account = Account.Mid,
                Level = 45,
                Studio = studio,
            }
        );
        // Both visits are backdated before the map is entered, so that the machine's year of work
        // is there to be laid out on arrival.
        SaveUtil.SaveLastLumberVisit(session.Server.Now.AddYears(-1));
        SaveUtil.SaveLastMineVisit(session.Server.Now.AddYears(-1));
        Registry.Hud.goToMap(map, Player_in_area_id.area0);
        session.RunUntil(() => Entrance.HasArrived && Registry.InControl != Guide.Scene);
        // The goods may appear after the hero has arrived, hence a second wait. A map with 20
        // things or fewer would never meet it.
        session.RunUntil(() => Goods.Count > 20);
        return session;
    }

    /// <summary>
    /// Searches the scene anew at each read. A list taken earlier keeps things that have been
    /// collected since, while a new read leaves out those that are switched off.
    /// </summary>
    private static List<V_Collect> Goods =>
        [
            .. Map.AllBelow<V_Collect>()
                .Where(goods => goods.IsSwitchedOn && goods.Object.Name.StartsWith(V_Collect.StaysPutMark)),
        ];

    /// <param name="most">The number of things that lie on the map before the hero takes any.</param>
    [Theory]
    [InlineData(MapId.LumberCamp, 56)]
    [InlineData(MapId.MineEntrance, 47)]
    public void All_that_the_machine_has_made_can_be_fetched_and_the_road_leads_home(int map, int most)
    {
        using var session = In(map);
        var walker = new TestPlayer(session);
        Assert.InRange(Goods.Count, most - 2, most);
        // Goes to the nearest thing as seen from where the hero stands now, so the order is worked
        // out again on each pass. MinBy gives null for an empty list, which ends the loop.
        for (
            var left = Goods;
            left.MinBy(goods => Util.DistanceToPlayer(goods.Position)) is { } next;
            left.Remove(next)
        )
        {
            walker.WalkTo(next.Position, until: () => !next.box.Enabled);
            // A thing that still lies there passes if the hero came within 0.3 of it, so this
            // checks the road and not the collecting.
            Assert.True(
                !next.box.Enabled || Util.DistanceToPlayer(next.Position) < 0.3f,
                $"{next.Object.Path} is cut off"
            );
        }
        // Checks the collecting with a fresh count: of 56 things fewer than 28 may be left, and of
        // 47 fewer than 23, since the division drops the half.
        Assert.True(Goods.Count < most / 2);
        walker.WalkTo(
            Map.FindBelow<V_Go_Next_Map>()!.Position,
            until: () => Registry.Player.getCurMapId() != map
        );
        Assert.Equal(MapId.Shelter, Registry.Player.getCurMapId());
    }

    /// <summary>After a year without a visit, the machine is full.</summary>
    [Theory]
    [InlineData(MapId.LumberCamp, ItemKey.Wood, 400)]
    [InlineData(MapId.MineEntrance, "rock", 299)]
    public void A_machine_has_made_what_its_card_promises(int map, string thing, int count)
    {
        using var session = In(map);
        Assert.All(Goods, goods => Assert.StartsWith(thing, goods.itemKey));
        // One thing can stand for several units: the 400 pieces of wood lie in at most 56 things.
        Assert.Equal(count, Goods.Sum(goods => goods.itemCount));
    }

    [Theory]
    [InlineData(MapId.LumberCamp, fa_mu_ji, go_forst)]
    [InlineData(MapId.MineEntrance, kuang_zuan_jing_ji, kuang_dong_1000)]
    public void The_hero_can_walk_to_every_point_and_is_set_down_near_the_machine_and_the_challenge(
        int map,
        System_Name_All machine,
        System_Name_All challenge
    )
    {
        using var session = In(map);
        // The index doubles as the number of the landing point, 0 for the machine and 1 for the
        // challenge, so the order of the array matters.
        foreach (var (number, system) in new[] { machine, challenge }.Index())
        {
            Registry.CurrentMap.goToPoint(number);
            session.Run(0.2f);
            var point = Map.AllBelow<M_Can_Talk>().Single(point => point.Facility == system);
            Assert.InRange(Util.DistanceToPlayer(point.Position), 0, 3.2f);
        }
        var walker = new TestPlayer(session);
        // ToList settles the round before the first step, so points that are switched on or off on
        // the way don't disturb the loop.
        foreach (var point in Map.AllBelow<M_Can_Talk>().Where(point => point.IsSwitchedOn).ToList())
        {
            walker.WalkTo(point.box!.Middle, until: () => Registry.TalkInReach == point);
            // The way to the forest is judged by distance alone, the other points by whether the
            // hero could talk there.
            Assert.True(
                point.Facility == go_forst
                    ? Util.DistanceToPlayer(point.box.Middle) < 0.5f
                    : Registry.TalkInReach == point,
                $"{point.Object.Path} at {point.Position} isn't reached"
            );
            // A window that opened on arrival is closed before the walk to the next point.
            if (OpenWindows.curOpenWinList.Count > 0)
                session.Back();
        }
    }

    [Fact]
    public void Signs_show_the_miners_reward_and_that_the_drill_can_grow()
    {
        using var session = In(MapId.MineEntrance);
        var miner = Map.AllBelow<M_Can_Talk>().Single(point => point.story_id == StoryId.Miner);
        var drill = session.TalkPoint(kuang_zuan_jing_ji);
        (
            Registry.Account.NextMineGiverMilestone,
            Registry.Account.NextMineFloor,
            Registry.Account.DrillLevel
        ) = (
            1,
            1,
            20 // the highest level of the drill until the player has been to deeper floors
        );
        session.Run(2);
        Assert.Equal((false, true, false), Signs());
        // Only the floor changes between the two checks, so it alone must turn all three signs
        // round.
        Registry.Account.NextMineFloor = 100;
        session.Run(2);
        Assert.Equal((true, false, true), Signs());

        (bool MinerCalls, bool MinerTalks, bool DrillCanGrow) Signs() =>
            (miner.WorkOrCallSign!.Active, miner.talk_icon!.Active, drill.CanBeRaisedSign!.Active);
    }

    [Theory]
    [InlineData(1)]
    [InlineData(4)]
    [InlineData(7)]
    public void The_guardian_of_the_north_slope_is_beaten_and_the_way_back_opens(int day)
    {
        using var session = new Session(new SessionSetup { Account = Account.Mid, Level = 45 });
        (Registry.ForestDayInFight, Registry.Account.ForestBossHealth[day - 1]) = (day, 0.00001f);
        // The day and the guardian's health are set before the map is entered. Days count from 1
        // and the array from 0, so day 7 uses index 6.
        Registry.Hud.goToMap(MapId.FirstForest, Player_in_area_id.area0);
        session.RunUntil(() => Entrance.HasArrived && Registry.InControl != Guide.Scene);
        var hero = new TestPlayer(session);
        hero.PlayUntil(() => Registry.Player.getCurMapId() != MapId.FirstForest);
        Assert.Equal(
            (MapId.LumberCamp, 0f),
            (Registry.Player.getCurMapId(), Registry.Account.ForestBossHealth[day - 1])
        );
    }
}

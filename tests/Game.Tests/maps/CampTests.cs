/*
 * Plays the camp in a simulated session and checks what the player finds there: plots that grow
 * and are harvested, facilities, the merchant, the newcomer's opening scene and the followers by
 * the fire. Tests that need a session make their own, mostly with InCamp, act on it through walks,
 * taps, talks and restarts, and read the outcome from the static Registry and from SaveUtil. Time
 * that passes while the game is closed is given to Restart as a span. Objects of the map are
 * looked up afresh after a restart, and WaitForCrops has to come before plots are read.
 */
using System.Numerics;
using EmberWilds.Rehearsal;
using Engine;
using static EmberWilds.System_Name_All;

namespace EmberWilds.Tests;

public sealed class CampTests
{
    private const int Tomatoes = 1,
        Rain = 2;

    /// <summary>A plot holds at most this many units of its crop.</summary>
    private const int MostUnits = 48;

    /// <summary>
    /// Units that tomato plots 4 and 5 hold when the camp is first entered. The harvest test counts
    /// on it twice: plot 4 yields 3, and the untouched plot 5 has 3 + 2 = 5 after two full hours.
    /// </summary>
    private const int FirstUnits = 3;
    /// <summary>
    /// Evaluated at each use, so after a restart it gives the objects of the map that is current
    /// then.
    /// </summary>
    private static SceneObject Map => Registry.CurrentMap.Object;

    /// <summary>
    /// The caller owns the session and has to dispose it, hence the using declarations in the
    /// tests.
    /// </summary>
    private static Session InCamp(int level = 10)
    {
        var session = new Session(new SessionSetup { Account = Account.Camp, Level = level });
        WaitForCrops(session);
        return session;
    }

    /// <summary>
    /// A plot's lastGetTime stays at its default until its time is known, and counts read before
    /// that would mean nothing. All is true for an empty sequence, so on a map without plots the
    /// wait ends at once.
    /// </summary>
    private static void WaitForCrops(Session session) =>
        session.RunUntil(() => Map.AllBelow<camp_one_food>().All(plot => plot.lastGetTime != default));

    /// <summary>
    /// Single throws unless exactly one plot matches, so type and index together must be unique on
    /// the map.
    /// </summary>
    private static camp_one_food Plot(int type, int idx) =>
        Map.AllBelow<camp_one_food>().Single(plot => (plot.food_type, plot.gruop_idx) == (type, idx));

    /// <summary>
    /// Tests compare two of these counts, so goods that the account already has don't matter.
    /// </summary>
    private static int Owned(string key) => Registry.Player.Bag.getItemCount(key);

    [Fact]
    public void A_newcomer_is_led_to_the_way_out()
    {
        using var session = new Session(Account.Camp);
        session.Run(2);
        Assert.False(session.Player.OwnsShelter);
        Assert.Same(session.TalkPoint(camp_exit).Object, WayAhead.LeadsTo);
        Assert.True(Registry.Hud.WayArrow.Active);
    }

    [Fact]
    public void The_hero_can_walk_to_every_point_and_plot()
    {
        using var session = InCamp();
        var walker = new TestPlayer(session);
        // The pattern drops points that are switched off as well as the way out.
        var points = Map.AllBelow<M_Can_Talk>()
            .Where(point => point is { IsSwitchedOn: true, Facility: not camp_exit });
        // Going from left to right spares the walker long ways back and forth across the camp.
        foreach (var point in points.OrderBy(point => point.Position.X).ToList())
        {
            // The walk aims at the middle of the point's box and stops once that point is the one
            // in reach. The assertion repeats the condition, so that a walk that ends otherwise
            // fails with the point's path and position.
            walker.WalkTo(point.box!.Middle, until: () => Registry.TalkInReach == point);
            Assert.True(
                Registry.TalkInReach == point,
                $"{point.Object.Path} at {point.Position} isn't reached"
            );
        }
        // The list is complete before the first walk, which keeps the enumeration apart from the
        // game that runs during the walks.
        foreach (var plot in Map.AllBelow<camp_one_food>().ToList())
        {
            walker.WalkTo(plot.Object.Get<Collider>().Middle, until: () => plot.isInArea);
            Assert.True(
                plot.isInArea && Registry.Hud.SearchKey.Active,
                $"{plot.Object.Path} can't be harvested"
            );
        }
    }

    [Fact]
    public void A_hero_who_is_led_to_a_facility_of_the_camp_stands_in_front_of_it()
    {
        // The position in this array is the number that goToPoint takes, so the order matters: 0
        // is Mi_Jing and 7 is camp_exit. The null at 5 marks the point that is found by its
        // story_id instead of its facility.
        System_Name_All?[] byNumber =
        [
            Mi_Jing,
            Ji_Xian,
            one_key_get_food,
            login_reward,
            tv_ad,
            null,
            trip_shop,
            camp_exit,
        ];
        using var session = InCamp();
        foreach (var (number, system) in byNumber.Index())
        {
            // Single also proves that no two points of the camp share a facility or the farmer's
            // story.
            var point = Map.AllBelow<M_Can_Talk>()
                .Single(point =>
                    system == null ? point.story_id == StoryId.PostFarmer : point.Facility == system
                );
            Registry.CurrentMap.goToPoint(number);
            session.Run(0.2f);
            Assert.True(
                Util.DistanceToPlayer(point.Position) < 1.5f,
                $"landing {number} is far from {point.Object}"
            );
            Assert.False(Registry.Hud.IsAsideForWindow);
            // Reads as "if this is one_key_get_food, the talk key must be active"; for the other
            // landings the first half is true and the key isn't looked at.
            Assert.True(system != one_key_get_food || Registry.Hud.TalkKey.Active, "no key harvests");
        }
    }

    [Fact]
    public void A_harvested_plot_grows_again_while_the_game_is_closed()
    {
        using var session = InCamp();
        var walker = new TestPlayer(session);
        var (plot, before) = (Plot(Tomatoes, idx: 4), Owned(ItemKey.Tomato));
        walker.WalkTo(plot.Position);
        // Harvesting goes through the key on the screen, as a player would do it, and the three
        // seconds that follow let it finish.
        session.Tap(Registry.Hud.SearchKey);
        session.Run(3);
        Assert.Equal(
            (FirstUnits, false, true),
            // The last value tells whether the plot is drawn as freshly sown
            (Owned(ItemKey.Tomato) - before, Registry.Hud.SearchKey.Active, plot.full_img_1!.Active)
        );

        // Steps 0.9 out of the plot and back in, because the toast about the remaining time is
        // expected on entering. The first hour has just begun, so the pattern looks for 59 in the
        // text.
        walker.WalkTo(plot.Position - new Vector2(0, 0.9f));
        walker.WalkTo(plot.Position);
        Assert.Matches("^生长中 .*59.*后可收获$", Registry.Hud.ToastText.Text);

        // Two and a half hours make two whole units, as the half hour doesn't count yet. Plot 4
        // starts from 0 and holds 2, plot 5 goes from 3 to 5, and the bag still has the 3
        // harvested units.
        session.Restart(away: TimeSpan.FromHours(2.5));
        WaitForCrops(session);
        Assert.Equal(
            (FirstUnits, 2, FirstUnits + 2),
            (
                Owned(ItemKey.Tomato) - before,
                Plot(Tomatoes, idx: 4).food_count,
                Plot(Tomatoes, idx: 5).food_count
            )
        );
    }

    [Fact]
    public void A_player_who_quits_right_after_winning_the_mine_pit_still_gets_his_shelter()
    {
        using var session = InCamp();
        Assert.False(Registry.Player.OwnsShelter);
        // Sets the map directly, without a journey, so that the win is recorded while the mine pit
        // is the player's current map.
        Registry.Player.setCurMapId(MapId.MinePit);
        ChapterWin.Record(now: 0);
        // No game time runs between the win and the restart, so the shelter can't depend on
        // anything that would have happened in the frames after the win.
        session.Restart();
        Assert.Equal((MapId.Shelter, true), (Registry.Player.getCurMapId(), Registry.Player.OwnsShelter));
        Assert.True(
            Registry.Hud.FeatureDirectoryKey.Active && Registry.Hud.NewServerWindow.btnDay7Btn.Active,
            "the shelter's keys are missing"
        );

        // Overwrites a single record and restarts, to show that owning the shelter doesn't hang on
        // what that record held.
        SaveUtil.WriteRecord("is_open_sys_set", "");
        session.Restart();
        Assert.True(Registry.Player.OwnsShelter);
    }

    [Fact]
    public void A_plot_whose_time_was_lost_from_the_save_becomes_ripe_once()
    {
        using var session = InCamp();
        // The text "x" can't be read as times, so the plots lose theirs while the session is
        // running.
        SaveUtil.WriteRecord("camp_food_info", "x");
        session.Run(3);
        // Plot 4 is emptied and must stay at 0 for the next three seconds, while plot 5, which
        // nobody touched, is full with 48. If the lost time made plots ripe again and again, plot
        // 4 would be full as well.
        Plot(Tomatoes, idx: 4).oprateNow();
        session.Run(3);
        Assert.Equal((0, MostUnits), (Plot(Tomatoes, idx: 4).food_count, Plot(Tomatoes, idx: 5).food_count));
    }

    [Fact]
    public void A_plot_grows_on_when_a_clock_that_was_ahead_is_set_right()
    {
        using var session = InCamp();
        // The clock is 60 days ahead when the plot is harvested, so its time lies far in the
        // future once the negative span sets the clock back. The plot has to start anew from the
        // corrected clock: 2.5 hours later it holds 2 units instead of waiting 60 days.
        session.Restart(away: TimeSpan.FromDays(60));
        WaitForCrops(session);
        Plot(Rain, idx: 1).oprateNow();
        session.Restart(away: TimeSpan.FromDays(-60));
        session.Restart(away: TimeSpan.FromHours(2.5));
        WaitForCrops(session);
        Assert.Equal(2, Plot(Rain, idx: 1).food_count);
    }

    [Fact]
    public void One_button_harvests_all_plots()
    {
        string[] goods = [ItemKey.Tomato, ItemKey.RainWater, ItemKey.AppleJuice, ItemKey.Wood];
        using var session = InCamp(level: 20);
        // At a unit an hour, 60 hours are more than the 48 that a plot holds, so the expected
        // numbers are whole plots: 11 of tomatoes make 528 units.
        session.Restart(away: TimeSpan.FromHours(60));
        WaitForCrops(session);
        int[] before = [.. goods.Select(Owned)];
        session.Talk(System_Name_All.one_key_get_food);
        // The second talk finds nothing left and answers with a toast that there is nothing to
        // harvest.
        session.Talk(System_Name_All.one_key_get_food);
        Assert.Equal("暂未有可被收获的物资", Registry.Hud.ToastText.Text);
        // The goods are counted after a restart, so they must have reached the save. The expected
        // amounts follow the order of the array goods.
        session.Restart();
        // A unit of wood gives two pieces
        Assert.Equal(
            [11 * MostUnits, 3 * MostUnits, 4 * MostUnits, 4 * 2 * MostUnits],
            goods.Select((key, i) => Owned(key) - before[i])
        );
    }

    /// <summary>
    /// Minutes late and minutes to wait: at 30 the first hour has 30 left. At 90 that hour is over,
    /// so a period of two hours is added: 60 + 120 - 90 = 90. The method itself works in seconds,
    /// hence the factors of 60.
    /// </summary>
    [Theory]
    [InlineData(0, 60)]
    [InlineData(30, 60 - 30)]
    [InlineData(90, 60 + 120 - 90)]
    public void The_merchant_comes_an_hour_after_a_missed_visit_and_then_every_two_hours(
        int minutesLate,
        int minutesToNext
    ) => Assert.Equal(minutesToNext * 60, Map_998_trip_shop.SecondsToNext(minutesLate * 60));

    [Fact]
    public void The_merchant_comes_back_while_the_player_waits()
    {
        using var session = InCamp();
        Assert.True(Registry.IsMerchantHere);
        Assert.NotEmpty(Registry.Account.MerchantShop.curTripShopList);
        MyHttpUtil.getNotice(Hub.Here!.HearNotice, errorCallback: null); // the guild's hall sends this request, too; the merchant must stay
        session.Run(2);
        Assert.True(Registry.IsMerchantHere);

        // One minute short of two hours, so the merchant is still away and the talk gives only a
        // toast. The 62 seconds that run afterwards carry the clock past the full two hours while
        // the game is open.
        session.Restart(away: TimeSpan.FromMinutes(119));
        WaitForCrops(session);
        session.Talk(System_Name_All.trip_shop);
        Assert.StartsWith("游荡商人似乎离开了（预计", Registry.Hud.ToastText.Text);
        session.Run(62);
        Assert.True(Registry.IsMerchantHere);
        // The saved time is text and is parsed before the comparison. Having just arrived, the
        // merchant must have nearly a full hour ahead of him.
        Assert.InRange(
            (ClacUtil.strToTime(SaveUtil.getTripShopTime()) - Registry.ServerNow).TotalMinutes,
            59,
            60
        );

        session.Talk(System_Name_All.trip_shop);
        Assert.True(Registry.ShelterWindows.MerchantWindow.Active);
        // The hour runs out while the window is open. The server's time is then requested, and the
        // window must close without a tap within three seconds.
        session.Skip(TimeSpan.FromHours(1));
        MyHttpUtil.getServerTime();
        session.Run(3);
        Assert.False(Registry.ShelterWindows.MerchantWindow.Active);
    }

    [Fact]
    public void A_newcomer_sees_the_whole_camp_and_then_stands_by_the_fire()
    {
        // An account without any systems counts as a newcomer, for whom the scene that shows the
        // camp is played.
        using var session = new Session(Account.Camp with { Systems = [] });
        var view = Map.FindBelow<M_Camera_View>()!;
        // Holding a movement key must not break off the scene: control stays with Guide.Scene and
        // the window keys stay invisible.
        session.Press(Key.D, seconds: 1.5f);
        Assert.Equal((Guide.Scene, 0f), (Registry.InControl, Registry.Hud.WindowKeys.Get<Widget>().Alpha));
        session.RunUntil(() => Registry.InControl != Guide.Scene);
        Assert.True(Util.DistanceToPlayer(view.goToPos!.Position) < 0.5f && session.World.Camera.Follows);
    }

    [Fact]
    public void A_follower_who_is_replaced_by_another_waits_by_the_fire()
    {
        using var session = new Session(
            new SessionSetup
            {
                Account = Account.Camp,
                Prepare = _ =>
                {
                    SaveUtil.LoadFollowerKey(); // creates the record to which followers are added
                    SaveUtil.saveNewFollowerFight("Cowboy");
                    SaveUtil.saveNewFollowerFight("Farmer");
                    SaveUtil.saveNewFollowerFight("Girl_Hunter");
                    // Two of the three followers are taken along, which leaves Cowboy as the one
                    // who idles by the fire. Single below relies on there being just one active
                    // idler.
                    SaveUtil.SaveFollowerKey("Farmer");
                    SaveUtil.SaveSecondFollowerKey("Girl_Hunter");
                },
            }
        );
        var idlers = Map.FindBelow<Map_998_ShowFollowerFight>()!.all_follower_fight_arr;
        session.Talk(idlers.Single(idler => idler.Active).Get<M_Can_Talk>());
        // The talk is played until Cowboy has taken the first place. Farmer held it before, so he
        // must now be the idler.
        new TestPlayer(session) { WalksOn = false }.PlayUntil(() => SaveUtil.LoadFollowerKey() == "Cowboy");
        Assert.Equal("Farmer", idlers.Single(idler => idler.Active).Name);
    }
}

/*
 * Follows the first research of a column from its start to its end and disturbs the way with late,
 * missing or early clock readings. Begin brings a session to the point where the research can be
 * started; a tap on science_up_btn then requests the server's time, and the work starts with the
 * answer. Two clocks matter: session.Server.Now is the server's, while Registry.ServerNow is the
 * game's own idea of it, and the game's clock alone must not finish anything. Cases that skip time
 * therefore call MyHttpUtil.getServerTime or restart, so that the game learns the new time.
 */
using EmberWilds.Rehearsal;

namespace EmberWilds.Tests;

public sealed class ResearchTests
{
    private const string ServerTime = "game.getServerTime";
    /// <summary>
    /// Reads the registry at each use, so after a restart it yields the object of the newly loaded
    /// player and not a stale one.
    /// </summary>
    private static ScienceObj First => Registry.Player.Research.Columns["col0"][0];

    /// <summary>
    /// 3601 seconds less a tenth are 3240.9 and become 3240. A share above 1 gives 0 and not a
    /// negative time.
    /// </summary>
    [Theory]
    [InlineData(3601, 0.1f, 3240)]
    [InlineData(3600, 0.1f, 3240)]
    [InlineData(3600, 0, 3600)]
    [InlineData(3600, 1.2f, 0)]
    public void A_shortened_building_time_is_rounded_down(int seconds, float share, int left) =>
        Assert.Equal(left, WorksLook.Shortened(seconds, share));

    [Fact]
    public void A_finished_research_opens_the_next_row()
    {
        using var session = Begin();
        var below = session.Player.Research.Columns["col0"][1];
        var needs = ResearchRules.MaterialsFor(First).Needs;
        // The expected rest is worked out now, while nothing has been spent; evaluated later, the
        // query would see the reduced stock.
        int[] left = [.. needs.Select(need => Purse.Held(need.Key) - need.Amount)];
        float attack = session.Player.AttackShareAdded;
        Assert.Equal(ResearchState.Locked, below.scienceItemJs!.State);

        session.Server.HoldBack(ServerTime);
        session.Tap("science_up_btn");
        below.scienceItemJs.Choose(); // the reply must not start this research
        session.Server.Resume();
        session.RunUntil(() => Registry.ShelterWindows.IsResearchRunning);
        Assert.Equal(left, needs.Select(need => Purse.Held(need.Key)));

        session.Restart();
        Assert.Equal(ResearchState.Running, First.scienceItemJs!.State);
        // Staying away for the full duration puts the end into the past, so the research finishes
        // soon after the game is back.
        session.Restart(away: TimeSpan.FromSeconds(ResearchRules.Seconds(First)));
        session.RunUntil(() => !Registry.ShelterWindows.IsResearchRunning);
        Assert.Equal(attack + First.Record.value1, session.Player.AttackShareAdded, 4);
        // The column is read again through the player, because the variable below still refers to
        // an object from before the restarts.
        Assert.NotEqual(ResearchState.Locked, session.Player.Research.Columns["col0"][1].scienceItemJs!.State);
        session.Restart();
        Assert.Equal(
            (ResearchRules.OpeningLevel, false),
            (First.curLevel, Registry.ShelterWindows.IsResearchRunning)
        );
    }

    [Fact]
    public void Only_the_servers_clock_ends_a_research()
    {
        using var session = Begin();
        session.Tap("science_up_btn");
        session.RunUntil(() => Registry.ShelterWindows.IsResearchRunning);
        var end = Registry.ShelterWindows.ResearchEnd;

        // Sets only the game's clock to the end while the server's stays behind. The game has to
        // ask the server, learns that it is too early and moves the end by ServerJob.Postponement
        // instead of granting the level.
        Registry.ServerNow = end;
        session.RunUntil(() => Registry.ShelterWindows.ResearchEnd != end);
        Assert.Equal(
            (true, end + ServerJob.Postponement),
            (Registry.ShelterWindows.IsResearchRunning, Registry.ShelterWindows.ResearchEnd)
        );

        // The skip stops 160 seconds before the first end, which is 160 seconds plus the
        // postponement before the present one.
        session.Skip(end - session.Server.Now - TimeSpan.FromSeconds(160)); // the player can end the last 180 seconds without paying
        MyHttpUtil.getServerTime();
        session.RunUntil(() => Registry.ShelterWindows.science_spped_up_btn_guide_shine.Active);
        session.Tap("science_spped_up_btn");
        // With more than two minutes left, an end within five seconds can come from the tap alone
        // and not from the clock.
        session.RunUntil(() => First.curLevel == ResearchRules.OpeningLevel, mostSeconds: 5);
    }

    [Fact]
    public void An_unknown_research_in_the_save_does_not_block_the_others()
    {
        using var session = Begin();
        // No research has this key, and its end is due at once. Loading such an entry must leave
        // the column free instead of counting as work in progress.
        SaveUtil.saveWorkScience("sclence", session.Server.Now);
        session.Restart();
        Assert.False(Registry.ShelterWindows.IsResearchRunning);
    }

    [Fact]
    public void A_ticket_shortens_a_research_by_three_hours()
    {
        using var session = Begin();
        session.Player.Bag.Gain(new(ItemKey.AdvertTicket, 1), PlayerItemListObj.NotInServerLog, isTold: false);
        session.Tap("science_up_btn");
        session.RunUntil(() => Registry.ShelterWindows.IsResearchRunning);
        var (end, tries) = (Registry.ShelterWindows.ResearchEnd, Registry.Account.ResearchAdvertsLeft);

        session.Tap("science_ad_speed_up_btn");
        session.Tap("chooseBtn1");
        // The new end is compared exactly: three hours come off the old end, not off the present
        // moment, and one of the tries is used up.
        Assert.Equal(
            (end.AddHours(-3), tries - 1),
            (Registry.ShelterWindows.ResearchEnd, Registry.Account.ResearchAdvertsLeft)
        );
    }

    [Fact]
    public void The_end_of_a_research_withdraws_the_offer_to_spend_a_ticket_on_it()
    {
        using var session = Begin();
        session.Tap("science_up_btn");
        session.RunUntil(() => Registry.ShelterWindows.IsResearchRunning);
        session.Tap("science_ad_speed_up_btn");
        Assert.True(session.IsShown("chooseBtn1"));

        // The offer is still open when the research ends, so a yes would spend a ticket on
        // finished work. The offer must vanish while the research window stays, as the HUD still
        // standing aside shows.
        session.Skip(Registry.ShelterWindows.ResearchEnd - session.Server.Now);
        MyHttpUtil.getServerTime();
        session.RunUntil(() => !Registry.ShelterWindows.IsResearchRunning);
        Assert.Equal((false, true), (session.IsShown("chooseBtn1"), Registry.Hud.IsAsideForWindow));
    }

    [Fact]
    public void Without_an_answer_from_the_server_no_research_begins_or_ends_and_nothing_is_spent()
    {
        using var session = Begin();
        var material = ResearchRules.MaterialsFor(First).Needs[0];
        var (held, level) = (Purse.Held(material.Key), First.curLevel);
        // A refused request must leave both the stock and the state untouched, so the materials
        // may be taken only after the answer.
        session.Server.Refuse(ServerTime);
        session.Tap("science_up_btn");
        session.Run(4);
        Assert.Equal((false, held), (Registry.ShelterWindows.IsResearchRunning, Purse.Held(material.Key)));

        session.Server.Resume();
        session.Tap("science_up_btn");
        session.RunUntil(() => Registry.ShelterWindows.IsResearchRunning);
        session.Server.Refuse(ServerTime);
        session.Skip(Registry.ShelterWindows.ResearchEnd - session.Server.Now);
        // By the game's clock the research is over, but the server does not confirm it. In this
        // state the level must not rise, and the advert key must offer nothing.
        Registry.ServerNow = session.Server.Now;
        session.Run(7); // the game waits three seconds between two requests
        session.Tap("science_ad_speed_up_btn");
        Assert.Equal((level, false), (First.curLevel, session.IsShown("chooseBtn1")));

        session.Server.Resume();
        session.Run(7);
        // The amount is missing once, although the start was tapped twice: the refused attempt
        // cost nothing.
        Assert.Equal((level + 1, held - material.Amount), (First.curLevel, Purse.Held(material.Key)));
    }

    private static Session Begin()
    {
        // The way's own setup has to create the session before its steps are walked. The caller
        // owns the session and disposes it.
        var way = Ways.Find("science.ready")!;
        var session = new Session(way.Setup);
        way.Walk(session);
        return session;
    }
}

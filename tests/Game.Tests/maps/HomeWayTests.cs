/*
 * Checks where the arrow at home points, depending on level, shelter and difficulty, and how it
 * moves on once the player has looked at what has opened. Home builds a settled account with the
 * wanted state and lets the game run briefly, so that the arrow has chosen its goal.
 */
using EmberWilds.Rehearsal;
using static EmberWilds.System_Name_All;

namespace EmberWilds.Tests;

public sealed class HomeWayTests
{
    /// <summary>
    /// At shelter level 1 the base comes first for both levels. At shelter level 2, level 12 is led
    /// to the chapters but level 14 to active_quest. In the last row no facility is expected.
    /// </summary>
    [Theory]
    [InlineData(12, 1, Difficulty.Normal, baseCiryInfo)]
    [InlineData(14, 1, Difficulty.Normal, baseCiryInfo)]
    [InlineData(12, 2, Difficulty.Normal, chapter_select)]
    [InlineData(14, 2, Difficulty.Normal, active_quest)]
    [InlineData(40, 9, Difficulty.Hard, null)]
    public void The_arrow_at_home_leads_to_what_the_player_can_do_next(
        int level,
        int shelterLevel,
        int difficulty,
        System_Name_All? expected
    )
    {
        using var session = Home(level, shelterLevel, difficulty);
        Assert.Equal(expected, WayAhead.LeadsTo?.Find<M_Can_Talk>()?.Facility);
    }

    [Fact]
    public void Once_the_player_has_seen_what_has_opened_the_arrow_leads_on_to_the_next_chapter()
    {
        using var session = Home(level: 14, shelterLevel: 2, Difficulty.Normal);
        session.Talk(active_quest);
        session.Back();
        session.Run(2);
        Assert.Equal(session.TalkPoint(chapter_select).Object, WayAhead.LeadsTo);
    }

    [Fact]
    public void Whoever_is_sent_to_the_camp_for_what_has_opened_there_is_led_to_it()
    {
        using var session = Home(Consts.RealmsOpenAt, shelterLevel: 2, Difficulty.Normal);
        Registry.Hud.goToMap(MapId.Shelter, Player_in_area_id.area0);
        // The journey is asked for with the shelter's id, but the player has to arrive in the
        // camp.
        session.RunUntil(() => Registry.Player.getCurMapId() == MapId.Camp && Entrance.HasArrived);
        session.Run(3);
        Assert.Equal(session.TalkPoint(Mi_Jing).Object, WayAhead.LeadsTo);
    }

    private static Session Home(int level, int shelterLevel, int difficulty)
    {
        var session = new Session(
            new SessionSetup
            {
                Account = Account.Settler with { Chapter = 8, Difficulty = difficulty },
                Level = level,
                Prepare = _ =>
                {
                    Util.MarkAsHappened("m999_shown_round");
                    // Set before saving, because the save call takes no argument and so needs the
                    // level in place.
                    Registry.Account.ShelterLevel = shelterLevel;
                    SaveUtil.SaveShelterLevelAndSurvivors();
                },
            }
        );
        session.Run(2);
        return session;
    }
}

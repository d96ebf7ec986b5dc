/*
 * Sends heroes who own no shelter through runs, deaths, visits and sweeps, and checks that they
 * end up in the right place without gaining a shelter or a chapter. Each test builds its own
 * session from an account and a level, sets the global Registry state it needs, and waits with
 * RunUntil for the map and for Entrance.HasArrived before it checks or goes on.
 */
using EmberWilds.Rehearsal;

namespace EmberWilds.Tests;

public class CampRunTests
{
    [Theory]
    [InlineData(true)] // the game is closed in the middle of the run
    [InlineData(false)]
    public void A_hero_without_a_shelter_comes_back_to_the_camp(bool isKilled)
    {
        using var session = new Session(
            new SessionSetup { Account = Account.Camp, Level = Consts.RealmsOpenAt }
        );
        // Noted before the run, because winning a realm must not count as progress in the story.
        int chapter = session.Player.Reached.Chapter;
        Registry.RewardWindows.openMiJing();
        session.Tap("mi_jing_A_go_right_btn");
        session.RunUntil(() => MapId.IsSecretRealm(session.Player.getCurMapId()) && Entrance.HasArrived);
        if (isKilled)
            session.Restart();
        else
            Win();
        // Both ways out must lead back: a restart in the middle of the realm, and the exit after a
        // win.
        session.RunUntil(() => !Registry.IsInSecretRealm && Entrance.HasArrived);

        Assert.Equal(
            (MapId.Camp, false, chapter),
            (session.Player.getCurMapId(), session.Player.OwnsShelter, session.Player.Reached.Chapter)
        );
    }

    [Theory]
    [InlineData(0)]
    [InlineData(Stamina.ChapterCost)]
    public void A_hero_who_falls_in_the_chapter_before_the_shelter_comes_back_to_the_camp(int stamina)
    {
        // From level 16 on, going on after a death costs stamina
        using var session = new Session(
            new SessionSetup { Account = Account.Camp with { Map = MapId.MinePit, Chapter = 3 }, Level = 20 }
        );
        // Set after the session has started and before the hero falls, since it decides what
        // follows. With 0 nothing is offered and he goes back by himself; with enough for a
        // chapter he is asked first.
        Registry.Stamina = stamina;
        Registry.Hero.playDead(hasGroundUnderHim: false);
        if (stamina > 0)
        {
            session.RunUntil(() => Registry.OpenChoice == ChooseKind.GoOnAfterDeath);
            // The first button must name the camp and not a shelter, as he has none.
            Assert.Equal("返回营地", Registry.Hud.chooseBtnTxt1.Text);
            session.Tap("chooseBtn1");
        }
        session.RunUntil(() => session.Player.getCurMapId() == MapId.Camp && Entrance.HasArrived);
        Assert.False(session.Player.OwnsShelter);
    }

    [Theory]
    [InlineData(0)]
    [InlineData(Stamina.ChapterCost)]
    public void A_hero_who_falls_before_he_has_a_home_is_revived_on_the_road(int stamina)
    {
        using var session = new Session(new SessionSetup { Account = Account.New, Level = 20 });
        Registry.Stamina = stamina;
        Registry.Hero.playDead(hasGroundUnderHim: false);
        session.RunUntil(() => !Registry.IsPlayerDead);
        // Two more seconds, so that a choice or a journey that starts late would still be noticed.
        session.Run(2);
        Assert.Equal(
            (MapId.FirstChapter, ChooseKind.None, false),
            (session.Player.getCurMapId(), Registry.OpenChoice, session.Player.OwnsShelter)
        );
    }

    [Theory]
    [InlineData(MapId.GuildChapter)]
    [InlineData(MapId.GuildMine)]
    [InlineData(MapId.StageChallenge)]
    public void Leaving_a_won_run_by_its_exit_wins_no_chapter(int map)
    {
        using var session = new Session(new SessionSetup { Account = Account.Camp, Level = 30 });
        int chapter = session.Player.Reached.Chapter;
        // Goes to the map directly, without the windows that lead there in play.
        Registry.Hud.goToMap(map, Player_in_area_id.area0);
        session.RunUntil(() => session.Player.getCurMapId() == map && Entrance.HasArrived);
        // ToList makes a copy first, because monsters that are removed would drop out of Living
        // during the walk through it.
        TestPlayer.Living.ToList().ForEach(monster => monster.RemoveFromMap());
        Registry.CurrentMap.Object.AllBelow<V_Go_Next_Map>().First().go_next_map();
        session.RunUntil(() => session.Player.getCurMapId() != map && Entrance.HasArrived);

        Assert.Equal(
            (MapId.Camp, false, chapter),
            (session.Player.getCurMapId(), session.Player.OwnsShelter, session.Player.Reached.Chapter)
        );
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_player_who_visits_a_shelter_does_not_own_it(bool quits)
    {
        using var session = new Session(new SessionSetup { Account = Account.Camp, Level = 30 });
        // Must be set before GoHome, so that the shelter is entered as a guest.
        Registry.IsVisiting = true;
        Registry.Hud.GoHome(homeKind: HomeKind.Shelter, entersAnew: true);
        session.RunUntil(() => session.Player.getCurMapId() == MapId.Shelter && Entrance.HasArrived);
        Assert.False(session.Player.OwnsShelter);
        if (quits)
            session.Restart();
        else
        {
            // The pause key is tapped only once the game's clock has reached this time.
            session.RunUntil(() => session.World.Clock.Now >= Registry.NoPauseUntil);
            session.Tap("btnPause");
            session.Tap("uiPauseGoToBaseCityBtn");
            session.Tap("twiceOkBtn");
        }
        session.RunUntil(() => session.Player.getCurMapId() == MapId.Camp && Entrance.HasArrived);
        // Asked again in the camp, since leaving or restarting could also have handed over the
        // shelter.
        Assert.False(session.Player.OwnsShelter);
    }

    [Fact]
    public void A_hero_without_a_shelter_can_sweep_a_realm_too()
    {
        var setup = new SessionSetup { Account = Account.Camp, Level = Consts.RealmsOpenAt };
        using var session = new Session(setup);
        Registry.Account.MeetingProficiency = 3; // the meeting is a realm, and can be swept from this level on
        Registry.RewardWindows.openMiJing();
        session.Tap("mi_jing_A_rush_btn");
        session.Tap("twiceOkBtn");
        // The key that closes the result becomes usable when the sweep is over, so the bag is read
        // only after that.
        session.RunUntil(() => Registry.Hud.SweepResultCloseKey.Usable, mostSeconds: 10);

        Assert.Equal(1, session.Player.Bag.getItemCount(ItemKey.HeadquartersMap));
    }

    /// <summary>
    /// Clears the realm the short way: the monsters are removed, the reward box is marked as open,
    /// and only then is the exit used. First throws if the map has no box or no exit.
    /// </summary>
    private static void Win()
    {
        TestPlayer.Living.ToList().ForEach(monster => monster.RemoveFromMap());
        var map = Registry.CurrentMap.Object;
        map.AllBelow<M_Mi_Jing_Reward_Box>().First().isOpen = true;
        map.AllBelow<V_Go_Next_Map>().First().go_next_map();
    }
}

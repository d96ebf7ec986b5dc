/*
 * Checks the rehearsal tools themselves: that accounts survive saving, seeds repeat a game, time
 * goes on between sessions, server replies can be disturbed, and impossible taps or logged errors
 * raise a RehearsalException. Tests of the login and of taps use AtTitle, which keeps the session
 * at the title. The others let the session go on into the game and read its state from the
 * session's player and Registry.
 */
using EmberWilds.Rehearsal;
using Engine;

namespace EmberWilds.Tests;

/// <summary>Tests those abilities of a <see cref="Session"/> on which all tests with a whole game rely.</summary>
public sealed class SessionTests
{
    private static readonly SessionSetup AtTitle = new() { StaysAtTitle = true };

    [Theory]
    [InlineData("new", 1, MapId.FirstChapter, 0)]
    [InlineData("camp", 10, MapId.Camp, 5_000)]
    [InlineData("mid", 35, MapId.Shelter, 200_000)]
    [InlineData("late", 80, MapId.Shelter, 987_654_321)]
    public void An_account_comes_out_of_its_save_as_it_was_made(string name, int level, int map, int coins)
    {
        // Filled by Prepare while the account is being made, to be compared with the health that
        // comes out of the save. The two may differ by one percent.
        long made = 0;
        var account = Account.All.Single(a => a.Name == name);
        using var session = new Session(
            new SessionSetup { Account = account, Prepare = p => made = p.LastingHealth }
        );

        var player = session.Player;
        Assert.Equal((level, map), (player.curLevel, player.getCurMapId()));
        Assert.Equal(coins, player.Bag.getItemCount(ItemKey.Coins));
        Assert.InRange(player.LastingHealth, made * 0.99, made * 1.01);
        // Brings CellsInUse up to date before it is compared with the limit.
        player.Bag.CountCells();
        Assert.Equal(account.HasFullBag, player.Bag.CellsInUse >= BagRules.CellLimit);

        var hall = session.AwaitReply(tell => MyHttpUtil.getUserGuildInfo(tell));
        // A reply without a guild means that the player has none. Otherwise iscommander tells the
        // leader from a member.
        var role =
            !hall.Has("guild") ? GuildRole.None
            : hall.GetProperty("guild").Text("iscommander") == "1" ? GuildRole.Leader
            : GuildRole.Member;
        Assert.Equal(account.Guild, role);
    }

    [Theory]
    [InlineData(20)]
    [InlineData(null)] // without a chosen level, the second session copies the account that the first one has made
    public void The_same_seed_gives_the_same_game_each_time(int? level)
    {
        // Plays three seconds and sums up the game in one text: power, frame number, next random
        // number and server time. A difference in one of them makes two games differ.
        string Play(int seed)
        {
            using var session = new Session(
                new SessionSetup
                {
                    Level = level,
                    Seed = seed,
                    FramesASecond = SessionSetup.FewestFramesASecond,
                }
            );
            session.Press(Key.Space, seconds: 3);
            return $"{session.Player.PowerRating} {session.World.Clock.FrameNumber} {session.World.Chance.Next()} {session.Server.Now:O}";
        }
        Assert.Equal(Play(seed: 7), Play(seed: 7));
        // Another seed has to change the text, or the equality above would say nothing about the
        // seed.
        Assert.NotEqual(Play(seed: 7), Play(seed: 8));
    }

    [Fact]
    public void A_session_begins_on_the_chosen_day_and_time_goes_on_while_the_player_is_away()
    {
        using var session = new Session(new SessionSetup { Day = 8, Date = new(2021, 1, 25, 23, 0, 0) });
        Assert.Equal((8, 8, new DateTime(2021, 1, 25)), Today());
        // Two hours after 23:00 it is 01:00 on the 26th, so both day counts rise from 8 to 9.
        session.Restart(away: TimeSpan.FromHours(2));
        Assert.Equal((9, 9, new DateTime(2021, 1, 26)), Today());

        static (int, int, DateTime) Today() =>
            (Registry.ServerDay, Registry.PlayerDay, Registry.LastServerTime.Date);
    }

    [Fact]
    public void A_tester_keeps_the_prepared_account()
    {
        using var session = new Session(new SessionSetup { Account = Account.Camp, IsQa = true });
        Assert.Equal((true, 10), (Build_Set.is_qa_test_version, session.Player.curLevel));
    }

    [Fact]
    public void A_reply_can_be_refused_or_held_back()
    {
        using var session = new Session(AtTitle);
        session.Server.Refuse("account.ulogin");
        session.Tap("enter_btn");
        session.Run(1);
        Assert.Equal("连接失败，请稍后再试", Registry.TitleScene!.loadingTxt.Text);

        // Ends the refusal first, so that the next login meets only the delay.
        session.Server.Resume();
        session.Server.HoldBack("account.ulogin");
        session.Tap("enter_btn");
        session.Run(1);
        Assert.True(session.IsShown("uiLoadingAnim"));
        session.Server.Resume();
        // The held reply now arrives and the login goes on without another tap.
        session.RunUntil(() => Entrance.HasArrived);
    }

    [Theory]
    [InlineData("sdk_login_btn", "is hidden")]
    [InlineData("enter_btn", "is covered by \"interface/uiPauseMain")]
    [InlineData("uiPauseSdkBtn", "lies off the screen")]
    [InlineData("userSdkIdTxt", "takes no touches")]
    [InlineData("enter_buton", "there is no widget")]
    public void A_tap_that_no_player_could_make_says_why(string key, string why)
    {
        using var session = new Session(AtTitle);
        // The pause window lies over the title, which is why enter_btn counts as covered.
        session.Tap("ui_pause_btn");
        // Pushes the button 2000 units aside for the row that expects it off the screen.
        session.Find("uiPauseSdkBtn").LocalPosition += new System.Numerics.Vector2(2000, 0);
        Assert.Contains(why, Assert.Throws<RehearsalException>(() => session.Tap(key)).Message);
    }

    [Fact]
    public void A_row_far_down_a_list_is_reached_with_the_mouse_wheel()
    {
        // Nine zones with the ids 1 to 9, so the row with index 7 belongs to zone 8.
        Server.Zone[] zones = [.. Enumerable.Range(1, 9).Select(i => new Server.Zone($"{i}", $"{i}区"))];
        using var session = new Session(
            AtTitle with
            {
                Account = Account.First,
                Settings = new() { Zones = zones },
            }
        );
        session.Tap("mainServerBtn");
        const string Row = "UI_ServerRightItem[7]";
        // Proves that the row is out of view at first, so that it is ScrollTo which makes the
        // second tap possible.
        Assert.Contains("scrolled out", Assert.Throws<RehearsalException>(() => session.Tap(Row)).Message);
        session.ScrollTo(Row);
        session.Tap(Row);
        Assert.Equal("8", Registry.TitleScene!.selectServerId);
    }

    [Fact]
    public void An_error_in_the_log_fails_the_session()
    {
        // Declared without using, because Dispose is the call that has to throw and is made inside
        // Assert.Throws.
        var session = new Session(AtTitle);
        Log.Error("the roof leaks");
        Assert.Contains("the roof leaks", Assert.Throws<RehearsalException>(session.Dispose).Message);
    }
}

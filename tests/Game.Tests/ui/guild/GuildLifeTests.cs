/*
 * Drives the guild windows the way a player does, from founding, joining and leaving a guild to
 * changes of leader, lost or late replies, the daily sign-in and the announcement. A test taps
 * widgets by name, runs frames until the state reachable through Registry shows that the reply has
 * arrived, and then asserts. The field starts a session for a player without a guild; tests that
 * need another account replace it through Begin as their first step. Gold, Guild and the window
 * lookups read whatever session is current, so figures kept for a later comparison must be taken
 * after Begin.
 */
using EmberWilds.Rehearsal;

namespace EmberWilds.Tests;

/// <summary>The other members are residents, whom the server plays.</summary>
public sealed class GuildLifeTests : IDisposable
{
    /// <summary>
    /// The with expression changes a copy, so Account.Mid keeps its own guild role for the tests
    /// that pass it to Begin.
    /// </summary>
    private static readonly SessionSetup Seeker = new()
    {
        Account = Account.Mid with { Guild = GuildRole.None },
    };

    /// <summary>
    /// xUnit builds a new instance of the class for every test case, each InlineData row included,
    /// so no case inherits guild, gold or clock from another.
    /// </summary>
    private Session _session = new(Seeker);
    /// <summary>
    /// A property rather than a field, so that after Begin or Restart it yields what Registry holds
    /// then, not an object from the earlier run.
    /// </summary>
    private static GuildData Guild => Registry.GuildWindows.Membership;
    private int Gold => _session.Player.Bag.getGoldCount();

    public void Dispose() => _session.Dispose();

    /// <summary>
    /// The old session is closed before the new one is built, because both work through the static
    /// Registry. Dispose then has just the latest session left to close.
    /// </summary>
    private void Begin(SessionSetup setup)
    {
        _session.Dispose();
        _session = new(setup);
    }

    /// <summary>
    /// Works for members and for players without a guild. It returns once a panel is open, so
    /// callers can tap in it straight away.
    /// </summary>
    private void OpenHouse()
    {
        _session.Run(0.5f);
        // The tap is made only if the button is shown; a tap on a hidden one would have nothing to
        // hit.
        if (_session.IsShown("btnBarOpen"))
            _session.Tap("btnBarOpen");
        _session.Tap("ui_Guild_Btn");
        // A member gets the hall and a player without a guild gets the list, so either one ends
        // the wait.
        _session.RunUntil(() =>
            Registry.GuildWindows.guildHallPanel.Active || Registry.GuildWindows.guildListPanel.Active
        );
    }

    /// <summary>
    /// Confirms the question raised by the step just before, so it must follow directly on that
    /// step.
    /// </summary>
    private void Answer() => _session.Tap("btn_ok");

    /// <summary>A resident comes every ten minutes.</summary>
    private void AwaitResidents(int count)
    {
        // The clock moves in single steps with a request after each, so the server deals with one
        // arrival before the next is due. A count of 3 moves the clock thirty minutes.
        for (int i = 0; i < count; i++)
        {
            _session.Skip(TimeSpan.FromMinutes(10));
            _session.AwaitReply(tell => MyHttpUtil.getGuildData(tell));
        }
    }

    /// <summary>
    /// The draft is typed but not confirmed when the member count changes, so redrawing the hall
    /// must leave the input field alone.
    /// </summary>
    [Fact]
    public void What_the_leader_is_typing_stays_when_a_new_member_joins()
    {
        OpenHouse();
        _session.Tap("btn_create_guild");
        _session.Type("input_create_guild_name", "灯塔");
        _session.Tap("btn_create_create_guild");
        Answer();
        _session.RunUntil(() => Registry.GuildWindows.guildHallPanel.Active);
        _session.Type("input_hall_announcement", "今晚八点");
        AwaitResidents(1);
        // The new count proves that the hall has been redrawn. Without this wait the assert could
        // pass before the redraw that might wipe the draft.
        _session.RunUntil(() => Registry.GuildWindows.lbl_hall_member.Text == "成员:2/10");
        Assert.Equal("今晚八点", Registry.GuildWindows.input_hall_announcement.Value);
    }

    /// <summary>
    /// One long story, in which each stage needs the one before: a refused name, the founding,
    /// three applicants, the handover and the impeachment.
    /// </summary>
    [Fact]
    public void A_founder_who_gave_his_guild_away_can_take_it_back_from_an_absent_leader()
    {
        int gold = Gold;
        OpenHouse();
        _session.Tap("btn_create_guild");
        _session.Type("input_create_guild_name", "十只碗");
        _session.Tap("btn_create_create_guild");
        Answer();
        _session.Run(1);
        // A refused name leaves the create panel open and the gold untouched, so the player can
        // simply correct the name.
        Assert.True(Registry.GuildWindows.guildCreatePanel.Active, "the name is taken");
        Assert.Equal(gold, Gold);
        // Three backspaces, one for each character of the refused name, empty the field before the
        // new name is typed.
        _session.Type("input_create_guild_name", "\b\b\b灯塔");
        _session.Tap("btn_create_create_guild");
        Answer();
        _session.RunUntil(() => Registry.GuildWindows.guildHallPanel.Active);
        Assert.Equal(
            (gold - Registry.GuildWindows.createGuildCost, "灯塔", true),
            (Gold, Guild.selfGuild!.name, Guild.LeadsGuild)
        );

        _session.Tap("btn_hall_member_view");
        _session.Tap("btn_member_apply");
        // From now on nobody joins without the player's consent
        _session.Tap("btn_member_apply_setting_off");
        // The setting must have taken effect before time moves on, or the first resident would
        // join at once instead of applying.
        _session.RunUntil(() => Guild.isReview);
        _session.Back();
        _session.Back();
        AwaitResidents(3);

        OpenHouse();
        Assert.True(Registry.GuildWindows.rotGuildApply.Active);
        _session.Tap("btn_hall_member_view");
        _session.Tap("btn_member_apply");
        _session.RunUntil(() => Registry.GuildWindows.uiGuildMemberApplyItem.Count == 3);
        // The id is noted before any answer is given, because the rows move up afterwards and the
        // index no longer finds this applicant.
        string heir = Registry.GuildWindows.uiGuildMemberApplyItem[0].data.id;
        // Each answer removes its row and the next applicant becomes row 0. Two are accepted and
        // the third is refused, so the founder and two residents give 3/10 and the mark for
        // waiting applications goes out.
        _session.Tap("UI_GuildMemberApplyItem[0]/transferBtn");
        _session.Tap("UI_GuildMemberApplyItem[0]/transferBtn");
        _session.Tap("UI_GuildMemberApplyItem[0]/outBtn");
        _session.Run(1);
        Assert.Equal(
            ("成员:3/10", false),
            (Registry.GuildWindows.lbl_hall_member.Text, Registry.GuildWindows.rotGuildApply.Active)
        );
        _session.Back();

        _session.Tap("btn_hall_member_view");
        _session.RunUntil(() => Registry.GuildWindows.uiGuildMemberItem.Count == 3);
        // Looked up by id, since the order of the members need not be that of the applicants.
        int row = Registry.GuildWindows.uiGuildMemberItem.FindIndex(member => member.data.id == heir);
        _session.Tap($"UI_GuildMemberItem[{row}]/transferBtn");
        Answer();
        _session.RunUntil(() => !Guild.LeadsGuild && Registry.GuildWindows.guildHallPanel.Active);
        Assert.Equal(heir, Guild.managers[0].id);

        // Six days pass without a sign of the new leader, so that he counts as absent and can be
        // impeached.
        _session.Skip(TimeSpan.FromDays(6));
        _session.Tap("btn_hall_member_view");
        _session.RunUntil(() => Registry.GuildWindows.uiGuildMemberItem.Count == 3);
        _session.Tap("impeachBtn");
        Answer();
        _session.RunUntil(() => Guild.LeadsGuild);
    }

    [Fact]
    public void A_player_can_join_a_guild_and_leave_it_again()
    {
        OpenHouse();
        _session.RunUntil(() => Registry.GuildWindows.uiGuildItem.Count == 3);
        // The two guilds differ in how they admit: the first takes the player in at once, the
        // second waits for an application to be accepted. Rows are found by name so that the test
        // does not depend on their order.
        int open = Registry.GuildWindows.uiGuildItem.FindIndex(row => row.data.name == "夜班互助会"),
            asking = Registry.GuildWindows.uiGuildItem.FindIndex(row => row.data.name == "二号站台");
        _session.Tap($"UI_GuildItem[{asking}]/joinBtn");
        // While an application is pending, the row offers withdrawal instead of joining; after the
        // withdrawal it offers joining again.
        _session.RunUntil(() => Registry.GuildWindows.uiGuildItem[asking].outBtn.Object.Active);
        _session.Tap($"UI_GuildItem[{asking}]/outBtn");
        _session.RunUntil(() => Registry.GuildWindows.uiGuildItem[asking].joinBtn.Object.Active);
        _session.Tap("btn_tab_full_guild_list");
        _session.RunUntil(() => Registry.GuildWindows.uiGuildItem.Count == 1);
        Assert.Equal(
            (false, "已满"),
            (
                Registry.GuildWindows.uiGuildItem[0].joinBtn.Usable,
                Registry.GuildWindows.uiGuildItem[0].joinbtn_txt.Text
            )
        );
        _session.Tap("btn_tab_no_full_guild_list");
        _session.RunUntil(() => Registry.GuildWindows.uiGuildItem.Count == 3);
        // The index found before the change of tabs is used again, so this relies on the list
        // coming back in the same order.
        _session.Tap($"UI_GuildItem[{open}]/joinBtn");
        _session.RunUntil(() => Registry.GuildWindows.guildHallPanel.Active);
        Assert.Equal(
            ("夜班互助会", false),
            (Guild.selfGuild!.name, Registry.GuildWindows.guildListPanel.Active)
        );

        _session.Tap("btn_hall_member_view");
        _session.RunUntil(() => Registry.GuildWindows.uiGuildMemberItem.Count == 7);
        _session.ScrollTo("autoOutBtn");
        _session.Tap("autoOutBtn");
        Answer();
        _session.RunUntil(() => !Registry.GuildWindows.guildHallPanel.Active);
        Assert.Equal((null, false), (Guild.selfGuild, Registry.Hud.IsAsideForWindow));
        _session.Run(1);
        // Opening the windows anew must lead to the list, not back to the hall of the guild just
        // left.
        OpenHouse();
        Assert.True(Registry.GuildWindows.guildListPanel.Active);
    }

    [Fact]
    public void Withdrawing_an_application_that_was_already_accepted_opens_the_guilds_hall()
    {
        OpenHouse();
        _session.RunUntil(() => Registry.GuildWindows.uiGuildItem.Count == 3);
        int asking = Registry.GuildWindows.uiGuildItem.FindIndex(row => row.data.name == "二号站台");
        _session.Tap($"UI_GuildItem[{asking}]/joinBtn");
        _session.RunUntil(() => Registry.GuildWindows.uiGuildItem[asking].outBtn.Object.Active);
        // In these two minutes the guild accepts the application, while the row on screen still
        // offers to withdraw it. The tap therefore reaches a server that already counts the player
        // as a member.
        _session.Skip(TimeSpan.FromMinutes(2));
        _session.Tap($"UI_GuildItem[{asking}]/outBtn");
        _session.RunUntil(() => Registry.GuildWindows.guildHallPanel.Active);
        Assert.Equal(
            ("二号站台", false),
            (Guild.selfGuild!.name, Registry.GuildWindows.guildListPanel.Active)
        );
    }

    [Fact]
    public void A_member_who_was_sent_away_sees_the_list_of_guilds()
    {
        Begin(new() { Account = Account.Mid });
        OpenHouse();
        _session.AwaitReply(tell => MyHttpUtil.quitGuild(tell)); // has the same effect as when the leader sends the player away
        // The request above went past the windows, so the hall is still open. This tap is what
        // makes the game notice that the membership is gone.
        _session.Tap("btn_hall_member_view");
        _session.RunUntil(() => Registry.GuildWindows.guildListPanel.Active);
        Assert.Equal("没有加入任何联盟", Registry.Hud.ToastText.Text);
        Assert.Equal(
            (false, false, null),
            (
                Registry.GuildWindows.guildHallPanel.Active,
                Registry.GuildWindows.guildMemberPanel.Active,
                Guild.selfGuild
            )
        );
        // A single step back must be enough to leave the guild windows, with no closed hall or
        // member panel left beneath the list.
        _session.Back();
        _session.Run(1);
        Assert.False(Registry.Hud.IsAsideForWindow);
    }

    /// <summary>
    /// In both cases the server founds the guild but the game hears nothing at first. The late
    /// reply arrives after the windows were closed and reopened; the lost one never arrives, and
    /// the player tries again.
    /// </summary>
    [Theory, InlineData(true), InlineData(false)]
    public void A_new_guild_is_paid_for_once_even_if_the_servers_answer_is_late_or_lost(bool isLate)
    {
        const float spinnerSeconds = 13;
        int gold = Gold;
        OpenHouse();
        _session.Tap("btn_create_guild");
        _session.Type("input_create_guild_name", "灯塔");
        if (isLate)
            _session.Server.HoldBack("guild.createGuild");
        else
            _session.Server.LoseAnswers("guild.createGuild");
        _session.Tap("btn_create_create_guild");
        Answer();
        _session.Run(spinnerSeconds);
        // Without a reply nothing is taken from the bag yet, even though the server has already
        // acted.
        Assert.Equal(gold, Gold);
        if (isLate)
        {
            _session.Back();
            _session.Back();
            _session.Run(1);
            OpenHouse();
            _session.Run(1);
            _session.Server.Resume();
        }
        else
        {
            _session.Server.Resume();
            // The first request has already founded 灯塔, so this one must lead to that guild. The
            // assert below expects the first name and a single payment in both cases.
            _session.Type("input_create_guild_name", "火塔"); // the player tries another name
            _session.Tap("btn_create_create_guild");
            Answer();
        }
        _session.RunUntil(() => Registry.GuildWindows.guildHallPanel.Active);
        _session.Run(1);
        Assert.Equal((gold - Registry.GuildWindows.createGuildCost, "灯塔"), (Gold, Guild.selfGuild!.name));
        // The restart shows that the payment was saved and is not taken a second time when the
        // guild is loaded again.
        _session.Restart();
        OpenHouse();
        Assert.Equal(gold - Registry.GuildWindows.createGuildCost, Gold);
    }

    [Fact]
    public void A_player_reads_at_home_how_his_place_in_the_guild_has_changed()
    {
        Begin(new() { Account = Account.Late });
        OpenHouse();
        _session.Tap("btn_hall_member_view");
        _session.RunUntil(() => Registry.GuildWindows.uiGuildMemberItem.Count > 1);
        // Any member other than the player will do as heir; the wait above makes sure that there
        // is one.
        string heir =
                Registry.GuildWindows.uiGuildMemberItem.First(row => row.data.id != Registry.UserId).data.id,
            name = Guild.selfGuild!.name;
        _session.Back();
        _session.Back();

        Assert.Equal($"你不再是联盟【{name}】的领袖", NewsAfter(tell => MyHttpUtil.transferGuild(heir, tell)));
        _session.Skip(TimeSpan.FromDays(6));
        Assert.Equal(
            $"你成为了联盟【{name}】的领袖",
            NewsAfter(tell => MyHttpUtil.impeachGuildCommander(heir, tell))
        );
        // The impeachment made the player leader again, so he hands the guild over once more and
        // then quits as an ordinary member.
        _session.AwaitReply(tell => MyHttpUtil.transferGuild(heir, tell));
        Assert.Equal($"你已不在联盟【{name}】中", NewsAfter(tell => MyHttpUtil.quitGuild(tell)));
        _session.Skip(TimeSpan.FromDays(2)); // another guild may take the player only after this time
        Assert.StartsWith("你已加入联盟【", NewsAfter(tell => MyHttpUtil.quickJoinGuild(tell)));
    }

    /// <summary>
    /// Begins without a guild and joins, leaves and joins again. After each change the first
    /// restart must bring the news and the second must bring none.
    /// </summary>
    [Fact]
    public void A_player_is_told_only_once_that_a_guild_took_him_in_or_sent_him_away()
    {
        foreach (bool isTakenIn in (bool[])[true, false, true])
        {
            _session.AwaitReply(tell =>
            {
                if (isTakenIn)
                    MyHttpUtil.quickJoinGuild(tell);
                else
                    MyHttpUtil.quitGuild(tell);
            });
            Assert.StartsWith(isTakenIn ? "你已加入联盟【" : "你已不在联盟【", NewsAtHome());
            Assert.Null(NewsAtHome());
        }

        string? NewsAtHome()
        {
            string? news = null;
            // A week away also outlasts the two days that must pass before another guild may take
            // the player in.
            _session.Restart(away: TimeSpan.FromDays(7));
            // The toast is read before each frame because a later one could replace it within the
            // five seconds. The handler is removed afterwards so that each call listens to its own
            // run.
            _session.BeforeFrame += Read;
            _session.Run(5);
            _session.BeforeFrame -= Read;
            return news;

            void Read()
            {
                // The HUD may not exist yet in the first frames after a restart. The fragment
                // looked for occurs in both messages, being taken in and being gone.
                if (Registry.Hud?.ToastText.Text is { } toast && toast.Contains("联盟【"))
                    news = toast;
            }
        }
    }

    [Fact]
    public void A_late_answer_of_the_server_does_not_open_the_guild_on_the_next_map()
    {
        Begin(new() { Account = Account.Mid });
        _session.Server.HoldBack("guild.getUserGuildInfo");
        // OpenHouse can't be used here: it waits for a panel, and none can open while the reply is
        // held back.
        _session.Tap("btnBarOpen");
        _session.Tap("ui_Guild_Btn");
        Travel(MapId.BrokenBridge);
        _session.Server.Resume();
        _session.Run(1);
        Assert.False(Registry.Hud.IsAsideForWindow);
    }

    /// <summary>
    /// Carries out the deed while the player is on another map, so that the message appears on his
    /// return to the shelter. The reply is awaited before the journey home, and the toast returned
    /// is the one showing a second after arrival.
    /// </summary>
    private string NewsAfter(Action<Action<System.Text.Json.JsonElement>> deed)
    {
        Travel(MapId.BrokenBridge);
        _session.AwaitReply(deed);
        Travel(MapId.Shelter);
        _session.Run(1);
        return Registry.Hud.ToastText.Text;
    }

    private void Travel(int map)
    {
        Registry.Hud.goToMap(map, Player_in_area_id.area0);
        // The map id alone is not enough; the entrance must be finished too before anything is
        // tapped or read.
        _session.RunUntil(() => _session.Player.getCurMapId() == map && Entrance.HasArrived, mostSeconds: 60);
    }

    /// <summary>
    /// A refused sign-in leaves the server unchanged, while a lost answer means the server has
    /// carried it out. The game can't tell them apart at first and must keep the coins in both
    /// cases.
    /// </summary>
    [Theory, InlineData(true), InlineData(false)]
    public void The_daily_sign_in_costs_nothing_until_the_server_has_confirmed_it(bool isLost)
    {
        Begin(new() { Account = Account.Mid });
        OpenHouse();
        _session.Tap("btn_hall_signin");
        int coins = _session.Player.Bag.CountCoins(),
            exp = Registry.GuildWindows.curGuildExp,
            points = GuildData.PointsToSpend();
        if (isLost)
            _session.Server.LoseAnswers("guild.sign");
        else
            _session.Server.Refuse("guild.sign");
        _session.Tap("btn_signin_silver");
        Answer();
        // The button becomes usable again once the game has given up on the first try, and only
        // then can the second be made.
        _session.RunUntil(() => Registry.GuildWindows.btn_signin_silver.Usable);
        Assert.Equal((coins, false), (_session.Player.Bag.CountCoins(), Guild.isSignSilver));

        _session.Server.Resume();
        _session.Tap("btn_signin_silver");
        Answer();
        _session.RunUntil(() => Guild.isSignSilver);
        Assert.Equal(coins - GuildConst.dailyGuildSignSilver, _session.Player.Bag.CountCoins());
        const int earnedByGuild = 100,
            earnedByMember = 50;
        // If the answer was lost, the server has already added the guild's experience, so the game doesn't add it again
        Assert.Equal(isLost ? exp : exp + earnedByGuild, Registry.GuildWindows.curGuildExp);
        // The member's own points are added by the game in both cases, unlike the guild's
        // experience.
        Assert.Equal(points + earnedByMember, GuildData.PointsToSpend());
        const string WithCoins = "1";
        Assert.Equal(WithCoins, SaveUtil.loadGuildSignInData());
        Assert.Equal(
            (false, true),
            (Registry.GuildWindows.btn_signin_silver.Usable, Registry.GuildWindows.btn_signin_gold.Usable)
        );
        _session.RunUntil(() => Registry.GuildWindows.curSignInList.Count > 0);
        Assert.Equal(_session.Player.playerName, Registry.GuildWindows.curSignInList[0].name);
    }

    [Fact]
    public void The_leaders_announcement_is_shown_as_he_has_written_it()
    {
        Begin(new() { Account = Account.Late });
        OpenHouse();
        // Cancel and Back are two ways to refuse the question, and both must empty the field
        // again.
        foreach (Action refuse in (Action[])[() => _session.Tap("btn_cancel"), _session.Back])
        {
            _session.Type("input_hall_announcement", "[FF0000]50% off\n");
            refuse();
            Assert.Equal("", Registry.GuildWindows.input_hall_announcement.Value);
        }
        _session.Type("input_hall_announcement", "[FF0000]50% off\n");
        Answer();
        const string percent = "&*$"; // a percent sign is sent in this form
        _session.RunUntil(() => Guild.selfGuild!.announcement.Contains("50" + percent));
        _session.Run(1);
        // Square brackets become 【】 so that the text can't act as colour markup, the line break is
        // dropped and the percent sign is restored: [FF0000]50% off with a line break is shown as
        // 【FF0000】50% off.
        Assert.Equal("【FF0000】50% off", Registry.GuildWindows.getTrueAnnouncement());
        Assert.Equal(
            Registry.GuildWindows.getTrueAnnouncement(),
            Registry.GuildWindows.lbl_hall_announcement.Text
        );
    }
}

/*
 * Plays the guild's boss fights, chapters and ore vein from the window to the return, and checks
 * what a run costs and brings. Ways supplies the account and the walk to the window, SetOut taps
 * the entry and waits for the map, and End finishes the run in the wanted way. Afterwards the
 * player must be back in a hub with no trace of the run left, and TriesLeft reads the remaining
 * tries from wherever that kind of run keeps them.
 */
using EmberWilds.Rehearsal;

namespace EmberWilds.Tests;

public class GuildRunTests
{
    /// <summary>
    /// What End does to finish a run. TimeIsUp needs no step of its own, as the fight is simply
    /// played until it is over.
    /// </summary>
    public enum Ending
    {
        TimeIsUp,
        Death,
        PauseMenu,
        GameKilled,
        Midnight,
        SentAway,
    }

    /// <summary>
    /// A fight against a boss costs a try when its time is up. The fights in the guild's chapters and in the ore vein
    /// cost a try when the player sets out.
    /// </summary>
    /// <param name="triesLeft">
    /// The tries left: of three against bosses, and of two in the chapters and the vein.
    /// </param>
    /// <param name="letters">How many letters with a reward for the fight against the boss have come.</param>
    [Theory]
    [InlineData("guild_boss", Ending.TimeIsUp, 2, 1)]
    [InlineData("guild_boss", Ending.Death, 3, 0)]
    [InlineData("guild_boss", Ending.PauseMenu, 3, 0)]
    [InlineData("guild_boss", Ending.GameKilled, 3, 0)]
    [InlineData("guild_boss", Ending.Midnight, 2, 1)]
    [InlineData("guild_boss", Ending.SentAway, null, 0)]
    [InlineData("guild_chapters", Ending.Death, 1, 0)]
    [InlineData("guild_chapters", Ending.PauseMenu, 1, 0)]
    [InlineData("guild_chapters", Ending.GameKilled, 1, 0)]
    [InlineData("guild_vein", Ending.Death, 1, 0)]
    [InlineData("guild_vein", Ending.PauseMenu, 1, 0)]
    [InlineData("guild_vein", Ending.GameKilled, 1, 0)]
    [InlineData("guild_vein", Ending.Midnight, 2, 0)]
    [InlineData("guild_vein", Ending.SentAway, 1, 0)]
    public void A_guild_run_costs_at_most_one_try_however_it_ends(
        string window,
        Ending ending,
        int? triesLeft,
        int letters
    )
    {
        var way = Ways.Find(window)!;
        using var session = new Session(way.Setup);
        const float paidPace = 0.15f;
        // Read before the buff is bought. In the vein the pace must be 0.15 higher, and after the
        // run it must be back at this value.
        float speed = session.Player.curMoveSpeedUpRate;
        if (window == "guild_vein")
            MyHttpUtil.commitBuff(runBuffKind: RunBuffKind.MoveSpeed, strength: paidPace);
        way.Walk(session);
        // Noted before setting out, because TriesLeft needs the boss again after the run. It stays
        // empty for the other windows.
        string boss = Registry.GuildWindows.GuildBossWindow.curShowBoss?.IdOnServer ?? "";
        SetOut(session, window);
        if (window == "guild_vein")
        {
            Assert.Equal(speed + paidPace, session.Player.curMoveSpeedUpRate, 0.001f);
            // Stands for ore that was dug. After a death or a retreat the message below must name
            // exactly these 7.
            Registry.GuildOreToBring += 7;
        }

        End(session, ending);
        session.RunUntil(
            () => MapId.IsHub(session.Player.getCurMapId()) && Entrance.HasArrived,
            mostSeconds: 60
        );
        if (window == "guild_vein" && ending is (Ending.Death or Ending.PauseMenu))
            session.RunUntil(() => Registry.Hud.ToastText.Text == "本次共为联盟增加矿产:7");
        // Leaves time for letters and late changes to arrive before everything is checked.
        session.Run(3);

        // Equivalent matches properties by name, so the names on the left must be those of the
        // members on the right.
        Assert.Equivalent(
            new
            {
                HasCountdown = false,
                IsInGuildBossFight = false,
                IsInGuildChapter = false,
                IsInGuildMine = false,
            },
            new
            {
                ModeTraits.HasCountdown,
                Registry.IsInGuildBossFight,
                Registry.IsInGuildChapter,
                Registry.IsInGuildMine,
            }
        );
        Assert.Equal(speed, session.Player.curMoveSpeedUpRate, 0.001f);
        Assert.Empty(TestPlayer.Living);
        Assert.Equal(letters, SaveUtil.loadAllMail()?.Count(mail => mail.title == "联盟首领作战奖") ?? 0);
        if (ending == Ending.TimeIsUp)
            Assert.Equal("联盟首领奖励已发送至邮箱", Registry.Hud.ToastText.Text);
        // Is left out for a player who was sent away from a boss fight. After midnight the vein
        // shows two tries again, while the boss fight that went on past midnight is still charged.
        if (triesLeft != null)
            Assert.Equal(triesLeft, TriesLeft(session, window, boss));
    }

    [Fact]
    public void A_player_who_wins_the_guilds_chapter_reads_what_it_has_brought()
    {
        var way = Ways.Find("guild_chapters")!;
        using var session = new Session(way.Setup);
        way.Walk(session);
        SetOut(session, "guild_chapters");
        // Takes the exit at once, without a fight, and this counts as winning the chapter.
        V_Go_Next_Map.OfMap!.Get<V_Go_Next_Map>().go_next_map();
        session.Run(1);
        Assert.Equal(
            $"贡献点+{V_Guild_Chapter_UI.ContributionOfEntry}，联盟经验+{V_Guild_Chapter_UI.ExpOfEntry}",
            Registry.Hud.chapterWonTxt.Text
        );
        session.RunUntil(() => session.Player.getCurMapId() == MapId.Shelter && Entrance.HasArrived);
    }

    [Theory, InlineData(false), InlineData(true)]
    public void Only_a_player_who_is_still_in_the_guild_is_told_of_its_reward(bool isMember)
    {
        var way = Ways.Find("guild_chapters")!;
        using var session = new Session(way.Setup);
        way.Walk(session);
        // Quits only after the walk, so the guild's window is already open and the chapter can
        // still be tapped.
        if (!isMember)
            session.AwaitReply(MyHttpUtil.quitGuild);
        List<string> read = [];
        // The line of news is read before each frame, because a message may be gone or replaced by
        // the time SetOut returns.
        session.BeforeFrame += () => read.Add(Registry.Hud.ToastText.Text);
        SetOut(session, "guild_chapters");
        session.Run(3);
        Assert.Equal(isMember, read.Exists(news => news.StartsWith("已参战")));
        Assert.Equal(!isMember, read.Exists(news => news.StartsWith("你已不在联盟")));
    }

    private static void SetOut(Session session, string window)
    {
        session.Tap(
            window switch
            {
                "guild_boss" => "btn_operate_battle_enter",
                "guild_chapters" => $"UI_GuildChapterItem[{Registry.GuildWindows.Membership.chapter - 1}]",
                _ => "guild_mineFight_challenge_btn",
            }
        );
        session.RunUntil(() => !MapId.IsHub(session.Player.getCurMapId()) && Entrance.HasArrived);
        session.Run(4);
    }

    /// <summary>
    /// Leaves the run but doesn't wait for the hub in all cases, so the caller does that. The steps
    /// that change the day or the membership come first, since they decide whether the run then
    /// ends without the player.
    /// </summary>
    private static void End(Session session, Ending ending)
    {
        if (ending == Ending.GameKilled)
        {
            session.Restart();
            return;
        }
        // Thirteen hours lead past midnight if the session's clock stands at 11 or later.
        if (ending == Ending.Midnight)
            session.Skip(TimeSpan.FromHours(13));
        if (ending == Ending.SentAway)
            session.AwaitReply(MyHttpUtil.quitGuild);
        // A boss fight ends by itself unless the player dies or retreats, and a stay in the vein
        // when the day changes or he leaves the guild. Chapters never do, so they go on to the
        // death or the pause menu.
        bool endsByItself =
            (Registry.IsInGuildBossFight && ending != Ending.Death && ending != Ending.PauseMenu)
            || (Registry.IsInGuildMine && ending is Ending.Midnight or Ending.SentAway);
        if (endsByItself)
            new TestPlayer(session) { Dodges = true }.PlayUntil(() =>
                session.Player.getCurMapId() == MapId.Shelter
            );
        else if (ending == Ending.Death)
            Die(session);
        else
        {
            session.Tap("btnPause");
            session.Tap("uiPauseGoToBaseCityBtn");
            session.Tap("twiceOkBtn");
        }
    }

    /// <summary>
    /// Fells the hero and lets the test player deal with what follows, until he is alive again in a
    /// hub.
    /// </summary>
    private static void Die(Session session)
    {
        Blow.FellsHero();
        new TestPlayer(session).PlayUntil(() =>
            !Registry.IsPlayerDead && MapId.IsHub(session.Player.getCurMapId())
        );
    }

    /// <summary>
    /// The server is asked about the boss, the account holds the chapters, and for the vein the
    /// fights in today's saved record are taken from the daily number: 2 entries and 1 fight leave
    /// 1.
    /// </summary>
    private static int TriesLeft(Session session, string window, string boss)
    {
        if (window == "guild_boss")
            return session
                .AwaitReply(tell => MyHttpUtil.getGuildBossInfo(boss, tell))
                .GetProperty("boss")
                .RequiredInteger("total_times");
        if (window == "guild_chapters")
            return Registry.Account.GuildChaptersLeft;
        Registry.GuildWindows.openGuildWindow();
        session.Run(1);
        const int fights = 1;
        return GuildConst.VeinEntriesADay
            - new SavedRecord(name: "", SaveUtil.loadGuildMineDataToday(), separator: '_').Amount(fights);
    }
}

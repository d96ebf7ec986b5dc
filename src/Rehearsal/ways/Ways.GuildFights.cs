/*
 * Lists the routes to the guild's bosses, chapters and ore vein. These need more than an account
 * and a day, so steps among the taps talk to the server or change the state: FindBoss, StrikeBoss,
 * DigOre, GrowGuild and ComeFar. Their place in the route counts, since each must run before the
 * tap that opens the window concerned. AtVein and GuildChapters fix these places.
 */
namespace EmberWilds.Rehearsal;

public static partial class Ways
{
    /// <summary>The first day with a contest, a Tuesday.</summary>
    private const int FirstContest = 2;

    /// <summary>By this day the residents (players whom the server plays) have won the guild's first chapter.</summary>
    private const int DayWithWonChapter = 8;

    private static Way[] GuildFights =>
        [
            InGuild("guild_bosses", "btn_hall_operate") with
            {
                Page = "none",
            },
            InGuild("guild_bosses", FindBoss, "btn_hall_operate"),
            InGuild("guild_boss", FindBoss, "btn_hall_operate", "UI_GuildOperateItem[0]/boss_challenge_btn"),
            InGuild("guild_bosses", StrikeBoss, "btn_hall_operate") with
            {
                Page = "fought",
            },
            InGuild(
                "guild_boss",
                StrikeBoss,
                "btn_hall_operate",
                "UI_GuildOperateItem[0]/boss_kill_view_btn"
            ) with
            {
                Page = "fought",
            },
            GuildChapters(page: ""),
            GuildChapters("far", new Step(ComeFar)),
            AtVein("guild_vein"),
            AtVein("guild_vein") with
            {
                Page = "between",
                Day = FirstContest + 1,
            },
            AtVein("vein_rankings", "guild_mineFight_rank_btn"),
            AtVein("vein_rewards", "view_reward_btn"),
            AtVein("vein_buffs", "guild_up_buff_btn"),
            AtVein("vein_buffs", "guild_down_buff_btn") with
            {
                Page = "burden",
            },
            AtVein("vein_rivals", "guild_down_buff_btn", "buff_choose_btn_arr[1]"),
        ];

    /// <summary>
    /// GrowGuild comes before the guild is opened, and the extra steps come between that and the
    /// tap on the chapters.
    /// </summary>
    private static Way GuildChapters(string page, params Step[] steps) =>
        new("guild_chapters", [GrowGuild, .. ToGuild, .. steps, "btn_hall_chapter"])
        {
            Page = page,
            Account = Account.Mid,
            Day = DayWithWonChapter,
        };

    /// <summary>
    /// The day is that of the first contest. The "between" route moves it one day on, from 2 to 3,
    /// through "with".
    /// </summary>
    private static Way AtVein(string layout, params Step[] steps) =>
        InGuild(layout, [DigOre, "btn_hall_mineFight", .. steps]) with
        {
            Day = FirstContest,
        };

    private static Step DigOre =>
        Step.Call(() =>
        {
            // Digs only if nothing is recorded for today, so walking several vein routes on one
            // day commits the 60 once.
            if (SaveUtil.LoadOreOfDay(Registry.ServerNow.Date).Dug == 0)
                MyHttpUtil.commitMineral(mineral: 60);
        });

    /// <summary>Finds a guild boss.</summary>
    private static Step FindBoss => Step.Call(() => MyHttpUtil.getGuildBossList(looksForBoss: true, _ => { }));

    /// <summary>
    /// Finds a boss and strikes it without a fight. The reply has to be awaited, because the strike
    /// needs the cache_id from it.
    /// </summary>
    private static Step StrikeBoss =>
        new(session =>
        {
            var found = session
                .AwaitReply(tell => MyHttpUtil.getGuildBossList(looksForBoss: true, tell))
                .GetProperty("boss");
            // Takes the first boss in the reply, so an empty list would throw. The result of the
            // strike isn't awaited, as no callback is passed.
            MyHttpUtil.commitGuildBossDamage(found[0].Text("cache_id"), damage: 0.6f, resultCallback: null);
        });

    /// <summary>Shows the guild in a later chapter than it has reached.</summary>
    private static void ComeFar(Session session)
    {
        // Whatever opening the guild sets during this second is overwritten below. The new values
        // go only into the membership object, and nothing is sent or saved here.
        session.Run(seconds: 1);
        var guild = Registry.GuildWindows.Membership;
        (guild.chapter, guild.chapterProgress) = (12, 60);
    }

    /// <summary>Brings the guild to its second level, which opens the chapters.</summary>
    private static Step GrowGuild =>
        new(session =>
        {
            // A guild that is already past level 1 is left alone, so no days are skipped for it.
            // If there is no guild object yet, the pattern doesn't match and the sign-ins go
            // ahead.
            if (Registry.GuildWindows.Membership.selfGuild is { level: > 1 })
                return;
            // Each day brings 100 experience for coins and 300 for gold, so three days make 1200.
            // The level isn't checked between the days.
            for (int day = 0; day < 3; day++)
            {
                session.AwaitReply(tell =>
                    MyHttpUtil.guildSignIn(
                        $"{GuildSignInData.WithCoins}",
                        exp: "100",
                        contribution: "50",
                        tell,
                        failCallback: () => { }
                    )
                );
                // The first reply is awaited before this request is made, so the two sign-ins of a
                // day reach the server one after the other.
                session.AwaitReply(tell =>
                    MyHttpUtil.guildSignIn(
                        $"{GuildSignInData.WithGold}",
                        exp: "300",
                        contribution: "150",
                        tell,
                        failCallback: () => { }
                    )
                );
                // The next round needs a new day to sign in again. After the loop the session's
                // clock stands three days later than the route's Day.
                session.Skip(TimeSpan.FromDays(1));
            }
        });
}

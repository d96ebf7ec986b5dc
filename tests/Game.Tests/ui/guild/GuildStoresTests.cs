/*
 * Tests the two daily exchanges of the guild, giving goods for points and recycling pieces for
 * coins, together with the log of gifts. Open starts a session and walks to the window, and Hold
 * sets the exact amount of an item, so a test can stand right at or just below what is asked.
 * Asserts made before a restart check the running game, and those after it check what was saved or
 * sent by the server.
 */
using System.Text.Json;
using EmberWilds.Rehearsal;
using Engine;

namespace EmberWilds.Tests;

public sealed class GuildStoresTests
{
    [Fact]
    public void The_player_can_give_each_of_the_guilds_goods_once_a_day_and_earns_points_for_it()
    {
        using var session = Open("guild_donations");
        var (first, second) = (
            Registry.GuildWindows.uidonateItemItem[0],
            Registry.GuildWindows.uidonateItemItem[1]
        );
        // The first gift is exactly covered and the second is one piece short, so one must succeed
        // and the other must fail without taking anything.
        Hold(session, first.data.key, first.data.count);
        Hold(session, second.data.key, second.data.count - 1);
        int exp = Registry.GuildWindows.curGuildExp;

        // With the reply held back, the goods, points, experience and log line checked below must
        // come from the game's own reckoning.
        session.Server.HoldBack("guild.donate");
        session.Tap(first.supply_1_Btn);
        // A second click before the reply arrives must not count as a second gift; the points
        // below stay at 25.
        first.clickSupplyBtn1();
        session.Tap(second.supply_1_Btn);
        Assert.True(session.IsShown("errTxt"));
        Assert.Equal((0, second.data.count - 1), (Purse.Held(first.data.key), Purse.Held(second.data.key)));
        const int pointsOfGift = 25,
            experienceOfGift = 50;
        Assert.Equal(
            (pointsOfGift, pointsOfGift),
            (GuildData.PointsToSpend(), GuildData.ContributedThisCycle())
        );
        Assert.Equal(exp + experienceOfGift, Registry.GuildWindows.curGuildExp);
        Assert.StartsWith(
            session.Player.playerName + "捐献一组[",
            Markup.Plain(Registry.GuildWindows.donateLogTxt.Text)
        );
        session.Server.Resume();

        session.Restart();
        Ways.Find("guild_donations")!.Walk(session);
        Assert.Equal(
            [first.data.key],
            Registry.GuildWindows.uidonateItemItem.Where(row => row.isAlreadyDonate).Select(r => r.data.key)
        );
        // A row already given moves to the end of the list, though it stood first before.
        Assert.True(Registry.GuildWindows.uidonateItemItem[^1].isAlreadyDonate);
        // This waits for the player's line in the reloaded log, which shows that the held-back
        // gift reached the server.
        session.RunUntil(() => Registry.GuildWindows.donateLogList.Exists(line => line.id == Registry.UserId));
    }

    [Fact]
    public void The_log_of_gifts_shows_names_without_markup_and_can_be_asked_for_again()
    {
        using var session = Open("guild_salary");
        session.Back();
        // The first request for the log fails, so the panel offers to ask again; after a
        // successful reply that button must be gone.
        session.Server.Refuse("guild.getGuildDonateLog");
        session.Tap("btn_hall_donate");
        session.Run(1);
        session.Server.Resume();
        session.Tap("again");
        session.Run(1);
        Assert.False(session.IsShown("again"));

        // Emptied so that the entries made here are the first lines of the log.
        Registry.GuildWindows.donateLogList.Clear();
        Registry.GuildWindows.getGuildDonateLogData(
            JsonSerializer.SerializeToElement(
                new
                {
                    logs = new object[]
                    {
                        Line("[FF0000]红[-]{1}", ItemKey.MineralWater, exp: "50"),
                        Line("末班乘客末班乘客末班乘客末班乘客", "gone_1", "many"),
                        "7",
                    },
                }
            )
        );
        string[] lines = Markup.Plain(Registry.GuildWindows.donateLogTxt.Text).Split('\n');
        // Markup in a name is shown as typed, an unknown item appears under its key, and an
        // experience that is no number counts as 0.
        Assert.Equal(
            [
                "[FF0000]红[-]{1}捐献一组[矿泉水]，经验+50",
                "末班乘客末班乘客末班乘客末班乘客捐献一组[gone_1]，经验+0",
            ],
            lines[..2]
        );
        // Flaws of the rule raw are let through here, and any other flaw in the panel fails the
        // test.
        Assert.DoesNotContain(
            Inspection.Of(session, Registry.GuildWindows.guildDonatePanel),
            flaw => flaw.Rule != "raw"
        );

        static object Line(string name, string goodkey, string exp) =>
            new
            {
                userid = "9",
                name,
                goodkey,
                exp,
                contribution = "25",
            };
    }

    [Fact]
    public void Recycling_turns_a_hundred_pieces_into_coins_once_a_day()
    {
        using var session = Open("guild_recycling");
        var rows = Registry.GuildWindows.RecyclingWindow.uiShopItemJsList;
        var (first, second) = (rows[0], rows[1]);
        // A trade takes a hundred pieces, so 100 is just enough and 99 must stay in the bag.
        Hold(session, first.data.needKey, 100);
        Hold(session, second.data.needKey, 99);
        int coins = Purse.Held(Currency.Coins);

        // The guild's data is applied again while the window is open. The rows were taken before
        // that and must still trade correctly.
        var lateNews = session.AwaitReply(tell => MyHttpUtil.getUserGuildInfo(tell));
        Registry.GuildWindows.Membership.setUserGuildInfo(lateNews.GetProperty("guild"));
        session.Tap(first.buyBtn);
        // The repeated click must not pay twice; after the restart the coins have grown by one
        // payment.
        first.clickBuyItem();
        session.Tap(second.buyBtn);
        Assert.Equal((0, 99), (Purse.Held(first.data.needKey), Purse.Held(second.data.needKey)));

        session.Restart();
        Ways.Find("guild_recycling")!.Walk(session);
        const int pay = 1780;
        Assert.Equal(coins + pay, Purse.Held(Currency.Coins));
        Assert.Equal([first.data.needKey], Made());

        // After a day away the trade made yesterday no longer counts as done.
        session.Restart(away: TimeSpan.FromDays(1));
        Ways.Find("guild_recycling")!.Walk(session);
        Assert.Empty(Made());

        static IEnumerable<string> Made() =>
            Registry
                .GuildWindows.RecyclingWindow.curRecyclingList.Where(trade => trade.hasGet == 1)
                .Select(t => t.needKey);
    }

    /// <summary>
    /// The caller owns the session and must dispose of it, as the tests do with using.
    /// </summary>
    private static Session Open(string window)
    {
        var session = new Session(Account.Mid);
        Ways.Find(window)!.Walk(session);
        return session;
    }

    /// <summary>
    /// Spends whatever is held and then gains the count, so the bag ends with exactly that many,
    /// whatever the account began with. The gain is not announced to the player.
    /// </summary>
    private static void Hold(Session session, string key, int count)
    {
        var bag = session.Player.Bag;
        bag.Spend(key, Purse.Held(key));
        bag.Gain(new(key, count), PlayerItemListObj.NotInServerLog, isTold: false);
    }
}

/*
 * Checks the rules behind the guild windows: how damaged lists are read, how buffs and experience
 * are worded, what a new day resets and when a quest may open the guild. Reading and wording are
 * tested by direct calls with fixed input. The daily reset and the quest need a session, whose
 * clock and server supply the day and the replies. In the reset test the order of skips and
 * requests matters, since each stage builds on the weekday reached before it.
 */
using System.Text.Json;
using EmberWilds.Rehearsal;

namespace EmberWilds.Tests;

public sealed class GuildRulesTests
{
    private static JsonElement Json(string text) => JsonSerializer.Deserialize<JsonElement>(text);

    /// <summary>
    /// A bad value costs that value alone: level abc and the missing total become 0 while the rest
    /// of row 1 is kept. Ids and numbers may come as text or as numbers, so 7 becomes the id 7 as
    /// text and the text 4 becomes level 4.
    /// </summary>
    [Fact]
    public void A_damaged_entry_in_the_list_of_guilds_loses_only_its_own_row()
    {
        string huge = new('长', 100_000);
        var guilds = GuildRankData.All(
            Json(
                $$"""
                { "guilds": [
                  { "guildid": 7, "guildname": "甲", "commandername": "乙", "level": "abc", "membercount": 3 },
                  "nothing",
                  { "guildid": "8", "guildname": "{{huge}}", "commandername": "丙", "level": "4", "membercount": 3, "chapter": 2, "total": "10", "zoneid": 12 }
                ] }
                """
            ),
            "guilds"
        );
        // Assert.Equivalent compares just the members named here, so the other properties of the
        // row are left unchecked.
        Assert.Equivalent(
            new
            {
                rank = 1,
                id = "7",
                owner = "乙",
                level = 0,
                total = 0,
            },
            guilds[0]
        );
        // An entry that is no object still takes its place with an empty id, so the guild after it
        // keeps rank 3.
        Assert.Equal((2, ""), (guilds[1].rank, guilds[1].id));
        Assert.Equivalent(
            new
            {
                rank = 3,
                level = 4,
                chapter = "2",
                total = 10,
                zoneid = "12",
            },
            guilds[2]
        );
        // The name of 100,000 characters must be cut to 100 or fewer, but not to nothing.
        Assert.InRange(guilds[2].name.Length, 1, 100);
        Assert.Empty(GuildRankData.All(Json("""{ "guilds": 5 }"""), "guilds"));
    }

    /// <summary>
    /// The percentage is the size of the value times 100, with a fraction kept: 0.125 reads 12.5%.
    /// On the Add side, attack and health show the sign of the value, so -0.1 reads -10%.
    /// </summary>
    [Theory]
    // BuffType.Sub marks a burden from another guild, whatever the sign of its value
    [InlineData(RunBuffKind.Attack, 0.1f, BuffType.Sub, "敌人伤害 +10%")]
    [InlineData(RunBuffKind.Attack, -0.1f, BuffType.Sub, "敌人伤害 +10%")]
    [InlineData(RunBuffKind.Attack, -0.1f, BuffType.Add, "敌人伤害 -10%")]
    [InlineData(RunBuffKind.Health, 0.15f, BuffType.Add, "敌人生命 +15%")]
    // For speeds, Add always means faster and Sub slower, whatever the sign of the value
    [InlineData(RunBuffKind.MoveSpeed, -0.2f, BuffType.Add, "移动速度加快20%")]
    [InlineData(RunBuffKind.Digging, 0.125f, BuffType.Sub, "挖矿速度减慢12.5%")]
    [InlineData(RunBuffKind.Critical, 1, BuffType.Add, "")] // the vein has no buffs of this kind
    public void The_text_of_a_vein_buff_says_what_it_changes(
        int kind,
        float value,
        BuffType side,
        string text
    ) => Assert.Equal(text, GuildConst.GetBuffInfo(kind, value, side));

    /// <summary>
    /// The limit itself is still written out in full. One above it, 100001 / 1000 = 100.001, is
    /// rounded to 100千.
    /// </summary>
    [Theory]
    [InlineData(100_000, "100000")]
    [InlineData(100_001, "100千")]
    // A half is rounded to the even number
    [InlineData(150_500, "150千")]
    [InlineData(151_500, "152千")]
    public void Experience_above_100000_is_written_in_thousands(int exp, string text) =>
        Assert.Equal(text, V_Gameing_UI_Guild_Sys.InThousands(exp));

    [Fact]
    public void The_guilds_tasks_of_the_day_change_at_midnight()
    {
        const int saturday = 6;
        using var session = new Session(new SessionSetup { Account = Account.Mid, Day = saturday });
        var guild = Registry.GuildWindows.Membership;
        // The day's lists are read below, so the membership must have arrived first.
        session.RunUntil(() => guild.selfGuild != null);
        Assert.Equal(
            (6, 4),
            (guild.donateListToday.Distinct().Count(), guild.recyclingListToday!.Distinct().Count())
        );
        // A copy, because comparing the list with itself would hide a change made in place.
        int[] asked = [.. guild.donateListToday];
        // Every kind of daily record is set and saved, so that the next reply has something to
        // keep and midnight something to clear.
        guild.recyclingListToday![2].hasGet = 1;
        SaveUtil.saveGuildRecyclingToday();
        SaveUtil.saveGuildSignInData(isSignSilver: true, isSignGold: true);
        SaveUtil.saveAlreadyGuildDonateToday([ItemKey.MineralWater]);
        guild.VeinDay.EntriesToday = 2;
        SaveUtil.saveGuildMineDataToday();

        // Fetches the guild from the server and applies the reply, which must not wipe what the
        // player has done today.
        void Ask() =>
            guild.setUserGuildInfo(
                session.AwaitReply(tell => MyHttpUtil.getUserGuildInfo(tell)).GetProperty("guild")
            );
        object Day() =>
            new
            {
                SignedWithCoins = guild.isSignSilver,
                SignedWithGold = guild.isSignGold,
                Given = guild.alreadyDonateList.Count,
                Digs = guild.VeinDay.EntriesToday,
            };

        Ask();
        Assert.Equal(
            new
            {
                SignedWithCoins = true,
                SignedWithGold = true,
                Given = 1,
                Digs = 2,
            },
            Day()
        );
        Assert.Equal(asked, guild.donateListToday);
        Assert.Equal([0, 0, 1, 0], guild.recyclingListToday!.Select(trade => trade.hasGet));

        session.Skip(TimeSpan.FromDays(1));
        // No reply is applied by hand here: the game must notice midnight by itself.
        session.RunUntil(() => !guild.isSignSilver);
        Assert.Equal(
            new
            {
                SignedWithCoins = false,
                SignedWithGold = false,
                Given = 0,
                Digs = 0,
            },
            Day()
        );
        Assert.All(guild.recyclingListToday!, trade => Assert.Equal(0, trade.hasGet));
        // On Sunday the player claims the reward for Saturday's contest, and on Monday the reward still counts as claimed
        guild.VeinDay.PlaceRewardTaken = 1;
        SaveUtil.saveGuildMineDataToday();
        session.Skip(TimeSpan.FromDays(1));
        Ask();
        Assert.Equal(1, guild.VeinDay.PlaceRewardTaken);

        session.Skip(TimeSpan.FromDays(1));
        session.AwaitReply(tell => MyHttpUtil.getUserGuildInfo(tell)); // any reply tells the game that a new day has begun
        // The signing comes after the new day was noticed but before the guild's data is applied,
        // so applying it must not clear the signing along with yesterday's records.
        guild.NoteSigning(withGold: true);
        Ask();
        Assert.Equal(
            new
            {
                SignedWithCoins = false,
                SignedWithGold = true,
                Given = 0,
                Digs = 0,
            },
            Day()
        );

        guild.VeinDay.PlaceRewardTaken = 1;
        SaveUtil.saveGuildMineDataToday();
        // It is Tuesday, so six days lead to the next Monday. Another Saturday has passed by then,
        // and the claim for the earlier contest no longer counts.
        session.Skip(TimeSpan.FromDays(6));
        Ask();
        Assert.Equal(0, guild.VeinDay.PlaceRewardTaken);
    }

    /// <summary>
    /// The level is checked before the membership: at 17 the player reads that the guild opens at
    /// level 18, and at 18 that he has not joined one. Neither case may open a window.
    /// </summary>
    [Theory]
    [InlineData(17, "联盟18级开启")]
    [InlineData(18, "尚未加入联盟")]
    public void A_quest_does_not_open_the_guild_for_a_player_who_is_no_member(int level, string says)
    {
        using var session = new Session(
            new SessionSetup { Account = Account.Mid with { Guild = GuildRole.None }, Level = level }
        );
        Registry.GuildWindows.jumpToGuild(FeatureKind.GuildSignIn);
        session.RunUntil(() => Registry.Hud.ToastText.Text == says);
        Assert.False(Registry.Hud.IsAsideForWindow);
    }
}

/*
 * Plays a fixed story with three new players, in which each request prepares the ground for later
 * ones. Ann founds a guild, Bob is let in and Cat is turned away, so that both answers to an
 * application are tried. Make runs the chapters in order and hands the guild's id from Founding to
 * the chapters that need it. The time of each request goes to the callback that the players were
 * given when they joined. CrowdBench compares tours by position, so the number and order of
 * requests mustn't depend on the server's answers.
 */
namespace Bench;

/// <summary>Makes every request that the server knows, as three newcomers.</summary>
internal sealed class Tour(BenchServer server, BenchPlayer ann, BenchPlayer bob, BenchPlayer cat)
{
    private const int Hunt = BenchServer.HuntNumber;

    public static async Task Make(BenchServer server, Action<string, double> timed)
    {
        // C# evaluates the arguments from left to right, so Ann, Bob and Cat join one after
        // another and their requests have the same positions in every tour.
        var tour = new Tour(
            server,
            await server.Join(timed),
            await server.Join(timed),
            await server.Join(timed)
        );
        // The order matters: Founding must let Bob in before GuildDay acts as him in the guild,
        // and Leaving comes last because it takes the members out again.
        await tour.Account();
        await tour.Friends();
        string guild = await tour.Founding();
        await tour.GuildDay(guild);
        await tour.RankingsAndEvents(guild);
        await tour.Leaving();
    }

    /// <summary>Each line has the name of a request, followed by its fields.</summary>
    private static async Task Ask(BenchPlayer player, string lines)
    {
        // Requests are sent one by one, each after the answer to the last. Lines are split at '\n'
        // alone, so this source file needs plain '\n' line ends, or a '\r' would stick to the last
        // field of a raw string's line.
        foreach (string line in lines.Split('\n'))
        {
            // Splits at the first space only: "user.pay orderNo=A amount=6" becomes "user.pay" and
            // "orderNo=A amount=6". A line without a space, such as "game.getTip", has no second
            // part and sends empty fields.
            string[] words = line.Split(' ', 2);
            await player.Ask(words[0], words.ElementAtOrDefault(1) ?? "");
        }
    }

    /// <summary>
    /// Writes come before the reads that look for them: the big data is saved before it is listed
    /// and fetched, and order A is paid before its result is pulled.
    /// </summary>
    private Task Account() =>
        Ask(
            ann,
            """
            game.getVersion version=1.001
            game.getServerTime
            game.getNewsPublic
            game.getTip
            game.getOtherPlayerData userid=1 keys=item_about_list_2|displayName
            user.getNews
            user.claimMail mailId=1
            user.useVerifyCode code=NONE
            user.getEvent
            user.getFlag
            user.updateOrderRefundStatus
            user.updateAdultStatus adult=1
            user.savePlayerBigData level=30 playerAllData=pack
            user.getPlayerBigDataList
            user.getPlayerBigData keys=playerAllData
            user.operationlog key=gold value=500_-20_480_S
            user.mark key=map value=1
            user.pay orderNo=A amount=6 status=0
            user.pullChargeResult orderNo=A
            user.getUnbilledOrderList
            user.getChargeAmount
            """
        );

    /// <summary>
    /// Bob and Cat both ask Ann, because she accepts one request and refuses the other. Bob's
    /// notification must also be sent before Ann pulls hers. She deletes him at the end, after the
    /// requests that treat him as a friend.
    /// </summary>
    private async Task Friends()
    {
        await Ask(
            bob,
            $"user.sendFriendRequest userid={ann.Id}\nuser.pushRollingNotification type=3 message=3|{bob.Id}|Bob|0|0|2"
        );
        await Ask(cat, $"user.sendFriendRequest userid={ann.Id}");
        await Ask(
            ann,
            $"""
            user.pullRollingNotification
            user.getClosePlayers
            user.getRecommendFriends
            user.search userid=1
            user.getFriendRequestList rankCount=50
            user.acceptFriendRequest userid={bob.Id}
            user.refuseFriendRequest userid={cat.Id}
            user.getFriendList rankCount=50
            user.likeFriend userid={bob.Id}
            user.batchLikeFriend
            user.visitPlayer userid={bob.Id}
            user.invitePlayer userid={bob.Id}
            user.like userid={bob.Id} itemName=chapter
            user.deleteFriend userid={bob.Id}
            """
        );
    }

    private async Task<string> Founding()
    {
        await Ask(ann, "guild.getGuildList page=1 size=20 crowd=0");
        string guild = await ann.FoundGuild(),
            apply = $"guild.applyGuild guildid={guild}";
        await Ask(ann, "guild.setAutoReview review=1\nguild.updateGuildAnnouncement announcement=hello");
        // Bob applies again after cancelling, so that the cancellation is tried and Ann still
        // finds an application to approve.
        await Ask(bob, $"{apply}\nguild.cancelApplyGuild guildid={guild}\n{apply}");
        // Cat's application is there to be rejected, which leaves her without a guild until she
        // joins one in Leaving.
        await Ask(cat, apply);
        await Ask(
            ann,
            $"""
            guild.getGuildApply guildid={guild}
            guild.approveGuildApply userid={bob.Id}
            guild.rejectGuildApply userid={cat.Id}
            """
        );
        return guild;
    }

    private async Task GuildDay(string guild)
    {
        // Ann and Bob both sign and donate, so the logs that Ann reads below have entries of more
        // than one member.
        foreach (var member in new[] { ann, bob })
            await Ask(
                member,
                """
                guild.sign type=1 exp=100 contribution=50
                guild.sign type=2 exp=300 contribution=150
                guild.donate goodkey=water1 exp=50 contribution=25
                guild.donate goodkey=bullet3 exp=50 contribution=25
                """
            );
        // The server chooses the boss's id, so it has to be read from the answer before Ann can
        // ask about that boss. If the answer lists no boss, this throws and ends the tour.
        var boss = (await bob.Ask("guild.searchGuildBoss")).GetProperty("boss")[0].GetProperty("cache_id");
        await Ask(
            ann,
            $"""
            guild.getGuildMembers guildid={guild}
            guild.commitGuildChapter exp=100 contribution=50
            guild.getGuildSignLog
            guild.getGuildDonateLog
            guild.getGuildChapterLog
            guild.getGuildZoneRank
            guild.getGuildBigZoneRank
            guild.getGuildBossList status=1
            guild.getGuildBossInfo cache_id={boss}
            guild.checkGuildBossChallengeStatus cache_id={boss}
            guild.commitGuildBossDamage cache_id={boss} damage=1.1
            guild.getGuildBossLog cache_id={boss}
            user.getNotice
            mine.commitActivity
            mine.commitMineral mineral=102
            mine.commitBuff buff=10 level=0.05
            mine.commitDebuff guildid=1 buff=10 level=-0.05
            mine.getGuildMineInfo
            mine.getGuildMineRank
            mine.getGuildMineLog
            """
        );
    }

    /// <summary>
    /// Ann enters a score on three boards before she reads rankings, so that she has a place of her
    /// own there. For the hunt she writes to the board of day 2, whose name ends in _2, and reads
    /// the boards of the whole hunt, whose names lack the day.
    /// </summary>
    private Task RankingsAndEvents(string guild) =>
        Ask(
            ann,
            $"""
            user.updateRank rankName=power_rank_1 rankValue=50
            user.updateRank rankName=hunting_rank_{Hunt}_2 rankValue=50
            user.updateRank rankName={server.EventBoard} rankValue=50
            user.getRank rankName=power_rank_1 length=1
            user.getRank rankName=power_rank_muli_server length=1
            user.getRank rankName={server.EventBoard} length=100
            user.getRank rankName=hunting_rank_{Hunt} length=50
            user.getRank rankName=guild_user_hunting_rank_{Hunt}_{guild} length=50
            user.getRank rankName=group_hunting_rank_{Hunt}_-2_1 length=50
            user.getPeakRank rankName=power_rank_1 length=5
            user.getHuntingInfo rank_name=hunting_rank_{Hunt} hunting_status=2
            guild.getGuildHuntingRank rank_name=guild_hunting_rank_{Hunt}
            game.getFestival
            game.getLottery
            game.getPrayer
            game.getHolidayRankReward id={server.EventId}
            game.getLotteryRankReward id={server.EventId}
            game.getPrayerRankReward id={server.EventId}
            material.join
            material.getRandUsers length=20
            material.getReceiveTime
            """
        );

    private async Task Leaving()
    {
        // Bob has to be kicked while Ann still leads the guild, so she quits second.
        await Ask(ann, $"guild.kickGuildMember userid={bob.Id}\nguild.quitGuild");
        await Ask(cat, "guild.joinGuildQuick");
        // This request names no guild, so Cat learns whose guild she is in from her hall
        // afterwards.
        server.LetMemberBeOld(cat.Id);
        var leader = (await cat.Hall()).GetProperty("commanderid");
        // The transfer names the same player as the impeachment, to hand the guild back before Cat
        // quits. Her membership is aged above, ahead of the impeachment.
        await Ask(
            cat,
            $"guild.impeachGuildCommander userid={leader}\nguild.transferGuild userid={leader}\nguild.quitGuild"
        );
    }
}

using EmberWilds.Server.Accounts;
using EmberWilds.Server.Goods;
using EmberWilds.Server.Players;
using EmberWilds.Server.Social;

namespace EmberWilds.Server.Calls;

/// <summary>Every request that the game can make, and who answers it.</summary>
internal static class Requests
{
    private static readonly Dictionary<string, Func<Call, Reply>> All = new(StringComparer.Ordinal)
    {
        ["account.alogin"] = Logins.ToAccount,
        ["account.ulogin"] = Logins.ToZone,

        ["game.getVersion"] = Versions.Compare,
        ["game.getServerTime"] = _ => [],
        ["game.getNewsPublic"] = Notices.News,
        ["game.getTip"] = call => new() { ["tip"] = call.Settings.Tip },
        ["game.getOtherPlayerData"] = Profiles.Read,
        // A reply without a title: no event runs
        ["game.getFestival"] = _ => [],
        ["game.getLottery"] = _ => [],
        ["game.getPrayer"] = _ => [],
        ["game.getHolidayRankReward"] = _ => [],
        ["game.getLotteryRankReward"] = _ => [],
        ["game.getPrayerRankReward"] = _ => [],

        ["user.getRank"] = Boards.Read,
        ["user.getPeakRank"] = Boards.Read,
        ["user.updateRank"] = Scores.Write,
        ["user.like"] = Boards.Like,
        ["user.getClosePlayers"] = Friends.Near,
        ["user.getRecommendFriends"] = Friends.Recommended,
        ["user.getFriendList"] = Friends.List,
        ["user.getFriendRequestList"] = Friends.Asking,
        ["user.search"] = Friends.Search,
        ["user.sendFriendRequest"] = Friends.Ask,
        ["user.acceptFriendRequest"] = Friends.Accept,
        ["user.refuseFriendRequest"] = Friends.Refuse,
        ["user.deleteFriend"] = Friends.Part,
        ["user.likeFriend"] = Friends.Give,
        ["user.batchLikeFriend"] = Friends.GiveAll,
        ["user.visitPlayer"] = call => Visits.Leave(call, Visits.Visit),
        ["user.invitePlayer"] = call => Visits.Leave(call, Visits.Invitation),
        ["user.pushRollingNotification"] = Notices.Push,
        ["user.pullRollingNotification"] = Notices.Pull,

        ["user.getNotice"] = Mails.Waiting,
        ["user.getNews"] = Mails.List,
        ["user.claimMail"] = Mails.Claim,
        ["user.useVerifyCode"] = Codes.Use,
        ["user.getEvent"] = Seasons.Read,
        ["user.getFlag"] = _ => Reply.Ok(false),
        ["user.updateOrderRefundStatus"] = _ => Reply.Ok(),
        ["user.savePlayerData"] = Profiles.Write,
        ["user.savePlayerBigData"] = Saves.Write,
        ["user.getPlayerBigDataList"] = Saves.List,
        ["user.getPlayerBigData"] = Saves.Read,
        ["user.operationlog"] = Logs.Write,
        ["user.mark"] = Logs.Write,
        ["user.pay"] = Orders.Write,
        ["user.pullChargeResult"] = Orders.Result,
        ["user.getUnbilledOrderList"] = Orders.Unbilled,
        ["user.getChargeAmount"] = Orders.Amount,
        ["user.updateAdultStatus"] = _ => Reply.Ok(),
        ["user.getHuntingInfo"] = _ =>
            new()
            {
                ["hunting"] = new
                {
                    lastHuntingRankNo = "0",
                    lastGuildHuntingRankNo = "0",
                    lastGroupHuntingRankNo = "0",
                    group = "1",
                },
            },

        // No guild is founded yet: who looks for one finds none
        ["guild.getGuildList"] = Empty,
        ["guild.getUserGuildInfo"] = Empty,
        ["guild.createGuild"] = Closed,
        ["guild.joinGuildQuick"] = NoGuild,
        ["guild.quitGuild"] = NotInGuild,
        ["guild.applyGuild"] = Closed,
        ["guild.cancelApplyGuild"] = Empty,
        ["guild.getGuildApply"] = Empty,
        ["guild.approveGuildApply"] = NotInGuild,
        ["guild.rejectGuildApply"] = NotInGuild,
        ["guild.kickGuildMember"] = NotInGuild,
        ["guild.transferGuild"] = NotInGuild,
        ["guild.impeachGuildCommander"] = NotInGuild,
        ["guild.setAutoReview"] = NotInGuild,
        ["guild.updateGuildAnnouncement"] = NotInGuild,
        ["guild.getGuildMembers"] = Empty,
        ["guild.getGuildZoneRank"] = Empty,
        ["guild.getGuildBigZoneRank"] = Empty,
        ["guild.sign"] = NotInGuild,
        ["guild.donate"] = NotInGuild,
        ["guild.getGuildSignLog"] = Empty,
        ["guild.getGuildDonateLog"] = Empty,
        ["guild.commitGuildChapter"] = NotInGuild,
        ["guild.getGuildChapterLog"] = Empty,
        ["guild.searchGuildBoss"] = NotInGuild,
        ["guild.getGuildBossList"] = _ => new() { ["boss"] = Reply.None },
        ["guild.getGuildBossInfo"] = NotInGuild,
        ["guild.getGuildBossLog"] = Empty,
        ["guild.checkGuildBossChallengeStatus"] = NotInGuild,
        ["guild.commitGuildBossDamage"] = NotInGuild,
        ["guild.getGuildHuntingRank"] = Empty,
        ["mine.getGuildMineInfo"] = _ =>
            new()
            {
                ["mine"] = new
                {
                    rank = "0",
                    mineral = "0",
                    buff = Reply.None,
                },
            },
        ["mine.getGuildMineRank"] = Empty,
        ["mine.getGuildMineLog"] = Empty,
        ["mine.commitMineral"] = NotInGuild,
        ["mine.commitActivity"] = NotInGuild,
        ["mine.commitBuff"] = NotInGuild,
        ["mine.commitDebuff"] = NotInGuild,
        ["material.join"] = Empty,
        ["material.getRandUsers"] = Empty,
        ["material.getReceiveTime"] = Empty,
    };

    public static Reply Answer(Call call) =>
        All.TryGetValue(call.Name, out var answer) ? answer(call) : throw new Refusal(Refusal.NotUnderstood);

    private static Reply Empty(Call call) => Reply.Nothing();

    // Codes that the game has words for
    private static Reply Closed(Call call) => throw new Refusal(Refusal.SystemError);

    private static Reply NoGuild(Call call) => throw new Refusal("-10008");

    private static Reply NotInGuild(Call call) => throw new Refusal("-10012");
}

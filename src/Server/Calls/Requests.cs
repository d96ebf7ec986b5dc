/*
 * Maps the name of each request to the method that answers it. Answers calls Answer here once it
 * has found the login, and the chosen method gets the Call, works in that call's transaction and
 * returns the members of "data". A method refuses by throwing a Refusal, which Answers turns into
 * a message. The table is filled once and only read after that, so requests can share it without a
 * lock.
 */
using EmberWilds.Server.Accounts;
using EmberWilds.Server.Events;
using EmberWilds.Server.Goods;
using EmberWilds.Server.Guilds;
using EmberWilds.Server.Players;
using EmberWilds.Server.Social;
using EmberWilds.Wire;

namespace EmberWilds.Server.Calls;

/// <summary>
/// To add a request, write a method that takes a Call and returns a Reply, and enter it in the
/// table under a name with the right prefix.
/// </summary>
internal static class Requests
{
    /// <summary>
    /// The prefix matters beyond the name: Answers demands a player for everything except
    /// "account." and "game.", so methods under those two can meet Player 0 and have to cope with
    /// it, as Logins.ToZone does by checking the account. Names are case-sensitive. A name entered
    /// twice raises no error; the later entry silently replaces the earlier one.
    /// "game.getServerTime" can return an empty reply because Answers adds "time" to each reply.
    /// Two names may share a method, as "user.operationlog" and "user.mark" do.
    /// </summary>
    private static readonly Dictionary<string, Func<Call, Reply>> All = new(StringComparer.Ordinal)
    {
        ["account.alogin"] = Logins.ToAccount,
        ["account.ulogin"] = Logins.ToZone,

        ["game.getVersion"] = Versions.Compare,
        ["game.getServerTime"] = _ => [],
        ["game.getNewsPublic"] = Notices.News,
        ["game.getTip"] = call => new() { ["tip"] = call.Settings.Tip },
        ["game.getOtherPlayerData"] = Profiles.Read,
        ["game.getFestival"] = EventRounds.Holiday,
        ["game.getLottery"] = EventRounds.VendingMachine,
        ["game.getPrayer"] = EventRounds.Blessing,
        ["game.getHolidayRankReward"] = EventRounds.HolidayRewards,
        ["game.getLotteryRankReward"] = EventRounds.VendingRewards,
        ["game.getPrayerRankReward"] = EventRounds.BlessingRewards,

        ["user.getRank"] = Boards.Read,
        ["user.getPeakRank"] = Boards.ReadHall,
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
        ["user.deleteFriend"] = Friends.EndFriendship,
        ["user.likeFriend"] = Friends.Give,
        ["user.batchLikeFriend"] = Friends.GiveToAll,
        ["user.visitPlayer"] = call => Visits.Note(call, Visits.Visit),
        ["user.invitePlayer"] = call => Visits.Note(call, Visits.Invitation),
        ["user.pushRollingNotification"] = Notices.Push,
        ["user.pullRollingNotification"] = Notices.Pull,

        ["user.getNotice"] = Mails.Waiting,
        ["user.getNews"] = Mails.List,
        ["user.claimMail"] = Mails.Claim,
        ["user.useVerifyCode"] = Codes.Use,
        ["user.getEvent"] = Seasons.Read,
        ["user.getFlag"] = Testers.HasTitle,
        ["user.updateOrderRefundStatus"] = Testers.ClaimRefund,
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
        ["user.updateAdultStatus"] = Logins.NoteAdult,
        ["user.getHuntingInfo"] = Hunts.Standing,

        ["guild.getGuildList"] = GuildLists.Page,
        ["guild.getUserGuildInfo"] = Hall.Own,
        ["guild.createGuild"] = Joining.Found,
        ["guild.joinGuildQuick"] = Joining.Quickly,
        ["guild.quitGuild"] = Members.Leave,
        ["guild.applyGuild"] = Joining.Apply,
        ["guild.cancelApplyGuild"] = Joining.Withdraw,
        ["guild.getGuildApply"] = Joining.Applicants,
        ["guild.approveGuildApply"] = Joining.Approve,
        ["guild.rejectGuildApply"] = Joining.Reject,
        ["guild.kickGuildMember"] = Members.Dismiss,
        ["guild.transferGuild"] = Members.HandOver,
        ["guild.impeachGuildCommander"] = Members.Impeach,
        ["guild.setAutoReview"] = Hall.SetReview,
        ["guild.updateGuildAnnouncement"] = Hall.Announce,
        ["guild.getGuildMembers"] = Members.List,
        ["guild.getGuildZoneRank"] = GuildLists.OfZone,
        ["guild.getGuildBigZoneRank"] = GuildLists.OfAllZones,
        ["guild.sign"] = Deeds.Sign,
        ["guild.donate"] = Deeds.Give,
        ["guild.getGuildSignLog"] = Deeds.SignLog,
        ["guild.getGuildDonateLog"] = Deeds.GiftLog,
        ["guild.commitGuildChapter"] = Deeds.FightChapter,
        ["guild.getGuildChapterLog"] = Deeds.ChapterLog,
        ["guild.searchGuildBoss"] = Bosses.Search,
        ["guild.getGuildBossList"] = Bosses.List,
        ["guild.getGuildBossInfo"] = Bosses.Look,
        ["guild.getGuildBossLog"] = Bosses.Log,
        ["guild.checkGuildBossChallengeStatus"] = Bosses.MayFight,
        ["guild.commitGuildBossDamage"] = Bosses.Strike,
        ["guild.getGuildHuntingRank"] = GuildHunts.Ranking,

        ["mine.getGuildMineInfo"] = OreVeinNews.Standing,
        ["mine.getGuildMineRank"] = OreVeinNews.Ranking,
        ["mine.getGuildMineLog"] = OreVeinNews.Log,
        ["mine.commitMineral"] = OreVein.Bring,
        ["mine.commitActivity"] = OreVein.Enter,
        ["mine.commitBuff"] = OreVein.Buff,
        ["mine.commitDebuff"] = OreVein.Debuff,

        ["material.join"] = Supplies.SignUp,
        ["material.getRandUsers"] = Supplies.Names,
        ["material.getReceiveTime"] = Supplies.WhenFull,
    };

    /// <summary>
    /// A view of the table's keys, whose order callers shouldn't rely on.
    /// </summary>
    public static IEnumerable<string> Names => All.Keys;

    /// <summary>
    /// An unknown name is refused like other requests that aren't accepted, but the login is
    /// checked first. Without a login, "game.nothing" therefore gets NotAccepted, while
    /// "user.nothing" has already got LoginExpired from Answers.
    /// </summary>
    public static Reply Answer(Call call) =>
        All.TryGetValue(call.Name, out var answer) ? answer(call) : throw new Refusal(RefusalCode.NotAccepted);
}

/*
 * Fetches the server's notice and spreads its contents over the game. BeginDay asks for it unless
 * the player is visiting; the answer runs through HearNotice to getNoticeTimeSucc, which updates
 * windows, the map, guild and friends, settings and names, while a failure makes getNoticeTimeErr
 * ask again later. AskForNewsOfOthers is a loop of its own that passes its answers to HearOthers
 * only. Both ways can bring the same gifts, so TakeGifts compares the message's number with the
 * one in the save.
 */
using System.Globalization;
using System.Text.Json;

namespace EmberWilds;

public partial class Map_99X_Load
{
    private const float AskAgainSeconds = 10;

    /// <summary>
    /// The friend requests counted in the last answer. The icon opens only when the number rises:
    /// from 2 to 3 it does, from 3 to 3 it doesn't.
    /// </summary>
    private int _asking;

    public void BeginDay()
    {
        if (!Registry.IsVisiting)
            MyHttpUtil.getNotice(HearNotice, getNoticeTimeErr);
    }

    /// <summary>
    /// Plans its own next run without waiting for the answer, so a failed request doesn't end the
    /// loop. Each call from elsewhere would start one more loop beside it.
    /// </summary>
    private void AskForNewsOfOthers()
    {
        MyHttpUtil.getNotice(HearOthers);
        Announce.To(() => Registry.GuildWindows?.ListenToMates());
        After(ListenAgainSeconds, AskForNewsOfOthers, realTime: true);
    }

    public void getNoticeTimeSucc(JsonElement reply)
    {
        var notice = new GetNoticeResultData(
            ClacUtil.intToTime(reply.Number("time")),
            reply.Text("mail", "0")
        );
        Announce.To(() => Registry.Hud?.SupplyDropWindow.checkGenNew());
        if (IsShelter && notice.mail > 0)
            Registry.HasUnreadMail = true;
        if (reply.Has("receive_time"))
            Announce.To(() =>
                Registry.ZoneSuppliesWindow?.checkPoint(ClacUtil.intToTime(reply.Number("receive_time")))
            );
        Announce.To(() => Registry.Hud?.WeekendSupplies.checkBtnShow(notice.time));
        Announce.To(() => Registry.StageChallengeWindow?.openEnterBtn());
        // The answer may come when this map is already gone. Only the news on the map depends on
        // it; the steps after this still run.
        if (Exists && !Registry.IsVisiting)
            ShowNews(notice);
        HearOthers(reply);
        Tune(reply.Text("real_set_1").Split('*'));
        LockNames(reply.Text("real_set_2").Split('*'));
    }

    public void HearNotice(JsonElement reply) => getNoticeTimeSucc(reply);

    /// <summary>Reads what the server tells of the guild, of friends and of gifts.</summary>
    private void HearOthers(JsonElement reply)
    {
        // A missing key leaves the flag as it was, since not every answer need speak of the boss.
        if (reply.Has("boss"))
            Registry.HasGuildBossToFight = reply.Text("boss") == Noted.Yes;
        if (reply.Has("boss_search"))
            Registry.CanFindGuildBoss = reply.Text("boss_search") == Noted.Yes;
        Announce.To(() => Registry.GuildWindows?.ShowDots());
        // Here a missing key does count, as zero requests, and so hides the dots.
        int asking = reply.Has("friends_asking") ? (int)reply.Number("friends_asking") : 0;
        if (asking > _asking)
            Announce.To(() => Registry.ShelterWindows?.openFriendNewIcon());
        else if (asking == 0)
            Announce.To(() => Registry.ShelterWindows?.HideFriendDots());
        _asking = asking;
        TakeGifts(reply);
    }

    /// <summary>Takes the gifts of an answer, unless an earlier answer has brought them already.</summary>
    private void TakeGifts(JsonElement reply)
    {
        // "gifts" is the number of the message, not of the gifts in it. The server repeats a message until the game has confirmed its number
        int telling = reply.Has("gifts") ? (int)reply.Number("gifts") : 0;
        // With 7 in the save, message 7 is skipped and message 8 is taken. A message without a
        // number can't be compared, so its gifts are taken each time.
        if (telling > 0 && telling <= SaveUtil.loadHeardGifts())
            return;
        // Letters and number belong together: the number alone would lose the gifts, and the
        // letters alone would come again when the server repeats the message.
        SaveUtil.AllOrNothing(() =>
        {
            reply.List<GuildBossKillData>("boss_killed").ForEach(sendMailOnGuildBossKilled);
            HubMails.ThankFriends(Acquaintances.Read(reply, "friendLike"));
            if (telling > 0)
                SaveUtil.saveHeardGifts(telling);
        });
    }

    /// <summary>Asks for the news again.</summary>
    public void getNoticeTimeErr(GetResultError error) => After(AskAgainSeconds, AskForNews, realTime: true);

    public void sendMailOnGuildBossKilled(GuildBossKillData data) => HubMails.ShareGuildBoss(data);

    private static void Tune(string[] fields)
    {
        // Needs at least five fields and ignores any further ones; with fewer, all the settings
        // stay as they are.
        if (fields is not [var christmas, var allSeconds, var baseSeconds, var gotRarity, var lostRarity, ..])
            return;
        Registry.IsChristmas = christmas == Noted.Yes;
        Take(allSeconds, ref Consts.SecondsBetweenUploadsOfSave);
        Take(baseSeconds, ref Consts.SecondsBetweenProfiles);
        Take(gotRarity, ref Consts.const_log_for_get_item_rarity);
        Take(lostRarity, ref Consts.const_log_for_del_item_rarity);
    }

    private static void Take<T>(string text, ref T setting)
        where T : IParsable<T>
    {
        // Text that can't be parsed leaves the present value in place, so one bad field doesn't
        // spoil the others.
        if (T.TryParse(text, CultureInfo.InvariantCulture, out var value))
            setting = value;
    }

    private static void LockNames(string[] fields)
    {
        // Split returns at least one field, so fields[0] exists even for an empty text, which then
        // keeps the present state.
        if (fields[0].Length > 0)
            Registry.IsNamingClosed = fields[0] == Noted.Yes;
        // The two names are replaced together, and only when at least three fields have come.
        if (fields is [_, var player, var guild, ..])
            (Registry.NameWhileClosed, Registry.GuildNameWhileClosed) = (player, guild);
    }

    /// <summary>Shows the news on the map.</summary>
    private void ShowNews(GetNoticeResultData notice)
    {
        if (IsShelter)
        {
            if (notice.mail > 0)
                mail?.showTalkIcon(true);
            LayOutSkinMaterial(notice.time);
            return;
        }
        foreach (var plots in food_998_group_arr)
            plots.init();
        // The merchant would leave if he were initialised again
        if (map_998_trip_shop is { isInitSucc: false } merchant)
            merchant.init(new GetTimeResultData(notice.time));
    }

    private void LayOutSkinMaterial(DateTime now)
    {
        var saved = new SavedRecord("material of the day", SaveUtil.loadDailySkinMAbout());
        bool isThere = saved.Text(1) == Noted.No;
        // Material that still lies there stays, whatever its day. Once it has been taken, new
        // material comes only when the server's date differs from the saved one: taken on the 3rd,
        // it is missing for the rest of that day and back on the 4th.
        if (!isThere && saved.Time(0).Date != now.Date)
        {
            // Saved at once with the new day, so that the next notice finds this day's material
            // already laid out.
            SaveUtil.saveDailySkinMAbout(ClacUtil.timeToStr(now), count: 0);
            isThere = true;
        }
        dailySkinMCanPick?.Active = isThere;
        dailySkinMCanPick2?.Active = isThere && Registry.SpecialSurvivorNames.Contains("heng_heng");
        dailySkinMDontPick?.Active = !isThere;
    }
}

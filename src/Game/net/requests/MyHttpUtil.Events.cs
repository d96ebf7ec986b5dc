/*
 * Asks the server about timed events, the hunting contest and the zone's shared supplies, and
 * hands the answers to the event objects in Registry or to the caller's callback. The three
 * settings requests share Configure, which decides when an event has to close. The rank reward
 * requests pass on the raw JSON together with the next event's settings. The hunting request first
 * works out from the region's day which hunt to ask for.
 */
using System.Text.Json;

namespace EmberWilds;

public static partial class MyHttpUtil
{
    /// <summary>
    /// Registry.HolidayEvent must exist before the answer arrives, as both the reading and the
    /// closing use it without a test for null. The same holds for the other two events below.
    /// </summary>
    public static void getFestival() =>
        Configure(
            "game.getFestival",
            json => Registry.HolidayEvent!.Init(json),
            () => Registry.HolidayEvent!.IsOpen = false
        );

    public static void getAutoSellData() =>
        Configure(
            "game.getLottery",
            json => Registry.VendingMachineEvent!.Init(json),
            () => Registry.VendingMachineEvent!.IsOpen = false
        );

    public static void AskForVendingMachine() => getAutoSellData();

    public static void getBlessingData() =>
        Configure(
            "game.getPrayer",
            json => Registry.BlessingEvent!.Init(json),
            () => Registry.BlessingEvent!.IsOpen = false
        );

    /// <summary>
    /// Asks for an event's settings. If they can't be read, the event is closed until the server sends better ones.
    /// </summary>
    private static void Configure(string method, Action<string> init, Action close) =>
        AskWithSpinner(
            method,
            fields: null,
            data =>
            {
                // Guard returns false when init fails, for example on settings that it can't read.
                // The event may then be only half set up, so it is closed.
                if (!Guard(FailurePrefix(method), () => init(data.GetRawText())))
                    close();
            },
            error =>
            {
                LogFailure(method + " ", error);
                // Silence says nothing about the event, so it keeps its present state. A refusal
                // by the server closes it.
                if (error != NobodyAnswered)
                    close();
            }
        );

    /// <summary>
    /// The settings of the next event travel with the request and reach InitRankScoreReward
    /// together with the reward, so that one call gets both.
    /// </summary>
    public static void getHolidayRankReward(string id, string nextEventJson) =>
        AskWithSpinner(
            "game.getHolidayRankReward",
            Fields(("id", id)),
            data => Registry.HolidayEvent!.InitRankScoreReward(data.GetRawText(), nextEventJson)
        );

    public static void getAutoSellRankReward(string id, string nextEventJson) =>
        AskWithSpinner(
            "game.getLotteryRankReward",
            Fields(("id", id)),
            data => Registry.VendingMachineEvent!.InitRankScoreReward(data.GetRawText(), nextEventJson)
        );

    public static void getPrayerRankReward(string id, string nextEventJson) =>
        AskWithSpinner(
            "game.getPrayerRankReward",
            Fields(("id", id)),
            data => Registry.BlessingEvent!.InitRankScoreReward(data.GetRawText(), nextEventJson)
        );

    public static void getBetaTitle() =>
        Ask(
            "user.getFlag",
            fields: null,
            data =>
            {
                // Without "ok" the player isn't entitled to the title, and neither the player nor
                // the save is changed.
                if (!data.IsOn("ok"))
                    return;
                Registry.Player.Titles.Win(TitleKind.EarlyPlayer);
                SaveUtil.saveBETATitle();
            }
        );

    // ---- the hunting contest runs in cycles of three days: two days of hunting, and one on which the places are settled

    /// <summary>
    /// Asks for the player's group in the present hunt, and for his places in the last hunt that has ended.
    /// </summary>
    /// <param name="id">The number of the hunt that the player took part in.</param>
    public static void getHuntingActivityData(
        Action<JsonElement, int>? resultCallback,
        Action errorCallback,
        int id
    )
    {
        const string Running = "1",
            Over = "2";
        // Whole-number division, with 3 days to a cycle: hunt 2 covers the days 6 to 8. On day 7
        // this gives 8 / 3 - 1 = 1, so hunt 1 is the last one over; on day 8 it gives 9 / 3 - 1 =
        // 2. On day 0 it is -1, as no hunt has ended.
        int day = Registry.RegionDay,
            lastOver = (day + 1) / ContestCalendar.DaysOfCycle - 1; // from the third day of its cycle on, a hunt is over
        // A hunt older than the last finished one is asked for by its own number. Otherwise the
        // present hunt is meant: on day 7, id 0 asks for hunt 0 as over, but id 1 asks for hunt 7
        // / 3 = 2.
        var (hunt, status) =
            id < lastOver
                ? (id, Over)
                : (day / ContestCalendar.DaysOfCycle, ContestCalendar.IsDayOfFunContest(day) ? Over : Running);
        var fields = Fields(("rank_name", $"hunting_rank_{hunt}"), ("hunting_status", status));
        ServerService
            .request("user.getHuntingInfo", fields)
            .Then(
                data =>
                {
                    // The callback gets the id that the caller passed in, which can differ from
                    // the hunt that was asked for. If it throws, the caller's errorCallback runs,
                    // just as after a refusal.
                    if (!Guard(FailurePrefix("user.getHuntingInfo"), () => resultCallback?.Invoke(data, id)))
                        errorCallback();
                },
                error =>
                {
                    errorCallback();
                    ShowNetworkError(error);
                }
            );
    }

    /// <summary>
    /// Takes the contest's number from the account instead of working it out from the day, so the
    /// account's HuntingContest has to be up to date before this is called.
    /// </summary>
    public static void getHuntingGuildRankData(Action<JsonElement>? resultCallback, Action? failed = null) =>
        AskWithSpinner(
            "guild.getGuildHuntingRank",
            Fields(("rank_name", $"guild_hunting_rank_{Registry.Account.HuntingContest.ContestId}")),
            resultCallback,
            error =>
            {
                ShowNetworkError(error);
                failed?.Invoke();
            }
        );

    // ---- supplies for everybody in the zone

    public static void getWholeSupplie(Action<JsonElement>? resultCallback) =>
        Ask("material.getReceiveTime", Fields(("zoneid", Registry.ZoneId)), resultCallback);

    /// <summary>
    /// Joining is something the player does himself, so a failure is shown to him; the two
    /// questions around it pass no handler for failures.
    /// </summary>
    public static void joinWholeSupplie(Action<JsonElement>? resultCallback) =>
        Ask("material.join", Fields(("zoneid", Registry.ZoneId)), resultCallback)
            .WhenFailed(() => ShowNetworkErrorThen(failed: null));

    public static void getWholeRandUsers(Action<JsonElement>? resultCallback, int length) =>
        Ask(
            "material.getRandUsers",
            Fields(("zoneid", Registry.ZoneId), ("length", Text(length))),
            resultCallback
        );
}

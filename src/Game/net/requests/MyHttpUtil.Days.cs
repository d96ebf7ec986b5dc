using System.Globalization;

namespace EmberWilds;

public static partial class MyHttpUtil
{
    private const float NextQuestionSeconds = 1,
        DayErrorSeconds = 4;

    /// <summary>True while a question about the day is on its way, but for one second at most.</summary>
    public static bool isGetSkipDayIng;

    /// <summary>Asks for the server's time, and sends lost messages again: lines about gold, and reports to the guild.</summary>
    /// <param name="failed">Called when the server refuses or doesn't answer.</param>
    public static void getServerTime(
        Action<GetTimeResultData>? succeeded = null,
        Action<GetResultError>? failed = null
    )
    {
        void Fail(Exception error)
        {
            if (failed == null)
                return;
            failed(new GetResultError(error));
            HideSpinner();
        }
        Ask(
                "game.getServerTime",
                fields: null,
                data =>
                {
                    succeeded?.Invoke(new GetTimeResultData(ClacUtil.intToTime(data.Number("time"))));
                    HideSpinner();
                    TellOfDonationsAgain();
                    TellOfOreAgain();
                },
                Fail
            )
            .Unreached(() => Fail(NobodyAnswered));
        foreach (string line in goldUpdateErrLog.ToList())
            updateLog(LogKind.GoldAgain, line);
    }

    /// <summary>
    /// Asks the server whether a saved time lies on another day than today; the callback also gets the server's time
    /// as text. The answer is dropped when the player has changed the map.
    /// </summary>
    public static void checkSkipOneDay(string loadTime, Action<bool, string> resultSuccCallback)
    {
        if (isGetSkipDayIng)
            return;
        isGetSkipDayIng = true;
        var answer = OnSameMap.Call(() =>
        {
            var now = Registry.LastServerTime;
            resultSuccCallback(checkSkipOneDayUseTime(loadTime, now), ClacUtil.timeToStr(now));
        });
        Timeline.Plan(NextQuestionSeconds, () => isGetSkipDayIng = false);
        AskWithSpinner(
            "game.getServerTime",
            fields: null,
            _ =>
            {
                isGetSkipDayIng = false;
                Registry.Hud?.showErrTxt("", seconds: 1); // removes an older message
                answer();
            },
            _ =>
            {
                isGetSkipDayIng = false;
                Registry.Hud?.showErrTxt(NetworkError, DayErrorSeconds);
            }
        );
    }

    public static bool checkSkipOneDayUseTime(string loadTime, DateTime serverTime)
    {
        if (loadTime.Length == 0)
            return true;
        if (DateTime.TryParse(loadTime, CultureInfo.InvariantCulture, out var saved))
            return saved.Date != serverTime.Date;
        Log.Error($"\"{loadTime}\" is no time");
        return false;
    }
}

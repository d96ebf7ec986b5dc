using System.Globalization;

namespace EmberWilds;

// The server's time, and whether a day has passed
public static partial class MyHttpUtil
{
    private const float NextQuestionSeconds = 1,
        DayErrorSeconds = 4;

    /// <summary>A question about the day is on its way.</summary>
    public static bool isGetSkipDayIng;

    /// <summary>Gold lines that got lost go out again with it.</summary>
    /// <param name="failed">Hears of silence, too: whoever asks waits for an end before he asks again.</param>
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

    /// <summary>Asks the server whether a saved time lies on another day; the answer comes with the server's time as text. A question too many is dropped, and so is an answer that finds the player on another map.</summary>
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
                Registry.Hud?.showErrTxt("", seconds: 1); // an older message goes
                answer();
            },
            _ =>
            {
                isGetSkipDayIng = false;
                Registry.Hud?.showErrTxt(NetworkError, DayErrorSeconds);
            }
        );
    }

    /// <summary>True when nothing was saved, or on another date. A damaged time is no new day.</summary>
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

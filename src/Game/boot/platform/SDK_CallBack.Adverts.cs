/*
 * Turns the platform's advert states into calls to MobileAdsTool and, for some states, reports to
 * AdvertSteps. SDKAdPlayCallBack logs the state and hands it to HearAdvert, which chooses the
 * action; an exception thrown there is logged and goes no further.
 */
namespace EmberWilds;

public static partial class SDK_CallBack
{
    /// <summary>The states of an advert, as the platform sends them. Every state that isn't named here counts as a failure.</summary>
    private const string AdvertIsLoaded = "1",
        AdvertIsWatched = "2",
        AdvertIsShown = "3",
        AdvertIsTapped = "4",
        AdvertIsClosed = "5";

    internal const string AdvertHasFailed = "6";

    /// <summary>Acts on an advert's new state.</summary>
    public static void SDKAdPlayCallBack(string status)
    {
        Log.Note("sdkAdPlay .. " + status);
        try
        {
            HearAdvert(status);
        }
        catch (Exception error)
        {
            Log.Error($"advert state {status}", error);
        }
    }

    private static void HearAdvert(string status)
    {
        // Registry.PlayingAdvert is read at the moment of the report, so in the default branch
        // this is after MobileAdsTool.Error has run.
        void Report(int[] steps) => AdvertSteps.Report(Registry.PlayingAdvert, steps);
        switch (status)
        {
            case AdvertIsLoaded:
                MobileAdsTool.Play();
                break;
            case AdvertIsWatched:
                Report(AdvertSteps.Watched);
                MobileAdsTool.OnRewarded();
                break;
            case AdvertIsShown:
                break;
            case AdvertIsTapped:
                Report(AdvertSteps.Tapped);
                break;
            case AdvertIsClosed:
                MobileAdsTool.Close();
                break;
            default:
                MobileAdsTool.Error();
                World.Current.Clock.Scale = 1;
                // Both "6" and an unknown state such as "9" end the advert and set the clock to 1,
                // but "6" alone is reported as failed.
                if (status == AdvertHasFailed)
                    Report(AdvertSteps.Failed);
                break;
        }
    }
}

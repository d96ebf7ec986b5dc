namespace EmberWilds;

public sealed class MobileAdsTool
{
    private static MobileAdsTool? _instance;

    /// <summary>Shows the adverts; null until the first login to a server.</summary>
    public static ADPlayer? adplayer;

    public static MobileAdsTool getInstance() => _instance ??= new();

    public void OnInit()
    {
        adplayer = new BrenmarAdPlayer();
        adplayer.OnInit();
    }

    public static Action<bool>? OnCustomAdGetReward
    {
        set
        {
            if (adplayer != null)
                adplayer.OnCustomAdGetReward = value;
        }
    }

    public static void Load(string adId, string adName)
    {
        if (adplayer == null)
            return;
        AdvertSteps.Report(adName, AdvertSteps.Requested);
        adplayer.Load(adId, adName);
    }

    // The platform calls Play when the advert is loaded, and OnRewarded when the player has watched it to its end
    public static void Play() => adplayer?.Play();

    public static void Close() => adplayer?.OnBasedVideoClosed();

    public static void Error() => adplayer?.OnBasedVideoFailedToLoad();

    public static void OnRewarded() => adplayer?.OnBasedVideoRewarded();

    public static void DebugView() => adplayer?.DebugView();
}

namespace EmberWilds;

/// <summary>The one door to rewarded adverts.</summary>
public sealed class MobileAdsTool
{
    public static ADPlayer? adplayer;
    public static MobileAdsTool getInstance() => NotBuilt.Yet<MobileAdsTool>();

    /// <summary>Called after every login to a server: begins with a new player of adverts.</summary>
    public void OnInit() => NotBuilt.Yet();

    /// <summary>True: the reward is earned.</summary>
    public static Action<bool>? OnCustomAdGetReward { set => NotBuilt.Yet(); }
    public static void Load(string adId, string adName) => NotBuilt.Yet();
    public static void Play() => NotBuilt.Yet();
    public static void Close() => NotBuilt.Yet();
    public static void Error() => NotBuilt.Yet();
    public static void OnRewarded() => NotBuilt.Yet();
    public static void DebugView() => NotBuilt.Yet();
}

/// <summary>Shows one rewarded advert at a time.</summary>
public partial class ADPlayer;

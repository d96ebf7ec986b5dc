namespace EmberWilds;

// A parcel comes down every four hours, and lies there for half an hour
public partial class V_Gift_Ad
{
    private const int SecondsBetween = 4 * 3600,
        SecondsShown = 1800;

    /// <summary>When the last parcel came.</summary>
    public DateTime lastGenTime;

    /// <summary>How long the parcel is still there; below 1 it is gone.</summary>
    public int lastSecond;

    /// <inheritdoc cref="lastSecond"/>
    public ref int SecondsLeft => ref lastSecond;

    /// <summary>Also one that seems to lie ahead is long past: it came while the machine's clock was wrong.</summary>
    private bool IsLastOneRecent =>
        Math.Abs((Registry.LastServerTime - lastGenTime).TotalSeconds) < SecondsBetween;

    /// <summary>Whenever a hub map has loaded.</summary>
    public void checkGenNew()
    {
        if (!IsOffered || HasOpenParcel || IsLastOneRecent)
            return;
        SecondsLeft = SecondsShown;
        hasViewAD = hasGetAd = false;
        lastGenTime = Registry.LastServerTime;
        reward_tip = reward_tip % Kinds + 1;
        rewardList = [];
        saveAbout();
        ShowKey(isShown: true);
        if (GiftDoor.IsOpen)
            ShowParcel();
    }

    /// <summary>Saves how the parcel stands.</summary>
    public void saveAbout() =>
        SaveUtil.saveGiftAdAbout(hasViewAD, hasGetAd, lastGenTime, SecondsLeft, reward_tip);
}

namespace EmberWilds;

// A new parcel of free supplies comes every four hours, and stays for half an hour
public partial class V_Gift_Ad
{
    private const int SecondsBetween = 4 * 3600,
        SecondsShown = 1800;

    /// <summary>The time at which the last parcel came.</summary>
    public DateTime lastGenTime;

    /// <summary>The seconds for which the parcel stays; below 1 it is gone.</summary>
    public int lastSecond;

    /// <inheritdoc cref="lastSecond"/>
    public ref int SecondsLeft => ref lastSecond;

    /// <summary>
    /// Whether the last parcel came less than four hours ago. A time far in the future counts as long past, since the
    /// device's clock was wrong when it was saved.
    /// </summary>
    private bool IsLastOneRecent =>
        Math.Abs((Registry.LastServerTime - lastGenTime).TotalSeconds) < SecondsBetween;

    /// <summary>
    /// Brings a new parcel if one is due. This is called whenever the camp, the shelter or another safe place has
    /// loaded.
    /// </summary>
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

    /// <summary>Saves the state of the parcel.</summary>
    public void saveAbout() =>
        SaveUtil.saveGiftAdAbout(hasViewAD, hasGetAd, lastGenTime, SecondsLeft, reward_tip);
}

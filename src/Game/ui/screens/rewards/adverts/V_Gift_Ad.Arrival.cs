namespace EmberWilds;

// A new parcel of free supplies comes every four hours, and stays for half an hour
public partial class V_Gift_Ad
{
    private const int SecondsBetween = 4 * 3600,
        SecondsShown = 1800;

    public DateTime lastGenTime;

    /// <summary>The seconds for which the parcel stays; below 1 it is gone.</summary>
    public int lastSecond;

    /// <inheritdoc cref="lastSecond"/>
    public ref int SecondsLeft => ref lastSecond;

    /// <summary>
    /// A saved time far in the future doesn't count: the device's clock was wrong then.
    /// </summary>
    private bool IsLastOneRecent =>
        Math.Abs((Registry.LastServerTime - lastGenTime).TotalSeconds) < SecondsBetween;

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

    public void saveAbout() =>
        SaveUtil.saveGiftAdAbout(hasViewAD, hasGetAd, lastGenTime, SecondsLeft, reward_tip);
}

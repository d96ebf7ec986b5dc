/*
 * Counts down the time that a parcel of free supplies has left and shows or hides its button on
 * the main screen. Start loads the saved state; Update then ticks about once a second through
 * CountDown, which writes both labels and saves now and then. A parcel that is unlocked but not
 * yet taken stops the count.
 */
namespace EmberWilds;

public partial class V_Gift_Ad
{
    private const string ParcelName = "免费物资";

    /// <summary>
    /// After each save, the player's strength is computed anew, which takes too much time to be done every second.
    /// </summary>
    private const int SecondsBetweenSaves = 10;

    public SceneObject gift_ad_main_btn;
    public Label gift_ad_main_txt;

    public float oneSecTip;

    private static bool IsOffered => Registry.Player is { OwnsShelter: true } && !Registry.IsInSurvival;

    public void showMainBtn()
    {
        if (!IsOffered || SecondsLeft < 1)
            return;
        updateView();
        ShowKey(isShown: true);
    }

    protected override void Start()
    {
        if (Registry.Player == null)
            return;
        ReadSave();
        After(seconds: 1, showMainBtn);
    }

    protected override void Update()
    {
        if ((oneSecTip -= Clock.RealDelta) > 0)
            return;
        // Set to 1 rather than raised by 1, so a frame of 3 seconds takes just one second from the
        // parcel.
        oneSecTip = 1;
        if (IsOffered && SecondsLeft >= 1 && !HasOpenParcel)
            CountDown();
        ShowKey(IsOffered && SecondsLeft >= 1);
    }

    private void CountDown()
    {
        SecondsLeft--;
        // True at 50, 40 and so on, and also at 0, so the end of a parcel is saved at once.
        if (SecondsLeft % SecondsBetweenSaves == 0)
            saveAbout();
        string left = ClacUtil.DurationText(SecondsLeft);
        gift_ad_cd_txt.Text = SecondsLeft < 1 ? "" : LangUtil.getStr("{0}后消失", left);
        gift_ad_main_txt.Text = SecondsLeft < 1 ? ParcelName : $"{ParcelName}\n[FF4500]{left}[-]";
    }

    /// <summary>An open parcel stays until its items are taken.</summary>
    private bool HasOpenParcel => State == ClaimState.Ready && SecondsLeft >= 1;

    private void ReadSave()
    {
        // Values are found by position, so their order must match what saveAbout writes. A parcel
        // number of 0 becomes 1, and 9 becomes 5.
        var saved = new SavedRecord("free supplies", SaveUtil.loadGiftAdAbout());
        hasViewAD = IsTrue(saved.Text(0));
        hasGetAd = IsTrue(saved.Text(1));
        lastGenTime = saved.Time(2, Registry.LastServerTime);
        SecondsLeft = saved.Amount(3);
        // the number of the parcel
        reward_tip = Math.Clamp(saved.Amount(4), 1, Kinds);

        static bool IsTrue(string text) => text.Equals(bool.TrueString, StringComparison.OrdinalIgnoreCase);
    }

    private void ShowKey(bool isShown)
    {
        // Update calls this every second; without the check the top keys would be arranged anew
        // each time.
        if (gift_ad_main_btn.Active == isShown)
            return;
        gift_ad_main_btn.Active = isShown;
        Registry.Hud.ArrangeTopKeys();
    }
}

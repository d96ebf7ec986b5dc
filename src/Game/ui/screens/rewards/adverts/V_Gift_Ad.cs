/*
 * Opens the window of the parcel, fills its shelf and wires the buttons. A click on the main
 * button runs open_gift_ad, which goes through ShowParcel to updateView. What the keys show
 * follows from hasViewAD and hasGetAd alone, so any code that changes either flag has to call
 * updateView afterwards. The saved parcel number must be loaded before the window first opens,
 * because it picks the rewards.
 */
namespace EmberWilds;

/// <summary>The window of the free supplies, which come every four hours.</summary>
public partial class V_Gift_Ad : ShiningGiftWindow
{
    private const int Kinds = 5;

    public SceneObject gift_ad_main;
    public SceneObject gift_ad_bg,
        gift_ad_close_btn,
        gift_ad_get_btn_point;
    public Button gift_ad_get_btn;

    public Button gift_ad_free_btn;
    public Button gift_ad_view_btn;
    public Label gift_ad_cd_txt;
    public Label gift_ad_free_count_txt;

    public bool hasViewAD;

    public bool hasGetAd;

    /// <summary>The number of the parcel, from 1 to <see cref="Kinds"/>.</summary>
    public int reward_tip = Kinds;
    private WindowDoor GiftDoor =>
        new(gift_ad_main, gift_ad_close_btn_click, Door.HidesHud | Door.ClosesOnBackKey);

    private AdvertKeys Keys =>
        new(
            gift_ad_view_btn,
            gift_ad_free_btn,
            gift_ad_free_count_txt,
            gift_ad_get_btn,
            gift_ad_get_btn_point
        );

    private ClaimState State => Claim.StateOf(hasViewAD, isClaimed: hasGetAd);

    public void open_gift_ad(SceneObject? btn)
    {
        if (!GiftDoor.Open())
            return;
        ShowParcel();
        Util.PopUp(gift_ad_bg);
    }

    private void ShowParcel()
    {
        // Rewards are read only while the list is empty. A new reward_tip therefore has no effect
        // on the window until the list has been emptied.
        if (rewardList.Count == 0)
        {
            var parcel = GdeRootUtil.Needed<GDENormalRewardRootData>("gift_ad_reward_" + reward_tip);
            rewardList = RewardSlots.Read(parcel.reward1, parcel.reward2, parcel.reward3);
        }
        Shelf.Show(rewardList, hasGetAd);
        updateView();
    }

    public void updateView()
    {
        Keys.Show(hasViewAD, hasGetAd);
        // Without an open parcel CountDown writes these two labels every second. With one the
        // count stands still, so the last time shown has to be cleared here.
        if (!HasOpenParcel)
            return;
        gift_ad_cd_txt.Text = "";
        gift_ad_main_txt.Text = ParcelName;
    }

    public void gift_ad_close_btn_click(SceneObject? btn) => GiftDoor.Close(btn);

    protected override void Awake()
    {
        gift_ad_main_btn.OnClick(open_gift_ad);
        gift_ad_close_btn.OnClick(gift_ad_close_btn_click);
        gift_ad_get_btn.OnClick(gift_ad_get_btn_click);
        gift_ad_view_btn.OnClick(gift_ad_view_btn_click);
        AdvertKeys.WireTicket(gift_ad_free_btn, gift_ad_free_btn_click, updateView);
    }
}

/*
 * Shows a gift that its caller supplies, and grants it once an advert or a ticket has unlocked it.
 * open_normal_ad stores the gift, the advert's kind and the callback, and clears both flags.
 * Unlock then sets hasViewAD, normal_ad_get_btn_click sets hasGetAd and reports back to the
 * caller. State is worked out from the two flags at each use, and updateView must follow each
 * change of them.
 */
namespace EmberWilds;

/// <summary>The window of a gift of three items that is unlocked by an advert or a ticket.</summary>
public partial class V_Normal_Ad_Reward : ShiningGiftWindow
{
    public SceneObject normal_ad_main,
        normal_ad_bg,
        normal_ad_get_btn_point;
    public Button normal_ad_close_btn,
        normal_ad_get_btn,
        normal_ad_view_btn,
        normal_ad_free_btn;
    public Label normal_ad_free_count_txt;

    public bool hasViewAD;

    public bool hasGetAd;

    /// <summary>An <see cref="AdvertKind"/>.</summary>
    public int viewAdType;
    public Action<int>? getAdRewardOverCB;

    private WindowDoor GiftDoor =>
        new(normal_ad_main, normal_ad_close_btn_click, Door.HidesHud | Door.ClosesOnBackKey);

    private AdvertKeys Keys =>
        new(
            normal_ad_view_btn,
            normal_ad_free_btn,
            normal_ad_free_count_txt,
            normal_ad_get_btn,
            normal_ad_get_btn_point
        );

    private ClaimState State => Claim.StateOf(hasViewAD, isClaimed: hasGetAd);

    /// <param name="advertKind">An <see cref="AdvertKind"/>. <paramref name="whenTaken"/> is called with the same value.</param>
    public void open_normal_ad(List<CollectObj> rewardList, int advertKind, Action<int>? whenTaken)
    {
        // Returns before anything is stored, so a call that can't open the window leaves the
        // current gift and its callback as they were.
        if (!GiftDoor.Open())
            return;
        (this.rewardList, viewAdType, getAdRewardOverCB) = (rewardList, advertKind, whenTaken);
        // The same window serves one gift after another. Flags left from the last one would make
        // updateView show the new gift as already unlocked or taken.
        hasViewAD = hasGetAd = false;
        Shelf.Show(this.rewardList, areTaken: false);
        updateView();
        Util.PopUp(normal_ad_bg);
    }

    public void updateView()
    {
        Keys.Show(hasViewAD, hasGetAd);
        normal_ad_close_btn.Usable = State != ClaimState.Ready;
    }

    public void normal_ad_view_btn_click(SceneObject? btn)
    {
        Audio_Util.Play("ui_click");
        if (!hasViewAD)
            Util.playAdNow(AdViewOver, viewAdType);
    }

    public void AdViewOver(bool isWatched) =>
        AdOrTicket.Reward(
            isWatched,
            () =>
            {
                // Comes before the toast, which tells the player to collect a gift that must be
                // ready by then.
                Unlock();
                if (viewAdType == AdvertKind.VisitedTelevision)
                    Announce.Toast("观看完成，请领取奖励", seconds: 3);
            },
            failure: " 广告回调异常 = "
        );

    public void gift_ad_free_btn_click(SceneObject? btn)
    {
        if (!hasViewAD && AdOrTicket.TakeTicket())
            Unlock();
    }

    public void normal_ad_get_btn_click(SceneObject? btn = null)
    {
        if (!Claim.MarkAndGrant(State, () => hasGetAd = true, rewardList, sourceInServerLog: "广告奖励"))
            return;
        updateView();
        Shelf.Mark(areTaken: true);
        // Reached only after the grant, so a caller hears nothing about a gift that was closed
        // without being unlocked.
        getAdRewardOverCB?.Invoke(viewAdType);
    }

    /// <summary>
    /// While an unlocked gift waits, the close button is off, but the back key works: its first press takes the gift.
    /// </summary>
    public void normal_ad_close_btn_click(SceneObject? btn)
    {
        // Taking the gift sets hasGetAd, so State is no longer Ready and the next press goes on to
        // close the window.
        if (State == ClaimState.Ready)
            normal_ad_get_btn_click();
        else
            GiftDoor.Close(btn);
    }

    protected override void Awake()
    {
        normal_ad_close_btn.OnClick(normal_ad_close_btn_click);
        normal_ad_get_btn.OnClick(normal_ad_get_btn_click);
        normal_ad_view_btn.OnClick(normal_ad_view_btn_click);
        AdvertKeys.WireTicket(normal_ad_free_btn, gift_ad_free_btn_click, updateView);
    }

    private void Unlock()
    {
        // Advert and ticket both end here. Without this check a second call for the same gift
        // would use up another of the day's television adverts.
        if (hasViewAD)
            return;
        if (viewAdType == AdvertKind.VisitedTelevision)
        {
            Registry.Account.VisitedTelevisionAdvertsLeft--;
            SaveUtil.SaveAdverts();
        }
        hasViewAD = true;
        updateView();
    }
}

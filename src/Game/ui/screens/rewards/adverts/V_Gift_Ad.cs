namespace EmberWilds;

/// <summary>Free supplies: every four hours a parcel comes down for half an hour, and an advert or a ticket opens it.</summary>
public partial class V_Gift_Ad : ShiningGiftWindow
{
    private const int SecondsBetween = 4 * 3600,
        SecondsShown = 1800;

    /// <summary>So many parcels take turns.</summary>
    private const int Kinds = 5;

    /// <summary>The window with the parcel.</summary>
    public SceneObject gift_ad_main;
    public SceneObject gift_ad_bg,
        gift_ad_close_btn,
        gift_ad_get_btn_point;
    public Button gift_ad_get_btn;

    /// <summary>Opens the parcel for a ticket, without an advert.</summary>
    public Button gift_ad_free_btn;
    public Button gift_ad_view_btn;

    /// <summary>How long the parcel still lies there.</summary>
    public Label gift_ad_cd_txt;
    public Label gift_ad_free_count_txt;

    /// <summary>The parcel is open.</summary>
    public bool hasViewAD;

    /// <summary>Its things are taken.</summary>
    public bool hasGetAd;

    /// <summary>When the last parcel came.</summary>
    public DateTime lastGenTime;

    /// <summary>How long the parcel still lies there; below 1 it is gone.</summary>
    public int lastSecond;

    /// <inheritdoc cref="lastSecond"/>
    public ref int SecondsLeft => ref lastSecond;

    /// <summary>Which of the <see cref="Kinds"/> parcels it is.</summary>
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

    /// <summary>Also one that seems to lie ahead is long past: it came while the machine's clock was wrong.</summary>
    private bool IsLastOneRecent =>
        Math.Abs((Registry.LastServerTime - lastGenTime).TotalSeconds) < SecondsBetween;

    /// <summary>Whether the parcel is open, and its things are taken.</summary>
    private ClaimState State => Claim.StateOf(hasViewAD, isClaimed: hasGetAd);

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

    public void open_gift_ad(SceneObject? btn)
    {
        if (!GiftDoor.Open())
            return;
        ShowParcel();
        Util.PopUp(gift_ad_bg);
    }

    /// <summary>The next one may come while the window is open.</summary>
    private void ShowParcel()
    {
        if (rewardList.Count == 0)
        {
            var parcel = GdeRootUtil.Needed<GDENormalRewardRootData>("gift_ad_reward_" + reward_tip);
            rewardList = RewardSlots.Read(parcel.reward1, parcel.reward2, parcel.reward3);
        }
        Shelf.Show(rewardList, hasGetAd);
        updateView();
    }

    /// <summary>Shows the keys that the parcel has now.</summary>
    public void updateView()
    {
        Keys.Show(hasViewAD, hasGetAd);
        if (!HasOpenParcel)
            return;
        gift_ad_cd_txt.Text = "";
        gift_ad_main_txt.Text = ParcelName;
    }

    public void gift_ad_view_btn_click(SceneObject? btn)
    {
        Audio_Util.Play("ui_click");
        if (!hasViewAD)
            Util.playAdNow(AdViewOver, AdvertKind.SupplyDrop);
    }

    /// <summary>The advert that opens the parcel is over.</summary>
    public void AdViewOver(bool isEarned) =>
        AdOrTicket.Reward(
            isEarned,
            () =>
            {
                Unlock();
                Announce.Toast("观看完成，请领取奖励", seconds: 3);
            },
            failure: " 广告回调异常 = "
        );

    public void gift_ad_free_btn_click(SceneObject? btn)
    {
        if (!hasViewAD && AdOrTicket.TakeTicket())
            Unlock();
    }

    /// <summary>The player takes what is in the parcel.</summary>
    public void gift_ad_get_btn_click(SceneObject? btn = null)
    {
        if (!Claim.MarkAndGrant(State, MarkTaken, rewardList, sourceInServerLog: "广告惊喜奖励"))
            return;
        updateView();
        Shelf.Mark(areTaken: true);
        ShowKey(isShown: false);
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

    /// <summary>Saved at once: a restart doesn't cost the ticket.</summary>
    private void Unlock()
    {
        if (hasViewAD)
            return;
        hasViewAD = true;
        SecondsLeft = Math.Max(1, SecondsLeft); // its time may have run out meanwhile
        saveAbout();
        updateView();
        ShowKey(isShown: true);
    }

    private void MarkTaken()
    {
        hasGetAd = true;
        SecondsLeft = 0;
        saveAbout();
    }
}

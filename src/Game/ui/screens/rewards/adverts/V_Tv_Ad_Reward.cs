/*
 * Runs the television's daily payments, with everything derived from one saved number,
 * TelevisionAdvertsLeft. It decides whether anything is left to claim and whether coins or gold
 * come next. updateView builds rewardList from it, and Pay grants that list, lowers the number and
 * calls updateView again for the next payment. Code that changes the number elsewhere has to
 * refresh an open window, as BeginDay does.
 */
namespace EmberWilds;

/// <summary>
/// The window of the camp's television, which pays twice a day for an advert or a ticket: first coins, then gold.
/// </summary>
public partial class V_Tv_Ad_Reward : ShiningGiftWindow
{
    /// <summary>
    /// Amounts are for one slot, and updateView fills each slot alike: three slots of 30 make 90
    /// gold.
    /// </summary>
    private const int CoinsInSlot = 6000,
        GoldInSlot = 30,
        // The server's log says 60 gold, although the player gets 90
        GoldInLog = 60;
    private const string Watched = "观看完成，获得奖励";

    public SceneObject tv_ad_main,
        tv_ad_bg,
        tv_ad_close_btn;
    public Button tv_ad_view_btn,
        tv_ad_free_btn;
    public Label tv_ad_title_txt,
        tv_ad_tip_txt,
        tv_ad_free_count_txt;

    /// <summary>
    /// True only while none of the day's tries is used. With two tries a day, 2 left pays coins and
    /// 1 left pays gold; at 0 the window still shows gold, but as taken.
    /// </summary>
    private static bool PaysCoins => Registry.Account.TelevisionAdvertsLeft >= DailyTries.TelevisionAdverts;

    private static ClaimState State =>
        Claim.StateOf(isReached: true, isClaimed: Registry.Account.TelevisionAdvertsLeft < 1);

    private WindowDoor TelevisionDoor =>
        new(tv_ad_main, tv_ad_close_btn_click, Door.HidesHud | Door.ClosesOnBackKey);

    public void open_tv_ad()
    {
        if (!TelevisionDoor.Open())
            return;
        updateView();
        Util.PopUp(tv_ad_bg);
    }

    public void BeginDay()
    {
        // A closed window needs no refresh, because open_tv_ad calls updateView itself.
        if (TelevisionDoor.IsOpen)
            updateView();
    }

    public void updateView()
    {
        bool pays = State == ClaimState.Ready;
        // This list is what Pay hands out, not just what is shown, so it must be up to date before
        // a payment.
        rewardList =
        [
            .. Enumerable
                .Range(0, GiftShelf.Size)
                .Select(_ => new CollectObj(
                    PaysCoins ? ItemKey.Coins : ItemKey.Gold,
                    PaysCoins ? CoinsInSlot : GoldInSlot
                )),
        ];
        tv_ad_title_txt.Text = PaysCoins ? "每日免费硬币！" : "每日免费金币！";
        tv_ad_title_txt.Tint = PaysCoins ? Colour.FromBytes(150, 255, 172) : Colour.FromBytes(255, 246, 131);
        tv_ad_tip_txt.Text = pays
            ? $"观看{Consts.AdvertWord}获得全部{(PaysCoins ? "硬币" : "金币")}"
            : "今日已无领取次数，请明日再领取";
        tv_ad_view_btn.Usable = tv_ad_free_btn.Usable = pays;
        tv_ad_free_count_txt.Text = AdvertKeys.TicketsLeft;
        Shelf.Show(rewardList, areTaken: !pays);
        foreach (var (name, gift) in reward_name_arr.Zip(rewardList))
            ItemSlot.Write(name, $"{gift.ShownName}x{gift.count}", gift.Record.rarity);
    }

    public void tv_ad_view_btn_click(SceneObject? btn)
    {
        if (State != ClaimState.Ready)
            return;
        Audio_Util.Play("ui_click");
        Util.playAdNow(AdViewOver, AdvertKind.Television);
    }

    /// <summary>The server's log gets one line for all of the day's gold.</summary>
    public void AdViewOver(bool isWatched) =>
        AdOrTicket.Reward(
            isWatched,
            () =>
            {
                // State is read after Pay has lowered the count. After the coins one try is left,
                // State is still Ready and no line is written; after the gold it is Claimed.
                // Swapping the two conditions would break this.
                if (Pay(PlayerItemListObj.NotInServerLog) && State == ClaimState.Claimed)
                    MyHttpUtil.updateGoldLog(GoldInLog, sourceInServerLog: "电视机广告");
            },
            failure: " 广告回调异常 = "
        );

    public void gift_ad_free_btn_click(SceneObject? btn)
    {
        // State is checked first, so that no ticket is spent once the day's tries are used up.
        if (State == ClaimState.Ready && AdOrTicket.TakeTicket())
            Pay("电视机广告");
    }

    public void tv_ad_close_btn_click(SceneObject? btn) => TelevisionDoor.Close(btn);

    protected override void Awake()
    {
        tv_ad_close_btn.OnClick(tv_ad_close_btn_click);
        tv_ad_view_btn.OnClick(tv_ad_view_btn_click);
        AdvertKeys.WireTicket(tv_ad_free_btn, gift_ad_free_btn_click, updateView);
    }

    private bool Pay(string sourceInServerLog)
    {
        if (!Claim.MarkAndGrant(State, CountDown, rewardList, sourceInServerLog))
            return false;
        Announce.Toast(Watched, seconds: 3);
        // Must come after the grant: with 2 tries left the list holds coins, and a rebuild after
        // the count fell to 1 would turn it into gold.
        updateView();
        return true;
    }

    private static void CountDown()
    {
        Registry.Account.TelevisionAdvertsLeft--;
        SaveUtil.SaveAdverts();
    }
}

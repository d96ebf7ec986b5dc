/*
 * Shows a bundle of items that is either bought with real money or, when its offer is free, taken
 * at once. clickBuyBtn chooses the way: a free gift is marked and granted here, while a paid one
 * only opens the purchase window, so its items aren't given in this class. Subclasses supply the
 * offer, write updateInfo, for which ShowGift does the common drawing, and do the saving.
 */
namespace EmberWilds;

/// <summary>A row with up to four items, which the player buys all at once for real money.</summary>
public abstract class PaidGiftRow : Component
{
    private const int Places = 4;

    [Count(Places)]
    public Image[] item_rairty_arr,
        item_icon_arr;

    [Count(Places)]
    public Label[] item_count_arr;
    public Button buyBtn;
    public Label buyBtnTxt,
        lastCountLabel;
    public SceneObject buyBtnAlertPoint;

    protected abstract LimitedOffer Gift { get; }

    /// <summary>The <see cref="PurchaseKind"/> of the purchase that brings the items.</summary>
    protected abstract int Purchase { get; }

    protected abstract string FreeSource { get; }

    protected virtual int Preview => PreviewKind.RewardOnTop;

    public abstract void updateInfo();

    public void clickBuyBtn(SceneObject? btn = null)
    {
        if (!Registry.Hud.IsPastWindowChange)
            return;
        Audio_Util.Play("ui_click");
        var gift = Gift;
        // Free comes first, so a free gift that is already sold out also enters TakeFreeGift,
        // where its claim state has to stop it.
        if (gift.IsFree)
            TakeFreeGift();
        else if (!gift.IsSoldOut)
        {
            // Runs before the purchase window opens, so a subclass can note which gift is being
            // bought.
            Remember();
            Registry.Hud.PurchaseWindow.chargeNow(gift.Yuan, Purchase, gift.Record.Key);
        }
    }

    protected override void Awake() => buyBtn.OnClick(clickBuyBtn);

    protected void ShowGift()
    {
        var gift = Gift;
        new RewardSlots(item_rairty_arr, item_icon_arr, item_count_arr) { ShowType = Preview }.Show(
            gift.Content
        );
        lastCountLabel.Text = LangUtil.getStr("剩余次数:{0}", $"{gift.TimesLeft}");
        buyBtn.Usable = !gift.IsSoldOut;
        buyBtnTxt.Text = $"{gift.Yuan}元";
        // ShowGift turns the dot off each time, so a subclass that wants it must set it
        // afterwards.
        buyBtnAlertPoint.Active = false;
    }

    protected abstract void Remember();

    protected abstract void NoteTaken();

    protected abstract void TellTaken();

    private void TakeFreeGift()
    {
        var gift = Gift;
        var contents = gift.Content.Select(item => new CollectObj(item.Key, item.count));
        // A free gift has no goal to reach; only being sold out counts as claimed. On false the
        // row is neither redrawn nor reported.
        if (
            !Claim.MarkAndGrant(
                Claim.StateOf(isReached: true, isClaimed: gift.IsSoldOut),
                NoteTaken,
                contents,
                FreeSource
            )
        )
            return;
        updateInfo();
        TellTaken();
    }
}

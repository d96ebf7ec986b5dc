/*
 * Draws an offer for season points and sells it. Refusal is the one place that decides whether the
 * player may buy: the button, the alert dot, the click and the purchase itself all ask it. A daily
 * offer is bought at the click, and any other goes through a confirmation first, with buyNow as
 * the step that really buys. Afterwards the window redraws all offers, because the new balance can
 * change what the others allow.
 */
namespace EmberWilds;

/// <summary>An offer that is bought with the points of the season.</summary>
public sealed class UI_PointChangeItem : Component
{
    /// <summary>
    /// FirstOffer is the key of the only offer that may show the alert dot. Follower is searched
    /// for in the text of reward1.
    /// </summary>
    private const string FirstOffer = "c_1",
        Follower = "Girl_Hunter";

    private static readonly Colour Met = Colour.Parse("B9ADD0"),
        Ahead = Colour.Parse("FFB35C");

    public PassChangeItemObj passChangeItemObj = null!;
    public Image rairty_img,
        item_icon;
    public Label countLabel,
        priceLabel,
        itemName,
        tiaoJianLabel,
        lastCountLabel;
    public Button buyBtn;
    public SceneObject buyBtnAlertPoint;
    public SceneObject day_repeat_tip;
    private static V_Gameing_UI_Pass_Sys Window => Registry.Hud.SeasonPassWindow;
    private GDEPassChangeRootData Row => passChangeItemObj.Record;

    public void init(PassChangeItemObj offer)
    {
        passChangeItemObj = offer;
        updateInfo();
    }

    public void updateInfo()
    {
        // The offer must have an item, since neither this method nor the preview handles null.
        var item = passChangeItemObj.change_item!;
        int left = passChangeItemObj.TimesLeft;
        ItemSlot.Show(rairty_img, item_icon, countLabel, item);
        ItemSlot.Name(itemName, item);
        buyBtn.Usable = left > 0;
        // An offer that is sold out is made unusable above. One that is only refused for now stays
        // usable, so that a click can tell the reason.
        buyBtn.RefusesWhile(() => Refusal() != null, redraw: updateInfo);
        buyBtnAlertPoint.Active = left > 0 && Row.Key == FirstOffer && Refusal() == null;
        day_repeat_tip.Active = Row.reset_type == PassChangeItemObj.Daily;
        lastCountLabel.Text = LangUtil.getStr("剩余:{0}", $"{left}");
        Purse.TintPrice(priceLabel, Row.price_point, Registry.Account.SeasonPoints);
        tiaoJianLabel.Tint = Registry.Account.SeasonLevelReached >= Row.level ? Met : Ahead;
        priceLabel.Text = LangUtil.getStr("需要:") + Row.price_point;
        tiaoJianLabel.Text = LangUtil.getStr("赛季等级达到{0}级可兑换", $"{Row.level}");
    }

    public void reward_icon_click(SceneObject? btn) => ItemSlot.Preview(passChangeItemObj.change_item!);

    public void clickBuyBtn(SceneObject? btn)
    {
        if (!Registry.Hud.IsPastWindowChange)
            return;
        Audio_Util.Play("ui_click");
        if (Refusal() is var (reason, seconds))
        {
            Announce.Toast(reason, seconds);
            return;
        }
        // Remembers the row before the purchase or the question starts, so the chosen offer is
        // known while the confirmation is open.
        Registry.ChosenSeasonOffer = this;
        if (Row.reset_type == PassChangeItemObj.Daily)
            buyNow();
        else
            Registry.Hud.Confirm(ConfirmKind.ExchangeSeasonPoints, about: this);
        // The dots go out after any click that wasn't refused, even if the player then declines
        // the confirmation. A later redraw may light the row's dot again.
        buyBtnAlertPoint.Active = false;
        Window.tab_3_new_icon.Active = false;
    }

    /// <summary>Checks the price once more, since the player may have taken long to confirm.</summary>
    public void buyNow()
    {
        if (passChangeItemObj.TimesLeft <= 0 || Refusal() != null)
            return;
        // Builds the item from the record for this purchase and leaves change_item, which the row
        // draws, out of it.
        var item = Util.ToItemObj(Row.reward1)!;
        // Pay is handed over as the marking step, so the points and the use of the offer are
        // charged as part of the claim.
        Claim.MarkAndGrant(stateNow: ClaimState.Ready, Pay, [item], sourceInServerLog: "赛季点数兑换");
        if (item.Record.rarity > Rarity.Gold)
            MyHttpUtil.TellEveryone(item, NoticeKind.ItemGained, whatHappened: "赛季点数兑换获得");
        updateInfo();
        Announce.Toast("兑换成功");
        Window.updatePointTxt();
        Window.checkPassAlert();
    }

    protected override void Awake()
    {
        buyBtn.OnClick(clickBuyBtn);
        item_icon.OnClick(reward_icon_click);
    }

    /// <summary>
    /// Null means that the offer can be bought. The first reason that fits wins: with 50 points for
    /// a price of 80 and too low a level, the player reads about the points. Uses left are not
    /// looked at here, so callers check TimesLeft themselves.
    /// </summary>
    private (string Reason, float Seconds)? Refusal() =>
        Row.reward1.Contains(Follower) && SaveUtil.HasUnlockedFollower(Follower)
            ? ("已拥有该追随者，无法再兑换", 3)
        : Registry.Account.SeasonPoints < Row.price_point ? ("点数不足", 1)
        : Registry.Account.SeasonLevelReached < Row.level
            ? ($"赛季等级不足{Row.level}级（当前{Registry.Account.SeasonLevelReached}级）", 1)
        : null;

    /// <summary>
    /// Saves last, so that the save comes after both the points and the count have changed.
    /// </summary>
    private void Pay()
    {
        Registry.Account.SeasonPoints -= Row.price_point;
        passChangeItemObj.Take();
        SaveUtil.saveSeasonInfo();
    }
}

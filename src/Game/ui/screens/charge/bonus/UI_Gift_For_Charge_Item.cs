/*
 * Shows a gift that is earned by a single payment elsewhere in the game and can be taken once.
 * init has to come first, because it sets the gift that everything else reads. State is worked out
 * from that gift, updateInfo draws it, and clickGetBtn uses it to choose between handing over the
 * gift and leading the player to the gold tab. TakeGift marks, saves and grants in one call, and
 * then redraws the row and the dots of the window.
 */
namespace EmberWilds;

/// <summary>A gift of three items.</summary>
public class UI_Gift_For_Charge_Item : Component
{
    private const int Items = 3;

    public GiftForChargeObj giftForChargeObj = null!;

    [Count(Items)]
    public Image[] item_rairty_arr,
        item_icon_arr;

    public Image heap;

    [Count(Items)]
    public Label[] item_count_arr;

    [Count(Items)]
    public UI_Loop_Anim[] item_shine_arr;
    public Button getBtn;
    public Label getBtnTxt,
        lastCountLabel,
        price_txt;
    public SceneObject getBtnAlertPoint,
        has_get;

    /// <summary>
    /// Worked out anew on each read and stored nowhere, so the updateInfo after TakeGift already
    /// sees the raised TimesTaken.
    /// </summary>
    private ClaimState State =>
        Claim.StateOf(giftForChargeObj.PurchaseMade, goal: 1, isClaimed: giftForChargeObj.TimesTaken >= 1);

    private static V_Charge_Sys_UI Charges => Registry.Hud.PurchaseWindow;

    public void init(GiftForChargeObj gift)
    {
        giftForChargeObj = gift;
        getBtn.OnClick(clickGetBtn);
        item_rairty_arr.OnClick(reward_click_1, reward_click_2, reward_click_3);
        updateInfo();
    }

    public void updateInfo()
    {
        var state = State;
        has_get.Active = state == ClaimState.Claimed;
        getBtn.Object.Active = state != ClaimState.Claimed;
        getBtnAlertPoint.Active = state == ClaimState.Ready;
        // A claimed gift also gets the caption for paying, but its button is hidden by then.
        getBtnTxt.Text = state == ClaimState.Ready ? "领取" : "前往充值";
        lastCountLabel.Text = state == ClaimState.Claimed ? "" : "剩余次数:1";
        price_txt.Text = $"在其它功能中\n单笔充值{giftForChargeObj.Yuan}元\n赠送";
        // Take keeps a gift with more than three items from running past the ends of the slot
        // arrays.
        foreach (var (i, item) in giftForChargeObj.Content.Take(Items).Index())
        {
            ItemSlot.Show(item_rairty_arr[i], item_icon_arr[i], item_count_arr[i], item);
            item_shine_arr[i].Object.Active = true;
            item_shine_arr[i].ShowRedShine();
        }
    }

    public void clickGetBtn(SceneObject? btn)
    {
        // Clicks are dropped until the Hud reports that the last window change is past.
        if (!Registry.Hud.IsPastWindowChange)
            return;
        Audio_Util.Play("ui_click");
        if (State == ClaimState.Ready)
            TakeGift();
        else
            WayToCharge.Lead(Charges.OpenGoldTab);
    }

    public void reward_click_1(SceneObject? btn) => reward_click(itemIndex: 0);

    public void reward_click_2(SceneObject? btn) => reward_click(itemIndex: 1);

    public void reward_click_3(SceneObject? btn) => reward_click(itemIndex: 2);

    /// <summary>
    /// Content must have an entry at this index, so a click on the third slot needs a gift with
    /// three items.
    /// </summary>
    public void reward_click(int itemIndex) =>
        ItemSlot.Preview(giftForChargeObj.Content[itemIndex], PreviewKind.RewardOnTop);

    private void TakeGift()
    {
        var items = giftForChargeObj.Content.Select(item => new CollectObj(item.Key, item.count)).ToList();
        bool isPaid = Claim.MarkAndGrant(
            State,
            () =>
            {
                // Raised before the save in the same callback, so that the save can include the
                // new count.
                giftForChargeObj.TimesTaken++;
                SaveUtil.saveGiftForChargeAbout();
            },
            items,
            sourceInServerLog: "充值加送"
        );
        // When nothing was granted, the row and the dots still hold true and no reward is
        // announced.
        if (!isPaid)
            return;
        updateInfo();
        Announce.To(() => Registry.RewardWindows?.ListRewardsIfSeveral(items));
        Charges.RenewOffersAndDots();
    }
}

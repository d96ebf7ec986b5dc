namespace EmberWilds;

/// <summary>A gift of the day's theme, which is free or costs real money.</summary>
public sealed class UI_Two_Day_Charge_Item : PaidGiftRow
{
    public TwoDayShopObj twoDayShopObj = null!;

    /// <summary>The mark of a gift that costs real money.</summary>
    public SceneObject off_tip;

    public SceneObject free_tip;
    public Label price_txt;

    /// <summary>For each item of the gift, the level from which the player can use it.</summary>
    [Count(4)]
    public Label[] gates;

    protected override LimitedOffer Gift => twoDayShopObj;
    protected override int Purchase => PurchaseKind.ThemedDay;
    protected override string FreeSource => "主题活动0元";

    public void init(TwoDayShopObj gift)
    {
        twoDayShopObj = gift;
        updateInfo();
    }

    public override void updateInfo()
    {
        off_tip.Active = price_txt.Object.Active = !twoDayShopObj.IsFree;
        free_tip.Active = twoDayShopObj.IsFree;
        price_txt.Text =
            $"[FFF92B]{twoDayShopObj.Content[0].count}金币[-]\n+赠送价值\n[FFF92B]{twoDayShopObj.UsualPrice}金币[-]物资";
        ShowGift();
        foreach (var (thing, gate) in twoDayShopObj.Content.Zip(gates))
            gate.Text = ItemGate.Of(thing.Record) ?? "";
    }

    public void showBtnAlertPoint() => buyBtnAlertPoint.Active = twoDayShopObj.TimesBought == 0;

    protected override void Remember() => Registry.ChosenThemeOffer = this;

    protected override void NoteTaken()
    {
        twoDayShopObj.TimesBought++;
        SaveUtil.saveTwoDayChargeAbout();
    }

    protected override void TellTaken() => Registry.Player.ThemeDays.RefreshMarks();
}

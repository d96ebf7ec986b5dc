namespace EmberWilds;

public sealed partial class V_Week_Bonus_UI
{
    /// <summary>The two cards of each theme: the ordinary one costs coins, the advanced one gold.</summary>
    public const int Ordinary = 1,
        Advanced = 2;

    /// <summary>
    /// The week card whose purchase the player is asked to confirm: <see cref="Ordinary"/> or <see cref="Advanced"/>.
    /// </summary>
    public int buyPassType = Ordinary;

    public void buy_coin_pass_btn_Click(SceneObject? btn)
    {
        if (!new Price(CoinPrice, Currency.Coins).IsAffordable)
        {
            Announce.Toast("硬币不足");
            return;
        }
        buyPassType = Ordinary;
        Registry.Hud.Confirm(ConfirmKind.WeekCard, Ordinary, CoinPrice);
    }

    public void buy_gold_pass_btn_Click(SceneObject? btn)
    {
        if (!new Price(GoldPrice, Currency.Gold).IsAffordable)
        {
            Registry.Hud.OfferCharge(GoldPrice);
            return;
        }
        buyPassType = Advanced;
        Registry.Hud.Confirm(ConfirmKind.WeekCard, Advanced, GoldPrice);
    }

    public void buyPassNow()
    {
        bool isOrdinary = buyPassType == Ordinary;
        // The shown week may have ended while the question was open
        bool isOver = !Service.allWeekBonusList.Contains(Week);
        if (isOver || (isOrdinary ? Week.OrdinaryCard : Week.AdvancedCard) == Noted.Yes)
            return;
        SaveUtil.AllOrNothing(() =>
        {
            bool isPaid = isOrdinary
                ? new Price(CoinPrice, Currency.Coins).Pay(purpose: "购买周卡")
                : new Price(GoldPrice, Currency.Gold).Pay(purpose: "购买周卡" + baseRoot.name);
            if (!isPaid)
                return;
            if (isOrdinary)
                Week.OrdinaryCard = Noted.Yes;
            else
                Week.AdvancedCard = Noted.Yes;
            Service.saveWeekBonusAbout();
            Announce.Toast(isOrdinary ? "普通周卡购买成功" : "高级周卡购买成功", seconds: 4);
        });
        updateView();
    }
}

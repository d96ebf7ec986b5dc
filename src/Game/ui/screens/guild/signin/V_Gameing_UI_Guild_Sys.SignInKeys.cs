/*
 * Offers the two ways to sign in and starts the one chosen. A press goes through AskToSign, which
 * tests the price and asks the player; a yes leads to Sign with a fresh record of that kind. The
 * coins or gold are taken only once the server has answered.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_Guild_Sys
{
    private static Price CoinPrice => new(GuildConst.dailyGuildSignSilver, Currency.Coins);

    private static Price GoldPrice => new(GuildConst.dailyGuildSignGold, Currency.Gold);

    private void OfferSignings()
    {
        signedSilver.Active = Membership.isSignSilver;
        signedGold.Active = Membership.isSignGold;
        // Each kind is shut by its own mark, so a member who signed with coins can still sign with
        // gold. This also opens the buttons again that Sign shut during its request.
        btn_signin_silver.Usable = !Membership.isSignSilver;
        btn_signin_gold.Usable = !Membership.isSignGold;
        CoinPrice.Show(signInSilverPrice);
        GoldPrice.Show(signInGoldPrice);
    }

    public void signInSilverBtnOnClick(SceneObject? btn) =>
        AskToSign(CoinPrice, "是否花费{0}硬币签到", "硬币不足", useMoneyGuildSignSilver);

    public void signInGoldBtnOnClick(SceneObject? btn) =>
        AskToSign(GoldPrice, "是否花费{0}金币签到", "金币不足", useMoneyGuildSignGold);

    /// <summary>
    /// The test here only spares a needless question; the payment after the server's answer can
    /// still fail.
    /// </summary>
    private static void AskToSign(Price price, string question, string shortage, Action sign)
    {
        Audio_Util.Play("ui_click");
        if (price.IsAffordable)
            AskToPay(price, question, sign);
        else
            Announce.Toast(shortage);
    }

    public void useMoneyGuildSignSilver() => Sign(CoinSigning);

    public void useMoneyGuildSignGold() => Sign(GoldSigning);

    /// <summary>
    /// Must be a new object each time, because Sign writes the player's id and name into it and
    /// puts it in the log list.
    /// </summary>
    private static GuildSignInData CoinSigning =>
        new()
        {
            type = GuildSignInData.WithCoins,
            exp = GuildConst.addExpSignSilver,
            contribution = GuildConst.addContributionSignSilver,
        };

    private static GuildSignInData GoldSigning =>
        new()
        {
            type = GuildSignInData.WithGold,
            exp = GuildConst.addExpSignGold,
            contribution = GuildConst.addContributionSignGold,
        };
}

/*
 * Wires, opens and closes the sign-in panel, where a member pays coins or gold to bring the guild
 * experience and earn contribution. WireSignIn must run before the panel is used, as it sets the
 * buttons and the fixed texts of the gains. Opening draws the two offers first and then asks the
 * server for the log.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_Guild_Sys
{
    public SceneObject guildSignInPanel,
        btn_signin_close,
        signedSilver,
        signedGold;

    public Button btn_signin_silver;
    public Button btn_signin_gold;
    public Label silver_sign_txt,
        gold_sign_txt,
        signInLogTxt,
        signInSilverPrice,
        signInGoldPrice;

    private WindowDoor SignInDoor =>
        new(guildSignInPanel, closeGuildSignInPanelBtnClick, Door.ClosesOnBackKey);

    private void WireSignIn()
    {
        btn_signin_close.OnClick(closeGuildSignInPanelBtnClick);
        btn_signin_silver.OnClick(signInSilverBtnOnClick);
        btn_signin_silver.RefusesWhile(
            () => !CoinPrice.IsAffordable,
            redraw: () => CoinPrice.Show(signInSilverPrice)
        );
        btn_signin_gold.RefusesWhile(
            () => !GoldPrice.IsAffordable,
            redraw: () => GoldPrice.Show(signInGoldPrice)
        );
        btn_signin_gold.OnClick(signInGoldBtnOnClick);
        // With coins this gives two lines, +100 experience and +50 contribution.
        silver_sign_txt.Text = Gains(GuildConst.addExpSignSilver, GuildConst.addContributionSignSilver);
        gold_sign_txt.Text = Gains(GuildConst.addExpSignGold, GuildConst.addContributionSignGold);
    }

    private static string Gains(int exp, int contribution) =>
        LangUtil.getStr("联盟经验:+{0}", $"{exp}") + "\n" + LangUtil.getStr("贡献点:+{0}", $"{contribution}");

    public void openGuildSignInPanel(SceneObject? btn = null)
    {
        if (!SignInDoor.Open())
            return;
        // Drawn from the marks in Membership, so the buttons are right at once, without waiting
        // for the log.
        OfferSignings();
        AskForSignings();
    }

    public void closeGuildSignInPanelBtnClick(SceneObject? btn)
    {
        // Comes first and doesn't depend on whether the door then closes.
        signInNote.Forget();
        SignInDoor.Close(btn);
    }
}

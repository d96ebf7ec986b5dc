/*
 * Opens the sale, draws both offers by the pass that the player owns, and sends a chosen offer to
 * the purchase window. Buy merely starts a charge; buyPassNow gives the pass and then redraws
 * whatever depends on it. Kinds of pass are compared by order, so an advanced pass counts as
 * owning the ordinary one too. Between seasons nothing is sold: the keys refuse, and Buy checks
 * once more.
 */
namespace EmberWilds;

// The two passes: the ordinary pass, and the advanced pass, which also brings levels and gifts
public partial class V_Gameing_UI_Pass_Sys
{
    private const int LevelsOfAdvanced = 16,
        ShownRewards = 6;
    private const string NoSaleInPause = "休赛期停售";

    public SceneObject buy_pass_main;
    public SceneObject buy_pass_btn,
        buy_pass_close_btn;

    public SceneObject buy_pass_btn_new_icon;

    public Label buy_pass_btn_txt,
        elite_lock_note;
    public Button buy_pass_btn_1,
        buy_pass_btn_2;
    public SceneObject buy_pass_1_no_buy,
        buy_pass_1_has_buy,
        buy_pass_2_no_buy,
        buy_pass_2_has_buy;

    /// <summary>The full price of the advanced pass, beside the lower price that the player pays.</summary>
    public Label buy_pass_btn_2_price_0;

    public Label buy_pass_btn_2_txt;
    public Label[] passSaleNotes;

    public List<Widget> all_cell_arr = [];
    public List<AttachedTween> all_cell_alpha = [];

    /// <summary>The season in which the player last looked at the passes.</summary>
    private int _saleSeenIn;

    private WindowDoor PassSaleDoor => new(buy_pass_main, buy_pass_close_btn_Click, Door.OpensOverAnother);

    public void buy_pass_btn_Click(SceneObject? btn = null)
    {
        ItemSlot.ClosePreview();
        // Noted before the door is tried. updateRewardInfo compares it with the current season, so
        // the mark on the button stays off until another season begins.
        _saleSeenIn = Registry.Account.SeasonNumber;
        buy_pass_btn_new_icon.Active = false;
        // When Open returns false, the goods and the fades are skipped, but the prices and offers
        // below are still drawn. ShowPassBought relies on this to redraw a sale that is open
        // already.
        if (PassSaleDoor.Open())
        {
            ShowGoods();
            all_cell_alpha.ForEach(cell => cell.PlayForward());
        }
        // These prices are mere text. The sums charged stand in buy_pass_btn_1_Click and
        // buy_pass_btn_2_Click, so both places must change together.
        int kind = Registry.Account.PassOwned;
        (buy_pass_btn_2_price_0.Text, buy_pass_btn_2_txt.Text) =
            kind == PassKind.Ordinary ? ("60元", "30元升级") : ("120元", "60元");
        foreach (var note in passSaleNotes)
            note.Text = Registry.Account.IsBetweenSeasons ? "休赛期，请等待新赛季开启" : "";
        ShowOffer(buy_pass_1_no_buy, buy_pass_1_has_buy, buy_pass_btn_1, isBought: kind >= PassKind.Ordinary);
        // With the ordinary pass owned, the first offer shows as bought and the second can still
        // be chosen; with the advanced pass, both show as bought.
        ShowOffer(buy_pass_2_no_buy, buy_pass_2_has_buy, buy_pass_btn_2, isBought: kind >= PassKind.Advanced);
    }

    public void buy_pass_close_btn_Click(SceneObject? btn = null)
    {
        if (!PassSaleDoor.Close(btn))
            return;
        // Rewinding puts the fades back at their start, so that PlayForward has something to play
        // at the next opening.
        all_cell_alpha.ForEach(cell => cell.Rewind());
    }

    public void buy_pass_btn_1_Click(SceneObject? btn) => Buy(PassKind.Ordinary, yuan: 30, PassOffer.Ordinary);

    /// <summary>
    /// A player with a pass pays 30 yuan for the raise, others pay 60. If the pass is the advanced
    /// one already, Buy turns the purchase down.
    /// </summary>
    public void buy_pass_btn_2_Click(SceneObject? btn)
    {
        if (Registry.Account.HasSeasonPass)
            Buy(PassKind.Advanced, yuan: 30, PassOffer.Raise);
        else
            Buy(PassKind.Advanced, yuan: 60, PassOffer.Advanced);
    }

    /// <summary>
    /// Gives the player the pass that he has paid for. An advanced pass never becomes an ordinary one again.
    /// </summary>
    /// <param name="passKind">A <see cref="PassKind"/>.</param>
    public void buyPassNow(int passKind)
    {
        // A kind other than Ordinary is granted as the advanced pass.
        if (passKind == PassKind.Ordinary)
            GrantOrdinary();
        else
            GrantAdvanced();
        Audio_Util.Play("ui_science_start");
        // The grant must come first: the key's text, the rewards and the quests are drawn from the
        // pass stored in the account.
        Announce.ToEach(updateLevelInfo, updateRewardInfo, NamePassKey, RenewQuests, ShowPassBought);
    }

    private void ShowPassBought()
    {
        if (pass_main.Active)
            buy_pass_btn_Click();
    }

    private void WirePassSale()
    {
        buy_pass_btn.OnClick(buy_pass_btn_Click);
        elite_lock_btn.OnClick(buy_pass_btn_Click);
        buy_pass_btn.RefusesWhile(() => Registry.Account.IsBetweenSeasons, redraw: NamePassKey);
        // The function returns the text to show as the reason, or null while passes are on sale.
        elite_lock_btn.RefusesFor(
            () => Registry.Account.IsBetweenSeasons ? NoSaleInPause : null,
            elite_lock_note
        );
        buy_pass_btn_1.OnClick(buy_pass_btn_1_Click);
        buy_pass_btn_2.OnClick(buy_pass_btn_2_Click);
        buy_pass_close_btn.OnClick(buy_pass_close_btn_Click);
    }

    private void NamePassKey() =>
        buy_pass_btn_txt.Text =
            Registry.Account.IsBetweenSeasons ? NoSaleInPause
            : Registry.Account.PassOwned == PassKind.Ordinary ? "升级通行证"
            : "购买通行证";

    private static void ShowOffer(SceneObject plain, SceneObject bought, Button key, bool isBought)
    {
        // An offer is either plain with a usable key, or bought with an unusable one. In the pause
        // the key of an offer not yet bought stays usable but refuses.
        plain.Active = key.Usable = !isBought;
        key.Refuses = Registry.Account.IsBetweenSeasons;
        bought.Active = isBought;
    }

    private void Buy(int kind, int yuan, string detail)
    {
        // The pause is tested first, so its message wins even for a player who owns the pass.
        // After that, an owner of the ordinary pass is stopped for Ordinary but let through for
        // Advanced.
        if (Registry.Account.IsBetweenSeasons)
            Announce.Toast("休赛期无法激活通行证，请等待新赛季开启");
        else if (Registry.Account.PassOwned >= kind)
            Announce.Toast("已激活通行证，本赛季无需再购买");
        else
            Registry.Hud.PurchaseWindow.chargeNow(yuan, PurchaseKind.SeasonPass, detail);
    }
}

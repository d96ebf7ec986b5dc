/*
 * Shows for each of the two cards either its buy button with the price or the mark that it is
 * owned. Prices come from the theme's record, and ownership from the current week.
 */
using System.Globalization;

namespace EmberWilds;

public sealed partial class V_Week_Bonus_UI
{
    public Button buy_coin_pass_btn,
        buy_gold_pass_btn;

    /// <summary>
    /// The gold price stands first: a price_str of "30#500" gives 30 gold and 500 coins.
    /// </summary>
    private int GoldPrice => PriceOf(place: 0);
    private int CoinPrice => PriceOf(place: 1);

    public void ShowCards()
    {
        // Callers need not check whether the window is open; while it is closed nothing is drawn.
        if (!WeekDoor.IsOpen)
            return;
        ShowCard(
            Week.OrdinaryCard,
            buy_coin_pass_btn,
            has_coin_pass,
            coin_pass_txt,
            new(CoinPrice, Currency.Coins)
        );
        ShowCard(
            Week.AdvancedCard,
            buy_gold_pass_btn,
            has_gold_pass,
            gold_pass_txt,
            new(GoldPrice, Currency.Gold)
        );
    }

    /// <summary>
    /// Throws if the text has no such place or holds something other than a whole number there.
    /// </summary>
    private int PriceOf(int place) =>
        int.Parse(baseRoot.price_str.Split('#')[place], CultureInfo.InvariantCulture);

    private static void ShowCard(string cardBought, Button key, SceneObject owned, Label label, Price price)
    {
        bool isOwned = cardBought == Noted.Yes;
        key.Object.Active = !isOwned;
        owned.Active = isOwned;
        label.Text = price.Text;
    }
}

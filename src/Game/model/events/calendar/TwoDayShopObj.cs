/*
 * Turns a row of sale data into an offer of the day's theme. An offer for the game's money gets
 * one Item, while a paid gift collects several things in Content. Keys that change daily are
 * resolved once, in the constructor, so the object fits only the day on which it was made.
 */
namespace EmberWilds;

public partial class TwoDayShopObj : ServerDayOffer
{
    public const int ForMoneyOfTheGame = 1,
        ForRealMoney = 2;

    private const string Score = ItemKey.HalfMonthScore;

    public string event_name = "";

    public TwoDayShopObj(GDESellRootData row, int bought, int moneyKind)
        : base(row, bought)
    {
        int today = Registry.ServerDay;
        if (moneyKind == ForMoneyOfTheGame)
            Item = EventRewards.Item(ThemeItems.Resolve(row.item_key, today), row.item_str);
        else
            AddGifts(row, today);
    }

    private void AddGifts(GDESellRootData row, int today)
    {
        // The first key is taken as it stands; only the second and third go through ThemeItems. On
        // day 10, "kit_x_6" there becomes "kit2_0_6".
        Content.Add(EventRewards.Item(row.item_key, row.item_str));
        if (!EventRewards.IsNone(row.item_key_2))
            Content.Add(EventRewards.Item(ThemeItems.Resolve(row.item_key_2, today), row.item_str_2));
        if (!EventRewards.IsNone(row.item_key_3))
            Content.Add(EventRewards.Item(ThemeItems.Resolve(row.item_key_3, today), row.item_str_3));

        // Points count only in the second week's ranking, so they are added from the day after the
        // first week ends up to the second week's last day.
        int score = EventRewards.Count(row.item_str_4);
        if (today > ServerWeek.First.LastDay && today <= ServerWeek.Second.LastDay && score > 0)
            Content.Add(new CollectObj(Score, score));
    }
}

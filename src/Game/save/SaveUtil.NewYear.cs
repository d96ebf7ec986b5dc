namespace EmberWilds;

// Saves and loads the new-year event, and the gifts that come with purchases
public static partial class SaveUtil
{
    // New year
    public static void clearNewYearAbout() => Clear("New_Year_Quest_About", "New_Year_Charge_About");

    /// <summary>The quests by <see cref="NewYearQuestKind"/>, then the start of the event that they belong to, and the day of the event to which the paid gifts belong.</summary>
    public static string loadNewYearQuestAbout() => Load("New_Year_Quest_About");

    /// <inheritdoc cref="loadNewYearQuestAbout"/>
    public static void saveNewYearQuestAbout()
    {
        var list = Registry.Player.NewYearEvent;
        var lists = Enumerable
            .Range(1, ListsOfNewYear)
            .Select(questKind =>
                string.Join('|', list.allNewYearQuestList.GetValueOrDefault(questKind, []).Select(Progress))
            );
        Save(
            "New_Year_Quest_About",
            $"{string.Join('#', lists)}#{ClacUtil.timeToStr(Registry.NewYearEventStart)}#{list.curDay}"
        );
    }

    /// <summary>How often each paid new-year gift can still be bought.</summary>
    public static string loadNewYearChargeAbout() => Load("New_Year_Charge_About");

    /// <summary>Saves how often each paid gift of the new year can still be bought.</summary>
    public static void saveNewYearChargeAbout() =>
        Save(
            "New_Year_Charge_About",
            string.Join(
                '#',
                Registry
                    .Player.NewYearEvent.newYearChargeList.Take(OffersOfNewYear)
                    .Select(offer => offer.TimesLeft)
            )
        );

    // Gifts that come with purchases

    /// <summary>
    /// The gifts that come with purchases: when they end, 1 for each of the two pots of free coins that was taken, the
    /// coins spent, and the server day on which they last began; then the offers.
    /// </summary>
    public static string loadGiftForChargeAbout() => Saved("Gift_For_Charge_About", whenEmpty: "||||#");

    /// <summary>Saves the gifts that come with purchases.</summary>
    public static void saveGiftForChargeAbout()
    {
        var list = Registry.Player.PurchaseGifts;
        string offers = string.Join(
            '|',
            list.allGiftForChargeList.Select(offer =>
                $"{offer.PurchaseKey}_{offer.type}@{offer.TimesTaken}@{offer.PurchaseMade}"
            )
        );
        Save(
            "Gift_For_Charge_About",
            $"{ClacUtil.timeToStr(list.endTime)}|{Row(list.FirstPotTaken, list.SecondPotTaken, list.CoinsSpent, list.lastDay)}#{offers}"
        );
    }
}

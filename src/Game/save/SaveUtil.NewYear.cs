namespace EmberWilds;

public static partial class SaveUtil
{
    public static void clearNewYearAbout() => Clear("New_Year_Quest_About", "New_Year_Charge_About");

    /// <summary>
    /// The quests by <see cref="NewYearQuestKind"/>, then the start of their event, and the event's day for which the
    /// paid gifts were made.
    /// </summary>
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

    public static string loadNewYearChargeAbout() => Load("New_Year_Charge_About");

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

    /// <summary>
    /// The gifts that come with purchases: their end, whether each of the two pots of free coins was taken, the coins
    /// spent, the server day of their last start, and the offers.
    /// </summary>
    public static string loadGiftForChargeAbout() => Saved("Gift_For_Charge_About", whenEmpty: "||||#");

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

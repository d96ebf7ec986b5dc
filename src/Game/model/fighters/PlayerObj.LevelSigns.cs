namespace EmberWilds;

// What a new level opens outside the player's own record
public partial class PlayerObj
{
    /// <summary>Sends the letters about what this level opens.</summary>
    public void sendSysOpenMail(int level)
    {
        foreach (var mail in OpeningMails.For(level))
            SaveUtil.saveOneMail(mail);
    }

    /// <summary>Hints that appear or go when a level is left behind.</summary>
    private static void ShowHints(int levelBefore)
    {
        // Both are open since the level that he leaves; the mark comes with the next one
        if (levelBefore == Consts.SpecialQuestsOpenAt)
            Registry.AreSpecialQuestsNew = true;
        if (levelBefore == Consts.RealmsOpenAt)
            Registry.AreSecretRealmsNew = true;
        Registry.Hud?.ShowLevelHints(levelBefore);
    }

    /// <summary>Two levels give one more advert for the quick exploration of a chapter.</summary>
    private static void AddChapterSweepAdvert(int level)
    {
        if (
            level is not (SysObj.LevelOfSecondAdvert or SysObj.LevelOfThirdAdvert)
            || Registry.Account is not { } account
        )
            return;
        account.ChapterSweepAdvertsLeft++;
        SaveUtil.SaveAdverts();
    }

    private static void OpenGemOffer(int level)
    {
        if (
            level == Consts.GemsOpenAt
            && Registry.Account is { } account
            && account.OfferSale(SaleKind.GemsUnlocked)
        )
            Announce.To(() => Registry.Hud?.ShowSpecialOffer());
    }

    private static void OpenSetOffer()
    {
        if (
            Registry.Account is { } account
            && account.SetSaleEnd < Registry.LastServerTime
            && account.OfferSet()
        )
            Announce.To(() => Registry.Hud?.ShowSetOffer());
    }
}

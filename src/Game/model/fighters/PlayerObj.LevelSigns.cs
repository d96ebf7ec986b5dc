/*
 * Gives what comes along with a level-up: levelUp shows the hints before it raises the level;
 * mails, the sweep advert and sale offers follow after the raise.
 */
namespace EmberWilds;

public partial class PlayerObj
{
    public void sendSysOpenMail(int level)
    {
        foreach (var mail in OpeningMails.For(level))
            SaveUtil.saveOneMail(mail);
    }

    /// <summary>The hints depend on the level that the player has just left.</summary>
    private static void ShowHints(int levelBefore)
    {
        if (levelBefore == Consts.SpecialQuestsOpenAt)
            Registry.AreSpecialQuestsNew = true;
        if (levelBefore == Consts.RealmsOpenAt)
            Registry.AreSecretRealmsNew = true;
        Registry.Hud?.ShowLevelHints(levelBefore);
    }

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
        // OfferSale stands last, so it runs at this one level only, and the window shows only if
        // it returns true.
        if (
            level == Consts.GemsOpenAt
            && Registry.Account is { } account
            && account.OfferSale(SaleKind.GemsUnlocked)
        )
            Announce.To(() => Registry.Hud?.ShowSpecialOffer());
    }

    private static void OpenSetOffer()
    {
        // No level is asked for: each level-up tries again, but only once the server's time is
        // past SetSaleEnd.
        if (
            Registry.Account is { } account
            && account.SetSaleEnd < Registry.LastServerTime
            && account.OfferSet()
        )
            Announce.To(() => Registry.Hud?.ShowSetOffer());
    }
}

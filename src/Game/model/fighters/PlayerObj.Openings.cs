/*
 * Opens what a new level unlocks: levelUp calls OpenFeatures soon after the raise and OpenRecipes
 * later, through ReapLevel.
 */
namespace EmberWilds;

public partial class PlayerObj
{
    private void OpenFeatures(int level)
    {
        Announce.To(() => Registry.Hud?.PurchaseWindow?.RenewOffersAndDots());
        sendSysOpenMail(level);
        OpenForest(level);
        if (level == Consts.GuildOpensAt)
            Announce.To(() => Registry.Hud?.ShowGuildButton());
    }

    private static void OpenForest(int level)
    {
        // A ForestDay other than 0 has begun already, so it isn't set back to 1.
        if (level != Consts.LumberCampOpensAt || Registry.Account is not { ForestDay: 0 } account)
            return;
        account.ForestDay = 1;
        SaveUtil.SaveForest();
    }

    private void OpenRecipes(int level)
    {
        // Raise has already replaced Record, so these are the new level's recipes.
        if (Record.open_make_rule != Noted.None && level != LevelTaughtByCook)
        {
            LearnRecipes(Record.open_make_rule);
            Announce.To(() => Registry.ShelterWindows?.openMakeNewIcon());
        }
        if (level < GroupRecipesLevel)
            return;
        if (createOneLevelMakeRule(level))
            Announce.To(() => Registry.ShelterWindows?.openMakeNewIcon());
        createOneLevelNpcMakerRule(level);
    }
}

/*
 * Spends a survival key on an island, either for a fixed sweep reward or for a real visit.
 * OfTravel picks between the two with SurvivalIsland.CanRush, and both paths end in
 * SpendSurvivalKey, which lowers the count and saves it.
 */
namespace EmberWilds;

public static partial class Confirmations
{
    private static void SweepSurvivalMap(int island)
    {
        var loot = new DropSerObj("rush_live_chapter", difficultyOrVariant: island);
        loot.Things.AddRange([
            new(ItemKey.HandgunBullets, 20),
            new(ItemKey.RifleBullets, 20),
            new(ItemKey.Arrows, 10),
            new(ItemKey.Fuel, 6),
        ]);
        Util.dropItem(Registry.Hero.Object, loot, goesIntoBag: true);
        SpendSurvivalKey();
        Announce.To(() => Registry.SurvivalIslandsWindow?.updateShow());
    }

    private static void EnterSurvivalMap(int island)
    {
        if (island == SurvivalIsland.OfBoss)
            Registry.SurvivalBossSince = World.Current.Clock.Now;
        Announce.To(() => UIManager.CloseUI(PopUp_Live_Chapter_UI.UIInfo()));
        // The island number is an offset from the base map: island 2 leads to SurvivalBase + 2,
        // and 0 would be the base itself.
        GoTo(MapId.SurvivalBase + island);
        SpendSurvivalKey();
    }

    private static void SpendSurvivalKey()
    {
        Registry.Account.SurvivalKeys--;
        SaveUtil.SaveSurvival();
    }
}

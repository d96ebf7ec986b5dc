/*
 * Works out the break step of an item and fills the parts of its card that show growth: set, step,
 * gem set and sockets. ViewOf stores the result of SlotBreakOf in view.Break, from which
 * showItemInfo takes the name and ShowGrowth the step.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_Root
{
    /// <summary>
    /// The step belongs to the slot, so an item that isn't worn gets null, and NameOnCard falls
    /// back to the item's own step. Player gear also gets null in survival.
    /// </summary>
    private static BreakRecord? SlotBreakOf(CollectObj item) =>
        item.Record.type switch
        {
            ItemKind.Pet when item.IsWorn => Registry.Player.Pets.getPetBreakByItem(item),
            ItemKind.Weapon or ItemKind.Equipment when item.IsWornByPlayer && !Registry.IsInSurvival =>
                Registry.Player.GearBreaks.getEqBreakByItem(item),
            _ => null,
        };

    private static string NameOnCard(CollectObj item, BreakRecord? slot) =>
        ItemTitles.Name(item, namesSet: true, slot?.curLevel ?? item.OwnBreakStep);

    private void ShowGrowth(CollectObj item, ItemView view, ItemOffer offer)
    {
        if (item.CountsForSet())
        {
            // An unworn item is matched with the current wearer's gear, a worn one with the gear
            // of whoever wears it; with no follower viewed, the list is empty.
            var together =
                !item.IsWorn ? Wearer.Equipment
                : item.IsWornByPlayer ? Registry.Player.Equipment.Slots
                : Wearer.LastViewedFollower?.Gear.Slots ?? [];
            itemCard.ShowSet(item, SetLamps.Of(item, together, item.IsWorn), view.PlayerLevel);
        }
        // ShowsStep may be true only when view.Break is set.
        if (offer.ShowsStep)
            itemCard.ShowStep("[i]进阶阶数 {0}>[i]", view.Break!.curLevel);
        if (offer.ShowsGemSet)
            itemCard.ShowGemSet(
                offer.HasGemSockets ? ItemCard.GemSetColour(item) : Colour.FromBytes(200, 200, 200)
            );
        bool takesStones = Registry.Player.KnowsCamp && Sockets.HasSpareFor(item, ItemKind.Stone),
            takesGems = offer.HasGemSockets && Sockets.HasSpareFor(item, ItemKind.Gem);
        // Index 0 shows the first stone and any other index the second, so this holds for at most
        // two sockets.
        for (int i = 0; i < offer.StoneSockets; i++)
            itemCard
                .stones[i]
                .Show(
                    i == 0 ? item.FirstStone : item.SecondStone,
                    emptyCaption: "配件",
                    takesTaps: !view.IsStoreRoom,
                    alertsWhenEmpty: takesStones
                );
        for (int i = 0; offer.HasGemSockets && i < itemCard.gems.Length; i++)
            itemCard
                .gems[i]
                .Show(
                    item.getOneRockByIdx(i),
                    emptyCaption: "晶石",
                    takesTaps: !view.IsStoreRoom,
                    alertsWhenEmpty: takesGems
                );
    }
}

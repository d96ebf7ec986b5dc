/*
 * Adds to the preview what only another player's item needs: its breakthrough step, stones and
 * gems. showBaseItemInfo asks OthersSlotStep first and falls back to OthersOwnStep when that gives
 * null. ShowOthersSockets must run between the card's Begin and Finish.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_Root
{
    private int? OthersSlotStep(CollectObj item)
    {
        var other = ShelterWindows;
        // A weapon has a slot step only if it is the very one that the other player holds;
        // equipment needs no such check.
        bool hasSlot = item.Record.type == ItemKind.Equipment || other.curOhterPlayerWeapon?.Item == item;
        return hasSlot && other.curOhterPlayerBreakListObj is { } slots
            ? slots.getEqBreakByItem(item, othersBreaks: slots)?.curLevel
            : null;
    }

    /// <summary>
    /// Returns how many breakthroughs an item has had. For another player's pet, the server sends this number in the
    /// field for the mech's level.
    /// </summary>
    private static int OthersOwnStep(CollectObj item) =>
        item.Record.type == ItemKind.Pet ? item.MechPartLevel : item.OwnBreakStep;

    private void ShowOthersSockets(CollectObj item)
    {
        PreviewCard
            .stones[0]
            .Show(item.FirstStone, emptyCaption: "", takesTaps: false, alertsWhenEmpty: false);
        PreviewCard
            .stones[1]
            .Show(item.SecondStone, emptyCaption: "", takesTaps: false, alertsWhenEmpty: false);
        for (int i = 0; i < PreviewCard.gems.Length; i++)
            PreviewCard
                .gems[i]
                .Show(item.getOneRockByIdx(i), emptyCaption: "", takesTaps: false, alertsWhenEmpty: false);
        // Gear needs at least Orange rarity and no empty gem place to show the set; a pet shows it
        // regardless.
        bool hasFullSet = item.Record.rarity >= Rarity.Orange && !item.Gems.Contains(null);
        if (hasFullSet || item.Record.type == ItemKind.Pet)
            PreviewCard.ShowGemSet(ItemCard.GemSetColour(item));
    }
}

using EmberWilds;

namespace Play;

/// <summary>
/// Opens every box in the bag, redeems season tokens, and eats meals that give stamina when the player has little of it.
/// </summary>
internal sealed class Parcels(Hands hands) : Habit(hands)
{
    private const int MostBoxes = 60,
        HungryBelow = 100;

    public override void SeeToIt()
    {
        Hands.CloseEverything();
        if (!Bag.Items.Exists(IsToUse) || !Hands.Tap(Hud.BagKey))
            return;
        for (int boxes = 0; boxes < MostBoxes && Next() is { } cell; boxes++)
        {
            Hands.BackTo(Hud.uiBagSortBtn.Object); // a card over the bag keeps its list from scrolling
            if (!Hands.TapRow(cell))
                break;
            if (
                !Hands.Tap(Hud.itemInfoUseBtn_10)
                && !Hands.Tap(Hud.itemInfoUseBtn)
                && !Hands.Tap(Hud.itemInfoUseBtn_1)
            )
                break;
        }
        Hands.CloseEverything();
    }

    private static UI_BagItem? Next() =>
        Hud.ShownBagCells.Find(cell => cell.IsSwitchedOn && IsToUse(cell.Item));

    private static bool IsToUse(CollectObj item) =>
        item.Record.type is ItemKind.Box or ItemKind.SeasonToken
        || (item.Record.type == ItemKind.StaminaMeal && Registry.Stamina < HungryBelow);
}

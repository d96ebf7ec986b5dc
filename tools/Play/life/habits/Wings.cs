/*
 * Goes through the wing places, puts on a rarer wing from the bag where there is one, and does the
 * deeds in the enhance window of the wing there. Replaced wings are taken apart at the end, after
 * the windows are closed.
 */
using EmberWilds;

namespace Play;

internal sealed class Wings(Hands hands, Deeds deeds) : Habit(hands)
{
    private static V_Player_Skin_UI Rack => Hud.Wardrobe;

    public override void SeeToIt()
    {
        bool hasWings = Bag.Items.Exists(item => item.Record.type == ItemKind.Wing);
        List<CollectObj> replaced = [];
        for (int place = 0; hasWings && place < Rack.uiEqWingJsList.Count; place++)
        {
            if (!Hands.OpenFromBag(Hands.ToWings))
                break; // the list can't be opened
            if (Best(place) is { } best && Hands.Tap(Rack.uiEqWingJsList[place].changeKey))
            {
                // Noted before the swap, while the array still holds the old wing; an empty place
                // adds nothing.
                replaced.AddRange(Player.Wings.WingArr.Skip(place).Take(1).OfType<CollectObj>());
                Hands.TapRow(Rack.uiWingItemJsList.Find(cell => cell.IsSwitchedOn && cell.Item == best));
                Hands.Tap(Rack.wingChooseBtn);
            }
            var slot = Rack.uiEqWingJsList[place].slot;
            if (
                Rack.uiEqWingJsList[place].itemObj != null
                && Hands.Tap(slot)
                && Hands.Tap(Hud.itemInfoWingEnhanceBtn)
            )
                deeds.DoAllInWindow();
        }
        Hands.CloseEverything();
        replaced.ForEach(Hands.TakeApart);
    }

    /// <summary>
    /// Places count from 0 and subtypes from 1. An empty place counts as rarity 0, and without a
    /// rarer wing the result is null.
    /// </summary>
    private CollectObj? Best(int place) =>
        Bag
            .Items.Where(item => item.Record.type == ItemKind.Wing && item.Record.subType == place + 1)
            .Where(item => item.Record.rarity > (Player.Wings.WingArr[place]?.Record.rarity ?? 0))
            .MaxBy(item => item.Record.rarity);
}

/*
 * Puts free stones and gems from the bag into the sockets of worn gear, pets and mech parts
 * wherever they beat what is there. SeeToIt opens each window in turn, one Fill taps every place
 * in it, and the other Fill goes through the sockets of the card that opened. Opens decides
 * whether a socket is worth opening and Fit does the exchange. Worth reads Registry.ItemOnCard, so
 * the comparisons only hold while that gear's card is showing.
 */
using EmberWilds;
using Engine;

namespace Play;

internal sealed class Accessories(Hands hands) : Habit(hands)
{
    public override void SeeToIt()
    {
        if (
            !Bag.Items.Exists(item =>
                item.Record.type is ItemKind.Stone or ItemKind.Gem && item.CountOutsideSockets > 0
            )
        )
            return;
        if (Hands.OpenFromBag())
            Fill([.. Hud.player_weapon_arr, .. Hud.PLAYER_EQ_ARR]);
        if (Hands.OpenFromBar(Registry.RewardWindows.PetKey.Object))
            Fill(Registry.RewardWindows.petPens);
        if (Player.Mech.curEquipCount > 0 && Hands.OpenFromBag(MechKey))
            Fill(Hud.player_ji_jia_arr);
        Hands.CloseEverything();
    }

    private void Fill(IEnumerable<Component> places)
    {
        foreach (var place in places)
        {
            if (Hands.Tap(place))
                Fill();
            Hands.BackTo(place.Object);
        }
    }

    private void Fill()
    {
        var (gear, card, gemWindow) = (Registry.ItemOnCard!, Hud.itemCard, Hud.GemWindows);
        CollectObj?[] stones = [gear.FirstStone, gear.SecondStone];
        foreach (var (socket, fitted) in card.stones.Zip(stones))
            if (Opens(socket, ItemKind.Stone, fitted))
                Fit(
                    Registry.ShelterWindows.uiStoneItemJsList,
                    fitted,
                    Registry.ShelterWindows.stoneBtn.Object,
                    Registry.ShelterWindows.stoneListCloseBtn
                );
        foreach (var (socket, fitted) in card.gems.Zip(gear.Gems))
            if (Opens(socket, ItemKind.Gem, fitted))
                Fit(gemWindow.uiRockItemJsList, fitted, gemWindow.RockBtn, gemWindow.RockListCloseBtn);
    }

    /// <summary>
    /// The bag is checked first, so a socket's list is opened only when something in it can win.
    /// </summary>
    private bool Opens(ItemSocket socket, int kind, CollectObj? fitted) =>
        Bag.Items.Exists(item =>
            item.Record.type == kind && item.CountOutsideSockets > 0 && IsBetter(item, fitted)
        ) && Hands.Tap(socket.frame);

    /// <summary>
    /// An equal accessory doesn't count as better, which keeps two of the same worth from being
    /// swapped back and forth.
    /// </summary>
    private static bool IsBetter(CollectObj item, CollectObj? fitted) =>
        fitted == null || Worth(item).CompareTo(Worth(fitted)) > 0;

    /// <summary>Accessories that raise the gear's own attack, defence or health come first, and the others follow by their rarity.</summary>
    private static (long Power, int Rarity) Worth(CollectObj item)
    {
        var gear = Registry.ItemOnCard!;
        long power = item.Record.subType switch
        {
            StoneKind.Attack or GemKind.Attack => PowerService.Rate(health: 0, gear.BareAttack, defence: 0),
            StoneKind.Defence or GemKind.Defence => PowerService.Rate(health: 0, attack: 0, gear.BareDefence),
            StoneKind.Health or GemKind.Health => PowerService.Rate(gear.BareHealth, attack: 0, defence: 0),
            _ => 0,
        };
        // If the rate is 50, a fitting stone of rarity 3 gives (150, 3) and beats another kind of
        // rarity 5, which gives (0, 5).
        return (power * item.Record.rarity, item.Record.rarity);
    }

    private void Fit(IEnumerable<SocketCell> cells, CollectObj? fitted, SceneObject fit, SceneObject close)
    {
        // Sorting reads all cells before the first tap, so taps can't disturb the loop.
        foreach (
            var cell in cells
                .Where(cell => cell.IsSwitchedOn && IsBetter(cell.Item, fitted))
                .OrderByDescending(cell => Worth(cell.Item))
        )
        {
            var stack = cell.Item;
            int free = stack.CountOutsideSockets;
            // Only a smaller count outside sockets proves that the accessory went in; otherwise
            // the next best is tried.
            if (Hands.TapRow(cell) && Hands.Tap(fit) && stack.CountOutsideSockets < free)
                break;
        }
        Hands.Tap(close);
    }
}

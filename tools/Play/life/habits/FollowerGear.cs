/*
 * Opens the sheets of the two followers in turn, gives each better gear and then picks talents.
 * SeeTo brings the sheet up and gives up if it does not open. Dress and Learn work on whichever
 * sheet is open, so they must be called only after that check.
 */
using EmberWilds;
using EmberWilds.Rehearsal;

namespace Play;

/// <summary>Gives the followers what the player doesn't need, and the talents of their level.</summary>
internal sealed class FollowerGear(Hands hands) : Habit(hands)
{
    public override void SeeToIt()
    {
        SeeTo(Registry.ShelterWindows.FirstFollowerFace);
        SeeTo(Registry.ShelterWindows.SecondFollowerFace);
    }

    private void SeeTo(FollowerFace face)
    {
        Hands.CloseEverything();
        if (!Hands.Tap(face))
            return;
        if (Hud.storyUiOkBtn is { IsSwitchedOn: true })
        {
            Hands.Tap(Hud.storyUiOkBtn); // with this tap a dead follower comes back
            Hands.CloseEverything();
            // The face is tapped again because the sheet has to be opened anew after everything
            // was closed.
            Hands.Tap(face);
        }
        if (!Registry.ShelterWindows.IsFollowerSheetOpen)
            return;
        Dress(Registry.ShelterWindows.follower_info_weapon, weapon: true);
        foreach (var place in Registry.ShelterWindows.follower_info_equip_arr)
            Dress(place, weapon: false);
        Learn();
        Hands.CloseEverything();
    }

    private void Dress(WornSlot place, bool weapon)
    {
        if (!Hands.Tap(place))
            return;
        Hands.Tap(Hud.itemInfoChangeFollowerEqBtn);
        // A weapon place takes only weapons and the other places only the rest. Gear of exactly
        // the player's level still counts. If nothing passes, best is null and the list is just
        // closed.
        var best = Hud
            .ShownGearCells.Where(cell => cell.IsSwitchedOn && cell.Item.EquipRecord!.level <= Player.curLevel)
            .Where(cell => (cell.Item.Record.type == ItemKind.Weapon) == weapon)
            .Where(cell => GearWorth.IsBetter(cell.Item))
            .MaxBy(cell => GearWorth.Of(cell.Item));
        if (best != null && Hands.TapRow(best))
            Hands.Tap(Hud.itemInfoUseBtn);
        Hands.Tap(Hud.equipListCloseBtn);
    }

    private void Learn()
    {
        foreach (var row in Hands.Shown<UI_FollowerTalentItem>())
        {
            // Only the first talent of a row is ever picked.
            var talentA = row.talent_keys[0];
            if (row.MayPick && Hands.TapRow(talentA))
                Hands.Tap(Registry.ShelterWindows.followerTalentInfoUseBtn);
        }
    }
}

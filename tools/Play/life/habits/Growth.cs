/*
 * Builds the way of keys to each upgrade button, from the outermost key to the last, and hands it
 * to deeds.SeeBehind. Gear, kits and mech parts are reached through the bag, pets through their
 * own window. Level gates and empty bays are checked here; whether an upgrade can be paid for is
 * not.
 */
using EmberWilds;

namespace Play;

/// <summary>Takes the player's gear and pets through breakthroughs, and levels up his body tools, kits and mech parts.</summary>
internal sealed class Growth(Hands hands, Deeds deeds) : Habit(hands)
{
    public override void SeeToIt()
    {
        var bag = Hud.BagKey;
        if (Player.curLevel >= Consts.GearBreaksOpenAt)
            // a breakthrough of one weapon counts for all weapons
            foreach (var worn in Hud.player_weapon_arr.Take(1).Concat(Hud.PLAYER_EQ_ARR))
                deeds.SeeBehind(bag, worn.Object, Hud.itemInfoBreakBtn.Object);
        foreach (var bay in LowestFirst(Hud.bodyToolBays, Player.BodyTools.Fitted))
            deeds.SeeBehind(bag, Hud.player_body_tool_1.Object, bay.raiseKey.Object);
        if (Player.curLevel >= Consts.KitsOpenAt)
            foreach (var bay in LowestFirst(Hud.kitBays, Player.Kits.Fitted))
                deeds.SeeBehind(bag, Hud.player_kit.Object, bay.raiseKey.Object);
        if (Player.Mech.curEquipCount > 0)
            foreach (var part in Hud.player_ji_jia_arr)
                deeds.SeeBehind(
                    bag,
                    Hud.player_ji_jia_btn.Object,
                    part.Object,
                    Hud.itemInfoJiJiaLevelUpBtnBig.Object
                );
        foreach (var pen in Registry.RewardWindows.petPens)
            deeds.SeeBehind(Registry.RewardWindows.PetKey.Object, pen.Object, Hud.itemInfoPetBreakBtn.Object);
        Hands.CloseEverything();
    }

    /// <summary>
    /// Pairs each bay with the item at the same index and drops the empty ones. A fitted item needs
    /// a BodyToolRecord or a KitRecord, or reading its level fails. Levels 3, none and 1 give the
    /// third bay, then the first.
    /// </summary>
    private static IEnumerable<GadgetBay> LowestFirst(GadgetBay[] bays, CollectObj?[] fitted) =>
        bays.Zip(fitted)
            .Where(pair => pair.Second != null)
            .OrderBy(pair => (pair.Second!.BodyToolRecord ?? pair.Second.KitRecord)!.level)
            .Select(pair => pair.First)
            .ToList();
}

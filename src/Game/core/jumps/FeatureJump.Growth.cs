/*
 * Leads the player to the window for raising a pet, tool, kit, wing, mech part, piece of equipment
 * or follower. Growth turns the code into an action, which, except for followers, opens the list
 * the thing belongs to, chooses an entry, shows it and then opens its upgrade window. The entry is
 * the one with the lowest level, found by Lowest, or a random one, as toWeakestThing says; kits go
 * by the lowest level alone. A negative slot ends such a jump with the list left open.
 */
namespace EmberWilds;

public sealed partial class FeatureJump
{
    private const int EquipmentSlots = 5,
        FollowerSlots = 2;

    /// <summary>Opens the window in which the player raises something; null for other features.</summary>
    private Action? Growth(int code, bool toWeakestThing) =>
        code switch
        {
            FeatureKind.LevelPet => () =>
                RaisePet(
                    toWeakestThing,
                    slot => player.Pets.SlotLevels[slot],
                    () => hud.PetCentre.openPetGrowUp()
                ),
            FeatureKind.LevelTool or FeatureKind.BreakTool => () => RaiseBodyTool(toWeakestThing),
            FeatureKind.AdvanceGear or FeatureKind.BreakGear => () => BreakEquipment(toWeakestThing),
            FeatureKind.AdvancePet or FeatureKind.BreakPet => () =>
                RaisePet(
                    toWeakestThing,
                    slot => player.Pets.SlotBreaks[slot].curLevel,
                    () => hud.PetCentre.openBreakPet()
                ),
            FeatureKind.LevelKit => RaiseKit,
            FeatureKind.LevelMech => () => RaiseMechPart(toWeakestThing),
            FeatureKind.LevelWing => () => RaiseWing(toWeakestThing),
            FeatureKind.BreakFollower => () => BreakFollower(toWeakestThing),
            _ => null,
        };

    /// <summary>The index of the thing with the lowest level; -1 when the list holds nothing.</summary>
    public static int Lowest<T>(IReadOnlyList<T?> things, Func<T, int, int> level)
        where T : class
    {
        int lowest = -1,
            least = int.MaxValue;
        for (int i = 0; i < things.Count; i++)
        {
            // Empty places are skipped but keep their index, and the strict comparison lets the
            // first of equals win: levels 3, none, 1, 1 give 2. The level function runs twice for
            // a new lowest, so it should only read.
            if (things[i] is { } thing && level(thing, i) < least)
                (lowest, least) = (i, level(thing, i));
        }
        return lowest;
    }

    /// <summary>
    /// The level belongs to the slot and not to the pet, so levelOfSlot gets the index. One caller
    /// passes slot levels, the other slot breakthroughs.
    /// </summary>
    private void RaisePet(bool toWeakestThing, Func<int, int> levelOfSlot, Action open)
    {
        Registry.RewardWindows.openPetList(ItemView.PetLoadout);
        var pets = player.Pets.InSlots;
        int slot = toWeakestThing ? Lowest(pets, (_, i) => levelOfSlot(i)) : Util.getRndItemInList(pets);
        if (slot < 0)
            return;
        // The click is numbered from 1: slot 0 is sent as 1.
        Registry.RewardWindows.petRarityClick(slot + 1);
        open();
    }

    private void RaiseBodyTool(bool toWeakestThing)
    {
        OpenBagAnd(() => hud.openChooseAddBodyTool(V_Gameing_UI_Root.ViewSlots));
        var tools = player.BodyTools.Fitted;
        // A tool without a record counts as level 0 and so comes before tools with a higher level.
        int slot = toWeakestThing
            ? Lowest(tools, (tool, _) => tool.BodyToolRecord?.level ?? 0)
            : Util.getRndItemInList(tools);
        if (slot < 0)
            return;
        hud.viewChooseeBodyToolInfo(slot);
        hud.itemInfoLevelUpBodyToolBtnClick();
    }

    private void RaiseKit()
    {
        OpenBagAnd(() => hud.openChooseAddKit(V_Gameing_UI_Root.ViewSlots));
        int slot = Lowest(player.Kits.Fitted, (kit, _) => kit.KitRecord?.level ?? 0);
        if (slot < 0)
            return;
        hud.viewChooseKitInfo(slot);
        hud.LetNextWindowOpen(); // the bag has just opened, and would otherwise keep the next window closed for a moment
        hud.itemInfoLevelUpKitBtnClick();
    }

    /// <summary>Opens the breakthroughs of the weapon in hand, or of a piece of equipment.</summary>
    private void BreakEquipment(bool toWeakestThing)
    {
        OpenBag();
        // Place 0 is the weapon and gear slot n is place n + 1, the same numbering by which
        // eqBreakArr is read below.
        CollectObj?[] worn =
        [
            player.UsualWeapons.InHand?.Item,
            .. player.UsualGear.Slots.Select(piece => piece?.Item),
        ];
        // The random choice starts at 1 and so leaves out the weapon. It may meet an empty slot,
        // and Lowest may give -1; ElementAtOrDefault answers both with null, and the jump ends
        // with only the bag opened.
        int place = toWeakestThing
            ? Lowest(worn, (_, i) => player.GearBreaks.eqBreakArr[i].curLevel)
            : 1 + Util.rndInt(0, EquipmentSlots);
        if (worn.ElementAtOrDefault(place) == null)
            return;
        // playerEqClick counts the gear without the weapon, so place 3 becomes 2.
        if (place == 0)
            hud.playerWpClick(placeOnSheet: 0);
        else
            hud.playerEqClick(place - 1);
        hud.GearUpgradeWindows.openBreakEq();
    }

    private void RaiseMechPart(bool toWeakestThing)
    {
        OpenBagAnd(() => hud.TurnSheet());
        var parts = player.Mech.Parts;
        int slot = toWeakestThing
            ? Lowest(parts, (part, _) => part.Item.MechPartLevel)
            : Util.getRndJiJiaInList(parts);
        if (slot < 0)
            return;
        hud.playerJiJiaClick(slot);
        hud.MechPartWindows.openJiJiaELevelUp();
    }

    private void RaiseWing(bool toWeakestThing)
    {
        hud.Wardrobe.openPlayerWingList();
        var wings = player.Wings.WingArr;
        int slot = toWeakestThing ? Lowest(wings, (wing, _) => wing.wing_level) : Util.getRndItemInList(wings);
        if (slot < 0)
            return;
        // The index found in WingArr is used on uiEqWingJsList too, so both must keep the same
        // order.
        hud.Wardrobe.uiEqWingJsList[slot].showInfo();
        hud.WingWindows.openWingLevelUp();
    }

    private void BreakFollower(bool toWeakestThing)
    {
        FollowerFightObj?[] followers = [Registry.Follower, Registry.SecondFollower];
        // Lowest skips an absent follower. If both are absent it gives -1, which takes the first
        // follower's branch below, and IsFollowerSheetOpen then decides whether the breakthrough
        // window follows.
        int slot = toWeakestThing
            ? Lowest(followers, (_, i) => player.FollowerBreaks.curFFBreakObjList[i].curLevel)
            : Util.rndInt(0, FollowerSlots);
        bool isSecond = slot == 1;
        if (isSecond)
            Registry.ShelterWindows.openFollowerInfoClick2();
        else
            Registry.ShelterWindows.openFollowerInfoClick();
        if (Registry.ShelterWindows.IsFollowerSheetOpen)
            hud.FollowerBreakWindow.openBreakMain(isSecond);
    }
}

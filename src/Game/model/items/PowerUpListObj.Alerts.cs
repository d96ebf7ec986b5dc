/*
 * Decides where the growth guide shows a dot. checkAlerPoint goes through the entries of the tabs
 * asked for and stops at the first that checkAlertOne confirms. That method works from the present
 * state of the bag, the draws, the breakthroughs and the shelter, and no result is kept, so a
 * caller has to ask again after a change.
 */
namespace EmberWilds;

public partial class PowerUpListObj
{
    public const int AnyTab = 0;

    /// <summary>
    /// Whether a tab needs a dot, since something in it can be raised: 1 pets, 2 gear and followers, 3 accessories and
    /// gems, 4 body tools, 5 the shelter, 6 kits and cores, <see cref="AnyTab"/> for any of these.
    /// </summary>
    public bool checkAlerPoint(int tab)
    {
        int level = Registry.Player.curLevel;
        // A tab below its opening level is skipped without asking its entries. The gate of tab 2
        // thus holds back its follower entries too, whatever their own level limit says. Tab 7 has
        // no term here and gives false.
        return Calls(1, tab_1_list)
            || (level >= Consts.GearBreaksOpenAt && Calls(2, tab_2_list))
            || Calls(3, tab_3_list)
            || (level >= Consts.BodyToolsOpenAt && Calls(4, tab_4_list))
            || Calls(5, tab_5_list)
            || (Registry.IsCoreUpdateOut && level >= Consts.CoresOpenAt && Calls(6, tab_6_list));

        bool Calls(int number, List<PowerUpObj> entries) =>
            (tab == AnyTab || tab == number)
            && entries.Exists(e => checkAlertOne(e.Record.main_type, e.Record.sub_type));
    }

    /// <summary>Whether an entry needs a dot.</summary>
    public bool checkAlertOne(int mainType, int subType)
    {
        var player = Registry.Player;
        var account = Registry.Account;
        // May be null. The patterns "is not { ...: true }" below then hold, so without the windows
        // no work counts as running.
        var shelter = Registry.ShelterWindows;
        int level = player.curLevel;
        // Each pair has its own test, and a pair without one gets no dot. Some level limits of the
        // tabs are repeated because this method can be called directly. Where a breakthrough is
        // looked up by item, a missing record counts as no reason for a dot.
        return (mainType, subType) switch
        {
            (GuideArea.Pets, GuideWay.Rarity) => Has(ItemKey.PetTicket, 1)
                || IsDue(SaveUtil.NextFreePetDraw()),
            (GuideArea.Pets, GuideWay.Level) => Has(ItemKey.PetFood, 50),
            // PetAdvance only gives experience. A breakthrough costs PetBreak, so a pet that needs one causes no dot
            (GuideArea.Pets, GuideWay.Break) => Has(ItemKey.PetAdvance, 50)
                && player.Pets.InSlots.Any(p =>
                    p != null && player.Pets.getPetBreakByItem(p) is { NeedsBreak: false }
                ),
            (GuideArea.Gear, GuideWay.Break) => level >= Consts.GearBreaksOpenAt
                && Has(ItemKey.GearAdvance, 50)
                && player.UsualGear.Slots.Any(e =>
                    e != null && player.GearBreaks.getEqBreakByItem(e.Item) is { NeedsBreak: false }
                ),
            (GuideArea.Accessories, GuideWay.Rarity) => Has(ItemKey.StoneTicket, 1)
                || IsDue(SaveUtil.NextFreeStoneDraw()),
            (GuideArea.BodyTools, GuideWay.Level) => level >= Consts.BodyToolsOpenAt
                && Has(ItemKey.BodyToolFood, 25),
            (GuideArea.Cores, GuideWay.Rarity) => level >= Consts.CoresOpenAt
                && (IsDue(SaveUtil.NextFreeCoreDraw()) || Has(ItemKey.CoreTicket, 1)),
            (GuideArea.Followers, GuideWay.Break) => level >= Consts.FollowerBreaksOpenAt
                && Has(ItemKey.FollowerAdvance, 10)
                && player.FollowerBreaks.curFFBreakObjList.Exists(b => !b.NeedsBreak),
            (GuideArea.Shelter, _) => shelter is not { IsShelterBeingRaised: true }
                && !ShelterUpgrade.IsAtTop
                && ShelterUpgrade.IsSupplied,
            (GuideArea.Science, _) => shelter is not { IsResearchRunning: true },
            (GuideArea.Motorcycle, _) => MachineCard.MayMotorcycleRise,
            (GuideArea.Drill, _) => level >= Consts.GemsOpenAt
                && shelter is not { IsDrillBeingRaised: true }
                && account.IsNextDrillOpen,
            (GuideArea.LumberMachine, _) => level >= Consts.LumberCampOpensAt
                && shelter is not { IsLumberMachineBeingRaised: true },
            _ => false,
        };

        // The exact number is enough: 50 pet food gives a dot, 49 doesn't.
        bool Has(string key, int count) => player.Bag.getItemCount(key) >= count;
    }

    /// <summary>
    /// Compares with the server's time, not the device's clock. A draw is due from the very second
    /// on: a difference of 0 counts, -1 doesn't.
    /// </summary>
    private static bool IsDue(string time) =>
        (Registry.LastServerTime - ClacUtil.strToTime(time)).TotalSeconds >= 0;
}

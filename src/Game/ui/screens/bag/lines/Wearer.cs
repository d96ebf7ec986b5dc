namespace EmberWilds;

/// <summary>Finds out who would wear a piece of gear: the follower whose sheet is open, else the player.</summary>
public static class Wearer
{
    private const int FirstMechType = JiJiaListObj.FirstType,
        LastMechType = 26;

    public static FollowerFightObj? Follower =>
        Registry.ShelterWindows is { IsFollowerSheetOpen: true } ? LastViewedFollower : null;

    public static FollowerFightObj? LastViewedFollower =>
        Registry.ShelterWindows?.ShownFollower == FollowerPosts.Second
            ? Registry.SecondFollower
            : Registry.Follower;

    /// <summary>Whether a follower wears this weapon or equipment, or would if it were put on now.</summary>
    public static bool IsForFollower(CollectObj gear) =>
        gear.Record.type is ItemKind.Weapon or ItemKind.Equipment
        && (gear.IsWorn ? !gear.IsWornByPlayer : Follower != null);

    public static EquipObj?[] Equipment => (Follower?.Gear ?? Registry.Player.Equipment).Slots;

    public static void Recount()
    {
        Registry.Player.ComputeBonusesAndStats();
        Registry.Hud.updateBagNow();
        if (Follower is { } follower)
        {
            follower.ComputeStats();
            Registry.ShelterWindows.updateFollowerInfo();
        }
        else
            Registry.Hud.updatePlayerInfo();
    }

    public static CollectObj? InPlaceOf(CollectObj item) =>
        item.EquipRecord?.type switch
        {
            _ when item.Record.type == ItemKind.Pet => null,
            < EquipType.Clothes when Follower is { } follower => follower.InHand?.Item,
            < EquipType.Clothes and var type => Registry
                .Player
                .Weapons
                .Slots[Math.Min(type, EquipType.LongGun)]
                ?.Item,
            <= EquipType.Armour and var type => Equipment[type - EquipType.Clothes]?.Item,
            >= FirstMechType and <= LastMechType and var type => Registry
                .Player!
                .Mech
                .Parts[type - FirstMechType]
                ?.Item,
            _ => null,
        };

    /// <summary>
    /// Whether the item has a higher level than the worn piece and is at least as rare. An orange piece that isn't
    /// perfect must also be at least as strong.
    /// </summary>
    public static bool IsBetter(CollectObj item, CollectObj? worn) =>
        worn?.EquipRecord == null
        || (
            worn.EquipRecord.level < item.EquipRecord!.level
            && item.Record.rarity >= worn.Record.rarity
            // A quality of 0 means a perfect piece; below 0, the piece isn't identified yet
            && (item.OrangeQuality <= 0 || Worth(item) >= Worth(worn))
        );

    /// <summary>
    /// Whether the item is better than the worn piece (see <see cref="IsBetter"/>), or has higher values. Values are
    /// compared only within one kind, such as one family of weapons.
    /// </summary>
    public static bool IsStronger(CollectObj item, CollectObj? worn) =>
        IsBetter(item, worn)
        || (item.EquipRecord!.sub_type == worn!.EquipRecord!.sub_type && Worth(item) > Worth(worn));

    /// <summary>Whether the piece is a gun for which the player has no rounds. Followers need none.</summary>
    public static bool LacksRounds(CollectObj item)
    {
        if (Follower != null || item.EquipRecord is not { use_bullet_type: > 0 } gun)
            return false;
        var player = Registry.Player;
        var bag = Registry.IsInSurvival ? player.SurvivalBag.Items : player.Bag.Items;
        return !bag.Exists(rounds =>
            rounds is { Record.type: ItemKind.Bullets, count: > 0 }
            && rounds.Record.subType == gun.use_bullet_type
        );
    }

    /// <summary>
    /// Returns how strong a piece is without its accessories and gems, which would move over to a new piece.
    /// </summary>
    public static long Worth(CollectObj gear) =>
        PowerService.Rate(gear.BareHealth, gear.BareAttack, gear.BareDefence);
}

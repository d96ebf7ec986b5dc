namespace EmberWilds;

/// <summary>
/// The rules for the list of spare gear: which pieces it offers to the player, and which to a follower.
/// </summary>
public static class GearListRules
{
    /// <summary>
    /// The only family of weapons that a follower carries, and the tip that says so. The family is null when he can
    /// carry any weapon.
    /// </summary>
    public static (string? Family, string Tip) WeaponOf(FollowerFight_All_Pb? follower) =>
        follower switch
        {
            FollowerFight_All_Pb.Cowboy => ("ak4", "牛仔武器指定使用M4A1"),
            FollowerFight_All_Pb.Girl_Hunter => ("ak2", "女猎手武器指定使用十字弓"),
            FollowerFight_All_Pb.Farmer => ("near4", "农夫武器指定使用手斧"),
            _ => (null, ""),
        };

    public static bool IsGear(CollectObj item) => item.Record.type is ItemKind.Weapon or ItemKind.Equipment;

    /// <param name="family">The only family of weapons to offer; null for all.</param>
    public static bool Offers(CollectObj item, string? family)
    {
        bool isRuledOut =
            item.Record.type == ItemKind.Weapon && family != null && item.Record.pb_key != family;
        return IsGear(item) && !item.isInStoreRoom && !item.IsWorn && !isRuledOut;
    }
}

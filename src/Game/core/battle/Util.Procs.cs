namespace EmberWilds;

public static partial class Util
{
    public const int WeaponAlone = 1,
        AllThatHeCarries = 2;

    /// <summary>Game time from which the player's affixes can act again.</summary>
    public static float nextFireEpicByPlayerTime;

    public static float nextFireEpicTimeTip = 1;

    public static bool rndFire(GDEEquipEpicRootData? epic) =>
        epic != null && rndFloat(0, 1) <= epic.value1_float;

    /// <summary>Returns a super affix of the given kind if one acts on this hit of the player, otherwise null.</summary>
    /// <param name="whereToLook">
    /// <see cref="AllThatHeCarries"/> also gives pets, body tools and kits a chance if no affix of the weapon acts. The
    /// survival mode leaves them out.
    /// </param>
    public static GDEEquipEpicRootData? checkFireWpEpic(int epicType, int whereToLook)
    {
        float now = World.Current.Clock.Now;
        if (now < nextFireEpicByPlayerTime)
            return null;
        var player = Registry.Player;
        var acting = Acting(player.Weapons.InHand?.Item, epicType);
        if (acting == null && whereToLook == AllThatHeCarries && !Registry.IsInSurvival)
            acting = ActingBesideWeapon(player, epicType);
        if (acting != null)
            nextFireEpicByPlayerTime = now + nextFireEpicTimeTip;
        return acting;
    }

    public static GDEEquipEpicRootData? RollAffix(int epicType, int whereToLook) =>
        checkFireWpEpic(epicType, whereToLook);

    public static GDEEquipEpicRootData? checkFireWpEpicForFollowerFight(
        int epicType,
        FollowerFightObj followerFightObj
    ) => Acting(followerFightObj.InHand?.Item, epicType);

    public static GDEEquipEpicRootData? RollFollowersAffix(int epicType, FollowerFightObj followerFightObj) =>
        checkFireWpEpicForFollowerFight(epicType, followerFightObj);

    public static GDEEquipEpicRootData? checkFireWpEpicForOtherPlayer(int epicType) =>
        Acting(Registry.OtherPlayer?.InHand?.Item, epicType);

    private static GDEEquipEpicRootData? ActingBesideWeapon(PlayerObj player, int affixKind)
    {
        foreach (var pet in player.Pets.InSlots)
            if (Acting(pet, affixKind) is { } acting)
                return acting;
        foreach (var tool in player.BodyTools.Fitted)
            if (ActingOnce(tool, affixKind) is { } acting)
                return acting;
        foreach (var kit in player.Kits.Fitted)
            if (ActingOnce(kit, affixKind) is { } acting)
                return acting;
        return null;
    }

    private static GDEEquipEpicRootData? Acting(CollectObj? item, int affixKind) =>
        Rolled(item?.SuperAffix1, affixKind) ?? Rolled(item?.SuperAffix2, affixKind);

    /// <summary>Rolls once for a tool or kit, even if it has two affixes of the kind.</summary>
    private static GDEEquipEpicRootData? ActingOnce(CollectObj? item, int affixKind) =>
        Rolled(item?.SuperAffix1?.type == affixKind ? item.SuperAffix1 : item?.SuperAffix2, affixKind);

    private static GDEEquipEpicRootData? Rolled(GDEEquipEpicRootData? affix, int affixKind) =>
        affix?.type == affixKind && rndFire(affix) ? affix : null;

    /// <summary>Rolls how many shots an affix adds: at most <paramref name="count"/>.</summary>
    public static int rndFireCount(int count, float chanceOfFirst)
    {
        if (count <= 0 || chanceOfFirst < rndFloat(0, 1))
            return 0;
        int acting = 1;
        for (int k = 1; k < count; k++)
        {
            if (rndFloat(0, 1) < 1 - (float)k / count)
                acting++;
        }
        return acting;
    }
}

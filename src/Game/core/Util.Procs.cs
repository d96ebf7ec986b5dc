/*
 * Declares the lookups of affix records and the rolls on them, each body being a call to
 * NotBuilt.Yet. Lookups may return null and rndFire accepts null, so a result can be passed
 * straight on.
 */
namespace EmberWilds;

// Super affixes that act by chance
public static partial class Util
{
    public static bool rndFire(GDEEquipEpicRootData? epic) => NotBuilt.Yet<bool>();
    public static GDEEquipEpicRootData? checkFireWpEpic(int epicType, int partType) => NotBuilt.Yet<GDEEquipEpicRootData>();
    public static GDEEquipEpicRootData? checkFireWpEpicForFollowerFight(int epicType, FollowerFightObj followerFightObj_) => NotBuilt.Yet<GDEEquipEpicRootData>();
    public static GDEEquipEpicRootData? checkFireWpEpicForOtherPlayer(int epicType) => NotBuilt.Yet<GDEEquipEpicRootData>();
    public static int rndFireCount(int count, float rate) => NotBuilt.Yet<int>();
}

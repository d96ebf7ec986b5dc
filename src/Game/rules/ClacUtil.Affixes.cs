using System.Globalization;

namespace EmberWilds;

// Which affix a piece gains
public static partial class ClacUtil
{
    /// <summary>The key of an affix of a kind that the piece hasn't yet; "" when none is left.</summary>
    public static string genOneEpicP(int equipType, string exclude1, string exclude2, string exclude3, int equipRarity)
    {
        int level = equipRarity switch
        {
            7 => Consts.const_rarity_7_epic_level_min,
            6 => Consts.const_rarity_6_epic_level_min,
            5 => Consts.const_rarity_5_epic_level_min,
            _ => Consts.const_rarity_4_epic_level_min,
        };
        return PickAffix(OrdinaryPool(equipType), [KindOf(exclude1), KindOf(exclude2), KindOf(exclude3)], level);
    }

    public static string genOneSuperEpicP(
        int equipType,
        string exclude1,
        string exclude2,
        int equipRarity,
        int sub_type
    )
    {
        int level = equipRarity switch
        {
            > 6 => Consts.const_rarity_7_s_epic_level,
            6 => Consts.const_rarity_6_s_epic_level,
            5 => Consts.const_rarity_5_s_epic_level,
            _ => Consts.const_rarity_4_s_epic_level,
        };
        return PickAffix(SuperPool(equipType), [KindOf(exclude1), KindOf(exclude2), sub_type == 4 ? 1005 : 0], level);
    }

    /// <summary>0 for a free place, and for a damaged one.</summary>
    private static int KindOf(string affixKey) =>
        affixKey.Split('_') is [_, var kind, ..] && int.TryParse(kind, CultureInfo.InvariantCulture, out int number)
            ? number
            : 0;

    private static string PickAffix(List<GDEEquipEpicRootData> pool, int[] excluded, int level)
    {
        var left = pool.FindAll(a => !excluded.Contains(a.type));
        if (left.Count == 0)
            return "";
        int draw = left.Count == 1 ? 0 : Util.rndInt(0, left.Sum(a => a.get_rate) + 1);
        int sum = 0;
        var picked = left.Find(a => (sum += a.get_rate) >= draw)!;
        return picked.type == 0 ? "" : $"epic_{picked.type}_{level}";
    }

    private static List<GDEEquipEpicRootData> OrdinaryPool(int equipType)
    {
        var player = MyGameGolbal.playerObj!;
        return equipType switch
        {
            0 => player.epicRateForNear,
            1 or 2 => player.epicRateForGun,
            11 => player.epicRateFor11,
            12 => player.epicRateFor12,
            13 => player.epicRateFor13,
            14 => player.epicRateFor14,
            15 => player.epicRateFor15,
            998 => player.epicRateForBodyTool,
            999 => player.epicRateForPet,
            _ => [],
        };
    }

    private static List<GDEEquipEpicRootData> SuperPool(int equipType)
    {
        var player = MyGameGolbal.playerObj!;
        return equipType switch
        {
            0 => player.s_epicRateForNear,
            1 or 2 => player.s_epicRateForGun,
            11 => player.s_epicRateFor11,
            12 => player.s_epicRateFor12,
            13 => player.s_epicRateFor13,
            14 => player.s_epicRateFor14,
            15 => player.s_epicRateFor15,
            998 => player.s_epicRateForBodyTool,
            999 => player.s_epicRateForPet,
            _ => [],
        };
    }
}

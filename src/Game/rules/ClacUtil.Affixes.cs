using System.Globalization;

namespace EmberWilds;

public static partial class ClacUtil
{
    /// <summary>Draws an affix of a kind that the piece doesn't have yet; "" when no kind is left.</summary>
    public static string genOneEpicP(
        int piece,
        string exclude1,
        string exclude2,
        string exclude3,
        int equipRarity
    )
    {
        int level = equipRarity switch
        {
            Rarity.Red => Consts.const_rarity_7_epic_level_min,
            Rarity.Orange => Consts.const_rarity_6_epic_level_min,
            Rarity.Gold => Consts.const_rarity_5_epic_level_min,
            _ => Consts.const_rarity_4_epic_level_min,
        };
        return PickAffix(
            Registry.Player.AffixesOf(piece, isSuper: false),
            [KindOf(exclude1), KindOf(exclude2), KindOf(exclude3)],
            level
        );
    }

    public static string genOneSuperEpicP(
        int piece,
        string exclude1,
        string exclude2,
        int equipRarity,
        int weaponFamily
    )
    {
        int level = equipRarity switch
        {
            > Rarity.Orange => Consts.const_rarity_7_s_epic_level,
            Rarity.Orange => Consts.const_rarity_6_s_epic_level,
            Rarity.Gold => Consts.const_rarity_5_s_epic_level,
            _ => Consts.const_rarity_4_s_epic_level,
        };
        // Axes make their targets bleed without an affix, so the affix for bleeding is left out
        int inborn = weaponFamily == WeaponFamily.Axe ? SuperAffix.Bleeding : 0;
        return PickAffix(
            Registry.Player.AffixesOf(piece, isSuper: true),
            [KindOf(exclude1), KindOf(exclude2), inborn],
            level
        );
    }

    /// <summary>The kind of an affix, read from its key; 0 for an empty place or a damaged key.</summary>
    private static int KindOf(string affixKey) =>
        affixKey.Split('_') is [_, var kind, ..]
        && int.TryParse(kind, CultureInfo.InvariantCulture, out int number)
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
}

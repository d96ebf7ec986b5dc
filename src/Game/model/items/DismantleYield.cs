namespace EmberWilds;

public static partial class DismantleYield
{
    public readonly record struct Part(string Key, int Count);

    // Each of these tables has one entry for each rarity, from the lowest on
    private static readonly int[] GearMaterials = [1, 1, 2, 3, 4, 5, 6];
    private static readonly float[] GearShares = [0, 0, 0, 0, 0.1f, 0.1f, 0.15f];
    private static readonly int[] GearCoins = [10, 20, 30, 40, 50, 80, 100];

    /// <summary>Weapons and equipment have two materials each, and chance chooses one.</summary>
    public static Part GearMaterial(bool isWeapon, int rarity, bool isFirstMaterial) =>
        new(
            isWeapon
                ? isFirstMaterial
                    ? ItemKey.Wire
                    : ItemKey.Screws
                : isFirstMaterial
                    ? ItemKey.Rope
                    : ItemKey.Cloth,
            GearMaterials[rarity - 1]
        );

    /// <summary>Returns a share of the material that is needed to make such gear.</summary>
    public static Part GearShare(bool isWeapon, int rarity, bool isFirstMaterial, int firstNeed) =>
        new(
            isWeapon
                ? isFirstMaterial
                    ? ItemKey.FineScrews
                    : ItemKey.WeaponParts
                : isFirstMaterial
                    ? ItemKey.FineRope
                    : ItemKey.FineCloth,
            StatGrowth.RoundUp(GearShares[rarity - 1] * firstNeed)
        );

    /// <summary>
    /// Returns the key of the recipe whose cost counts for the share; null for gear that gives no share.
    /// </summary>
    public static string? GearRecipe(int level, int rarity) =>
        level >= 20 && rarity >= Rarity.Gold ? $"make_equip_group_{(level < 200 ? level / 10 : 19)}" : null;

    public static Part Coins(int rarity) => new(ItemKey.Coins, GearCoins[rarity - 1]);

    private const int ExperienceOfFood = 100;

    public static List<Part> BodyTool(int experience) =>
        Present(new Part(ItemKey.BodyToolFood, experience / ExperienceOfFood));

    private const string WhiteKit = "kit1_0_1";
    private const int ExperienceOfWhiteKit = 20;

    public static List<Part> Kit(int experience) =>
        [
            .. Present(new Part(ItemKey.KitFood, experience / ExperienceOfFood)),
            .. Enumerable.Repeat(new Part(WhiteKit, 1), experience % ExperienceOfFood / ExperienceOfWhiteKit),
        ];

    public static List<Part> Stone(int breakLevel) =>
        StoneOrCore(
            ItemKey.RedStoneBox,
            ItemKey.OrangeStoneBox,
            ItemKey.GoldStoneBox,
            Consts.const_stone_break_need_stone_count_arr,
            breakLevel
        );

    public static List<Part> Core(int breakLevel) =>
        StoneOrCore(
            ItemKey.RedCoreBox,
            ItemKey.OrangeCoreBox,
            ItemKey.GoldCoreBox,
            Consts.const_core_break_need_core_count_arr,
            breakLevel
        );

    private static List<Part> StoneOrCore(
        string redBox,
        string orangeBox,
        string lesserBox,
        int[] breakCosts,
        int breakLevel
    )
    {
        const int breaksWithOrange = 2;
        int orange = breakCosts.Take(Math.Min(breakLevel, breaksWithOrange)).Sum();
        int red = breakCosts.Take(breakLevel).Skip(breaksWithOrange).Sum();
        return
        [
            new(redBox, 1),
            new(orangeBox, 1),
            new(orangeBox, 1),
            new(lesserBox, 1),
            new(lesserBox, 1),
            .. Present(new(orangeBox, orange), new(redBox, red)),
        ];
    }

    /// <summary>Returns the coins in a pack. Packs are told apart by their pictures.</summary>
    public static int CoinsOfPack(int imgId) =>
        imgId switch
        {
            9031 => 1000,
            9032 => 5000,
            9033 => 20000,
            9034 => 50000,
            _ => 0,
        };

    /// <summary>
    /// Returns how many new copies an item gives: one for the item itself, and the copies that its breakthroughs have cost.
    /// </summary>
    public static int Copies(int[] breakCosts, int step) => 1 + Sum(breakCosts, step);

    private static int Sum(int[] costs, int step) => costs.Take(step).Sum();

    private static List<Part> Present(params ReadOnlySpan<Part> parts)
    {
        var present = new List<Part>();
        foreach (var part in parts)
        {
            if (part.Count > 0)
                present.Add(part);
        }
        return present;
    }
}

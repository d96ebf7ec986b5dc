/*
 * Works out what mech parts and wings give back: craft materials by rarity alone, or food and
 * break materials for the experience and steps put in. Present leaves out parts whose count is
 * zero.
 */
namespace EmberWilds;

public static partial class DismantleYield
{
    public static List<Part> FreshMechPart(int rarity) =>
        rarity switch
        {
            Rarity.Purple => [new(ItemKey.LowMechCraft, 9)],
            Rarity.Gold => [new(ItemKey.MiddleMechCraft, 9)],
            Rarity.Orange => [new(ItemKey.HighMechCraft, 9)],
            Rarity.Red => [new(ItemKey.HighMechCraft, 18)],
            _ => [],
        };

    /// <summary>Returns what dismantling a mech part gives.</summary>
    public static List<Part> MechPart(int experience, int step)
    {
        var parts = new List<Part>();
        foreach (
            var (key, worth) in ((string, int)[])
                [
                    (ItemKey.EmberMechFood, 100),
                    (ItemKey.FineMechFood, 85),
                    (ItemKey.MechFood, 70),
                    (ItemKey.RoughMechFood, 50),
                ]
        )
        {
            // The worths must run from high to low, since each one takes what it can and passes on
            // the rest. 290 experience gives two of 100 and one of 85; the last 5 are lost.
            if (experience >= worth)
                parts.Add(new(key, experience / worth));
            experience %= worth;
        }
        return [.. parts, .. Present(new Part(ItemKey.MechBreak, Sum(Consts.ji_jia_break_m_count_arr, step)))];
    }

    public static List<Part> FreshWing(int rarity) =>
        rarity switch
        {
            Rarity.Purple => [new(ItemKey.WingCraft, 5)],
            Rarity.Gold => [new(ItemKey.WingCraft, 15)],
            Rarity.Orange => [new(ItemKey.WingCraft, 25)],
            Rarity.Red => [new(ItemKey.WingCraft, 50)],
            _ => [],
        };

    /// <summary>
    /// 250 experience gives 2 food and loses the other 50; at step 0 the break costs sum to 0 and
    /// that part is left out.
    /// </summary>
    public static List<Part> Wing(int experience, int step) =>
        Present(
            new(ItemKey.WingFood, experience / ExperienceOfFood),
            new(ItemKey.WingBreak, Sum(Consts.ji_jia_break_m_count_arr, step))
        );
}

/*
 * Computes how much the breakthroughs of a slot raise the item in it. Two parts can count: the
 * steps of the levels, summed from a table, and a fixed rate for each sub-level. The break records
 * come from the caller or, for worn items, from the player's slots.
 */
namespace EmberWilds;

public partial class CollectObj
{
    /// <summary>
    /// Steps outside the table use its nearest entry.
    /// </summary>
    private static float EntryOfStep(float[] table, int step) => table[Math.Clamp(step, 0, table.Length - 1)];

    /// <summary>
    /// Returns the share by which breakthroughs raise the item's values. Null stands for the breakthroughs of the item's own slot.
    /// </summary>
    public float equipPUpValIntByBreak(EqBreakObj? gearBreak, PetBreakObj? petBreak) =>
        Record.type switch
        {
            ItemKind.Weapon or ItemKind.Equipment => SumOfSteps(
                Consts.const_eq_break_up_rate_arr,
                (gearBreak ?? OwnGearBreak)?.curLevel ?? 0
            ),
            ItemKind.Pet => SumOfSteps(
                Consts.const_pet_break_up_rate_arr,
                (petBreak ?? OwnPetBreak)?.curLevel ?? 0
            ),
            _ => 0,
        };

    private static float SumOfSteps(float[] table, int level)
    {
        float sum = 0;
        // Entry 0 is skipped and levels past the table add nothing. With the entries 0, 0.1 and
        // 0.2, level 2 gives 0.3, and so does level 9.
        for (int i = 1; i <= Math.Min(level, table.Length - 1); i++)
            sum += table[i];
        return sum;
    }

    /// <summary>
    /// Null for gear in the bag or worn by someone other than the player, which then gets no raise
    /// from breakthroughs.
    /// </summary>
    private EqBreakObj? OwnGearBreak =>
        IsWorn && IsWornByPlayer ? Registry.Player?.GearBreaks?.getEqBreakByItem(this) : null;

    private PetBreakObj? OwnPetBreak => IsWorn ? Registry.Player?.Pets?.getPetBreakByItem(this) : null;

    /// <summary>0 in the survival mode, where breakthroughs don't count.</summary>
    public float equipPUpValIntByBreakAll() =>
        Registry.IsInSurvival
            ? 0
            : Record.type switch
            {
                ItemKind.Weapon or ItemKind.Equipment => equipOtherPUpValIntByBreakAll(
                    OwnGearBreak,
                    petBreak: null
                ),
                ItemKind.Pet => equipOtherPUpValIntByBreakAll(gearBreak: null, OwnPetBreak),
                _ => 0,
            };

    /// <summary>
    /// Here null means no raise, whereas equipPUpValIntByBreak replaces null by the item's own
    /// slot. The survival mode isn't checked either; equipPUpValIntByBreakAll does that. With a
    /// rate of 0.01, 12 sub-levels and steps worth 0.3, the result is 0.42.
    /// </summary>
    public float equipOtherPUpValIntByBreakAll(EqBreakObj? gearBreak, PetBreakObj? petBreak) =>
        Record.type switch
        {
            ItemKind.Weapon or ItemKind.Equipment when gearBreak != null =>
                Consts.const_eq_break_sub_level_up_rate * gearBreak.SubLevelsInAll
                    + equipPUpValIntByBreak(gearBreak, petBreak: null),
            ItemKind.Pet when petBreak != null => Consts.const_pet_break_sub_level_up_rate
                * petBreak.SubLevelsInAll
                + equipPUpValIntByBreak(gearBreak: null, petBreak),
            _ => 0,
        };
}

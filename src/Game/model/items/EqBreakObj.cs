/*
 * Holds the level and experience of one gear slot, giving its base class the table of sub-levels
 * and the way to save.
 */
namespace EmberWilds;

public partial class EqBreakObj(int level, int exp) : BreakRecord(level, exp)
{
    protected override int[] SubLevels => Consts.const_eq_break_sub_level_arr;

    protected override void Save() => SaveUtil.saveEqBreakAbout();

    public int getEqBreakSubLvByLevel(int level) => CountSubLevels(level);

    protected override int SubLevelsBelow(int level) => getEqBreakSubLvByLevel(level);

    public int getEqBreakRarity() => RarityOfLevel;
}

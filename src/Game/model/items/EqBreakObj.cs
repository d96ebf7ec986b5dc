namespace EmberWilds;

/// <summary>How far one slot for gear has grown.</summary>
public partial class EqBreakObj(int level, int exp) : BreakRecord(level, exp)
{
    protected override int[] SubLevels => Consts.const_eq_break_sub_level_arr;

    protected override void Save() => SaveUtil.saveEqBreakAbout();

    /// <summary>Returns how many sub-levels all levels below this one have.</summary>
    public int getEqBreakSubLvByLevel(int level) => SubLevelsBelow(level);

    public int getEqBreakRarity() => RarityOfLevel;
}

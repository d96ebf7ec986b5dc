namespace EmberWilds;

/// <summary>The break record of one gear position.</summary>
public partial class EqBreakObj(int level, int exp) : BreakRecord(level, exp)
{
    protected override int[] SubLevels => Consts.const_eq_break_sub_level_arr;

    protected override void Save() => SaveUtil.saveEqBreakAbout();

    /// <summary>The sub-levels of all levels below one. For scripts; the game itself has no use for it.</summary>
    public int getEqBreakSubLvByLevel(int level) => SubLevelsBelow(level);

    /// <summary>The rarity that its level stands for.</summary>
    public int getEqBreakRarity() => RarityOfLevel;
}

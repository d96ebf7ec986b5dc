/*
 * Supplies the breakthrough of a pet slot with its own table of sub-levels and its own save call,
 * while level and experience go to the base record.
 */
namespace EmberWilds;

public partial class PetBreakObj(int level, int exp) : BreakRecord(level, exp)
{
    protected override int[] SubLevels => Consts.const_pet_break_sub_level_arr;

    protected override void Save() => SaveUtil.savePetBreakAbout();

    public int getPetBreakSubLvByLevel(int level) => CountSubLevels(level);

    protected override int SubLevelsBelow(int level) => getPetBreakSubLvByLevel(level);

    public int getPetBreakRarity() => RarityOfLevel;
}

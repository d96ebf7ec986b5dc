/*
 * Holds the research entries in columns, loaded through SaveUtil on construction, and turns their
 * levels into a total and into bonuses of the player. PowerUpObj reads the total as the value of
 * its Science area. The bonuses are added to running totals in Registry.Player that nothing here
 * resets, so running updateScienceSkill twice without clearing them counts every bonus twice.
 */
namespace EmberWilds;

public partial class ScienceListObj
{
    public Dictionary<string, List<ScienceObj>> col_arr = [];

    /// <summary>
    /// Another name for col_arr, not a copy: assigning through it replaces the same dictionary.
    /// </summary>
    public ref Dictionary<string, List<ScienceObj>> Columns => ref col_arr;

    /// <summary>
    /// The field initializer runs before this body, so the loader receives an empty dictionary and
    /// not null.
    /// </summary>
    public ScienceListObj() => SaveUtil.LoadPlayerScienceList(Columns);

    /// <summary>
    /// A negative level counts as 0 and takes nothing from the others: levels 3, 0 and -1 give 3.
    /// </summary>
    public int getAllPointCount() =>
        Columns.Values.Sum(column => column.Sum(entry => Math.Max(0, entry.curLevel)));

    public int CountLevelsReached() => getAllPointCount();

    /// <summary>Adds the bonuses that only research gives.</summary>
    public void updateScienceSkill()
    {
        foreach (var column in Columns.Values)
        {
            foreach (var entry in column)
                addOneScienceSkill(entry);
        }
    }

    /// <summary>
    /// Adds the whole bonus for the entry's level, not the gain of its last level. An entry already
    /// counted is therefore added again in full on a second call.
    /// </summary>
    public void addOneScienceSkill(ScienceObj scienceObj)
    {
        // Without this, a negative level would lower the player's totals.
        if (scienceObj.curLevel < 1)
            return;
        var player = Registry.Player;
        // Grows evenly with the level: a value1 of 0.5 at level 3 adds 1.5.
        float value = scienceObj.Record.value1 * scienceObj.curLevel;
        // A kind without a case here changes nothing and raises no error, so a new kind needs its
        // own case.
        switch (scienceObj.Record.type)
        {
            case ScienceKind.MoveSpeed:
                player.curMoveSpeedUpRate += value;
                break;
            case ScienceKind.LessDamageOverTime:
                player.curDownDotDamage += value;
                break;
            case ScienceKind.Healing:
                player.curHealUpRate += value;
                break;
            case ScienceKind.AgainstLittleBosses:
                player.curUpToLittleBossDamageRate += value;
                break;
            case ScienceKind.AgainstBigBosses:
                player.curUpToBigBossDamageRate += value;
                break;
            case ScienceKind.ResearchTime:
                player.ResearchTimeCut += value;
                break;
            case ScienceKind.ResearchCost:
                player.ResearchCostCut += value;
                break;
            case ScienceKind.ShelterTime:
                player.ShelterTimeCut += value;
                break;
            case ScienceKind.ShelterCost:
                player.ShelterCostCut += value;
                break;
            case ScienceKind.FoodAndWaterDrops:
                player.curDropItem_FoodWater_Rate += value;
                break;
            case ScienceKind.MedicineDrops:
                player.curDropItem_hp_Rate += value;
                break;
            case ScienceKind.MaterialDrops:
                player.curDropItem_material_Rate += value;
                break;
            case ScienceKind.GearDrops:
                player.curDropItem_equip_Rate += value;
                break;
            case ScienceKind.WeaponDrops:
                player.curDropItem_weapon_Rate += value;
                break;
            case ScienceKind.RareDrops:
                player.RareFindRate += value;
                break;
            case ScienceKind.AgainstAnimals:
                player.curUpToAnimalMonsterDamageRate += value;
                break;
            case ScienceKind.AgainstHumans:
                player.curUpToPeopleMonsterDamageRate += value;
                break;
        }
    }
}

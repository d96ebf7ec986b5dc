namespace EmberWilds;

/// <summary>What has been researched, in four columns.</summary>
public partial class ScienceListObj
{
    /// <summary>"col0" to "col3".</summary>
    public Dictionary<string, List<ScienceObj>> col_arr = [];

    public ScienceListObj() => SaveUtil.LoadPlayerScienceList(col_arr);

    /// <summary>All levels reached.</summary>
    public int getAllPointCount() => col_arr.Values.Sum(column => column.Sum(entry => Math.Max(0, entry.curLevel)));

    /// <summary>Adds what only the player has a use for; the bonuses that talents give too are added by the player.</summary>
    public void updateScienceSkill()
    {
        foreach (var column in col_arr.Values)
        {
            foreach (var entry in column)
                addOneScienceSkill(entry);
        }
    }

    public void addOneScienceSkill(ScienceObj scienceObj)
    {
        if (scienceObj.curLevel < 1)
            return;
        var player = MyGameGolbal.playerObj!;
        float value = scienceObj.baseData.value1 * scienceObj.curLevel;
        switch (scienceObj.baseData.type)
        {
            case 8:
                player.curMoveSpeedUpRate += value;
                break;
            case 9:
                player.curDownDotDamage += value;
                break;
            case 10:
                player.curHealUpRate += value;
                break;
            case 11:
                player.curUpToLittleBossDamageRate += value;
                break;
            case 12:
                player.curUpToBigBossDamageRate += value;
                break;
            case 13:
                player.curDownScienceWorkTimeRate += value;
                break;
            case 14:
                player.curDownScienceWorkCostRate += value;
                break;
            case 15:
                player.curDownBaseCityTimeRate += value;
                break;
            case 16:
                player.curDownBaseCityCostRate += value;
                break;
            case 19:
                player.curDropItem_FoodWater_Rate += value;
                break;
            case 20:
                player.curDropItem_hp_Rate += value;
                break;
            case 21:
                player.curDropItem_material_Rate += value;
                break;
            case 22:
                player.curDropItem_equip_Rate += value;
                break;
            case 23:
                player.curDropItem_weapon_Rate += value;
                break;
            case 24:
                player.curMagicRate += value;
                break;
            case 31:
                player.curUpToAnimalMonsterDamageRate += value;
                break;
            case 32:
                player.curUpToPeopleMonsterDamageRate += value;
                break;
        }
    }
}

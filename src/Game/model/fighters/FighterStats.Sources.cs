namespace EmberWilds;

// What a worn thing or a buff adds to the rates
public abstract partial class FighterStats
{
    private const int TopRarity = 8;

    protected void ClearRates()
    {
        curAtkSpeedRateAdd = curMoveSpeedUpRate = 0;
        curMingzhongRate = curCrticalRate = curCrticalDamageRate = curShanbiRate = 0;
        curMagicRate = curBlockRate = curHealUpRate = curAtkBlockDamageUpRate = curGetExpUpRate = 0;
        curDropItemRate = curDropItem_FoodWater_Rate = curDropItem_hp_Rate = 0;
        curDropItem_material_Rate = curDropItem_equip_Rate = curDropItem_weapon_Rate = 0;
        curDownByRemoteDamageRate = curDownBySkillDamageRate = curDownByLittleBossNearDamageRate = curDownDotDamage = 0;
        curUpToLittleBossDamageRate = curUpToBigBossDamageRate = curUpToPeopleMonsterDamageRate = 0;
        curUpToAnimalMonsterDamageRate = curUpToDestroyDamageRate = 0;
        curUpDamageByNearRate = curUpDamageByShootRate = 0;
        curMissDizzyRate = curMissFreezeRate = curMissDebuffDamageRate = curMissMoveSlowRate = 0;
        curCastFireBallByRockCount = curCastLightBallByRockCount = curCastIceBallByRockCount = 0;
        curCastFireBallByStoneCount = curCastLightBallByStoneCount = curCastIceBallByStoneCount = 0;
        tmpAtkUpRate = tmpDefUpRate = tmpHpUpRate = 0;
    }

    protected void AddItemRates(CollectObj item)
    {
        curCrticalRate += item.curCrticalRate;
        curCrticalDamageRate += item.curCrticalDamageRate;
        curMingzhongRate += item.curMingzhongRate;
        curShanbiRate += item.curShanbiRate;
    }

    /// <summary>Affixes 25 to 27 raise the piece itself and are no matter of rates.</summary>
    protected void AddAffixRate(GDEEquipEpicRootData affix)
    {
        float value = affix.value1_float;
        switch (affix.type)
        {
            case 13:
                curMoveSpeedUpRate += value;
                break;
            case 14:
                curHealUpRate += value;
                break;
            case 15:
                curAtkBlockDamageUpRate += value;
                break;
            case 16:
                curDownByRemoteDamageRate += value;
                break;
            case 17:
                curDownBySkillDamageRate += value;
                break;
            case 18:
                curGetExpUpRate += value;
                break;
            case 19:
                curDownByLittleBossNearDamageRate += value;
                break;
            case 21:
                curCrticalRate += value;
                break;
            case 22:
                curMingzhongRate += value;
                break;
            case 23:
                curShanbiRate += value;
                break;
            case 24:
                curCrticalDamageRate += value;
                break;
            case 28:
                curMissDizzyRate += value;
                break;
            case 29:
                curMissFreezeRate += value;
                break;
            case 30:
                curMissMoveSlowRate += value;
                break;
            case 31:
                curMissDebuffDamageRate += value;
                break;
            case 32:
                curUpToPeopleMonsterDamageRate += value;
                break;
            case 33:
                curUpToAnimalMonsterDamageRate += value;
                break;
            case 34:
                curUpToDestroyDamageRate += value;
                break;
            case 51:
                curDropItemRate += value;
                break;
            case 52:
                curMagicRate += value;
                break;
        }
    }

    /// <summary><paramref name="type"/>: 1 the affix of a gem, 2 that of a stone.</summary>
    public void addOneRockEpicEffect(GDERockEpicRootData? epicBase, int type)
    {
        if (epicBase == null)
            return;
        float value = epicBase.value1;
        switch (epicBase.type)
        {
            case 4:
                curMissFreezeRate += value;
                break;
            case 5:
                curMissDizzyRate += value;
                break;
            case 6:
                curMissMoveSlowRate += value;
                break;
            case 7:
                AddBalls(type, (int)value, ref curCastFireBallByRockCount, ref curCastFireBallByStoneCount);
                break;
            case 8:
                AddBalls(type, (int)value, ref curCastLightBallByRockCount, ref curCastLightBallByStoneCount);
                break;
            case 9:
                AddBalls(type, (int)value, ref curCastIceBallByRockCount, ref curCastIceBallByStoneCount);
                break;
            case 10:
                tmpDefUpRate += value;
                break;
            case 11:
                tmpHpUpRate += value;
                break;
            case 12:
                tmpAtkUpRate += value;
                break;
            case 13:
                curUpToPeopleMonsterDamageRate += value;
                break;
            case 14:
                curUpDamageByShootRate += value;
                break;
            case 15:
                curUpToAnimalMonsterDamageRate += value;
                break;
            case 16:
                curUpDamageByNearRate += value;
                break;
            case 17:
                curAtkSpeedRateAdd += value;
                break;
            case 18:
                curMoveSpeedUpRate += value;
                break;
            case 19:
                curGetExpUpRate += value;
                break;
            case 21:
                curUpToLittleBossDamageRate += value;
                break;
            case 22:
                curUpDamageByNearRate += value;
                curUpDamageByShootRate += value;
                break;
        }
    }

    private static void AddBalls(int source, int count, ref int byGems, ref int byStones)
    {
        if (source == 1)
            byGems += count;
        if (source == 2)
            byStones += count;
    }

    /// <summary>Gem affixes of good gear and of pets, gems of the top rarity, and both stones.</summary>
    protected void AddSockets(CollectObj item)
    {
        if (item.baseData.type == ItemKind.Pet || item.baseData.rarity > 5)
        {
            foreach (var affix in item.rockEpicList)
                addOneRockEpicEffect(affix, 1);
        }
        foreach (var gem in item.hasRockList)
        {
            if (gem?.baseData.rarity == TopRarity)
                AddPercentage(gem.baseData.subType - 5001, gem.baseData.value2);
        }
        AddStone(item.hasStone);
        AddStone(item.hasStone_2);
    }

    private void AddStone(CollectObj? stone)
    {
        if (stone?.myStoneBase is not { } row || stone.baseData.rarity != TopRarity)
            return;
        AddPercentage(row.type - 4012, row.value1_ps * (1 + BreakGain(stone.stone_break_lv)));
        foreach (var affix in stone.myStoneEpicList)
            addOneRockEpicEffect(affix, 2);
    }

    private static float BreakGain(int level) =>
        Consts.const_stone_break_rate_arr[Math.Clamp(level, 0, Consts.const_stone_break_rate_arr.Length - 1)];

    /// <summary>0 attack, 1 defence, 2 health; other kinds of gem and stone act elsewhere.</summary>
    private void AddPercentage(int which, float rate)
    {
        if (which == 0)
            tmpAtkUpRate += rate;
        if (which == 1)
            tmpDefUpRate += rate;
        if (which == 2)
            tmpHpUpRate += rate;
    }

    /// <summary>What a buff adds while it lasts; buffs of other kinds act through the actor.</summary>
    public virtual void addOneBuffEffect(BuffObj buffObj)
    {
        float value = buffObj.baseData.value1,
            stacked = value * buffObj.curFloor;
        switch (buffObj.baseData.sub_type)
        {
            case 9109:
                curAtkSpeedRateAdd += stacked;
                break;
            case 9110 or 9117:
                tmpAtkUpRate += stacked;
                break;
            case 9111:
                tmpDefUpRate += stacked;
                break;
            case 9112:
                curMingzhongRate += stacked;
                break;
            case 9114:
                curMoveSpeedUpRate += value;
                break;
            case 9116 or 9126:
                curShanbiRate += stacked;
                break;
            case 9120 or 9125:
                curCrticalRate += stacked;
                break;
            case 9128:
                curBlockRate += stacked;
                break;
            case 9129:
                tmpHpUpRate += stacked;
                break;
            case 9137:
                tmpAtkUpRate += value;
                tmpDefUpRate += value;
                break;
            case 9138:
                curCrticalDamageRate += value;
                break;
            case 9139:
                tmpHpUpRate += value;
                break;
        }
    }

    /// <summary>What fitted cores do to their owner.</summary>
    protected void AddCores(CoreSlots cores)
    {
        tmpAtkUpRate += cores.skill_atk_up_rate;
        tmpHpUpRate += cores.skill_hp_up_rate;
        tmpDefUpRate += cores.skill_def_up_rate;
        curCrticalRate += cores.skill_criticl_up_rate;
        curCrticalDamageRate += cores.skill_criticl_damage_up_rate;
        curMingzhongRate += cores.skill_ming_zhong_up_rate;
        curShanbiRate += cores.skill_shan_bi_up_rate;
    }

    /// <summary>Bonuses of complete equipment sets, and those that a combo has switched on.</summary>
    protected void AddEquipmentSets(EquipSlots equipment)
    {
        const int complete = 3;
        tmpAtkUpRate += equipment.eqGroup_atk_up_rate;
        tmpDefUpRate += equipment.eqGroup_def_up_rate;
        tmpHpUpRate += equipment.eqGroup_hp_up_rate;
        if (equipment.eqGroup_type_3_level == complete)
        {
            curUpDamageByShootRate += 0.15f;
            curAtkSpeedRateAdd += 0.03f;
        }
        if (equipment.eqGroup_type_5_level == complete)
        {
            curUpDamageByNearRate += 0.15f;
            curAtkSpeedRateAdd += 0.03f;
        }
    }
}

namespace EmberWilds;

// What a worn thing or a buff adds to the rates
public abstract partial class FighterStats
{
    private const int OfGem = 1,
        OfStone = 2;

    protected void ClearRates()
    {
        curAtkSpeedRateAdd = curMoveSpeedUpRate = 0;
        HitRate = curCrticalRate = curCrticalDamageRate = DodgeRate = 0;
        RareFindRate = curBlockRate = curHealUpRate = curAtkBlockDamageUpRate = curGetExpUpRate = 0;
        curDropItemRate = curDropItem_FoodWater_Rate = curDropItem_hp_Rate = 0;
        curDropItem_material_Rate = curDropItem_equip_Rate = curDropItem_weapon_Rate = 0;
        curDownByRemoteDamageRate =
            curDownBySkillDamageRate =
            curDownByLittleBossNearDamageRate =
            curDownDotDamage =
                0;
        curUpToLittleBossDamageRate = curUpToBigBossDamageRate = curUpToPeopleMonsterDamageRate = 0;
        curUpToAnimalMonsterDamageRate = curUpToDestroyDamageRate = 0;
        curUpDamageByNearRate = curUpDamageByShootRate = 0;
        curMissDizzyRate = curMissFreezeRate = ChanceToResistPoisonAndBurn = curMissMoveSlowRate = 0;
        curCastFireBallByRockCount = curCastLightBallByRockCount = curCastIceBallByRockCount = 0;
        curCastFireBallByStoneCount = curCastLightBallByStoneCount = curCastIceBallByStoneCount = 0;
        AttackShareAdded = DefenceShareAdded = HealthShareAdded = 0;
    }

    /// <summary>Adds a share of attack, defence or health, or to a chance; <paramref name="stat"/> is one of those that <see cref="StatGrowth"/> names.</summary>
    protected void AddRate(int stat, float value)
    {
        switch (stat)
        {
            case StatKind.Attack:
                AttackShareAdded += value;
                break;
            case StatKind.Defence:
                DefenceShareAdded += value;
                break;
            case StatKind.Health:
                HealthShareAdded += value;
                break;
            case StatKind.Critical:
                curCrticalRate += value;
                break;
            case StatKind.CriticalDamage:
                curCrticalDamageRate += value;
                break;
            case StatKind.Hit:
                HitRate += value;
                break;
            case StatKind.Dodge:
                DodgeRate += value;
                break;
        }
    }

    /// <summary>Talents, science and guild skills count the stats in an order of their own, from 1; further types do other things.</summary>
    protected void AddLearnedRate(int type, float value)
    {
        ReadOnlySpan<int> stats =
        [
            StatKind.Attack,
            StatKind.Health,
            StatKind.Defence,
            StatKind.CriticalDamage,
            StatKind.Hit,
            StatKind.Critical,
            StatKind.Dodge,
        ];
        if (type >= 1 && type <= stats.Length)
            AddRate(stats[type - 1], value);
    }

    protected void AddItemRates(CollectObj item)
    {
        curCrticalRate += item.CriticalRate;
        curCrticalDamageRate += item.CriticalDamageRate;
        HitRate += item.HitRate;
        DodgeRate += item.DodgeRate;
    }

    /// <summary>Affixes for the own attack, defence or health raise the piece itself and are no matter of rates.</summary>
    protected void AddAffixRate(GDEEquipEpicRootData affix)
    {
        float value = affix.value1_float;
        switch (affix.type)
        {
            case AffixKind.MoveSpeed:
                curMoveSpeedUpRate += value;
                break;
            case AffixKind.Healing:
                curHealUpRate += value;
                break;
            case AffixKind.DamageToShields:
                curAtkBlockDamageUpRate += value;
                break;
            case AffixKind.LessRangedDamage:
                curDownByRemoteDamageRate += value;
                break;
            case AffixKind.LessSkillDamage:
                curDownBySkillDamageRate += value;
                break;
            case AffixKind.Experience:
                curGetExpUpRate += value;
                break;
            case AffixKind.LessBossMeleeDamage:
                curDownByLittleBossNearDamageRate += value;
                break;
            case AffixKind.Critical:
                curCrticalRate += value;
                break;
            case AffixKind.Hit:
                HitRate += value;
                break;
            case AffixKind.Dodge:
                DodgeRate += value;
                break;
            case AffixKind.CriticalDamage:
                curCrticalDamageRate += value;
                break;
            case AffixKind.ResistStun:
                curMissDizzyRate += value;
                break;
            case AffixKind.ResistFreeze:
                curMissFreezeRate += value;
                break;
            case AffixKind.ResistSlow:
                curMissMoveSlowRate += value;
                break;
            case AffixKind.ResistPoisonAndBurn:
                ChanceToResistPoisonAndBurn += value;
                break;
            case AffixKind.DamageToHumans:
                curUpToPeopleMonsterDamageRate += value;
                break;
            case AffixKind.DamageToAnimals:
                curUpToAnimalMonsterDamageRate += value;
                break;
            case AffixKind.DamageToProps:
                curUpToDestroyDamageRate += value;
                break;
            case AffixKind.Drops:
                curDropItemRate += value;
                break;
            case AffixKind.RareDrops:
                RareFindRate += value;
                break;
        }
    }

    /// <param name="source"><see cref="OfGem"/> or <see cref="OfStone"/>.</param>
    public void addOneRockEpicEffect(GDERockEpicRootData? epicBase, int source)
    {
        if (epicBase == null)
            return;
        float value = epicBase.value1;
        switch (epicBase.type)
        {
            case GemAffix.ResistFreeze:
                curMissFreezeRate += value;
                break;
            case GemAffix.ResistStun:
                curMissDizzyRate += value;
                break;
            case GemAffix.ResistSlow:
                curMissMoveSlowRate += value;
                break;
            case GemAffix.FireBalls:
                AddBalls(source, (int)value, ref curCastFireBallByRockCount, ref curCastFireBallByStoneCount);
                break;
            case GemAffix.LightningBalls:
                AddBalls(
                    source,
                    (int)value,
                    ref curCastLightBallByRockCount,
                    ref curCastLightBallByStoneCount
                );
                break;
            case GemAffix.IceBalls:
                AddBalls(source, (int)value, ref curCastIceBallByRockCount, ref curCastIceBallByStoneCount);
                break;
            case GemAffix.Defence:
                DefenceShareAdded += value;
                break;
            case GemAffix.Health:
                HealthShareAdded += value;
                break;
            case GemAffix.Attack:
                AttackShareAdded += value;
                break;
            case GemAffix.DamageToHumans:
                curUpToPeopleMonsterDamageRate += value;
                break;
            case GemAffix.RangedDamage:
                curUpDamageByShootRate += value;
                break;
            case GemAffix.DamageToAnimals:
                curUpToAnimalMonsterDamageRate += value;
                break;
            case GemAffix.MeleeDamage:
                curUpDamageByNearRate += value;
                break;
            case GemAffix.AttackSpeed:
                curAtkSpeedRateAdd += value;
                break;
            case GemAffix.MoveSpeed:
                curMoveSpeedUpRate += value;
                break;
            case GemAffix.Experience:
                curGetExpUpRate += value;
                break;
            case GemAffix.DamageToLittleBosses:
                curUpToLittleBossDamageRate += value;
                break;
            case GemAffix.AllDamage:
                curUpDamageByNearRate += value;
                curUpDamageByShootRate += value;
                break;
        }
    }

    private static void AddBalls(int source, int count, ref int byGems, ref int byStones)
    {
        if (source == OfGem)
            byGems += count;
        if (source == OfStone)
            byStones += count;
    }

    /// <summary>Gem affixes of good gear and of pets, gems of the top rarity, and both stones.</summary>
    protected void AddSockets(CollectObj item)
    {
        if (item.Record.type == ItemKind.Pet || item.Record.rarity > Rarity.Gold)
        {
            foreach (var affix in item.ActiveGemAffixes)
                addOneRockEpicEffect(affix, OfGem);
        }
        foreach (var gem in item.Gems)
        {
            if (gem?.Record.rarity == Rarity.Pink)
                AddPercentage(gem.Record.subType - StatGrowth.Of(StatKind.Attack).GemType, gem.Record.value2);
        }
        AddStone(item.FirstStone);
        AddStone(item.SecondStone);
    }

    private void AddStone(CollectObj? stone)
    {
        if (stone?.StoneRecord is not { } row || stone.Record.rarity != Rarity.Pink)
            return;
        AddPercentage(row.type - StoneKind.Attack, row.value1_ps * (1 + BreakGain(stone.StarsOfAccessory)));
        foreach (var affix in stone.StoneAffixes)
            addOneRockEpicEffect(affix, OfStone);
    }

    private static float BreakGain(int level) =>
        Consts.const_stone_break_rate_arr[Math.Clamp(level, 0, Consts.const_stone_break_rate_arr.Length - 1)];

    /// <summary>0 attack, 1 defence, 2 health; other kinds of gem and stone act elsewhere.</summary>
    private void AddPercentage(int which, float rate)
    {
        if (which == 0)
            AttackShareAdded += rate;
        if (which == 1)
            DefenceShareAdded += rate;
        if (which == 2)
            HealthShareAdded += rate;
    }

    /// <summary>What a buff adds while it lasts; buffs of other kinds act through the actor.</summary>
    public virtual void addOneBuffEffect(BuffObj buffObj)
    {
        float value = buffObj.Record.value1,
            stacked = value * buffObj.StackCount;
        switch (buffObj.Record.sub_type)
        {
            case BuffKind.AttackSpeedUp:
                curAtkSpeedRateAdd += stacked;
                break;
            case BuffKind.AttackUp or BuffKind.TalentAttackUp:
                AttackShareAdded += stacked;
                break;
            case BuffKind.DefenceUp:
                DefenceShareAdded += stacked;
                break;
            case BuffKind.HitRateUp:
                HitRate += stacked;
                break;
            case BuffKind.MoveSpeedUp:
                curMoveSpeedUpRate += value;
                break;
            case BuffKind.DodgeUp or BuffKind.SureDodge:
                DodgeRate += stacked;
                break;
            case BuffKind.CriticalUp or BuffKind.SureCritical:
                curCrticalRate += stacked;
                break;
            case BuffKind.BlockUp:
                curBlockRate += stacked;
                break;
            case BuffKind.HealthUp:
                HealthShareAdded += stacked;
                break;
            case BuffKind.LightField:
                AttackShareAdded += value;
                DefenceShareAdded += value;
                break;
            case BuffKind.CriticalDamageUp:
                curCrticalDamageRate += value;
                break;
            case BuffKind.GearSetHealthUp:
                HealthShareAdded += value;
                break;
        }
    }

    /// <summary>What fitted cores do to their owner.</summary>
    protected void AddCores(CoreSlots cores)
    {
        AttackShareAdded += cores.skill_atk_up_rate;
        HealthShareAdded += cores.skill_hp_up_rate;
        DefenceShareAdded += cores.skill_def_up_rate;
        curCrticalRate += cores.skill_criticl_up_rate;
        curCrticalDamageRate += cores.skill_criticl_damage_up_rate;
        HitRate += cores.HitBonus;
        DodgeRate += cores.DodgeBonus;
    }

    /// <summary>Bonuses of complete equipment sets, and those that a combo has switched on.</summary>
    protected void AddEquipmentSets(EquipSlots equipment)
    {
        const float moreDamage = 0.15f,
            moreSpeed = 0.03f;
        AttackShareAdded += equipment.eqGroup_atk_up_rate;
        DefenceShareAdded += equipment.eqGroup_def_up_rate;
        HealthShareAdded += equipment.eqGroup_hp_up_rate;
        if (equipment.GunSetStep == SetStep.AllFivePieces)
        {
            curUpDamageByShootRate += moreDamage;
            curAtkSpeedRateAdd += moreSpeed;
        }
        if (equipment.BladeAndShieldSetStep == SetStep.AllFivePieces)
        {
            curUpDamageByNearRate += moreDamage;
            curAtkSpeedRateAdd += moreSpeed;
        }
    }
}

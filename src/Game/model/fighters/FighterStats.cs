namespace EmberWilds;

/// <summary>The rates that gear, growth and buffs give to a fighter: the player, a follower or another player's avatar.</summary>
/// <remarks>Rates are fractions (0.05 = 5 %), summed as they come and never capped.</remarks>
public abstract partial class FighterStats
{
    public float curAtkSpeedRateAdd,
        curMoveSpeedUpRate;
    public float curMingzhongRate,
        curCrticalRate,
        curCrticalDamageRate,
        curShanbiRate;
    public float curMagicRate,
        curBlockRate,
        curHealUpRate,
        curAtkBlockDamageUpRate,
        curGetExpUpRate;

    public float curDropItemRate,
        curDropItem_FoodWater_Rate,
        curDropItem_hp_Rate,
        curDropItem_material_Rate,
        curDropItem_equip_Rate,
        curDropItem_weapon_Rate;

    /// <summary>Less damage taken: from afar, from skills, from little bosses near by, over time.</summary>
    public float curDownByRemoteDamageRate,
        curDownBySkillDamageRate,
        curDownByLittleBossNearDamageRate,
        curDownDotDamage;

    /// <summary>More damage done, by target and by kind of weapon.</summary>
    public float curUpToLittleBossDamageRate,
        curUpToBigBossDamageRate,
        curUpToPeopleMonsterDamageRate,
        curUpToAnimalMonsterDamageRate,
        curUpToDestroyDamageRate;
    public float curUpDamageByNearRate,
        curUpDamageByShootRate;

    /// <summary>Chances to resist stun, freeze, poison and burn, slowness.</summary>
    public float curMissDizzyRate,
        curMissFreezeRate,
        curMissDebuffDamageRate,
        curMissMoveSlowRate;

    /// <summary>Extra balls of fire, lightning and ice, from affixes of gems and of stones.</summary>
    public int curCastFireBallByRockCount,
        curCastLightBallByRockCount,
        curCastIceBallByRockCount;
    public int curCastFireBallByStoneCount,
        curCastLightBallByStoneCount,
        curCastIceBallByStoneCount;

    /// <summary>Percentages on attack, defence and health: summed first, then applied once.</summary>
    public float tmpAtkUpRate,
        tmpDefUpRate,
        tmpHpUpRate;
}

namespace EmberWilds;

/// <summary>The rates that gear, growth and buffs give to a fighter: the player, a follower or another player's avatar.</summary>
/// <remarks>Rates are fractions (0.05 = 5 %), summed as they come and never capped.</remarks>
public abstract partial class FighterStats
{
    /// <summary>More attacks in the same time, and more speed on foot.</summary>
    public float curAtkSpeedRateAdd,
        curMoveSpeedUpRate;

    /// <summary>What it takes from its target's chance to dodge, chance of a critical hit, what that adds to the damage, and chance to dodge.</summary>
    public float curMingzhongRate,
        curCrticalRate,
        curCrticalDamageRate,
        curShanbiRate;

    /// <inheritdoc cref="curMingzhongRate"/>
    public ref float HitRate => ref curMingzhongRate;

    /// <inheritdoc cref="curShanbiRate"/>
    public ref float DodgeRate => ref curShanbiRate;

    /// <summary>More rare finds, chance to block, and more healing, damage to the shields of monsters, and experience.</summary>
    public float curMagicRate,
        curBlockRate,
        curHealUpRate,
        curAtkBlockDamageUpRate,
        curGetExpUpRate;

    /// <summary>As a share: 0.5 = 50% more rare finds.</summary>
    public ref float RareFindRate => ref curMagicRate;

    /// <summary>More finds: of all things, and by kind.</summary>
    public float curDropItemRate,
        curDropItem_FoodWater_Rate,
        curDropItem_hp_Rate,
        curDropItem_material_Rate,
        curDropItem_equip_Rate,
        curDropItem_weapon_Rate;

    /// <summary>Less damage taken from afar.</summary>
    public float curDownByRemoteDamageRate;

    /// <summary>Less damage taken from skills.</summary>
    public float curDownBySkillDamageRate;

    /// <summary>Less damage taken from the blows of bosses of any size.</summary>
    public float curDownByLittleBossNearDamageRate;

    /// <summary>Less damage taken over time.</summary>
    public float curDownDotDamage;

    /// <summary>More damage done, by target; the last one is for things that break, such as crates.</summary>
    public float curUpToLittleBossDamageRate,
        curUpToBigBossDamageRate,
        curUpToPeopleMonsterDamageRate,
        curUpToAnimalMonsterDamageRate,
        curUpToDestroyDamageRate;

    /// <summary>More damage done, by kind of weapon.</summary>
    public float curUpDamageByNearRate,
        curUpDamageByShootRate;

    /// <summary>Chance to resist a stun.</summary>
    public float curMissDizzyRate;

    /// <summary>Chance to resist being frozen.</summary>
    public float curMissFreezeRate;

    /// <summary>Chance to resist poison and burns.</summary>
    public float curMissDebuffDamageRate;

    /// <inheritdoc cref="curMissDebuffDamageRate"/>
    public ref float ChanceToResistPoisonAndBurn => ref curMissDebuffDamageRate;

    /// <summary>Chance to resist being slowed.</summary>
    public float curMissMoveSlowRate;

    /// <summary>The most balls of fire, lightning and ice that one hit can throw, from affixes of gems.</summary>
    public int curCastFireBallByRockCount,
        curCastLightBallByRockCount,
        curCastIceBallByRockCount;

    /// <summary>The most balls of fire, lightning and ice that one hit can throw, from affixes of stones.</summary>
    public int curCastFireBallByStoneCount,
        curCastLightBallByStoneCount,
        curCastIceBallByStoneCount;

    /// <summary>Shares (0.05 = 5 %) that are added to attack, defence and health: summed first, then applied once.</summary>
    public float tmpAtkUpRate,
        tmpDefUpRate,
        tmpHpUpRate;

    /// <inheritdoc cref="tmpHpUpRate"/>
    public ref float HealthShareAdded => ref tmpHpUpRate;

    /// <inheritdoc cref="tmpDefUpRate"/>
    public ref float DefenceShareAdded => ref tmpDefUpRate;

    /// <inheritdoc cref="tmpAtkUpRate"/>
    public ref float AttackShareAdded => ref tmpAtkUpRate;
}

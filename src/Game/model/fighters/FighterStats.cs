namespace EmberWilds;

/// <summary>The rates that gear, growth and buffs give to a fighter: to the player, a follower or another player's avatar.</summary>
/// <remarks>Rates are fractions (0.05 = 5 %). They are simply added up, without a limit.</remarks>
public abstract partial class FighterStats
{
    /// <summary>How much faster the fighter attacks, and how much faster he walks.</summary>
    public float curAtkSpeedRateAdd,
        curMoveSpeedUpRate;

    /// <summary>
    /// The rates for blows: how much they lower the target's chance to dodge, the chance of a critical hit, the damage that a critical hit
    /// adds, and the fighter's own chance to dodge.
    /// </summary>
    public float curMingzhongRate,
        curCrticalRate,
        curCrticalDamageRate,
        curShanbiRate;

    /// <summary>How much the fighter lowers his target's chance to dodge.</summary>
    public ref float HitRate => ref curMingzhongRate;

    /// <summary>The fighter's chance to dodge.</summary>
    public ref float DodgeRate => ref curShanbiRate;

    /// <summary>
    /// In this order: how many more rare items the fighter finds; his chance to block; how much more he is healed; how much
    /// more he damages monsters' shields; how much more experience he gains.
    /// </summary>
    public float curMagicRate,
        curBlockRate,
        curHealUpRate,
        curAtkBlockDamageUpRate,
        curGetExpUpRate;

    /// <summary>How many more rare items the fighter finds: 0.5 = 50 % more.</summary>
    public ref float RareFindRate => ref curMagicRate;

    /// <summary>How many more items the fighter finds: of all kinds, and of each kind.</summary>
    public float curDropItemRate,
        curDropItem_FoodWater_Rate,
        curDropItem_hp_Rate,
        curDropItem_material_Rate,
        curDropItem_equip_Rate,
        curDropItem_weapon_Rate;

    /// <summary>How much less damage the fighter takes from afar.</summary>
    public float curDownByRemoteDamageRate;

    /// <summary>How much less damage the fighter takes from skills.</summary>
    public float curDownBySkillDamageRate;

    /// <summary>How much less damage the fighter takes from the blows of bosses of any size.</summary>
    public float curDownByLittleBossNearDamageRate;

    /// <summary>How much less damage over time the fighter takes.</summary>
    public float curDownDotDamage;

    /// <summary>
    /// How much more damage the fighter does, by target. The last rate is for props that break, such as crates.
    /// </summary>
    public float curUpToLittleBossDamageRate,
        curUpToBigBossDamageRate,
        curUpToPeopleMonsterDamageRate,
        curUpToAnimalMonsterDamageRate,
        curUpToDestroyDamageRate;

    /// <summary>How much more damage the fighter does in melee, and with shots.</summary>
    public float curUpDamageByNearRate,
        curUpDamageByShootRate;

    /// <summary>The chance to resist a stun.</summary>
    public float curMissDizzyRate;

    /// <summary>The chance to resist being frozen.</summary>
    public float curMissFreezeRate;

    /// <summary>The chance to resist poison and burns.</summary>
    public float curMissDebuffDamageRate;

    /// <inheritdoc cref="curMissDebuffDamageRate"/>
    public ref float ChanceToResistPoisonAndBurn => ref curMissDebuffDamageRate;

    /// <summary>The chance to resist being slowed.</summary>
    public float curMissMoveSlowRate;

    /// <summary>The most balls of fire, lightning and ice that one hit can throw because of gem affixes.</summary>
    public int curCastFireBallByRockCount,
        curCastLightBallByRockCount,
        curCastIceBallByRockCount;

    /// <summary>The most balls of fire, lightning and ice that one hit can throw because of accessory affixes.</summary>
    public int curCastFireBallByStoneCount,
        curCastLightBallByStoneCount,
        curCastIceBallByStoneCount;

    /// <summary>Shares (0.05 = 5 %) by which attack, defence and health rise. They are summed first, and then applied once.</summary>
    public float tmpAtkUpRate,
        tmpDefUpRate,
        tmpHpUpRate;

    /// <summary>The share (0.05 = 5 %) by which health rises. All sources are summed first, and then applied once.</summary>
    public ref float HealthShareAdded => ref tmpHpUpRate;

    /// <summary>The share (0.05 = 5 %) by which defence rises. All sources are summed first, and then applied once.</summary>
    public ref float DefenceShareAdded => ref tmpDefUpRate;

    /// <summary>The share (0.05 = 5 %) by which attack rises. All sources are summed first, and then applied once.</summary>
    public ref float AttackShareAdded => ref tmpAtkUpRate;
}

namespace EmberWilds;

/// <summary>The rates that gear, growth and buffs give to a fighter: to the player, a follower or another player's avatar.</summary>
/// <remarks>Rates are fractions (0.05 = 5 %).</remarks>
public abstract partial class FighterStats
{
    public float curAtkSpeedRateAdd,
        curMoveSpeedUpRate;

    public float curMingzhongRate,
        curCrticalRate,
        curCrticalDamageRate,
        curShanbiRate;

    /// <summary>How much the fighter lowers his target's chance to dodge.</summary>
    public ref float HitRate => ref curMingzhongRate;

    public ref float DodgeRate => ref curShanbiRate;

    /// <summary><c>curAtkBlockDamageUpRate</c> raises the damage to monsters' shields.</summary>
    public float curMagicRate,
        curBlockRate,
        curHealUpRate,
        curAtkBlockDamageUpRate,
        curGetExpUpRate;

    /// <summary>The higher this is, the more often gear that drops is of a high rarity.</summary>
    public ref float RareFindRate => ref curMagicRate;

    public float curDropItemRate,
        curDropItem_FoodWater_Rate,
        curDropItem_hp_Rate,
        curDropItem_material_Rate,
        curDropItem_equip_Rate,
        curDropItem_weapon_Rate;

    public float curDownByRemoteDamageRate;

    public float curDownBySkillDamageRate;

    /// <summary>How much less damage the fighter takes from the blows of elites and bosses.</summary>
    public float curDownByLittleBossNearDamageRate;

    /// <summary>How much less damage over time the fighter takes.</summary>
    public float curDownDotDamage;

    /// <summary><c>curUpToDestroyDamageRate</c> is for props that break, such as crates.</summary>
    public float curUpToLittleBossDamageRate,
        curUpToBigBossDamageRate,
        curUpToPeopleMonsterDamageRate,
        curUpToAnimalMonsterDamageRate,
        curUpToDestroyDamageRate;

    public float curUpDamageByNearRate,
        curUpDamageByShootRate;

    public float curMissDizzyRate;

    public float curMissFreezeRate;

    public float curMissDebuffDamageRate;

    public ref float ChanceToResistPoisonAndBurn => ref curMissDebuffDamageRate;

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

    public ref float HealthShareAdded => ref tmpHpUpRate;

    public ref float DefenceShareAdded => ref tmpDefUpRate;

    public ref float AttackShareAdded => ref tmpAtkUpRate;
}

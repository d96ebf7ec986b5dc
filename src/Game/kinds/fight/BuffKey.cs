namespace EmberWilds;

/// <summary>Keys of the buffs that code gives by name.</summary>
public static class BuffKey
{
    // Harmful buffs
    public const string Poison = "buff9101";
    public const string Burn = "buff9102";
    public const string Slow = "buff9103";
    public const string Freeze = "buff9104";
    public const string ShortFreeze = "buff91042";
    public const string Stun = "buff9105";

    public const string Web = "buff9106";

    public const string AttackDown = "buff9107";
    public const string MonsterBleeding = "buff9108";

    public const string Curse = "buff9119";

    // Helpful buffs
    public const string AttackSpeedUp = "buff9109";
    public const string GreatAttackSpeedUp = "buff91092";
    public const string AttackUp = "buff9110";
    public const string DefenceUp = "buff9111";
    public const string TalentDefenceUp = "buff91112";
    public const string GreatDefenceUp = "buff91113";
    public const string HitRateUp = "buff9112";
    public const string GreatHitRateUp = "buff91121";
    public const string MoveSpeedUp = "buff9114";
    public const string Invincible = "buff9115";
    public const string DodgeUp = "buff9116";
    public const string GreatDodgeUp = "buff91161";
    public const string TalentAttackUp = "buff9117";
    public const string Regeneration = "buff9118";
    public const string DoubleExperience = "buff9127";
    public const string BlockUp = "buff9128";

    // Buffs of the followers
    /// <summary>More attack and defence for the followers, from the talent <see cref="FollowerSkillKind.Meal"/> or a pet.</summary>
    public const string FollowersMeal = "buff91182";

    public const string GreatCriticalUp = "buff9120";

    public const string Taunt = "buff9121";

    public const string SureStun = "buff9122";
    public const string HalfDamageTaken = "buff9124";

    public const string SureDodge = "buff9126";

    // Buffs that the player finds
    public const string FoundAttackUp = "buff9301";

    public const string FoundDefenceUp = "buff9302";

    public const string FoundHealthUp = "buff9303";

    public const string FoundCriticalUp = "buff9304";

    public const string FoundMoveSpeedUp = "buff9305";

    public const string FoundHitRateUp = "buff9306";

    public const string FoundDodgeUp = "buff9307";

    /// <summary>Also the thanks of a survivor whom the hero leads to the rescue tent.</summary>
    public const string FoundRegeneration = "buff9308";

    // Buffs of kits
    public const string Giant = "buff9401";
    public const string GiantAttackUp = "buff9402";
    public const string GiantCriticalUp = "buff9403";

    /// <summary>Keeps off frost and stun while the defence kit's shield is up.</summary>
    public const string KitDefence = "buff9404";

    public const string KitLightning = "buff9405";
    public const string PoisonAndBurnProof = "buff9406";
    public const string SlowAndWebProof = "buff9407";

    // Buffs of gear sets
    /// <summary>More attack and defence for some seconds, for the hero or follower who has touched the field that a gear set lays.</summary>
    public const string LightField = "buff9408";

    public const string GreatLightField = "buff9409";
    public const string GearSetCriticalDamageUp = "buff9410";
    public const string GearSetCriticalUp = "buff9411";
    public const string GearSetHealthUp = "buff9412";
}

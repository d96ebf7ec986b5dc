namespace EmberWilds;

public enum HitWay
{
    Shot,
    Blow,

    /// <summary>The hit came from a skill's box, or from an effect that brings its own damage.</summary>
    SkillOrEffect,
}

/// <summary>One hit on a monster: who dealt it, with what, and how much damage it does.</summary>
/// <param name="Source">What has touched the monster: the bullet, the blade or the skill's box.</param>
/// <param name="Attacker">The <see cref="FighterId"/> of the attacker.</param>
/// <param name="Damage">The damage of this hit alone, which a guard or a shield may change.</param>
/// <param name="HitBoxKind">The <see cref="AllyBox"/> of the skill's box that has delivered the hit.</param>
public readonly record struct MonsterHit(
    SceneObject Source,
    HitWay Way,
    int Attacker,
    DamageObj Damage,
    bool Staggers,
    V_Bullet? Bullet = null,
    int HitBoxKind = 0
)
{
    public const string BulletTag = "bullet_tag";

    /// <summary>The tag of the blades of the player's side, and of the bumper of his car.</summary>
    public const string BlowTag = "player_near_tag";

    public const string SkillTag = "player_skill_atk_box_tag";

    public bool IsByPlayer => Attacker == FighterId.Player;

    public bool CountsAsOwnWeapon => IsByPlayer && Way != HitWay.SkillOrEffect;
    public bool IsCritical => Damage.damageType == HitKind.Critical;

    /// <summary>Whether a person of the story has fired the shot, and not the player.</summary>
    public bool IsByBystander => Bullet is { bullet_type: BulletKind.BystandersShotgunSpray };
    public bool HasTalents => IsByPlayer && !IsByBystander && !Registry.IsInSurvival;

    public Vector2 Origin => Bullet?.startPos ?? Fighters.Middle(Attacker)?.Position ?? Source.Position;
}

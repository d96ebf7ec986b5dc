namespace EmberWilds;

/// <summary>How a hit has reached a monster.</summary>
public enum HitWay
{
    Shot,
    Blow,

    /// <summary>By a skill's box, or handed in with its damage.</summary>
    SkillOrEffect,
}

/// <summary>One hit on a monster: who dealt it, with what, and what it comes to.</summary>
/// <param name="Source">What has touched the monster: the bullet, the blade or the skill's box; the monster itself for poison and the like.</param>
/// <param name="Attacker">A <see cref="FighterId"/>.</param>
/// <param name="Damage">The hit's own record; guard and shield change it on its way.</param>
/// <param name="Staggers">It may stagger the monster and knock it back.</param>
/// <param name="HitBoxKind">Of the skill's box that has delivered it: an <see cref="AllyBox"/>.</param>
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
    /// <summary>On the objects of bullets.</summary>
    public const string BulletTag = "bullet_tag";

    /// <summary>On the player's blade, and on the bumper of his car.</summary>
    public const string BlowTag = "player_near_tag";

    /// <summary>On the boxes of skills and devices.</summary>
    public const string SkillTag = "player_skill_atk_box_tag";

    public bool IsByPlayer => Attacker == FighterId.Player;

    /// <summary>Also a bystander's shot, which counts as the player's: see <see cref="IsByBystander"/>.</summary>
    public bool CountsAsOwnWeapon => IsByPlayer && Way != HitWay.SkillOrEffect;
    public bool IsCritical => Damage.damageType == HitKind.Critical;

    /// <summary>Shot by somebody of the story, for whom the player gets no credit.</summary>
    public bool IsByBystander => Bullet is { bullet_type: BulletKind.BystandersShotgunSpray };

    /// <summary>Whether it may set talents off. In the survival mode those rest; what makes the hit itself harder or critical doesn't: see <see cref="DamageUtil"/>.</summary>
    public bool HasTalents => IsByPlayer && !IsByBystander && !Registry.IsInSurvival;

    /// <summary>Where it came from.</summary>
    public Vector2 Origin => Bullet?.startPos ?? Fighters.Middle(Attacker)?.Position ?? Source.Position;
}

/*
 * Turns what touches the fighter's hurt box into hurts and buffs. The first touch of a physics
 * step is sorted by the tag of its object: weapons and bullets go straight to Take, while a
 * skill's box goes to TakeSkill, which handles special kinds itself and leaves the rest to Take.
 * Take and TakeFloor ask Passes whether the touch does nothing, and otherwise call hurt. Boxes,
 * blows and counted hits are remembered for a while, so the outcome depends on earlier touches
 * too.
 */
namespace EmberWilds;

public partial class V_Player_Follower_Normal
{
    /// <summary>The tag of the boxes of monsters' skills, and of traps.</summary>
    public const string MonsterSkillTag = "boss_skill_atk_box_tag";
    private const string MonsterWeaponTag = "monster_weapon_tag",
        MonsterBulletTag = "monster_bullet_tag";
    /// <summary>
    /// SkillMemorySeconds runs from the first counted hit of a skill; later hits don't prolong it.
    /// </summary>
    private const float SkillMemorySeconds = 4,
        RescueFrostSeconds = 1.5f,
        RescueMireSeconds = 2.5f,
        SameBoxSeconds = 0.5f,
        SameBlowSeconds = 0.5f;

    public Collider hurtBox;
    public bool triggerBugFix;
    public ref bool IsTouchedThisStep => ref triggerBugFix;

    protected override void FixedUpdate() => IsTouchedThisStep = false;

    protected override void OnTriggerEnter(Collider mine, Collider other)
    {
        if (mine != hurtBox || IsTouchedThisStep)
            return;
        // Set before the tag is looked at, so even a touch that does no harm uses up the step.
        IsTouchedThisStep = true;
        if (Registry.IsPlayerDead)
            return;
        var source = other.Object;
        var skill = source.Find<boss_skill_one_ball>();
        if (source.Tag == MonsterWeaponTag)
            Take(new(HurtType.Monster), source, source.Parent, skill?.Damage);
        else if (source.Tag == MonsterBulletTag && source.Find<V_Monster_Bullet>() is { } bullet)
            Take(Impacts.OfBullet(bullet.monster_bullet_type), source, bullet.atkObj, skill?.Damage);
        else if (source.Tag == MonsterSkillTag && skill != null && Feel(source))
            TakeSkill(skill);
    }

    private void TakeSkill(boss_skill_one_ball skill)
    {
        int id = skill.HitBoxKind;
        // Null for companions, so the fog cases don't match for them and their fog boxes reach the
        // default case. The cases that match may therefore call RescueThreat, which needs the
        // record.
        var rescue = IsHero ? Registry.RescueFogRecord : null;
        switch (id)
        {
            case MonsterBox.ShareOfHealth or MonsterBox.BlastForPlayerOnly:
                if (IsHero)
                    hurt(
                        attacker: null,
                        HurtType.DyingBurst,
                        id == MonsterBox.BlastForPlayerOnly ? skill.Damage : Impacts.DamageOfHealthShare(skill)
                    );
                break;
            case AllyBox.Mine: // a monster's mine hurts by its blast, not by its touch
                break;
            case MonsterBox.Crush:
                hurt(attacker: null, HurtType.Crush);
                break;
            case MonsterBox.RescuePoisonFog when rescue != null:
                hurt(attacker: null, HurtType.RescuePoisonFog);
                break;
            case MonsterBox.RescueColdFog when rescue != null:
                if (World.Chance.Next() < RescueThreat(kitAgainstIt: KitKind.Defence))
                    addBuff(new BuffObj(BuffKey.Freeze, RescueFrostSeconds), alwaysLands: true);
                break;
            case MonsterBox.RescueSandFog when rescue != null:
                if (RescueThreat(kitAgainstIt: KitKind.Lightning) * 100 > Util.rndInt(0, 100))
                    addBuff(new BuffObj(BuffKey.Slow, RescueMireSeconds), alwaysLands: true);
                break;
            case MonsterBox.LightField or MonsterBox.GreatLightField:
                if (AsFollower != null)
                    GiveBuff(Impacts.FieldBuff(id));
                break;
            default:
                Take(Impacts.OfSkill(id), skill.Object, attacker: null, skill.Damage);
                break;
        }
    }

    internal void TakeFloor(Touch touch, DamageObj? damage)
    {
        if (!Passes(touch, damage))
            hurt(attacker: null, touch.Hurt, damage);
    }

    /// <summary>
    /// The blow is checked first, so a further piece of a felt blow doesn't use up one of the
    /// counted hits. The second check counts the hit when it allows it, so call this once per
    /// touch. With MostHits 3, a record that has counted three hits turns the fourth away until it
    /// expires.
    /// </summary>
    private bool Passes(Touch touch, DamageObj? damage) =>
        BelongsToFeltBlow(touch, damage)
        || (touch.MostHits > 0 && !checkCurSkillCanHurt(touch.Hurt, touch.MostHits));

    private void Take(Touch touch, SceneObject source, SceneObject? attacker, DamageObj? damage)
    {
        if (Passes(touch, damage))
            return;
        // Read before the hurt, because a spent source goes back to the pool below.
        var origin = OriginOf(source, attacker);
        if (touch.Burst != null)
            Bursts.Play(touch.Burst, source.Position);
        if (touch.IsSpent)
            UltimatePool.despawn(source);
        Sound(touch.Sound);
        // HealthAndShield needs AsHero, so other fighters get a 0 that is never used.
        long before = IsHero ? HealthAndShield : 0;
        hurt(attacker, touch.Hurt, damage);
        if (IsHero)
        {
            // The difference is what the hit really cost after dodges, blocks and shield, not the
            // damage it came with.
            ShowOrigin(origin, before - HealthAndShield);
            AsHero!.Movement.ReelFrom(origin);
        }
    }

    /// <summary>
    /// A missing kit or kit record counts as 0. A fog value of 0.5 against a kit value of 0.2
    /// leaves 0.3; a stronger kit makes the result negative, which the caller must allow for. Needs
    /// a RescueFogRecord.
    /// </summary>
    private static float RescueThreat(int kitAgainstIt) =>
        Registry.RescueFogRecord!.value1_ps
        - (Registry.Player.Kits.getKitBySubType(kitAgainstIt)?.KitRecord?.value2_ps ?? 0);
}

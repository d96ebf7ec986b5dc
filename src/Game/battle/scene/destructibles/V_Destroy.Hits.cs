/*
 * Turns touches into damage. OnTriggerEnter sorts them: jars are trampled, bullets go to
 * MeetBullet, and blows and skills go to hurtNow. hurtNow readies the health and passes the hit to
 * TakeWeaponHit or TakeSkillHit. Both end in Suffer, which lowers the health through changeHpNow
 * and updates the bar.
 */
namespace EmberWilds;

public partial class V_Destroy
{
    public const int ByBlade = 1,
        ByBullet = 2,
        BySkill = 3;
    private const float SparedByOwnBlastSeconds = 0.2f,
        SecondStrikeSeconds = 0.12f;

    public void hurtNow(SceneObject atkObj, V_Bullet? bullet, boss_skill_one_ball? skillBox, int how)
    {
        // A delayed second strike can arrive after the thing has broken.
        if (isDead)
            return;
        // Filling makes a new DestroyObj, so it has to come before setHpNow, or the health would
        // be lost with the old one.
        if (IsUntouched)
            FillWithAreasLoot();
        destroyObj.setHpNow();
        EventSounds.playDestroyHurtAudio(Kind, Object, atkObj);
        // Weapons and skills don't break a salvage pile
        if (isBoomCar)
        {
            V_Destroy_Boom_Box.SayWhatIsNeeded();
            return;
        }
        if (how != BySkill)
            TakeWeaponHit(atkObj, bullet, skillBox, how);
        else
            TakeSkillHit(atkObj, skillBox);
    }

    protected override void OnTriggerEnter(Collider mine, Collider other)
    {
        // Only touches on the main collider count, and none before reset has cleared isIniting.
        if (mine != box || isIniting || (StandsOutside && Registry.IsInHouse))
            return;
        var attacker = other.Object;
        if (Kind.BreaksUnderfoot)
        {
            if (attacker.Tag == "player_tag")
                Trample();
        }
        else if (attacker.Tag == MonsterHit.BulletTag)
            MeetBullet(attacker.Get<V_Bullet>());
        else if (attacker.Tag is MonsterHit.BlowTag or MonsterHit.SkillTag)
        {
            // May be null: such a blow still hurts, with its damage worked out later.
            var skill = attacker.Find<boss_skill_one_ball>();
            if (skill == null || !SparesThings(skill.HitBoxKind))
                hurtNow(attacker, bullet: null, skill, attacker.Tag == MonsterHit.BlowTag ? ByBlade : BySkill);
        }
    }

    /// <summary>
    /// Mines, chill and smoke touch things without hurting them.
    /// </summary>
    private static bool SparesThings(int hitBoxKind) =>
        AllyBox.IsLaidMine(hitBoxKind) || hitBoxKind is AllyBox.Chill or AllyBox.Smoke;

    private void TakeSkillHit(SceneObject atkObj, boss_skill_one_ball? skill)
    {
        HitFeel.SparkOnThing(Kind, Middle.Position, atkObj.Position);
        // Damage prepared by the box is put into a new DamageObj. A revolver's blast, a box
        // without damage or a missing skill has it worked out here instead.
        var damage = skill is { Damage: { } prepared, HitBoxKind: not AllyBox.RevolverBlast }
            ? new DamageObj(prepared.damageType, prepared.damage, prepared.LeastShareOfPlayersHealth)
            : DamageUtil.clacPlayerAtkDestroy(destroyObj, isShot: false);
        // Without a skill the damage always lands; otherwise Strike decides whether it does.
        if (skill == null || SkillBoxHits.Strike(this, skill, damage))
            Suffer(damage, from: default);
    }

    private void Trample()
    {
        cupBoomNow();
        Audio_Util.Play(Object.Name.Contains("paper_box") ? "paper_box_dead" : "cup_break", Object);
    }

    private void Suffer(DamageObj damage, Vector2 from)
    {
        Util.FlashWhenHit(sp, usual: Colour.White);
        // changeHpNow takes a change, so 40 damage is passed as -40.
        changeHpNow(-damage.damage);
        NumberUtil.showDamage(from, damage, Middle.Position, isMonster: false);
        if (hpBarSp == null)
            return;
        hpBarSp.Order = sp.Order + 1;
        // Health is read after the change, so the bar shows what is left.
        NumberUtil.destroyChangeHpBar(Health, baseHpBarWidth, hpBarSp);
    }
}

namespace EmberWilds;

// Blows, shots and skills that meet it
public partial class V_Destroy
{
    /// <summary>The kinds of hits.</summary>
    public const int ByBlade = 1,
        ByBullet = 2,
        BySkill = 3;
    private const float SparedByOwnBlastSeconds = 0.2f,
        SecondStrikeSeconds = 0.12f;

    /// <summary>A revolver's bullet has just hit, so its burst does no harm on top.</summary>
    public bool isByNormalShooting;

    public void hurtNow(SceneObject atkObj, V_Bullet? bullet, boss_skill_one_ball? skillBox, int how)
    {
        if (isDead)
            return;
        if (IsUntouched)
            FillWithAreasLoot();
        // Only the first hit gives it its health
        destroyObj.setHpNow();
        EventSounds.playDestroyHurtAudio(Kind, Object, atkObj);
        // A salvage pile: only a charge breaks it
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
            var skill = attacker.Find<boss_skill_one_ball>();
            if (skill == null || !SparesThings(skill.HitBoxKind))
                hurtNow(attacker, bullet: null, skill, attacker.Tag == MonsterHit.BlowTag ? ByBlade : BySkill);
        }
    }

    private static bool SparesThings(int hitBoxKind) =>
        AllyBox.IsLaidMine(hitBoxKind) || hitBoxKind is AllyBox.Chill or AllyBox.Smoke;

    private void TakeSkillHit(SceneObject atkObj, boss_skill_one_ball? skill)
    {
        HitFeel.SparkOnThing(Kind, Middle.Position, atkObj.Position);
        var damage = skill is { Damage: { } prepared, HitBoxKind: not AllyBox.RevolverBlast }
            ? new DamageObj(prepared.damageType, prepared.damage, prepared.LeastShareOfPlayersHealth)
            : DamageUtil.clacPlayerAtkDestroy(destroyObj, isShot: false);
        if (skill == null || SkillBoxHits.Strike(this, skill, damage))
            Suffer(damage, from: default); // the map's origin: the number of a skill's hit flies away from there
    }

    private void Trample()
    {
        cupBoomNow();
        Audio_Util.Play(Object.Name.Contains("paper_box") ? "paper_box_dead" : "cup_break", Object);
    }

    private void MeetBullet(V_Bullet bullet)
    {
        bool passesThrough =
            bullet.bullet_type
            is BulletKind.ShotgunSpray
                or BulletKind.Beam
                or BulletKind.MachineGunLine
                or BulletKind.OfAirCannon;
        if (!passesThrough && !bullet.isHit)
        {
            if (bullet.bullet_type == BulletKind.Ordinary)
                HitFeel.SparkOnThing(Kind, bullet.Position, bullet.startPos);
            else if (bullet.bullet_type == BulletKind.OfRevolver)
            {
                isByNormalShooting = true;
                After(SparedByOwnBlastSeconds, () => isByNormalShooting = false);
                Bursts.PlayRevolverBlast(bullet.Position);
            }
            bullet.isHit = true;
            bullet.destroySelf();
        }
        hurtNow(bullet.Object, bullet, skillBox: null, ByBullet);
    }

    private void TakeWeaponHit(SceneObject atkObj, V_Bullet? bullet, boss_skill_one_ball? blade, int how)
    {
        int attacker = bullet?.Shooter ?? blade?.Caster ?? FighterId.Player;
        bool isPlayers =
            attacker is not (FighterId.Follower or FighterId.SecondFollower or FighterId.OtherPlayer);
        bool isMainHit = isPlayers && bullet is null or { IsMainShot: true };
        var damage = isPlayers
            ? DamageUtil.clacPlayerAtkDestroy(destroyObj, isShot: bullet != null)
            : AllysDamage(attacker, bullet);
        if (damage == null)
            return;
        if (isMainHit)
            Registry.Hero.RollProcs(Middle.Position);
        if (bullet == null)
            HitFeel.SparkOnThing(Kind, Middle.Position, atkObj.Position);
        if (isPlayers && damage.damage > 0)
        {
            Registry.Hero.ChangeRageForHit(RageGain.Destructible, damage.damageType);
            if (isMainHit && Util.rndFloat(0, 1) < Registry.Player.Talents.SecondStrikeChance)
                After(SecondStrikeSeconds, () => hurtNow(atkObj, bullet, blade, how));
        }
        if (bullet is { bullet_type: BulletKind.OfMech })
        {
            Bursts.Play(Registry.Hero.MechShotBurst, bullet.Position);
            bullet.destroySelf();
        }
        Suffer(damage, from: bullet?.startPos ?? Registry.Hero.Position);
        if (!isDead && isPlayers && how == ByBlade)
            Util.shakeCamera(ShakeKind.Blow, jolts: 2);
    }

    /// <summary>Sets off what the ally's gear does on a hit. Null when he has gone while his shot was on its way.</summary>
    private DamageObj? AllysDamage(int ally, V_Bullet? bullet)
    {
        if (ally == FighterId.OtherPlayer)
        {
            if (Registry.OtherPlayerActor is not { } avatar)
                return null;
            avatar.RollProcs(Middle.Position);
            return DamageUtil.clacOtherPlayerAtkDestroy(destroyObj);
        }
        return FollowersDamage(ally, bullet);
    }

    private DamageObj? FollowersDamage(int follower, V_Bullet? bullet)
    {
        var (view, record) =
            follower == FighterId.Follower
                ? (Registry.FollowerActor, Registry.Follower)
                : (Registry.SecondFollowerActor, Registry.SecondFollower);
        if (view == null || record == null)
            return null;
        view.RollProcs(Middle.Position);
        return DamageUtil.clacFollowerAtkDestroy(destroyObj, bullet, record);
    }

    private void Suffer(DamageObj damage, Vector2 from)
    {
        Util.FlashWhenHit(sp, usual: Colour.White); // the yellow of those who live would turn a blue car green
        changeHpNow(-damage.damage);
        NumberUtil.showDamage(from, damage, Middle.Position, isMonster: false);
        if (hpBarSp == null)
            return;
        hpBarSp.Order = sp.Order + 1;
        NumberUtil.destroyChangeHpBar(Health, baseHpBarWidth, hpBarSp);
    }
}

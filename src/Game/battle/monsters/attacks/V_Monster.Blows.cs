using Kind = EmberWilds.Monster_All_Pb;

namespace EmberWilds;

// Its blows
public partial class V_Monster
{
    /// <summary>How long the collider of a blow stays open.</summary>
    private const float BlowSeconds = 0.1f;

    private const float ChargeSeconds = 0.25f,
        SpikeAboveFeet = 0.1f,
        SwingLandsAtShare = 0.6f,
        LittleSwing = 0.6f;

    /// <summary>A boss winds up for a blow or a shot at least so long, however quick its kind is.</summary>
    private const float LeastWarningSeconds = 0.8f;

    /// <summary>However heavy an elite is, unless its kin are slower still.</summary>
    private const float MostWarningSeconds = 1.2f;

    /// <summary>Round as the template has it; a boss shapes it into the fan that it has announced.</summary>
    public Collider? nearWeaponBox;

    /// <summary>Spikes that come out of the ground below the player; only one kind has them.</summary>
    public SceneObject? land_di_ci_effect_pb;
    private bool HasSpikes => land_di_ci_effect_pb != null;

    /// <summary>Game time; 0 while it is shut.</summary>
    private float _weaponCloses;

    /// <summary>What announces on the ground or in the air where its attack will hit.</summary>
    private Playing _warning;

    /// <summary>The sign over a boss that says which skill it winds up for.</summary>
    private Playing _skillSign;

    /// <summary>Null while no boss's swing is on its way.</summary>
    private Vector2? _swingLandsAt;

    /// <summary>It runs into its target instead of striking from where it stands.</summary>
    private bool Charges => Kind is Kind.motor_monster or Kind.shield_monster or Kind.boss10_1;

    private bool ShakesTheGround =>
        isBigBoss()
        && Kind is Kind.boss1 or Kind.boss2 or Kind.boss4 or Kind.boss6 or Kind.boss7 or Kind.boss8;

    /// <summary>Null when whoever is hit works out the damage, as with ordinary monsters.</summary>
    private DamageObj? PreparedDamage =>
        IsBossOrElite() && AttackDamage is { IsAttackBegun: true } ? CopyDamage() : null;

    // ---- called by its clips

    /// <summary>The moment at which its blow lands, and a readied skill goes off.</summary>
    public void enableNearAttackBox() => nearAttackNow(castsSkill: true);

    public void enableNearAttackBoxButNoSkill() => nearAttackNow(castsSkill: false);

    public void endNearAttack()
    {
        isAttacking = false;
        if (Kind == Kind.dust_monster)
            Burrow();
    }

    /// <param name="castsSkill">The skill that a boss has readied goes off with this blow.</param>
    public void nearAttackNow(bool castsSkill)
    {
        EventSounds.playMonsterAttackAudio(Kind, Object);
        Figure.Speed = 1;
        OpenWeapon();
        if (NeverWalks)
            FaceTarget();
        LandSwing();
        if (ShakesTheGround)
            Util.shakeCamera(ShakeKind.HeavyBlow, jolts: 2);
        if (Kind is Kind.firemen or Kind.di_jing or Kind.lang_ren or Kind.robot_3 or Kind.wa_kuang_monster)
            Audio_Util.Play("womanB_attacking", Object);
        if (IsBossOrElite() && castsSkill)
            ReleaseReadiedSkills();
        if (Kind == Kind.di_ci)
            RaiseSpikes();
    }

    /// <summary>The blow hurts from now on, until <see cref="CheckWeapons"/> ends it.</summary>
    private void OpenWeapon()
    {
        if (nearWeaponBox == null)
            return;
        if (_leap?.Landing is { } mark)
        {
            Land(mark);
            return;
        }
        nearWeaponBox.Object.Get<boss_skill_one_ball>().Damage = PreparedDamage;
        nearWeaponBox.Enabled = true;
        _weaponCloses = Clock.Now + (Charges ? ChargeSeconds : BlowSeconds);
    }

    /// <summary>A swing or a jet goes where the target stood when it began, so that it can be dodged.</summary>
    private void TakeAim()
    {
        bool swings = FollowsAttackOrder && attackType == Melee && !Charges;
        var collider = swings ? nearWeaponBox : Jet;
        if (collider == null)
            WarnOfShot();
        if (collider == null || TargetMiddle is not { } target)
            return;
        var sweep = swings ? Sweep.Swing : Sweep.Jet;
        var targetFeet = StormsShelter ? target : target.Parent ?? target;
        float degrees = DegreesTo(targetFeet.Position),
            reach = MonsterReach.OfPlainAttack(this);
        if (!swings)
        {
            PointJet(degrees, reach);
            Kindle(SecondsUntilHit);
        }
        else
            _swingLandsAt = Position + SkillPlaces.Way(degrees) * reach * SwingLandsAtShare;
        sweep.Shape(collider, Position, degrees, reach);
        if (SecondsUntilHit > 0)
            _warning = sweep.Announce(Object, degrees, reach, SecondsUntilHit);
    }

    /// <summary>Whoever stands on the very same place is struck where it looks.</summary>
    private float DegreesTo(Vector2 target)
    {
        const float samePlace = 0.05f;
        return Vector2.Distance(Position, target) > samePlace ? Bursts.Degrees(target - Position)
            : FacingSide == Right ? 0
            : 180;
    }

    private void LandSwing()
    {
        if (_swingLandsAt is { } place && Registry.ShowsEffects)
            World.Effects.Play("swing_land", place, scale: isBigBoss() ? 1 : LittleSwing);
        _swingLandsAt = null;
    }

    /// <summary>Something glints where a shot will leave, on a tank at all four guns. A boss's is aimed until then, and so is the line that announces it.</summary>
    private void WarnOfShot()
    {
        float seconds = SecondsTo(nameof(enableShootAttack));
        if (monster_bullet == null || IsVolleyReady || seconds <= 0)
            return;
        if (Kind == Kind.tank)
        {
            GlintAtAllGuns(seconds);
            return;
        }
        _warning = World.Effects.Play(
            FollowsAttackOrder ? "danger_sight" : "shot_glint",
            Muzzle(number: 1),
            on: shootPoint ?? Middle,
            target: TargetMiddle?.Position,
            seconds: seconds,
            important: true
        );
    }

    private void GlintAtAllGuns(float seconds)
    {
        foreach (var gun in new[] { shootPoint1, shootPoint2, shootPoint3, shootPoint4 })
            World.Effects.Play("shot_glint", on: gun, seconds: seconds, important: true);
    }

    private void KeepSightLineOnTarget()
    {
        if (_warning.Effect is { Target: not null } line)
            line.Target = TargetMiddle?.Position;
    }

    private void RaiseSpikes()
    {
        var at = PlayersFeet + new Vector2(0, SpikeAboveFeet);
        if (!IsBossOrElite())
        {
            RaiseSpikesAt(at);
            return;
        }
        Warnings.Circle(land_di_ci_effect_pb, at, GroundWarningSeconds);
        IfAliveAfter(GroundWarningSeconds, () => RaiseSpikesAt(at));
    }

    private void RaiseSpikesAt(Vector2 at)
    {
        if (Bursts.Play(land_di_ci_effect_pb, at, state: "cast") is not { } spikes)
            return;
        Warnings.FitToMark(spikes);
        var damage = DamageUtil.clacMonsterAtkPlayer(this);
        damage.attacker = Object;
        spikes.Get<boss_skill_one_ball>().Damage = damage;
        Audio_Util.Play("womanB_attacking", Object);
    }

    /// <summary>Ends a blow or a jet whose time is up.</summary>
    private void CheckWeapons()
    {
        if (_weaponCloses != 0 && Clock.Now >= _weaponCloses)
            ShutColliders();
    }

    /// <summary>Its attack is cut short.</summary>
    private void CloseWeapons()
    {
        ShutColliders();
        CloseSkillBoxes();
        _warning.Cancel();
        _skillSign.Cancel();
        _swingLandsAt = null;
    }

    private void ShutColliders()
    {
        _weaponCloses = 0;
        nearWeaponBox?.Enabled = false;
        _landingBox?.Enabled = false;
        Jet?.Enabled = false;
    }
}

using Kind = EmberWilds.Monster_All_Pb;

namespace EmberWilds;

// Its shots
public partial class V_Monster
{
    private const int ShotsAtOnce = 3;
    private const float JetHurtsSeconds = 0.2f,
        JetVolume = 0.55f;

    /// <summary>The template of its bullet, or its own child when it has a jet of flame.</summary>
    public SceneObject? monster_bullet;

    /// <summary>Its muzzle.</summary>
    public SceneObject? shootPoint;

    /// <summary>The muzzles of one that has several.</summary>
    public SceneObject? shootPoint1,
        shootPoint2,
        shootPoint3,
        shootPoint4;

    /// <summary>Where the four guns of the tank point.</summary>
    public SceneObject? shootTar1,
        shootTar2,
        shootTar3,
        shootTar4;

    private float _jetDegrees,
        _jetReach;

    /// <summary>The collider of its flamethrower; null for kinds that have none.</summary>
    private Collider? Jet =>
        Kind is Kind.motor_shoot_monster or Kind.boss10_2 ? monster_bullet?.Find<Collider>() : null;

    // ---- called by its clips

    /// <param name="idx">Changes nothing.</param>
    public void enableShootAttack(int idx)
    {
        Figure.Speed = 1;
        // What has been announced goes where it was aimed
        if (Jet == null && !IsVolleyReady)
            FaceTarget();
        EventSounds.playMonsterShootAttackAudio(Kind, Object);
        if (IsVolleyReady)
        {
            ShootFan();
            return;
        }
        if (Kind == Kind.tank)
            ShootAllGuns();
        else if (Jet is { } jet)
            Blaze(jet);
        else
            ShootUsualShots();
        if (IsBossOrElite())
            ReleaseReadiedSkills();
    }

    public void enableShootAttack2()
    {
        EventSounds.playMonsterShootAttackAudio(Kind, Object);
        Shoot(target: null, muzzle: 2);
    }

    public void endShootAttack() => isAttacking = false;

    /// <summary>Where a bullet starts.</summary>
    public Vector2 Muzzle(int number)
    {
        var point = number switch
        {
            1 => shootPoint1,
            2 or V_Monster_Bullet.ScatteredFromSecondMuzzle => shootPoint2,
            3 => shootPoint3,
            4 => shootPoint4,
            _ => null,
        };
        return (point ?? shootPoint ?? Middle).Position;
    }

    private void ShootUsualShots()
    {
        Shoot(target: null, muzzle: 1, PreparedDamage);
        for (int i = 1; Special == MonsterSpecial.ThreeShots && i < ShotsAtOnce; i++)
            Shoot(target: null, muzzle: 1);
        // The drone's clip fires its second gun by itself
        if (shootPoint2 != null && Kind != Kind.fly2)
            Shoot(target: null, V_Monster_Bullet.ScatteredFromSecondMuzzle);
    }

    private void ShootAllGuns()
    {
        Shoot(shootTar1, muzzle: 1);
        Shoot(shootTar2, muzzle: 2);
        Shoot(shootTar3, muzzle: 3);
        Shoot(shootTar4, muzzle: 4);
    }

    /// <summary>A boss's volley at five points at once.</summary>
    private void ShootFan()
    {
        IsVolleyReady = false;
        int shots = Special == MonsterSpecial.ThreeShots ? ShotsAtOnce : 1;
        var damage = CopyDamage(shots);
        foreach (var point in skill_115_tar_pointArr)
        {
            for (int i = 0; i < shots; i++)
                Shoot(point, muzzle: 1, damage);
        }
    }

    /// <param name="damage">Null leaves it to the one who is hit.</param>
    private void Shoot(SceneObject? target, int muzzle, DamageObj? damage = null)
    {
        if (monster_bullet == null || Jet != null)
            return;
        if (UltimatePool.spawn(monster_bullet) is not { } bullet)
            return;
        bullet.Get<boss_skill_one_ball>().Damage = damage;
        bullet.Get<V_Monster_Bullet>().shoot(this, target, muzzle);
    }

    /// <summary>Where the flame will burn, and how far, once <see cref="Blaze"/> lights it.</summary>
    private void PointJet(float degrees, float reach) => (_jetDegrees, _jetReach) = (degrees, reach);

    /// <summary>A small flame at the muzzle grows until the jet comes.</summary>
    private void Kindle(float seconds)
    {
        if (seconds > 0)
            World.Effects.Play(
                Kind == Kind.boss10_2 ? "jet_plasma_ready" : "jet_ready",
                Muzzle(number: 1),
                _jetDegrees,
                on: shootPoint,
                seconds: seconds,
                important: true
            );
    }

    private void Blaze(Collider jet)
    {
        const float drawnLength = 2; // of the flame at its own size
        Audio_Util.Play("xian_dan_qiang_shoot", Object, JetVolume);
        jet.Object.Get<boss_skill_one_ball>().Damage = PreparedDamage;
        var flame = jet.Object.Get<V_Monster_Bullet>();
        flame.atkObj = Object;
        World.Effects.Play(
            flame.muzzleEffect,
            Muzzle(number: 1),
            _jetDegrees,
            _jetReach / drawnLength,
            important: true
        );
        jet.Enabled = true;
        _weaponCloses = Clock.Now + JetHurtsSeconds;
    }
}

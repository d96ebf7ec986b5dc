/*
 * Turns the clip's shooting events into bullets, a fan, a jet or an assault's strike.
 * enableShootAttack chooses among them, and all bullets go through Shoot, which takes one from
 * UltimatePool, gives it its damage and sends it off from a muzzle. endShootAttack clears
 * isAttacking, and until then the monster can't go back to walking or idling.
 */
using Kind = EmberWilds.Monster_All_Pb;

namespace EmberWilds;

public partial class V_Monster
{
    private const int ShotsAtOnce = 3;

    /// <summary>The template of the monster's bullet.</summary>
    public SceneObject? monster_bullet;
    public SceneObject? shootPoint;
    public SceneObject? shootPoint1,
        shootPoint2,
        shootPoint3,
        shootPoint4;

    /// <summary>Where the four guns of the tank point.</summary>
    public SceneObject? shootTar1,
        shootTar2,
        shootTar3,
        shootTar4;

    /// <summary>Whether this is an ordinary monster whose hits slow the player, or keep him from walking or attacking.</summary>
    public bool HoldsWhomItHits =>
        !IsBossOrElite() && (Holds(KindProfile!.attack_sp) || Holds(KindProfile.attack_sp_2));

    // ---- called by the monster's clips

    /// <param name="idx">Not used.</param>
    public void enableShootAttack(int idx)
    {
        Figure.Speed = 1;
        // An assault with a mark replaces the shot altogether, so neither the shooting sound nor
        // the readied skills follow.
        if (_assault is { Mark: { } mark } assault)
        {
            StrikeFromAfar(assault, mark);
            return;
        }
        // A jet keeps the angle that PointJet stored and a fan aims at its own points, so only
        // other shots turn the monster now.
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
        // A missing muzzle falls back to shootPoint, and that to the middle of the body.
        return (point ?? shootPoint ?? Middle).Position;
    }

    private static bool Holds(string special) =>
        special is BuffKey.Slow or BuffKey.Freeze or BuffKey.Stun or BuffKey.Web;

    private void ShootUsualShots()
    {
        Shoot(target: null, muzzle: 1, PreparedDamage);
        // Starts at 1 because one shot is already out, which makes 3 in all. Only that first one
        // carries the prepared damage.
        for (int i = 1; Special == MonsterSpecial.ThreeShots && i < ShotsAtOnce; i++)
            Shoot(target: null, muzzle: 1);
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

    private void ShootFan()
    {
        // Cleared at once, so that the next shot is a usual one again.
        IsVolleyReady = false;
        int shots = Special == MonsterSpecial.ThreeShots ? ShotsAtOnce : 1;
        // One damage object serves the whole fan: with 5 points and 3 shots each, 15 bullets share
        // it.
        var damage = CopyDamage(shots);
        foreach (var point in skill_115_tar_pointArr)
        {
            for (int i = 0; i < shots; i++)
                Shoot(point, muzzle: 1, damage);
        }
    }

    /// <param name="damage">The damage of the bullet; null lets it be worked out when the bullet hits.</param>
    private void Shoot(SceneObject? target, int muzzle, DamageObj? damage = null)
    {
        // A jet's monster_bullet is the flame itself, so no copies of it are shot.
        if (monster_bullet == null || Jet != null)
            return;
        if (UltimatePool.spawn(monster_bullet) is not { } bullet)
            return;
        // Assigned even when null, so that a reused bullet doesn't keep the damage of an earlier
        // shot.
        bullet.Get<boss_skill_one_ball>().Damage = damage;
        bullet.Get<V_Monster_Bullet>().shoot(this, target, muzzle);
    }
}

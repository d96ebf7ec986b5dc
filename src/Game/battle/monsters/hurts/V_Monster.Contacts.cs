/*
 * Turns the contacts of a monster's colliders into hits. OnTriggerEnter sorts them into bullets
 * and skill boxes, and TakeBullet and TakeBox pass them to hurtNow. Both share IsHitThisStep,
 * which FixedUpdate clears: a contact that comes after another hit in the same step is handed to
 * World.Contacts to be told again, except for bullets in the mode with run buffs.
 */
namespace EmberWilds;

public partial class V_Monster
{
    private const float SparedByOwnBlastSeconds = 0.2f;

    private float _sparedByBlastUntil;

    /// <summary>True for a moment after a revolver's bullet has hit the monster.</summary>
    public bool isByNormalShooting => Clock.Now < _sparedByBlastUntil;

    /// <summary>Whether the monster has been hit in the present time step of 0.02 s.</summary>
    public bool triggerBugFix;
    public ref bool IsHitThisStep => ref triggerBugFix;

    /// <summary>
    /// The salvo of the last bullet that was let through; a bullet with Salvo 0 belongs to none and
    /// leaves this unchanged.
    /// </summary>
    private int _lastSalvo;

    private bool IsBossOfChapter => isBigBoss() && Registry.IsInChapter;

    protected override void FixedUpdate() => IsHitThisStep = false;

    protected override void OnTriggerEnter(Collider mine, Collider other)
    {
        // The foot box is let through for the sake of smoke; bullets and other boxes count on the
        // hurt box alone.
        if (isDead || (mine != hurtBox && mine != footBox))
            return;
        var source = other.Object;
        if (source.Tag == MonsterHit.BulletTag)
        {
            if (mine == hurtBox && source.Find<V_Bullet>() is { } bullet)
                TakeBullet(bullet, other);
        }
        else if (source.Find<boss_skill_one_ball>() is { } skill)
            TakeBox(skill, mine, other);
    }

    private void TakeBullet(V_Bullet bullet, Collider touched)
    {
        // Stands before the check of the time step, so a surplus bullet is removed at once and not
        // told again.
        if (bullet.Salvo != 0 && bullet.Salvo == _lastSalvo && IsBossOfChapter)
        {
            bullet.destroySelf(); // only one bullet of a salvo hurts the boss of a chapter, or he would fall in a few seconds
            return;
        }
        if (IsHitThisStep && !V_Player.IsInModeWithRunBuffs)
        {
            World.Contacts.TellAgain(hurtBox, touched);
            return;
        }
        IsHitThisStep = true;
        if (bullet.Salvo != 0)
            _lastSalvo = bullet.Salvo;
        hurtNow(bullet.Object, knownDamage: null, withoutStagger: false, bullet);
        // Comes after hurtNow, which still needs the bullet for its damage and origin.
        Spend(bullet, blastHurtsOthers: true);
    }

    public void Spend(V_Bullet bullet, bool blastHurtsOthers)
    {
        if (bullet.isHit || bullet.bullet_type is not (BulletKind.Ordinary or BulletKind.OfRevolver))
            return;
        bullet.isHit = true;
        if (bullet.bullet_type == BulletKind.OfRevolver)
            BlastAt(bullet.Position, blastHurtsOthers);
        bullet.destroySelf();
    }

    private void BlastAt(Vector2 place, bool hurtsOthers)
    {
        if (!hurtsOthers)
        {
            Bursts.Play(Registry.RevolverBlast, place);
            return;
        }
        Bursts.PlayRevolverBlast(place);
        // A bullet at 10.0 s spares the monster until 10.2 s. The branch above sets no time, as
        // its blast is only a picture.
        _sparedByBlastUntil = Clock.Now + SparedByOwnBlastSeconds;
    }

    private void TakeBox(boss_skill_one_ball skill, Collider mine, Collider touched)
    {
        // Smoke is only counted and does no damage, so it needs neither the hurt box nor a free
        // time step.
        if (skill.HitBoxKind == AllyBox.Smoke)
        {
            SmokeClouds++;
            return;
        }
        if (mine != hurtBox || AllyBox.IsLaidMine(skill.HitBoxKind))
            return;
        if (IsHitThisStep)
        {
            World.Contacts.TellAgain(mine, touched);
            return;
        }
        IsHitThisStep = true;
        hurtNow(
            skill.Object,
            knownDamage: null,
            withoutStagger: false,
            bullet: null,
            showsNumberOnGuard: false,
            skill
        );
    }
}

/*
 * Ends a bullet that has hit a monster, with a blast if it is a revolver's. The blast that hurts
 * others also starts a short time in which SkillBoxHits keeps its damage from this monster.
 */
namespace EmberWilds;

public partial class V_Monster
{
    private const float SparedByOwnBlastSeconds = 0.2f;

    private float _sparedByBlastUntil;

    /// <summary>True for a moment after a revolver's bullet has hit the monster.</summary>
    public bool isByNormalShooting => Clock.Now < _sparedByBlastUntil;

    public void Spend(V_Bullet bullet, bool blastHurtsOthers)
    {
        // The mark isHit makes a second call harmless; bullets of other kinds are left as they
        // are.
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
        _sparedByBlastUntil = Clock.Now + SparedByOwnBlastSeconds;
    }
}

namespace EmberWilds;

// A bullet ends in it, or goes on
public partial class V_Monster
{
    private const float SparedByOwnBlastSeconds = 0.2f;

    /// <summary>Game time; see <see cref="isByNormalShooting"/>.</summary>
    private float _sparedByBlastUntil;

    /// <summary>A revolver's bullet has just hit it, whose blast is only for its neighbours.</summary>
    public bool isByNormalShooting => Clock.Now < _sparedByBlastUntil;

    /// <summary>A bullet that doesn't pierce ends in the monster; a revolver's bursts there.</summary>
    /// <param name="blastHurtsOthers">The blast is a skill of the player that spares this monster.</param>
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
        _sparedByBlastUntil = Clock.Now + SparedByOwnBlastSeconds;
    }
}

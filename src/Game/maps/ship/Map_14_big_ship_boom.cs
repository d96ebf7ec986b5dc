/*
 * Blows the ship up once, when a collider tagged as a blow or a bullet enters its own.
 * OnTriggerEnter sets isDead before it calls BlowUp, so later hits return early and the chain
 * can't start twice. BlowUp then schedules, through After, one Explode per boom point and the end
 * of the hurting collider.
 */
namespace EmberWilds;

/// <summary>The stranded ship, which explodes at the first hit.</summary>
public class Map_14_big_ship_boom : Component
{
    private const int LastLoudPoint = 6;
    private const float ChainSeconds = 0.04f,
        AtOnce = 0.001f,
        BlastSeconds = 0.1f;

    public SceneObject boom_pb;
    public SceneObject[] boom_point_arr = [];
    public bool isDead;

    /// <summary>The collider that hurts whoever is near at the first moment of the explosions.</summary>
    public Collider atk_box;
    public Figure anim;
    public SortLiveUtil? mySortLiveUtil;

    protected override void Start() => mySortLiveUtil = Object.Find<SortLiveUtil>();

    protected override void OnTriggerEnter(Collider mine, Collider other)
    {
        var attacker = other.Object;
        if (isDead || attacker.Tag is not (MonsterHit.BlowTag or MonsterHit.BulletTag))
            return;
        if (attacker.Find<V_Bullet>() is { bullet_type: not BulletKind.ShotgunSpray } bullet)
            bullet.isHit = true;
        isDead = true;
        EventSounds.playDestroyHurtAudio(Destroy_All_Pb.train, Object, attacker);
        BlowUp();
    }

    private void BlowUp()
    {
        mySortLiveUtil?.StopBeingTarget();
        Util.shakeCamera(ShakeKind.ShipBlast);
        anim.Play("dead");
        // Point i goes off after i * 0.04 + 0.001 seconds, so point 3 follows at 0.121. Only
        // points 0, 2, 4 and 6 play a sound, however long the array is.
        foreach (var (i, point) in boom_point_arr.Index())
            After(i * ChainSeconds + AtOnce, () => Explode(point, isLoud: i % 2 == 0 && i <= LastLoudPoint));
        atk_box.Enabled = true;
        After(BlastSeconds, () => atk_box.Enabled = false);
    }

    private void Explode(SceneObject point, bool isLoud)
    {
        Bursts.Play(boom_pb, point.Position);
        if (isLoud)
            EventSounds.playDestroyDeadAudio(Destroy_All_Pb.boomCar, point);
    }
}

/*
 * Takes a spark from one of two pools, depending on whether the blow did damage, and places it at
 * the given point or at the centre of two colliders' overlap.
 */
namespace EmberWilds.KorruEngine;

/// <summary>Shows where a blow has met somebody, and whether it hurt.</summary>
public sealed class HitSparkManager : Component
{
    public enum Type
    {
        DamagedSpark,
        NotDamagedSpark,
    }

    private static HitSparkManager? instance;

    public KorruPool? damagedSparkPool,
        notDamagedSparkPool;

    public static HitSparkManager Instance => Singletons.Find(instance);

    protected override void Awake() => instance = this;

    /// <summary>Shows a spark where two colliders meet.</summary>
    public void CreateHitSpark(Collider col1, Collider col2, bool wasTargetDamaged) =>
        CreateHitSparkAtPosition(
            KorruMath.GetColliderOverlapCenter(col1, col2),
            wasTargetDamaged ? Type.DamagedSpark : Type.NotDamagedSpark
        );

    public void CreateHitSparkAtPosition(Vector2 position, Type type)
    {
        var pool = type == Type.DamagedSpark ? damagedSparkPool : notDamagedSparkPool;
        // Without a pool, or when the pool yields nothing, the blow simply has no spark.
        if (pool?.Spawn() is not { } spark)
            return;
        spark.Position = position;
        // A random turn keeps repeated sparks from looking alike.
        spark.LocalAngle = KorruMath.RandomFloat(0, 360);
        spark.Find<KorruParticle>()?.Play();
    }
}

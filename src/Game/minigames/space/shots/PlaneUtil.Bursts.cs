namespace EmberWilds.SpaceShooter;

// Blasts, flames and sparks
public static partial class PlaneUtil
{
    /// <summary>How much larger the effects are than on the main game's maps.</summary>
    private const float FieldScale = 2.2f;

    public static void InvocateExplotions(SceneObject target, float spread) =>
        ExplotionsAround(target, "space_blast", spread);

    /// <summary>Shows a boss's last blast.</summary>
    public static void LastExplotion(SceneObject boss) =>
        ExplotionsAround(boss, "space_last_blast", spread: 0);

    public static void InvocateSmallExplotions(SceneObject target, float spread) =>
        ExplotionsAround(target, "space_boom", spread);

    public static void InvocateSmallExplotions2(SceneObject target, float spread) =>
        ExplotionsAround(target, "space_pop", spread);

    public static void InvocateBulletExplotions(SceneObject target, float spread) =>
        ExplotionsAround(target, "space_hit", spread);

    public static void ShipCrash(SceneObject ship) => ExplotionsAround(ship, "space_crash", spread: 0);

    public static void BurstParcel(SceneObject parcel) => ExplotionsAround(parcel, "space_pick", spread: 0);

    /// <param name="spread">How far from the target's middle the blast may be, to each side.</param>
    public static void ExplotionsAround(SceneObject target, [EffectName] string burst, float spread)
    {
        var aside = new Vector2(Util.rndFloat(-spread, spread), Util.rndFloat(-spread, spread));
        target.World.Effects.Play(burst, target.Position + aside, scale: FieldScale);
    }

    public static void CreateFire(SceneObject spawner) =>
        spawner.World.Effects.Play("space_puff", spawner.Position, scale: FieldScale);

    public static void CreateParticleBetween(Vector2 from, Vector2 to) =>
        World.Current.Effects.Play("space_laser", from, scale: FieldScale, target: to, important: true);
}

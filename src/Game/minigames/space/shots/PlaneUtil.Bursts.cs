namespace EmberWilds.SpaceShooter;

// Blasts, flames and sparks
public static partial class PlaneUtil
{
    /// <summary>How much larger the effects are than on the main game's maps. The playing field is seen from farther away.</summary>
    private const float FieldScale = 2.2f;

    /// <summary>Shows a blast of a boss that explodes.</summary>
    public static void InvocateExplotions(SceneObject target, float spread) =>
        ExplotionsAround(target, "space_blast", spread);

    /// <summary>
    /// Shows a boss's last blast, in which it vanishes.
    /// Only this blast lights up the sky, since ten flashes in a row would be too much.
    /// </summary>
    public static void LastExplotion(SceneObject boss) =>
        ExplotionsAround(boss, "space_last_blast", spread: 0);

    /// <summary>Shows the blast of the ship, or of a part of a boss.</summary>
    public static void InvocateSmallExplotions(SceneObject target, float spread) =>
        ExplotionsAround(target, "space_boom", spread);

    /// <summary>Shows the blast of a small enemy.</summary>
    public static void InvocateSmallExplotions2(SceneObject target, float spread) =>
        ExplotionsAround(target, "space_pop", spread);

    /// <summary>Shows the hit of a shot, or a bullet that bursts.</summary>
    public static void InvocateBulletExplotions(SceneObject target, float spread) =>
        ExplotionsAround(target, "space_hit", spread);

    /// <summary>Shows the moment in which the ship is lost.</summary>
    public static void ShipCrash(SceneObject ship) => ExplotionsAround(ship, "space_crash", spread: 0);

    /// <summary>Shows how a parcel bursts open.</summary>
    public static void BurstParcel(SceneObject parcel) => ExplotionsAround(parcel, "space_pick", spread: 0);

    /// <param name="spread">How far from the target's middle the blast may be, to each side.</param>
    public static void ExplotionsAround(SceneObject target, [EffectName] string burst, float spread)
    {
        var aside = new Vector2(Util.rndFloat(-spread, spread), Util.rndFloat(-spread, spread));
        target.World.Effects.Play(burst, target.Position + aside, scale: FieldScale);
    }

    /// <summary>Shows one puff of exhaust.</summary>
    public static void CreateFire(SceneObject spawner) =>
        spawner.World.Effects.Play("space_puff", spawner.Position, scale: FieldScale);

    /// <summary>Shows sparks from one point to another: the ship's laser, and the lightning of the vortex.</summary>
    public static void CreateParticleBetween(Vector2 from, Vector2 to) =>
        World.Current.Effects.Play("space_laser", from, scale: FieldScale, target: to, important: true);
}

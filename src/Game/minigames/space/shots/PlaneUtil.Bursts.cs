namespace EmberWilds.SpaceShooter;

// Blasts, flames and sparks. Each preset is one effect, which the game draws by itself
public static partial class PlaneUtil
{
    /// <summary>Effects are as large as on the main game's maps, and the field is seen from farther away.</summary>
    private const float FieldScale = 2.2f;

    /// <summary>A boss blows up.</summary>
    public static void InvocateExplotions(SceneObject target, float spread) =>
        ExplotionsAround(target, "space_blast", spread);

    /// <summary>The last of them, in which it vanishes. Only this one lights up the sky: ten in a row would be a strobe.</summary>
    public static void LastExplotion(SceneObject boss) =>
        ExplotionsAround(boss, "space_last_blast", spread: 0);

    /// <summary>The ship or a carrier blows up.</summary>
    public static void InvocateSmallExplotions(SceneObject target, float spread) =>
        ExplotionsAround(target, "space_boom", spread);

    /// <summary>A small enemy blows up.</summary>
    public static void InvocateSmallExplotions2(SceneObject target, float spread) =>
        ExplotionsAround(target, "space_pop", spread);

    /// <summary>A shot hits, or a bullet bursts.</summary>
    public static void InvocateBulletExplotions(SceneObject target, float spread) =>
        ExplotionsAround(target, "space_hit", spread);

    /// <summary>The moment in which the ship is lost.</summary>
    public static void ShipCrash(SceneObject ship) => ExplotionsAround(ship, "space_crash", spread: 0);

    /// <summary>A parcel bursts open.</summary>
    public static void BurstParcel(SceneObject parcel) => ExplotionsAround(parcel, "space_pick", spread: 0);

    /// <param name="spread">How far from the target's middle it may be, to each side.</param>
    public static void ExplotionsAround(SceneObject target, [EffectName] string burst, float spread)
    {
        var aside = new Vector2(Util.rndFloat(-spread, spread), Util.rndFloat(-spread, spread));
        target.World.Effects.Play(burst, target.Position + aside, scale: FieldScale);
    }

    /// <summary>One puff of exhaust.</summary>
    public static void CreateFire(SceneObject spawner) =>
        spawner.World.Effects.Play("space_puff", spawner.Position, scale: FieldScale);

    /// <summary>Sparks from one point to another: the ship's laser, and the lightning of the vortex.</summary>
    public static void CreateParticleBetween(Vector2 from, Vector2 to) =>
        World.Current.Effects.Play("space_laser", from, scale: FieldScale, target: to, important: true);
}

namespace EmberWilds;

public static partial class Util
{
    private const float FeltDistance = 8;

    /// <param name="Count">The number of jolts; 0 = the caller chooses it.</param>
    /// <param name="Least">The least distance by which each jolt throws the camera.</param>
    private readonly record struct Shake(
        float Strength,
        float SecondsUntilNext,
        int Count = 0,
        float Least = 0
    );

    private static Shake ShakeOf(int shakeKind) =>
        shakeKind switch
        {
            ShakeKind.Shot => new(Strength: 0.012f, SecondsUntilNext: 0.2f),
            ShakeKind.HeavyShot => new(Strength: 0.1f, SecondsUntilNext: 0.06f),
            ShakeKind.Hurt => new(Strength: 0.04f, SecondsUntilNext: 0.06f),
            ShakeKind.Trap or ShakeKind.Gust or ShakeKind.Bomb or ShakeKind.Crash => new(
                Strength: 0.12f,
                SecondsUntilNext: 0.3f
            ),
            ShakeKind.ShipBlast => new(Strength: 0.2f, SecondsUntilNext: 0.8f, Count: 7),
            ShakeKind.Blast => new(Strength: 0.11f, SecondsUntilNext: 0.3f),
            ShakeKind.Machine => new(Strength: 0.02f, SecondsUntilNext: 3),
            ShakeKind.Blow => new(Strength: 0.07f, SecondsUntilNext: 0.2f),
            ShakeKind.ShotHit => new(Strength: 0.03f, SecondsUntilNext: 0.2f, Count: 3),
            ShakeKind.BossStep => new(Strength: 0.04f, SecondsUntilNext: 0.2f, Count: 2),
            ShakeKind.HeavyBlow => new(Strength: 0.1f, SecondsUntilNext: 0.8f, Count: 6),
            ShakeKind.Dash => new(Strength: 0.09f, SecondsUntilNext: 1, Count: 8),
            ShakeKind.Slam => new(Strength: 0.2f, SecondsUntilNext: 1, Count: 4),
            ShakeKind.Lightning => new(Strength: 0.06f, SecondsUntilNext: 0.15f, Count: 2),
            ShakeKind.RollingStone => new(Strength: 0.3f, SecondsUntilNext: 1, Count: 6, Least: 0.3f),
            _ => new(Strength: 0, SecondsUntilNext: 0.2f),
        };

    public static float ShakeStrength(int shakeKind) => ShakeOf(shakeKind).Strength;

    /// <summary>Shows one of the scene's effects, as a sibling of <paramref name="target"/> if the target has a parent. Null when the scene has no such effect.</summary>
    public static SceneObject? fastPlayEffectPb(string name, SceneObject? target, Vector2 scale)
    {
        if (Array.Find(Registry.NamedEffects ?? [], e => e.Name == name) is not { } template)
            return null;
        var effect = target?.Parent is { } parent
            ? UltimatePool.spawn(template, parent)
            : UltimatePool.spawn(template, asker: name);
        if (effect != null)
            effect.LocalScale = scale;
        return effect;
    }

    /// <summary>Shakes the camera. For some time afterwards, which depends on the kind of shake, further calls do nothing.</summary>
    /// <param name="objName">Not used.</param>
    public static void shakeCamera(int shakeKind, string objName = "", int jolts = 1)
    {
        if (Registry.MustShakeWait)
            return;
        var shake = ShakeOf(shakeKind);
        float strength = ModeTraits.ShakesLess ? shake.Strength / 2 : shake.Strength;
        Registry.MustShakeWait = true;
        Timeline.Plan(shake.SecondsUntilNext, () => Registry.MustShakeWait = false);
        Registry.cameraShake?.ShakeNow(
            new(strength),
            shake.SecondsUntilNext, // not used by ShakeNow
            shake.Count == 0 ? jolts : shake.Count,
            shake.Least
        );
    }

    public static bool isShakeScreen(Vector2 pos) =>
        Registry.HeroObject is { } player && Vector2.Distance(player.Position, pos) < FeltDistance;

    public static bool IsFeltAt(Vector2 pos) => isShakeScreen(pos);
}

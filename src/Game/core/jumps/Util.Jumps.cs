namespace EmberWilds;

// The way to a feature
public static partial class Util
{
    /// <summary>Takes the player to where a feature lives and opens its window.</summary>
    /// <param name="feature">A <see cref="FeatureKind"/>; an unknown one does nothing.</param>
    /// <param name="prefersLowest">Of several owned things choose the one with the lowest level, not any.</param>
    public static void GoToFeature(int feature, bool prefersLowest = false) => jumpToFunc(feature, prefersLowest);

    public static void jumpToFunc(int feature, bool prefersLowest = false)
    {
        if (Registry.Hud is not { } hud)
            return;
        hud.EndWindowGuard();
        if (new FeatureJump(hud, Registry.Player!).WayTo(feature, prefersLowest) is { } way)
            way();
    }

    /// <summary>Why he doesn't come to a feature yet; null when he does. A key that leads there is off until then.</summary>
    /// <param name="feature">A <see cref="FeatureKind"/>.</param>
    public static string? ObstacleTo(int feature) => new FeatureJump(Registry.Hud!, Registry.Player!).Obstacle(feature);
}

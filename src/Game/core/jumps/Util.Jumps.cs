namespace EmberWilds;

public static partial class Util
{
    /// <param name="feature">A <see cref="FeatureKind"/>; an unknown one does nothing.</param>
    /// <param name="toWeakestThing">
    /// For a feature that raises something: whether to choose the thing with the lowest level, and not a random one.
    /// </param>
    public static void GoToFeature(int feature, bool toWeakestThing = false) =>
        jumpToFunc(feature, toWeakestThing);

    public static void jumpToFunc(int feature, bool toWeakestThing = false) =>
        Go(feature, toWeakestThing, chapter: 0);

    /// <summary>
    /// Takes the player to a feature. If the way leads to the list of chapters, <paramref name="chapter"/> is chosen
    /// there; 0 = none.
    /// </summary>
    public static void GoToFeatureFor(int chapter, int feature) => Go(feature, toWeakestThing: false, chapter);

    private static void Go(int feature, bool toWeakestThing, int chapter)
    {
        if (Registry.Hud is not { } hud)
            return;
        hud.LetNextWindowOpen();
        if (
            new FeatureJump(hud, Registry.Player) { Chapter = chapter }.WayTo(feature, toWeakestThing) is
            { } way
        )
            way();
    }

    /// <summary>The reason why the player can't go to a feature yet; null when he can.</summary>
    /// <param name="feature">A <see cref="FeatureKind"/>.</param>
    public static string? ObstacleTo(int feature) =>
        new FeatureJump(Registry.Hud, Registry.Player).Obstacle(feature);
}

namespace EmberWilds;

/// <summary>Where the title leads, and when the player is there. Nobody else knows either.</summary>
public static class Entrance
{
    private const string MainScene = "10_BaseScene";

    /// <summary>Leaves the title for the game's main scene.</summary>
    public static void Begin(World world) => world.Scenes.BeginLoading(MainScene, endsOthers: true);

    /// <summary>The player can't do anything yet: the game is on its way to the title, from there, or to another map.</summary>
    public static bool IsOnTheWay =>
        Registry.Hud is { } display
            ? display.LoadingScreen.Active
            : Registry.TitleScene is not { IsReady: true };

    /// <summary>The scene is there, and no map is on its way.</summary>
    public static bool HasArrived => Registry.MainScene is { HasEnteredMap: true } && !Registry.IsTravelling;
}

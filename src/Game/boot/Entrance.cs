/*
 * Starts loading the main scene and keeps a greeting for Greet to show later; two properties read
 * Registry to tell whether the player still waits or has entered a map.
 */
namespace EmberWilds;

public static class Entrance
{
    private const string MainScene = "10_BaseScene";

    /// <summary>A line that the player reads once he has arrived; "" when there is none.</summary>
    private static string _greeting = "";

    public static void Begin(World world, string greeting)
    {
        _greeting = greeting;
        world.Scenes.BeginLoading(MainScene, endsOthers: true);
    }

    public static void Greet()
    {
        if (_greeting.Length > 0)
            Announce.Toast(_greeting, seconds: 8);
        // Emptied, so that a second call shows nothing until Begin sets a new line.
        _greeting = "";
    }

    public static bool IsOnTheWay =>
        Registry.Hud is { } display
            ? display.LoadingScreen.Active
            : Registry.TitleScene is not { IsReady: true };

    public static bool HasArrived => Registry.MainScene is { HasEnteredMap: true } && !Registry.IsTravelling;
}

namespace EmberWilds;

public static class Entrance
{
    private const string MainScene = "10_BaseScene";

    public static void Begin(World world) => world.Scenes.BeginLoading(MainScene, endsOthers: true);

    public static bool IsOnTheWay =>
        Registry.Hud is { } display
            ? display.LoadingScreen.Active
            : Registry.TitleScene is not { IsReady: true };

    public static bool HasArrived => Registry.MainScene is { HasEnteredMap: true } && !Registry.IsTravelling;
}

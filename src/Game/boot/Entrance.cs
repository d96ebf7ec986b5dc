namespace EmberWilds;

/// <summary>Where the title leads, and when the player is there. Nobody else knows either.</summary>
public static class Entrance
{
    private const string MainScene = "10_BaseScene";

    public static void Begin(World world) => world.Scenes.Begin(MainScene, alone: true);

    /// <summary>The scene is there, and no map is on its way.</summary>
    public static bool HasArrived =>
        MyGameGolbal.vGameingMainService is { isStartDelayInitView: true } && !MyGameGolbal.gb_is_change_scene_ing;
}

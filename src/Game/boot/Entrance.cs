namespace EmberWilds;

/// <summary>Where the title leads, and when the player is there. Nobody else knows either.</summary>
public static class Entrance
{
    private const string MainScene = "10_BaseScene",
        SampleScene = "showcase";

    public static void Begin(World world)
    {
        var coming = world.Scenes.Begin(SceneOf(world), alone: true);
        if (coming.Name == SampleScene)
            coming.Entered = () => Showcase.ShowcaseStart.Begin(world);
    }

    /// <summary>The scene is there, and no map is on its way.</summary>
    public static bool HasArrived(World world) =>
        world.Scenes.Loaded.Any(scene => scene.Name == SceneOf(world)) && !MyGameGolbal.gb_is_change_scene_ing;

    private static string SceneOf(World world) => world.Scenes.Exists(MainScene) ? MainScene : SampleScene;
}

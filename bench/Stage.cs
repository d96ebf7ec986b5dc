using Engine;
using Microsoft.Xna.Framework.Graphics;
using Xna = Microsoft.Xna.Framework;

namespace Bench;

/// <summary>A small window in which a measurement may draw.</summary>
public sealed class Stage : Xna.Game
{
    private readonly Action<GraphicsDevice> _work;

    private Stage(Action<GraphicsDevice> work)
    {
        _work = work;
        _ = new Xna.GraphicsDeviceManager(this)
        {
            PreferredBackBufferWidth = 1280,
            PreferredBackBufferHeight = 720,
            GraphicsProfile = GraphicsProfile.HiDef,
            SynchronizeWithVerticalRetrace = false,
        };
    }

    public static void Run(Action<GraphicsDevice> work)
    {
        using var stage = new Stage(work);
        stage.RunOneFrame();
    }

    protected override void Update(Xna.GameTime time) => _work(GraphicsDevice);
}

/// <summary>The sample fight with as many infected as a measurement wants.</summary>
public static class Crowd
{
    public static World Make(int monsters)
    {
        var world = EmberWilds.GameWorld.Make(new WorldSetup(EmberWilds.Folders.Content));
        world.Scenes.Load("showcase");
        EmberWilds.Showcase.ShowcaseStart.Begin(world);
        string[] kinds = ["normal", "worker", "peopleA", "fat", "nurse"];
        for (int i = 0; i < monsters; i++)
        {
            var made = world.Templates.Make("showcase/infected")!;
            made.Get<EmberWilds.Showcase.ShowcaseInfected>().kind = kinds[i % kinds.Length];
            made.Position = new(6 + i % 25 * 0.3f, 3 + i / 25 * 0.4f);
        }
        return world;
    }
}

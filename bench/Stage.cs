/*
 * Gives a piece of work a real graphics device by running one frame of a bare game and calling the
 * work from Update, when the device exists.
 */
using Microsoft.Xna.Framework.Graphics;
using Xna = Microsoft.Xna.Framework;

namespace Bench;

public sealed class Stage : Xna.Game
{
    private readonly Action<GraphicsDevice> _work;

    private Stage(Action<GraphicsDevice> work)
    {
        _work = work;
        // The manager registers itself with the game, so no reference needs to be kept.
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

using Microsoft.Xna.Framework;

namespace Engine;

/// <summary>
/// Lets the window fill the display, and afterwards gives it back the size that the player had chosen.
/// </summary>
internal sealed class FullScreen(GraphicsDeviceManager graphics, GameWindow window)
{
    private bool _wasMaximised;

    public void Toggle()
    {
        if (!graphics.IsFullScreen)
        {
            _wasMaximised = Display.IsMaximised(window.Handle);
            if (!_wasMaximised)
                (graphics.PreferredBackBufferWidth, graphics.PreferredBackBufferHeight) = (
                    window.ClientBounds.Width,
                    window.ClientBounds.Height
                );
        }
        graphics.ToggleFullScreen();
        if (!graphics.IsFullScreen && _wasMaximised)
            Display.Maximise(window.Handle);
    }
}

using Microsoft.Xna.Framework;

namespace Engine;

/// <summary>Lets the window fill the display, and brings it back as large as the player had made it. The framework would give it the size of the start.</summary>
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

using System.Globalization;
using System.Runtime.InteropServices;
using Microsoft.Xna.Framework;

namespace Engine;

/// <summary>Opens the window where the player has last left it, in the same size.</summary>
internal sealed class WindowPlace(GraphicsDeviceManager graphics, GameWindow window, Preferences store)
{
    [UnmanagedFunctionPointer(CallingConvention.Cdecl)]
    private delegate int ReadFrame(nint window, out int top, out int left, out int bottom, out int right);

    private const string PlaceKey = "window_place",
        MaximisedKey = "window_maximised";

    /// <summary>False when no place is saved, or no display has room for the window there.</summary>
    public bool Restore()
    {
        int[] place = [.. store.Get(PlaceKey).Split(' ').Select(part => Number(part))];
        if (
            place is not [var x, var y, > 0 and var width, > 0 and var height]
            || !Display.Shows(new(x, y, width, height))
        )
            return false;
        (graphics.PreferredBackBufferWidth, graphics.PreferredBackBufferHeight) = (width, height);
        graphics.ApplyChanges();
        window.Position = new(x, y);
        if (store.GetInt(MaximisedKey) == 1)
            Display.Maximise(window.Handle);
        return true;
    }

    private static int Number(string text) =>
        int.TryParse(text, CultureInfo.InvariantCulture, out int number) ? number : 0;

    /// <summary>For a maximised window, the place that it had before stays saved.</summary>
    public void Save()
    {
        bool isMaximised = Display.IsMaximised(window.Handle);
        store.Set(MaximisedKey, isMaximised ? 1 : 0);
        if (isMaximised || graphics.IsFullScreen)
            return;
        var corner = window.Position - Frame;
        store.Set(PlaceKey, $"{corner.X} {corner.Y} {window.ClientBounds.Width} {window.ClientBounds.Height}");
    }

    /// <summary>Size of the window's frame.</summary>
    private Point Frame =>
        OperatingSystem.IsLinux()
        && WindowSystem.Function<ReadFrame>("SDL_GetWindowBordersSize") is { } read
        && read(window.Handle, out int top, out int left, out _, out _) == 0
            ? new(left, top)
            : Point.Zero;
}

/*
 * Uses a game object only as the host of a graphics device and never starts its loop, so the
 * caller decides when a picture is drawn. Draw keeps one renderer for as long as the world stays
 * the same. SaveSheet uses the same device to turn a contact sheet of pictures into a PNG file.
 */
using Microsoft.Xna.Framework.Graphics;
using Xna = Microsoft.Xna.Framework;

namespace Engine;

/// <summary>Draws worlds, one after the other, for a caller that runs their frames itself. A studio must stay on the thread that made it.</summary>
public sealed class Studio : IDisposable
{
    private readonly Xna.Game _host = new();
    private Renderer? _renderer;
    private World? _world;

    public Studio()
    {
        NativeMemory.GiveTexturesBack();
        // The manager registers itself with the host, so no reference to it is needed here.
        _ = new Xna.GraphicsDeviceManager(_host)
        {
            GraphicsProfile = GraphicsProfile.HiDef,
            SynchronizeWithVerticalRetrace = false,
        };
        // The first frame initialises the host, which creates the device that the other methods
        // rely on.
        _host.RunOneFrame();
    }

    public GraphicsDevice Device => _host.GraphicsDevice;

    /// <summary>
    /// The renderer stays the studio's own: a call with another world disposes it, so callers
    /// shouldn't keep it beyond that. Switching between two worlds builds a new renderer at each
    /// switch.
    /// </summary>
    public Renderer Draw(World world)
    {
        if (_renderer == null || _world != world)
        {
            _renderer?.Dispose();
            (_renderer, _world) = (new Renderer(world, _host.GraphicsDevice), world);
        }
        _renderer.Draw((int)world.Camera.Screen.X, (int)world.Camera.Screen.Y);
        Device.Present(); // only now does the graphics card free the textures that were disposed
        return _renderer;
    }

    public void SaveSheet(IReadOnlyList<string> files, int columns, Font font, string path) =>
        SaveSheet([.. files.Select(f => (Path.GetFileNameWithoutExtension(f), Read(f)))], columns, font, path);

    public void SaveSheet(
        IReadOnlyList<(string Name, Pixels Picture)> pictures,
        int columns,
        Font font,
        string path
    )
    {
        var sheet = ContactSheet.Of(pictures, columns, font);
        using var picture = new Texture2D(_host.GraphicsDevice, sheet.Width, sheet.Height);
        picture.SetData(sheet.Texels);
        using var file = File.Create(path);
        picture.SaveAsPng(file, sheet.Width, sheet.Height);
    }

    private static Pixels Read(string file)
    {
        var image = StbImageSharp.ImageResult.FromMemory(
            File.ReadAllBytes(file),
            StbImageSharp.ColorComponents.RedGreenBlueAlpha
        );
        return Pixels.FromBytes(image.Width, image.Height, pivot: default, image.Data).Half();
    }

    public void Dispose()
    {
        // The renderer goes first, while the device it was made with still exists.
        _renderer?.Dispose();
        _host.Dispose();
    }
}

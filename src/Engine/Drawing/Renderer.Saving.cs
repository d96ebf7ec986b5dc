using Microsoft.Xna.Framework.Graphics;
using Xna = Microsoft.Xna.Framework;

namespace Engine;

/// <summary>Returns the last frame as pixels, or saves it as a file.</summary>
public sealed partial class Renderer
{
    /// <summary>Returns the pixels of the last frame.</summary>
    public Pixels ReadPixels()
    {
        var texels = new uint[_picture!.Width * _picture.Height];
        _picture.GetData(texels);
        return new(_picture.Width, _picture.Height, Pivot: default, texels);
    }

    /// <summary>Saves the last frame as a PNG file.</summary>
    public void Save(string path) => Save(new Box(default, new(_picture!.Width, _picture.Height)), path);

    private void Save(Box pixels, string path)
    {
        var whole = new Xna.Rectangle(0, 0, _picture!.Width, _picture.Height);
        var part = Xna.Rectangle.Intersect(
            whole,
            new((int)pixels.Low.X, (int)pixels.Low.Y, (int)pixels.Size.X, (int)pixels.Size.Y)
        );
        if (part.IsEmpty)
            throw new IOException($"{path} would show nothing: {pixels} is not on the screen");
        var texels = new Xna.Color[part.Width * part.Height];
        _picture.GetData(level: 0, part, texels, startIndex: 0, texels.Length);
        foreach (ref var texel in texels.AsSpan())
            texel.A = 255;
        using var picture = new Texture2D(_device, part.Width, part.Height);
        picture.SetData(texels);
        Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(path))!);
        File.Delete(path); // if it is a link, writing would change another file
        using var file = File.Create(path);
        picture.SaveAsPng(file, part.Width, part.Height);
        _device.Textures[0] = null; // otherwise the next draw would use the picture that was just saved
    }
}

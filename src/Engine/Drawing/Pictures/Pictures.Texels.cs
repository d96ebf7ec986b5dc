using System.Buffers;
using System.Collections.Concurrent;

namespace Engine;

/// <summary>Unpacks pictures, including those made of several layers.</summary>
public sealed partial class Pictures
{
    /// <summary>The errors of other threads that couldn't read a picture.</summary>
    private readonly ConcurrentQueue<Exception> _unreadable = [];

    /// <summary>
    /// Unpacks the texels of a picture. Safe from several threads. If the picture can't be read, or its scene has ended
    /// meanwhile, it stays empty and the game goes on.
    /// </summary>
    public void Unpack(Picture picture, uint[] strip, int start, int stride)
    {
        try
        {
            if (picture.IsMissing)
                MissingPicture.Texels.Unpack(strip, start, stride);
            else if (picture.Layers != null)
                UnpackLayers(picture, strip, start, stride);
            else
                PackOf(picture)?.Unpack(picture.Name, strip, start, stride);
        }
        catch (ObjectDisposedException)
        {
            // The scene has ended just now
        }
        catch (Exception error) when (error is IOException or InvalidDataException)
        {
            _unreadable.Enqueue(error);
        }
    }

    private void UnpackLayers(Picture picture, uint[] strip, int start, int stride)
    {
        int size = picture.Width * picture.Height;
        uint[] above = ArrayPool<uint>.Shared.Rent(size);
        Unpack(picture.Layers![0], strip, start, stride);
        foreach (var layer in picture.Layers.Skip(1))
        {
            above.AsSpan(0, size).Clear();
            Unpack(layer, above, start: 0, picture.Width);
            for (int y = 0; y < picture.Height; y++)
                Pixels.Cover(
                    strip.AsSpan(start + y * stride, picture.Width),
                    above.AsSpan(y * picture.Width, picture.Width)
                );
        }
        ArrayPool<uint>.Shared.Return(above);
    }

    private PicturePack? PackOf(Picture picture) =>
        Array.Find(Packs, pack => pack.Find(picture.Name) == picture);
}

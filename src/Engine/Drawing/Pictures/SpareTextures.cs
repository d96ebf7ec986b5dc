using Microsoft.Xna.Framework.Graphics;

namespace Engine;

/// <summary>Keeps textures of one size to be used again. A driver that makes and frees them all the time keeps using more memory.</summary>
internal sealed class SpareTextures(int side) : IDisposable
{
    private readonly Stack<Texture2D> _spare = [];
    private bool _isOver;

    public Texture2D Take(GraphicsDevice device) =>
        _spare.TryPop(out var texture) ? texture : new(device, side, side);

    public void GiveBack(Texture2D texture)
    {
        if (_isOver)
            texture.Dispose();
        else
            _spare.Push(texture);
    }

    public void Dispose()
    {
        _isOver = true;
        while (_spare.TryPop(out var texture))
            texture.Dispose();
    }
}

using Microsoft.Xna.Framework.Graphics;

namespace Engine;

/// <summary>All baked drawings by name, and the one page of the screen on which the used ones lie.</summary>
public sealed class Pictures(string contentFolder) : IDisposable
{
    public Texture2D? Page => NotBuilt.Yet<Texture2D>();
    public Picture this[string name] => NotBuilt.Yet<Picture>();
    public void Attach(GraphicsDevice device) => NotBuilt.Yet();
    public void Use(Picture picture) => NotBuilt.Yet();
    public void Dispose() { }
    public override string ToString() => contentFolder;
}

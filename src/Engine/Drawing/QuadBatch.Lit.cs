using Microsoft.Xna.Framework.Graphics;
using Xna = Microsoft.Xna.Framework;

namespace Engine;

/// <summary>Draws pictures together with the light that falls on them.</summary>
public sealed partial class QuadBatch
{
    private readonly DualTextureEffect _litEffect;

    /// <summary>
    /// The light that falls on the pictures of this pass; null unless <see cref="BeginLit"/> has begun it.
    /// </summary>
    private Texture2D? _light;
    private LitCorner[] _litCorners = new LitCorner[64];

    /// <summary>A corner with its place in the picture's texture and in that of the light.</summary>
    private readonly record struct LitCorner(
        Xna.Vector3 At,
        Xna.Color Colour,
        Xna.Vector2 Shows,
        Xna.Vector2 InLight
    ) : IVertexType
    {
        /// <summary>The first number of each element is the byte at which it begins.</summary>
        private static readonly VertexDeclaration Layout = new(
            new VertexElement(0, VertexElementFormat.Vector3, VertexElementUsage.Position, 0),
            new(12, VertexElementFormat.Color, VertexElementUsage.Color, 0),
            new(16, VertexElementFormat.Vector2, VertexElementUsage.TextureCoordinate, 0),
            new(24, VertexElementFormat.Vector2, VertexElementUsage.TextureCoordinate, 1)
        );

        public VertexDeclaration VertexDeclaration => Layout;
    }

    /// <param name="light">A texture that covers the whole target. Where it is grey, pictures keep their colours; where it is white, they become twice as bright.</param>
    public void BeginLit(int width, int height, Texture2D light)
    {
        Begin(width, height, BlendState.Opaque);
        _light = light;
        _litEffect.Projection = _effect.Projection;
    }

    private void DrawLit(Texture2D light)
    {
        if (_litCorners.Length < _count * 4)
            _litCorners = new LitCorner[_count * 8];
        for (int i = 0; i < _count * 4; i++)
        {
            ref readonly var corner = ref _corners[i];
            var at = new Xna.Vector2(corner.Position.X / _targetSize.X, corner.Position.Y / _targetSize.Y);
            _litCorners[i] = new(corner.Position, corner.Color, corner.TextureCoordinate, at);
        }
        _device.SamplerStates[1] = SamplerState.LinearClamp;
        (_litEffect.Texture, _litEffect.Texture2) = (_texture, light);
        _litEffect.CurrentTechnique.Passes[0].Apply();
        _device.DrawUserIndexedPrimitives(
            PrimitiveType.TriangleList,
            _litCorners,
            0,
            _count * 4,
            _indices,
            0,
            _count * 2
        );
        _device.Textures[1] = null; // the next frame draws into this texture, which isn't allowed while it is in use
    }
}

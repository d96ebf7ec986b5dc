using System.Collections.Concurrent;
using Microsoft.Xna.Framework.Graphics;

namespace Engine;

/// <summary>
/// A square of a scene's painted ground, in a texture of its own. It is unpacked in the background when the camera comes near,
/// and let go when that is far.
/// </summary>
public sealed class GroundPiece : Drawable
{
    /// <summary>In pixels; those at a map's edge are smaller.</summary>
    public const int Side = 1024;

    /// <summary>Pixels by which it reaches under its neighbours: places are rounded, and a gap would show as a dark line.</summary>
    private const float Overlap = 0.25f;

    /// <summary>World units from the screen's edge.</summary>
    private const float Seen = 0.2f,
        Soon = 1,
        Near = 2.5f,
        Far = 4;

    /// <summary>Enough for a drive. Who arrives on a map needs three times as many at once, each of 4 MB.</summary>
    private const int MostSpare = 4;

    private static readonly ConcurrentBag<uint[]> Spare = [];

    public string Picture { get; set; } = "";
    public override Pass Passes => Pass.Ground;

    /// <summary>Every piece is asked in every picture: the far ones have to let go.</summary>
    public override float Reach => float.PositiveInfinity;

    private Picture _picture = null!;
    private Vector2 _size;
    private Task<uint[]>? _texels;
    private Texture2D? _texture;

    /// <summary>False when the camera has left before the unpacking could begin.</summary>
    private volatile bool _isWanted;

    protected internal override void Awake()
    {
        _picture = World.Pictures.Find(Picture) ?? throw new KeyNotFoundException($"no picture \"{Picture}\"");
        _size = new(_picture.Width, _picture.Height);
    }

    public override void Draw(QuadBatch batch, Pass pass)
    {
        float away = Away;
        if (away > Far)
            LetGo();
        else if (away < Near && _texture == null)
        {
            if (_texels == null)
            {
                _isWanted = true;
                _texels = Task.Run(Unpack);
            }
            if (away < Soon && _texels.IsCompletedSuccessfully && World.Pictures.MaySendGround())
                _texture = Upload(batch.Device);
        }
        if (away > Seen || (_texture == null && !_texels!.IsCompleted && World.KeepsWaiting()))
            return; // nobody sees it, or he sees a loading picture in front of it
        _texture ??= Upload(batch.Device);
        var place = Matrix3x2.CreateScale(1 / Units.PixelsInWorld, -1 / Units.PixelsInWorld) * Place * batch.View;
        var size = _size + new Vector2(Overlap);
        Vector2 Corner(float x, float y) => Vector2.Transform(size * new Vector2(x, y), place);
        batch.Quad(
            _texture,
            Corner(0, 0),
            Corner(1, 0),
            Corner(1, 1),
            Corner(0, 1),
            default,
            _size / Side,
            Tint,
            Tint,
            Tint,
            Tint
        );
    }

    /// <summary>Into an array that goes from hand to hand: a drive passes so many pieces that new ones would pile up between two collections.</summary>
    private uint[] Unpack()
    {
        if (!_isWanted)
            return [];
        uint[] texels = Spare.TryTake(out var spare) ? spare : new uint[Side * Side];
        World.Pictures.Unpack(_picture, texels, start: 0, _picture.Width);
        return texels;
    }

    private float Away
    {
        get
        {
            var half = _size / 2 / Units.PixelsInWorld;
            var away =
                Vector2.Abs(Position + half with { Y = -half.Y } - World.Camera.Position)
                - half
                - World.Camera.HalfSize;
            return Math.Max(away.X, away.Y);
        }
    }

    private Texture2D Upload(GraphicsDevice device)
    {
        var texture = World.Pictures.ForGround.Take(device);
        var (width, height) = (_picture.Width, _picture.Height);
        texture.SetData(0, new(0, 0, width, height), _texels!.Result, 0, width * height);
        GiveTexelsBack();
        return texture;
    }

    private void LetGo()
    {
        if (_texture != null)
            World.Pictures.ForGround.GiveBack(_texture);
        _texture = null;
        GiveTexelsBack();
    }

    private void GiveTexelsBack()
    {
        _isWanted = false;
        if (_texels is { IsCompletedSuccessfully: true, Result.Length: > 0 } && Spare.Count < MostSpare)
            Spare.Add(_texels.Result);
        _texels = null;
    }

    protected internal override void OnDestroy() => LetGo();
}

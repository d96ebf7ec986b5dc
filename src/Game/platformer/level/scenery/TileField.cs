using System.Globalization;

namespace EmberWilds.KorruEngine;

/// <summary>Many pictures of a level, drawn as one thing: earth, turf, or the strips behind them.</summary>
public sealed class TileField : Drawable
{
    /// <param name="Light">The light on the four corners, beginning with the upper left one; 1 = full.</param>
    private readonly record struct Tile(int Art, Vector2 At, Vector4 Light);

    private readonly record struct Part(Picture Picture, float Left, float Right);

    /// <summary>
    /// In drawing units. Where a picture reaches out of its cell by at most <see cref="MostOverlap"/>, that end is cut off.
    /// A picture that reaches out by more than <see cref="WidestEnd"/> is a thing, such as a plant, and stays whole.
    /// </summary>
    private const float MostOverlap = 4,
        WidestEnd = 14;

    /// <summary>
    /// The last four digits of a tile in <see cref="Tiles"/> darken its corners. A 1 takes this share of the light, a 9
    /// takes a third.
    /// </summary>
    private const float DarkerByDigit = 1 / 27f;

    /// <summary>The names of the pictures, separated by semicolons, since a name may contain commas.</summary>
    public string Art = "";

    /// <summary>The tiles, as "number-of-picture x y, …". A tile with darkened corners has four more digits.</summary>
    public string Tiles = "";

    /// <summary>Drawing units in one unit of the level, which is also the width of a cell.</summary>
    public float UnitsInOne = 96;

    public Pass Pass = Pass.Standing;

    public TileField() => Layer = GameWorld.BuildingLayer;

    private Tile[] _tiles = [];
    private Part[] _pictures = [];

    public override Pass Passes => Pass;
    public override float DrawnRadius => float.MaxValue;

    protected override void Awake()
    {
        _pictures = Array.ConvertAll(Art.Split("; "), name => Cut(World.Pictures[name]));
        _tiles = Array.ConvertAll(Tiles.Split(", "), Read);
    }

    /// <summary>Cuts a tile's picture to its cell, since outlines would be darker where two tiles overlap.</summary>
    private Part Cut(Picture picture)
    {
        float left = picture.Pivot.X,
            right = (picture.Width - left) % UnitsInOne;
        return left > WidestEnd
            ? new(picture, 0, picture.Width)
            : new(
                picture,
                Left: left <= MostOverlap ? left : 0,
                picture.Width - (right <= MostOverlap ? right : 0)
            );
    }

    private static Tile Read(string text)
    {
        string[] part = text.Split(' ');
        float Number(int i) => float.Parse(part[i], CultureInfo.InvariantCulture);
        float Light(int corner) => part.Length > 3 ? 1 - (part[3][corner] - '0') * DarkerByDigit : 1;
        return new(
            (int)Number(0),
            new(Number(1), Number(2)),
            new(Light(corner: 0), Light(corner: 1), Light(corner: 2), Light(corner: 3))
        );
    }

    public override void Draw(QuadBatch batch, Pass pass)
    {
        var place = DrawnToWorld * batch.View;
        var screen = World.Camera.Screen;
        foreach (var tile in _tiles)
        {
            var (picture, left, right) = _pictures[tile.Art];
            Vector2 low = tile.At + new Vector2(left - picture.Pivot.X, picture.Pivot.Y) / UnitsInOne,
                high = low + new Vector2(right - left, -picture.Height) / UnitsInOne,
                from = Vector2.Transform(low, place),
                to = Vector2.Transform(high, place);
            if (to.X < 0 || to.Y < 0 || from.X > screen.X || from.Y > screen.Y)
                continue;
            batch.Pictures.Use(picture);
            Colour Lit(float light) => Tint * new Colour(light, light, light);
            float texel = (picture.U1 - picture.U0) / picture.Width;
            batch.Quad(
                batch.Pictures.Page,
                from,
                new(to.X, from.Y),
                to,
                new(from.X, to.Y),
                new(picture.U0 + left * texel, picture.V0),
                new(picture.U0 + right * texel, picture.V1),
                Lit(tile.Light.X),
                Lit(tile.Light.Y),
                Lit(tile.Light.Z),
                Lit(tile.Light.W)
            );
        }
    }
}

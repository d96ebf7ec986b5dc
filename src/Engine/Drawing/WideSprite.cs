/*
 * Draws a picture as a grid of quads whose corners each carry the light measured at that point, so
 * one picture can be bright at one end and dark at the other. Points are visited row by row, and a
 * quad is sent once its last corner, x y, is known. Only the light of the row above is kept in an
 * array; the other corner values are carried along or worked out again.
 */
namespace Engine;

/// <summary>A picture so wide that the light changes across it, such as a wall.</summary>
public sealed class WideSprite : Sprite
{
    /// <summary>The distance between two points at which the light is measured, in world units.</summary>
    private const float Step = 0.6f;

    /// <summary>
    /// Kept between calls and replaced only when the number of columns changes. Old contents do no
    /// harm, because row 0 sends no quads and fills the array anew.
    /// </summary>
    private Colour[] _above = [];

    public override void Draw(QuadBatch batch, Pass pass)
    {
        if (Picture is not { } picture)
            return;
        batch.Pictures.Use(picture);
        var size = new Vector2(picture.Width, picture.Height);
        // With UnitsInOne at 313, a picture 1000 wide gives 3.19 / 0.6 = 5.3, so 6 columns and 7
        // points in a row.
        int columns = (int)MathF.Ceiling(size.X / UnitsInOne / Step),
            rows = (int)MathF.Ceiling(size.Y / UnitsInOne / Step);
        if (_above.Length != columns + 1)
            _above = new Colour[columns + 1];
        Vector2 share = new(1f / columns, 1f / rows),
            from = new(picture.U0, picture.V0),
            span = new Vector2(picture.U1, picture.V1) - from;
        // The negative height factor turns the picture's y, which goes down, into the world's y,
        // which goes up.
        var place =
            Matrix3x2.CreateTranslation(-picture.Pivot)
            * Matrix3x2.CreateScale(1 / UnitsInOne, -1 / UnitsInOne)
            * DrawnToWorld;
        for (int y = 0; y <= rows; y++)
        {
            Vector2 beforeAbove = default,
                before = default;
            Colour left = default;
            for (int x = 0; x <= columns; x++)
            {
                Vector2 here = Vector2.Transform(size * share * new Vector2(x, y), place),
                    above = Vector2.Transform(size * share * new Vector2(x, y - 1), place);
                var light = Tint * World.Lights.At(here);
                Vector2 corner = Vector2.Transform(here, batch.View),
                    cornerAbove = Vector2.Transform(above, batch.View);
                if (x > 0)
                {
                    if (y > 0)
                        batch.Quad(
                            batch.Pictures.Page,
                            beforeAbove,
                            cornerAbove,
                            corner,
                            before,
                            from + span * share * new Vector2(x - 1, y - 1),
                            from + span * share * new Vector2(x, y),
                            _above[x - 1],
                            _above[x],
                            light,
                            left
                        );
                    // Stored only after the quad has used the old entry. Entry x still belongs to
                    // the row above, as the next quad needs it.
                    _above[x - 1] = left;
                }
                (left, before, beforeAbove) = (light, corner, cornerAbove);
            }
            // The loop stores each light one step late, so the row's last one is stored here.
            _above[columns] = left;
        }
    }
}

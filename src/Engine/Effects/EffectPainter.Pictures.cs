/*
 * Draws a layer that is a single picture, and works out the corners of turned pictures. DrawPic
 * reads the layer's numbers at the given percent of its life and chooses picture and place;
 * DrawTurned then builds the four corners, which DrawBit uses for particles too.
 */
namespace Engine;

internal sealed partial class EffectPainter
{
    private void DrawPic(float percent)
    {
        const int MirrorTrait = 3;
        float chance = Finish(_hash),
            frames = _recipe.Get(EffectWord.Frames, otherwise: 0);
        // With 6 pictures and 12 frames a second, 0.75 seconds give picture 9 % 6 = 3. Without
        // Frames, chance picks one picture.
        var picture = _pictures[
            (int)(frames > 0 ? _time * frames : chance * _pictures.Length) % _pictures.Length
        ];
        float alpha = _recipe.Get(EffectWord.Fade, otherwise: 1, percent),
            size = _recipe.Get(EffectWord.Scale, otherwise: 1, percent, chance);
        float width = size * _recipe.Get(EffectWord.ScaleX, otherwise: 1, percent),
            height = size * _recipe.Get(EffectWord.ScaleY, otherwise: 1, percent);
        if (_recipe.Is(EffectFlags.Mirrored) && Chance(MirrorTrait) <= 0.5f)
            height = -height;
        if (alpha <= LeastAlpha || MathF.Abs(width) < 0.01f || MathF.Abs(height) < 0.01f)
            return;
        var at =
            _recipe.At
            + new Vector2(
                _recipe.Get(EffectWord.X, otherwise: 0, percent),
                _recipe.Get(EffectWord.Y, otherwise: 0, percent)
            );
        float up =
            _recipe.Get(EffectWord.Up, otherwise: 0) + _recipe.Get(EffectWord.Height, otherwise: 0, percent);
        // At the target, neither At nor X, Y, Up and Height count.
        var place = _recipe.Is(EffectFlags.AtTarget)
            ? _now.Target ?? Place(ReachWithoutTarget, 0)
            : Place(at.X, at.Y, up);
        // Height and turn both take MirrorSign, since a mirrored drawing has to turn the other
        // way.
        DrawTurned(
            picture,
            place,
            new Vector2(width, height * MirrorSign),
            _recipe.Get(EffectWord.Turn, otherwise: 0, percent, chance) * MirrorSign + Angle,
            _recipe.CircleHeight,
            Tint(percent).Fade(alpha)
        );
    }

    private void DrawTurned(
        Picture picture,
        Vector2 place,
        Vector2 scale,
        float degrees,
        float circleHeight,
        Colour colour
    )
    {
        var (sin, cos) = MathF.SinCos(degrees * Degrees);
        scale *= 0.5f * _now.Size; // drawings are made at twice their size
        // Flattened after turning, so that a picture on the ground seems to lie flat at any angle.
        Vector2 right = new(cos * scale.X, sin * scale.X * circleHeight),
            down = new(-sin * scale.Y, cos * scale.Y * circleHeight);
        // Pivot counts in the drawing's own pixels, so the corner must be found while right and
        // down still span a single one.
        var corner = place - right * picture.Pivot.X - down * picture.Pivot.Y;
        right *= picture.Width;
        down *= picture.Height;
        Quad(
            picture,
            corner,
            corner + right,
            corner + right + down,
            corner + down,
            colour,
            _recipe.Is(EffectFlags.Additive)
        );
    }
}

/*
 * Draws the particles of a layer without storing any: each frame works them out anew from their
 * number and age. DrawBits chooses between a burst, which has Count particles, and a stream, which
 * goes by Rate; both find the numbers that may be visible and call DrawBit. That takes the place
 * on the ground from Fly and the height above it from Rise, and hands the picture to DrawTurned. A
 * particle must get the same chances in each frame, or it would jump about.
 */
namespace Engine;

/// <summary>Draws sparks, smoke and splinters.</summary>
/// <remarks><c>Chance(i, n)</c> gives particle i random numbers of its own.</remarks>
internal sealed partial class EffectPainter
{
    private const float SlowestHop = 25;
    private const float SpinDrag = 1.6f;

    private const int MostPicturesAhead = 9;

    private void DrawBits(bool loops)
    {
        // A layer with shadows is visited in the floor pass too, even if its particles belong to a
        // higher place; DrawBit then draws only the shadows.
        bool shades = _recipe.Is(EffectFlags.Shade) && _placeDrawnNow == EffectPlace.Floor;
        bool mine =
            _recipe.On == _placeDrawnNow
            || (_recipe.On == EffectPlace.Around && _placeDrawnNow is EffectPlace.Back or EffectPlace.Front);
        if (!shades && !mine)
            return;
        float rate = _recipe.Get(EffectWord.Rate, otherwise: 0),
            longest = _recipe.Get(EffectWord.Live, otherwise: 0.5f, percentOfLife: 0, chance: 1);
        if (rate > 0)
            DrawStream(loops, rate, longest);
        else
            DrawBurst(loops);
    }

    private void DrawBurst(bool loops)
    {
        float time = loops && _time > 0 ? _time % _life : _time,
            over = _recipe.Get(EffectWord.Over, otherwise: 0);
        int count = (int)_recipe.Get(EffectWord.Count, otherwise: 8);
        // The moment of stopping, counted from the start of this round. Stopped at 4.8 with Time 5
        // and time 0.4, the round began at 4.6, so particles due after 0.2 don't appear. While the
        // effect plays, StoppedAt is so large that it holds nothing back.
        float born = _now.StoppedAt - (_now.Time - time);
        for (int i = 0; i < count && over * i / count <= born; i++)
            if (IsDrawnAtThisDetail(i))
                DrawBit(i, time - over * i / count, count, stream: false);
    }

    /// <summary>The stream of a looping effect runs for ever and is already full at the start.</summary>
    private void DrawStream(bool loops, float rate, float longest)
    {
        if (_time < 0 && !loops)
            return;
        // Particle i is born at i / rate seconds. Stopping, or the end of a layer that doesn't
        // loop, ends the births, but particles already born live on.
        float until = Math.Min(_time, _now.StoppedAt - _recipe.StartSeconds);
        if (!loops)
            until = Math.Min(until, _life);
        // At rate 20, with a longest life of 0.5 and 2 seconds gone, only numbers 30 to 40 can be
        // alive. A looping layer also has negative numbers, born before the start.
        int first = (int)MathF.Ceiling((_time - longest) * rate),
            last = (int)MathF.Floor(until * rate);
        for (int i = loops ? first : Math.Max(0, first); i <= last; i++)
            if (IsDrawnAtThisDetail(i))
                DrawBit(i, _time - i / rate, count: 8, stream: true);
    }

    private bool IsDrawnAtThisDetail(int i) => _now.Detail == EffectDetail.Full || (i & 1) == 0;

    private void DrawBit(int i, float age, int count, bool stream)
    {
        // The second number of Chance picks the trait. 0 to 12 are in use here; a new trait needs
        // a number of its own, or it would vary in step with another.
        float live = _recipe.Get(EffectWord.Live, otherwise: 0.5f, percentOfLife: 0, Chance(i, 0));
        if (age < 0 || age >= live)
            return;
        float percent = age / live * 100,
            alpha = _recipe.Get(EffectWord.Fade, otherwise: 1, percent);
        float scale =
            _recipe.Get(EffectWord.Scale, otherwise: 1, percent, Chance(i, 7))
            * _recipe.Get(EffectWord.Vary, otherwise: 1, percentOfLife: 0, Chance(i, 8));
        if (alpha <= LeastAlpha || scale < 0.01f)
            return;

        var (place, speed) = Fly(i, age, count, stream);
        var (height, climb) = Rise(i, age);
        // A particle above the middle (y below 0) counts as behind the figure, the others as in
        // front, so each belongs to one of the two passes. The floor pass lets both halves through
        // for their shadows.
        if (
            _recipe.On == EffectPlace.Around
            && _placeDrawnNow != EffectPlace.Floor
            && (place.Y < 0) != (_placeDrawnNow == EffectPlace.Back)
        )
            return;

        var left =
            _recipe.Is(EffectFlags.Stays) && _now.Path is { } path
                ? path.OffsetAt(_now.Time - age)
                    * new Vector2(Units.PixelsPerWorldUnit, -Units.PixelsPerWorldUnit)
                : default;
        var at = Place(place.X + _recipe.At.X, place.Y + _recipe.At.Y) + left;
        if (_placeDrawnNow == EffectPlace.Floor && _recipe.Is(EffectFlags.Shade) && height > 3)
            DrawShade(at, scale, alpha);
        if (_placeDrawnNow == EffectPlace.Floor && _recipe.On != EffectPlace.Floor)
            return;

        float turn = _recipe.Get(EffectWord.Turn, otherwise: 0, percentOfLife: 0, Chance(i, 11)),
            width = scale;
        // Sums up a spin that dies away: 360 degrees a second turn the particle by no more than
        // 360 / 1.6 = 225 degrees.
        if (_recipe.Has(EffectWord.Spin))
            turn +=
                _recipe.Get(EffectWord.Spin, otherwise: 0, percentOfLife: 0, Chance(i, 10))
                * (1 - MathF.Exp(-SpinDrag * age))
                / SpinDrag;
        if (_recipe.Is(EffectFlags.Along))
        {
            // The flight as seen on screen, where climbing is negative y. Its direction replaces
            // Turn and Spin; a particle almost at rest has none and gets 0.
            var way = new Vector2(speed.X, speed.Y * MirrorSign * _recipe.CircleHeight - climb);
            turn = MathF.Abs(way.X) + MathF.Abs(way.Y) > 1 ? MathF.Atan2(way.Y, way.X) / Degrees : 0;
            turn += Angle;
            width *= 1 + way.Length() * _recipe.Get(EffectWord.Stretch, otherwise: 0);
        }
        float frames = _recipe.Get(EffectWord.Frames, otherwise: 0);
        // The random start keeps particles of the same age from changing pictures in step. With 4
        // pictures, 10 frames, age 0.3 and chance 0.5, 3 + 4.5 = 7.5 gives picture 7 % 4 = 3.
        var picture =
            _pictures.Length == 1
                ? _pictures[0]
                : _pictures[
                    (int)(
                        frames > 0
                            ? age * frames + Chance(i, 9) * MostPicturesAhead
                            : Chance(i, 9) * _pictures.Length
                    ) % _pictures.Length
                ];
        DrawTurned(
            picture,
            at - new Vector2(0, height * _now.Size),
            new(width, scale),
            turn,
            circleHeight: _recipe.Is(EffectFlags.Lies) ? _recipe.CircleHeight : 1,
            Tint(percent).Fade(alpha)
        );
    }

    private (Vector2 Place, Vector2 Speed) Fly(int i, float age, int count, bool stream)
    {
        // A burst is spread evenly with some jitter: of 8 particles, number 2 starts between 90
        // and 115 degrees. A stream has no fixed count and leaves the angle to chance.
        float around = MathF.Tau * (stream ? Chance(i, 1) : (i + Chance(i, 1) * 0.55f) / count);
        var size = _recipe.SourceSize;
        var (aroundSin, aroundCos) = MathF.SinCos(around);
        // The root in the disc's case spreads particles evenly over its surface; without it they
        // would crowd in the middle.
        var from = _recipe.Source switch
        {
            BitSource.Disc => new Vector2(aroundCos, aroundSin) * (MathF.Sqrt(Chance(i, 2)) * size.X),
            BitSource.Ring => new Vector2(aroundCos, aroundSin) * size.X,
            BitSource.Line => size * Chance(i, 2),
            BitSource.Box => new Vector2((Chance(i, 2) - 0.5f) * size.X, (Chance(i, 3) - 0.5f) * size.Y),
            _ => default,
        };
        float speed = _recipe.Get(EffectWord.Speed, otherwise: 0, percentOfLife: 0, Chance(i, 4)),
            drag = _recipe.Get(EffectWord.Drag, otherwise: 0);
        Vector2 way;
        if (_recipe.Is(EffectFlags.Aimed))
        {
            var (sin, cos) = MathF.SinCos(
                _recipe.Get(EffectWord.Direction, otherwise: 0, percentOfLife: 0, Chance(i, 5)) * Degrees
            );
            way = new(cos, sin);
        }
        else
        {
            // From the very middle there is no way outwards, and normalizing a zero vector would
            // give NaN.
            way = from == default ? new(aroundCos, aroundSin) : Vector2.Normalize(from);
            if (_recipe.Is(EffectFlags.Inward))
                speed = -speed;
        }
        float slowed = drag > 0 ? MathF.Exp(-drag * age) : 1;
        // With drag the distance nears speed / drag: 100 pixels a second at drag 2 lead at most 50
        // pixels far. Without drag that formula would divide by zero.
        var place = from + way * (drag > 0 ? speed * (1 - slowed) / drag : speed * age);
        if (_recipe.Has(EffectWord.Swirl))
        {
            var (sin, cos) = MathF.SinCos(_recipe.Get(EffectWord.Swirl, otherwise: 0) * Degrees * age);
            place = new(place.X * cos - place.Y * sin, place.X * sin + place.Y * cos);
        }
        return (place, way * speed * slowed);
    }

    /// <summary>A bouncing particle hops lower and lower, and then lies still.</summary>
    private (float Height, float Climb) Rise(int i, float age)
    {
        float up = _recipe.Get(EffectWord.Up, otherwise: 0, percentOfLife: 0, Chance(i, 12)),
            rise = _recipe.Get(EffectWord.Rise, otherwise: 0, percentOfLife: 0, Chance(i, 6)),
            fall = _recipe.Get(EffectWord.Fall, otherwise: 0);
        if (fall > 0 && _recipe.Has(EffectWord.Bounce))
        {
            float landing = (rise + MathF.Sqrt(rise * rise + 2 * fall * up)) / fall;
            if (age > landing)
            {
                float bounce = _recipe.Get(EffectWord.Bounce, otherwise: 0),
                    left = age - landing,
                    hop = (fall * landing - rise) * bounce;
                // Takes off the finished hops. With rise 100, fall 200, up 0 and bounce 0.5, the
                // particle lands after 1 second at speed 100, hops at 50 for 0.5 seconds and at 25
                // for 0.25, then lies still, as 12.5 is below SlowestHop.
                for (int k = 0; k < 4 && left >= 2 * hop / fall && hop >= SlowestHop; k++)
                {
                    left -= 2 * hop / fall;
                    hop *= bounce;
                }
                return hop < SlowestHop ? (0, 0) : (hop * left - fall * left * left / 2, hop - fall * left);
            }
        }
        return (up + rise * age - fall * age * age / 2, rise - fall * age);
    }

    private void DrawShade(Vector2 at, float scale, float alpha)
    {
        if (DiscPicture == null)
            return;
        Vector2 half = new Vector2(7, 2.8f) * scale * _now.Size,
            other = half with { Y = -half.Y };
        Quad(
            DiscPicture,
            at - half,
            at + other,
            at + half,
            at - other,
            ShadeColour.Fade(0.35f * alpha),
            additive: false
        );
    }
}

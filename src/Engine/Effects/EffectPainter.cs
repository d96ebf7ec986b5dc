/*
 * Draws one look of an effect at a given moment, layer by layer. Draw loads a layer into shared
 * fields such as _recipe, _time and _hash, then hands it to DrawBits, DrawShape or, for an effect
 * inside the effect, DrawInner, which calls Draw again. Place, Tint and Chance read these fields,
 * so they make sense just while Draw works on a layer. Chance depends on the seed and not on the
 * frame, which keeps an effect's random shapes steady. The quads add to CoveredPixels, from which
 * Effects derives the detail it allows.
 */
namespace Engine;

/// <summary>Draws an effect at any moment.</summary>
internal sealed partial class EffectPainter
{
    private const float Degrees = MathF.PI / 180;
    private const float LeastAlpha = 0.004f;

    /// <summary>An effect without a target is drawn as if its target were this many pixels ahead.</summary>
    private const float ReachWithoutTarget = 200;
    private static readonly Colour ShadeColour = new(0.11f, 0.07f, 0.22f);

    private QuadBatch _batch = null!;
    private Vector2 _centre;

    /// <summary>The size of a pixel at 720 lines, in pixels of the screen.</summary>
    private float _unit;
    private EffectPlace _placeDrawnNow;
    private EffectMoment _now;
    private float _sin,
        _cos;

    // The next fields belong to the layer that is drawn now.
    private EffectLayer _recipe = null!;
    private Colour[] _tones = [];
    private Picture[] _pictures = [];
    private int _layer;
    /// <summary>
    /// Start of the layer's random numbers. It mixes the seed and the layer's index but no time, so
    /// repeated draws agree while layers differ.
    /// </summary>
    private uint _hash;

    private float _time,
        _life;

    /// <summary>Pixels (at 720 lines) that were covered since the last reset.</summary>
    public float CoveredPixels { get; set; }

    public Picture? DiscPicture { get; set; }
    public Picture? BandPicture { get; set; }

    /// <param name="marks">True draws only the marks that stay on the ground, and false everything else; null draws all.</param>
    public void Draw(
        QuadBatch batch,
        Vector2 centre,
        float unit,
        EffectPlace wanted,
        in EffectMoment now,
        bool? marks = null,
        int depth = 0
    )
    {
        (_batch, _centre, _unit, _placeDrawnNow) = (batch, centre, unit, wanted);
        var kind = now.Look.Kind;
        var layers = now.Look.Layers;
        for (int i = 0; i < layers.Length; i++)
        {
            var recipe = layers[i].Recipe;
            if (recipe.Shape is EffectShape.Light or EffectShape.Hurt)
                continue;
            // Play layers pass this test and the next one, because the nested Draw tests the inner
            // effect's own layers.
            if (marks != null && recipe.Shape != EffectShape.Play && kind.IsMark(recipe) != marks)
                continue;
            if (
                now.Detail == EffectDetail.Outline
                && recipe.Shape is not (EffectShape.Pic or EffectShape.Area or EffectShape.Play)
            )
                continue;
            // Set again for each layer, since a nested Draw leaves the inner effect's recipe,
            // tones and hash in these fields.
            _now = now;
            (_sin, _cos) = MathF.SinCos(now.Turn * Degrees);
            (_recipe, _tones, _pictures, _layer) = (recipe, layers[i].Tones, layers[i].Pictures, i);
            _hash = Mix(Mix(2166136261, now.Seed), (uint)i);
            (_time, _life) = (now.Time - recipe.StartSeconds, recipe.LifeSeconds);
            if (recipe.Shape == EffectShape.Play)
            {
                // The depth limit ends the recursion of an effect that plays itself. The end of
                // life isn't tested here, as the inner layers have their own.
                if (_time >= 0 && depth < Effect.DeepestInner)
                    DrawInner(layers[i].Inner!, marks, depth);
                continue;
            }
            // With a life of 0.5 seconds, a time of 1.3 becomes 0.3. Times before the start stay
            // negative, so the layer still waits for its first turn. Bits get the unwrapped time
            // and the loop flag instead.
            if (kind.Loops && recipe.Shape != EffectShape.Bits && _life > 0 && _time > 0)
                _time %= _life;
            // A life of 0 fails the test against _life, so the division never meets it. The
            // percentage runs from 0 to just under 100.
            if (recipe.Shape == EffectShape.Bits)
                DrawBits(kind.Loops);
            else if (_time >= 0 && _time < _life && PlaceOf(recipe) == wanted)
                DrawShape(_time / _life * 100);
        }
    }

    private void DrawShape(float percent)
    {
        float left = _now.Opacity;
        if (left <= 0)
            return;
        // Opacity scales the batch's alpha for this one shape. If it weren't put back, later
        // layers would fade more and more.
        float alpha = _batch.Alpha;
        _batch.Alpha *= left;
        switch (_recipe.Shape)
        {
            case EffectShape.Pic:
                DrawPic(percent);
                break;
            case EffectShape.Ring:
                DrawRing(percent);
                break;
            case EffectShape.Beam:
                DrawBeam(percent);
                break;
            case EffectShape.Trail:
                DrawTrail(percent);
                break;
            case EffectShape.Area:
                DrawArea(percent);
                break;
        }
        _batch.Alpha = alpha;
    }

    private static EffectPlace PlaceOf(EffectLayer recipe) =>
        recipe.Shape == EffectShape.Area ? EffectPlace.Floor : recipe.On;

    private void DrawInner(EffectLook inner, bool? marks, int depth)
    {
        // The nested Draw overwrites both fields, and the caller's state must be as before when it
        // returns.
        var (outer, centre) = (_now, _centre);
        float scale = _recipe.Get(EffectWord.Scale, otherwise: 1) * inner.Kind.Scale;
        // The inner effect's clock is 0 when this layer starts, and StoppedAt moves by the same
        // amount to match. The seed shifts by 7 per layer, so two layers with the same look get
        // different random numbers. Without a path, trails inside it draw nothing.
        var moment = _now with
        {
            Look = inner,
            Time = _time,
            Seed = _now.Seed + (uint)_layer * 7,
            Size = _now.Size * scale,
            StoppedAt = _now.StoppedAt - _recipe.StartSeconds,
            Path = null,
        };
        Draw(
            _batch,
            centre + Place(_recipe.At.X, _recipe.At.Y, _recipe.Get(EffectWord.Up, otherwise: 0)) * _unit,
            _unit,
            _placeDrawnNow,
            moment,
            marks,
            depth + 1
        );
        (_now, _centre) = (outer, centre);
    }

    /// <summary>
    /// Folds a value into the hash; the multiplication wraps around on overflow. The order of
    /// values matters, so Chance(1, 2) and Chance(2, 1) differ as a rule.
    /// </summary>
    private static uint Mix(uint x, uint value)
    {
        x = unchecked((x ^ value) * 16777619);
        return x ^ x >> 13;
    }

    /// <summary>
    /// Divides the low 24 bits by their greatest value, so the result runs from 0 to 1 with both
    /// ends included. Code that turns it into an index must allow for exactly 1.
    /// </summary>
    private static float Finish(uint x)
    {
        x = unchecked(x * 0x5bd1e995);
        x ^= x >> 15;
        return (x & 0xffffff) / (float)0xffffff;
    }

    private float Chance(int a) => Finish(Mix(_hash, (uint)a));

    private float Chance(int a, int b) => Finish(Mix(Mix(_hash, (uint)a), (uint)b));

    private float Chance(int a, int b, int c) => Finish(Mix(Mix(Mix(_hash, (uint)a), (uint)b), (uint)c));

    /// <summary>
    /// Tells Place whether to turn at all; the turn itself uses _sin and _cos.
    /// </summary>
    private float Angle => _recipe.Is(EffectFlags.Steady) ? 0 : _now.Turn;
    private float MirrorSign => _now.Flipped && !_recipe.Is(EffectFlags.Steady) ? -1 : 1;

    /// <summary>In pixels from the effect's place.</summary>
    private Vector2 Place(float x, float y, float height = 0)
    {
        // The order matters: mirror, turn, flatten, then lift, so that height points straight up
        // whatever the turn. With x = 10, y = 0, a turn of 90 degrees, a CircleHeight of 0.5, a
        // height of 3 and a size of 2, the result is about (0, 4).
        y *= MirrorSign;
        if (Angle != 0)
            (x, y) = (x * _cos - y * _sin, x * _sin + y * _cos);
        return new Vector2(x, y * _recipe.CircleHeight - height) * _now.Size;
    }

    private Colour Tint(float percent)
    {
        var keys = _recipe.Colours;
        if (keys.Length == 0)
            return Colour.White;
        // Needs the keys in rising order of At. Between keys at 20 and 60, 30 percent gives u =
        // 0.25. The outer Max holds the first colour before the first key, and the inner one
        // avoids a division by 0 when two keys share a moment.
        for (int i = 1; i < keys.Length; i++)
            if (percent <= keys[i].At)
            {
                float u = Math.Max(
                    0,
                    (percent - keys[i - 1].At) / Math.Max(keys[i].At - keys[i - 1].At, 1e-6f)
                );
                return Colour.Lerp(Of(keys[i - 1]), Of(keys[i]), u);
            }
        return Of(keys[^1]);

        Colour Of(in ColourKey key) => key.Tone < 0 ? key.Own : _tones[key.Tone];
    }

    private void Quad(
        Picture picture,
        Vector2 a,
        Vector2 b,
        Vector2 c,
        Vector2 d,
        Colour colour,
        bool additive
    )
    {
        _batch.Pictures.Use(picture);
        AddToCoveredPixels(a, b, d);
        _batch.Quad(
            _centre + a * _unit,
            _centre + b * _unit,
            _centre + c * _unit,
            _centre + d * _unit,
            new(picture.U0, picture.V0),
            new(picture.U1, picture.V1),
            colour,
            additive: additive
        );
    }

    private void AddToCoveredPixels(Vector2 a, Vector2 b, Vector2 d)
    {
        // The cross product is the area of the parallelogram, 40 for sides of 10 and 4 at a right
        // angle. The corners come in before _unit is applied, so the sum fits the 1280 by 720 that
        // Effects divides by. Overlapping quads count each time.
        Vector2 along = b - a,
            down = d - a;
        CoveredPixels += MathF.Abs(along.X * down.Y - along.Y * down.X);
    }
}

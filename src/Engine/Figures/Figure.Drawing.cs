/*
 * Draws a figure in up to two passes: its shadow and the ring in the water on the floor, then its
 * parts standing, with the water over them. Draw first calls Settle, which fills _places and
 * _alphas for the present Moment, and FindPictures. DrawPart then draws one part, called either
 * from the figure's own layers or from DrawWithLimbs, which sorts the parts of the limbs in
 * between. DrawRim runs the standing pass once more with _rimWidth set, which makes DrawPart draw
 * shifted copies.
 */
namespace Engine;

public sealed partial class Figure
{
    /// <summary>The height of the shadow, and how far its middle lies to the right. Both are shares of its width.</summary>
    private const float ShadowFlat = 0.36f,
        ShadowAside = 0.11f;
    private static readonly Colour ShadowColour = new(0.114f, 0.071f, 0.22f, 0.47f);

    /// <summary>The width of the rim that is being drawn, in world units; 0 while the figure itself is drawn.</summary>
    private float _rimWidth;

    /// <summary>
    /// A figure with a body asks for no pass of its own, as a body draws its limbs among its own
    /// parts.
    /// </summary>
    public override Pass Passes =>
        _body != null ? Pass.None
        : HasShadow ? Pass.Floor | Pass.Standing
        : Pass.Standing;
    public override float DrawnRadius => 4;

    /// <summary>
    /// Turns picture units into world units and y upwards. With 100 units in one, (50, 20) becomes
    /// (0.5, -0.2), or (-0.5, -0.2) when flipped.
    /// </summary>
    private Matrix3x2 ToObject => Matrix3x2.CreateScale((FlipX ? -1 : 1) / UnitsInOne, -1 / UnitsInOne);

    /// <summary>The moment of the clip that the picture shows.</summary>
    private float Moment
    {
        get
        {
            // A value of 0 or more holds the figure at that moment; a negative one lets the clip
            // run.
            if (_standsAtMoment >= 0)
                return _standsAtMoment;
            var clip = _state!.Clip;
            double at = _at - _held.Lag;
            // Time counts in lengths of the clip. One that doesn't loop stays on its last moment
            // after 1, while a loop keeps the fraction: 2.3 gives 0.3, and -0.2 gives 0.8.
            if (!clip.Loops)
                return (float)Math.Clamp(at, 0, 1);
            // The shift is left out when the start was given or the clip has events, so that the
            // picture stays in step with them.
            if (!_beganAtGivenMoment && clip.Events.Length == 0)
                at += LoopStart;
            return (float)(at - Math.Floor(at));
        }
    }

    /// <summary>The share of a loop at which the figure begins.</summary>
    private float LoopStart => _body?.LoopStart ?? _ownLoopStart;

    private void Settle()
    {
        // While no state is ready, _stale stays set, so a later call tries again.
        if (Ready() is not { } state || !_stale)
            return;
        _stale = false;
        state.Place(Moment, stride: state.Clip.Loops ? _stride : 1, _turns, _shownOrHidden, _places, _alphas);
    }

    public override void Draw(QuadBatch batch, Pass pass)
    {
        Settle();
        if (_state == null)
            return;
        FindPictures(_state);
        if (pass == Pass.Floor)
        {
            DrawShadow(batch);
            WaterAround?.DrawRing(batch, DrawnToWorld.Translation, ShadowSize, LoopStart, Clock.Now);
            return;
        }
        // Parts overlap, so a half-transparent figure is drawn solid into a group and faded once
        // as a whole. Faded singly, two parts at 0.5 would cover 0.75 where they overlap.
        bool fades = Tint.A is > 0 and < 1;
        if (fades)
            batch.BeginGroup();
        // ToObject applies first and the object's own transform second. DrawnAside is added last,
        // so the object's scale and turn don't affect it.
        var place = ToObject * DrawnToWorld;
        place.Translation += DrawnAside;
        var light = World.Lights.At(Position);
        if (_limbs.Count > 0)
            DrawWithLimbs(batch, place, light, fades);
        else
        {
            float moment = Moment * 100;
            var colour = Lit(light, fades);
            foreach (var (_, part) in _state.Layers)
                DrawPart(batch, part, moment, place, colour);
        }
        if (WaterAround is { } water)
            water.DrawOver(batch, DrawnToWorld.Translation, ShadowSize, Lit(light, fades));
        if (fades)
            batch.EndGroup(Tint.A, FadesOnlyAt);
    }

    /// <summary>Draws a rim of the batch's flash colour around the figure, which itself must be drawn afterwards.</summary>
    /// <param name="width">In world units.</param>
    public void DrawRim(QuadBatch batch, float width)
    {
        // Saves what the rim changes. White at full alpha keeps Draw from opening a group, and
        // _rimWidth must return to 0 or the figure itself would be drawn as a rim.
        var (flash, tint) = (Flash, Tint);
        (Flash, Tint, _rimWidth) = (1, Colour.White, width);
        Draw(batch, Pass.Standing);
        (Flash, Tint, _rimWidth) = (flash, tint, 0);
    }

    /// <param name="solid">Whether the parts are drawn solid.</param>
    private Colour Lit(Colour light, bool solid) => (solid ? Tint with { A = 1 } : Tint) * light;

    private void DrawWithLimbs(QuadBatch batch, in Matrix3x2 place, Colour light, bool solid)
    {
        // Limbs have their own clips, so their places and pictures must be up to date before the
        // merge reads them.
        foreach (var limb in _limbs)
        {
            limb.Settle();
            if (limb._state is { } state)
                limb.FindPictures(state);
        }
        // Merges the layer lists by Depth, with one position per figure. Each list must already be
        // in rising order: depths 1 and 5 here and 3 in a limb are drawn as 1, 3, 5. At equal
        // depth this figure comes first, then the limbs in their order.
        Span<int> next = stackalloc int[_limbs.Count + 1];
        next.Clear();
        while (true)
        {
            int who = -1; // 0 is this figure, and the numbers from 1 on are its limbs
            float least = float.MaxValue;
            for (int i = 0; i < next.Length; i++)
            {
                var layers = i == 0 ? _state!.Layers : _limbs[i - 1]._state?.Layers ?? [];
                if (next[i] < layers.Length && layers[next[i]].Depth < least)
                    (who, least) = (i, layers[next[i]].Depth);
            }
            if (who < 0)
                return;
            var figure = who == 0 ? this : _limbs[who - 1];
            int part = figure._state!.Layers[next[who]++].Part;
            // The position has already moved on, so a limb on a hidden sorting layer is skipped
            // without stopping the loop. A limb uses its own moment and tint but this figure's
            // place.
            if (who == 0 || !World.SortingLayers.Hidden.Contains(figure.Layer))
                figure.DrawPart(batch, part, figure.Moment * 100, place, figure.Lit(light, solid));
        }
    }

    private void DrawPart(QuadBatch batch, int part, float percent, in Matrix3x2 place, Colour colour)
    {
        if (_alphas[part] <= 0 || _dress[part] is not { } arts || !OwnsPart(_state!, part))
            return;
        Picture? picture = null;
        // The last entry that has begun wins, so the entries must be in order of time. With
        // entries at 0 and 50, 60 percent shows the second; before the first entry nothing is
        // drawn.
        foreach (var (at, shown) in arts)
            if (at <= percent)
                picture = shown;
        if (picture == null)
            return;
        var drawnAt = _places[part] * place;
        colour = colour.Fade(_alphas[part]);
        if (_rimWidth == 0)
            batch.Draw(picture, drawnAt, colour, Flash);
        else
            DrawAround(batch, picture, drawnAt, colour);
    }

    /// <summary>Draws a part of the rim: the picture, moved in four directions.</summary>
    private void DrawAround(QuadBatch batch, Picture picture, Matrix3x2 at, Colour colour)
    {
        // A step of this size along both axes is _rimWidth long: a width of 0.1 moves each copy by
        // about 0.07 in x and in y.
        float aside = _rimWidth / MathF.Sqrt(2);
        var middle = at.Translation;
        foreach (var way in (ReadOnlySpan<Vector2>)[new(1, 1), new(-1, 1), new(1, -1), new(-1, -1)])
        {
            at.Translation = middle + way * aside;
            batch.Draw(picture, at, colour, Flash);
        }
    }

    /// <summary>
    /// In world units, and 0 without a shadow, which also keeps WaterAround null. Abs keeps it
    /// positive for a mirrored object.
    /// </summary>
    private float ShadowSize =>
        _kind != null && HasShadow
            ? _kind.ShadowWidth * _kind.Scale * Math.Abs(Object.Scale.X) / UnitsInOne
            : 0;

    private Shallows? WaterAround =>
        World.Shallows is { } water && ShadowSize > 0 && water.Covers(Position) ? water : null;

    /// <summary>Draws the shadow, which lies a little to the right whichever way the figure looks.</summary>
    private void DrawShadow(QuadBatch batch)
    {
        if (_kind is not { ShadowWidth: > 0 } || World.Figures.Shadow is not { } picture)
            return;
        // Follows the most visible part that has pictures, so the shadow goes when the whole
        // figure fades but not when a single part does.
        float alpha = 0;
        foreach (var (_, part) in _state!.Layers)
            if (_dress[part] != null)
                alpha = Math.Max(alpha, _alphas[part]);
        if (alpha <= 0)
            return;
        var scale = Vector2.Abs(Object.Scale) / UnitsInOne;
        float width = _kind.ShadowWidth * _kind.Scale;
        // Scales the picture to the shadow's size whatever its resolution: a width of 50 gives a
        // height of 18 and a shift of 5.5 to the right.
        var size = new Vector2(width, width * ShadowFlat) / new Vector2(picture.Width, picture.Height);
        // Takes just the position from DrawnToWorld and the absolute scale from the object, so the
        // shadow neither turns nor flips with the figure.
        var place = new Matrix3x2(
            size.X * scale.X,
            0,
            0,
            -size.Y * scale.Y,
            DrawnToWorld.M31 + width * ShadowAside * scale.X,
            DrawnToWorld.M32
        );
        // The floor pass returns before any group begins, so the figure's own alpha must be
        // applied here.
        batch.Draw(picture, place, ShadowColour.Fade(alpha * Tint.A));
    }
}

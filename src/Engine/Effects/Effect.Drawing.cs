/*
 * Sorts an effect among the figures and draws its layers in three passes. Sort takes layer and
 * order from a neighbouring drawable or, without one, from the ground line, and gives the layers
 * behind a figure to an EffectBack. That helper calls DrawLayers just as Draw does, so both share
 * the cached look and the same moment.
 */
namespace Engine;

public sealed partial class Effect
{
    /// <summary>Added to the order of effects that announce a blow.</summary>
    public const int OrderOfWarnings = Drawables.HighestOrder / 4 * 3;

    private const float PalestInClutter = 0.35f;

    public override Pass Passes => Pass.Floor | Pass.Standing | Pass.Over;
    public override float DrawnRadius => 5;

    private void Sort()
    {
        // LateUpdate compares this with the object's count, so an effect without a neighbour is
        // sorted again only after it has moved.
        _sortedAt = Object.TimesMoved;
        if (_findsLayer)
            Layer = World.Effects.SortingLayer;
        // Kept once found; Play and the loss of the followed object clear it.
        _neighbour ??= Neighbour();
        bool onSomething = _neighbour is { Exists: true };
        if (onSomething)
            Layer = _neighbour!.Layer;
        int order = onSomething ? _neighbour!.Order : GroundLine.OrderAt(Position.Y);
        // On a figure of order 40 the effect gets 41 and its back part 39, so the figure lies
        // between them. The addition for warnings goes to the front part only.
        Order = order + 1 + (Kind!.Warns ? OrderOfWarnings : 0);
        if (onSomething && _back == null && Kind!.HasBack)
            _back = Object.Add(new EffectBack(this));
        if (_back == null)
            return;
        (_back.Enabled, _back.Layer, _back.Order) = (onSomething, Layer, order - 1);
    }

    /// <summary>The drawable that the effect lies in front of or behind.</summary>
    private Drawable? Neighbour()
    {
        if (Follows != null)
            return Follows.FindBelow<Figure>() ?? Follows.FindBelow<Drawable>();
        // The search starts at the parent, and only for kinds with layers behind, since others
        // need no figure to lie around.
        return Kind!.HasBack ? Object.Parent?.FindInParents<Figure>() : null;
    }

    public override void Draw(QuadBatch batch, Pass pass)
    {
        if (pass == Pass.Floor)
            DrawLayers(batch, EffectPlace.Floor);
        else if (pass == Pass.Over)
            DrawLayers(batch, EffectPlace.Top);
        else
        {
            // An enabled back part draws these layers itself; drawing them here as well would show
            // them twice.
            if (_back is not { Enabled: true })
                DrawLayers(batch, EffectPlace.Back);
            DrawLayers(batch, EffectPlace.Front);
        }
    }

    internal void DrawLayers(QuadBatch batch, EffectPlace place)
    {
        _look ??= World.Effects.LookOf(_name, _ramp);
        if (_look == null)
            return;
        var at = Position + (Follows ?? Object).DrawOffset;
        float alpha = batch.Alpha,
            covered = World.Effects.Painter.CoveredPixels;
        // A decorating effect fades with clutter: at 0.5 the factor is 0.675. The batch's alpha is
        // shared, so it is put back after painting.
        batch.Alpha *= Tint.A * (Decorates ? float.Lerp(1, PalestInClutter, World.Clutter.At(at)) : 1);
        World.Effects.Painter.Draw(
            batch,
            Vector2.Transform(at, batch.View),
            batch.View.M11 / Units.PixelsPerWorldUnit,
            place,
            Moment(_look),
            marks: false
        );
        batch.Alpha = alpha;
        // The painter's count keeps running, so the difference is what this call covered. Floor
        // layers and warnings don't add to the clutter that pales others.
        if (place != EffectPlace.Floor && !Kind!.Warns)
            World.Clutter.Add(at, World.Effects.Painter.CoveredPixels - covered);
    }

    /// <summary>
    /// The look may be null, as Animate passes none when it leaves a mark. The target becomes an
    /// offset in pixels with y down.
    /// </summary>
    private EffectMoment Moment(EffectLook? look) =>
        new()
        {
            Look = look!,
            Time = _time,
            Seed = _seed,
            Size = Size * Kind!.Scale,
            Turn = Turn,
            Flipped = Flipped,
            StoppedAt = _stoppedAt,
            Detail = _detail,
            Path = _path,
            Target = Target is { } to
                ? (to - Position) * new Vector2(Units.PixelsPerWorldUnit, -Units.PixelsPerWorldUnit)
                : null,
        };
}

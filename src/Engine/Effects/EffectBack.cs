namespace Engine;

/// <summary>Draws the layers of an effect that lie behind its figure.</summary>
internal sealed class EffectBack(Effect effect) : Drawable
{
    /// <summary>Used when the object is copied. The copied effect makes a new back for itself, so this one draws nothing.</summary>
    public EffectBack()
        : this(null!) { }

    public override void Draw(QuadBatch batch, Pass pass) => effect?.DrawLayers(batch, EffectPlace.Back);
}

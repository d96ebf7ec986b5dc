namespace Engine;

/// <summary>Draws the layers of an effect that lie behind its figure.</summary>
internal sealed class EffectBack(Effect effect) : Drawable
{
    /// <summary>Used when the object is copied.</summary>
    public EffectBack()
        : this(null!) { }

    public override void Draw(QuadBatch batch, Pass pass) => effect?.DrawLayers(batch, EffectPlace.Back);
}

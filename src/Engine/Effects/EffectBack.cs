namespace Engine;

/// <summary>Draws the layers of an effect that lie behind the figure it is played on.</summary>
internal sealed class EffectBack(Effect effect) : Drawable
{
    /// <summary>For copies of the object, whose effect makes another one: this draws nothing.</summary>
    public EffectBack()
        : this(null!) { }

    public override void Draw(QuadBatch batch, Pass pass) => effect?.DrawLayers(batch, EffectPlace.Back);
}

namespace EmberWilds;

/// <summary>
/// Lets a lamp be faded like a picture: the alpha of this drawable's tint sets the lamp's strength.
/// </summary>
public sealed class CarriedLight : Drawable
{
    private const float StrengthOfAlpha = 2.2f;

    public Lamp lamp;

    public override Pass Passes => Pass.None;

    public override void Draw(QuadBatch batch, Pass pass) { }

    protected override void LateUpdate()
    {
        lamp.Strength = Math.Min(1, Tint.A * StrengthOfAlpha);
        lamp.Enabled = lamp.Strength > 0;
    }
}

namespace EmberWilds;

/// <summary>Lets the lamp of its object be faded like a picture: the alpha of its tint is the lamp's strength.</summary>
public sealed class CarriedLight : Drawable
{
    /// <summary>Areas ask for an alpha of at most 0.44.</summary>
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

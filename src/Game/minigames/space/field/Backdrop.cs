namespace EmberWilds.SpaceShooter;

/// <summary>A picture of the sky behind the fight. No light falls on it, and it is drawn however far its middle is.</summary>
public sealed class Backdrop : Sprite
{
    /// <summary>Stretches the picture to this size in units; 0 0 = its own.</summary>
    public Vector2 Covers;

    public override float Reach => float.MaxValue;

    protected override void OnEnable()
    {
        base.OnEnable();
        if (Covers != default && Picture is { } picture)
            Stretch = Covers * UnitsInOne / new Vector2(picture.Width, picture.Height);
    }
}

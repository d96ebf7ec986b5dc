namespace EmberWilds;

/// <summary>Tells who stands before the hero and hides him.</summary>
public static class HerosView
{
    /// <summary>The corners of a figure's picture are empty.</summary>
    private const float SolidShareOfWidth = 0.8f;

    /// <summary>A blow carries a body beyond the place that it covers at rest, by this share of its width.</summary>
    private const float BlowLeansBy = 0.25f;

    /// <summary>The monster stands before him, and hides him.</summary>
    public static bool IsCoveredBy(V_Monster monster)
    {
        var (low, high) = monster.Figure.Bounds;
        return IsCoveredBy(monster.Figure, margin: monster.isAttacking ? BlowLeansBy * (high.X - low.X) : 0);
    }

    /// <summary>The middle of the hero's body lies behind this picture, or so near to its side.</summary>
    public static bool IsCoveredBy(Drawable picture, float margin = 0)
    {
        if (Registry.Hero is not { Exists: true } hero)
            return false;
        var (low, high) = picture.Bounds;
        var middle = hero.Middle.Position;
        float offCentre = MathF.Abs(middle.X - (low.X + high.X) / 2);
        return offCentre < (high.X - low.X) / 2 * SolidShareOfWidth + margin
            && middle.Y > low.Y
            && middle.Y < high.Y;
    }
}

namespace EmberWilds;

/// <summary>
/// Finds out whether a picture covers the hero on the screen. Callers must check which of the two is drawn in front.
/// </summary>
public static class HerosView
{
    /// <summary>The share of a figure's width that can hide the hero.</summary>
    private const float SolidShareOfWidth = 0.8f;

    /// <summary>How far a monster's body leans out to the side in a blow, as a share of its width.</summary>
    private const float BlowLeansBy = 0.25f;

    public static bool IsCoveredBy(V_Monster monster)
    {
        var (low, high) = monster.Figure.Bounds;
        return IsCoveredBy(monster.Figure, margin: monster.isAttacking ? BlowLeansBy * (high.X - low.X) : 0);
    }

    /// <summary>Whether the hero covers a part of a monster that stands behind him.</summary>
    public static bool IsBeforePartOf(V_Monster monster)
    {
        if (Registry.Hero is not { Exists: true } hero || hero.Figure.Order < monster.Figure.Order)
            return false;
        var (low, high) = monster.Figure.Bounds;
        var (heroLow, heroHigh) = hero.Figure.Bounds;
        return heroLow.X < high.X && heroHigh.X > low.X && heroLow.Y < high.Y && heroHigh.Y > low.Y;
    }

    /// <summary>Whether the middle of the hero's body lies within this picture, which the margin widens on both sides.</summary>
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

namespace EmberWilds;

/// <summary>
/// The buttons beside a slider that take one less and one more. The layout part AmountSlider draws them.
/// </summary>
public readonly record struct AmountKeys(SceneObject Less, SceneObject More)
{
    /// <summary>
    /// Switches off the button for less while the amount is 1, and the button for more while the amount is at its
    /// highest.
    /// </summary>
    public void Follow(Func<int> chosen, Func<int> most)
    {
        Less.RefusesWhile(() => chosen() <= 1);
        More.RefusesWhile(() => chosen() >= most());
    }
}

namespace EmberWilds;

/// <summary>The buttons beside a slider that take one less and one more.</summary>
public readonly record struct AmountKeys(SceneObject Less, SceneObject More)
{
    public void Follow(Func<int> chosen, Func<int> most)
    {
        Less.RefusesWhile(() => chosen() <= 1);
        More.RefusesWhile(() => chosen() >= most());
    }
}

namespace EmberWilds.SpaceShooter;

/// <summary>Counts the things that are worth shooting at.</summary>
public sealed class ObjectCounter : Component
{
    public static int counter;

    protected override void OnEnable() => counter++;

    protected override void OnDisable() => counter--;
}

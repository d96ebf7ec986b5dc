namespace EmberWilds.SpaceShooter;

/// <summary>Counts the objects that have this component, for spawners with smartSpawn.</summary>
public sealed class ObjectCounter : Component
{
    public static int counter;

    protected override void OnEnable() => counter++;

    protected override void OnDisable() => counter--;
}

namespace EmberWilds.SpaceShooter;

/// <summary>Counts the things that carry it, for spawners with smartSpawn. In this game nothing does.</summary>
public sealed class ObjectCounter : Component
{
    public static int counter;

    protected override void OnEnable() => counter++;

    protected override void OnDisable() => counter--;
}

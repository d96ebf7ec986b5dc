namespace EmberWilds.KorruEngine;

/// <summary>Sends shots back. A reflector that belongs to an attack works only while the attack's hit box is active.</summary>
public sealed class Reflector : Component
{
    public enum Orientation
    {
        Right,
        Left,
        Up,
        Down,
    }

    public Orientation orientation;
    public bool willDamagePlayerOnReflect,
        willDamageEnemiesOnReflect = true;

    /// <summary>Null when the reflector is a thing of the level.</summary>
    public KorruActor? actor;

    protected override void Awake()
    {
        Object.Tag = TagLayerHelper.Tag_Name.Reflector;
        actor ??= Object.Find<Attack>()?.slots.actor;
    }
}

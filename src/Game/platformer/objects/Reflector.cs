namespace EmberWilds.KorruEngine;

/// <summary>Sends shots back. Beside an attack, it does so while that attack's hit box is out.</summary>
public sealed class Reflector : Component
{
    /// <summary>Where its front looks.</summary>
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

    /// <summary>Who carries it; null when it is a thing of the level.</summary>
    public KorruActor? actor;

    protected override void Awake()
    {
        Object.Tag = TagLayerHelper.Tag_Name.Reflector;
        actor ??= Object.Find<Attack>()?.slots.actor;
    }
}

namespace EmberWilds.KorruEngine;

/// <summary>A shot of the platformer.</summary>
public class Projectile : KorruObject
{
    public KorruActor? spawningActor;
}

namespace EmberWilds.KorruEngine;

/// <summary>Something to pick up that helps for a while.</summary>
public abstract class Powerup : KorruObject
{
    public abstract void RemoveEffect(KorruActor actor);
}

namespace EmberWilds;

/// <summary>A pool, a fire or thorns that a monster has left on the ground.</summary>
public readonly record struct HarmfulPool(SceneObject Object, playDelayEnableBox Box)
{
    public bool IsOver => !Object.Exists || !Object.ActiveInHierarchy;

    /// <summary>How far to the side, and how far up or down, the hero's feet may be while the pool touches him.</summary>
    private Vector2 Reach
    {
        get
        {
            const float depth = 0.67f; // a pool is seen from the side
            var collider = Object.Get<Collider>();
            float radius = collider.Radius;
            bool hurtsFeetOnly = collider.Layer == "floor_hazard";
            return hurtsFeetOnly ? new(radius + 0.1f, radius * depth) : new(radius); // others reach his body, too
        }
    }

    /// <summary>Returns the thing as a pool; null if it is something else.</summary>
    public static HarmfulPool? Of(SceneObject thing) =>
        thing.Find<playDelayEnableBox>() is { openDelayTime: > 0 } box ? new(thing, box) : null;

    /// <summary>Whether the hero is no further away from the pool than a distance.</summary>
    public bool IsWithin(float distance, V_Player hero) =>
        Meeting.SecondsUntil(Object.Position - hero.getFootPos(), default, Reach + new Vector2(distance)) == 0;

    /// <summary>Seconds until the pool hurts the hero, if he goes on as he does now; null if it doesn't.</summary>
    public float? SecondsUntilHit(V_Player hero)
    {
        float? entered = Meeting.SecondsUntil(Object.Position - hero.getFootPos(), -hero.Running, Reach);
        return entered > 0 ? Math.Max(entered.Value, Box.openDelayTimeTip)
            : entered == 0 ? Box.SecondsUntilTouch
            : null;
    }
}

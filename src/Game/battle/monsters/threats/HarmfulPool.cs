namespace EmberWilds;

/// <summary>A pool, a fire or thorns that a monster has left on the ground.</summary>
public readonly record struct HarmfulPool(SceneObject Object, playDelayEnableBox Box)
{
    /// <summary>How far beside the pool the hero's feet may be: it still touches them, or his body.</summary>
    private const float BesideFeet = 0.1f,
        BesideBody = 0.03f;

    public bool IsOver => !Object.Exists || !Object.ActiveInHierarchy;

    /// <summary>Other pools also hurt the hero's body, which reaches up as far as a pool is wide.</summary>
    private bool HurtsFeetOnly => Object.Get<Collider>().Layer == "floor_hazard";

    private float Reach => Object.Get<Collider>().Radius + (HurtsFeetOnly ? BesideFeet : BesideBody);

    /// <summary>Returns the thing as a pool; null if it is something else.</summary>
    public static HarmfulPool? Of(SceneObject thing) =>
        thing.Find<playDelayEnableBox>() is { openDelayTime: > 0 } box ? new(thing, box) : null;

    /// <summary>How far the hero is from the pool; 0 or less if he stands in it.</summary>
    public float DistanceTo(V_Player hero) => Rounded(Object.Position - hero.getFootPos()).Length() - Reach;

    /// <summary>Seconds until the pool hurts the hero, if he goes on as he does now; null if it doesn't.</summary>
    public float? SecondsUntilHit(V_Player hero)
    {
        var apart = Rounded(Object.Position - hero.getFootPos());
        float? entered = HarmfulThing.SecondsUntilMeeting(apart, Rounded(-hero.Running), Reach);
        return entered > 0 ? Math.Max(entered.Value, Box.openDelayTimeTip)
            : entered == 0 ? Box.SecondsUntilTouch
            : null;
    }

    /// <summary>Turns a way on the ground into one in which the pool is round.</summary>
    private Vector2 Rounded(Vector2 way) => HurtsFeetOnly ? Warnings.Unflatten(way) : way;
}

namespace EmberWilds;

/// <summary>A pool, a fire or thorns that a monster has left on the ground.</summary>
public readonly record struct HarmfulPool(SceneObject Object, playDelayEnableBox Box)
{
    public bool IsOver => !Object.Exists || !Object.ActiveInHierarchy;

    public float Radius => Object.Get<Collider>().Radius;

    /// <summary>How far beside the pool the hero's feet may be: it still touches him.</summary>
    private const float Margin = 0.1f;

    /// <summary>Returns the thing as a pool; null if it is something else.</summary>
    public static HarmfulPool? Of(SceneObject thing) =>
        thing.Find<playDelayEnableBox>() is { openDelayTime: > 0 } box ? new(thing, box) : null;

    /// <summary>Seconds until the pool hurts the hero, if he goes on as he does now; null if it doesn't.</summary>
    public float? SecondsUntilHit(V_Player hero)
    {
        var apart = Warnings.Unflatten(Object.Position - hero.getFootPos());
        var moves = Warnings.Unflatten(-hero.Running);
        float? entered = HarmfulThing.SecondsUntilMeeting(apart, moves, Radius + Margin);
        return entered > 0 ? Math.Max(entered.Value, Box.openDelayTimeTip)
            : entered == 0 ? Box.SecondsUntilTouch
            : null;
    }
}

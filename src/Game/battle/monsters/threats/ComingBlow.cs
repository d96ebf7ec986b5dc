namespace EmberWilds;

/// <summary>A blow that will strike a piece of ground.</summary>
/// <param name="Mark">What shows the ground; null if the player sees no mark.</param>
public readonly record struct ComingBlow(V_Monster By, StruckGround Ground, float HurtsAt, Playing? Mark)
{
    public bool IsOver => Mark is { } mark ? mark.Effect == null : !By.isAttacking || By.Clock.Now > HurtsAt;

    /// <summary>Seconds until the blow hits the hero; null if it misses him.</summary>
    public float? SecondsUntilHit(V_Player hero)
    {
        float seconds = Math.Max(0, HurtsAt - hero.Clock.Now);
        var feet = hero.getFootPos();
        return Ground.Covers(feet) || Ground.Covers(feet + hero.Running * seconds) ? seconds : null;
    }
}

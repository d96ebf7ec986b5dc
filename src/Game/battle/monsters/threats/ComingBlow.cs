namespace EmberWilds;

/// <summary>A blow that will strike a piece of ground.</summary>
/// <param name="Mark">What shows the ground; null if the player sees no mark.</param>
public readonly record struct ComingBlow(V_Monster By, StruckGround Ground, float HurtsAt, Playing? Mark)
{
    /// <summary>A blow may land a moment later than expected.</summary>
    private const float LatestBy = 0.04f;

    public bool IsOver =>
        By.Clock.Now > HurtsAt + LatestBy || (Mark is { } mark ? mark.Effect == null : !By.isAttacking);

    /// <summary>Seconds until the blow hits the hero; null if it misses him.</summary>
    public float? SecondsUntilHit(V_Player hero)
    {
        float seconds = Math.Max(0, HurtsAt - hero.Clock.Now);
        var feet = hero.getFootPos();
        return Ground.Covers(feet) || Ground.Covers(feet + hero.Running * seconds) ? seconds : null;
    }

    /// <summary>Lets the mark pale while the blow would miss the hero.</summary>
    /// <param name="step">How much the mark's strength may change now.</param>
    public void ShadeMark(bool hits, float step)
    {
        const float pale = 0.4f;
        if (Mark?.Effect is not { } mark)
            return;
        float change = Math.Clamp((hits ? 1 : pale) - mark.Tint.A, -step, step);
        mark.Tint = mark.Tint with { A = mark.Tint.A + change };
    }
}

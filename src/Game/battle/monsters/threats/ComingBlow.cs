namespace EmberWilds;

/// <summary>A blow that will strike a piece of ground.</summary>
/// <param name="Mark">What shows the ground. The blow is off when the mark is gone; without a mark, when the monster breaks off its attack.</param>
/// <param name="IsOnItsWay">Whether nothing stops the blow any more.</param>
public readonly record struct ComingBlow(
    V_Monster By,
    StruckGround Ground,
    float HurtsAt,
    Playing? Mark,
    bool IsOnItsWay
)
{
    /// <summary>A blow may land a moment later than expected.</summary>
    private const float LatestBy = 0.04f;

    public bool IsOver =>
        By.Clock.Now > HurtsAt + LatestBy
        || (!IsOnItsWay && (Mark is { } mark ? mark.Effect == null : !By.isAttacking));

    public float SecondsLeft => Math.Max(0, HurtsAt - By.Clock.Now);

    /// <summary>Seconds until the blow hits the hero; null if it misses him.</summary>
    public float? SecondsUntilHit(V_Player hero)
    {
        float seconds = SecondsLeft;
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

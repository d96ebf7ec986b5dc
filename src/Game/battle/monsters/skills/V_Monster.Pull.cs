namespace EmberWilds;

public partial class V_Monster
{
    /// <summary>Begins <see cref="MonsterSkill.Pull"/>, which drags the player to the boss.</summary>
    public void playSkill_126()
    {
        const float pullSeconds = 1,
            ropeHoldsFor = 0.88f; // the share of the effect's time for which the rope holds
        TurnAndAct(CastState);
        Figure.Speed *= SecondsUntilHit / pullSeconds;
        Bursts.Play(Registry.PullShine, getFootPos());
        _warning = World.Effects.Play(
            "pull_line",
            on: Middle,
            target: TargetMiddle?.Position,
            seconds: pullSeconds / ropeHoldsFor,
            important: true
        );
        Audio_Util.Play("skill_126", Object);
        IfAliveAfter(
            pullSeconds,
            () =>
            {
                // The player may have left through a door. The boss then waits far from the map, and must not pull him
                // there
                if (!Registry.IsPlayerDead && !IsHeldOutsideRoom && Registry.HeroObject is { } player)
                    PullIn(player);
            }
        );
    }

    /// <summary>Pulls the player beside the boss, on the side from which he comes.</summary>
    private void PullIn(SceneObject player)
    {
        const float least = 0.42f,
            nearer = 0.12f;
        var (low, high) = Figure.Bounds;
        float beside = Math.Max(least, (high.X - low.X) / 2 + Warnings.HalfBody.X),
            side = PlayersFeet.X < Position.X ? -beside : beside;
        var place = World.Paths.LastWalkable(getFootPos(), getFootPos() + new Vector2(side, -nearer));
        player.Position = World.Paths.Nearest(place); // the boss itself may stand off the walkable ground
    }
}

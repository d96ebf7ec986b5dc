namespace EmberWilds;

/// <summary>A boss of two stages has last words for each. They are said where it falls: what lies behind its gate has its own voices.</summary>
public sealed class StageWords : Component
{
    public Map_Area_Boss_Service arena;

    /// <summary>Zones as large as the arena, which speak when they are shown.</summary>
    public SceneObject first,
        second;

    private bool _hasFought;

    protected override void Update()
    {
        _hasFought |= !arena.isEnd;
        first.Active = arena.boss_step_2 is { IsAlive: true };
        second.Active = _hasFought && arena.exit_ob is { Active: false };
    }
}

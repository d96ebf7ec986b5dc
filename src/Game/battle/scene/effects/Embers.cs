namespace EmberWilds;

/// <summary>Attacks that go on when a fight is over: trails of fire, traps, turrets, pools.</summary>
public static class Embers
{
    /// <summary>Ends all these attacks, but not mines.</summary>
    public static void EndLastingAttacks()
    {
        var copies = UltimatePool.poolManager.pools.Values.SelectMany(static pool => pool.pool);
        foreach (var copy in copies.Where(GlowsOn).ToList())
            UltimatePool.despawn(copy);
    }

    private static bool GlowsOn(SceneObject copy) =>
        copy is { Exists: true, Active: true }
        && (
            copy.Find<bt_Skill_Pao_Tai>() != null
            || (EndsByItself(copy) && copy.FindBelow<boss_skill_one_ball>() != null)
        );

    private static bool EndsByItself(SceneObject copy) =>
        copy.Find<PlayNormalAnim>() != null || copy.Find<playOverDelayDespawn>() != null;
}

namespace EmberWilds;

/// <summary>Attacks that go on when a fight is over: trails of fire, traps, turrets, pools.</summary>
public static class Embers
{
    /// <summary>Ends all lasting attacks when a scene begins. Mines stay, since they don't vanish by themselves.</summary>
    public static void EndLastingAttacks()
    {
        var copies = UltimatePool.poolManager.pools.Values.SelectMany(static pool => pool.pool);
        foreach (var copy in copies.Where(GlowsOn).ToList())
            UltimatePool.despawn(copy);
    }

    /// <summary>
    /// Whether an object from a pool is a turret, or a hit box that would vanish by itself after a while.
    /// </summary>
    private static bool GlowsOn(SceneObject copy) =>
        copy is { Exists: true, Active: true }
        && (
            copy.Find<bt_Skill_Pao_Tai>() != null
            || (EndsByItself(copy) && copy.FindBelow<boss_skill_one_ball>() != null)
        );

    private static bool EndsByItself(SceneObject copy) =>
        copy.Find<PlayNormalAnim>() != null || copy.Find<playOverDelayDespawn>() != null;
}

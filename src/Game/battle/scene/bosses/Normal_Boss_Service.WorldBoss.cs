/*
 * Prepares the fight against the world boss, whose health falls with the hour of the server's day.
 * StartWorldBoss is called by startBossBattle once the monster exists; it sets the health, uses up
 * the player's attempt and starts a clock of two minutes.
 */
namespace EmberWilds;

public partial class Normal_Boss_Service
{
    public SceneObject? start_open;

    /// <summary>The health with which the world boss begins.</summary>
    public static long WorldBossHealth(int hour)
    {
        const float leftAtMidnight = 0.05f,
            fresh = 0.95f;
        // Hour 12 gives -0.5 + 1.05 = 0.55, about 55,000,000 health; hour 23 gives about 0.092.
        // Hours 0 to 2 exceed 0.95 and get the fixed fresh value.
        float share = hour / -24f + 1 + leftAtMidnight;
        return share > fresh ? HealthOfFreshWorldBoss : (long)MathF.Ceiling(share * EndlessHealth);
    }

    private void StartWorldBoss(MonsterObj stats)
    {
        start_open?.Active = true;
        WayAhead.StopLeadingTo(bossStartPoint);
        Registry.Hero.GatherCompany();
        Registry.Hud.showAlertTxt("开始挑战世界首领，生存2分钟可获得紫色配件箱", seconds: 6);
        (stats.maxHp, stats.curHp) = (EndlessHealth, WorldBossHealth(Registry.LastServerTime.Hour));
        // Spent and saved at the start, so breaking off the fight doesn't give the attempt back.
        Registry.Account.WorldBossFightsLeft = 0;
        SaveUtil.saveWorldBossInfo();
        StartClock(seconds: 120);
        CountWorldBossFight();
        Registry.Hud.ShowStatusLine("剩余战斗时长: 2分钟！", hidesAfterSeconds: 8);
        Registry.Hud.showBossHpBar();
        // The maximum stays at EndlessHealth, so at noon the bar starts near 0.55. Without the
        // cast, whole-number division would give 0.
        Registry.Hud.setBossHpProVal((float)stats.curHp / stats.maxHp);
        Object.Parent?.Child("boss_rank_sys")?.Active = false;
        Object.Parent?.Child("npc")?.Active = false;
    }

    private static void CountWorldBossFight()
    {
        Registry.Player.NewServerEvent.CountDeed(EventQuestKind.WorldBossFight);
        Registry.Player.OwnRank.CountDeed(RankRule.WorldBoss);
        Registry.Account.FeatureTasks.CountUse(FeatureKind.WorldBoss);
        MyHttpUtil.updateLog(LogKind.WorldBoss, "挑战世界首领1次");
    }
}

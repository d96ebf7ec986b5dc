using System.Globalization;

namespace EmberWilds;

// How the forest's boss keeps his wounds until he is beaten
public partial class Normal_Boss_Service
{
    private const float SaveEverySeconds = 3;

    /// <summary>The least share of health that is saved. The save rounds anything less to nothing, and the boss would count as beaten.</summary>
    private const float LeastSavedHealth = 0.0001f;

    public float timeTip = SaveEverySeconds;

    public void saveBossHp(bool isDead)
    {
        if (isDead)
            Registry.Account.ForestBossHealth[Registry.ForestDayInFight - 1] = 0;
        else if (vMonster?.Stats is { } stats)
            Registry.Account.ForestBossHealth[Registry.ForestDayInFight - 1] = Math.Max(
                LeastSavedHealth,
                (float)stats.curHp / stats.maxHp
            );
        SaveUtil.SaveForest();
    }

    private void KeepHealthSaved()
    {
        timeTip -= Clock.RealDelta;
        if (timeTip <= 0)
        {
            timeTip = SaveEverySeconds;
            saveBossHp(isDead: false);
        }
        if (Registry.IsPlayerDead && !isSaveDate)
        {
            isSaveDate = true;
            saveBossHp(isDead: false);
        }
    }

    private static void StartForest(MonsterObj stats)
    {
        const int toughness = 5;
        var ofPlayer = GdeRootUtil.getRootData<GDEMonsterRootData>("lv_" + Registry.Player.curLevel)!;
        stats.maxHp = toughness * long.Parse(ofPlayer.hp_forest, CultureInfo.InvariantCulture);
        stats.RenewShield();
        stats.curHp = (long)
            MathF.Ceiling(Registry.Account.ForestBossHealth[Registry.ForestDayInFight - 1] * stats.maxHp);
        stats.SkipPastShields();
        Registry.Hud.showBossHpBar();
        Registry.Hud.setBossHpProVal((float)stats.curHp / stats.maxHp);
    }
}

/*
 * Puts the bosses into the hall. BringBosses spawns one or two of them at their start points, not
 * yet acting, so that the opening talk can come first; BringSecondStage spawns a successor, awake
 * at once, where the first one fell. Both go through Bring, which gives null if no monster came
 * out of the pool. SetStage spawns nothing and only places the template figures themselves.
 */
namespace EmberWilds;

public partial class Map_Area_Boss_Service
{
    private bool HasToDieTwice => bossStartPoint_2 != null || bossPb_step2 != null;

    private void SetStage()
    {
        ArmTrigger(false);
        (bossPb.Active, bossPb.Position) = (true, bossStartPoint.Position);
        // Needs both bossPb_2 and bossStartPoint_2 to be set, though the fields allow null.
        bossPb_2!.Position = bossStartPoint_2!.Position;
    }

    private void BringBosses()
    {
        Registry.IsChapterWonOrBossEntering = true; // nobody fights until the boss has spoken
        M_Way_Arrow_Point.Clear();
        Announce.To(() => Train?.startEvent());
        // A second boss or a second stage asks for two deaths; a lone boss gets 0, not 1.
        Registry.DoubleBossDeathsLeft = HasToDieTwice ? 2 : 0;
        boss = Bring(bossPb, bossStartPoint.Position, boss_key, isAwake: false);
        if (bossStartPoint_2 != null)
            boss_2 = Bring(bossPb_2, bossStartPoint_2.Position, boss_key_2, isAwake: false);
    }

    private V_Monster? Bring(SceneObject? template, Vector2 at, string key, bool isAwake)
    {
        if (UltimatePool.spawn(template)?.Get<V_Monster>() is not { } monster)
            return null;
        monster.Position = at;
        monster.setMonsterObj(MonsterType.BigBoss, Util.MonsterLevelHere(), key, actsAtOnce: isAwake);
        monster.OwnExperience = boss_exp;
        return monster;
    }

    private void BringSecondStage(V_Monster fallen)
    {
        boss_step_2 = Bring(bossPb_step2, fallen.Position, boss_key_step_2, isAwake: true);
        if (boss_step_2 != null)
        {
            World.Effects.Play("break_ash", fallen.getFootPos());
            Audio_Util.Play("oil_dead");
        }
        World.Tweens.Fade(fallen.Figure, toAlpha: 0, seconds: 0.1f);
    }
}

/*
 * Tries the skills of bosses and elites on a target: when they hit, how they look, which marks
 * they leave and how the camera follows. Boss releases one with thinks set to false, so the tests
 * start the attacks themselves. Run and RunUntil then let time pass, and Target.Hits, the shown
 * effects or the camera tell the result. The tests that go through the boss records gather the
 * failures and compare the joined text with an empty one, so a single run names them all.
 */
using System.Numerics;
using Engine;

namespace EmberWilds.Tests;

public sealed class BossSkillTests : MonsterYard
{
    private const string Little = "little_boss_";

    /// <summary>The share of health that a badly hurt boss has left. Some skills come only in this state.</summary>
    private const float BadlyHurt = 0.4f;

    /// <summary>
    /// xUnit creates the class anew for each test, so this runs before each one. It fills the
    /// static Registry fields that have one of these beginnings with the template of the same name
    /// under "hits/", which the skills need to put their objects on the map.
    /// </summary>
    public BossSkillTests()
    {
        string[] beginnings = ["skill_", "posion_", "ice_boom_2"];
        foreach (var field in typeof(Registry).GetFields())
        {
            if (field.FieldType == typeof(SceneObject) && beginnings.Any(field.Name.StartsWith))
                field.SetValue(null, World.Templates.Find("hits/" + field.Name));
        }
    }

    [Fact]
    public void Every_boss_can_finish_each_of_its_attacks_when_it_is_badly_hurt()
    {
        var stuck = new List<string>();
        foreach (var record in GdeRootUtil.GetAllGDEData(typeof(GDEBossRootData))!)
        {
            var boss = Boss(record.Key);
            boss.Stats.curHp = (long)(boss.Stats.maxHp * BadlyHurt);
            // A boss may guard itself only twice, so the third round shows what it does instead
            for (int i = 0; i < 3 * boss.Stats.bossAttackOrderArr.Length; i++)
            {
                // Read before the attack starts, so the message names the entry at which the boss
                // got stuck.
                string entry = boss.PresentAttack();
                boss.attackNow();
                // RunUntil returns false when the time is up. A boss still busy after 12 seconds
                // is noted, and its other attacks are left out.
                if (RunUntil(() => !boss.IsBusy, mostSeconds: 12))
                    continue;
                stuck.Add($"{record.Key} at {entry}, in {boss.Figure.State}");
                break;
            }
            // Clears whatever is on the map, not only the boss, before the next record. The loop
            // runs over a copy, because despawning may change the list.
            foreach (var monster in Registry.Monsters.ToArray())
                UltimatePool.despawn(monster.Object);
        }
        Assert.Equal("", string.Join("; ", stuck));
    }

    [Theory]
    [InlineData("boss1_1")]
    [InlineData("boss2_1")]
    [InlineData("boss4_1")]
    [InlineData("boss7_1")]
    [InlineData("boss8_1")]
    [InlineData("boss9_1")]
    public void The_first_skill_of_a_boss_hits_a_hero_who_stays_but_never_at_once(string record)
    {
        var boss = Boss(record);
        boss.attackNow();
        // Within the first 0.45 seconds nothing may hit, but a target that stays must be hit in
        // the 5 seconds after that.
        Run(0.45f);
        Assert.Equal(0, Target.Hits);
        Assert.True(RunUntil(() => Target.Hits > 0, mostSeconds: 5));
    }

    [Fact]
    public void A_bosss_skill_looks_different_from_its_plain_blow()
    {
        var same = new SortedSet<string>();
        foreach (var record in GdeRootUtil.GetAllGDEData(typeof(GDEBossRootData))!)
        {
            var boss = Boss(record.Key);
            boss.useSkillNow($"skill{MonsterSkill.FireBalls}");
            if (boss.Figure.State != MonsterState.Cast)
                same.Add(boss.Figure.Kind);
            // The set holds kinds of figures, so several records with the same figure are reported
            // once. The boss goes before the next one comes.
            UltimatePool.despawn(boss.Object);
        }
        Assert.Equal("", string.Join(" ", same));
    }

    [Fact]
    public void Two_skills_of_one_boss_look_different()
    {
        var alike = new SortedSet<string>();
        foreach (var record in GdeRootUtil.GetAllGDEData(typeof(GDEBossRootData))!)
        {
            // Maps each look, made of the figure's state and the effects shown, to the entry that
            // first had it.
            var looks = new Dictionary<(string State, string Signs), string>();
            var boss = Boss(record.Key);
            foreach (string _ in boss.Stats.bossAttackOrderArr)
            {
                string entry = boss.PresentAttack();
                if (MonsterSkill.Of(entry) is MonsterSkill.ThreeLightLines or MonsterSkill.FiveLightLines)
                    entry = $"skill{MonsterSkill.LightLine}"; // these skills are several light lines at once, so they may look alike
                boss.attackNow();
                var signs = World.Effects.Shown.Select(effect => effect.Name);
                // Danger marks are left out, so two skills that differ only in their marks count
                // as alike. Sorting the names makes their order irrelevant.
                var look = (
                    boss.Figure.State,
                    string.Join(' ', signs.Where(name => !name.StartsWith("danger_")).Order())
                );
                // A new look is stored and passes. A known one passes only for the same entry:
                // with skills A, B, A the third finds A again, but a B that looks like A is
                // reported.
                if (boss.isAttacking && !looks.TryAdd(look, entry) && looks[look] != entry)
                    alike.Add($"{record.Key}: {entry} as {looks[look]}");
                RunUntil(() => !boss.IsBusy, mostSeconds: 12);
                // Gives the effects time to vanish, since those left over would be counted among
                // the next attack's signs.
                Run(2.5f);
            }
            foreach (var monster in Registry.Monsters.ToArray())
                UltimatePool.despawn(monster.Object);
        }
        Assert.Equal("", string.Join("; ", alike));
    }

    [Theory]
    [InlineData("little_boss_nurse_1")]
    [InlineData("little_boss_fly1_1")]
    public void A_boss_neither_strikes_nor_shoots_while_he_heals(string record)
    {
        var boss = Boss(record);
        boss.Position = new(0.5f, 0);
        boss.useSkillNow($"skill{MonsterSkill.Heal}");
        Run(3);
        Assert.Equal(0, Target.Hits);
    }

    [Fact]
    public void No_boss_hurts_sooner_than_a_player_can_answer()
    {
        const float answerSeconds = 0.55f;
        var hasty = new List<string>();
        foreach (var record in GdeRootUtil.GetAllGDEData(typeof(GDEBossRootData))!)
        {
            var boss = Boss(record.Key);
            boss.Position = new(0.6f, 0);
            boss.attackNow();
            // The target's hits add up from boss to boss, so only an increase counts.
            int before = Target.Hits;
            if (RunUntil(() => Target.Hits > before, answerSeconds))
                hasty.Add(record.Key);
            UltimatePool.despawn(boss.Object);
        }
        Assert.Equal("", string.Join("; ", hasty));
    }

    [Fact]
    public void A_wounded_boss_hits_only_once_when_he_lands()
    {
        var boss = Boss("boss1_1");
        boss.Stats.curHp /= 2;
        boss.attackNow();
        Assert.True(RunUntil(() => !boss.IsBusy, mostSeconds: 3));
        Assert.Equal(1, Target.Hits);
    }

    [Theory]
    [InlineData("boss1_1")]
    [InlineData("boss4_1")]
    public void A_hero_who_walks_up_to_a_boss_that_has_landed_is_not_hurt(string record)
    {
        var boss = Boss(record);
        boss.attackNow();
        Assert.True(RunUntil(() => Target.Hits > 0, mostSeconds: 5));
        // The target is sent away after the first hit and put back at the boss's own place 0.15
        // seconds later.
        Target.Object.Position = new(5, 5);
        Run(0.15f);
        Target.Object.Position = boss.Position;
        // The boss must still be busy here, or the return would come after the attack and prove
        // nothing.
        Assert.True(boss.IsBusy);
        Assert.True(RunUntil(() => !boss.IsBusy, mostSeconds: 3));
        Assert.Equal(1, Target.Hits);
    }

    [Theory]
    [InlineData(0, 1)]
    [InlineData(-0.3f, 0)]
    public void A_bosss_spikes_hit_only_a_hero_whose_feet_are_on_their_mark(float step, int hits)
    {
        Boss("little_boss_di_ci_1").attackNow();
        Assert.True(
            RunUntil(() => World.Effects.Shown.Any(mark => mark.Name == "danger_round"), mostSeconds: 3)
        );
        // The step is taken only when the mark is on the ground. A target that stays is hit once,
        // and one that moves 0.3 down is missed.
        Target.Object.Position += new Vector2(0, step);
        Run(1.5f);
        Assert.Equal(hits, Target.Hits);
    }

    [Theory]
    [InlineData("little_boss_nurse_1", BadlyHurt + 0.2f)]
    [InlineData("little_boss_flower_1", 1f)]
    [InlineData("lin_di_boss_1", BadlyHurt)] // a player wounds this boss and the next six over several days, so they never heal
    [InlineData("lin_di_boss_2", BadlyHurt)]
    [InlineData("lin_di_boss_3", BadlyHurt)]
    [InlineData("lin_di_boss_4", BadlyHurt)]
    [InlineData("lin_di_boss_5", BadlyHurt)]
    [InlineData("lin_di_boss_6", BadlyHurt)]
    [InlineData("lin_di_boss_7", BadlyHurt)]
    public void Some_bosses_heal_once_they_are_badly_hurt_but_no_guardian_of_the_forest(
        string record,
        float share
    )
    {
        var boss = Boss(record);
        boss.Stats.curHp = (long)(boss.Stats.maxHp * BadlyHurt);
        // One round through the attack order gives each entry a turn, a healing one included. The
        // nurse must then stand at 0.6 of her health and the flower at 1, while the guardians stay
        // at 0.4.
        for (int i = 0; i < boss.Stats.bossAttackOrderArr.Length; i++)
        {
            boss.attackNow();
            RunUntil(() => !boss.IsBusy, mostSeconds: 12);
        }
        Assert.Equal(share, (float)boss.Stats.curHp / boss.Stats.maxHp, 0.01f);
    }

    [Fact]
    public void The_camera_leans_towards_a_big_boss_as_long_as_he_is_there()
    {
        var boss = Boss("boss1_1");
        Run(3);
        Assert.InRange(World.Camera.Offset.X, 0.3f, BossPresence.MostLean);
        boss.RemoveFromMap(leavesPool: true);
        Run(0.1f);
        // A tenth of a second after the boss is gone, the camera must be back at its usual place.
        Assert.Equal(0, World.Camera.Offset.Length(), 0.001);
    }

    [Fact]
    public void The_head_of_a_boss_above_the_hero_is_soon_seen_below_the_health_bar()
    {
        const float healthBar = 0.35f,
            soon = 1;
        var boss = Boss("boss9_1");
        boss.Position = new(0, 1.2f);
        Run(soon);
        // The height of the screen's upper edge, from which the health bar's 0.35 is taken off for
        // the head.
        float top = World.Camera.Offset.Y + World.Camera.HalfHeight;
        Assert.InRange(boss.Figure.Bounds.High.Y, 0, top - healthBar);
    }

    [Theory]
    [InlineData(0.6f, true)]
    [InlineData(0.1f, false)]
    public void A_boss_can_be_aimed_at_when_half_of_him_is_on_the_screen(float shareOnScreen, bool isInSight)
    {
        var boss = Boss("boss9_1");
        var (low, high) = boss.Figure.Bounds;
        float top = World.Camera.Position.Y + World.Camera.HalfHeight;
        // Lifts the boss until just the given share of him is below the screen's upper edge. With
        // bounds from 0 to 2, the edge at 3 and a share of 0.6 he moves up by 1.8, so 1.2 of his 2
        // stay visible.
        boss.Position += new Vector2(0, top - low.Y - (high.Y - low.Y) * shareOnScreen);
        Assert.Equal(isInSight, boss.IsHalfOnScreen);
    }

    [Fact]
    public void The_camera_moves_up_for_the_head_of_a_tall_elite_unless_another_elite_is_below()
    {
        const float settled = 3;
        var above = new Vector2(0, 0.7f * World.Camera.HalfHeight);
        Boss("little_boss_bigmen_1").Position = above;
        Run(settled);
        Assert.InRange(World.Camera.Offset.Y, 0.3f, 1.3f);
        var second = Boss("little_boss_nurse_1");
        second.Position = above;
        Run(settled);
        Assert.InRange(World.Camera.Offset.Y, 0.3f, 1.3f);
        // With one elite above and one equally far below, the camera must not favour either and
        // goes back to the middle.
        second.Position = -above;
        Run(settled);
        Assert.Equal(0, World.Camera.Offset.Length(), 0.01);
    }

    [Fact]
    public void A_barrier_at_the_heros_feet_never_stops_a_boss()
    {
        var boss = Boss("boss9_1");
        var barrier = World.Scenes.Make("barrier");
        // The barrier stands between the boss and the target, so he can only get past the target
        // by running through it.
        barrier.Position = boss.Position - new Vector2(0.3f, 0);
        barrier.Add(new Collider { Size = new(0.2f, 1) });
        barrier.Add<PathObstacle>();
        boss.playSkill_15();
        Assert.True(RunUntil(() => boss.Position.X < Target.Position.X, mostSeconds: 4));
    }

    [Fact]
    public void No_boss_runs_through_the_wall_at_which_he_stands()
    {
        const float untilItHasRun = 3;
        var boss = Boss("boss9_1");
        boss.Position = new(0, 2 - EndOfGround);
        // The target stands 0.05 beyond the lower end of the ground and the boss 2 above that end,
        // so his run leads straight at the wall. He must cover at least 0.5 but may not cross the
        // end.
        Target.Position = new(0, -EndOfGround - 0.05f);
        boss.playSkill_15();
        Run(untilItHasRun);
        Assert.InRange(boss.Position.Y, -EndOfGround, 1.5f - EndOfGround);
    }

    [Fact]
    public void The_marks_on_the_ground_disappear_if_an_elite_dies_before_his_skill()
    {
        var nurse = Boss("little_boss_nurse_1");
        nurse.playBossSkill_lineBall(MonsterSkill.Bites);
        Run(0.1f);
        // Makes sure that there was a mark; otherwise its absence after the death would say
        // nothing.
        Assert.Contains(World.Effects.Shown, IsMark);
        nurse.deadNow();
        Run(0.1f);
        Assert.DoesNotContain(World.Effects.Shown, IsMark);

        static bool IsMark(Effect effect) => effect.Name == "danger_round";
    }

    /// <summary>
    /// Finds the template for a record and releases it 2 to the right. The kind is the record
    /// without its last part: "boss1_1" gives "boss1", "little_boss_nurse_1" gives
    /// "little_boss/nurse_little_boss" and "boss_3_1" gives "boss3_1". The record is passed on as
    /// well, since one template can serve several records.
    /// </summary>
    private V_Monster Boss(string record)
    {
        string kind = record[..record.LastIndexOf('_')];
        string template = kind switch
        {
            _ when kind.StartsWith(Little, StringComparison.Ordinal) =>
                $"little_boss/{kind[Little.Length..]}_little_boss",
            "boss_3" => "boss3" + record[kind.Length..],
            "lin_di_boss" => record,
            "boss11_1" => "boss11_step2",
            _ => kind,
        };
        return Release(template, new Vector2(2, 0), thinks: false, record);
    }
}

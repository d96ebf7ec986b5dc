/*
 * Checks what a hit or a status does to a monster, from damage, stagger, guard and shield to
 * splitting, death and the return from the pool. Most tests release one monster at Aside, often
 * with thinks: false so that it doesn't act by itself, then hurt it, let time run and compare its
 * health, place or pictures. Deal, Cover and Slay bring the damage, and Lost reads it back. Time
 * passes only in Run and RunUntil, so whatever stands between two of these calls happens at one
 * moment.
 */
using System.Numerics;
using Engine;

namespace EmberWilds.Tests;

public sealed class MonsterHurtTests : MonsterYard
{
    private const int SpecialQuest = MapId.FirstSpecialQuest + 4;

    private static readonly Vector2 Aside = new(3, 0);

    /// <summary>
    /// The loss is measured from full health. A test that sets curHp by itself has to set maxHp as
    /// well, or the difference would count as damage.
    /// </summary>
    private static long Lost(V_Monster monster) => monster.Stats.maxHp - monster.Stats.curHp;

    [Fact]
    public void A_flower_that_is_hit_while_it_grows_still_wakes()
    {
        var flower = Release("flower", new(2, 0), thinks: false);
        flower.anim.Play(MonsterState.Enter, from: 0);
        Run(0.3f);
        // The hit falls 0.3 seconds into the growth. The test never tells the flower to attack, so
        // an attack shows that it woke in spite of the hit.
        Deal(flower, 1, staggers: true);
        Assert.True(RunUntil(() => flower.isAttacking, mostSeconds: 4));
    }

    [Fact]
    public void A_hit_interrupts_a_monsters_blow_and_knocks_the_monster_back()
    {
        // The monster stands between the player and the end of the ground, only 0.1 from the end,
        // so the knock drives it towards the edge.
        World.Camera.Position = Target.Position = new(EndOfGround - 0.6f, 0);
        var monster = Release("normal", new(EndOfGround - 0.1f, 0));
        Assert.True(RunUntil(() => monster.isAttacking, mostSeconds: 2));

        Deal(monster, 1, staggers: true);
        const float staggerSeconds = 0.41f;
        // It still staggers after 0.38 seconds and no longer does after 0.58, which encloses the
        // 0.41 of the stagger.
        Run(staggerSeconds - 0.03f);
        Assert.True(monster.IsStaggering);
        Run(0.2f);

        Assert.Equal((false, 0), (monster.IsStaggering, Target.Hits));
        // It started 0.1 from the end, so it has to have moved by at least 0.02, yet not beyond
        // the ground. The blow that was interrupted must not have landed, but a later one must.
        Assert.InRange(monster.Position.X, EndOfGround - 0.08f, EndOfGround);
        Assert.True(RunUntil(() => Target.Hits == 1, mostSeconds: 3));
    }

    [Fact]
    public void Even_a_monster_that_was_just_knocked_back_is_parked_while_the_player_is_in_a_house()
    {
        var monster = Release("normal", Aside, thinks: false);
        Deal(monster, 1, staggers: true);
        // The monster is parked right after the hit, with no time in between, so the knock is
        // still to come. It must not push the monster out of its parking place.
        RoomMonsters.ParkOuter();
        var parking = monster.Position;
        Run(0.5f);
        Assert.Equal(parking, monster.Position);
    }

    [Fact]
    public void Of_two_hits_in_one_time_step_the_second_lands_in_the_next()
    {
        var monster = Release("fat", Aside, thinks: false);
        // No time runs between the two hits, so they fall in the same step. A loss of 7 shows that
        // both the 3 and the 4 counted.
        Cover(monster, amount: 3);
        Cover(monster, amount: 4);
        Run(0.2f);
        Assert.Equal(7, Lost(monster));
    }

    [Theory]
    [InlineData(PlainSkill, 7)]
    [InlineData(AllyBox.Mine, 0)]
    [InlineData(AllyBox.Chill, 0)]
    [InlineData(AllyBox.QuarterOfHealth, 2)]
    public void The_damage_of_a_hit_depends_on_the_skill_that_deals_it(int id, long lost)
    {
        var monster = Release("fat", Aside, thinks: false);
        // With a health of 10, a quarter is 2.5, and 2 points are lost. The amount of 7 counts
        // only for the plain skill: AllyBox.QuarterOfHealth goes by the monster's health, and the
        // other two take nothing.
        monster.Stats.curHp = monster.Stats.maxHp = 10;

        Cover(monster, amount: 7, id);
        Run(0.1f);

        Assert.Equal(lost, Lost(monster));
    }

    [Fact]
    public void A_frozen_monster_stays_frozen_through_a_stagger_and_walks_on_when_it_thaws()
    {
        var monster = Release("normal", Aside);
        Run(1);
        monster.Afflict(BuffKey.Freeze, seconds: 2);
        Deal(monster, 1, staggers: true);
        // After 0.6 seconds the stagger is over but the freeze of 2 seconds isn't. The place is
        // noted here and compared at 1.6 seconds, when the monster still has to stand there.
        Run(0.6f);
        var place = monster.Position;

        Run(1);
        Assert.Equal((place, 0f, true), (monster.Position, monster.Figure.Speed, monster.freezeEffect.Active));

        Assert.True(RunUntil(() => Target.Hits > 0, mostSeconds: 8));
        Assert.False(monster.freezeEffect.Active);
    }

    [Fact]
    public void The_next_monster_from_the_pool_has_no_status_of_the_last()
    {
        var monster = Release("normal", Aside);
        foreach (
            string key in (string[])[BuffKey.Freeze, BuffKey.Stun, BuffKey.AttackDown, BuffKey.MonsterBleeding]
        )
            monster.Afflict(key, seconds: 30);
        SceneObject[] pictures =
        [
            monster.freezeEffect,
            monster.dizzyEffect,
            monster.lowAtkEffect,
            monster.bleedEffect,
        ];
        Assert.All(pictures, picture => Assert.True(picture.Active));

        // The statuses last 30 seconds and no time runs in this test, so only clearBuff can have
        // ended them.
        monster.clearBuff();
        Assert.All(pictures, picture => Assert.False(picture.Active));
        Assert.False(monster.IsFrozenOrDizzy || monster.gb_is_low_atk_ing);
    }

    [Fact]
    public void Bleeding_takes_at_least_one_point_of_health_a_tick_and_none_while_the_game_is_paused()
    {
        var monster = Release("fat", Aside, thinks: false);
        monster.Afflict(BuffKey.MonsterBleeding, seconds: 100, blow: 0.1f);
        float tick = monster.Stats.buffList[0].Record.cast_skip;

        World.Clock.Scale = 0;
        Run(10);
        World.Clock.Scale = 1;
        // Three and a half ticks leave half a tick of room on either side, so exactly three fall
        // due. The blow of 0.1 still costs a whole point each time, which makes 3. The ten seconds
        // at scale 0 must add nothing.
        Run(tick * 3.5f);

        Assert.Equal(3, Lost(monster));
    }

    [Fact]
    public void A_guard_stops_all_damage_for_three_seconds_and_comes_twice_in_a_life()
    {
        const float guardSeconds = 3;
        var crab = Release("crab", Aside, thinks: false);
        for (int guard = 0; guard < 2; guard++)
        {
            Assert.True(crab.checkDefNow(isOwnSkill: true));
            // The hit comes 2.5 seconds into the guard, near its end. The next guard is asked for
            // only when the monster is no longer busy, and the third request has to be refused.
            Run(guardSeconds - 0.5f);
            Deal(crab, 5, staggers: true);
            Assert.True(RunUntil(() => !crab.IsBusy, mostSeconds: 2));
        }

        Assert.False(crab.checkDefNow(isOwnSkill: true));
        Assert.Equal(0, Lost(crab));
    }

    [Fact]
    public void A_shield_stops_skills_and_breaks_under_blows()
    {
        var stats = Registry.Follower = new FollowerFightObj(FollowerFight_All_Pb.Farmer);
        stats.HitRate = 10;
        var monster = Release("fat", Aside, thinks: false);
        (monster.IsShieldUp, monster.Stats.ShieldLeft, monster.Stats.FullShield) = (true, 10_000, 10_000);

        // Damage of a fixed amount, as some skills deal it, doesn't count as a blow, so it leaves the shield alone
        Deal(monster, 50);
        Assert.Equal(10_000, monster.Stats.ShieldLeft);

        var byFollower = new boss_skill_one_ball { Caster = FighterId.Follower };
        void Strike() =>
            monster.hurtNow(
                Target.Object,
                knownDamage: null,
                withoutStagger: false,
                bullet: null,
                showsNumberOnGuard: false,
                byFollower
            );
        // With knownDamage null, the damage isn't fixed beforehand, so this counts as a blow by
        // the follower. The first one only wears the shield down. The second, with a far higher
        // rate, breaks it, and what is left over must not reach the monster's health.
        Strike();
        Assert.True(monster.IsShieldUp && monster.Stats.ShieldLeft < 10_000);
        stats.curAtkBlockDamageUpRate = 1000;
        Strike();
        Assert.Equal((false, 0), (monster.IsShieldUp, Lost(monster)));
    }

    [Fact]
    public void A_splitter_outlives_a_deadly_hit_and_splits_at_once()
    {
        var monster = Release("yi_xing2", Aside, thinks: false);
        monster.Stats.curHp = 5;
        Deal(monster, 50);
        Assert.Equal(5 - 1, monster.Stats.curHp); // the monster can still split, so a deadly hit takes only one point of its health

        // The split shows as a second monster in the registry. After it the hurt box has to be on
        // again, and the same deadly hit now kills, because the split is used up.
        Assert.True(RunUntil(() => Registry.Monsters.Count == 2, mostSeconds: 3));
        Assert.True(monster.hurtBox.Enabled);

        Deal(monster, 50);
        Assert.True(monster.isDead);
    }

    [Fact]
    public void A_frozen_splitter_dies_of_a_deadly_hit()
    {
        var monster = Release("yi_xing2", Aside, thinks: false);
        // The freeze is the only difference from the test above: a frozen monster can't split, so
        // nothing holds off its death.
        monster.Afflict(BuffKey.Freeze);
        monster.Stats.curHp = 5;
        Deal(monster, 50);
        Assert.True(monster.isDead);
    }

    [Fact]
    public void A_monster_from_the_pool_keeps_nothing_of_its_earlier_life()
    {
        var monster = Release("normal", Aside);
        monster.Afflict(BuffKey.Stun);
        Slay(monster);
        // The monster can be handed out again only after it is switched off. Assert.Same makes
        // sure that the second life is in the same object, without which the checks below would
        // prove nothing.
        Assert.True(RunUntil(() => !monster.IsSwitchedOn, mostSeconds: 6));

        Assert.Same(monster, Release("normal", Aside));

        Assert.Equal(
            (1f, "live_idx", false),
            (monster.Figure.Tint.A, monster.Figure.Layer, monster.dizzyEffect.Active)
        );
        // A hit on the player shows that the monster acts again. The loss of exactly 3 shows that
        // it can be hurt again and began with full health.
        Assert.True(RunUntil(() => Target.Hits > 0, mostSeconds: 6));
        Cover(monster, amount: 3);
        Run(0.1f);
        Assert.Equal(3, Lost(monster));
    }

    [Fact]
    public void Monsters_from_a_corpse_can_attack_but_bring_no_experience()
    {
        Slay(Release("white_bug", Aside, thinks: false));
        Assert.True(RunUntil(() => Target.Hits > 0, mostSeconds: 6));
        var young = Registry.Monsters.FindAll(m => !m.isDead);
        // The experience is noted after the first kill and before the young are slain. It has to
        // differ from level 1 with 0 points, or a game that pays nothing at all would pass too.
        var earned = (Game.Player.curLevel, Game.Player.TotalExperience);

        young.ForEach(Slay);

        Assert.Equal(3, young.Count);
        Assert.NotEqual((1, 0), earned);
        Assert.Equal(earned, (Game.Player.curLevel, Game.Player.TotalExperience));
        Assert.Equal(1, Registry.TotalKills);
    }

    [Fact]
    public void Two_bosses_that_come_together_count_as_one_when_the_second_dies()
    {
        // Each death takes one from this counter, and the kill counts only when it reaches 0. So
        // the first boss leaves the total at 0 and the second raises it to 1.
        Registry.DoubleBossDeathsLeft = 2;

        Slay(Release("boss3_1", Aside, thinks: false, bossKey: "boss_3_1"));
        Assert.Equal(0, Registry.TotalBossKills);
        Slay(Release("boss3_2", Aside, thinks: false, bossKey: "boss_3_2"));

        Assert.Equal((1, 0), (Registry.TotalBossKills, Registry.DoubleBossDeathsLeft));
    }

    [Theory]
    [InlineData(-0.4f)]
    [InlineData(0)]
    public void A_boss_fades_only_while_the_player_stands_behind_it_or_under_it(float bossY)
    {
        var boss = Release("boss2", new(0, bossY), thinks: false, bossKey: "boss2_1");
        Run(0.5f);
        Assert.Equal(BossPresence.CoveringAlpha, boss.Figure.Tint.A, 0.01f);

        // Now the player stands lower than the boss in both cases, and so in front of it, and the
        // boss has to be opaque again.
        Target.Position = new(0, -0.8f);
        Run(0.5f);
        Assert.Equal(1, boss.Figure.Tint.A);
    }

    [Theory]
    [InlineData("rpg_monster_shoot")]
    [InlineData("kuang_blue_for_spawn")]
    [InlineData("ruan_ni_guai_4")]
    public void The_corpses_of_some_monsters_explode_and_hurt_whoever_stands_near(string kind)
    {
        Slay(Release(kind, new(0.1f, 0), thinks: false));

        // The explosion comes some time after the death, so nobody may be hurt yet at this moment.
        Assert.Equal(0, Target.Hits);
        Assert.True(RunUntil(() => Target.Hits > 0, mostSeconds: 1.5f));
    }

    /// <summary>
    /// A positive wish wins over map and player, as 12 does. With 0, a special quest takes the
    /// player's level and another map the area's. The result stays between 1 and
    /// Consts.TopMonsterLevel, as -40 and 9000 show.
    /// </summary>
    [Theory]
    // The wanted level and the map → the monster's level. The player has level 30, and the area level 28.
    [InlineData(0, SpecialQuest, 30)]
    [InlineData(0, MapId.MinePit, 28)]
    [InlineData(-40, MapId.MinePit, 1)]
    [InlineData(12, SpecialQuest, 12)]
    [InlineData(9000, MapId.MinePit, Consts.TopMonsterLevel)]
    public void A_monsters_level_comes_from_the_spawner_the_area_or_the_player(
        int asked,
        int map,
        int level
    ) => Assert.Equal(level, MonsterChoices.Level(asked, map, playerLevel: 30, () => -2));
}

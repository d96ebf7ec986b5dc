/*
 * Checks what hurts the hero, how much, how often, and what protects him. Tests release monsters
 * or place hit boxes and statuses on the hero, let time pass with Play and compare the health that
 * LostBy or Hit reports. Much of it is about limits: repeated hits within a short time must count
 * once or a few times, and count again when the time is over. For these the lengths of the Play
 * calls are part of the test, so changing one can make it pass or fail for the wrong reason.
 */
using Engine;

namespace EmberWilds.Tests;

public sealed class HeroHurtTests : SkillYard
{
    [Theory]
    [InlineData("normal", 0.6f)]
    [InlineData("police", 2f)]
    public void Blows_and_bullets_reach_the_hero(string kind, float distance)
    {
        Release(kind, new(distance, 0), level: 1);
        Assert.True(LostBy(() => Play(8)) > 0);
    }

    [Fact]
    public void The_hero_flinches_under_a_hit_and_stands_again()
    {
        Assert.True(Hit(5) > 0);
        // Only the end of the state's name is compared, so whatever stands before it doesn't
        // matter.
        Assert.EndsWith("hurt", Hero.Figure.State);
        Play(0.4f);
        Assert.EndsWith("idle", Hero.Figure.State);
    }

    [Fact]
    public void A_blow_pushes_the_hero_away_from_its_striker()
    {
        Release("normal", new(0.6f, 0), level: 1);
        // The striker stands to the right, so the push goes to negative X. It must then fade to
        // exactly zero.
        Assert.True(RunUntil(() => Hero.Figure.DrawnAside.X < -0.02f, mostSeconds: 5));
        Assert.True(RunUntil(() => Hero.Figure.DrawnAside == default, mostSeconds: 1));
    }

    [Theory]
    [InlineData(3)]
    [InlineData(-3)]
    public void A_hero_whom_a_boss_pulls_in_ends_up_in_front_of_the_boss(float side)
    {
        Registry.PullShine = World.Templates.Find("hits/skill_126_shine_pb");
        var boss = Release(
            "little_boss/qiu_fan_little_boss",
            new(side, 0),
            thinks: false,
            "little_boss_qiu_fan_1"
        );
        // The boss doesn't think for itself, so this order is the only thing that can move the
        // hero.
        boss.useSkillNow($"skill{MonsterSkill.Pull}");
        Play(1.2f);
        var place = Hero.getFootPos() - boss.getFootPos();
        // The sign makes both rows alike: the hero must stay on the side he was pulled from, 0.3
        // to 0.6 from the boss.
        Assert.InRange(place.X * -MathF.Sign(side), 0.3f, 0.6f);
        // In front means a little lower than the boss's feet.
        Assert.True(place.Y < 0);
    }

    /// <summary>Some elites stand where the hero can't walk.</summary>
    [Fact]
    public void A_monster_beyond_the_edge_of_the_ground_pulls_the_hero_no_further_than_the_edge()
    {
        Registry.PullShine = World.Templates.Find("hits/skill_126_shine_pb");
        // The boss stands one unit past the edge. Being pulled to 0.3 to 0.6 from it, as on open
        // ground, would leave the hero outside.
        var boss = Release(
            "little_boss/qiu_fan_little_boss",
            new(EndOfGround + 1, 0),
            thinks: false,
            "little_boss_qiu_fan_1"
        );
        boss.useSkillNow($"skill{MonsterSkill.Pull}");
        Play(1.2f);
        // The lower bound shows that he was pulled at all, the upper one that the edge stopped
        // him.
        Assert.InRange(Hero.Position.X, 5, EndOfGround);
    }

    [Fact]
    public void No_monster_hurts_the_hero_while_a_talk_holds_him()
    {
        Release("normal", new(0.6f, 0), level: 1);
        Registry.InControl = Guide.Scene;
        // Covers both ways to be hurt: by the monster's own blows and by a hit dealt directly.
        Assert.Equal(0, LostBy(() => Play(8)) + Hit(5));
        Registry.InControl = Guide.Player;
        // The same monster does hurt him once the player is in control again, so the zero above
        // wasn't due to its distance or to bad luck.
        Assert.True(LostBy(() => Play(8)) > 0);
    }

    [Theory]
    [InlineData("skill_122_pb", 2)]
    [InlineData("posion_floor_pb", 3)]
    public void Of_many_hazards_under_the_heros_feet_only_a_few_hurt_him(string kind, int most)
    {
        // Fractions are cut off, so 10.5 points become 10
        string share = FormattableString.Invariant($"{10.5f / Player.maxHp}");
        int lost = (int)LostBy(() =>
        {
            for (int i = 0; i < 6; i++)
            {
                var thing = World.Templates.Make("hits/" + kind)!;
                var box = thing.Get<boss_skill_one_ball>();
                // Plain damage and share of health both come to 10 points, so whichever of them a
                // hazard goes by, the loss divided by 10 is the number of hits.
                box.Damage = new DamageObj(HitKind.Plain, damage: 10);
                box.ShareOfPlayersHealth = share;
                thing.Position = Hero.getFootPos();
                Play(0.1f);
            }
            Play(1);
        });
        Assert.Equal(10 * most, lost);
    }

    [Theory]
    [InlineData("skill_5_ball_pb")]
    [InlineData("skill_109_pb")] // several of these bites can hit at once, but none together with a ball
    [InlineData("skill_118_boom")] // these hit the hero's feet and not his body
    [InlineData("skill_5_ball_pb", 3)]
    public void Only_one_piece_of_a_bosss_attack_hits_the_hero_unless_the_damage_is_spread_over_several(
        string piece,
        int spread = 1
    )
    {
        // Drops balls on the hero's middle 0.06 seconds apart and returns the health lost. The
        // first is always skill_5_ball_pb and the others are the piece under test, so a mixed
        // attack is tried as well.
        long LostToBalls(int balls) =>
            LostBy(() =>
            {
                for (int i = 0; i < balls; i++)
                {
                    var ball = World.Templates.Make("hits/" + (i == 0 ? "skill_5_ball_pb" : piece))!;
                    ball.Get<boss_skill_one_ball>().Damage = new(HitKind.Plain, damage: 10)
                    {
                        piecesAtOnce = spread,
                    };
                    ball.Position = Hero.Middle.Position;
                    Play(0.06f);
                }
            });
        // Four balls of 10 cost 10 in all, or 30 when the damage is spread over three pieces.
        Assert.Equal(10 * spread, LostToBalls(4));
        // After this pause the hero can be hit again, so the limit holds per attack and not for
        // the whole fight.
        Play(0.5f);
        Assert.Equal(10, LostToBalls(1));
    }

    [Fact]
    public void Two_bosses_who_strike_at_once_both_hit_the_hero()
    {
        // With a third of his health per blow the hero survives both, so the loss isn't cut short
        // by his death.
        long blow = Player.maxHp / 3;
        long lost = LostBy(() =>
        {
            for (int i = 0; i < 2; i++)
            {
                var boss = Release(
                    "little_boss/peopleA_little_boss",
                    new(0.6f, 0),
                    thinks: false,
                    "little_boss_peopleA_1",
                    level: 1
                );
                boss.attackNow();
                // The damage object exists only once the attack has begun. Overwriting it makes
                // the sum exact, whatever the monster's own strength.
                boss.AttackDamage!.damage = blow;
                Play(0.2f);
            }
            Play(2);
        });
        Assert.Equal(2 * blow, lost);
    }

    /// <summary>
    /// Both maps play the same scene; only the map decides whether the shot that outlives its
    /// shooter still counts.
    /// </summary>
    [Theory]
    [InlineData(MapId.FirstChapter, true)]
    [InlineData(MapId.CoreBattle, false)]
    public void A_shot_of_the_last_enemy_still_flies_but_cannot_hurt_the_hero_in_a_won_mode(
        int map,
        bool hurts
    )
    {
        Player.setCurMapId(map);
        var shooter = Release("police", new(3, 0), level: 1);
        // Waits in small steps, for 10 seconds at most, so that the shooter dies while its bullet
        // is still in the air.
        for (int i = 0; i < 500 && Flying<V_Monster_Bullet>().Count == 0; i++)
            Play(0.02f);
        Slay(shooter);
        Assert.NotEmpty(Flying<V_Monster_Bullet>());
        Assert.Equal(hurts, LostBy(() => Play(2)) > 0);
    }

    /// <summary>
    /// Full health is 1000, so hunger's 10 is one hundredth of it. The 400 that a realm with a
    /// share of 0.25 lets through stand for 1600 before the cut, more than full health.
    /// </summary>
    [Theory]
    [InlineData(HurtType.HungerOrThirst, 1000, Difficulty.Normal, null, 10)]
    [InlineData(HurtType.CogOrBomb, 1000, Difficulty.Nightmare, null, 200)]
    [InlineData(HurtType.CogOrBomb, 199, Difficulty.Peak, null, 100)] // a quarter of the health, but only a tenth while the hero has less than a fifth
    // The realm lets only a quarter of the damage through
    [InlineData(HurtType.RunOver, 1000, Difficulty.Normal, 0.25f, 400)]
    [InlineData(HurtType.Crush, 1000, Difficulty.Normal, null, 480)]
    public void Hazards_take_a_share_of_full_health(
        int type,
        long health,
        int difficulty,
        float? shareLeftByRealm,
        long amount
    ) =>
        Assert.Equal(
            amount,
            Hazards.LossBy(type, health, maxHp: 1000, difficulty, shareLeftByRealm)!.Value.Amount
        );

    [Fact]
    public void A_hit_uses_up_a_block_charge_before_the_shield_and_poison_fog_ignores_both()
    {
        Hero.openSkillBlockEffect(shareOfHealth: 0.1f);
        Body.openBlockEffect(blocks: 1);
        // The damage passed in is 0, so the loss comes from the kind of hit alone. The fog goes
        // first: had it used up the block or worn the shield, the checks below would fail.
        Assert.True(Hit(0, HurtType.PoisonFog) > 0);

        Assert.Equal(0, Hit(5));
        // The block took the whole hit, and the shield hasn't lost a point.
        Assert.Equal((0, Hero.FullSkillShield), (Body.BlocksLeft, Hero.SkillShieldLeft));
        // The shield also stops the whole blow that breaks it
        Assert.Equal(0, Hit(Player.maxHp));
        Assert.False(Hero.SkillShieldEffect.Active);
        // With block and shield both gone, the full damage gets through.
        Assert.Equal(5, Hit(5));
    }

    [Theory]
    [InlineData(MonsterBox.Gust, 0.02f)]
    [InlineData(MonsterBox.GrowingTrap, 0.025f)]
    public void Each_trap_hurts_the_heros_feet_once(int id, float share)
    {
        var trap = World.Scenes.Make("trap");
        trap.Add(new Collider { Layer = "floor_hazard" });
        // No damage is given to the box: the id alone decides the share of full health.
        trap.Add(new boss_skill_one_ball { bs_skill_id = id });
        // The trap lies there for a whole second but takes its share once, with fractions cut off.
        Assert.Equal((long)(share * Player.maxHp), LostBy(() => Play(1)));
    }

    [Theory]
    [InlineData(MonsterBox.CogOrBomb)]
    [InlineData(MonsterBox.Laser)]
    [InlineData(MonsterBox.Vehicle)]
    public void A_hero_who_dashes_through_a_row_of_traps_is_hurt_by_one(int id)
    {
        // Puts one more trap in the hero's way and returns what he loses in the given time.
        // Earlier traps stay where they are.
        long LostToNext(float seconds)
        {
            var gate = World.Scenes.Make("gate");
            gate.Add(new Collider { Layer = "floor_hazard" });
            gate.Add(new boss_skill_one_ball { bs_skill_id = id });
            return LostBy(() => Play(seconds));
        }

        // The first hit protects him for half a second. The second trap is there for 0.4 of it and
        // does nothing; by the third, 0.15 + 0.4 = 0.55 seconds have gone by and he can be hurt
        // again.
        const float rowSeconds = 0.5f;
        Assert.True(LostToNext(seconds: 0.15f) > 0);
        Assert.Equal(0, LostToNext(seconds: rowSeconds - 0.1f));
        Assert.True(LostToNext(seconds: 0.15f) > 0);
    }

    [Fact]
    public void At_the_rim_of_a_blast_the_hero_is_hurt_once()
    {
        var blast = World.Scenes.Make("blast");
        blast.Tag = V_Player_Follower_Normal.MonsterSkillTag;
        blast.Add(
            new Collider
            {
                Layer = "monster_attack",
                Shape = ColliderShape.Circle,
                Radius = 1,
            }
        );
        blast.Add(
            new boss_skill_one_ball
            {
                bs_skill_id = MonsterBox.Whirl,
                Damage = new DamageObj(HitKind.Plain, damage: 10),
            }
        );
        long lost = LostBy(() =>
        {
            // Switching the blast off and on makes the hero enter it anew each time, like someone
            // who stands right at its rim. Five entries within 0.4 seconds must cost the damage of
            // one.
            for (int i = 0; i < 5; i++)
            {
                Play(0.04f);
                blast.Active = false;
                Play(0.04f);
                blast.Active = true;
            }
        });
        Assert.Equal(10, lost);
    }

    [Fact]
    public void A_talent_saves_the_hero_from_death_once()
    {
        // A rate of 1 makes the rescue certain, so the test doesn't hang on chance.
        Player.Talents.noDeadRate = 1;
        Hit(Player.maxHp);
        Assert.True(Body.HasCheatedDeath && Player.Health > 0);
        // The rescue is used up, so the same blow now kills him in spite of the rate.
        Hit(Player.maxHp);
        Assert.Equal(0, Player.Health);
    }

    [Fact]
    public void A_revived_hero_has_lost_every_status_and_its_picture()
    {
        // Goes through the fields of BuffKey, so a status added there later is tested too. Each
        // public field must hold a string.
        foreach (var key in typeof(BuffKey).GetFields())
            Body.addBuff(new BuffObj((string)key.GetValue(null)!, seconds: 30), alwaysLands: true);
        var pictures = Hero.Object.Child("statuses")!.Children;
        // Makes sure that there is something to clear; otherwise the checks after the reset would
        // pass on a hero without any status.
        Assert.True(pictures.Count(picture => picture.Active) > 5);

        Body.reset();
        // Two seconds are far less than the 30 of each status, so only the reset can have ended
        // them.
        Play(2);
        Assert.DoesNotContain(pictures, picture => picture.Active);
        Assert.False(Registry.IsFrozen || Registry.IsStunned || Registry.IsInWeb);
        Assert.False(Registry.IsSlowed || Body.IsCursed);
    }

    [Fact]
    public void Poison_hurts_again_and_again_but_not_in_a_pause_and_can_be_cleansed()
    {
        // Thirty seconds outlast the whole test, so the poison can't simply run out before it is
        // cleansed.
        Body.addBuff(new BuffObj(BuffKey.Poison, seconds: 30, valueFromSource: 20), alwaysLands: true);
        Assert.True(Body.posionDeBuffEffect.Active);
        Assert.True(LostBy(() => Play(3)) > 0);

        // With the clock at a standstill the poison must not go on ticking.
        World.Clock.Scale = 0;
        Assert.Equal(0, LostBy(() => Play(5)));
        World.Clock.Scale = 1;

        Body.clearAllDebuffBySkill();
        // Gives the effect a moment to go out before it is checked.
        Play(0.1f);
        Assert.False(Body.posionDeBuffEffect.Active);
        Assert.Equal(0, LostBy(() => Play(3)));
    }

    [Theory]
    [InlineData(BuffKey.Freeze)]
    [InlineData(BuffKey.ShortFreeze)]
    [InlineData(BuffKey.Stun)]
    public void Every_status_that_holds_the_hero_lets_him_go_in_time(string key)
    {
        Take("near1");
        // Taken last, so this is the weapon in hand when the hero is held.
        Take("ak1");
        Body.addBuff(new BuffObj(key, seconds: 1), alwaysLands: true);
        Stick = new(1, 0);
        // The change is asked for once, while he is held. It must not happen yet, but it must not
        // be lost either: at the end the melee weapon is in his hand without a second request.
        Controls.changeCurUseWeapon(EquipType.Melee);
        Play(0.5f);
        Assert.Equal((0, EquipType.LongGun), (Hero.Position.X, Player.Weapons.SlotInHand));
        Play(2.5f);
        Assert.True(Hero.Position.X > 0.5f);
        Assert.Equal(EquipType.Melee, Player.Weapons.SlotInHand);
    }

    [Fact]
    public void A_hero_who_is_stunned_and_frozen_by_turns_can_move_in_between()
    {
        Stick = new(1, 0);
        // Every half second a hold of one second lands, stun and freeze by turns. If they simply
        // followed one another he would never be free in these ten seconds, so the way he covers
        // shows that there are gaps.
        for (int hit = 0; hit < 20; hit++)
        {
            Body.addBuff(
                new BuffObj(hit % 2 == 0 ? BuffKey.Stun : BuffKey.Freeze, seconds: 1),
                alwaysLands: true
            );
            Play(0.5f);
        }
        Assert.True(Hero.Position.X > 2);
    }

    [Fact]
    public void Some_skills_hurt_the_hero_only_a_few_times_in_four_seconds()
    {
        // Each call that is granted uses up one of the four hits, so of six calls in the same
        // moment the last two are refused.
        Assert.Equal(
            4,
            Enumerable.Range(0, 6).Count(_ => Body.checkCurSkillCanHurt(HurtType.Spit, maxCount: 4))
        );
        // Just over the four seconds, so the earlier hits no longer count.
        Play(4.1f);
        Assert.True(Body.checkCurSkillCanHurt(HurtType.Spit, maxCount: 4));
    }

    [Fact]
    public void A_monsters_mine_hurts_by_its_blast_alone()
    {
        var mine = UltimatePool.spawn(World.Templates.Find("skills/land_boom_2_pb"))!;
        mine.Position = Hero.Position;
        mine.Get<boss_skill_one_ball>().Damage = new(HitKind.MonsterMine, damage: 7);
        // Exactly 7 means that touching the mine costs nothing on top of the blast.
        Assert.Equal(7, LostBy(() => Play(2)));
    }

    [Fact]
    public void A_hero_who_stands_on_a_power_up_takes_it_as_soon_as_it_is_ready()
    {
        var template = World.Templates.Find("LoadPrefab/MiJingBuff/mi_jing_power_item_1");
        var power = UltimatePool.spawn(template)!;
        power.Position = Hero.Position;
        int attack = Player.Attack;
        const float readySeconds = 0.5f;
        // The hero already stands on it, but 0.1 seconds before it is ready it must not work.
        Play(readySeconds - 0.1f);
        Assert.Equal(attack, Player.Attack);
        // He doesn't step off and on again, so the power-up has to notice someone who was there
        // before it became ready.
        Play(0.7f);
        Assert.True(Player.Attack > attack);
        Assert.False(power.Active);
    }
}

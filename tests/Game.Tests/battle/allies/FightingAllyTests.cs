/*
 * Checks how followers, pets and a helping player move, fight, heal and fall beside the hero. A
 * test gets its ally from AllyYard, puts a monster near it and lets the game run until something
 * happens or the time is up; the health that Lost reports shows whether and how hard an attack
 * landed. Many waits are set just before and just after a moment, so they depend on the durations
 * in the game and on each other. Talents given to Follower are ready at once and are used in the
 * order of the arguments.
 */
using System.Numerics;
using Engine;
using static EmberWilds.FollowerFight_All_Pb;
using Talent = EmberWilds.FollowerSkillKind;

namespace EmberWilds.Tests;

public sealed class FightingAllyTests : AllyYard
{
    [Theory]
    [InlineData(Farmer, "peopleA")]
    [InlineData(Farmer, "boss6")]
    [InlineData(Girl_Hunter, "peopleA")]
    [InlineData(Cowboy, "peopleA")]
    public void A_follower_reaches_a_monster_on_every_side(FollowerFight_All_Pb kind, string monsterKind)
    {
        Follower(kind);
        for (int degrees = 0; degrees < 360; degrees += 45)
        {
            var monster = Release(monsterKind, Facing.WayAt(degrees) * 3, thinks: false);
            // The monster needs enough health to survive the blow, so that its loss can still be
            // read.
            monster.Stats.curHp = monster.Stats.maxHp = 100_000_000;
            monster.pathAgent.Enabled = monster.pathAgent.Suspended = true;
            Assert.True(RunUntil(() => Lost(monster) > 0, mostSeconds: 7), $"at {degrees} degrees");
            monster.RemoveFromMap();
            // The follower goes back to the hero, so each of the eight directions starts from the
            // same place.
            Hero.PlaceFollower();
        }
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_follower_who_stands_before_the_hero_steps_aside(bool fights)
    {
        var follower = Follower(Cowboy);
        var pet = Pet(PetItem());
        // In this case he is already attacking, so he has to step aside in the middle of a fight
        // too.
        if (fights)
        {
            Post(new(2, 0));
            Assert.True(RunUntil(() => follower.isAttacking, mostSeconds: 5));
        }
        follower.Position = pet.Position = Hero.Position - new Vector2(0, 0.05f);
        // Both have to cover the hero at first, or the wait below would succeed without anybody
        // moving.
        Assert.True(follower.HidesHero && pet.HidesHero);
        Assert.True(RunUntil(() => !follower.HidesHero && !pet.HidesHero, mostSeconds: 1));
    }

    [Fact]
    public void A_hero_at_the_corner_of_a_wall_bars_nobodys_way_to_a_monster()
    {
        var feet = Hero.getFootPos();
        var wall = World.Scenes.Make("wall");
        // With sides of 0.6, the wall reaches from 0.8 to 0.2 left of the hero's feet, and its
        // lower edge is level with them. The follower starts to the left of it and a little below,
        // so his way leads through the narrow place between its corner and the hero.
        wall.Position = feet + new Vector2(-0.5f, 0.3f);
        wall.Add(new Collider { Size = new(0.6f, 0.6f) });
        wall.Add<PathObstacle>();
        var follower = Follower(Farmer);
        follower.Position = feet - new Vector2(1, 0.2f);
        var monster = Post(new(1.2f, 0.6f));
        Assert.True(
            RunUntil(() => Lost(monster) > 0, mostSeconds: 5),
            $"held up at {follower.Feet.Position - feet}"
        );
    }

    [Fact]
    public void A_follower_uses_his_ready_talents_in_order_and_some_of_them_replace_an_attack()
    {
        var follower = Follower(Cowboy, Talent.Haste, Talent.HalfDamageTaken, Talent.Heal);
        // False means that the follower can still attack.
        Assert.False(follower.checkCastSkillNow());
        var stats = follower.Fighter;
        // One call uses haste and the halved damage together, since neither takes the place of an
        // attack, and stops before healing. The next call uses that one and returns true.
        Assert.Equal([100, 100, 0], stats.Talents.curFollowerSkill.Select(skill => skill.curTimeCd));
        Assert.True(follower.half_mian_shang_effect.Active && stats.curAtkSpeedRateAdd > 0);
        Assert.True(follower.checkCastSkillNow());
    }

    [Theory]
    [InlineData(Talent.Charge)]
    [InlineData(Talent.Stomp)]
    public void Charge_and_stomp_deal_their_share_of_the_followers_attack(int talent)
    {
        var follower = Follower(Farmer, talent);
        // A charge needs this flag besides a ready talent. Setting it by hand saves the seconds
        // that the follower would otherwise need to get ready.
        follower.IsChargeReady = talent == Talent.Charge;
        var monster = Post(new(3, 0));
        Assert.True(RunUntil(() => Lost(monster) > 0, mostSeconds: 3));
        // The loss is exactly twice the attack, so an attack of 50 takes 100. An ordinary blow
        // landing as well would break the equality.
        Assert.Equal(ShareOfTalents * follower.Fighter.curAtk, Lost(monster));
        Assert.True(RunUntil(() => !follower.isAttacking, mostSeconds: 1));
        // Both boxes have to be off again after the attack, or they could go on hitting whatever
        // touches them.
        Assert.False(follower.skill_chong_feng_box.Enabled || follower.skill_2_near_box.Enabled);
    }

    [Fact]
    public void A_farmer_whose_talents_are_reset_still_attacks_at_close_range()
    {
        var follower = Follower(Farmer, Talent.Charge);
        Play(5.1f);
        Assert.True(follower.IsChargeReady);
        // The charge is ready but its talent is now gone. The follower must not keep waiting for
        // it and has to walk up to the monster.
        follower.Fighter.Talents.resetAllTalent();
        var monster = Post(new(3, 0));
        Assert.True(RunUntil(() => Lost(monster) > 0, mostSeconds: 6));
    }

    [Theory]
    [InlineData(-2)]
    [InlineData(2)]
    public void An_arrow_rain_flies_towards_the_target_and_uses_up_the_guaranteed_criticals(float x)
    {
        const int sure = 5;
        Follower(Girl_Hunter, Talent.ArrowRain).SureCriticals = sure;
        var monster = Post(new(x, 1));
        Assert.True(RunUntil(() => Bullets().Count > 0, mostSeconds: 2));
        const int arrows = 8;
        // Each arrow uses up one of the five sure criticals, so three of the eight fly without
        // one.
        Assert.Equal((arrows, sure), (Bullets().Count, Bullets().Count(arrow => arrow.SureCritical)));
        // The product is positive only if the arrow flies to the side of the target, which covers
        // both the left and the right case.
        Assert.All(Bullets(), arrow => Assert.True(arrow.Way.X * x > 0 && arrow.Way.Y > -0.1f));
        Assert.True(RunUntil(() => Lost(monster) > 0, mostSeconds: 1));
    }

    [Fact]
    public void A_triple_shot_hits_three_times_as_hard()
    {
        // A critical rate below zero keeps criticals from blurring the comparison of the two
        // shots.
        Follower(Cowboy, Talent.TripleDamageShot).Fighter.curCrticalRate = -1;
        var monster = Post(new(2, 0));
        Assert.True(RunUntil(() => Lost(monster) > 0, mostSeconds: 2));
        long triple = Lost(monster);
        Assert.True(RunUntil(() => Lost(monster) > triple, mostSeconds: 3));
        // The first loss is taken off the total to get the second shot alone: after losses of 300
        // and 400 in all, the ratio is 300 / 100 = 3. The range leaves room for damage that varies
        // from shot to shot.
        Assert.InRange((float)triple / (Lost(monster) - triple), 2.3f, 3.8f);
    }

    [Theory]
    [InlineData(Farmer, 5)] // the ice bolts leave one after the other, at the follower's target
    [InlineData(Cowboy, 8)] // the ice bolts leave in a ring
    public void The_gear_set_of_the_second_follower_shoots_ice_bolts_that_count_as_his(
        FollowerFight_All_Pb kind,
        int bolts
    )
    {
        Player.BringSecondFollower($"{kind}", evenIfDown: true);
        var follower = Registry.SecondFollowerActor!;
        var gear = follower.Fighter.Gear;
        gear.GunSetStep = gear.BladeAndShieldSetStep = SetStep.ThreePieces;
        (follower.nearCountForEqGroup, follower.shootCountForEqGroup) = (19, 24);
        var monster = Post(new(1, 0));
        Assert.True(RunUntil(() => Lost(monster) > 0, mostSeconds: 3));
        // Bolts that leave one after the other need this time until the last is on its way.
        Play(0.92f);
        var loosed = UltimatePool
            .poolManager.findPool(Hero.BoltTemplate)
            .pool.Select(bolt => bolt.Get<V_Bullet>());
        // The bolts come from the hero's template, so the shooter noted on each is what makes them
        // count as the follower's.
        Assert.Equal(
            bolts,
            loosed.Count(bolt => bolt is { IsIceBolt: true, Shooter: FighterId.SecondFollower })
        );
    }

    /// <summary>
    /// Up to level 60 the healing leaves the hero's two items untouched; from level 61 it uses one
    /// up.
    /// </summary>
    [Theory]
    [InlineData(60, 2)]
    [InlineData(61, 1)]
    public void A_follower_with_less_than_half_his_health_uses_the_heros_healing_item(int level, int left)
    {
        var follower = Follower(Farmer);
        var stats = follower.Fighter;
        Player.curLevel = level;
        // This item itself heals nothing, but a follower gets 25 % of his health with any item
        Player.HealingItem = new CollectObj(ItemKey.HandgunBullets, 2);
        (stats.maxHp, stats.curHp) = (1000, 500);
        follower.CheckHealMy();
        // The comparison reads 500, exactly half, and only then lowers the health to 499, which is
        // low enough for the next call to heal.
        Assert.Equal(500, stats.curHp--); // the follower heals himself only when less than half of his health is left
        follower.CheckHealMy();
        // A quarter of 1000 brings 499 to about 749.
        Assert.True(stats.curHp > 700);
        Assert.Equal(left, Player.HealingItem.count);
    }

    [Fact]
    public void A_frozen_follower_stays_frozen_when_he_is_fetched_and_fights_on_after_the_thaw()
    {
        var follower = Follower(Cowboy);
        var monster = Post(new(2, 0));
        Assert.True(RunUntil(() => follower.isAttacking, mostSeconds: 1));
        const float frozenSeconds = 3;
        follower.HitBody.addBuff(new BuffObj(BuffKey.Freeze, frozenSeconds), alwaysLands: true);
        Play(1);
        // Fetching him one second into the freeze must not end it early.
        Hero.PlaceFollower();
        Play(frozenSeconds - 1 - 0.2f);
        // By now 2.8 of the 3 seconds have passed. The attack he had begun before the freeze must
        // not have landed either.
        Assert.Equal(0, Lost(monster));
        Assert.True(RunUntil(() => Lost(monster) > 0, mostSeconds: 2));
    }

    [Fact]
    public void A_follower_knocked_out_by_monsters_disappears_and_may_come_back_later()
    {
        var follower = Follower(Farmer, Talent.Taunt);
        follower.Fighter.curHp = 1;
        // Without an item he can't heal himself, so his single point of health is gone with the
        // first hit.
        Player.HealingItem = null;
        Release("fat", follower.Position + new Vector2(-1, 0), level: 60);
        Assert.True(RunUntil(() => follower.isDead, mostSeconds: 15));
        // The fallen follower stays in sight for more than 4.2 seconds and is gone by 4.4. His
        // rest has ended by 10.1 seconds after the fall.
        Play(4.2f);
        Assert.True(Hero.isHasFollowerFight());
        Play(0.2f);
        Assert.False(Hero.isHasFollowerFight());
        Assert.Equal((null, true), (Registry.Follower, Registry.IsFollowerGoingToRest));
        Play(5.7f);
        Assert.False(Registry.IsFollowerGoingToRest);
    }

    [Fact]
    public void A_helper_whom_a_new_map_has_put_behind_a_wall_comes_out()
    {
        // The hero stands one step before the end of the ground and the helper two steps beyond
        // it, so he can't simply walk back.
        Vector2 atTheWall = new(EndOfGround - 1, 0),
            behindIt = new(EndOfGround + 2, 0);
        Hero.Position = atTheWall;
        var helper = Helper();
        helper.Position = behindIt;
        Play(5.2f);
        Assert.True(World.Paths.IsWalkable(helper.Feet.Position));
    }

    [Fact]
    public void A_helper_does_not_shoot_while_he_reloads()
    {
        var helper = Helper();
        var monster = Post(new(2, 0));
        monster.Flinches = false;
        const float reloadSeconds = 2,
            flightOfLastBullets = 0.5f;
        Assert.True(RunUntil(() => helper.IsReloading, mostSeconds: 9));
        // Bullets fired just before the reload are still in the air. The loss is read only after
        // they have landed, or they would look like shots during the reload.
        Play(flightOfLastBullets);
        long lost = Lost(monster);
        // Together with the wait above this ends 1.9 seconds into the reload, just before he may
        // shoot again.
        Play(reloadSeconds - flightOfLastBullets - 0.1f);
        Assert.Equal(lost, Lost(monster));
        Assert.True(RunUntil(() => Lost(monster) > lost, mostSeconds: 1));

        Registry.InControl = Guide.Scene;
        Play(0.5f);
        // While a scene is in control, the helper stands idle although a monster is near.
        Assert.Equal(helper.Weapon.Idle, helper.anim.State);

        helper.playDead();
        // Fetching a helper who has already fallen must not bring him back: he still has to vanish
        // and leave the Registry.
        Hero.FetchOtherPlayer();
        Play(3.5f);
        Assert.False(helper.Exists || Registry.OtherPlayerActor != null);
    }

    [Theory]
    [InlineData(3, true)]
    [InlineData(EndOfGround + 2, false)]
    public void Monsters_attack_a_helper_only_where_they_can_reach_him(float x, bool isAfterHim)
    {
        Helper().Position = new(x, 0);
        var monster = Post(new(2, 0));
        // The target is drawn by chance, so a hundred choices show whether the helper can be
        // picked at all.
        int[] targets =
        [
            .. Enumerable
                .Range(0, 100)
                .Select(_ =>
                {
                    MonsterTargets.Choose(monster);
                    return monster.TargetFighter;
                }),
        ];
        Assert.Equal(isAfterHim, targets.Contains(FighterId.OtherPlayer));
        // The hero remains a possible target in both cases, even when the helper can be reached.
        Assert.Contains(FighterId.Player, targets);
    }
}

/*
 * Tests the hero's skills, gear effects, accessories and cores by calling them directly on the
 * hero or his body, without keys or waiting times. A test usually posts a monster at a chosen
 * distance, sets a talent, buff or item, triggers the effect and plays time forward. Lost gives a
 * monster's loss of health, while LostBy and Hit give the hero's. Distances and durations are
 * chosen so that an effect which reaches too far or lasts too long fails the test.
 */
using System.Numerics;

namespace EmberWilds.Tests;

public sealed class SkillTests : SkillYard
{
    private static readonly Vector2 Beside = new(0.3f, 0);

    [Fact]
    public void The_blue_fire_that_a_skin_leaves_on_the_ground_sometimes_freezes_monsters_but_never_hurts_them()
    {
        Player.ChosenSkin = HeroSkin.BlueFire;
        var monster = Post(new(0.1f, 0));
        // Freezing depends on chance, so there are up to 600 tries, 0.2 s apart. The loop ends
        // with the first that succeeds.
        for (int i = 0; i < 600 && !monster.gb_is_freeze_ing; i++)
        {
            Hero.checkCanAddFloorBlueFire();
            Play(0.2f);
        }
        Assert.Equal((true, 0), (monster.gb_is_freeze_ing, Lost(monster)));
    }

    [Fact]
    public void With_the_blade_and_shield_set_the_shield_heals_and_a_sprint_always_ends_slowness()
    {
        // The slowness would last 30 s, so if it is gone after 0.1 s, the sprint has ended it.
        Player.addBuff(new BuffObj(BuffKey.Slow, seconds: 30));
        Hero.UseSkill(HeroSkill.Sprint, GdeRootUtil.Needed<GDETalentRootData>("skill_3"));
        Play(0.1f);
        Assert.Null(Player.Buffs.getOneBuff(BuffKind.Slow));

        Player.Health = 1;
        Player.Equipment.BladeAndShieldSetStep = SetStep.TwoPieces;
        Hero.UseSkill(HeroSkill.Shield, GdeRootUtil.Needed<GDETalentRootData>("skill_4"));
        const double healedBySet = 0.2;
        // The share is rounded up: with 1001 health, a fifth is 200.2, so 201 are healed and the
        // hero has 202.
        Assert.Equal(1 + Math.Ceiling(Player.maxHp * healedBySet), Player.Health);
        Assert.True(Hero.SkillShieldLeft > 0);
    }

    [Fact]
    public void The_fury_blast_strikes_only_monsters_near_the_hero()
    {
        var (near, far) = (Post(new(1.1f, 0)), Post(new(-2.5f, 0)));
        // The call that opens the hit area returns how much wider it is, and the effect is scaled
        // by the same amount so that picture and reach agree.
        float widening = Hero.EnableSkillNearAttackBox(shareOfAttack: 1);
        Hero.openSkill2PowerBoomEffect(scaleRate: 1 + widening);
        Play(0.2f);
        // The blow comes late in the effect: nothing is hurt after 0.2 s, but the near monster is
        // after a full second. By then the camera is back at its usual height too.
        Assert.Equal(0, Lost(near));
        Play(0.8f);
        Assert.Equal((true, 0), (Lost(near) > 0, Lost(far)));
        Assert.Equal(CameraRig.HalfHeightOnFoot, World.Camera.HalfHeight, 0.001f);
    }

    [Fact]
    public void A_hero_who_gets_into_a_car_right_after_the_blast_keeps_the_cars_wide_view()
    {
        const float wide = 3.6f;
        Hero.openSkill2PowerBoomEffect(scaleRate: 1);
        Play(0.2f);
        // The car's zoom starts while the blast is still running. When the blast ends, it must not
        // set the camera back to the view on foot.
        Registry.IsDriving = true;
        CameraRig.Zoom(wide, seconds: 0.5f);
        Play(1);
        Assert.Equal(wide, World.Camera.HalfHeight, 0.001f);
    }

    [Theory]
    [InlineData(BodyToolKind.Saw, 1)]
    [InlineData(BodyToolKind.Turret, -2)]
    [InlineData(BodyToolKind.Trap, 0.3f)]
    public void A_body_tool_hurts_for_its_time_and_no_longer(int kind, float distance)
    {
        var monster = Post(new(distance, 0));
        Registry.MonstersInReach = [monster.Sorting];
        Hero.openSkillByBodyTool(Gear(kind, seconds: 3));
        // The tool works for 3 s, and 0.6 s more let its last hit land. The next three seconds
        // must then bring no further loss.
        Play(3.6f);
        long lost = Lost(monster);
        Assert.True(lost >= Player.Attack);
        Play(3);
        Assert.Equal(lost, Lost(monster));
    }

    [Theory]
    [InlineData(KitKind.Defence)]
    [InlineData(KitKind.Lightning)]
    public void A_kit_strikes_again_and_again_until_its_buff_ends(int kind)
    {
        var monster = Post(Beside);
        Registry.MonstersInReach = [monster.Sorting];
        // The same piece of gear is fitted in the first slot and handed to the skill, so the two
        // can't differ.
        Hero.openSkillByKit(Player.Kits.Fitted[0] = Gear(kind, seconds: 3));
        Play(5);
        Assert.True(Lost(monster) > Player.Attack);
        Assert.False(Hero.DefenceKitEffect.Active || Hero.LightningKitEffect.Active);
    }

    [Fact]
    public void The_giant_shrinks_when_his_buff_ends()
    {
        const float giantSeconds = 12,
            usualScale = 2,
            giantScale = 2.4f;
        Hero.openSkillByKit(Gear(KitKind.Giant, seconds: 1));
        // The giant's time is his own 12 s and not the one second given to the gear: after 11 s he
        // is still tall, and after 14 s he isn't.
        Play(giantSeconds - 1);
        Assert.Equal(giantScale, Hero.Object.LocalScale.Y);
        Play(3);
        Assert.Equal(usualScale, Hero.Object.LocalScale.Y);
    }

    [Fact]
    public void A_mine_waits_for_a_monster_and_keeps_no_frost_from_its_last_use()
    {
        Player.Talents.MineFrostSeconds = 1;
        Body.setLandBoom(shareOfAttack: 1);
        Assert.Equal(0, LostBy(() => Play(2)));
        var monster = Post(new(0.1f, 0));
        Assert.True(RunUntil(() => monster.gb_is_freeze_ing, mostSeconds: 1));
        // The first mine's frost lasts one second and has to be over before the second mine is
        // laid, or the last assertion would see the old frost.
        Play(3);

        Player.Talents.MineFrostSeconds = 0;
        // The first mine has already hurt the monster, so the second is recognised by a loss
        // beyond this one.
        long lost = Lost(monster);
        Body.setLandBoom(shareOfAttack: 1);
        Assert.True(RunUntil(() => Lost(monster) > lost, mostSeconds: 2));
        Assert.False(monster.gb_is_freeze_ing);
    }

    [Theory]
    [InlineData(StoneKind.StickyBomb)]
    [InlineData(StoneKind.LayMine)]
    [InlineData(StoneKind.FireBalls)]
    [InlineData(StoneKind.IceBalls)]
    [InlineData(StoneKind.LightningBalls)]
    public void An_accessory_in_the_heros_weapon_can_act_on_a_hit(int kind)
    {
        var monster = Post(Beside);
        var stone = Take("near1").Item.FirstStone = Gear(subType: 0, seconds: 0);
        stone.StoneRecord = new()
        {
            type = kind,
            value1_float = 1,
            value1_ps = 12,
        };
        // The procs are rolled without a swing, so the blade itself can't be the cause of the
        // loss.
        Hero.RollProcs(monster.Middle.Position, monster);
        Assert.True(RunUntil(() => Lost(monster) > 0, mostSeconds: 3));
    }

    [Fact]
    public void One_hit_triggers_one_affix_and_invincibility_needs_a_rest()
    {
        var monster = Post(Beside);
        var weapon = Take("near1").Item;
        weapon.SuperAffix1 = new()
        {
            type = SuperAffix.Lightning,
            value1_float = 1,
            value1_ps = 1,
        };
        weapon.SuperAffix2 = new() { type = SuperAffix.Invincible, value1_float = 1 };
        Hero.RollProcs(monster.Middle.Position, monster);
        Play(0.6f);
        Assert.True(Lost(monster) > 0);
        Assert.False(Body.wudiEffect.Active); // a hit sets off only one of the two affixes, here the lightning

        // With the lightning gone, only invincibility is left to be set off, and the hit that
        // follows costs nothing.
        weapon.SuperAffix1 = null;
        Hero.RollProcs(monster.Middle.Position, monster);
        Assert.Equal(0, Hit(5));
        Play(4.5f); // the buff ends, but may come again only five seconds after it began
        Hero.RollProcs(monster.Middle.Position, monster);
        Assert.Equal(5, Hit(5));
    }

    [Fact]
    public void A_lightning_mine_scatters_balls_beyond_its_blast()
    {
        Player.Talents.skill1_dianqiu_count = 12; // the number of balls
        Post(new(0.1f, 0));
        var far = Post(new(-2, 0));
        Body.setLandBoom(shareOfAttack: 1);
        Play(1.2f);
        // The blast is over by now and hasn't reached the monster at a distance of 2, so the later
        // loss has to come from the balls.
        Assert.Equal(0, Lost(far));
        Assert.True(RunUntil(() => Lost(far) > 0, mostSeconds: 2));
    }

    [Fact]
    public void A_monster_is_no_longer_in_smoke_once_the_smoke_has_cleared()
    {
        var monster = Post(Beside);
        var stone = Gear(subType: 0, seconds: 0);
        stone.StoneRecord = new() { type = StoneKind.Smoke, value1_float = 1 };
        Body.checkCastSkillByStone(stone, monster);
        Play(1);
        Assert.Equal(1, monster.SmokeClouds);
        // The cloud disappears while the monster is still standing in it, so the count has to go
        // down without the monster walking out.
        Play(5);
        Assert.Equal(0, monster.SmokeClouds);
    }

    [Theory]
    [InlineData(CoreCast.Saw)]
    [InlineData(CoreCast.Trap)]
    [InlineData(CoreCast.FloorFire)]
    [InlineData(CoreCast.FloorIce)]
    [InlineData(CoreCast.FloorLightning)]
    public void A_core_hurts_where_it_is_cast(int type)
    {
        var monster = Post(new(1, 0));
        Body.play_core_cast_skill(type, monster.Middle.Position);
        Assert.True(RunUntil(() => Lost(monster) > 0, mostSeconds: 1));
    }

    [Fact]
    public void A_red_sword_splits_in_three_where_it_hits()
    {
        Post(Vector2.Zero);
        Body.playSkill_cast_ball(BallKind.RedSword);
        Play(0.1f);
        // The pool also holds copies that are switched off, so this counts the splinters made so
        // far and not just those still flying.
        Assert.Equal(3, UltimatePool.poolManager.findPool(Hero.SplinterTemplate).pool.Count);
    }

    [Fact]
    public void Yellow_swords_come_back_and_heal()
    {
        // Half the health is taken first, because healing wouldn't show on a hero in full health.
        Hit(Player.maxHp / 2);
        Body.playSkill_cast_ball(BallKind.YellowSword);
        const float backSeconds = 3.2f; // the swords fly out for two seconds, and home for the rest
        // No health comes back in the first three seconds. In the next one the loss is negative,
        // which means that the hero has gained health.
        Assert.Equal(0, LostBy(() => Play(backSeconds - 0.2f)));
        Assert.True(LostBy(() => Play(1)) < 0);
    }
}

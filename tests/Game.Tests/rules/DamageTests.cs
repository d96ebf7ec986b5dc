/*
 * Checks the kind and the amount of damage that DamageUtil works out for hits between the player,
 * a follower, monsters and props. The constructor sets up plain fighters with round values, and
 * each test changes just the values whose effect it measures. Result cuts a hit down to its kind
 * and damage, so that both are compared at once. The expected numbers are worked out by hand from
 * an attack of 10 for the player's side and 100 for the monster. The test framework builds a new
 * object for each case, so changes to the fighters don't carry over, but static values such as
 * those in Util do unless they are reset.
 */
using Engine;

namespace EmberWilds.Tests;

/// <summary>Below 20 points of damage, the random part is always exactly one, so most cases stay below 20.</summary>
public sealed class DamageTests : FighterGame
{
    /// <summary>
    /// The two keys lead to different bonuses: with the same hit, the first one uses the player's
    /// rate for little bosses and the second one the rate for big bosses. Noted.Null stands for an
    /// ordinary monster.
    /// </summary>
    private const string LittleBoss = "little_boss_test",
        BigBoss = "boss_test";
    private readonly V_Monster _monster;
    private readonly V_Bullet _mainShot;
    private readonly FollowerFightObj _follower;

    public DamageTests()
    {
        // This value is static and would otherwise carry over from an earlier case, where it could
        // keep an affix from acting.
        Util.nextFireEpicByPlayerTime = 0;
        // Making a follower can change the player's values, so they are set afterwards
        _follower = new FollowerFightObj(FollowerFight_All_Pb.Cowboy) { InHand = null };
        (_follower.curAtk, _follower.curDef, _follower.curCrticalRate, _follower.curCrticalDamageRate) = (
            10,
            0,
            0,
            0.5f
        );
        (Player.Attack, Player.Defence, Player.curCrticalRate, Player.curCrticalDamageRate) = (10, 0, 0, 0.5f);
        _monster = new SceneObject(Game.World, "monster") { Active = false }.Add<V_Monster>();
        _monster.KindProfile = new GDEMonsterSpRootData { attack_sp = "0" };
        // With an attack of 100, the damage the monster does reads as a percentage. Dodging,
        // hitting and critical resistance are 0, so that chance doesn't disturb the exact numbers.
        _monster.Stats = new MonsterObj(
            "lv_1",
            monsterType: MonsterType.Ordinary,
            bossKey: "null",
            dropKey: "null"
        )
        {
            curHp = 1000,
            maxHp = 1000,
            curAtk = 100,
            DodgeRate = 0,
            HitRate = 0,
            CriticalResistance = 0,
        };
        // The monster's own critical rate is read from this record, not from the values above, so
        // tests of its critical hits change it here.
        _monster.Stats.Record = new GDEMonsterRootData();
        _mainShot = new SceneObject(Game.World, "shot").Add(new V_Bullet { IsMainShot = true });
    }

    private static (int, long) Result(DamageObj hit) => (hit.damageType, hit.damage);

    /// <summary>
    /// Takes up to two affixes. A missing one becomes null, and a third would be ignored.
    /// </summary>
    private static WeaponObj Weapon(params GDEEquipEpicRootData[] affixes)
    {
        var item = Item(ItemKind.Weapon);
        (item.SuperAffix1, item.SuperAffix2) = (affixes.ElementAtOrDefault(0), affixes.ElementAtOrDefault(1));
        return new WeaponObj(recordKey: "", item, fighter: FighterId.Player);
    }

    /// <summary>
    /// With a chance of 1 the affix acts whenever it is rolled, and with a chance of -1 it can't
    /// act.
    /// </summary>
    private static GDEEquipEpicRootData Affix(int type, float value, float chance = 1) =>
        new()
        {
            type = type,
            value1_float = chance,
            value1_ps = value,
        };

    /// <summary>
    /// The 200 rolls check only that no result leaves the range, not that both ends turn up. For
    /// 1000 the upper end is 1000 + 3 % = 1030.
    /// </summary>
    [Theory]
    // Damage below 20 grows by 1, damage below 100 by 0 to 3, and larger damage by up to 3 %
    [InlineData(0, 1, 1)]
    [InlineData(19, 20, 20)]
    [InlineData(20, 20, 23)]
    [InlineData(99, 99, 102)]
    [InlineData(1000, 1000, 1030)]
    public void Hits_of_equal_strength_differ_a_little_in_damage(long damage, long least, long most) =>
        Assert.All(
            Enumerable.Range(0, 200),
            _ => Assert.InRange(DamageUtil.VarySlightly(damage), least, most)
        );

    [Fact]
    public void Rage_adds_at_least_three_points_to_a_hit_on_a_monster()
    {
        // Rage adds 5 %, as the second check shows with 1000 + 50. For an attack of 10 that would
        // be only 0.5, so the minimum of 3 applies, and the random point comes on top.
        Player.IsRaging = true;
        Assert.Equal((HitKind.Plain, 10 + 3 + 1), Result(DamageUtil.clacPlayerAtkMonster(_monster)));
        Assert.Equal(1000 + 50, DamageUtil.powingUpAtkCheck(damage: 1000));
    }

    /// <summary>
    /// Fractions are rounded up before the random point is added: 10 × 1.25 = 12.5 gives 13 + 1 =
    /// 14, and armour of 0.25 leaves 7.5, which gives 8 + 1 = 9. A critical hit adds half: 10 × 1.5
    /// + 1 = 16. Even a rate of 0 still does the one random point.
    /// </summary>
    [Theory]
    [InlineData(Noted.Null, 1, 0, 0, HitKind.Plain, 11)]
    [InlineData(Noted.Null, 1.25f, 0, 0, HitKind.Plain, 14)]
    [InlineData(Noted.Null, 1, 0.25f, 0, HitKind.Plain, 9)]
    [InlineData(Noted.Null, 0, 0, 0, HitKind.Plain, 1)]
    [InlineData(LittleBoss, 1, 0, 0, HitKind.Plain, 13)]
    [InlineData(BigBoss, 1, 0, 0, HitKind.Plain, 14)]
    [InlineData(Noted.Null, 1, 0, 1, HitKind.Critical, 16)]
    [InlineData(Noted.Null, 1, 0.25f, 1, HitKind.Critical, 13)]
    public void The_players_damage_depends_on_his_bonuses_and_the_monsters_armour(
        string boss,
        float rate,
        float armour,
        float critical,
        int kind,
        long damage
    )
    {
        _monster.BossKey = boss;
        _monster.Stats.curDefRate = armour;
        (Player.curCrticalRate, Player.curUpToLittleBossDamageRate, Player.curUpToBigBossDamageRate) = (
            critical,
            0.2f,
            0.3f
        );
        Assert.Equal((kind, damage), Result(DamageUtil.clacPlayerAtkMonster(_monster, shot: null, rate)));
    }

    /// <summary>
    /// The main shot gets 1 + 0.125 + 0.125 + 0.25 = 1.5, so 15 + 1 = 16. Without a shot the near
    /// bonus replaces the shooting bonus: 1.625 gives 16.25, rounded up to 17, plus 1. Multiplied
    /// bonuses would give 17 and 19 instead. The large bonus against animals must not count,
    /// because the monster is human.
    /// </summary>
    [Fact]
    public void All_bonuses_for_the_players_damage_are_added_together()
    {
        Player.Buffs.addBuff(Buff(BuffKind.AttackUp, value: 0.125f));
        _monster.KindProfile!.target_type = TargetKind.Human;
        (Player.curUpToPeopleMonsterDamageRate, Player.curUpToAnimalMonsterDamageRate) = (0.125f, 9);
        (Player.curUpDamageByShootRate, Player.curUpDamageByNearRate) = (0.25f, 0.375f);
        Assert.Equal((HitKind.Plain, 16), Result(DamageUtil.clacPlayerAtkMonster(_monster, _mainShot)));
        Assert.Equal((HitKind.Plain, 18), Result(DamageUtil.clacPlayerAtkMonster(_monster)));
    }

    [Fact]
    public void A_hit_that_the_monster_dodges_is_a_miss()
    {
        // The hit rate is taken off the dodge rate: 1.5 - 0.5 leaves a sure dodge, and 1.5 - 1.5
        // leaves none. A miss by the player still reports 1 point, but a follower's miss reports
        // 0.
        _monster.Stats.DodgeRate = 1.5f;
        Player.HitRate = 0.5f;
        Assert.Equal((HitKind.Miss, 1), Result(DamageUtil.clacPlayerAtkMonster(_monster)));
        Assert.Equal(
            (HitKind.Miss, 0),
            Result(DamageUtil.clacFollowerAtkMonster(_monster, shot: null, _follower))
        );
        Player.HitRate = 1.5f;
        Assert.Equal((HitKind.Plain, 11), Result(DamageUtil.clacPlayerAtkMonster(_monster)));
    }

    [Fact]
    public void After_a_critical_hit_a_talent_makes_exactly_one_more_hit_critical()
    {
        // The first critical hit arms the talent, which then makes the next hit critical although
        // the rate is back at 0. That second critical hit must not arm it again, even with a
        // talent rate of 1, or the row of critical hits would never end.
        Player.Talents.mustCrticalRate = 1;
        Player.curCrticalRate = 1;
        Assert.Equal(HitKind.Critical, DamageUtil.clacPlayerAtkMonster(_monster).damageType);
        Player.curCrticalRate = 0;
        // The three hits have to be made in this order, because each one depends on what the hit
        // before it left behind.
        int[] next =
        [
            .. Enumerable.Range(0, 3).Select(_ => DamageUtil.clacPlayerAtkMonster(_monster).damageType),
        ];
        Assert.Equal([HitKind.Critical, HitKind.Plain, HitKind.Plain], next);

        // A talent that hardly ever acts must not lower the critical rate
        (Player.Talents.mustCrticalRate, Player.curCrticalRate) = (0.0001f, 1);
        Assert.All(
            Enumerable.Range(0, 3),
            _ => Assert.Equal(HitKind.Critical, DamageUtil.clacPlayerAtkMonster(_monster).damageType)
        );
    }

    [Fact]
    public void A_hit_strengthened_by_an_affix_is_never_critical_and_the_next_hit_has_no_affix()
    {
        // The affix gives 10 × 1.4 = 14 and passes over the armour, which would have halved it. It
        // also comes before the critical rate of 1. The second hit follows at once and gets no
        // affix although its chance is 1, so it falls back to an ordinary critical hit.
        Player.UsualWeapons.InHand = Weapon(Affix(SuperAffix.BoneBreaker, value: 1.4f));
        _monster.Stats.curDefRate = 0.5f;
        Player.curCrticalRate = 1;
        Assert.Equal((HitKind.ByAffix, 14 + 1), Result(DamageUtil.clacPlayerAtkMonster(_monster)));
        Assert.Equal(HitKind.Critical, DamageUtil.clacPlayerAtkMonster(_monster).damageType);
    }

    [Theory]
    [InlineData(Noted.Null, true, HitKind.ByAffix, 18)]
    [InlineData(Noted.Null, false, HitKind.Plain, 11)] // side shots take no share of the health
    [InlineData(BigBoss, true, HitKind.Plain, 11)]
    public void An_affix_takes_a_share_of_the_health_of_ordinary_monsters_only(
        string boss,
        bool isMain,
        int kind,
        long damage
    )
    {
        // The share is 1000 × 0.017 = 17, plus the random point. It replaces the usual 10 points
        // and isn't added to them. Present and full health are both 1000 here, so the case doesn't
        // tell which of them is used.
        Player.UsualWeapons.InHand = Weapon(Affix(SuperAffix.HealthEater, value: 0.017f));
        (_monster.BossKey, _mainShot.IsMainShot) = (boss, isMain);
        Assert.Equal((kind, damage), Result(DamageUtil.clacPlayerAtkMonster(_monster, _mainShot)));
    }

    [Fact]
    public void A_talent_kills_weakened_monsters_but_no_boss()
    {
        // 290 of 1000 is 29 % of the health. The kill shows in the kind Finishing, not in the
        // number, which is only 1. With a boss key the same shot is an ordinary hit.
        _monster.Stats.curHp = 290;
        Player.Talents.bulletKillRate = 1;
        Assert.Equal((HitKind.Finishing, 1), Result(DamageUtil.clacPlayerAtkMonster(_monster, _mainShot)));
        _monster.BossKey = LittleBoss;
        Assert.Equal(HitKind.Plain, DamageUtil.clacPlayerAtkMonster(_monster, _mainShot).damageType);
    }

    /// <summary>
    /// The buff is already set at the first hit but does nothing until the limit challenge is on.
    /// Then value_2 is the bonus: 10 × 1.5 + 1 = 16. The hand_shot buff, added last, takes
    /// precedence over it when a shot is passed, and its kill again reports 1 point.
    /// </summary>
    [Fact]
    public void The_buffs_of_a_run_act_only_in_runs()
    {
        var buffs = Player.RunBuffs;
        (buffs.tar_hp_high_atk_up, buffs.tar_hp_high_atk_up_root) = (
            true,
            new GDEJiXianBuffRootData { value_float = 0.8f, value_2 = 0.5f }
        );
        Assert.Equal((HitKind.Plain, 11), Result(DamageUtil.clacPlayerAtkMonster(_monster)));
        Registry.IsInLimitChallenge = true;
        Assert.Equal((HitKind.Skill, 16), Result(DamageUtil.clacPlayerAtkMonster(_monster)));
        (buffs.hand_shot, buffs.hand_shot_root) = (2, new GDEJiXianBuffRootData { value_float = 0.5f });
        Assert.Equal((HitKind.Finishing, 1), Result(DamageUtil.clacPlayerAtkMonster(_monster, _mainShot)));
    }

    [Fact]
    public void A_car_kills_every_monster_that_it_runs_over()
    {
        // The damage comes from the monster's health of 1000 and not from the attack of 10. It
        // lies between 1.5 and 3 times the health, and the random part can raise 3000 by 3 % to
        // 3090.
        Registry.IsDriving = true;
        var hit = DamageUtil.clacPlayerAtkMonster(_monster);
        Assert.Equal(HitKind.Critical, hit.damageType);
        Assert.InRange(hit.damage, 1500, 3090);
    }

    /// <summary>
    /// For a follower the random point comes first: 11 × 1.5 × 1.1 × 0.75 = 13.6, rounded to 14.
    /// Added bonuses would give 11 × 1.6 × 0.75 = 13.2 and so 13. The shooting bonus counts
    /// although no shot is passed. The critical part is half of the rounded 14.
    /// </summary>
    [Fact]
    public void Two_damage_bonuses_of_a_follower_multiply_each_other()
    {
        (_follower.curUpToBigBossDamageRate, _follower.curUpDamageByShootRate) = (0.5f, 0.1f);
        _monster.BossKey = BigBoss;
        _monster.Stats.curDefRate = 0.25f;
        Assert.Equal(
            (HitKind.Plain, 14),
            Result(DamageUtil.clacFollowerAtkMonster(_monster, shot: null, _follower))
        );
        _follower.curCrticalRate = 1;
        Assert.Equal(
            (HitKind.Critical, 14 + 7),
            Result(DamageUtil.clacFollowerAtkMonster(_monster, shot: null, _follower))
        );
    }

    /// <summary>
    /// The damage is (10 + 1) × 3 = 33. Both talents have a duration, but the list must hold
    /// exactly one buff, the one for attack.
    /// </summary>
    [Fact]
    public void A_triple_shot_is_critical_and_triggers_one_talent()
    {
        (_follower.Talents.DamageUpSeconds, _follower.Talents.HitRateUpSeconds) = (4, 5);
        _mainShot.SureTriple = true;
        Assert.Equal(
            (HitKind.Critical, 33),
            Result(DamageUtil.clacFollowerAtkMonster(_monster, _mainShot, _follower))
        );
        Assert.Equal([BuffKind.TalentAttackUp], _follower.Buffs.buffList.Select(b => b.Record.sub_type));
    }

    [Fact]
    public void Cores_strengthen_the_affix_of_a_followers_weapon()
    {
        // The random point is added before the affix multiplies: 11 × 1.5 = 16.5. The rate from
        // the cores is then added to the affix's value, which makes 11 × (1.5 + 0.5) = 22, whereas
        // multiplying the two would give about 25. Unlike the player's, the follower's affix acts
        // on two hits in a row.
        _follower.InHand = Weapon(Affix(SuperAffix.BoneBreaker, value: 1.5f));
        Assert.Equal(
            (HitKind.ByAffix, 16),
            Result(DamageUtil.clacFollowerAtkMonster(_monster, shot: null, _follower))
        ); // 16.5 is rounded to the even number
        Registry.Account = new SysObj
        {
            followerCoreListObj = new FollowerCoreListObj(savedKeys: [])
            {
                skill_sui_gu_damage_up_rate = 0.5f,
            },
        };
        Assert.Equal(
            (HitKind.ByAffix, 22),
            Result(DamageUtil.clacFollowerAtkMonster(_monster, shot: null, _follower))
        );
    }

    /// <summary>
    /// A defence of 40 turns 100 into 60, and the other rows start from there: critical × 1.8 =
    /// 108, ranged × 0.9 = 54, two blows × 2/3 = 40, three shots × 0.4 = 24, weakened × 0.5 = 30.
    /// No random part is added, so exact numbers can be expected.
    /// </summary>
    [Theory]
    [InlineData(V_Monster.Melee, Noted.None, false, false, 0, HitKind.Plain, 60)]
    [InlineData(V_Monster.Melee, Noted.None, false, false, 1, HitKind.Critical, 108)]
    [InlineData(V_Monster.Ranged, Noted.None, false, false, 0, HitKind.Plain, 54)]
    [InlineData(V_Monster.Melee, MonsterSpecial.TwoBlows, false, false, 0, HitKind.Plain, 40)]
    [InlineData(V_Monster.Melee, MonsterSpecial.ThreeShots, false, false, 0, HitKind.Plain, 24)]
    [InlineData(V_Monster.Melee, MonsterSpecial.ThreeShots, true, false, 0, HitKind.Plain, 40)] // with a second muzzle, each shot does two thirds, whatever the kind says
    [InlineData(V_Monster.Melee, Noted.None, false, true, 0, HitKind.Plain, 30)]
    public void Attack_type_and_critical_hits_change_a_monsters_damage(
        int attackType,
        string special,
        bool hasSecondMuzzle,
        bool isWeakened,
        float critical,
        int kind,
        long damage
    )
    {
        (Player.Defence, Player.curDownByRemoteDamageRate) = (40, 0.1f);
        (_monster.attackType, _monster.KindProfile!.attack_sp, _monster.gb_is_low_atk_ing) = (
            attackType,
            special,
            isWeakened
        );
        // The monster's own object serves as the muzzle, since the case needs only one that isn't
        // null.
        _monster.shootPoint2 = hasSecondMuzzle ? _monster.Object : null;
        _monster.Stats.Record.crticalRate = critical;
        Assert.Equal((kind, damage), Result(DamageUtil.clacMonsterAtkPlayer(_monster)));
    }

    [Theory]
    [InlineData(Noted.Null, V_Monster.Melee, 100)]
    [InlineData(LittleBoss, V_Monster.Melee, 75)]
    [InlineData(BigBoss, V_Monster.Melee, 75)]
    [InlineData(BigBoss, V_Monster.Ranged, 100)]
    public void Defence_against_bosses_holds_against_their_blows_only(string boss, int attackType, long damage)
    {
        // This one rate works against both kinds of boss, whatever its name says: 100 × 0.75 = 75
        // for the blows of either. Ranged attacks keep the full 100.
        Player.curDownByLittleBossNearDamageRate = 0.25f;
        (_monster.BossKey, _monster.attackType) = (boss, attackType);
        Assert.Equal(damage, DamageUtil.clacMonsterAtkPlayer(_monster).damage);
    }

    [Fact]
    public void Even_the_strongest_armour_lets_a_little_damage_through()
    {
        // The defence is five times the monster's attack, yet no hit may fall to 0. What is left
        // is random, so each check runs 50 times against a range, and the range for the follower
        // is higher.
        Player.Defence = 500;
        _follower.curDef = 500;
        for (int i = 0; i < 50; i++)
        {
            Assert.InRange(DamageUtil.clacMonsterAtkPlayer(_monster).damage, 1, 2);
            Assert.InRange(DamageUtil.clacMonsterAtkFollowerFight(_monster, _follower).damage, 2, 4);
        }
    }

    [Fact]
    public void The_hero_blocks_before_he_dodges_but_can_do_neither_against_a_boss()
    {
        (Player.DodgeRate, Player.curBlockRate) = (1, 1);
        // Both rates are 1, so either could stop the hit, and the kind shows which was asked
        // first. A blocked hit still reports the full 100, so callers have to look at the kind and
        // not only at the number.
        Assert.Equal((HitKind.BlockedByPlayersSide, 100), Result(DamageUtil.clacMonsterAtkPlayer(_monster)));
        Assert.Equal((HitKind.Plain, 100), Result(DamageUtil.clacMonsterAtkPlayer(_monster, isByBoss: true)));
    }

    /// <summary>
    /// The skill takes the share <paramref name="rate"/> of the player's health. Health below 2500, which is 25 times the
    /// monster's damage, counts as 2500.
    /// </summary>
    [Theory]
    [InlineData(0.1f, 10000, 0, 1000)]
    [InlineData(0.1f, 1000, 0, 250)]
    [InlineData(0.1f, 10000, 0.25f, 750)]
    public void A_bosss_skill_takes_a_share_of_the_players_health(
        float rate,
        long health,
        float defence,
        long damage
    )
    {
        (Player.maxHp, Player.curDownBySkillDamageRate) = (health, defence);
        // In the last row the defence against skills comes off the share: 10000 × 0.1 × 0.75 =
        // 750.
        Assert.Equal((HitKind.Plain, damage), Result(DamageUtil.clacMonsterAtkPlayerBySkill(_monster, rate)));
    }

    /// <summary>
    /// The player's 17 is (10 + 1) × 1.5 = 16.5 rounded up. Wrecking does three times the prop's
    /// health, whatever the attack is. The skin is still worn when the hero drives, so the change
    /// from ByAffix to Plain shows that the car is asked first. Neither the skin nor the car helps
    /// a follower, who does 11 until his weapon has the Wrecker affix, and that one works even with
    /// a value of 0.
    /// </summary>
    [Fact]
    public void Some_bonuses_add_damage_to_props_and_others_wreck_them_at_once()
    {
        const int health = 500,
            ruin = 3 * health;
        var prop = new DestroyObj("car_a", dropKey: "", specialDropKey: "") { maxHp = health };
        Player.curUpToDestroyDamageRate = 0.5f;
        Assert.Equal((HitKind.Plain, 17), Result(DamageUtil.clacPlayerAtkDestroy(prop, isShot: false)));
        Player.ChosenSkin = HeroSkin.Lamplight; // in this skin the hero wrecks props
        Assert.Equal((HitKind.ByAffix, ruin), Result(DamageUtil.clacPlayerAtkDestroy(prop, isShot: false)));
        Registry.IsDriving = true;
        Assert.Equal((HitKind.Plain, ruin), Result(DamageUtil.clacPlayerAtkDestroy(prop, isShot: false)));
        Assert.Equal(
            (HitKind.Plain, 11),
            Result(DamageUtil.clacFollowerAtkDestroy(prop, shot: null, _follower))
        );
        _follower.InHand = Weapon(Affix(SuperAffix.Wrecker, value: 0));
        Assert.Equal(
            (HitKind.ByAffix, ruin),
            Result(DamageUtil.clacFollowerAtkDestroy(prop, shot: null, _follower))
        );
    }

    /// <summary>
    /// The hero's skill gets the random point, so 15 becomes 16 and a share of 0 still does 1. A
    /// follower's skill gets none: exactly 15, and 0 for nothing.
    /// </summary>
    [Fact]
    public void The_damage_of_a_skill_is_a_share_of_the_attack()
    {
        Assert.Equal((HitKind.Skill, 16), Result(DamageUtil.DamageOfHeroSkill(shareOfAttack: 1.5f)));
        Assert.Equal((HitKind.Skill, 1), Result(DamageUtil.DamageOfHeroSkill(shareOfAttack: 0)));
        Assert.Equal(
            (HitKind.Skill, 15),
            Result(DamageUtil.clacFollowerSkill(shareOfAttack: 1.5f, _follower))
        );
        Assert.Equal((HitKind.Skill, 0), Result(DamageUtil.clacFollowerSkill(shareOfAttack: 0, _follower)));
    }

    [Fact]
    public void An_affix_can_also_come_from_a_pet_or_a_body_tool()
    {
        // The first affix can't act and the second is sure to, so the result shows which of the
        // two was asked.
        var tool = Item(ItemKind.BodyTool);
        (tool.SuperAffix1, tool.SuperAffix2) = (
            Affix(SuperAffix.BoneBreaker, value: 1, chance: -1),
            Affix(SuperAffix.BoneBreaker, value: 2)
        );
        Player.BodyTools.Fitted[0] = tool;
        Assert.Null(Util.RollAffix(SuperAffix.BoneBreaker, Util.AllThatHeCarries)); // of two affixes of a kind, the first one decides
        Player.Pets.InSlots[1] = tool;
        Assert.Null(Util.RollAffix(SuperAffix.BoneBreaker, Util.WeaponAlone));
        Assert.Equal(2, Util.RollAffix(SuperAffix.BoneBreaker, Util.AllThatHeCarries)?.value1_ps);
        // Resetting the time after the successful roll makes sure that the null below comes from
        // survival mode and not from a wait between two affixes.
        Util.nextFireEpicByPlayerTime = 0;
        Registry.IsInSurvival = true;
        Assert.Null(Util.RollAffix(SuperAffix.BoneBreaker, Util.AllThatHeCarries));
    }

    [Fact]
    public void A_skill_with_four_shots_fires_one_to_four_of_them()
    {
        // With a first chance of 1 at least one shot is certain, and 400 rolls are enough for each
        // count to turn up. No shots to fire, or a chance below zero, gives 0.
        var counts = Enumerable
            .Range(0, 400)
            .Select(_ => Util.rndFireCount(count: 4, chanceOfFirst: 1))
            .ToHashSet();
        Assert.Equal([1, 2, 3, 4], counts.Order());
        Assert.Equal(
            (0, 0, 1),
            (
                Util.rndFireCount(count: 0, chanceOfFirst: 1),
                Util.rndFireCount(count: 5, chanceOfFirst: -1),
                Util.rndFireCount(count: 1, chanceOfFirst: 1)
            )
        );
    }
}

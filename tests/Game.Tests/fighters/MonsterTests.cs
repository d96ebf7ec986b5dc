/*
 * Checks how a MonsterObj gets its values, how it takes hits and buffs, and how much health a
 * destructible prop has. The constructor reads a row of the table by tier and mode, and
 * setSpecialPro, called through Prepare, then applies traits and the strength of a mode. The mode
 * flags in Registry therefore have to be set before a monster is made or prepared, and one mode is
 * switched off before the next is tried. The helper Monster overwrites the values of the table
 * with round numbers, so that the changes made by Prepare are easy to compute.
 */
namespace EmberWilds.Tests;

public sealed class MonsterTests : FighterGame
{
    private static MonsterObj Monster(long health = 1000, int attack = 100, string boss = Noted.Null)
    {
        var monster = new MonsterObj("lv_10", monsterType: MonsterType.Ordinary, boss, dropKey: "");
        (monster.curHp, monster.maxHp, monster.curAtk) = (health, health, attack);
        return monster;
    }

    /// <summary>
    /// Takes whichever little boss comes first in the table, because the tests need a boss but none
    /// in particular.
    /// </summary>
    private static string AnyBoss => GdeRootUtil.BossRoot.Keys.First(k => k.StartsWith("little_boss_"));

    /// <summary>
    /// Names the long row of flags once, so that a test states only the traits it is about.
    /// </summary>
    private static void Prepare(
        MonsterObj monster,
        bool isHighHp = false,
        bool isHighAtk = false,
        int template = 1
    ) =>
        monster.setSpecialPro(
            isHighHp,
            isLowHealth: false,
            isHighCriticalResistance: false,
            isHighHitRate: false,
            isHighDodge: false,
            isHighAtk,
            isLowAttack: false,
            isHighDefence: false,
            template: template
        );

    [Fact]
    public void Each_tier_of_monsters_reads_its_own_columns_of_the_table()
    {
        // A number that matches no tier: such a monster gets an attack of 0 instead of an
        // exception.
        const int noTier = 5;
        int[] tiers =
        [
            MonsterType.Ordinary,
            MonsterType.Spawned,
            MonsterType.BigBoss,
            MonsterType.LittleBoss,
            noTier,
        ];
        var row = GdeRootUtil.getRootData<GDEMonsterRootData>("lv_10")!;
        Assert.Equal(
            [row.atk_1, row.atk_1, row.atk_8, row.atk_9, 0],
            tiers.Select(tier => new MonsterObj("lv_10", tier, bossKey: "null", dropKey: "").curAtk)
        );
        // The table keeps health as text, hence the parsing.
        Assert.Equal(
            long.Parse(row.hp_9),
            new MonsterObj("lv_10", monsterType: MonsterType.LittleBoss, bossKey: "null", dropKey: "").maxHp
        );
        // The flag must be up before the constructor runs, since that is where the columns are
        // chosen; in a chapter an ordinary monster reads atk_map and hp_map.
        Registry.IsInChapter = true;
        var inChapter = new MonsterObj(
            "lv_10",
            monsterType: MonsterType.Ordinary,
            bossKey: "null",
            dropKey: ""
        );
        Assert.Equal((row.atk_map, long.Parse(row.hp_map)), (inChapter.curAtk, inChapter.maxHp));
        Registry.IsInChapter = false;
    }

    [Fact]
    public void Ordinary_and_spawned_monsters_hit_equally_hard_in_chapters()
    {
        Registry.IsInChapter = true;
        Assert.Equal(Attack(MonsterType.Ordinary), Attack(MonsterType.Spawned));
        Registry.IsInChapter = false;

        static int Attack(int monsterType) =>
            new MonsterObj("lv_335", monsterType, bossKey: "null", dropKey: "").curAtk;
    }

    [Fact]
    public void Modes_and_traits_change_a_monsters_values()
    {
        Registry.IsBreakingUpMeeting = true;
        var monster = Monster(attack: 101);
        // The two raises multiply: 1000 * 1.4 * 1.35 = 1890, whereas adding them up would give
        // 1750. Current and full health rise together.
        Prepare(monster, isHighHp: true, isHighAtk: true);
        // In this mode, monsters have 40 % more health, and the trait of high health adds 35 % to that
        Assert.Equal((1890L, 1890L, 132), (monster.curHp, monster.maxHp, monster.curAtk));
        Registry.IsBreakingUpMeeting = false;

        // Two of the three rates lie beyond the limit on purpose. Health takes its 0.5 in full and
        // becomes 1500, defence is cut from 1.2 to 0.8, and attack from -3 to -0.8, which leaves
        // 20 of 100.
        Registry.IsInGuildMine = true;
        (Player.curGuildMine_hp_Rate, Player.curGuildMine_def_Rate, Player.curGuildMine_atk_Rate) = (
            0.5f,
            1.2f,
            -3
        );
        var boss = Monster(boss: AnyBoss);
        Prepare(boss);
        Assert.Equivalent(
            new
            {
                curHp = 1500L,
                maxHp = 1500L,
                curDefRate = 0.8f, // no value changes by more than 80 %
                curAtk = 100 - 80,
            },
            boss
        );
        Registry.IsInGuildMine = false;

        Registry.IsInMine = true;
        (
            Registry.StrengthenedMineColours,
            Registry.MineStrengthOfFirstColour,
            Registry.MineStrengthOfSecondColour
        ) = (OrePair.RedAndGreen, 1.5f, 2);
        // The template decides the colour and so which value grows. Red, the first colour, turns
        // its 1.5 into an attack of 150 and keeps its defence; green keeps its attack of 100 and
        // gains a defence rate of 0.5.
        var (red, green) = (Monster(), Monster());
        Prepare(red, template: (int)Monster_All_Pb.kuang_red_near_1);
        Prepare(green, template: (int)Monster_All_Pb.kuang_green_near_1);
        Assert.Equivalent(new { curAtk = 150, curDefRate = 0f }, red);
        Assert.Equivalent(new { curAtk = 100, curDefRate = 0.5f }, green);
    }

    /// <summary>From level 40 on, monsters with the values of the table would be too weak for a player of the same level.</summary>
    [Fact]
    public void Mutants_and_hunted_monsters_are_stronger_than_the_table_says()
    {
        BeAtLevel(200);
        Registry.IsInHuntingContest = true;
        // The record still holds the value of the table, so each monster is compared with its own
        // row.
        Assert.True(Monster("lv_195").curAtk > 2 * Monster("lv_195").Record.atk_1);
        Registry.IsInHuntingContest = false;

        Registry.IsInMutantFight = true;
        Assert.True(Mutant(Rarity.Green).maxHp > 2 * long.Parse(Mutant(Rarity.Green).Record.hp_9));
        // Health is a whole number, so the ratio of the rarities is only close to 2.
        Assert.Equal(2, Mutant(Rarity.Blue).maxHp / (double)Mutant(Rarity.Green).maxHp, tolerance: 0.01);
        Registry.IsInMutantFight = false;

        // Hides the helper of the same name in this test, because that one would overwrite the
        // values that are to be compared with the table.
        static MonsterObj Monster(string level) => new(level, MonsterType.Ordinary, Noted.Null, dropKey: "");

        static MonsterObj Mutant(int rarity)
        {
            // The rarity of a mutant comes from the account, so it has to be set before the
            // monster is made and prepared.
            Registry.Account = new SysObj { MutantRarity = rarity, MutantWeakeningStep = 1 };
            var mutant = new MonsterObj("lv_208", MonsterType.LittleBoss, AnyBoss, dropKey: "");
            Prepare(mutant);
            return mutant;
        }
    }

    [Fact]
    public void A_boss_renews_its_shield_once_at_each_given_share_of_its_health()
    {
        var boss = Monster(boss: AnyBoss);
        boss.blockStepArr = ["0.7", "0.4"];
        // Each attack is written as "skill,value"
        boss.bossAttackOrderArr = ["1,10", "2,20", "3,30"];
        // At full health no step is reached, which gives -1. At 500 of 1000 the step 0.7 is passed
        // and reported as index 0, but only by the first call. At 400 the share is exactly 0.4,
        // and that already counts as reached.
        Assert.Equal(-1, boss.checkInBlockStep());
        boss.changeHp(-500, HitKind.Plain);
        Assert.Equal((0, -1), (boss.checkInBlockStep(), boss.checkInBlockStep()));
        boss.changeHp(-100, HitKind.Plain);
        Assert.Equal(1, boss.checkInBlockStep());
        // Turns wrap around the three attacks: turn 4 is index 1, "2,20", with the type "2", and
        // turn -1 is the last, "3,30", with the rate "30".
        Assert.Equal(
            ("2", "30"),
            (boss.getCurAttackOrderStr_type(turn: 4), boss.getCurAttackOrderStr_rate(turn: -1))
        );
        // The share is taken of the full health, 1000 * 0.25 = 250, not of the 400 left. The calls
        // in the tuple below run from left to right, so the shield goes from 250 to 150 and then
        // stops at 0.
        boss.RenewShield(shareOfHealth: 0.25f);
        // Whatever its sign, the number is taken off the shield
        Assert.Equal((250L, 150L, 0L), (boss.FullShield, boss.changeBlockHp(-100), boss.changeBlockHp(500)));
    }

    /// <summary>
    /// The kind of hit can overrule the amount: a loss of 1 kills outright or brings the monster
    /// down to 1. Plain changes stay between 0 and the full 1000.
    /// </summary>
    [Theory]
    [InlineData(-300, HitKind.Plain, 700)]
    [InlineData(-3000, HitKind.Plain, 0)]
    [InlineData(-1, HitKind.Finishing, 0)]
    [InlineData(-1, HitKind.LeavesOneHealth, 1)]
    [InlineData(50, HitKind.Plain, 1000)]
    public void Some_hits_always_kill_a_monster_and_some_leave_it_one_point_of_health(
        int change,
        int kind,
        int left
    ) => Assert.Equal(left, Monster().changeHp(change, kind));

    [Fact]
    public void Buffs_on_monsters_never_stack()
    {
        var monster = Monster();
        Assert.True(
            monster.addBuff(Buff(BuffKind.MonsterBleeding, mostStacks: 5, mainType: BuffNature.Wound))
        );
        // The second buff isn't added, hence false, but the first takes over its level and source
        // value. The permitted five stacks play no part on a monster.
        Assert.False(
            monster.addBuff(Buff(BuffKind.MonsterBleeding, level: 2, mostStacks: 5, valueFromSource: 7))
        );
        var buff = Assert.Single(monster.buffList);
        Assert.Equivalent(
            new
            {
                StackCount = 1,
                type_sub_level = 2,
                ValueFromSource = 7f,
                Seconds = 10f + 1, // a wound lasts a second longer than its record says
            },
            new
            {
                buff.StackCount,
                buff.Record.type_sub_level,
                buff.ValueFromSource,
                buff.Seconds,
            }
        );
    }

    [Fact]
    public void The_health_of_a_prop_depends_on_the_strongest_weapon_that_the_player_carries()
    {
        var weapons = Player.UsualWeapons;
        weapons.Slots[EquipType.Melee] = weapons.InHand = new WeaponObj(
            recordKey: "",
            Item(ItemKind.Weapon, atk: 25),
            fighter: FighterId.Player
        );
        weapons.Slots[EquipType.Handgun] = new WeaponObj(
            recordKey: "",
            Item(ItemKind.Weapon, atk: 40),
            fighter: FighterId.Player
        );
        // Attack is set by hand and the stats aren't computed again, so it stays at 100 whatever
        // the weapons would add.
        Player.Attack = 100;
        // The text holds the key of the drop and the rate of spawned monsters, parted by "|".
        // Equal limits of 2 in the record leave no room for chance in the health.
        var prop = new DestroyObj(
            GdeRootUtil.DestroyRoot.Keys.First(),
            "drop_1|30",
            specialDropKey: "my_drop_null"
        )
        {
            Record = new GDEDestroyRootData { hpStart = 2, hpEnd = 2 },
        };
        // The expected 230 equals 2 * (100 - 25 + 40): the weapon in hand is exchanged for the
        // better one in the sum.
        prop.setHpNow();
        // The damage is computed with the better weapon, which isn't the one in hand
        Assert.Equal((230L, 30, "drop_1"), (prop.maxHp, prop.spawnMonsterRate, prop.dropKey));
        // Health that was set once is kept, so a second call with a far higher attack changes
        // nothing.
        Player.Attack = 9999;
        prop.setHpNow();
        Assert.Equal(230, prop.curHp);
    }
}

/*
 * Checks the numbers, talents, levels, healing and saved state of followers, the experience of
 * slots, and the profile of another player. Tests that need exact numbers call Follower, which
 * strips weapon and gear, puts in a record with 100 attack and 1000 health, registers the follower
 * and computes the stats. Tests of saving and of levelling make a FollowerFightObj directly,
 * because they are about what it reads for itself. After a record is changed by hand, ComputeStats
 * has to run before the values are read.
 */
using System.Text.Json.Nodes;

namespace EmberWilds.Tests;

public sealed class FollowerTests : FighterGame
{
    /// <summary>Makes a follower for the first slot, without gear.</summary>
    private FollowerFightObj Follower(string picks = Noted.None)
    {
        var follower = new FollowerFightObj(FollowerFight_All_Pb.Cowboy) { InHand = null };
        follower.Gear.Slots.AsSpan().Clear();
        follower.Record = new GDEFollowerFightRootData
        {
            atk = 100,
            hp = 1000,
            crtical = 0.1f,
        };
        // The talents are replaced as well, so the picks come from the argument and not from what
        // the constructor set up.
        follower.Talents = new("Cowboy", picks);
        Registry.Follower = Registry.AssignedFollower = follower;
        // With a new follower the game also gives plain gear to a player who wears none
        Player.UsualGear.Slots.AsSpan().Clear();
        Player.ComputeStats();
        // The constructor worked with another record, gear and talents, so the numbers have to be
        // computed again after the exchange.
        follower.ComputeStats();
        return follower;
    }

    [Fact]
    public void A_new_follower_brings_a_weapon_and_gear_which_are_saved()
    {
        var first = Registry.Follower = new FollowerFightObj(FollowerFight_All_Pb.Girl_Hunter);
        Assert.Equal(
            (17, "ak2_10_4", 5),
            (first.curLevel, first.InHand?.Item.Key, first.Gear.Slots.Count(e => e != null))
        );
        Assert.All(first.Gear.Slots, e => Assert.False(e!.Item.IsWornByPlayer));
        // The second object below is given only the kind of follower, so it can know the lowered
        // health and the same weapon only from what was saved.
        first.changeHp(-200, showsGainInHud: false);
        var again = new FollowerFightObj(FollowerFight_All_Pb.Girl_Hunter, isSecond: true);
        Assert.Equal((first.curHp, first.InHand!.Item), (again.curHp, again.InHand?.Item));
    }

    [Fact]
    public void A_follower_without_gear_has_the_values_of_its_record_and_adds_to_the_players_rating()
    {
        var follower = Follower();
        // Equivalent compares just the members named here and ignores the others. The power is
        // 1000 + 100 * 3.75 = 1375.
        Assert.Equivalent(
            new
            {
                curAtk = 100,
                curDef = 0,
                maxHp = 1000L,
                basePower = 1000L + 375, // a point of attack is worth 3.75 of health
                curCrticalRate = 0.1f,
            },
            follower
        );
        // The first number is the player's own part, the second what the follower adds.
        Assert.Equal(1750 + 413, Player.PowerRating);

        // A slot at level 0 is full with 20 points, which the breakthrough needs. The test doesn't
        // call ComputeStats afterwards, so the extra 20 health must reach the player through
        // breakNow itself.
        Player.FollowerBreaks.getBreakObj(isSecond: false).curExp = 20;
        Player.FollowerBreaks.getBreakObj(isSecond: false).breakNow();
        Assert.Equal((1000L + 20, 10), (Player.maxHp, Player.Defence));
    }

    [Fact]
    public void Base_health_is_rounded_down_and_health_in_the_fight_up()
    {
        var follower = Follower();
        // With a base of 1001 the bonus of the sub-levels leaves a fraction between 1151 and 1152,
        // which makes the two ways of rounding tell apart.
        follower.Record.hp = 1001;
        follower.SlotBreaks.SubLevelsInAll = 50;
        follower.ComputeStats();
        Assert.Equal((1151L, 1152L), (follower.LastingHealth, follower.maxHp));
    }

    /// <summary>
    /// Half of 1 is rounded down to no loss at all, and half of 7 to 3. Half of 5000 exceeds the
    /// 1000 he has, so health stops at 0, and a gain stops at the maximum.
    /// </summary>
    [Theory]
    [InlineData(-1, 1000)]
    [InlineData(-7, 1000 - 3)]
    [InlineData(-5000, 0)]
    [InlineData(50, 1000)]
    public void A_follower_loses_half_of_the_damage_rounded_down(int change, int left)
    {
        var follower = Follower();
        follower.changeHp(change, showsGainInHud: false);
        Assert.Equal(left, follower.curHp);
    }

    [Fact]
    public void A_follower_gains_an_extra_quarter_of_his_health_from_healing_items_but_not_from_regeneration()
    {
        var follower = Follower();
        // Starting from 1 leaves room below the maximum of 1000. The item gives 5 % (50) and the
        // extra quarter (250), which makes 301; the plain healing of 1 % then adds only 10.
        follower.curHp = 1;
        follower.ApplyEffect(effectType: ItemEffect.Heal, effectValue: 5, showsGainInHud: false);
        Assert.Equal(1 + 50 + 250, follower.curHp);
        follower.Heal(percent: 1, showsGainInHud: false);
        Assert.Equal(1 + 50 + 250 + 10, follower.curHp);
    }

    [Theory]
    [InlineData(TalentKind.Attack, 150, 0.1f)]
    [InlineData(TalentKind.Critical, 100, 0.1f)] // this talent raises only the player's value
    public void Only_some_talents_raise_a_followers_stats(int kind, int attack, float critical)
    {
        var follower = Follower(picks: "a");
        // The pick "a" makes the first talent of the list active, so its record is the one to
        // replace. With 0.5 the attack becomes 100 * 1.5 = 150.
        follower.Talents.allTalentList[0].Record = new() { type = kind, value1_float = 0.5f };
        follower.ComputeStats();
        Assert.Equal((attack, critical), (follower.curAtk, follower.curCrticalRate));
    }

    [Fact]
    public void Each_row_has_the_talent_that_was_picked_and_a_reset_takes_all_back()
    {
        const int Picks = 5;
        // Two talents stand in each row: "b" chose the second, and anything else the first
        var talents = new FollowerFightTalentListObj("Cowboy", "b,x");
        // The list holds two talents for each row, so a row starts at index 2 * row: "b" in row 0
        // is index 1, and "x" in row 1 counts as the first talent, index 2.
        Assert.Equal(
            [talents.allTalentList[1], talents.allTalentList[2]],
            new[] { talents.PickOf(row: 0), talents.PickOf(row: 1) }
        );

        var follower = Follower();
        var immune = follower.Talents;
        // Indexes 0 and 3 are the first talent of row 0 and the second of row 1, just the ones
        // picked below. Their records are set before the picks, so that picking meets the new
        // types.
        immune.allTalentList[0].Record = new GDETalentRootData { type = FollowerSkillKind.PoisonProof };
        immune.allTalentList[3].Record = new GDETalentRootData { type = FollowerSkillKind.Charge, cd = 9 };
        immune.addOneNewTalent(col: 1);
        immune.addOneNewTalent(col: 2);
        Assert.Equal(9, Assert.Single(immune.curFollowerSkill).curTimeCd);
        Assert.Equal("a,b", SaveUtil.getFollowerFightInfo(FollowerFight_All_Pb.Cowboy)[Picks]);
        // The poison is refused although alwaysLands is set, so immunity goes before it; the burn
        // shows that other buffs still arrive.
        follower.addBuff(Buff(BuffKind.Poison), alwaysLands: true);
        follower.addBuff(Buff(BuffKind.Burn), alwaysLands: true);
        Assert.Equal(BuffKind.Burn, Assert.Single(follower.Buffs.buffList).Record.sub_type);
        // A reset has to undo three things: the immunity, the list of skills and the saved picks.
        immune.resetAllTalent();
        Assert.Equal(
            (false, 0, Noted.None),
            (
                immune.IsImmuneToPoison,
                immune.curFollowerSkill.Count,
                SaveUtil.getFollowerFightInfo(FollowerFight_All_Pb.Cowboy)[Picks]
            )
        );
    }

    /// <summary>A sub-level takes 10 points of experience.</summary>
    [Theory]
    [InlineData(0, 0, 20, false, 0)]
    [InlineData(0, 20, 20, true, 2)]
    [InlineData(3, 40, 100, false, 2 + 4 + 8 + 4)]
    [InlineData(5, 160, 160, true, 2 + 4 + 8 + 10 + 14 + 16)]
    [InlineData(6, 0, 200, false, 2 + 4 + 8 + 10 + 14 + 16)]
    [InlineData(26, 50, 1150, true, 1236 + 5)] // the last level counts as full, whatever experience it has
    public void A_slot_full_of_experience_needs_a_breakthrough(
        int level,
        int experience,
        int full,
        bool mustBreak,
        int subLevels
    )
    {
        // The filled levels count in full and the current one by its experience: level 3 with 40
        // points has 2 + 4 + 8 from levels 0 to 2, which take 20, 40 and 80 points, and 40 / 10 =
        // 4 of its own, 18 in all. A breakthrough is due when the experience reaches maxExp.
        var slot = new FFightBreakObj(level, experience, isSecond: false);
        Assert.Equivalent(
            new
            {
                maxExp = full,
                isMustBreak = mustBreak,
                curSubLevel = subLevels,
                isMaxLevel = level == 26,
            },
            slot
        );
    }

    [Fact]
    public void Another_players_profile_brings_his_gear_accessories_and_gems()
    {
        var hat = new CollectObj("hat_10_6", 1);
        var stone = new CollectObj("stone1_0_3", 1);
        (hat.FirstStone, hat.Gems[1]) = (stone, new CollectObj(ItemKey.PurpleAttackGem, 1));
        // Keys of gear say the kind, the level and the rarity. base_info: name | level of the shelter | level of the
        // player | points of achievements
        var other = new OtherPlayerObj(
            new JsonObject
            {
                ["base_info"] = "NULL|4|30|0",
                ["weapon_list"] = "null|null|null|near3_5_2*1",
                ["equip_list"] = $"null|null|null|hat_10_6*{hat.OwnKey}|armor_10_1*x|null|null",
                ["item_about_list"] =
                    $"{ItemRecord.InBag(hat)}|{ItemRecord.InBag(stone)}|near3_5_2*1*y*broken",
            }
        );
        // The name "NULL" is replaced by a fixed one, and another player starts with full health.
        Assert.Equal(("神秘组织", 30, other.maxHp), (other.playerName, other.curLevel, other.curHp));
        var worn = other.Gear.Worn(EquipType.Hat)!.Item;
        Assert.Equal((stone.OwnKey, ItemKey.PurpleAttackGem), (worn.FirstStone?.OwnKey, worn.Gems[1]?.Key));
        Assert.Equal(
            (20, EquipType.LongGun, WeaponFamily.Rifle),
            (other.InHand!.RoundsInClip, other.InHand.Record.type, other.InHand.Record.sub_type)
        );
        other.changeHp(-other.maxHp, showsGainInHud: false);
        other.addBuff(Buff(BuffKind.HealthUp, value: 0.5f)); // any change of the other player's values gives him his full health back
        Assert.Equal(other.maxHp, other.curHp);
    }

    /// <summary>
    /// A follower begins at level 17, and rises only if he is no more than one level behind the player. The console of
    /// testers, which raises the player by several levels at once, allows more.
    /// </summary>
    [Theory]
    [InlineData(20, 21, 0, 21)]
    [InlineData(20, 25, 5, 25)]
    [InlineData(15, 20, 5, 20)]
    [InlineData(238, 243, 5, 240)]
    [InlineData(20, 22, 0, 20)]
    [InlineData(10, 11, 0, 17)]
    [InlineData(240, 241, 0, 240)]
    public void A_follower_rises_with_the_player_and_is_healed(int from, int to, int levelsAtOnce, int level)
    {
        Player.curLevel = from;
        // Health of 1 makes the healing visible: it stays 1 if he doesn't rise.
        var follower = new FollowerFightObj(FollowerFight_All_Pb.Cowboy) { curHp = 1 };
        (int before, long health) = (follower.curLevel, follower.maxHp);
        Player.curLevel = to;
        follower.CatchUpWithPlayer(levelsAtOnce);
        // For 20, 22, 0 the gap of two levels is too wide and he stays at 20. For 238, 243, 5 the
        // gap is allowed, but he stops at 240. For 10, 11, 0 he already stands at 17, above the
        // player.
        bool hasRisen = level > before;
        Assert.Equal((level, $"Cowboy_level_{level}"), (follower.curLevel, follower.Record.Key));
        Assert.Equal((hasRisen, hasRisen), (follower.maxHp > health, follower.curHp == follower.maxHp));
    }

    [Fact]
    public void A_follower_who_is_read_anew_has_no_buffs()
    {
        var follower = Follower();
        follower.addBuff(Buff(BuffKind.Burn), alwaysLands: true);
        // Reading the saved data must empty the list of buffs, or the burn would outlast it.
        follower.readLocalData();
        Assert.Empty(follower.Buffs.buffList);
    }
}

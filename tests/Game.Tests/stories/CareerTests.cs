/*
 * Adds one source of strength after another to the same player and compares the totals after each
 * step. Reach sets the level's base values, the lines before it put on gear or raise skills, and
 * Counted recomputes and reads the result. Nothing is taken off except the weapon that another
 * replaces, so each expected value builds on the steps before, and a changed step shifts the later
 * ones.
 */
namespace EmberWilds.Tests;

/// <summary>Follows one player through ten levels.</summary>
public sealed class CareerTests : FighterGame
{
    /// <param name="Rating">Health, 3.75 times the attack and 37.5 times the defence, each rounded up.</param>
    private record Strength(int Attack, int Defence, long Health, int Rating);

    /// <summary>
    /// Worn from level 20 on. The last step puts a stone into this same piece while it is worn.
    /// </summary>
    private CollectObj _hat = null!;

    [Fact]
    public void All_sources_of_strength_add_up_at_every_level()
    {
        Reach(level: 1, atk: 30, def: 0, hp: 155);
        // The rating is 155 + 113 + 0 = 268, as 3.75 × 30 = 112.5 is rounded up.
        Assert.Equal(new Strength(Attack: 30, Defence: 0, Health: 155, Rating: 268), Counted());

        var blade = Item(ItemKind.Weapon, rarity: Rarity.Blue, atk: 40);
        blade.Affix1 = new GDEEquipEpicRootData { type = AffixKind.OwnAttack, value1_float = 0.12f };
        Wield(blade);
        Reach(level: 10, atk: 60, def: 3, hp: 268);
        // The affix raises only the blade's own attack: 40 × 1.12 = 44.8, and with the level's 60
        // that is 104.8, rounded up to 105. Taken from the whole 100 it would have given 112.
        Assert.Equal(new Strength(Attack: 105, Defence: 3, Health: 268, Rating: 775), Counted());

        _hat = Item(ItemKind.Equipment, rarity: Rarity.Gold, atk: 7, def: 33, hp: 121);
        _hat.EquipRecord!.type = EquipType.Hat;
        _hat.Gems[0] = Gem(kind: GemKind.Defence, value: 0.05f);
        _hat.MarkWorn(isWorn: true, byPlayer: true);
        Wear(slot: 3, _hat);
        Player.GearBreaks.eqBreakArr[4] = new EqBreakObj(level: 2, exp: 30);
        Reach(level: 20, atk: 90, def: 6, hp: 380);
        // Level and bare hat come to 39 defence and 501 health. The gem and the break of the hat's
        // place bring the rest, up to 44 and 512.
        Assert.Equal(new Strength(Attack: 143, Defence: 44, Health: 512, Rating: 2699), Counted());

        var pet = Item(ItemKind.Pet, rarity: Rarity.Orange, atk: 50);
        (pet.Record.valueType1, pet.Record.value1, pet.PetStars, pet.IsWorn) = (
            StatKind.Attack,
            0.1f,
            3,
            true
        );
        Player.Pets.InSlots[0] = pet;
        (Player.Pets.SlotLevels[0], Player.Pets.SlotBreaks[0]) = (12, new PetBreakObj(level: 1, exp: 10));
        Reach(level: 32, atk: 130, def: 10, hp: 530);
        // Health rises by 150, which is just the level's gain from 380 to 530, so the pet adds
        // none.
        Assert.Equal(new Strength(Attack: 680, Defence: 52, Health: 662, Rating: 5162), Counted());

        Player.BodyTools.Fitted[0] = Tool("bodyTool2_0_6", level: 11, step: 3);
        Player.Kits.Fitted[0] = Kit("kit3_0_5", level: 5, step: 2);
        Reach(level: 40, atk: 160, def: 13, hp: 640);
        // The level itself brings only 30 attack, 3 defence and 110 health more than before. The
        // other 528, 121 and 3578 come from the tool and the kit.
        Assert.Equal(new Strength(Attack: 1238, Defence: 176, Health: 4350, Rating: 15593), Counted());

        // Because of its quality, the rifle has only half of its 900 attack.
        var rifle = Item(ItemKind.Weapon, rarity: Rarity.Orange, atk: 900);
        // A piece with a quality below 0 isn't identified yet
        (rifle.OrangeQuality, rifle.FirstStone) = (
            -0.5f,
            Stone(kind: StoneKind.Attack, value: 0.2f, breaks: 3)
        );
        Wield(rifle);
        Reach(level: 60, atk: 230, def: 20, hp: 900);
        // Only the weapon has changed, so defence and health rise by the level's 7 and 260 alone.
        // The blade's 44.8 attack is gone, as the rifle takes its slot.
        Assert.Equal(new Strength(Attack: 1868, Defence: 183, Health: 4610, Rating: 18478), Counted());

        var part = Item(ItemKind.MechPart, rarity: Rarity.Orange, atk: 400);
        (part.MechPartLevel, part.AddOn1) = (
            30,
            new GDEJiJiaRootData { type = MechKind.OwnAttack, value1_float = 0.1f }
        );
        Player.Mech.Parts[0] = new JiJiaObj(recordKey: "", part);
        var wing = Item(ItemKind.Wing, rarity: Rarity.Gold, atk: 10, def: 10);
        (wing.wing_level, wing.Record.subType) = (20, StatKind.Defence);
        Player.Wings.WingArr[1] = wing;
        Reach(level: 90, atk: 330, def: 30, hp: 1280);
        // Health again grows by the level's 380 only. Defence grows by 80, of which the level
        // brings 10.
        Assert.Equal(new Strength(Attack: 3847, Defence: 263, Health: 4990, Rating: 29280), Counted());

        (Player.Cores.skill_atk_up_rate, Player.Cores.skill_hp_up_rate) = (0.09f, 0.04f);
        Player.Talents.FirstColumn = new()
        {
            ["row_0"] =
            [
                new("talent1_1_a", col: 1, row: 1, level: 5)
                {
                    Record = new() { type = TalentKind.Health, value1_float = 0.02f },
                },
            ],
        };
        Player.Research.Columns["col0"] =
        [
            new("science1_1", col: 1, row: 1, level: 4)
            {
                Record = new() { type = ScienceKind.Defence, value1 = 0.015f },
            },
        ];
        Reach(level: 130, atk: 470, def: 44, hp: 1800);
        // The shares are added and not multiplied: 4990 + 520 from the level is 5510 health, and 4
        // % from the cores with 5 × 2 % from the talent makes 6281.4, rounded up to 6282.
        // Multiplied they would have given over 6300.
        Assert.Equal(new Strength(Attack: 4335, Defence: 293, Health: 6282, Rating: 33527), Counted());

        Player.Titles.allTitleList.Add(
            new TitleObj(
                new GDETitleRootData { effect_type = StatKind.Defence, effect_value = 0.1f },
                cur_progress: 0,
                isEarned: 1,
                isWorn: 1,
                isShown: 0,
                isNewlyEarned: 0
            )
        );
        Player.OwnRank.Number = 2;
        Player.OwnRank.allPlayerStepList =
        [
            new() { effect_type = StatKind.Attack, effect_value = 25 },
            new() { effect_type = StatKind.Health, effect_value = 300 },
        ];
        Player.CollectionBook.PetRows[new GDEItemRootData { valueType2 = StatKind.Health, value2 = 7 }] =
        [
            .. Enumerable.Repeat(HonorBook.Lit, 5),
            HonorBook.Missing,
        ];
        Player.GuildSkills.Columns["col0"] =
        [
            new("guild_skill_1_1", col: 1, row: 1, level: 3)
            {
                Record = new() { type = ScienceKind.Attack, value1 = 0.01f },
            },
        ];
        Reach(level: 180, atk: 650, def: 62, hp: 2480);
        Assert.Equal(new Strength(Attack: 4690, Defence: 341, Health: 7543, Rating: 37919), Counted());

        // The buff ends after a while, so the rating leaves out its 15 % attack
        _hat.FirstStone = Stone(
            kind: StoneKind.Defence,
            value: 0.1f,
            breaks: 5,
            rarity: Rarity.Pink,
            share: 0.05f
        );
        Player.Buffs.buffList.Add(Buff(BuffKind.AttackUp, value: 0.15f));
        Reach(level: 240, atk: 860, def: 83, hp: 3268);
        // Without the buff the attack is 4938, and the rating is 8441 + 18518 + 15000 = 41959.
        // With the full 5565 the middle part would have been 20869.
        Assert.Equal(new Strength(Attack: 5565, Defence: 400, Health: 8441, Rating: 41959), Counted());
    }

    /// <summary>
    /// Gives the base values by hand, so the expected totals don't hang on the game's level table.
    /// It replaces the player's whole record but leaves all gear and skills as they are.
    /// </summary>
    private void Reach(int level, int atk, int def, int hp)
    {
        Player.curLevel = level;
        Player.Record = new GDEPlayerRootData
        {
            level = level,
            atk = atk,
            def = def,
            hp = hp,
            exp = "0",
            next_exp = "1000",
        };
    }

    private Strength Counted()
    {
        Player.ComputeStats();
        return new(Player.Attack, Player.Defence, Player.maxHp, Player.PowerRating);
    }

    /// <summary>
    /// The slot and the hand share one object, so both change together and the former weapon no
    /// longer counts.
    /// </summary>
    private void Wield(CollectObj weapon) =>
        Player.UsualWeapons.Slots[EquipType.Melee] = Player.UsualWeapons.InHand = new WeaponObj(
            recordKey: "",
            weapon,
            fighter: FighterId.Player
        );

    private static CollectObj Gem(int kind, float value)
    {
        var gem = Item(ItemKind.Gem);
        (gem.Record.subType, gem.Record.value1) = (kind, value);
        return gem;
    }

    /// <summary>
    /// The breaks are stored as the stone's accessory stars, and the share is 0 unless a test asks
    /// for one.
    /// </summary>
    private static CollectObj Stone(
        int kind,
        float value,
        int breaks,
        int rarity = Rarity.Red,
        float share = 0
    )
    {
        var stone = Item(ItemKind.Stone, rarity);
        stone.StoneRecord = new GDEStoneRootData
        {
            type = kind,
            value1_float = value,
            value1_ps = share,
        };
        stone.StarsOfAccessory = breaks;
        return stone;
    }

    /// <summary>
    /// The level isn't set directly: the tool gains 1 experience along with the record of the level
    /// it shall reach, found under its link key and the level, with "_11" at the end for level 11.
    /// Needed looks that record up, so the level has to be in the game's data.
    /// </summary>
    private static CollectObj Tool(string key, int level, int step)
    {
        var tool = new CollectObj(key, 1, withoutAffixes: true) { body_tool_step = step };
        tool.GainToolExperience(
            exp: 1,
            GdeRootUtil.Needed<GDEBodyToolRootData>($"{tool.Record.link_key}_{level}")
        );
        return tool;
    }

    private static CollectObj Kit(string key, int level, int step)
    {
        var kit = new CollectObj(key, 1, withoutAffixes: true) { kit_step = step };
        kit.GainKitExperience(
            exp: 1,
            GdeRootUtil.Needed<GDEBodyToolRootData>($"{kit.Record.link_key}_{level}")
        );
        return kit;
    }
}

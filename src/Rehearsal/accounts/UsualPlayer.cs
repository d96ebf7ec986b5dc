namespace EmberWilds.Rehearsal;

/// <summary>Gives the player what a usual player has at a level.</summary>
public sealed class UsualPlayer
{
    public const int FirstTalentLevel = 5;

    private const int FirstFollowerLevel = 17,
        SecondFollowerLevel = 40,
        FirstBladeLevel = 10,
        FirstLevelHandedOn = 20, // gear below this level is worse than what the followers brought along
        FirstPetLevel = 3,
        FirstRarePetLevel = 46, // players have this level on the seventh day, whose gift contains a rare pet
        SlotOfRarePets = 1;

    private const string FirstMake = "_1_1";

    private static readonly string[] Stones = ["stone12_0_", "stone13_0_", "stone14_0_"];

    private static readonly string[] Gems = ["rock1_0_", "rock2_0_", "rock3_0_"];

    private readonly Func<string, double> _owned;
    private readonly int _level;
    private readonly PlayerObj _player;
    private int _stones,
        _gems,
        _bookRows;

    private UsualPlayer(PlayerObj player, Func<string, double> owned) =>
        (_player, _level, _owned) = (player, player.curLevel, owned);

    public static void Equip(Func<string, double> owned)
    {
        var usual = new UsualPlayer(Registry.Player, owned);
        usual.WearGear();
        usual.TakePets();
        usual.FitTools();
        usual.FitMech();
        usual.FitCores();
        usual.Learn();
        usual.TakeFollowers();
        usual.CarryOtherWeapons();
        usual._player.GrowthGuide.MeasureAll();
        usual._player.ComputeStats();
    }

    public static Func<string, double> OwnedAt(int level)
    {
        using var table = new CsvFile(
            Path.Combine(World.Current.Setup.ContentFolder, "data", "usual_player.csv")
        );
        while (table.Read())
        {
            if (int.Parse(table[0]) != level)
                continue;
            var values = table.Columns.Index().ToDictionary(c => c.Item, c => double.Parse(table[c.Index]));
            return curve => values[curve];
        }
        throw new ArgumentOutOfRangeException(nameof(level), level, "no player has this level");
    }

    /// <summary>Steps and levels are rounded down: 3.9 becomes 3.</summary>
    private int Whole(string curve) => (int)(_owned(curve) + 1e-9);

    private void WearGear()
    {
        foreach (var record in _player.GearBreaks.eqBreakArr)
            Break(record, Whole(curve: "own_gear_break"));
        // Gear has the levels 4, 5, 10, 20 and so on; only the first pistol has level 1
        string weapon = _level < 10 ? "usp1" : "ak1";
        int gearLevel =
            _level < 5 ? 4
            : _level < 10 ? 5
            : _level / 10 * 10;
        string[] parts = Consts.allEqKey.Split('|');
        var weapons = _player.UsualWeapons;
        weapons.changeOneWeapon(
            Filled(
                $"{weapon}_{(_level < 5 ? 1 : gearLevel)}_{Graded(curve: "own_rarity", thing: 0)}",
                StatKind.Attack
            )
        );
        weapons.setCurWeapon(Array.FindIndex(weapons.Slots, w => w != null));
        for (int i = 0; i < parts.Length; i++)
            _player.UsualGear.changeOneEquip(
                Filled(
                    GradedKey.OfLevel(parts[i], gearLevel, Graded(curve: "own_rarity", i + 1)),
                    i % 2 == 0 ? StatKind.Defence : StatKind.Health
                )
            );
    }

    /// <summary>Gives the player his pets.</summary>
    private void TakePets()
    {
        for (int slot = 0; slot < Consts.pet_open_lv.Length; slot++)
        {
            bool isForRare = slot == SlotOfRarePets;
            if (_level < Math.Max(isForRare ? FirstRarePetLevel : FirstPetLevel, Consts.pet_open_lv[slot]))
                continue;
            int rarity = Graded(curve: "own_pet_rarity", slot);
            var pet = Filled(
                GradedKey.Of($"pet{slot + 1}", isForRare ? Math.Max(Rarity.Orange, rarity) : rarity),
                slot switch
                {
                    1 => StatKind.Health,
                    3 => StatKind.Defence,
                    _ => StatKind.Attack,
                }
            );
            pet.PetStars = Graded(curve: "own_pet_star", slot);
            _player.Pets.SlotLevels[slot] = _level;
            if (slot < _player.Pets.SlotBreaks.Count)
                Break(_player.Pets.SlotBreaks[slot], Whole(curve: "own_pet_break"));
            _player.Pets.PutIntoSlot(pet, slot);
        }
    }

    private void FitTools()
    {
        int planned = Whole(curve: "own_tool_level");
        for (int i = 0; i < Whole(curve: "own_tools"); i++)
        {
            int rarity = Graded(curve: "own_tool_rarity", i),
                toolLevel = Math.Min(planned, BodyTools.Rules.HighestLevel(rarity));
            var tool = New(GradedKey.Of($"bodyTool{i + 1}", rarity));
            var reached = Line($"bodyTool{i + 1}", toolLevel);
            tool.GainToolExperience(BeginOf(reached, tool), reached);
            tool.body_tool_step = BreaksFor(toolLevel, Consts.BodyToolLevelCaps);
            _player.BodyTools.changeOneBodyTool(tool, i);
        }
        for (int i = 0; i < Whole(curve: "own_kits"); i++)
        {
            int rarity = Graded(curve: "own_rarity", i),
                kitLevel = Math.Min(planned, Kits.Rules.HighestLevel(rarity));
            var kit = New(GradedKey.Of($"kit{i + 1}", rarity));
            var reached = Line($"kit{i + 1}", kitLevel);
            kit.GainKitExperience(BeginOf(reached, kit), reached);
            kit.kit_step = BreaksFor(kitLevel, Consts.KitLevelCaps);
            _player.Kits.changeOneKit(kit, i);
        }
    }

    private void FitMech()
    {
        for (int i = 0; i < Whole(curve: "own_mech_parts"); i++)
        {
            var part = Filled(
                $"jijia1_{i + 1}_{Graded(curve: "own_rarity", i)}",
                (i % 3) switch
                {
                    0 => StatKind.Attack,
                    1 => StatKind.Health,
                    _ => StatKind.Defence,
                }
            );
            var reached = CollectObj.RecordOfMechLevel(Whole(curve: "own_mech_level"));
            part.GainMechPartExperience(BeginOf(reached, part), reached);
            part.MechPartStep = BreaksFor(reached.level, Consts.MechLevelCaps);
            _player.Mech.changeOneJiJia(part);
        }
        for (int i = 0; i < Whole(curve: "own_wings"); i++)
        {
            var wing = Filled($"wing_{i + 1}_{Graded(curve: "own_rarity", i)}", StatKind.Attack + i);
            var reached = CollectObj.RecordOfMechLevel(Whole(curve: "own_wing_level"));
            wing.GainWingExperience(BeginOf(reached, wing), reached);
            wing.wing_step = BreaksFor(reached.level, Consts.MechLevelCaps);
            _player.Wings.changeOne(i, wing);
        }
    }

    private void FitCores()
    {
        for (int i = 0; i < Whole(curve: "own_cores"); i++)
            _player.Cores.FitIntoFreeSlot(
                New(GradedKey.Of($"core{i + 1}", Graded(curve: "own_core_rarity", i)))
            );
    }

    /// <summary>How many breakthroughs an item of this level has had.</summary>
    private static int BreaksFor(int level, int[] topLevels) =>
        Array.FindIndex(topLevels, top => top >= level);

    private static GDEBodyToolRootData Line(string line, int level) =>
        GdeRootUtil.getRootData<GDEBodyToolRootData>($"{line}_{level}")
        ?? throw new KeyNotFoundException($"the growth line {line} has no level {level}");

    private static int BeginOf(GDEBodyToolRootData level, CollectObj thing) =>
        Feed.BeginOf(level, thing.Record.rarity == Rarity.Red);

    private void Learn()
    {
        int points = Math.Max(0, _level - FirstTalentLevel + 1);
        Dictionary<string, List<TalentObj>>[] columns =
        [
            _player.Talents.FirstColumn,
            _player.Talents.SecondColumn,
            _player.Talents.ThirdColumn,
        ];
        for (int row = 0; row < TalentRules.Rows; row++)
        {
            foreach (var column in columns)
            {
                var talent = column["row_" + row][0];
                talent.curLevel = Math.Min(points, talent.Record.max_level);
                points -= talent.curLevel;
            }
        }
        int shelter = Registry.Account.ShelterLevel = Whole(curve: "own_shelter"),
            guild = Whole(curve: "own_guild_skill");
        foreach (var subject in _player.Research.Columns.Values.SelectMany(column => column))
            subject.curLevel = Math.Clamp(shelter - subject.Record.must_city_level + 1, 0, subject.maxLevel);
        foreach (var skill in _player.GuildSkills.Columns.Values.SelectMany(column => column))
            skill.curLevel = guild;
        var book = _player.CollectionBook;
        foreach (var (row, entries) in book.PetRows.Concat(book.StoneRows).Concat(book.CoreRows))
        {
            int lit = Graded(
                row.rarity == HonorBook.StarRowRarity ? "own_book_stars" : "own_book",
                _bookRows++
            );
            for (int i = 0; i < lit; i++)
                entries[i] = HonorBook.Lit;
        }
        _player.OwnRank.Number = Whole(curve: "own_rank");
    }

    private void TakeFollowers()
    {
        foreach (var record in _player.FollowerBreaks.curFFBreakObjList)
        {
            record.curLevel = Whole(curve: "own_follower_break");
            record.updateNow();
        }
        if (_level >= FirstFollowerLevel)
        {
            Registry.Follower = Registry.AssignedFollower = new(FollowerFight_All_Pb.Farmer);
            HandOn(Registry.AssignedFollower, "near4");
        }
        if (_level >= SecondFollowerLevel)
        {
            Registry.SecondFollower = Registry.AssignedSecondFollower = new(
                FollowerFight_All_Pb.Cowboy,
                isSecond: true
            );
            HandOn(Registry.AssignedSecondFollower, "ak4");
        }
    }

    /// <param name="weapon">See <see cref="GearListRules.WeaponOf"/>.</param>
    private void HandOn(FollowerFightObj follower, string weapon)
    {
        int gearLevel = (_level / 10 - 1) * 10;
        if (gearLevel >= FirstLevelHandedOn)
        {
            var gear = follower.Gear;
            List<CollectObj?> plain = [follower.InHand?.Item, .. gear.Slots.Select(worn => worn?.Item)];
            follower.Arm(New(GradedKey.OfLevel(weapon, gearLevel, Graded(curve: "own_rarity", thing: 0))));
            foreach (var (i, part) in Consts.allEqKey.Split('|').Index())
                gear.changeOneEquip(
                    New(GradedKey.OfLevel(part, gearLevel, Graded(curve: "own_rarity", i + 1)))
                );
            _player.Bag.Items.RemoveAll(plain.Contains);
        }
        foreach (int _ in Consts.const_follower_talent_unlock_level.Where(level => level <= _level))
            follower.Talents.addOneNewTalent(col: 1);
        follower.ComputeStats();
    }

    /// <summary>The power rating counts these weapons, too.</summary>
    private void CarryOtherWeapons()
    {
        var weapons = _player.UsualWeapons;
        string gun = weapons.InHand!.Item.Key,
            make = gun[gun.IndexOf('_')..];
        string blade = "near1" + (_level < FirstBladeLevel ? FirstMake : make);
        foreach (string key in ((string[])[blade, "usp1" + make]).Except([gun]))
            weapons.changeOneWeapon(New(key));
    }

    private static void Break(BreakRecord record, int level)
    {
        record.curLevel = level;
        record.updateNow();
    }

    /// <summary>Rounds a curve's value up for some of the player's items and down for the others. Their mean is about the value.</summary>
    private int Graded(string curve, int thing)
    {
        const double golden = 0.618;
        double rarity = _owned(curve);
        return (int)rarity + (rarity % 1 > (thing + 0.5) * golden % 1 ? 1 : 0);
    }

    private CollectObj New(string key)
    {
        var item = new CollectObj(key, 1);
        _player.Bag.Items.Add(item);
        return item;
    }

    private CollectObj Filled(string key, int kind)
    {
        var item = New(key);
        item.FirstStone = Stone();
        if (_level >= Consts.stone_2_blank_open_level)
            item.SecondStone = Stone();
        for (int i = 0; i < item.Gems.Length; i++)
            item.Gems[i] = Socketed(Gems, Graded(curve: "own_gem_rarity", _gems++));
        return item;

        CollectObj? Stone() => Socketed(Stones, Graded(curve: "own_stone_rarity", _stones++));
        CollectObj? Socketed(string[] kinds, int rarity)
        {
            if (rarity == 0)
                return null;
            var fitted = New(kinds[kind - StatKind.Attack] + rarity);
            if (kinds == Gems)
                fitted.GemCountInSockets = 1;
            else
                fitted.StoneCountInSockets = 1;
            return fitted;
        }
    }
}

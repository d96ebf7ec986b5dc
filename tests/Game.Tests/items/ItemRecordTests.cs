/*
 * Tests how an item is built from its key and how it survives being written to a record and read
 * back. The constructor first fills the player's affix lists, because new items draw their affixes
 * when they are created. Most tests then build a CollectObj, and those about records write it with
 * ItemRecord.InBag and read it again through Reloaded. xUnit makes a new instance of the class for
 * each test case, so every case starts with its own TestGame, which Dispose ends. Own keys have
 * the game's date and a running number, so the order in which a test creates items matters.
 */
namespace EmberWilds.Tests;

/// <remarks>
/// An item's key has its kind, its level (0 where there is none) and its rarity, as in "ak1_40_6". If gear belongs to a set, the set's
/// number follows. In place of the level, a mech part has its slot (1 to 6) and a wing its number.
/// </remarks>
public sealed class ItemRecordTests : IDisposable
{
    private readonly TestGame _game = new();

    public ItemRecordTests()
    {
        // The 14 in two of the names stands for hats (EquipType)
        var player = _game.Player;
        // The tests below expect up to three different ordinary affixes on one item, so four kinds
        // leave enough to draw from without a repeat. The same affixes go into the lists for guns,
        // hats, pets and tools, so that each of these can be created.
        foreach (
            int kind in (int[])
                [AffixKind.MoveSpeed, AffixKind.Healing, AffixKind.DamageToShields, AffixKind.OwnAttack]
        )
        {
            var affix = new GDEEquipEpicRootData { type = kind, get_rate = 1 };
            player.epicRateForGun.Add(affix);
            player.epicRateFor14.Add(affix);
            player.epicRateForPet.Add(affix);
            player.epicRateForBodyTool.Add(affix);
        }
        foreach (int kind in (int[])[SuperAffix.Stun, SuperAffix.Freeze])
        {
            var affix = new GDEEquipEpicRootData { type = kind, get_rate = 1 };
            player.s_epicRateForGun.Add(affix);
            player.s_epicRateFor14.Add(affix);
            player.s_epicRateForPet.Add(affix);
            player.s_epicRateForBodyTool.Add(affix);
        }
    }

    public void Dispose() => _game.Dispose();

    /// <summary>
    /// Splits the record at each * and hands all the fields to the constructor that reads saved
    /// items. Key and count are the first two fields and are also passed by themselves. A count
    /// that isn't a number makes int.Parse throw, which fails the test.
    /// </summary>
    private static CollectObj Reloaded(CollectObj item)
    {
        string[] fields = ItemRecord.InBag(item).Split('*');
        return new CollectObj(key: fields[0], count: int.Parse(fields[1]), fields);
    }

    [Theory]
    [InlineData(ItemKey.Biscuit)]
    [InlineData("ak1_40_3")]
    [InlineData("ak1_40_6")]
    [InlineData("hat_70_7")]
    [InlineData("hat_70_7_3")]
    [InlineData("pet1_0_8")]
    [InlineData("stone1_0_4")]
    [InlineData("stone12_0_8")]
    [InlineData("bodyTool2_0_6")]
    [InlineData("kit3_0_4")]
    [InlineData(ItemKey.GoldDefenceGem)]
    [InlineData("core4_0_5")]
    [InlineData("core4_0_8")]
    [InlineData("jijia1_5_7")]
    [InlineData("wing_2_6")]
    public void An_item_of_any_kind_comes_back_from_its_record_as_it_was(string key)
    {
        var item = new CollectObj(key, 2);
        // The lock is set wherever the test allows it, because a flag that stays false would look
        // the same if the record lost it.
        item.IsLocked =
            item.Record.type is not (ItemKind.Food or ItemKind.Stone or ItemKind.Gem or ItemKind.Core);
        var again = Reloaded(item);
        // Equal records alone don't show that the fields were understood, so Seen also compares
        // what the item works out from them. Its tuples compare member by member, and a part that
        // both items lack is null on both sides and counts as equal.
        Assert.Equal(ItemRecord.InBag(item), ItemRecord.InBag(again));
        Assert.Equal(Seen(item), Seen(again));
        Assert.Equal(item.OwnKey.Length > 0, item.Record.type != ItemKind.Food);

        static object Seen(CollectObj i) =>
            (
                i.Key,
                i.count,
                i.IsLocked,
                (i.Attack, i.Defence, i.Health, i.CriticalRate, i.HitRate),
                (i.Record.name, i.Record.desc, i.Affix1?.desc, i.SuperAffix2?.desc),
                (i.StoneRecord?.desc, i.CoreRecord?.desc, i.AddOn2?.desc),
                (i.BodyToolRecord?.desc1, i.KitRecord?.desc1, i.GearSetRecord?.Key)
            );
    }

    [Fact]
    public void The_record_of_a_gun_has_all_its_fields_in_their_order()
    {
        // The own keys in the expected text end in ^1, ^2 and ^3 because the gun, the accessory
        // and the gem are created in this order. Creating them in another order would change the
        // text. The quality -0.126 is written with two decimals, as -0.13.
        var gun = new CollectObj("ak1_40_6", 1, withoutAffixes: true)
        {
            OrangeQuality = -0.126f,
            isInStoreRoom = true,
            TimesRebuilt = 2,
            GemAffixVariants = [1, 2, 3, 1, 2],
        };
        gun.FirstStone = new CollectObj("stone1_0_3", 1, withoutAffixes: true);
        // This is the second of three sockets, so the gems are written as 0#gem#0. A gem has its
        // own key and its item key, joined by @, while an accessory is written with its own key
        // alone.
        gun.Gems[1] = new CollectObj(ItemKey.GreenAttackGem, 1, withoutAffixes: true);
        // The fields, with * between them:
        // - key, count, own key
        // - whether the gun is locked, its first accessory, whether it is stored
        // - five affixes, the second accessory, two fields that nobody reads
        // - the share of its full values that the gun has; it is below 0 until the gun is identified
        // - the gems, the gems' affixes
        // - how often the gun was rebuilt, its gear set
        Assert.Equal(
            $"ak1_40_6*1*20260302^1*0*20260302^2*1*0*0*0*0*0*0*0*0*-0.13*0#20260302^3@{ItemKey.GreenAttackGem}#0*1#2#3#1#2*2*0",
            ItemRecord.InBag(gun)
        );
    }

    [Fact]
    public void Short_and_old_records_can_be_read()
    {
        // The record stops after the own key. The fields that are missing must be read as no
        // stars, unlocked and no affix, and the old own key must stay.
        var pet = new CollectObj("pet1_0_4", 1, ["pet1_0_4", "1", "20200101^7"]);
        Assert.Equivalent(
            new
            {
                OwnKey = "20200101^7",
                PetStars = 0,
                IsLocked = false,
                epic1 = Noted.None,
            },
            new
            {
                pet.OwnKey,
                pet.PetStars,
                pet.IsLocked,
                pet.Record.epic1,
            }
        );

        var gun = new CollectObj("ak1_40_5", 1, ["ak1_40_5", "1", "20200101^8"]);
        Assert.StartsWith("20260302^", gun.OwnKey); // a gun without affixes in its record is made anew, with today's date in its key
        Assert.NotNull(gun.Affix3);
    }

    /// <summary>
    /// The columns are the key, the number of ordinary affixes, the number of super affixes and the
    /// ending of each ordinary affix's key. For guns the ending rises with the rarity, while both
    /// pets have _1.
    /// </summary>
    [Theory]
    [InlineData("ak1_40_3", 0, 0, "")]
    [InlineData("ak1_40_4", 2, 0, "_1")]
    [InlineData("ak1_40_5", 3, 0, "_2")]
    [InlineData("ak1_40_6", 3, 1, "_4")]
    [InlineData("ak1_40_7", 3, 2, "_7")]
    [InlineData("pet1_0_3", 1, 0, "_1")]
    [InlineData("pet1_0_8", 3, 2, "_1")]
    [InlineData("kit1_0_6", 2, 1, "_4")]
    public void Rarity_decides_number_and_level_of_affixes(string key, int ordinary, int super, string level)
    {
        var data = new CollectObj(key, 1).Record;
        string[] rolled = [.. new[] { data.epic1, data.epic2, data.epic3 }.Where(e => e != Noted.None)];
        Assert.Equal(
            (ordinary, super),
            (rolled.Length, new[] { data.s_epic1, data.s_epic2 }.Count(e => e != Noted.None))
        );
        // For the blue gun the list is empty, so this checks nothing there and the count above
        // does the work.
        Assert.All(rolled, e => Assert.EndsWith(level, e));
        Assert.Equal(rolled.Length, rolled.Distinct().Count());
    }

    [Fact]
    public void Cores_and_mech_parts_have_affixes_of_their_own_kind()
    {
        // A core of this rarity holds four absorbed cores, and no two of them may be of the same
        // type. The prefix in the name means "super".
        var core = new CollectObj("core1_0_8", 1);
        int[] absorbed =
        [
            core.AbsorbedCore1!.type,
            core.AbsorbedCore2!.type,
            core.AbsorbedCore3!.type,
            core.AbsorbedCore4!.type,
        ];
        Assert.Equal(4, absorbed.Distinct().Count());
        Assert.StartsWith("超级", core.Record.name);

        // Add-ons are drawn at random, so a single part could miss a forbidden kind by luck.
        // Twenty parts make that unlikely.
        for (int i = 0; i < 20; i++)
        {
            var part = new CollectObj("jijia1_1_6", 1);
            Assert.Equal((3, 3, true), (part.AddOn1!.level, part.AddOn2!.level, part.AddOn3 == null));
            Assert.False(part.AddOn1.type is MechKind.OwnDefence or MechKind.OwnHealth);
        }
    }

    [Theory]
    [InlineData(37, 50)]
    [InlineData(45, 50)]
    [InlineData(50, 60)]
    public void A_new_booster_has_the_next_round_level_above_that_of_the_player_and_at_least_50(
        int playerLevel,
        int level
    )
    {
        // The level has to be set before the booster is created, as the constructor reads it.
        // Level 37 would give 40, which the lower limit lifts to 50. Level 50 is itself round and
        // so gives 60.
        _game.Player.curLevel = playerLevel;
        string key = GdeRootUtil.ItemRoot.Values.First(i => i.type == ItemKind.LevelledBooster).Key;
        Assert.Equal(level, new CollectObj(key, 1).LevelOfBooster);
    }

    [Fact]
    public void Dropped_orange_gear_is_seldom_perfect()
    {
        const float perfectButUnidentified = -2;
        // ToList is needed because the sequence is used twice below, and without it each use would
        // roll 300 new guns. Between 5 and 30 perfect ones is a share of about 2 to 10 percent.
        var qualities = Enumerable
            .Range(0, 300)
            .Select(_ =>
            {
                var gun = new CollectObj("ak1_40_6", 1, withoutAffixes: true);
                gun.RollQuality();
                return gun.OrangeQuality;
            })
            .ToList();
        Assert.InRange(qualities.Count(s => s == perfectButUnidentified), 5, 30);
        Assert.All(qualities.Where(s => s != perfectButUnidentified), s => Assert.InRange(s, -0.85f, -0.05f));
    }

    [Fact]
    public void Every_item_of_the_master_data_can_be_owned_in_all_its_rarities()
    {
        // Faults are gathered rather than asserted at once, so that one run names every item that
        // fails. Exceptions end up in the same list.
        var faults = new List<string>();
        foreach (var record in GdeRootUtil.ItemRoot.Values.Where(i => i.rarity <= Rarity.Pink))
        {
            for (int rarity = record.rarity; rarity <= HighestRarity(record); rarity++)
            {
                // Replaces the last digit, so "ak1_40_3" becomes "ak1_40_4" and so on. This works
                // as long as a rarity has one digit.
                string key = rarity == record.rarity ? record.Key : record.Key[..^1] + rarity;
                try
                {
                    var item = new CollectObj(key, 1);
                    if (item.Record.rarity != rarity)
                        faults.Add($"{key} has rarity {item.Record.rarity}");
                    if (ItemRecord.InBag(Reloaded(item)) != ItemRecord.InBag(item))
                        faults.Add($"{key} comes back as another");
                    string texts =
                        item.Record.desc
                        + item.StoneRecord?.desc
                        + item.StoneRecord?.desc_more
                        + item.CoreRecord?.desc
                        + item.AddOn1?.desc
                        + item.BodyToolRecord?.desc1
                        + item.BodyToolRecord?.desc2
                        + item.KitRecord?.desc1
                        + item.KitRecord?.desc2;
                    // A placeholder that is still in a text means that its number was not filled
                    // in. Parts that an item lacks are null and add nothing to the joined text.
                    if (texts.Contains("{0}") || texts.Contains("{1}"))
                        faults.Add($"{key} has a text with holes: {texts}");
                }
                catch (Exception ex)
                {
                    faults.Add($"{key}: {ex.Message}");
                }
            }
        }
        Assert.Empty(faults);

        // Kinds that aren't listed are tried in the rarity of their record alone. If a record's
        // rarity is already above the limit given here, the loop doesn't run for it.
        static int HighestRarity(GDEItemRootData record) =>
            record.type switch
            {
                ItemKind.Pet or ItemKind.Core => Rarity.Pink,
                ItemKind.Weapon
                or ItemKind.Equipment
                or ItemKind.Stone
                or ItemKind.MechPart
                or ItemKind.Wing => Rarity.Red,
                _ => record.rarity,
            };
    }

    [Fact]
    public void Each_mech_part_has_a_slot_of_its_own()
    {
        // The slot in the key, 1 to 6, becomes the equipment type 21 to 26. The comparison also
        // checks the order.
        int[] parts =
        [
            .. Enumerable
                .Range(1, 6)
                .Select(i => new CollectObj($"jijia1_{i}_4", 1, withoutAffixes: true).EquipRecord!.type),
        ];
        Assert.Equal([21, 22, 23, 24, 25, 26], parts);
    }
}

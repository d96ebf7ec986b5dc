/*
 * Draws the random parts of a new item: affixes and super affixes for gear, pets, body tools and
 * kits, absorbed cores for a core and add-ons for a mech part. The methods for affixes choose a
 * number of draws and a pool, then leave the work to addEpicNow or addSuperEpicNow, which write
 * keys into the item's Record. The records for those keys are looked up later, by FindAffixRecords
 * at the end of the constructor. OrangeQuality has to be settled before affixes are drawn, because
 * RarityOfAffixes depends on it.
 */
namespace EmberWilds;

public partial class CollectObj
{
    /// <summary>
    /// Purple gets two draws and any other rarity three. EquipRecord must be set, as its type
    /// chooses the pool.
    /// </summary>
    public void addRandomEpic() =>
        addEpicNow(addCount: Record.rarity == Rarity.Purple ? 2 : 3, EquipRecord!.type);

    /// <summary>
    /// This goes by the real rarity: an orange piece below full quality still gets its one draw,
    /// although RarityOfAffixes then treats it as gold.
    /// </summary>
    private int SuperAffixesOfRarity =>
        Record.rarity switch
        {
            Rarity.Orange => 1,
            Rarity.Red => 2,
            _ => 0,
        };

    public void addSuperRandomEpic() =>
        addSuperEpicNow(SuperAffixesOfRarity, EquipRecord!.type, EquipRecord.sub_type);

    public void addRandomEpicForPet() =>
        addEpicNow(
            Record.rarity switch
            {
                Rarity.Blue => 1,
                >= Rarity.Purple and <= Rarity.Red => 2,
                Rarity.Pink => 3,
                _ => 0,
            },
            AffixPool.Pet
        );

    public void addSuperRandomEpicForPet() =>
        addSuperEpicNow(
            Record.rarity switch
            {
                Rarity.Orange => 1,
                >= Rarity.Red => 2,
                _ => 0,
            },
            AffixPool.Pet,
            weaponFamily: 0
        );

    public void addRandomEpicForBodyTool() =>
        addEpicNow(
            Record.rarity switch
            {
                Rarity.Purple => 1,
                Rarity.Gold or Rarity.Orange or Rarity.Red => 2,
                _ => 0,
            },
            AffixPool.BodyTool
        );

    public void addSuperRandomEpicForBodyTool() =>
        addSuperEpicNow(SuperAffixesOfRarity, AffixPool.BodyTool, weaponFamily: 0);

    public void addSuperRandomEpicForKit() => addSuperRandomEpicForBodyTool();

    public void addEpicNow(int addCount, int piece)
    {
        for (int i = 0; i < addCount; i++)
        {
            // The keys drawn so far go into each draw, so the second draw already knows the first
            // one's result.
            string key = ClacUtil.genOneEpicP(
                piece,
                Record.epic1,
                Record.epic2,
                Record.epic3,
                RarityOfAffixes
            );
            // An empty key means that nothing could be drawn, so the remaining draws are given up.
            // Affixes already written stay.
            if (key.Length == 0)
                return;
            // The key goes into the first free place. With all three taken, it is dropped and
            // nothing is overwritten.
            if (Record.epic1 == Noted.None)
                Record.epic1 = key;
            else if (Record.epic2 == Noted.None)
                Record.epic2 = key;
            else if (Record.epic3 == Noted.None)
                Record.epic3 = key;
        }
    }

    public void addSuperEpicNow(int addCount, int piece, int weaponFamily)
    {
        for (int i = 0; i < addCount; i++)
        {
            string key = ClacUtil.genOneSuperEpicP(
                piece,
                Record.s_epic1,
                Record.s_epic2,
                RarityOfAffixes,
                weaponFamily
            );
            if (key.Length == 0)
                return;
            if (Record.s_epic1 == Noted.None)
                Record.s_epic1 = key;
            else if (Record.s_epic2 == Noted.None)
                Record.s_epic2 = key;
        }
    }

    public void addRandomCoreBase(int rarity)
    {
        // The copy is needed because WriteCore later writes the finished text into this record.
        // Its key comes from Record, while the parameter decides only about the absorbed cores.
        CoreRecord = RecordOf<GDECoreRootData>($"core_{Record.subType}_{Record.rarity}").DeepClone();
        var (count, level) = rarity switch
        {
            Rarity.Blue or Rarity.Purple or Rarity.Gold => (1, 1),
            Rarity.Orange => (2, 2),
            Rarity.Red => (3, 2),
            Rarity.Pink => (4, 2),
            _ => (0, 0),
        };
        if (count == 0)
            return;
        // The kinds are numbered in a row from First, so the last one is First - 1 +
        // core_kinds_max_count. Drawing them together keeps a core from absorbing one kind twice.
        var kinds = ClacUtil.DrawDifferent(
            count,
            CoreKind.First,
            CoreKind.First - 1 + Consts.core_kinds_max_count
        );
        AbsorbedCore1 = Absorbed(i: 0);
        AbsorbedCore2 = Absorbed(i: 1);
        AbsorbedCore3 = Absorbed(i: 2);
        AbsorbedCore4 = Absorbed(i: 3);

        // Red has a count of 3 and a level of 2: places 0 to 2 get cores of level 2, and place 3
        // gets null without reading past the drawn kinds.
        GDECoreRootData? Absorbed(int i) =>
            i < count ? RecordOf<GDECoreRootData>($"core_{kinds[i]}_{level}").DeepClone() : null;
    }

    public void addRandomJiJiaBase(int rarity)
    {
        if (rarity is < Rarity.Purple or > Rarity.Red)
            return;
        int statAddOn = Record.subType switch
        {
            1 or 4 => MechKind.OwnAttack,
            2 or 5 => MechKind.OwnHealth,
            3 or 6 => MechKind.OwnDefence,
            _ => 0,
        };
        // Levels are counted from Blue, so the rarity one above it gives level 1.
        int level = rarity - Rarity.Blue;
        AddOn1 = RandomAddOn(statAddOn, level);
        // The draws are independent, so two add-ons can be of the same kind.
        AddOn2 = RandomAddOn(statAddOn, level);
        if (rarity == Rarity.Red)
            AddOn3 = RandomAddOn(statAddOn, level);
    }

    /// <summary>Draws an add-on for a mech part.</summary>
    private GDEJiJiaRootData RandomAddOn(int statAddOn, int level)
    {
        int[] own =
            statAddOn == 0 ? [MechKind.OwnAttack, MechKind.OwnDefence, MechKind.OwnHealth] : [statAddOn];
        // A part with a known stat draws from five entries, its own stat and the four common ones.
        // With statAddOn 0 all three stats take part, which makes seven.
        int[] pool =
        [
            .. own,
            MechKind.DarkPiercing,
            MechKind.DarkDefence,
            MechKind.BlowDamage,
            MechKind.BulletDamage,
        ];
        return RecordOf<GDEJiJiaRootData>($"jijia_{pool[Util.rndInt(0, pool.Length)]}_{level}").DeepClone();
    }
}

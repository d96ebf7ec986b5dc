using System.Globalization;
using System.Text;

namespace EmberWilds;

/// <summary>Writes one item as the text that its constructor reads back: fields joined by "*", by position.</summary>
public static class ItemRecord
{
    private static readonly StringBuilder Text = new();

    public static string InBag(CollectObj item)
    {
        Begin(item);
        if (item.baseData.type == ItemKind.SeasonToken)
            Add(item.use_in_season_no);
        else if (item.baseData.type == ItemKind.LevelToken)
            Add(item.use_in_level_for_gem);
        else if (item.local_key.Length > 0)
            AddPiece(item);
        return Text.Equals(item.save_str.AsSpan()) ? item.save_str : Text.ToString(); // most of a bag is as it was
    }

    /// <summary>The survival mode's bag keeps less of each piece.</summary>
    public static string Carried(CollectObj item)
    {
        Begin(item);
        if (item.local_key.Length == 0)
            return Text.ToString();
        Add(item.local_key);
        switch (item.baseData.type)
        {
            case ItemKind.Weapon or ItemKind.Equipment:
                AddGear(item, withSecondStone: false);
                break;
            case ItemKind.Pet:
                AddPet(item, withSecondStone: false);
                break;
            case ItemKind.Stone:
                AddStone(item);
                break;
            case ItemKind.BodyTool or ItemKind.Kit:
                AddAffixes(item);
                break;
        }
        return Text.ToString();
    }

    private static void Begin(CollectObj item)
    {
        Text.Clear().Append(item.data_key);
        Add(item.count);
    }

    private static void AddPiece(CollectObj item)
    {
        Add(item.local_key);
        switch (item.baseData.type)
        {
            case ItemKind.Weapon or ItemKind.Equipment:
                AddGear(item, withSecondStone: true);
                break;
            case ItemKind.Pet:
                AddPet(item, withSecondStone: true);
                break;
            case ItemKind.Stone:
                AddStone(item);
                break;
            case ItemKind.BodyTool:
                AddBodyTool(item);
                break;
            case ItemKind.Kit:
                AddKit(item);
                break;
            case ItemKind.Gem:
                AddGem(item);
                break;
            case ItemKind.Core:
                AddCore(item);
                break;
            case ItemKind.MechPart:
                AddMechPart(item);
                break;
            case ItemKind.Wing:
                AddWing(item);
                break;
        }
    }

    private static void AddGear(CollectObj item, bool withSecondStone)
    {
        Add(item.isLock);
        Add(StoneIn(item.hasStone));
        Add(item.isInStoreRoom);
        AddAffixes(item);
        Add(withSecondStone ? StoneIn(item.hasStone_2) : "0");
        Add("0");
        Add("0");
        Add(
            item.baseData.rarity switch
            {
                Rarity.Orange => Spread(item.orange_bad_rate),
                Rarity.Red => Spread(item.red_bad_rate),
                _ => "0",
            }
        );
        Add(GemsIn(item));
        Add(item.baseData.rarity > Rarity.Gold ? List(item.rockEpicIdArr) : "0");
        Add(item.eq_make_step);
        Add(item.eq_group_type);
    }

    private static void AddPet(CollectObj item, bool withSecondStone)
    {
        Add(item.isLock);
        Add(StoneIn(item.hasStone));
        Add("0");
        AddAffixes(item);
        Add(
            string.Join('#', Enumerable.Range(0, 3).Select(i => item.hasPetSkillList.ElementAtOrDefault(i)?.Key ?? "0"))
        );
        Add(withSecondStone ? StoneIn(item.hasStone_2) : "0");
        Add(item.petChangeType);
        Add(item.isPetShow);
        Add(GemsIn(item));
        Add(List(item.rockEpicIdArr));
        Add(item.pet_star);
    }

    private static void AddStone(CollectObj item)
    {
        Add($"stone_{item.myStoneBase!.type}_{item.myStoneBase.level}");
        Add(Math.Max(0, item.myStoneHasByUseCount));
        Add(item.isInStoreRoom);
        Add(item.stone_break_lv);
        Add(item.baseData.rarity == Rarity.Pink ? List(item.myStoneEpicIdArr) : "0");
    }

    private static void AddBodyTool(CollectObj item)
    {
        Add(item.myBodyToolBase!.level);
        Add(item.isInStoreRoom);
        Add(item.myBodyToolExp);
        AddAffixes(item);
        Add(item.isLock);
        Add(item.body_tool_step);
    }

    private static void AddKit(CollectObj item)
    {
        Add(item.myKitBase!.level);
        Add(item.myKitExp);
        Add("0");
        AddAffixes(item);
        Add(item.isLock);
        Add(item.kit_step);
    }

    private static void AddGem(CollectObj item)
    {
        Add($"rock_{item.baseData.subType}_{item.baseData.rarity}");
        Add(Math.Max(0, item.myRockHasByUseCount));
        Add("0");
    }

    private static void AddCore(CollectObj item)
    {
        Add(Core(item.myCoreBase));
        Add(item.myCoreHasByUse);
        Add(Core(item.hasCoreBase1));
        Add(Core(item.hasCoreBase2));
        Add(Core(item.hasCoreBase3));
        Add(Core(item.hasCoreBase4));
        Add(item.baseData.rarity == Rarity.Pink ? List(item.myCoreBreakEpicIdArr) : "0");
        Add(item.core_break_lv);
    }

    private static void AddMechPart(CollectObj item)
    {
        Add(item.myJiJiaHasByUse);
        Add(AddOn(item.hasJiJiaBase1));
        Add(AddOn(item.hasJiJiaBase2));
        Add(AddOn(item.hasJiJiaBase3));
        Add(item.baseData.rarity == Rarity.Orange ? Spread(item.orange_bad_rate) : "0");
        Add(StoneIn(item.hasStone));
        Add(GemsIn(item));
        Add(item.baseData.rarity > Rarity.Gold ? List(item.rockEpicIdArr) : "0");
        Add(item.ji_jia_level);
        Add(item.myJiJiaExp);
        Add(item.ji_jia_step);
        Add(item.isLock);
        Add(StoneIn(item.hasStone_2));
    }

    private static void AddWing(CollectObj item)
    {
        Add(item.myWingHasByUse);
        Add(StoneIn(item.hasStone));
        Add(GemsIn(item));
        Add(item.baseData.rarity > Rarity.Gold ? List(item.rockEpicIdArr) : "0");
        Add(item.isLock);
        Add(item.wing_level);
        Add(item.myWingExp);
        Add(item.wing_step);
        Add(StoneIn(item.hasStone_2));
    }

    private static void AddAffixes(CollectObj item)
    {
        Add(item.baseData.epic1);
        Add(item.baseData.epic2);
        Add(item.baseData.epic3);
        Add(item.baseData.s_epic1);
        Add(item.baseData.s_epic2);
    }

    private static string StoneIn(CollectObj? stone) => stone?.myStoneBase == null ? "0" : stone.local_key;

    private static string GemsIn(CollectObj item) =>
        string.Join('#', item.hasRockList.Select(g => g == null ? "0" : $"{g.local_key}@{g.data_key}"));

    private static string List(int[] numbers) => string.Join('#', numbers);

    private static string Spread(float spread) => ClacUtil.valRatePointTxt(spread, 2);

    private static string Core(GDECoreRootData? core) => core == null ? "0" : $"core_{core.type}_{core.level}";

    private static string AddOn(GDEJiJiaRootData? addOn) => addOn == null ? "0" : $"jijia_{addOn.type}_{addOn.level}";

    private static void Add(bool flag) => Add(flag ? "1" : "0");

    private static void Add(int number) => Text.Append('*').Append(CultureInfo.InvariantCulture, $"{number}");

    private static void Add(string text) => Text.Append('*').Append(text);
}

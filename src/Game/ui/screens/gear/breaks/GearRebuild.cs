using System.Globalization;

namespace EmberWilds;

/// <summary>A rebuild, which raises an orange or red piece by ten levels for coins.</summary>
/// <param name="Family">The first part of the piece's key, before level and rarity.</param>
/// <param name="GearRarity">The <see cref="Rarity"/> of the piece.</param>
public sealed record GearRebuild(string Family, int From, int GearRarity)
{
    public const int LevelsGained = 10,
        Chances = 2; // how often a piece can be rebuilt

    public const string NothingHigher = "该装备无法改造";

    private const float RebuiltQuality = 0.9f;

    /// <summary>The level of the rebuilt piece: ten levels higher. Some pieces below level 10 only rise to 10.</summary>
    public int NewLevel => Record(From + LevelsGained) != null ? From + LevelsGained : LevelsGained;

    /// <summary>The record of the rebuilt piece; null when the family has nothing higher.</summary>
    public GDEItemRootData? Target => NewLevel > From ? Record(NewLevel) : null;

    public Price Price
    {
        get
        {
            int[] coins =
                GearRarity == Rarity.Orange
                    ? Consts.eq_make_orange_cost_coin_arr
                    : Consts.eq_make_red_cost_coin_arr;
            return new(coins[Math.Min(From / LevelsGained, coins.Length - 1)], Currency.Coins);
        }
    }

    private string Key => GradedKey.OfLevel(Family, NewLevel, GearRarity);

    public static GearRebuild Of(CollectObj gear)
    {
        string[] parts = gear.Key.Split('_');
        return new(
            Family: parts[0],
            From: int.Parse(parts[1], CultureInfo.InvariantCulture),
            gear.Record.rarity
        );
    }

    /// <summary>
    /// Returns the quality that a rebuild gives to a red piece that wasn't perfect, by the piece's level before the
    /// rebuild.
    /// </summary>
    public static float RedQualityAt(int level) =>
        level switch
        {
            < 90 => 0.91f,
            <= 100 => 0.92f,
            <= 120 => 0.93f,
            <= 140 => 0.94f,
            <= 160 => 0.95f,
            <= 180 => 0.96f,
            _ => 0.97f,
        };

    public string Tip(int done, int playerLevel)
    {
        int left = Chances - done;
        string tip =
            $"[7EDAFF]该装备已改造{done}次，还可以改造[-]{(left < 1 ? "[FF4F4F]" : "[47FF38]")}{left}次[-]";
        return left > 0 && playerLevel < NewLevel
            ? tip + $"\n[0FA6FF]（主角达到{NewLevel}级时可改造）[-]"
            : tip;
    }

    public string? Refusal(int done, int playerLevel, int coins) =>
        done >= Chances ? $"无法改造，该装备已改造{done}次，无剩余改造机会"
        : playerLevel < NewLevel ? "无法改造，主角等级不能低于改造后等级"
        : coins < Price.Amount ? $"硬币不足{Price.Amount}，当前拥有{coins}"
        : null;

    public CollectObj Preview(CollectObj gear)
    {
        var copy = SavedThing.Read(SavedThing.Text(gear))!;
        Change(copy);
        return copy;
    }

    public void Apply(CollectObj gear)
    {
        Change(gear);
        var player = Registry.Player;
        if (Refit(gear, player.UsualWeapons.Slots, player.UsualGear))
        {
            SaveUtil.saveNormalWeaponList();
            SaveUtil.saveNormalEquipList();
            player.ComputeStats();
        }
        foreach (var (index, follower) in new[] { Registry.Follower, Registry.SecondFollower }.Index())
        {
            if (follower == null || !Refit(gear, [follower.InHand], follower.Gear))
                continue;
            SaveUtil.saveCurFollowerFightInfo(slot: index + 1); // followers count from 1
            follower.ComputeStats();
        }
        SaveUtil.SavePlayerItemList();
    }

    private GDEItemRootData? Record(int level) =>
        // Every level that a family has comes in white, so the white piece tells whether the level exists
        GdeRootUtil.getRootData<GDEItemRootData>(GradedKey.OfLevel(Family, level, Rarity.White));

    private void Change(CollectObj gear)
    {
        var (old, record) = (gear.Record, ClacUtil.CopyOfItemRecord(Key));
        (record.epic1, record.epic2, record.epic3) = (old.epic1, old.epic2, old.epic3);
        (record.s_epic1, record.s_epic2) = (old.s_epic1, old.s_epic2);
        bool isOrange = GearRarity == Rarity.Orange;
        if (isOrange && gear.OrangeQuality != CollectObj.PerfectQuality)
            gear.OrangeQuality = RebuiltQuality;
        else if (!isOrange && gear.RedQuality != CollectObj.PerfectQuality)
            gear.RedQuality = RedQualityAt(gear.EquipRecord!.level);
        gear.Record = record;
        gear.EquipRecord = ClacUtil.ClacTrueEquipBaseData(
            record.link_key,
            keepsRatesOfTable: isOrange && gear.OrangeQuality != CollectObj.PerfectQuality
        );
        gear.Key = Key;
        gear.TimesRebuilt++;
        gear.Recompute();
    }

    /// <summary>Updates the slot that holds the piece. Returns false when no slot holds the piece.</summary>
    private static bool Refit(CollectObj gear, WeaponObj?[] weapons, EquipSlots equipment)
    {
        var fitted = (gear.Record.link_key, gear.EquipRecord!);
        if (Array.Find(weapons, slot => slot?.Item == gear) is { } weapon)
            (weapon.data_key, weapon.Record) = fitted;
        else if (Array.Find(equipment.Slots, slot => slot?.Item == gear) is { } piece)
            (piece.data_key, piece.Record) = fitted;
        else
            return false;
        equipment.updateCurEqGroup();
        return true;
    }
}

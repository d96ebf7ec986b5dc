/*
 * Works out the pair of numbers behind an achievement's progress bar, along with a text for the
 * kinds that need one. Of picks the way by the row's type: sets and pets are read from saved lists
 * and bring a text, a difficulty has fixed numbers, and the rest compare a running total from
 * Counted with the row's value1. Nothing is stored here, so a caller has to ask again after the
 * totals change.
 */
namespace EmberWilds;

/// <summary>How far the player has come towards one level of an achievement.</summary>
/// <param name="Details">Says in words what is done or missing, for achievements that a number doesn't explain; else "".</param>
public readonly record struct AchieveProgress(int Now, int Goal, string Details = "")
{
    /// <summary>
    /// PiecesOfSet has to equal the number of DoneSigns, or a full set could not reach its goal
    /// exactly.
    /// </summary>
    private const int PiecesOfSet = 5,
        PetKindsNeeded = 10;
    /// <summary>
    /// The order is part of the save format: the sign at index 0 belongs to the first field after
    /// the group's name, and so on.
    /// </summary>
    private static readonly string[] DoneSigns = ["衣服完成", "鞋完成", "裤子完成", "帽子完成", "防弹衣完成"];

    /// <summary>
    /// Level 1 of SetMade asks for group 2, the gear of levels 20 to 29, hence the + 1. A
    /// difficulty stays at 0 of 1 here even when cleared; the info panel shows 1/1 because it goes
    /// by isOver instead.
    /// </summary>
    public static AchieveProgress Of(GDEAchieveRootData row) =>
        row.type switch
        {
            AchieveKind.SetMade => OfSet(row.level + 1),
            AchieveKind.Difficulties => new(Now: 0, Goal: 1), // a difficulty is either cleared or not
            AchieveKind.PetRarity => OfPets(row.value1),
            _ => new(Counted(row), row.value1),
        };

    /// <summary>
    /// Types without a case count as 0. RarityWorn works backwards from its goal: with value1 at 8
    /// and two slots empty or below the rarity value2, the result is 6, and the goal is met only
    /// when no slot falls short.
    /// </summary>
    private static int Counted(GDEAchieveRootData row) =>
        row.type switch
        {
            AchieveKind.Kills => Registry.TotalKills,
            AchieveKind.LittleBosses => Registry.TotalEliteKills,
            AchieveKind.BigBosses => Registry.TotalBossKills,
            AchieveKind.PlayerLevel => Registry.Player.curLevel,
            AchieveKind.Chapters => Registry.Player.Reached.ChaptersWonOnHighestDifficulty,
            AchieveKind.CriticalKills => Registry.TotalCriticalKills,
            AchieveKind.Rescues => Registry.TotalRescues,
            AchieveKind.Crates => Registry.TotalBoxesBroken,
            AchieveKind.Cars => Registry.TotalCarsBroken,
            AchieveKind.KnockedOver => Registry.TotalPropsKnockedOver,
            AchieveKind.Searches => Registry.TotalSearches,
            AchieveKind.WeaponsFound => Registry.TotalWeaponsFound,
            AchieveKind.RarityWorn => row.value1 - WornBelow(row.value2),
            AchieveKind.Achievements => Registry.TotalAchievements,
            AchieveKind.ThingsFound => Registry.TotalThingsFound,
            AchieveKind.OrangeGearFound => Registry.TotalOrangeGearFound,
            AchieveKind.MedicineMade => Registry.TotalMedicineMade,
            AchieveKind.FoodMade => Registry.TotalFoodMade,
            AchieveKind.GearMade => Registry.TotalGearMade,
            AchieveKind.ShelterLevel => Registry.Account.ShelterLevel,
            AchieveKind.Research => Registry.Player.Research.CountLevelsReached(),
            AchieveKind.Missions => Registry.TotalMissions,
            AchieveKind.Pets => Entries(SaveUtil.loadAchievePetAbout()).Length,
            AchieveKind.PagesAndRecords => Entries(SaveUtil.loadCdDiaryAbout()).Length,
            AchieveKind.SpecialSurvivors => Entries(Registry.SpecialSurvivorNames).Length,
            _ => 0,
        };

    /// <summary>
    /// Empty parts are dropped, so "a||b|" counts as two entries and an empty save as none.
    /// </summary>
    private static string[] Entries(string list) => list.Split('|', StringSplitOptions.RemoveEmptyEntries);

    /// <summary>Counts the slots that are empty or hold something of a lower rarity.</summary>
    private static int WornBelow(int rarity) =>
        Registry.Player.UsualGear.Slots.Count(worn => !(worn?.Item.Record.rarity >= rarity))
        + Registry.Player.UsualWeapons.Slots.Count(worn => !(worn?.Item.Record.rarity >= rarity));

    /// <param name="group">The range of levels for which the five pieces are made: 2 stands for the levels 20 to 29.</param>
    private static AchieveProgress OfSet(int group)
    {
        // Each entry reads as the group's name, then one field for each piece, parted by "_". If a
        // group was saved more than once, the last entry wins; if it is missing, the array is
        // empty.
        string[] made =
            Entries(SaveUtil.loadAchieveGroupEquipAbout())
                .Select(set => set.Split('_'))
                .LastOrDefault(set => set[0] == $"group{group}")
            ?? [];
        // Field 0 holds the group's name, so piece 0 is read from field 1. A short or missing
        // entry yields null, which counts as not made. With Noted.Yes in fields 1 and 3 only, the
        // first and third signs remain and the progress is 2 of 5.
        var done = DoneSigns.Where((_, piece) => made.ElementAtOrDefault(piece + 1) == Noted.Yes).ToList();
        string names =
            made.Length == 0
                ? "暂无完成部位"
                : string.Concat(done.Select(sign => LangUtil.getStr(sign) + " "));
        return new(done.Count, PiecesOfSet, LangUtil.getStr("已制作完成部位：") + LangUtil.getStr(names));
    }

    /// <summary>
    /// Counts the kinds of pet whose best rarity reaches the one asked for. The goal is fixed at
    /// PetKindsNeeded while the count runs over all kinds, so with 12 kinds and 3 lacking it says 9
    /// of 10, and with none lacking 12 of 10.
    /// </summary>
    private static AchieveProgress OfPets(int rarity)
    {
        var best = new SavedRecord("pet rarities", string.Join('|', SaveUtil.BestPetRarities()));
        // Kinds are numbered from 1, as in the keys "pet1", "pet2", but their saved rarities from
        // 0.
        var lacking = Enumerable
            .Range(1, Consts.const_open_pet_max_count)
            .Where(kind => best.Amount(kind - 1) < rarity)
            .ToList();
        // The name comes from the white version of the pet, so each kind needs a row for it.
        string names = string.Concat(
            lacking.Select(kind =>
                LangUtil.getStr(
                    GdeRootUtil.Needed<GDEItemRootData>(GradedKey.Of($"pet{kind}", Rarity.White)).name
                ) + " | "
            )
        );
        return new(
            Consts.const_open_pet_max_count - lacking.Count,
            PetKindsNeeded,
            LangUtil.getStr("未达成的宠物:{0}", names)
        );
    }
}

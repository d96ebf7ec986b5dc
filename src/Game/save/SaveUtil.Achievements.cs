namespace EmberWilds;

public static partial class SaveUtil
{
    private const string CountersKey = "Player_Achieve_progress",
        PetRaritiesKey = "Player_Achieve_For_Pet_Rarity_Progress";
    private const string MadeSetsKey = "Player_Achieve_For_Group_Equip_Progress",
        PetKindsKey = "Player_Achieve_For_Pet_Progress";
    private const string FoundPagesAndRecordsKey = "Player_Get_Cd_Diary_Progress",
        SurvivorsKey = "Player_Get_S_Survivor_Progress";
    private const int PetKinds = 30,
        PiecesOfSet = 5;

    public static void loadAchieveCountAbout()
    {
        var saved = new SavedRecord("achievement counters", Load(CountersKey));
        Registry.TotalKills = saved.Amount(0);
        Registry.TotalEliteKills = saved.Amount(1);
        Registry.TotalBossKills = saved.Amount(2);
        Registry.TotalBoxesBroken = saved.Amount(3);
        Registry.TotalCarsBroken = saved.Amount(4);
        Registry.TotalSearches = saved.Amount(5);
        Registry.TotalPropsKnockedOver = saved.Amount(6);
        Registry.TotalWeaponsFound = saved.Amount(7);
        Registry.TotalAchievements = saved.Amount(8);
        Registry.TotalCriticalKills = saved.Amount(9);
        Registry.TotalMedicineMade = saved.Amount(10);
        Registry.TotalFoodMade = saved.Amount(11);
        Registry.TotalGearMade = saved.Amount(12);
        Registry.FarthestMap = saved.Amount(13);
        Registry.TotalRescues = saved.Amount(14);
        Registry.TotalThingsFound = saved.Amount(15);
        Registry.TotalOrangeGearFound = saved.Amount(16);
        Registry.TotalChapterWins = saved.Amount(17);
        Registry.TotalMissions = saved.Amount(18);
    }

    public static void saveAchieveCountAbout() =>
        SaveLater(
            CountersKey,
            record =>
                AddRow(
                        record,
                        '|',
                        Registry.TotalKills,
                        Registry.TotalEliteKills,
                        Registry.TotalBossKills,
                        Registry.TotalBoxesBroken,
                        Registry.TotalCarsBroken,
                        Registry.TotalSearches,
                        Registry.TotalPropsKnockedOver,
                        Registry.TotalWeaponsFound,
                        Registry.TotalAchievements,
                        Registry.TotalCriticalKills,
                        Registry.TotalMedicineMade,
                        Registry.TotalFoodMade,
                        Registry.TotalGearMade,
                        Registry.FarthestMap,
                        Registry.TotalRescues,
                        Registry.TotalThingsFound,
                        Registry.TotalOrangeGearFound,
                        Registry.TotalChapterWins,
                        Registry.TotalMissions
                    )
                    .Append(SixSpareFields)
        );

    public static string[] loadAchievePetRarityAbout()
    {
        var saved = new SavedRecord("pet rarities", Load(PetRaritiesKey), separator: ',');
        return [.. Enumerable.Range(0, PetKinds).Select(kind => Text(saved.Amount(kind)))];
    }

    public static string[] BestPetRarities() => loadAchievePetRarityAbout();

    /// <summary>Notes the best rarity of a kind of pet, and returns those of all kinds. <paramref name="kind"/> counts from 0.</summary>
    public static string[] saveAchievePetRarityAbout(int kind, int rarity)
    {
        string[] best = BestPetRarities();
        if (kind >= 0 && kind < best.Length)
            best[kind] = Text(rarity);
        Save(PetRaritiesKey, string.Join(',', best));
        return best;
    }

    /// <summary>For each group of gear: the group's key, and for each piece whether the player has made it.</summary>
    public static string loadAchieveGroupEquipAbout() => Load(MadeSetsKey);

    /// <summary>Notes a piece of gear that the player has made. Returns its group's key and a flag for each piece of the group.</summary>
    public static string[] saveAchieveGroupEquipAbout(CollectObj item, string groupKey)
    {
        var sets = Load(MadeSetsKey)
            .Split('|', StringSplitOptions.RemoveEmptyEntries)
            .Select(set => set.Split('_'))
            .ToList();
        string[]? made = sets.FindLast(set => set[0] == groupKey);
        if (made == null)
            sets.Add(made = [groupKey, .. Enumerable.Repeat(Noted.No, PiecesOfSet)]);
        int piece = item.EquipRecord!.type - EquipType.Clothes + 1;
        if (piece > 0 && piece < made.Length)
            made[piece] = Noted.Yes;
        Save(MadeSetsKey, string.Join('|', sets.Select(set => string.Join('_', set))));
        return made;
    }

    /// <summary>Notes a kind of pet that the player owns, and returns how many kinds he has ever owned.</summary>
    public static int saveAchievePetAbout(string petKey)
    {
        AddOnce(PetKindsKey, petKey);
        return loadAchievePetAbout().Split('|').Length;
    }

    public static string loadAchievePetAbout() => Load(PetKindsKey);

    public static string loadCdDiaryAbout() => Load(FoundPagesAndRecordsKey);

    /// <summary>Notes a page or record that the player has found. Returns false when he had found it before.</summary>
    public static bool saveCdDiaryAbout(string foundKey) => AddOnce(FoundPagesAndRecordsKey, foundKey);

    public static string loadSSurvivorAbout() => Load(SurvivorsKey);

    /// <summary>Notes a survivor whom the player has met. Returns false when he had met the survivor before.</summary>
    public static bool saveSSurvivorAbout(string survivorName)
    {
        if (!AddOnce(SurvivorsKey, survivorName))
            return false;
        Registry.SpecialSurvivorNames = loadSSurvivorAbout();
        return true;
    }

    private static bool AddOnce(string key, string entry)
    {
        if (Load(key).Split('|').Contains(entry))
            return false;
        Append(key, '|', entry);
        return true;
    }
}

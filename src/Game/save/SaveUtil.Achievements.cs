namespace EmberWilds;

// What achievements count: numbers, and things that count once
public static partial class SaveUtil
{
    private const string CountersKey = "Player_Achieve_progress",
        PetRaritiesKey = "Player_Achieve_For_Pet_Rarity_Progress";
    private const string MadeSetsKey = "Player_Achieve_For_Group_Equip_Progress",
        PetKindsKey = "Player_Achieve_For_Pet_Progress";
    private const string FoundPagesKey = "Player_Get_Cd_Diary_Progress",
        SurvivorsKey = "Player_Get_S_Survivor_Progress";
    private const int PetKinds = 30,
        PiecesOfSet = 5;

    public static void loadAchieveCountAbout()
    {
        var saved = new SavedRecord("achievement counters", Load(CountersKey));
        Registry.Achieve_kill_monster_count = saved.Amount(0);
        Registry.Achieve_kill_little_boss_count = saved.Amount(1);
        Registry.Achieve_kill_boss_count = saved.Amount(2);
        Registry.Achieve_kill_box_count = saved.Amount(3);
        Registry.Achieve_kill_car_count = saved.Amount(4);
        Registry.Achieve_search_count = saved.Amount(5);
        Registry.Achieve_little_fallDown_count = saved.Amount(6);
        Registry.Achieve_pick_up_weapon_count = saved.Amount(7);
        Registry.Achieve_get_count = saved.Amount(8);
        Registry.Achieve_dead_crtical_kill_monster_count = saved.Amount(9);
        Registry.Achieve_make_heal_count = saved.Amount(10);
        Registry.Achieve_make_food_count = saved.Amount(11);
        Registry.Achieve_make_equip_count = saved.Amount(12);
        Registry.Achieve_max_map_id = saved.Amount(13);
        Registry.Achieve_safe_survivor_count = saved.Amount(14);
        Registry.Achieve_pick_item_count = saved.Amount(15);
        Registry.Achieve_pick_epic_item_count = saved.Amount(16);
        Registry.Achieve_cross_chapter_count = saved.Amount(17);
        Registry.Achieve_survior_quest_count = saved.Amount(18);
    }

    public static void saveAchieveCountAbout() =>
        SaveLater(
            CountersKey,
            record =>
                AddRow(
                        record,
                        '|',
                        Registry.Achieve_kill_monster_count,
                        Registry.Achieve_kill_little_boss_count,
                        Registry.Achieve_kill_boss_count,
                        Registry.Achieve_kill_box_count,
                        Registry.Achieve_kill_car_count,
                        Registry.Achieve_search_count,
                        Registry.Achieve_little_fallDown_count,
                        Registry.Achieve_pick_up_weapon_count,
                        Registry.Achieve_get_count,
                        Registry.Achieve_dead_crtical_kill_monster_count,
                        Registry.Achieve_make_heal_count,
                        Registry.Achieve_make_food_count,
                        Registry.Achieve_make_equip_count,
                        Registry.Achieve_max_map_id,
                        Registry.Achieve_safe_survivor_count,
                        Registry.Achieve_pick_item_count,
                        Registry.Achieve_pick_epic_item_count,
                        Registry.Achieve_cross_chapter_count,
                        Registry.Achieve_survior_quest_count
                    )
                    .Append(SixSpareFields)
        );

    /// <summary>The best rarity owned of each kind of pet.</summary>
    public static string[] loadAchievePetRarityAbout()
    {
        var saved = new SavedRecord("pet rarities", Load(PetRaritiesKey), ',');
        return [.. Enumerable.Range(0, PetKinds).Select(kind => Text(saved.Amount(kind)))];
    }

    public static string[] saveAchievePetRarityAbout(int idx, int rarity)
    {
        string[] best = loadAchievePetRarityAbout();
        if (idx >= 0 && idx < best.Length)
            best[idx] = Text(rarity);
        Save(PetRaritiesKey, string.Join(',', best));
        return best;
    }

    public static string loadAchieveGroupEquipAbout() => Load(MadeSetsKey);

    /// <summary>Marks a made piece of an equipment set. Returns the set's key and a flag for each of its pieces.</summary>
    public static string[] saveAchieveGroupEquipAbout(CollectObj item, string group_key)
    {
        var sets = Load(MadeSetsKey)
            .Split('|', StringSplitOptions.RemoveEmptyEntries)
            .Select(set => set.Split('_'))
            .ToList();
        string[]? made = sets.FindLast(set => set[0] == group_key);
        if (made == null)
            sets.Add(made = [group_key, .. Enumerable.Repeat(Noted.No, PiecesOfSet)]);
        int piece = item.EquipRecord!.type - EquipType.Clothes + 1;
        if (piece > 0 && piece < made.Length)
            made[piece] = Noted.Yes;
        Save(MadeSetsKey, string.Join('|', sets.Select(set => string.Join('_', set))));
        return made;
    }

    /// <summary>Returns how many kinds of pets have been owned, this one included.</summary>
    public static int saveAchievePetAbout(string pb_key)
    {
        AddOnce(PetKindsKey, pb_key);
        return loadAchievePetAbout().Split('|').Length;
    }

    public static string loadAchievePetAbout() => Load(PetKindsKey);

    public static string loadCdDiaryAbout() => Load(FoundPagesKey);

    /// <summary>False when it had been found before.</summary>
    public static bool saveCdDiaryAbout(string cd_or_diary_key) => AddOnce(FoundPagesKey, cd_or_diary_key);

    // Survivors of the story that the player has met
    public static string loadSSurvivorAbout() => Load(SurvivorsKey);

    public static bool saveSSurvivorAbout(string survivor_name)
    {
        if (!AddOnce(SurvivorsKey, survivor_name))
            return false;
        Registry.OwnSurvivors = loadSSurvivorAbout();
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

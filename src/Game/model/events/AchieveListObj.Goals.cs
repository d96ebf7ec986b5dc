using System.Globalization;

namespace EmberWilds;

// What the game tells achievements. Each call reaches one level at most, however far its counter is; only a cleared chapter reaches all up to its own.
public partial class AchieveListObj
{
    private const int PetKindsNeeded = 10;

    // Fights
    public void check_Achieve_kill_monster_count() => Count(AchieveKind.Kills, ref Registry.TotalKills);

    public void check_Achieve_kill_little_boss_count() =>
        Count(AchieveKind.LittleBosses, ref Registry.TotalEliteKills);

    public void check_Achieve_kill_boss_count() => Count(AchieveKind.BigBosses, ref Registry.TotalBossKills);

    public void check_Achieve_crtical_kill_monster_count() =>
        Count(AchieveKind.CriticalKills, ref Registry.TotalCriticalKills);

    /// <summary>No achievement counts crates or cars yet.</summary>
    public void check_Achieve_kill_box_count() { }

    public void check_Achieve_kill_car_count() { }

    // The way through the world
    public void check_Achieve_player_level_up() =>
        Reach(AchieveKind.PlayerLevel, goal => Registry.Player.curLevel >= goal.value1);

    /// <summary>Whoever is through a chapter has all before it behind him.</summary>
    public void check_Achieve_player_chapter_clear(int curMapId, int difficult)
    {
        const int kind = AchieveKind.Chapters;
        while (difficult == Difficulty.Normal && Open(kind) is { } info && info.Record.value1 <= curMapId)
            getNewAchieve(kind, info.curLevel);
    }

    /// <summary>He has got to a higher difficulty.</summary>
    public void check_difficult_clear() =>
        Reach(AchieveKind.Difficulties, goal => Registry.Player.Reached.Difficulty > goal.value1);

    public void check_Achieve_safe_survivor_count() => Count(AchieveKind.Rescues, ref Registry.TotalRescues);

    /// <summary>He has knocked something over.</summary>
    public void check_Achieve_little_fallDown_count() =>
        Count(AchieveKind.KnockedOver, ref Registry.TotalPropsKnockedOver);

    public void check_Achieve_search_count() => Count(AchieveKind.Searches, ref Registry.TotalSearches);

    /// <summary>Every page of the diary and every music record is a level of its own.</summary>
    public void check_Achieve_get_cd_diary_count(string key) =>
        Reach(AchieveKind.PagesAndRecords, _ => SaveUtil.saveCdDiaryAbout(key));

    /// <inheritdoc cref="check_Achieve_get_cd_diary_count"/>
    public void CountPageOrRecord(string key) => check_Achieve_get_cd_diary_count(key);

    /// <summary>He has met one of the special survivors.</summary>
    public void check_Achieve_get_s_survivor(string key) =>
        Reach(AchieveKind.SpecialSurvivors, _ => SaveUtil.saveSSurvivorAbout(key));

    /// <inheritdoc cref="check_Achieve_get_s_survivor"/>
    public void CountSpecialSurvivor(string key) => check_Achieve_get_s_survivor(key);

    // Things
    public void check_Achieve_pick_up_weapon_count() =>
        Count(AchieveKind.WeaponsFound, ref Registry.TotalWeaponsFound);

    public void check_Achieve_pick_item_count() =>
        Count(AchieveKind.ThingsFound, ref Registry.TotalThingsFound);

    /// <summary>He has got a piece of orange gear.</summary>
    public void check_Achieve_pick_epic_item_count() =>
        Count(AchieveKind.OrangeGearFound, ref Registry.TotalOrangeGearFound);

    /// <summary>No slot empty and nothing worn below a rarity.</summary>
    public void check_Achieve_Equip_rarity_all() =>
        Reach(
            AchieveKind.RarityWorn,
            goal =>
            {
                var player = Registry.Player;
                return player.UsualGear.Slots.All(e => e?.Item.Record.rarity >= goal.value2)
                    && player.UsualWeapons.Slots.All(w => w?.Item.Record.rarity >= goal.value2);
            }
        );

    /// <summary>He has got a pet; each kind counts once.</summary>
    public void check_Achieve_pet_count(string petKey) =>
        Reach(AchieveKind.Pets, goal => SaveUtil.saveAchievePetAbout(petKey) >= goal.value1);

    /// <summary>The best rarity of each kind of pet counts.</summary>
    public void check_Achieve_pet_rarity(CollectObj pet) =>
        Reach(
            AchieveKind.PetRarity,
            goal =>
            {
                int kind = pet.Record.subType - 1,
                    rarity = pet.Record.rarity;
                string[] best = SaveUtil.BestPetRarities();
                if (kind >= 0 && kind < best.Length && best[kind].ToWhole() < rarity)
                    best = SaveUtil.saveAchievePetRarityAbout(kind, rarity);
                return best.Count(known => known.ToWhole() >= goal.value1) >= PetKindsNeeded;
            }
        );

    // The workbench
    public void check_Achieve_make_heal_count(int count) =>
        Count(AchieveKind.MedicineMade, ref Registry.TotalMedicineMade, count);

    public void check_Achieve_make_food_count(int count) =>
        Count(AchieveKind.FoodMade, ref Registry.TotalFoodMade, count);

    public void check_Achieve_make_equip_count() => Count(AchieveKind.GearMade, ref Registry.TotalGearMade);

    /// <summary>All five pieces of gear for the ten levels that the goal names.</summary>
    /// <param name="group">A tenth of the lowest level that the piece serves. It is no gear set.</param>
    public void check_Achieve_make_group_equip(CollectObj item, string group) =>
        Reach(
            AchieveKind.SetMade,
            goal =>
                // It returns the group's key, and behind it a flag for each piece
                group == goal.value1.ToString(CultureInfo.InvariantCulture)
                && !SaveUtil.saveAchieveGroupEquipAbout(item, "group" + group).Skip(1).Contains(Noted.No)
        );

    // The shelter
    public void check_baseCity_level_up() =>
        Reach(AchieveKind.ShelterLevel, goal => Registry.Account.ShelterLevel >= goal.value1);

    /// <summary>Research has reached another level.</summary>
    public void check_science_point_count() =>
        Reach(AchieveKind.Research, goal => Registry.Player.Research.CountLevelsReached() >= goal.value1);

    public void check_Achieve_survior_quest_count() => Count(AchieveKind.Missions, ref Registry.TotalMissions);

    /// <summary>He has reached a level of another achievement.</summary>
    public void check_Achieve_get_count() => Count(AchieveKind.Achievements, ref Registry.TotalAchievements);

    private void Count(int achieveKind, ref int counter, int by = 1)
    {
        if (Open(achieveKind) is not { } info)
            return;
        counter += by;
        SaveUtil.saveAchieveCountAbout();
        if (counter >= info.Record.value1)
            getNewAchieve(achieveKind, info.curLevel);
    }

    private void Reach(int achieveKind, Func<GDEAchieveRootData, bool> isMet)
    {
        if (Open(achieveKind) is { } info && isMet(info.Record))
            getNewAchieve(achieveKind, info.curLevel);
    }

    /// <summary>Null when all levels are reached, or the master data knows no such kind.</summary>
    private AchieveCurInfo? Open(int achieveKind) =>
        curAchieveDict.GetValueOrDefault(achieveKind) is { IsComplete: false } info ? info : null;
}

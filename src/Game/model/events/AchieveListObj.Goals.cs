using System.Globalization;

namespace EmberWilds;

// What the game tells achievements. Each call reaches one level at most, however far its counter is.
public partial class AchieveListObj
{
    public const int LevelsReached = 207;
    private const int PetKindsNeeded = 10;

    // Fights
    public void check_Achieve_kill_monster_count() => Count(101, ref MyGameGolbal.Achieve_kill_monster_count);

    public void check_Achieve_kill_little_boss_count() => Count(102, ref MyGameGolbal.Achieve_kill_little_boss_count);

    public void check_Achieve_kill_boss_count() => Count(103, ref MyGameGolbal.Achieve_kill_boss_count);

    public void check_Achieve_crtical_kill_monster_count() =>
        Count(107, ref MyGameGolbal.Achieve_dead_crtical_kill_monster_count);

    /// <summary>No achievement counts crates or cars yet.</summary>
    public void check_Achieve_kill_box_count() { }

    public void check_Achieve_kill_car_count() { }

    // The way through the world
    public void check_Achieve_player_level_up() => Reach(104, goal => MyGameGolbal.playerObj!.curLevel >= goal.value1);

    /// <summary>Whoever is through a chapter has all before it behind him.</summary>
    public void check_Achieve_player_chapter_clear(int curMapId, int difficult)
    {
        const int Chapters = 105;
        while (difficult == Difficulty.Normal && Open(Chapters) is { } info && info.baseData.value1 <= curMapId)
            getNewAchieve(Chapters, info.curLevel);
    }

    public void check_difficult_clear() =>
        Reach(503, goal => MyGameGolbal.playerObj!.getCurDifficultProcessId() > goal.value1);

    public void check_Achieve_safe_survivor_count() => Count(108, ref MyGameGolbal.Achieve_safe_survivor_count);

    public void check_Achieve_little_fallDown_count() => Count(203, ref MyGameGolbal.Achieve_little_fallDown_count);

    public void check_Achieve_search_count() => Count(204, ref MyGameGolbal.Achieve_search_count);

    /// <summary>Every page and every survivor is a level of its own.</summary>
    public void check_Achieve_get_cd_diary_count(string key) => Reach(507, _ => SaveUtil.saveCdDiaryAbout(key));

    public void check_Achieve_get_s_survivor(string key) => Reach(508, _ => SaveUtil.saveSSurvivorAbout(key));

    // Things
    public void check_Achieve_pick_up_weapon_count() => Count(205, ref MyGameGolbal.Achieve_pick_up_weapon_count);

    public void check_Achieve_pick_item_count() => Count(208, ref MyGameGolbal.Achieve_pick_item_count);

    public void check_Achieve_pick_epic_item_count() => Count(209, ref MyGameGolbal.Achieve_pick_epic_item_count);

    /// <summary>No slot empty and nothing worn below a rarity.</summary>
    public void check_Achieve_Equip_rarity_all() =>
        Reach(
            206,
            goal =>
            {
                var player = MyGameGolbal.playerObj!;
                return player.normalEquipListObj.equipArr.All(e => e?.itemObj.baseData.rarity >= goal.value2)
                    && player.normalWeaponListObj.weaponArr.All(w => w?.itemObj.baseData.rarity >= goal.value2);
            }
        );

    public void check_Achieve_pet_count(string pb_key) =>
        Reach(505, goal => SaveUtil.saveAchievePetAbout(pb_key) >= goal.value1);

    /// <summary>The best rarity of each kind of pet counts.</summary>
    public void check_Achieve_pet_rarity(CollectObj pet) =>
        Reach(
            506,
            goal =>
            {
                int kind = pet.baseData.subType - 1,
                    rarity = pet.baseData.rarity;
                string[] best = SaveUtil.loadAchievePetRarityAbout();
                if (kind >= 0 && kind < best.Length && best[kind].ToWhole() < rarity)
                    best = SaveUtil.saveAchievePetRarityAbout(kind, rarity);
                return best.Count(known => known.ToWhole() >= goal.value1) >= PetKindsNeeded;
            }
        );

    // The workbench
    public void check_Achieve_make_heal_count(int count) => Count(301, ref MyGameGolbal.Achieve_make_heal_count, count);

    public void check_Achieve_make_food_count(int count) => Count(302, ref MyGameGolbal.Achieve_make_food_count, count);

    public void check_Achieve_make_equip_count() => Count(303, ref MyGameGolbal.Achieve_make_equip_count);

    /// <summary>All five pieces of the set that the level asks for.</summary>
    public void check_Achieve_make_group_equip(CollectObj item, string equip_group) =>
        Reach(
            304,
            goal =>
                equip_group == goal.value1.ToString(CultureInfo.InvariantCulture)
                && !SaveUtil.saveAchieveGroupEquipAbout(item, "group" + equip_group).Skip(1).Contains("0")
        );

    // The shelter
    public void check_baseCity_level_up() => Reach(501, goal => MyGameGolbal.sysObj!.curBaseCityLevel >= goal.value1);

    public void check_science_point_count() =>
        Reach(502, goal => MyGameGolbal.playerObj!.scienceListObj.getAllPointCount() >= goal.value1);

    public void check_Achieve_survior_quest_count() => Count(504, ref MyGameGolbal.Achieve_survior_quest_count);

    /// <summary>Levels that the other kinds have reached.</summary>
    public void check_Achieve_get_count() => Count(LevelsReached, ref MyGameGolbal.Achieve_get_count);

    private void Count(int type, ref int counter, int by = 1)
    {
        if (Open(type) is not { } info)
            return;
        counter += by;
        SaveUtil.saveAchieveCountAbout();
        if (counter >= info.baseData.value1)
            getNewAchieve(type, info.curLevel);
    }

    private void Reach(int type, Func<GDEAchieveRootData, bool> isMet)
    {
        if (Open(type) is { } info && isMet(info.baseData))
            getNewAchieve(type, info.curLevel);
    }

    /// <summary>Null when all levels are reached, or the master data knows no such kind.</summary>
    private AchieveCurInfo? Open(int type) =>
        curAchieveDict.GetValueOrDefault(type) is { IsComplete: false } info ? info : null;
}

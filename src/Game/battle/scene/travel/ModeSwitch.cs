using static EmberWilds.MyGameGolbal;

namespace EmberWilds;

/// <summary>Sets the registry's mode flags for a map, ends what the last mode has left running, and shows what the new one counts.</summary>
public static class ModeSwitch
{
    private const int SpeedBattleSeconds = 90,
        ArenaSeconds = 120,
        LastLevelWithBuffHint = 29;

    private static PlayerObj Player => playerObj!;
    private static V_Gameing_UI_Root Hud => vGameingUIRoot!;

    /// <summary>The modes that end when their clock has run out.</summary>
    public static bool HasCountdown =>
        isInMiJingB
        || isInSpeedBattle
        || isInArenaBattleIng
        || isInKuangDong
        || isInWorldBoss
        || isInForst
        || isInGuildBoss;

    public static void To(int map)
    {
        bool hadCountdown = HasCountdown;
        EndRuns(map);
        SetFlags(map);
        if (hadCountdown && !HasCountdown)
            Hud.s_map_battle_cooldown = 0;
        if (!isInSpeedBattle && !isInJiXian)
        {
            Player.mapBuffListObj.clearAllBuff();
            Player.resetJiXianTmpBuff();
        }
        if (!isInGuildMineFight)
            Player.resetGuildMineTmpBuff();
        isGuildWaKuangIng = 0; // or the vein that he has left would be finished on the next map
        ShowLabels(map);
        Begin(map);
    }

    private static void EndRuns(int map)
    {
        if ((isInJiJiaBattle && map != MapId.MechBattle) || (isInCoreBattle && map != MapId.CoreBattle))
            playerViewJs?.hasChangeJiJiaLeftTimes = 0; // he comes home on his own feet
        if (isInJiXian && !MapId.IsLimitChallenge(map))
            Hud.ShowKeysAfterChallenge();
        if (isInSpeedBattle && !MapId.IsSpeedBattle(map))
        {
            Hud.showNormalLevelUp(ResultBanner.SpeedBattle, $"{cur_SpeedBattle_floor}", "");
            cur_SpeedBattle_floor = 0;
            Hud.ShowKeysAfterChallenge();
        }
        if (isInArenaBattleIng && !MapId.IsArena(map))
        {
            int banner =
                isInArenaBattle_1 ? ResultBanner.Hunt
                : isInArenaBattle_2 ? ResultBanner.MeleeArena
                : ResultBanner.GunArena;
            Hud.showNormalLevelUp(banner, $"{cur_Arena_Battle_Kill_Count}", "");
            sysObj!.huntingObj.Score(cur_Arena_Battle_Kill_Count);
        }
    }

    /// <summary>The secret realms and the rescue are switched on by their windows; here they only end.</summary>
    private static void SetFlags(int map)
    {
        if (!MapId.IsSecretRealm(map))
            isInMiJing = isInMiJingA = isInMiJingB = false;
        isInYingJiu &= map == MapId.Rescue;
        isInChapter = MapId.IsChapter(map);
        isInJiXian = MapId.IsLimitChallenge(map);
        isInSpeedBattle = MapId.IsSpeedBattle(map);
        isInArenaBattleIng = MapId.IsArena(map);
        isInArenaBattle_1 = map == MapId.FirstArena;
        isInArenaBattle_2 = map == MapId.SecondArena;
        isInArenaBattle_3 = map == MapId.ThirdArena;
        isInDeepHole1000 = map == MapId.DeepHole;
        isInKuangDong = map == MapId.MineFloor;
        isInWorldBoss = map == MapId.WorldBoss;
        isInForst = MapId.IsForest(map);
        isInGuildBoss = map == MapId.GuildBoss;
        isInCaiHong = map == MapId.Rainbow;
        isInCoreBattle = map == MapId.CoreBattle;
        isInGuildChapter = map == MapId.GuildChapter;
        isInMiGong = map == MapId.Maze;
        isInGuildMineFight = map == MapId.GuildMine;
        isInJiJiaBattle = map == MapId.MechBattle;
        isInActiveChapter = map == MapId.EventChapter;
        isInGameRoom = map == MapId.GameRoom;
        isInMuDi = map == MapId.Graveyard;
    }

    private static void ShowLabels(int map)
    {
        Hud.ShowTopRows();
        bool beginsWithBoss = isInWorldBoss || isInGuildBoss; // his clock comes with him
        Hud.map_time_label.Object.Active = (HasCountdown && !beginsWithBoss) || isInJiXian;
        if (!isInKuangDong && !isInMiJingB && !isInJiJiaBattle)
            Array.ForEach(Hud.map_event_label, label => label.Object.Active = false);
        Hud.ShowBoard("");
        Hud.world_boss_damage_txt.Object.Active = isInWorldBoss || isInArenaBattleIng;
        Hud.btnChapterRankBtn.Active = map is 996 or 997;
        Hud.buff_list_show_btn.Active = isInJiXian || isInSpeedBattle;
        Hud.buff_list_show_txt.Active = Hud.buff_list_show_btn.Active && Player.curLevel <= LastLevelWithBuffHint;
        vGameingUIRoot2!.mapQuestMain.Active = isInChapter;
        bool keepsTopName = HasCountdown || isInJiXian || isInGuildMineFight || is_in_other_baseCity;
        if (!keepsTopName)
            Hud.showTopName("", 0);
    }

    private static void Begin(int map)
    {
        if (isInChapter)
            BeginChapter(map, Player.getCurDifficult());
        else if (isInSpeedBattle)
        {
            Hud.s_map_battle_cooldown = SpeedBattleSeconds;
            Hud.showTopName(SpeedBattleFloors.Title, 0);
        }
        else if (isInArenaBattleIng)
        {
            Hud.s_map_battle_cooldown = ArenaSeconds;
            Hud.showTopName(LangUtil.getStr("剩余战斗时长: 2分钟!"), 0);
        }
        else if (isInJiJiaBattle)
            Hud.updateJiJiaBattleEventTxt();
    }

    private static void BeginChapter(int chapter, int difficulty)
    {
        Player.mapQuestObj.setCurMapQuest(chapter, difficulty);
        vGameingUIRoot2!.resetMapQuest();
        MyHttpUtil.savePoint($"map#chapter_in#{difficulty}_{chapter}", "1");
        if (chapter == 2 && difficulty == 1)
            Player.playerStepListObj.check_step_pro_for_type(RankRule.Anything);
    }
}

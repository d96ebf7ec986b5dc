/*
 * Moves the game from one mode to the next whenever loadMainMap changes maps. To works in a fixed
 * order: EndRuns compares the old flags with the new map, SetFlags then overwrites them, and
 * everything after that reads the new flags, directly or through ModeTraits. Begin comes last, so
 * the countdowns and titles it sets aren't wiped by the clean-up before it.
 */
namespace EmberWilds;

/// <summary>Sets the registry's mode flags for a map, and ends what the last mode has left running.</summary>
public static class ModeSwitch
{
    private const int ArcherySeconds = 90,
        ArenaSeconds = 120,
        LastLevelWithBuffHint = 29;

    public static void To(int map)
    {
        // HasCountdown is worked out from the flags, so the old answer has to be taken before
        // SetFlags changes them.
        bool hadCountdown = ModeTraits.HasCountdown;
        EndRuns(map);
        SetFlags(map);
        // Between two modes with a countdown the old seconds stay here; archery and the arenas
        // overwrite them in Begin.
        if (hadCountdown && !ModeTraits.HasCountdown)
            Registry.Hud.ModeSecondsLeft = 0;
        ClearBuffsOfRuns();
        if (!Registry.IsInArchery)
            StarterBow.PutAway();
        Registry.MiningSecondsLeft = 0; // otherwise the vein that the player has left would be dug out while he is on the next map
        ShowLabels(map);
        Begin(map);
    }

    private static void ClearBuffsOfRuns()
    {
        // Archery and the limit challenge share these buffs, so they last from floor to floor and
        // are cleared on the first map that is neither.
        if (!Registry.IsInArchery && !Registry.IsInLimitChallenge)
        {
            Registry.Player.RunBuffs.clearAllBuff();
            Registry.Player.ResetRunRates();
        }
        if (!Registry.IsInGuildMine)
            Registry.Player.resetGuildMineTmpBuff();
    }

    private static void EndRuns(int map)
    {
        // Another map of the same mode keeps the mech's time. Going from MechBattle to CoreBattle
        // ends it, since the first pair already matches.
        if (
            (Registry.IsInMechBattle && map != MapId.MechBattle)
            || (Registry.IsInMutantFight && map != MapId.CoreBattle)
        )
            Registry.Hero?.MechSecondsLeft = 0;
        if (Registry.IsInLimitChallenge && !MapId.IsLimitChallenge(map))
            Registry.Hud.ShowKeysAfterChallenge();
        if (Registry.IsInArchery && !MapId.IsArchery(map))
        {
            // The floor is put into the banner before the next line sets it to 0.
            Registry.Hud.ShowResult(ResultBanner.Archery, $"{Registry.ArcheryFloor}");
            Registry.ArcheryFloor = 0;
            Registry.Hud.ShowKeysAfterChallenge();
        }
        // IsArena accepts the new map whichever arena it is, so going from one arena straight to
        // another neither shows a result nor counts the run.
        if (Registry.IsInHuntingContest && !MapId.IsArena(map))
        {
            // The three arena flags still describe the map being left. GunArena is what remains
            // when the other two are false.
            int banner =
                Registry.IsInHuntArena ? ResultBanner.Hunt
                : Registry.IsInMeleeArena ? ResultBanner.MeleeArena
                : ResultBanner.GunArena;
            Registry.Hud.ShowResult(banner, $"{Registry.ArenaPoints}");
            Registry.Account.HuntingContest.CountRun(Registry.ArenaPoints);
        }
    }

    /// <summary>
    /// Sets the flags of the modes. The secret realms and the rescue are switched on by their windows, and only
    /// switched off here.
    /// </summary>
    private static void SetFlags(int map)
    {
        if (!MapId.IsSecretRealm(map))
            Registry.IsInSecretRealm = Registry.IsBreakingUpMeeting = Registry.IsInHeadquarters = false;
        Registry.IsInRescue &= map == MapId.Rescue;
        Registry.IsInChapter = MapId.IsChapter(map);
        Registry.IsInLimitChallenge = MapId.IsLimitChallenge(map);
        Registry.IsInArchery = MapId.IsArchery(map);
        // True on any map that IsArena accepts; the three flags below tell which arena it is, and
        // EndRuns picks its banner by them on the way out.
        Registry.IsInHuntingContest = MapId.IsArena(map);
        Registry.IsInHuntArena = map == MapId.HuntArena;
        Registry.IsInMeleeArena = map == MapId.MeleeArena;
        Registry.IsInGunArena = map == MapId.GunArena;
        Registry.IsInAbyss = map == MapId.Abyss;
        Registry.IsInMine = map == MapId.MineFloor;
        Registry.IsInWorldBossFight = map == MapId.WorldBoss;
        Registry.IsInForest = MapId.IsForest(map);
        Registry.IsInGuildBossFight = map == MapId.GuildBoss;
        Registry.IsInRainbow = map == MapId.Rainbow;
        Registry.IsInMutantFight = map == MapId.CoreBattle;
        Registry.IsInGuildChapter = map == MapId.GuildChapter;
        Registry.IsInSecondMaze = map == MapId.SecondMaze;
        Registry.IsInGuildMine = map == MapId.GuildMine;
        Registry.IsInMechBattle = map == MapId.MechBattle;
        Registry.IsInStageChallenge = map == MapId.StageChallenge;
        Registry.IsInGameRoom = map == MapId.GameRoom;
        Registry.IsInGraveyard = map == MapId.Graveyard;
    }

    private static void ShowLabels(int map)
    {
        Registry.Hud.ShowTopRows();
        bool beginsWithBoss = Registry.IsInWorldBossFight || Registry.IsInGuildBossFight;
        // The clock is hidden in the two boss fights although they have a countdown, and shown in
        // the limit challenge although HasCountdown leaves that mode out. Archery, for example,
        // shows it; the world boss doesn't.
        Registry.Hud.MapClock.Object.Active =
            (ModeTraits.HasCountdown && !beginsWithBoss) || Registry.IsInLimitChallenge;
        // In these three modes the lines are left as they are; on other maps they are hidden.
        if (!Registry.IsInMine && !Registry.IsInHeadquarters && !Registry.IsInMechBattle)
            Array.ForEach(Registry.Hud.HandicapLines, label => label.Object.Active = false);
        Registry.Hud.ShowModeBoard("");
        Registry.Hud.ModeBoardText.Object.Active = Registry.IsInWorldBossFight || Registry.IsInHuntingContest;
        ShowKeys(map);
        // The modes listed here keep the status line they have, and archery and the arenas write
        // their own in Begin. IsVisiting is already settled, because loadMainMap updates it before
        // it calls To.
        bool keepsTopName =
            ModeTraits.HasCountdown
            || Registry.IsInLimitChallenge
            || Registry.IsInGuildMine
            || Registry.IsVisiting;
        if (!keepsTopName)
            Registry.Hud.ShowStatusLine("");
    }

    private static void ShowKeys(int map)
    {
        Registry.Hud.btnChapterRankBtn.Active = map is MapId.BusStop or MapId.DispatchRoom;
        Registry.Hud.buff_list_show_btn.Active = Registry.IsInLimitChallenge || Registry.IsInArchery;
        // The hint follows the button and stops with level 29: at level 30 only the button is
        // shown.
        Registry.Hud.buff_list_show_txt.Active =
            Registry.Hud.buff_list_show_btn.Active && Registry.Player.curLevel <= LastLevelWithBuffHint;
        Registry.RewardWindows.MapQuestPanel.Active = Registry.IsInChapter;
    }

    private static void Begin(int map)
    {
        if (Registry.IsInChapter)
            BeginChapter(map, Registry.Player.getCurDifficult());
        else if (Registry.IsInArchery)
        {
            Registry.Hud.ModeSecondsLeft = ArcherySeconds;
            Registry.Hud.ShowStatusLine(ArcheryFloors.Title);
        }
        else if (Registry.IsInHuntingContest)
        {
            // The text below says 2 minutes in words, so it has to change together with
            // ArenaSeconds, which is 120.
            Registry.Hud.ModeSecondsLeft = ArenaSeconds;
            Registry.Hud.ShowStatusLine(LangUtil.getStr("剩余战斗时长: 2分钟！"));
        }
        else if (Registry.IsInMechBattle)
            Registry.Hud.updateJiJiaBattleEventTxt();
    }

    private static void BeginChapter(int chapter, int difficulty)
    {
        Registry.Player.MapQuest.setCurMapQuest(chapter);
        // MapToResume sets this flag when the game goes on after a start. The chapter's quest is
        // chosen first, then resumed, and the window is shown after both.
        if (Registry.ResumesWhereHeLeft)
            Registry.Player.MapQuest.Resume();
        Registry.RewardWindows.ShowMapQuests();
        MyHttpUtil.ReportStep($"map#chapter_in#{difficulty}_{chapter}");
        if (chapter == MapId.BrokenBridge && difficulty == Difficulty.Normal)
            Registry.Player.OwnRank.CheckForPromotion();
    }
}

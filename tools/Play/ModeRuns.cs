/*
 * Plays each mode of the game from its window to its reward and back home. The table Modes says
 * which window to walk to, which keys to tap, which map must come up and which number must have
 * grown; All makes a run of each entry and adds the maze and the rescue. Play lets SetOut enter
 * the mode and read that number first, plays until the player is home again, and fails the trial
 * if he lost where he may not, ended up elsewhere or brought nothing back.
 */
using EmberWilds;
using EmberWilds.Rehearsal;

namespace Play;

/// <summary>The modes: entered by their windows, as a player does, and played to the reward and home again.</summary>
internal static class ModeRuns
{
    /// <summary>
    /// How long Play lets the reward take to show once he is home.
    /// </summary>
    private const float RewardSeconds = 20;
    /// <summary>
    /// The first entry in the list of other players; the modes that ask for a partner tap it last.
    /// </summary>
    private const string AnyPartner = "UI_OtherPlayerItem[0]/chooseBtn";

    /// <param name="Window">The way to it is walked first.</param>
    /// <param name="Keys">Those that set out from there.</param>
    /// <param name="Reward">Has grown when he is home again.</param>
    internal sealed record Mode(string Name, int Map, string Window, string[] Keys, Func<long> Reward)
    {
        /// <summary>A defeat brings something too: a boss keeps his wounds, and a hunt counts until then.</summary>
        public bool MayBeLost { get; init; }

        /// <summary>He rests at home until his mech is ready.</summary>
        public bool TakesMech { get; init; }

        /// <summary>0 = that of the account which its window is shown with.</summary>
        public int Level { get; init; }

        public SessionSetup Setup
        {
            get
            {
                // The window's own setup is copied and only its level replaced, so the setup that
                // Ways holds stays as it is.
                var setup = Ways.Find(Window)!.Setup;
                return Level > 0 ? setup with { Level = Level } : setup;
            }
        }
    }

    /// <summary>
    /// Keys are tapped in the order given, and each must be shown within five seconds of the one
    /// before. Reward is a function and not a value, because it is read once before the mode and
    /// again after it. A new entry needs a number that grows through this mode, otherwise its run
    /// fails at the end.
    /// </summary>
    internal static readonly Mode[] Modes =
    [
        new("guildboss", MapId.GuildBoss, "guild_boss", ["btn_operate_battle_enter"], Letters),
        new("guildchapter", MapId.GuildChapter, "guild_chapters", ["UI_GuildChapterItem[1]"], Coins),
        new("orevein", MapId.GuildMine, "guild_vein", ["guild_mineFight_challenge_btn"], GuildsOre),
        new("graveyard", MapId.Graveyard, "graveyard", ["muDiStartBtn"], Coins),
        new("forest", MapId.FirstForest, "forest", ["forstDayArr[0]", AnyPartner], GuardiansWounds)
        {
            MayBeLost = true,
        },
        new("limit", MapId.FirstLimitChallenge, "limit.veteran", ["ji_xian_go_btn"], GearMaterials),
        new("mine", MapId.MineFloor, "mine.normal", ["enter", AnyPartner], FloorsOfMine),
        new("abyss", MapId.DeepHole, "abyss", ["enter"], FloorsOfAbyss),
        new("realms", MapId.FirstSecretRealm, "realms.new", ["mi_jing_A_go_right_btn"], HeadquartersMaps),
        new("headquarters", MapId.FirstSecretRealm, "realms.known", ["mi_jing_B_next_go_btn"], FloorsOfHeadquarters),
        new("hunt", MapId.FirstArena, "hunting.glade", ["btn_goto_hunting"], HuntScore) { MayBeLost = true },
        new("meleehunt", MapId.SecondArena, "hunting.cloister", ["btn_goto_hunting"], HuntScore) { MayBeLost = true },
        new("gunhunt", MapId.ThirdArena, "hunting.range", ["btn_goto_hunting"], HuntScore) { MayBeLost = true },
        new("parcel", MapId.FirstSpecialQuest, "special_quests", ["UI_ActiveQuestItem[1]/goBtn"], Coins),
        new("archery", MapId.FirstSpeedBattle, "archery.beginner", ["speed_battle_go_btn"], Coins),
        new("worldboss", MapId.WorldBoss, "map", ["mapWorldBossBtn"], Letters) { MayBeLost = true },
        new("rainbow", MapId.Rainbow, "confirm.rainbow", ["twiceOkBtn"], Candies),
        new("survival", MapId.SurvivalBase + 2, "survival.early", ["chapter_btn_arr[1]", "twiceOkBtn"], IslandsCleared),
        new("core", MapId.CoreBattle, "core_battle", ["core_battle_go_btn"], Coins),
        MechBattle("mech", difficulty: 1, chapter: 1, level: 50),
        MechBattle("mechdrones", difficulty: 2, chapter: 4, level: 112),
        MechBattle("mechchief", difficulty: 3, chapter: 6, level: 188),
        new("crater", MapId.SurvivalBase + 10, "survival.last", ["chapter_btn_arr[9]", "twiceOkBtn"], IslandsCleared),
        new("stages", MapId.EventChapter, "stages.first", ["UI_ActivityUpdateItem[0]/enter_battle_btn"], Coins),
    ];

    /// <summary>
    /// The maze and the rescue bring runs of their own and don't pass through Play.
    /// </summary>
    public static IEnumerable<Run> All() =>
        [
            .. Modes.Select(mode => new Run(mode.Name, mode.Setup, trial => Play(trial, mode))),
            MazeRun.Once,
            RescueRun.Once,
        ];

    /// <param name="level">The one that its window advises.</param>
    private static Mode MechBattle(string name, int difficulty, int chapter, int level) =>
        new(
            name,
            MapId.MechBattle,
            "mech_battle.open",
            [.. TabOf(difficulty), $"chapter_btn[{chapter - 1}]", "enter_battle_btn", AnyPartner],
            Coins
        )
        {
            Level = level,
            TakesMech = true,
        };

    /// <summary>The first tab is open already, and has no key.</summary>
    private static string[] TabOf(int difficulty) => difficulty > 1 ? [$"tabNormal[{difficulty - 2}]"] : [];

    private static void Play(Trial trial, Mode mode)
    {
        var (session, player) = (trial.Session, trial.Player);
        // The count comes from SetOut because it has to be read between opening the window and
        // setting out.
        long before = SetOut(session, mode);
        // Tells in the report which scene was drawn, as IsOn accepts any of the same family.
        trial.Remarks.Add(MyGameGolbal.TMP_CUR_MAP_SCENE);
        player.Dodges = true;
        // Ends at the first death too, so that a defeat is judged before the game takes him home.
        player.PlayUntil(() => !IsOn(mode) || player.Deaths > 0);
        if (player.Deaths > 0 && !mode.MayBeLost)
            throw player.Failure("the player has lost");
        // A defeat that is allowed comes through here as well. Having left the map isn't enough:
        // the next one must have arrived, and no guide may be running.
        player.PlayUntil(() => !IsOn(mode) && Entrance.HasArrived && MyGameGolbal.isGuide != 1);
        // The survival base counts as home, although it isn't a hub.
        if (!MapId.IsHub(session.Player.getCurMapId()) && session.Player.getCurMapId() != MapId.SurvivalBase)
            throw player.Failure("the mode doesn't lead home");
        // The number must be greater than before, not merely equal: with 3 letters at the start, 3
        // fail and 4 pass.
        trial.Expect(() => mode.Reward() > before, RewardSeconds, "the mode has brought nothing");
        trial.Remarks.Add($"reward: {mode.Reward() - before}");
    }

    /// <summary>By its window and keys, until the map is there.</summary>
    /// <returns>What he has of the mode's reward when he leaves.</returns>
    internal static long SetOut(Session session, Mode mode)
    {
        // Waits for the mech before the window is opened, so that its key can be used as soon as
        // it is shown.
        if (mode.TakesMech)
            session.Run(Consts.jijia_change_cd_sec);
        Ways.Find(mode.Window)!.Walk(session);
        // Read after the walk, since GuildsOre needs the guild's user interface to exist, and
        // before the first key, so that whatever the keys bring or cost is part of the difference.
        long before = mode.Reward();
        foreach (string key in mode.Keys)
        {
            // A key may belong to a window that the tap before has only begun to open.
            session.RunUntil(() => session.IsShown(key), mostSeconds: 5, $"\"{key}\" is shown");
            session.Tap(key);
        }
        // Without waiting for the arrival, Play would take the map he comes from for the end of
        // the mode.
        session.RunUntil(() => IsOn(mode) && Entrance.HasArrived);
        return before;
    }

    /// <summary>
    /// Scenes are compared by family: "scene_3" and "scene_12" both become "scene_" and match. The
    /// hub is ruled out separately, so home never counts as the mode, whatever its scene is called.
    /// </summary>
    private static bool IsOn(Mode mode) =>
        !MapId.IsHub(MyGameGolbal.playerObj!.getCurMapId())
        && Family(MyGameGolbal.TMP_CUR_MAP_SCENE) == Family(MapScenes.Of(mode.Map));

    /// <summary>Without its number: a map may draw one of several scenes.</summary>
    private static string Family(string scene) => scene.TrimEnd([.. "0123456789"]);

    /// <summary>
    /// A missing list of letters counts as none.
    /// </summary>
    private static long Letters() => SaveUtil.loadAllMail()?.Count ?? 0;

    private static long Coins() => Purse.Held(Currency.Coins);

    private static long Candies() => Purse.Held(ItemKey.Candy);

    /// <summary>
    /// Adds up both materials, so a gain in either one is enough.
    /// </summary>
    private static long GearMaterials() =>
        MyGameGolbal
            .playerObj!.itemListObj.itemList.Where(item => item.data_key is ItemKey.GearAdvance or ItemKey.GearBreak)
            .Sum(item => item.count);

    /// <summary>
    /// Whole percents of the health that is gone: 0.75 left gives 25. Fractions are cut off, so
    /// 0.995 left still gives 0 and wouldn't pass as a reward.
    /// </summary>
    private static long GuardiansWounds() => (long)(100 * (1 - MyGameGolbal.sysObj!.curForstHpArr[0]));

    private static long FloorsOfMine() => MyGameGolbal.sysObj!.curKuangDongFloorLevel;

    private static long FloorsOfAbyss() => MyGameGolbal.playerObj!.getCurDeepHole1000ProcessId();

    private static long HeadquartersMaps() =>
        MyGameGolbal.playerObj!.itemListObj.getItemCount(ItemKey.HeadquartersMap, true);

    private static long FloorsOfHeadquarters() => MyGameGolbal.sysObj!.curMiJingBFloorLevel;

    /// <summary>
    /// The sum over all entries, so it grows whichever of them does; both survival modes rely on
    /// it.
    /// </summary>
    private static long IslandsCleared() => MyGameGolbal.sysObj!.liveChapterCanRush.Sum();

    /// <summary>
    /// Reads a best score, so a hunt passes only if it beats the one that stood before it.
    /// </summary>
    private static long HuntScore() => MyGameGolbal.sysObj!.huntingObj.BestToday;

    /// <summary>
    /// Fails if the guild's user interface hasn't been built yet, which is why SetOut opens the
    /// window first.
    /// </summary>
    private static long GuildsOre() => MyGameGolbal.vGameingGuildUIRoot!.v_Guild_MineFight_UI.guildMineData.mineral;
}

namespace EmberWilds;

// What the player has reached
public partial class V_Gameing_UI_Root
{
    /// <summary>What <see cref="showMapNameTxt"/> tells: the chapter or hub, or the floor of the abyss.</summary>
    public const int NameOfPlace = 1,
        NameOfAbyssFloor = 2;
    private const int FirstLevelWithAchievements = 8,
        FirstLevelWithTalents = 6;
    private const float ClearedSeconds = 10.5f,
        SecondsAtHome = 1;

    /// <summary>So long he has to be at home, and free, until he is told that a difficulty is cleared; 0 = there is no such news.</summary>
    private float _clearedWaits;

    public Bar expPro;
    public Label lvlTxt;
    public Banner levelUpBg;

    /// <summary>He has a new rank.</summary>
    public Banner playerStepUpBg;

    /// <summary>He has cleared a difficulty, which opens the next one.</summary>
    public Banner difficultClearBg;

    public Banner chapterWonBg,
        normalLevelUpBg;

    /// <summary>He has fallen.</summary>
    public Banner fallenBg;

    /// <summary>The name of the place that he has come to.</summary>
    public Banner mapNameBg;

    public Label levelUpTxt,
        levelUpInfo,
        playerStepUpTitle,
        playerStepUpInfo,
        difficultClearTitle,
        difficultClearTxt,
        chapterWonTitle,
        chapterWonTxt,
        normalLevelUpTxt1,
        normalLevelUpBefore,
        normalLevelUpTxt2,
        normalLevelUpTxt3,
        mapNameTxt;

    /// <summary>Where he will wake up.</summary>
    public Label fallenComfort;

    public Image normalLevelUpIcon,
        playerStepUpIcon;

    /// <summary>All of these, and what he picks up.</summary>
    public Widget banners;

    /// <summary>They show one after the other.</summary>
    public BannerTurns largeBanners;

    public Flow notesOnRight;
    private Placement? _notesBelowKeys;

    /// <summary>A note for each achievement that he has just reached.</summary>
    [Count(4)]
    public Banner[] getAchieveBgArr;

    [Count(4)]
    public SceneObject[] getAchieveCupArr;

    /// <summary>On each of these notes.</summary>
    public Label[] getAchieveTxtArr,
        getAchieveInfoArr;

    /// <summary>Reached in a fight, or while all places were taken.</summary>
    private readonly Queue<GDEAchieveRootData> _achievementsToTell = [];

    /// <summary>Shows his level and how far he is to the next one.</summary>
    public void updateExpBar(bool isLevelUp)
    {
        expPro.Value = Registry.Player.IsAtTopLevel
            ? 1
            : (float)(Registry.Player.TotalExperience - Registry.Player.LevelBeginsAt)
                / Math.Max(1, Registry.Player.NextLevelAt - Registry.Player.LevelBeginsAt);
        lvlTxt.Text = Registry.Player.curLevel + LangUtil.getStr("级");
        if (isLevelUp)
            ShowLevelUp();
    }

    private void ShowLevelUp()
    {
        levelUpTxt.Text = $"{Registry.Player.curLevel}";
        levelUpInfo.Text = LangUtil.getStr(GiftOfLevel(Registry.Player.curLevel, Registry.Player.Record));
        PlaceLevelUp();
        LevelUpBanner.Show(seconds: 6);
        ShowSkillsOfLevel();
        ShowKeysOfCores();
        if (Registry.Player.curLevel == FirstLevelWithAchievements)
            Announce.To(() => RewardWindows.showAchieveBtnTipIconShow());
    }

    /// <summary>What a fighter needn't know waits until nobody is after him, and what lies over the open bar of keys until it is folded.</summary>
    private void MakeBannersWait()
    {
        foreach (var note in getAchieveBgArr)
            note.IsInTheWay = () => AreNotesInTheWay;
        foreach (var banner in (ReadOnlySpan<Banner>)[playerStepUpBg, BannerOfResult, ChapterWonBanner])
            banner.IsInTheWay = () => IsInFight || AreLastWords;
        LevelUpBanner.IsInTheWay = () => (IsInFight && !IsUpperEdgeFree) || AreLastWords;
        combo_kill_reward_txt.Object.Get<Banner>().IsInTheWay = () => KeyBar.Active;
    }

    private bool AreNotesInTheWay => IsInFight || AreLastWords || KeyBar.Active;

    /// <summary>Somebody who matters speaks in passing: what he gets and has done is told him afterwards.</summary>
    private static bool IsSomebodyHeard =>
        AreLastWords || Registry.CurrentMap is { PassingWords.AreBeingHeard: true };
    private static bool AreLastWords => Registry.CurrentMap is { PassingWords.AreOfFallenBoss: true };

    /// <summary>Neither a boss's bars nor a mode's words are there.</summary>
    private bool IsUpperEdgeFree =>
        !BossHealthBar.Active
        && !SecondStatusLine.Object.Active
        && !MapId.IsModeFight(Registry.Player.getCurMapId());

    /// <summary>Levels are won in fights, and enemies come from above, too: there the ribbon takes the upper edge.</summary>
    private void PlaceLevelUp()
    {
        const float ToUpperEdge = 72;
        var ribbon = LevelUpBanner.Object.Get<Widget>();
        var shift = new Vector2(0, IsFoeInReach && IsUpperEdgeFree ? ToUpperEdge : 0);
        if (ribbon.Place!.Shift != shift)
            ribbon.Place = ribbon.Place with { Shift = shift };
    }

    /// <summary>Also when the next ones come while it is read.</summary>
    private void KeepLevelUpBannerAside()
    {
        if (LevelUpBanner.Object.Active && IsFoeInReach)
            PlaceLevelUp();
    }

    /// <summary>While one is shown, another is dropped.</summary>
    /// <param name="banner">A <see cref="ResultBanner"/>.</param>
    public void ShowResult(int banner, string whatWasReached, string inLine = "") =>
        showNormalLevelUp(banner, whatWasReached, inLine);

    public void showNormalLevelUp(int banner, string whatWasReached, string inLine = "")
    {
        if (BannerOfResult.IsShownOrWaits)
            return;
        Audio_Util.Play("get_achieve");
        var result = ResultBanner.Of(banner);
        if (result.Title != null)
            TitleOfResult.Text = LangUtil.getStr(result.Title);
        normalLevelUpIcon.Art = result.Badge;
        Write(normalLevelUpBefore, LangUtil.getStr(result.Caption));
        Write(WhatWasReached, LangUtil.getStr(whatWasReached));
        Write(normalLevelUpTxt3, LangUtil.getStr(result.Line, inLine));
        BannerOfResult.Show(result.Seconds);

        static void Write(Label label, string text)
        {
            label.Text = text;
            label.Object.Active = text.Length > 0;
        }
    }

    /// <summary>Celebrates a new rank.</summary>
    public void playerStepUp(GDETitleRootData step)
    {
        Audio_Util.Play("level_up");
        ShowRank();
        playerStepUpIcon.Art = Ranked.Badge(step.step_id);
        playerStepUpTitle.Text = LangUtil.getStr("达到段位: ") + step.name;
        playerStepUpTitle.Tint = Util.getColor32ByRarity(step.rariry);
        playerStepUpInfo.Text = LangUtil.getStr("解锁属性: ") + GainOf(step);
        playerStepUpBg.Show(seconds: 4);
    }

    private static string GainOf(GDETitleRootData step)
    {
        string? gain = step.effect_type switch
        {
            StatKind.Attack => "攻击+",
            StatKind.Defence => "防御+",
            StatKind.Health => "生命上限+",
            _ => null,
        };
        return gain == null ? "" : LangUtil.getStr(gain) + (int)step.effect_value;
    }

    /// <param name="comfort">Tells where he will wake up.</param>
    public void ShowFallen(float seconds, string comfort)
    {
        fallenComfort.Text = comfort;
        fallenBg.Show(seconds, onRealTime: true);
    }

    public void ShowChapterWon(int map)
    {
        if (Chapter(map) is not { } chapter)
            return;
        string difficulty =
            chapter.difficult > Difficulty.Normal ? ChapterLooks.DifficultyName(chapter.difficult) : "";
        ShowWon("章节通关", difficulty + NumberOf(chapter) + chapter.name);
    }

    /// <summary>An island of the survival mode is won.</summary>
    public void ShowIslandWon() => ShowWon("海岛通关", LangUtil.getStr("本季可以在海图上速通了"));

    /// <summary><paramref name="seconds"/>: how long he fought.</summary>
    public void ShowLastIslandWon(int seconds) =>
        ShowWon("海岛通关", LangUtil.getStr("战斗用时: {0}", ClacUtil.DurationText(seconds)));

    /// <param name="isLast">His prize waits at the forest's window, not in the guardian's box.</param>
    public void ShowGuardianBeaten(bool isLast) =>
        ShowWon(
            "伐木场通关",
            isLast
                ? LangUtil.getStr("可以回伐木场领红色装备了")
                : LangUtil.getStr("{0}倒下了", uiBossNameTxt.Text)
        );

    /// <summary>Both were paid when he set out.</summary>
    public void ShowGuildChapterWon() =>
        ShowWon(
            "联盟副本完成",
            LangUtil.getStr(
                "贡献点+{0}，联盟经验+{1}",
                $"{V_Guild_Chapter_UI.ContributionOfEntry}",
                $"{V_Guild_Chapter_UI.ExpOfEntry}"
            )
        );

    /// <summary>After the last one the event closes with the day.</summary>
    public void ShowStageWon(int stage)
    {
        if (stage == HolidayUpdateListObj.Stages)
            ShowWon("二十关通关", LangUtil.getStr("灯全亮了，庆典明天收摊"));
        else
            ShowWon("挑战通过", LangUtil.getStr("第{0}章", $"{stage}"));
    }

    public void ShowQuestDone(GDEQuestRootData quest) => ShowWon("任务完成", LangUtil.getStr(quest.name));

    private void ShowWon(string title, string line)
    {
        chapterWonTitle.Text = LangUtil.getStr(title);
        chapterWonTxt.Text = line;
        ChapterWonBanner.Show(seconds: 5);
    }

    /// <summary>Celebrates a new difficulty.</summary>
    public void clearDifficult() =>
        ShowCleared("解锁新难度", Consts.DifficultyNames[Registry.Player.Reached.Difficulty - 1]);

    /// <summary>No difficulty follows the last one.</summary>
    public void ShowEndReached() => ShowCleared("全部难度通关", "最后一章也走完了");

    private void ShowCleared(string title, string line)
    {
        difficultClearTitle.Text = LangUtil.getStr(title);
        difficultClearTxt.Text = LangUtil.getStr(line);
        if (Registry.IsInChapter)
            _clearedWaits = SecondsAtHome;
        else
            difficultClearBg.Show(ClearedSeconds);
    }

    /// <summary>He has cleared a difficulty, and isn't at home yet to be told.</summary>
    public bool HasClearedDifficultyToTell => _clearedWaits > 0;

    /// <summary>The last steps of a round belong to its story.</summary>
    private void TellAtHomeOfClearedDifficulty()
    {
        if (_clearedWaits > 0 && !Registry.IsInChapter && (_clearedWaits -= Clock.RealDelta) <= 0)
            difficultClearBg.Show(ClearedSeconds);
    }

    /// <param name="whichName"><see cref="NameOfPlace"/> or <see cref="NameOfAbyssFloor"/>.</param>
    public void showMapNameTxt(int whichName)
    {
        int map = Registry.Player.getCurMapId();
        if (
            map is MapId.BusStop or MapId.DispatchRoom
            || Registry.IsVisiting
            || Registry.IsInLimitChallenge
            || Registry.IsInSecretRealm
            || Registry.IsInMine
            || Registry.IsInForest
        )
            return;
        mapNameTxt.Text = whichName == NameOfAbyssFloor ? NameOfFloor() : NameOfChapter(map);
        if (mapNameTxt.Text.Length > 0)
            mapNameBg.Show(seconds: map is MapId.Camp or MapId.Shelter ? 3 : 4, onRealTime: true);
    }

    /// <summary>He reads where he is, or is about to: nobody begins to talk over that.</summary>
    public static bool IsPlaceBeingNamed =>
        Registry.BlackCover is { Object.ActiveInHierarchy: true }
        || Registry.Hud is { mapNameBg.Object.ActiveInHierarchy: true };

    /// <summary>Below the hero, since in a hub the top belongs to the keys; over him while enemies come, or when the camera doesn't follow him to the edge of a map.</summary>
    private void PlaceMapName()
    {
        const float below = -112,
            above = 150,
            halfWidth = 200,
            halfHeight = 26;
        if (!mapNameBg.Object.Active)
            return;
        bool isInTheWay = IsFoeInReach || HidesHero(below, halfWidth, halfHeight);
        Put(mapNameBg.Object, new(0, isInTheWay ? above : below));
        if (IsFoeInReach)
            mapNameBg.GoOnceSeenFor(seconds: 1); // they come from above, too
        if (isInTheWay && largeBanners.IsShowing)
            mapNameBg.GoOnceSeenFor(seconds: 0); // it would cover what they say
    }

    public void showGetNewAchieve(GDEAchieveRootData row)
    {
        if (Registry.IsInSurvival)
            return;
        Announce.To(() => RewardWindows.showAchieveBtnTipIconShow());
        _achievementsToTell.Enqueue(row);
        TellAchievements();
        if (Registry.Player.curLevel >= FirstLevelWithAchievements)
            Announce.To(RewardWindows.ShowAchievementKey);
    }

    /// <summary>While a large banner is shown the first place stays free, so three notes fit instead of four. They stand where they always do, since their column closes up.</summary>
    private void TellAchievements()
    {
        if (_achievementsToTell.Count == 0 || AreNotesInTheWay || IsSceneOn)
            return;
        bool keepsFirstFree =
            LevelUpBanner.IsShownOrWaits || difficultClearBg.IsShownOrWaits || BannerOfResult.IsShownOrWaits;
        int free = Array.FindIndex(
            getAchieveBgArr,
            keepsFirstFree ? 1 : 0,
            static banner => !banner.IsShownOrWaits
        );
        if (free < 0)
            return;
        NoteAchievement(free, _achievementsToTell.Dequeue());
        Audio_Util.Play("get_achieve");
    }

    /// <summary>The first tells what it was for. Those that come meanwhile are names only, and short enough to pass the key that uses things.</summary>
    private void NoteAchievement(int place, GDEAchieveRootData row)
    {
        const float ColumnWidth = 300,
            WholeWidth = 250;
        bool isAlone = !Array.Exists(getAchieveBgArr, shown => shown.IsShownOrWaits);
        var (size, nameLeft, cup) = isAlone
            ? (new Vector2(WholeWidth, 54), 40, 1)
            : (new Vector2(122, 21), 24, 0.6f);
        var note = getAchieveBgArr[place].Object.Get<Widget>();
        note.Place = note.Place! with
        {
            Width = size.X,
            Height = size.Y,
            Shift = new((ColumnWidth - size.X) / 2, 0),
        };
        var picture = getAchieveCupArr[place].Get<Widget>();
        picture.Place = picture.Place! with { Left = isAlone ? 6 : -3 };
        getAchieveCupArr[place].LocalScale = new(cup);
        getAchieveTxtArr[place].Text = row.name;
        getAchieveTxtArr[place].Place = getAchieveTxtArr[place].Place! with
        {
            Left = nameLeft,
            Top = isAlone ? 5 : null,
        };
        getAchieveInfoArr[place].Text = row.desc;
        getAchieveInfoArr[place].Object.Active = isAlone;
        getAchieveBgArr[place].Show(seconds: 6);
    }

    /// <summary>While the keys above are away the notes go up: the face of the hero who speaks would cover them.</summary>
    private void PlaceNotes(bool areKeysShown)
    {
        const float BelowFilmBar = 56;
        _notesBelowKeys ??= notesOnRight.Place!;
        var place = areKeysShown ? _notesBelowKeys : _notesBelowKeys with { Top = BelowFilmBar };
        if (notesOnRight.Place == place)
            return;
        notesOnRight.Object.Get<Fades>().FadeToNewPlace();
        notesOnRight.Place = place;
        notesOnRight.Arrange();
    }

    /// <summary>At the edge of a map the camera doesn't follow the hero: he is seen through the notes.</summary>
    private void ClearViewOfHero()
    {
        const float Faint = 0.25f,
            FadeSeconds = 0.1f,
            HeroHeight = 92,
            HalfHero = 24,
            NoteWidth = 258,
            NotesHeight = 120;
        if (Registry.Hero is not { } hero)
            return;
        var feet = World.Interface.FromPixel(World.Camera.ToScreen(hero.getFootPos()));
        var corner = World.Interface.FromPixel(new(World.Camera.Screen.X, 0));
        float top = corner.Y - (notesOnRight.Place!.Top ?? 0);
        bool isBehind =
            feet.X + HalfHero > corner.X - NoteWidth
            && feet.Y < top
            && feet.Y + HeroHeight > top - NotesHeight;
        float wanted = isBehind ? Faint : 1;
        notesOnRight.Alpha =
            wanted + (notesOnRight.Alpha - wanted) * MathF.Exp(-Clock.RealDelta / FadeSeconds);
    }

    private static string GiftOfLevel(int level, GDEPlayerRootData record) =>
        level switch
        {
            LevelOfRageBurst => "解锁技能：暴怒",
            LevelOfSprint => "解锁技能：疾跑",
            FirstLevelWithAchievements => "可领取成就奖励！",
            < FirstLevelWithTalents => "获得属性提升！",
            _ when record.open_make_rule != Noted.None => "获得天赋点！获得新配方！",
            _ when record.open_npc_maker_rule != Noted.None => "获得天赋点！获得新工匠配方！",
            _ => "获得1个天赋点！",
        };

    private static string NameOfFloor() =>
        Registry.AbyssDifficulty == Difficulty.Normal
            ? LangUtil.getStr("无尽深渊第{0}层", $"{Registry.Player.NextAbyssFloor}")
            : LangUtil.getStr("噩梦深渊第{0}层", $"{Registry.Player.NextNightmareAbyssFloor}");

    private static GDEChapterRootData? Chapter(int map) =>
        GdeRootUtil.getRootData<GDEChapterRootData>(
            map is MapId.Camp or MapId.Shelter
                ? $"chapter_{map}"
                : $"chapter_{Registry.Player.getCurDifficult()}_{map}"
        );

    private static string NumberOf(GDEChapterRootData chapter) =>
        MapId.IsChapter(chapter.chapter_id) ? LangUtil.getStr("第{0}章", $"{chapter.chapter_id}") + " " : "";

    private static string NameOfChapter(int map)
    {
        if (Chapter(map) is not { } chapter)
            return "";
        string goal = chapter.chapter_id switch
        {
            MapId.BrokenBridge when !Registry.Player.KnowsCamp => "（通关本章抵达营地）",
            MapId.MinePit when !Registry.Player.OwnsShelter => "（通关本章抵达避难所）",
            _ => "",
        };
        return NumberOf(chapter) + chapter.name + LangUtil.getStr(goal);
    }
}

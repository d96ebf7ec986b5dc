namespace EmberWilds;

public partial class V_Gameing_UI_Root
{
    /// <summary>For <see cref="showMapNameTxt"/>: the name of a chapter or a safe place, or the floor of the abyss.</summary>
    public const int NameOfPlace = 1,
        NameOfAbyssFloor = 2;
    private const int FirstLevelWithAchievements = 8,
        FirstLevelWithTalents = 6;

    public Bar expPro;
    public Label lvlTxt;
    public Banner levelUpBg;

    public ref Banner LevelUpBanner => ref levelUpBg;

    public Banner playerStepUpBg;
    public Banner difficultClearBg;

    public Banner chapterWonBg,
        normalLevelUpBg;

    public ref Banner BannerOfResult => ref normalLevelUpBg;

    public ref Banner ChapterWonBanner => ref chapterWonBg;

    public Banner fallenBg;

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

    public ref Label TitleOfResult => ref normalLevelUpTxt1;

    /// <summary>On the banner of a result: the level or the time, for example.</summary>
    public ref Label WhatWasReached => ref normalLevelUpTxt2;

    public Label fallenComfort;

    public Image normalLevelUpIcon,
        playerStepUpIcon;

    public Widget banners;

    public BannerTurns largeBanners;

    private bool _hidEnemy;

    /// <summary>News that the player doesn't need in a fight waits until no enemy is after him.</summary>
    private void MakeBannersWait()
    {
        foreach (var note in getAchieveBgArr)
            note.IsInTheWay = () => AreNotesInTheWay;
        foreach (var banner in (ReadOnlySpan<Banner>)[playerStepUpBg, BannerOfResult, ChapterWonBanner])
            banner.IsInTheWay = () => IsInFight || AreLastWords;
        LevelUpBanner.IsInTheWay = () =>
            (IsInFight && !IsUpperEdgeFree) || HidesEnemiesOfThisFight() || AreLastWords;
        combo_kill_reward_txt.Object.Get<Banner>().IsInTheWay = () => KeyBar.Active;
    }

    /// <summary>
    /// Whether the banner of a new level hides an enemy, or has done so in this fight: it would flicker if it came and
    /// went with each enemy behind it.
    /// </summary>
    private bool HidesEnemiesOfThisFight() =>
        _hidEnemy = IsInFight && (_hidEnemy || WouldHideEnemy(LevelUpBanner.Object.Get<Widget>()));

    private bool AreNotesInTheWay => IsInFight || AreLastWords || KeyBar.Active;

    /// <summary>Whether an important character is speaking.</summary>
    private static bool IsSomebodyHeard =>
        AreLastWords || Registry.CurrentMap is { PassingWords.AreBeingHeard: true };
    private static bool AreLastWords => Registry.CurrentMap is { PassingWords.AreOfFallenBoss: true };

    private bool IsUpperEdgeFree =>
        !BossHealthBar.Active
        && !SecondStatusLine.Object.Active
        && !MapId.IsModeFight(Registry.Player.getCurMapId());

    /// <summary>Shows the banner of a result. A second result is dropped while the first one is shown or waits.</summary>
    /// <param name="banner">The kind of result: a value of <see cref="ResultBanner"/>.</param>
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

    public void ShowFallen(float seconds, string comfort)
    {
        fallenComfort.Text = comfort;
        fallenBg.Show(seconds, onRealTime: true);
    }
}

namespace EmberWilds;

// The banners that say what the player has reached, and when they wait
public partial class V_Gameing_UI_Root
{
    /// <summary>
    /// What <see cref="showMapNameTxt"/> shows: the name of the chapter, or of a safe place such as the camp, or the
    /// floor of the abyss.
    /// </summary>
    public const int NameOfPlace = 1,
        NameOfAbyssFloor = 2;
    private const int FirstLevelWithAchievements = 8,
        FirstLevelWithTalents = 6;

    public Bar expPro;
    public Label lvlTxt;
    public Banner levelUpBg;

    public ref Banner LevelUpBanner => ref levelUpBg;

    /// <summary>The banner of a new rank.</summary>
    public Banner playerStepUpBg;

    /// <summary>The banner of a cleared difficulty, which opens the next one.</summary>
    public Banner difficultClearBg;

    public Banner chapterWonBg,
        normalLevelUpBg;

    /// <summary>The banner of any result that <see cref="ShowResult"/> is asked to show.</summary>
    public ref Banner BannerOfResult => ref normalLevelUpBg;

    public ref Banner ChapterWonBanner => ref chapterWonBg;

    /// <summary>The banner of the player's death.</summary>
    public Banner fallenBg;

    /// <summary>The banner with the name of the place that the player has just entered.</summary>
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

    /// <summary>The title on the banner of a result.</summary>
    public ref Label TitleOfResult => ref normalLevelUpTxt1;

    /// <summary>The text on the banner of a result that says what was reached, such as a level or a time.</summary>
    public ref Label WhatWasReached => ref normalLevelUpTxt2;

    /// <summary>The text that says where a dead player will wake up.</summary>
    public Label fallenComfort;

    public Image normalLevelUpIcon,
        playerStepUpIcon;

    /// <summary>The parent of all banners, and of the lines of what was picked up.</summary>
    public Widget banners;

    /// <summary>Shows the large banners one after the other.</summary>
    public BannerTurns largeBanners;

    /// <summary>
    /// Sets when each banner waits. News that the player doesn't need in a fight waits until no enemy is after him.
    /// Banners that would cover the open bar of buttons wait until the bar is folded.
    /// </summary>
    private void MakeBannersWait()
    {
        foreach (var note in getAchieveBgArr)
            note.IsInTheWay = () => AreNotesInTheWay;
        foreach (var banner in (ReadOnlySpan<Banner>)[playerStepUpBg, BannerOfResult, ChapterWonBanner])
            banner.IsInTheWay = () => IsInFight || AreLastWords;
        LevelUpBanner.IsInTheWay = () =>
            (IsInFight && (!IsUpperEdgeFree || WouldHideEnemy(LevelUpBanner.Object.Get<Widget>())))
            || AreLastWords;
        combo_kill_reward_txt.Object.Get<Banner>().IsInTheWay = () => KeyBar.Active;
    }

    private bool AreNotesInTheWay => IsInFight || AreLastWords || KeyBar.Active;

    /// <summary>
    /// Whether an important character is speaking while the game goes on. News of what the player gets and has done
    /// waits until he has finished.
    /// </summary>
    private static bool IsSomebodyHeard =>
        AreLastWords || Registry.CurrentMap is { PassingWords.AreBeingHeard: true };
    private static bool AreLastWords => Registry.CurrentMap is { PassingWords.AreOfFallenBoss: true };

    /// <summary>Whether neither a boss's bars nor a mode's texts take the upper edge.</summary>
    private bool IsUpperEdgeFree =>
        !BossHealthBar.Active
        && !SecondStatusLine.Object.Active
        && !MapId.IsModeFight(Registry.Player.getCurMapId());

    /// <summary>Shows the banner of a result. A second result is dropped while the first one is shown.</summary>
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

    /// <param name="comfort">Says where the player will wake up.</param>
    public void ShowFallen(float seconds, string comfort)
    {
        fallenComfort.Text = comfort;
        fallenBg.Show(seconds, onRealTime: true);
    }
}

namespace EmberWilds;

// Code says these for members whose given names don't tell what they hold
public partial class V_Gameing_UI_Root
{
    /// <summary>They tell what was just picked up.</summary>
    public ref Banner[] PickUpBanners => ref getItemBgArr;

    /// <summary>Of the rescue in front of the medical tent.</summary>
    public ref V_YING_JIU_SYS_UI RescueWindow => ref v_YING_JIU_SYS_UI;

    /// <summary>The <see cref="RankType"/> that is open.</summary>
    public ref int ShownRanking => ref curGetRankType;

    /// <summary>Carries the copy of the stick that is in use.</summary>
    public ref SceneObject StickHolder => ref mobileControlObj;

    /// <summary>The keys that open other windows.</summary>
    public ref SceneObject WindowKeys => ref UI_BTN_GROUP;

    /// <summary>The usual answer to whatever the player does.</summary>
    public ref Label ToastText => ref alertTxt;

    /// <summary>The red line.</summary>
    public ref Label ErrorText => ref errTxt;

    /// <summary>What somebody says.</summary>
    public ref Label SpeechText => ref storyTxt;

    /// <summary>Under the pictures of a film.</summary>
    public ref Label FilmText => ref guideStroyTxt;

    public ref SceneObject TitleCard => ref game_name_big;

    public ref Button SkipFilmKey => ref skip_btn;

    /// <summary>The time that is left, or in a rescue and the limit challenge the time that he has needed.</summary>
    public ref Label MapClock => ref map_time_label;

    /// <summary>The first of two lines in which a mode tells where he is, what he has and how long it lasts.</summary>
    public ref Label StatusLine => ref otherBaseCityName;

    /// <inheritdoc cref="topTxt2"/>
    public ref Label SecondStatusLine => ref topTxt2;

    /// <summary>Turns round the player.</summary>
    public ref SceneObject WayArrow => ref way_arrow_img;

    public ref SceneObject BossHealthBar => ref uiBossHp;

    public ref SceneObject LoadingScreen => ref loadingUi;

    /// <summary>Turns while the server is asked, and keeps taps from all behind it.</summary>
    public ref SceneObject Spinner => ref uiLoadingAnim;

    public ref SceneObject BagWindow => ref uiBagObj;

    /// <summary>In the order of the grid; empty while the bag is closed.</summary>
    public ref List<UI_BagItem> ShownBagCells => ref uiBagItemList;

    /// <summary>In the grid's order; empty while the list is closed.</summary>
    public ref List<UI_BagItem> ShownGearCells => ref uiEquipItemJsList;

    public ref List<UI_TimerItem> SpeedUpRows => ref uiTimerItemList;

    /// <summary>Explains a thing that needn't be the player's.</summary>
    public ref SceneObject PreviewWindow => ref baseItemInfoMain;

    public ref ItemCard PreviewCard => ref baseItemCard;

    /// <summary>What stands on a paper that he has found.</summary>
    public ref SceneObject NoteWindow => ref UI_PAPER_MSG;

    public ref SceneObject SweepResultWindow => ref uiRushChapterResultMain;

    public ref SceneObject RankingWindow => ref uiRankMain;

    public ref Banner LevelUpBanner => ref levelUpBg;

    /// <summary>Tells whatever <see cref="ShowResult"/> is asked for.</summary>
    public ref Banner BannerOfResult => ref normalLevelUpBg;

    public ref Banner ChapterWonBanner => ref chapterWonBg;

    /// <summary>Points a newcomer to the healing key.</summary>
    public ref SceneObject HealingKeyHint => ref guide_for_use_q;

    /// <summary>Tells a newcomer of the arrow that shows the way.</summary>
    public ref SceneObject WayArrowHint => ref guide_for_way_arrow;

    /// <inheritdoc cref="MyGameGolbal.RewardWindows"/>
    public ref V_Gameing_UI_Root_2 RewardWindows => ref v_Gameing_UI_Root_2;

    /// <inheritdoc cref="MyGameGolbal.ShelterWindows"/>
    public ref V_Gameing_UI_Root_3 ShelterWindows => ref v_Gameing_UI_Root_3;

    /// <summary>A value as cards write it, whole or in per cent.</summary>
    public string ValueText(int valueType, float value) => valTxt(valueType, value);

    /// <summary>The player's own rank (段位), and whether a reward for it waits.</summary>
    public void ShowRank() => updatePlayerStep();

    /// <inheritdoc cref="view_ad_back_noraml"/>
    public void GoOnAfterAdvert() => view_ad_back_noraml();

    public void ShowStaminaInHub() => openHealBar();

    public void HideStamina() => closeHealBar();

    /// <summary>The sheet shows gear, and not the mech.</summary>
    public ref bool IsGearPageShown => ref isChangeToJiJia;

    /// <summary>The heading of a mode's ranking, beside the fight.</summary>
    public ref Label ModeBoardText => ref world_boss_damage_txt;

    /// <summary>What makes this fight harder: fog, hazards, the dark force of the mech battle's enemies.</summary>
    public ref Label[] HandicapLines => ref map_event_label;

    /// <param name="infoType">Whose card they are written onto: an <see cref="InfoType"/>.</param>
    public void WriteGearLines(CollectObj collectObj, GDEItemRootData? record, int infoType, bool isWorn) =>
        showEquipP(collectObj, record, infoType, isWorn);

    /// <inheritdoc cref="WriteGearLines"/>
    public void WritePetLines(CollectObj collectObj, GDEItemRootData? record, int infoType) =>
        showPetP(collectObj, record, infoType);

    /// <inheritdoc cref="showBodyToolP"/>
    public void WriteToolLines(CollectObj collectObj, GDEItemRootData? record, int infoType) =>
        showBodyToolP(collectObj, record, infoType);

    /// <inheritdoc cref="WriteGearLines"/>
    public void WriteCoreLines(CollectObj collectObj, GDEItemRootData? record, int infoType) =>
        showCoreP(collectObj, record, infoType);

    public ref SceneObject NewVisitsDot => ref rankVisitLitAlertIcon;

    private void HideOldGaugeChanges() => checkAddNumHide();

    private void SendProfileAndSaveWhenDue() => checkReportRankInfo();

    private void MarkAffordableGrowth() => checkGrowPoint();

    /// <inheritdoc cref="showTopName"/>
    public void ShowStatusLine(string text, float hidesAfterSeconds = 0) =>
        showTopName(text, hidesAfterSeconds);

    public void HideStatusLine() => hideTopName();

    /// <inheritdoc cref="changeCoinNow"/>
    public void OfferCoins() => changeCoinNow();

    /// <inheritdoc cref="openWindow"/>
    public bool MoveHudAside(bool showsFoodAndWater, bool hidesStamina = true) =>
        openWindow(showsFoodAndWater, hidesStamina);

    /// <summary>The head-up display returns after a window has closed.</summary>
    public void MoveHudBack(bool lowersFoodAndWaterBars, bool playsClick, bool isSecondLayer = false) =>
        closeWindow(lowersFoodAndWaterBars, playsClick, isSecondLayer);

    /// <summary>On the banner of a result.</summary>
    public ref Label TitleOfResult => ref normalLevelUpTxt1;

    public void ApplyFrameRate() => resetFps();

    /// <inheritdoc cref="TitleOfResult"/>
    public ref Label WhatWasReached => ref normalLevelUpTxt2;

    /// <inheritdoc cref="clearDifficult"/>
    public void TellOfNewDifficulty() => clearDifficult();

    /// <summary>So many visitors of today still bring him coins.</summary>
    public ref int RewardedVisitorsLeft => ref curTypeRankVisitByRewardCount;

    /// <summary>So many players of today who ask him to fight beside them still bring him coins.</summary>
    public ref int RewardedInvitersLeft => ref curTypeRankInviteByRewardCount;

    /// <summary>A window is open, and the HUD out of its way. They aren't counted: when one of two closes, this is false.</summary>
    public ref bool IsAsideForWindow => ref isOpenAnyWindow;

    /// <summary>The arrow at the stick, until that is first touched.</summary>
    public ref SceneObject StickPointer => ref guide_for_ten_bg;

    /// <summary>Marks the first socket for accessories.</summary>
    public void MarkFirstStoneSocket() => showCurStoneChoose();

    /// <summary>Marks the second socket for accessories.</summary>
    public void MarkSecondStoneSocket() => showCurStoneChoose_2();
}

namespace EmberWilds;

// Code says these for members whose given names don't tell what they hold
public partial class V_Gameing_UI_Root
{
    /// <summary>Draws accessories, and raises the stars of pink ones.</summary>
    public ref V_STONE_SYS_UI AccessoryCentre => ref v_STONE_SYS_UI;

    /// <summary>Offers up to three answers to a question.</summary>
    public ref SceneObject ChoiceWindow => ref chooseBg;

    /// <summary>Asks "are you sure?" before something is spent or lost.</summary>
    public ref SceneObject ConfirmWindow => ref twiceOkBg;

    /// <summary>The tasks of the day, and the ways to every feature.</summary>
    public ref V_Func_Jump_UI FeatureDirectory => ref v_Func_Jump_UI;

    /// <summary>Where a follower breaks through a step.</summary>
    public ref V_F_Fight_break_UI FollowerBreakWindow => ref v_F_Fight_break_UI;

    /// <summary>Break, traits, rebuild and set of a piece of gear.</summary>
    public ref V_Eq_Break_UI GearUpgradeWindows => ref v_Eq_Break_UI;

    /// <summary>The list of gems, their merge and their sets.</summary>
    public ref V_Rock_Sys_UI GemWindows => ref v_Rock_Sys_UI;

    /// <summary>What the survivor did while the player was away, and the contest of power.</summary>
    public ref V_GUA_JI_UI IdleAndPowerWindows => ref v_GUA_JI_UI;

    /// <summary>The window with the card of an item that the player owns.</summary>
    public ref SceneObject ItemCardWindow => ref itemInfoMain;

    /// <summary>The windows in which a kit is raised.</summary>
    public ref V_UI_KIT_ROOT KitWindows => ref v_UI_KIT_ROOT;

    public ref V_JiJia_Battle_UI MechBattleWindow => ref v_Ji_Jia_Battle_UI;

    /// <summary>The windows in which a mech part is raised.</summary>
    public ref V_JiJia_Enhance_UI MechPartWindows => ref v_JiJia_Enhance_UI;

    /// <summary>Of a new server's first seven days, and the seven after them.</summary>
    public ref V_Day_7_Sys NewServerWindow => ref v_Day_7_Sys;

    /// <summary>The window with the gifts of a player's first seven days.</summary>
    public ref V_New_Day_Reward NewcomerGifts => ref v_New_Day_Reward;

    public ref SceneObject PauseWindow => ref uiPauseMain;

    /// <summary>All windows of pets but the one in which they are deployed.</summary>
    public ref V_PET_SYS_UI PetCentre => ref v_PET_SYS_UI;

    /// <summary>They tell what was just picked up.</summary>
    public ref Banner[] PickUpBanners => ref getItemBgArr;

    /// <summary>Of the rescue in front of the medical tent.</summary>
    public ref V_YING_JIU_SYS_UI RescueWindow => ref v_YING_JIU_SYS_UI;

    /// <summary>The <see cref="RankType"/> that is open.</summary>
    public ref int ShownRanking => ref curGetRankType;

    /// <summary>Carries the copy of the stick that is in use.</summary>
    public ref SceneObject StickHolder => ref mobileControlObj;

    /// <summary>Of the event with a theme for each day.</summary>
    public ref V_Two_Day_Sys ThemeDaysWindow => ref v_Two_Day_Sys;

    /// <summary>The free packs of Sunday and Monday.</summary>
    public ref V_GIFTBAG_Sun_Mon WeekendSupplies => ref v_GIFTBAG_Sun_Mon;

    /// <summary>The keys that open other windows.</summary>
    public ref SceneObject WindowKeys => ref UI_BTN_GROUP;

    /// <summary>All that is sold for real money.</summary>
    public ref V_Charge_Sys_UI PurchaseWindow => ref v_Charge_Sys_UI;

    public ref V_First_Charge_UI PackAndSaleWindows => ref v_First_Charge_UI;

    public ref V_Gameing_UI_MAP WorldMap => ref v_Gameing_UI_MAP;

    /// <summary>Slots, merge, stars and draws of cores, and the battle that yields them.</summary>
    public ref V_Core_Sys_UI CoreWindows => ref v_Core_Sys_UI;

    public ref V_Gameing_UI_Pass_Sys SeasonPassWindow => ref v_gameing_ui_pass_sys;

    /// <summary>Supplies for gold or coins: a ladder of twelve packs a day.</summary>
    public ref V_Pack_Sell_UI SupplyPackWindow => ref v_Pack_Sell_UI;

    public ref V_Week_Bonus_UI WeekCardWindow => ref v_Week_Bonus_UI;

    public ref V_Player_Skin_UI Wardrobe => ref v_Player_Skin_UI;

    public ref V_Friend_Sys_UI FriendsWindow => ref v_Friend_Sys_UI;

    /// <summary>Stands in for an advert while there are none.</summary>
    public ref UI_AD_SHOW_TMP AdvertScreen => ref ui_AD_SHOW_TMP;

    public ref V_JiJia_Make_UI MechMakingWindow => ref v_JiJia_Make_UI;

    public ref V_Game_Space_Enter SpaceGameEntry => ref v_Game_Space_Enter;

    public ref V_Fun_Rank_UI OneDayContestWindow => ref v_Fun_Rank_UI;

    /// <summary>Every four hours a parcel comes down, which an advert opens.</summary>
    public ref V_Gift_Ad SupplyDropWindow => ref v_Gift_Ad;

    public ref V_Wing_Level_Up_UI WingWindows => ref v_Wing_Level_Up_UI;

    /// <summary>The camp's television pays for adverts.</summary>
    public ref V_Tv_Ad_Reward TelevisionWindow => ref v_Tv_Ad_Reward;

    public ref V_New_Year_Quest_UI NewYearWindow => ref v_New_Year_Quest_UI;

    public ref V_Live_Daily_Reward SurvivalGiftWindow => ref v_Live_Daily_Reward;

    /// <summary>Three things for an advert or a ticket.</summary>
    public ref V_Normal_Ad_Reward AdvertGiftWindow => ref v_Normal_Ad_Reward;

    public ref V_Bodo_Shop_UI BodoShopWindow => ref v_Bodo_Shop_UI;

    public ref V_Guild_Shop_UI GuildShopWindow => ref v_Guild_Shop_UI;

    public ref V_Gold_Quest_About GrowthQuestsWindow => ref v_Gold_Quest_About;

    public ref V_Power_Up_UI GrowthGuideWindow => ref v_Power_Up_UI;

    public ref V_Activity_Holiday_UI HolidayWindow => ref v_Activity_Holiday_UI;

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

    public ref SceneObject BagKey => ref btnB;

    /// <summary>The bar that folds out, with the keys to other windows.</summary>
    public ref SceneObject KeyBar => ref btnBarBg;

    public ref SceneObject KeyBarOpener => ref btnBarOpen;

    /// <inheritdoc cref="UI_FIRE"/>
    public ref SceneObject FireKey => ref UI_FIRE;

    public ref SceneObject BladeKey => ref weapon_0_OBJ;

    public ref SceneObject HandgunKey => ref weapon_1_OBJ;

    public ref SceneObject LongGunKey => ref weapon_2_OBJ;

    /// <summary>Skills, quick keys and weapons.</summary>
    public ref SceneObject FightKeys => ref UI_KEY;

    public ref SceneObject TalkKey => ref btnTalk;

    public ref SceneObject DriveKey => ref btnDriveCar;

    public ref SceneObject DetonateKey => ref btnBoom;

    public ref SceneObject SearchKey => ref btnSearch;

    /// <summary>Uses the music player that he stands at.</summary>
    public ref SceneObject MusicKey => ref btnMusic;

    /// <inheritdoc cref="btnPause"/>
    public ref SceneObject PauseKey => ref btnPause;

    public ref Button ReloadKey => ref btnReload;

    public ref SceneObject FeatureDirectoryKey => ref btnFuncJump;

    /// <summary>The hero's first skill lays mines.</summary>
    public ref SceneObject MineKey => ref btnSkill1;

    /// <summary>The skill of the first body tool.</summary>
    public ref SceneObject FirstToolKey => ref btnBodyToolSkill1;

    public ref SceneObject BagWindow => ref uiBagObj;

    /// <summary>In the order of the grid; empty while the bag is closed.</summary>
    public ref List<UI_BagItem> ShownBagCells => ref uiBagItemList;

    /// <summary>In the order of the grid; empty while the list is closed.</summary>
    public ref List<UI_BagItem> ShownGearCells => ref uiEquipItemJsList;

    public ref List<UI_TimerItem> SpeedUpRows => ref uiTimerItemList;

    /// <summary>Says yes when the player is asked "are you sure?"</summary>
    public ref Button ConfirmKey => ref twiceOkBtn;

    public ref Button FirstChoiceKey => ref chooseBtn1;

    public ref Button SecondChoiceKey => ref chooseBtn2;

    /// <summary>The one key of a notice.</summary>
    public ref Button ThirdChoiceKey => ref chooseBtn3;

    /// <summary>Explains a thing that needn't be the player's.</summary>
    public ref SceneObject PreviewWindow => ref baseItemInfoMain;

    public ref ItemCard PreviewCard => ref baseItemCard;

    /// <summary>What stands on a paper that he has found.</summary>
    public ref SceneObject NoteWindow => ref UI_PAPER_MSG;

    public ref SceneObject SweepResultWindow => ref uiRushChapterResultMain;

    public ref Button SweepResultCloseKey => ref rush_chapter_result_close_btn;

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

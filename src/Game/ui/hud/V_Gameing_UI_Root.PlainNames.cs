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
    public ref V_GUA_JI_UI IdleRewardWindows => ref v_GUA_JI_UI;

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
}

/*
 * Binds the shared raising windows to the widgets and rules of mech parts. Awake builds Slots and
 * Result from the fields and wires the keys; from then on most handlers pass straight to the base
 * class, which calls back through Rules, LevelUpDoor, ResetSlots and ShowChanges. The slots'
 * contents are in ji_jia_level_up_m_list, which the material list writes to as well. Public
 * methods with names of their own are the entry points for other windows and keys.
 */
namespace EmberWilds;

/// <summary>
/// The windows in which a mech part is raised: its level-up, the list of materials, and its breakthrough.
/// </summary>
public partial class V_JiJia_Enhance_UI : MechGearPanel
{
    public SceneObject ji_jia_level_up_Main;

    public SceneObject ji_jia_level_up_close_btn,
        ji_jia_level_up_help_btn,
        ji_jia_level_up_one_key_btn,
        ji_jia_level_up_btn,
        ji_jia_level_up_over_p_obj;

    /// <summary>
    /// One entry per slot. The arrays marked this way share an index, so entry 2 of each belongs to
    /// the third slot.
    /// </summary>
    [Count(Feed.Slots)]
    public Image[] ji_jia_level_up_rarity_arr,
        ji_jia_level_up_icon_arr;

    [Count(Feed.Slots)]
    public Label[] ji_jia_level_up_name_arr,
        ji_jia_level_up_count_arr;

    [Count(Feed.Slots)]
    public SceneObject[] ji_jia_level_up_close_btn_arr,
        ji_jia_level_up_add_arr;
    public Image ji_jia_level_up_over_rarity,
        ji_jia_level_up_over_icon;
    public Label ji_jia_level_up_btn_txt,
        ji_jia_level_up_over_name,
        ji_jia_level_up_over_level,
        ji_jia_level_up_over_exp,
        ji_jia_level_up_over_next_level;
    public Bar ji_jia_level_up_over_pro;

    /// <summary>
    /// One list shared by Slots and the choose button, with null for an empty slot. Change its
    /// entries, not the list itself: after Awake, a new list here would be unknown to Slots.
    /// </summary>
    public List<CollectObj?> ji_jia_level_up_m_list = Feed.EmptySlots();

    protected override MechGear Rules => MechPartRules.Rules;
    /// <summary>
    /// Built anew at each access, so nothing can be remembered in the returned value between calls.
    /// </summary>
    protected override WindowDoor LevelUpDoor =>
        new(ji_jia_level_up_Main, jiJiaLevelUpCloseBtnClick, Door.ClosesOnBackKey, Sound: "ui_open_achieve");

    public void openJiJiaELevelUp() => ToggleLevelUp();

    public void openJiJiaBreak() => ToggleBreak();

    public void jiJiaLevelUpCloseBtnClick(SceneObject? button) => LevelUpDoor.Close(button);

    public void helpClick(SceneObject? button) => Registry.RewardWindows.ShowHelp(HelpTopic.MechLevel);

    public void jiJiaEnhanceOneKeyClick(SceneObject? button) => FillSlots();

    /// <summary>
    /// Hands over its own way to the breakthrough window, which LevelUp takes when the piece can't
    /// rise before one.
    /// </summary>
    public void jiJiaEnhanceLevelUpClick(SceneObject? button) => LevelUp(openJiJiaBreak);

    public int getJiJiaLvMaxByRarity(int rarity) => Rules.HighestLevel(rarity);

    /// <summary>Whether the part can still be raised. The method's name says the opposite.</summary>
    public bool checkJiJiaHasMaxLv(CollectObj part, int wantedLevel) =>
        Rules.DemandRoomToRise(part, wantedLevel);

    /// <summary>
    /// Empties the slots and hides the comparison, but redraws nothing else; a caller with the
    /// window open has to follow with updateOver, as ToggleLevelUp does.
    /// </summary>
    public void resetJiJiaEnhanceLevelUp()
    {
        ji_jia_level_up_over_p_obj.Active = false;
        Slots.Clear();
    }

    protected override void Awake()
    {
        // Slots must exist before Bind is called on it, and the base class relies on both Slots
        // and Result as soon as a window opens.
        Slots = new(ji_jia_level_up_m_list, ji_jia_level_up_rarity_arr, ji_jia_level_up_icon_arr)
        {
            Names = ji_jia_level_up_name_arr,
            Counts = ji_jia_level_up_count_arr,
            RemoveKeys = ji_jia_level_up_close_btn_arr,
            Lights = level_up_light_arr,
            PlusMarks = ji_jia_level_up_add_arr,
            Caption = material => $"经验+{MechGear.Experience([material])}",
        };
        Result = new(
            ji_jia_level_up_one_key_btn,
            ji_jia_level_up_over_rarity,
            ji_jia_level_up_over_icon,
            ji_jia_level_up_over_name,
            ji_jia_level_up_over_p_obj,
            new(
                ji_jia_level_up_over_level,
                ji_jia_level_up_over_exp,
                ji_jia_level_up_over_next_level,
                ji_jia_level_up_over_pro,
                ji_jia_level_up_btn_txt
            )
        );
        // A tap on a slot opens the material list for it, and the remove key empties it. Both
        // handlers get the slot's index from 0.
        Slots.Bind(clickJiJiaELevelUpM, closeOneM);
        ji_jia_level_up_btn.OnClick(jiJiaEnhanceLevelUpClick);
        ji_jia_level_up_one_key_btn.OnClick(jiJiaEnhanceOneKeyClick);
        ji_jia_level_up_close_btn.OnClick(jiJiaLevelUpCloseBtnClick);
        ji_jia_level_up_help_btn.OnClick(helpClick);
        WireBreak();
        WireList();
    }

    protected override void ResetSlots() => resetJiJiaEnhanceLevelUp();

    /// <summary>
    /// Hands over all rows in one call, one for each stat of the part: at most one, as
    /// MechPartRules.StatsOf yields no more.
    /// </summary>
    protected override void ShowChanges(int gainedLevels) =>
        ChangeRow.Show(
            level_up_change_arr,
            [.. Rules.StatsOf(Raised).Select(stat => Rules.Change(Raised, stat, gainedLevels))]
        );

    protected override int SupplyPacks => V_Pack_Sell_UI.MechPacks;
}

/*
 * Binds the shared raising windows to the widgets and rules of wings. Awake builds Slots and
 * Result and wires the keys, after which the base class runs both windows and calls back through
 * the overrides. Unlike mech parts, wings have no list to pick materials from: slots are filled
 * through the one-key button and emptied one by one. A finished level-up or breakthrough also
 * refreshes the wardrobe's wings, through ShowChanged.
 */
namespace EmberWilds;

/// <summary>The windows in which a wing is raised: its level-up and its breakthrough.</summary>
public class V_Wing_Level_Up_UI : MechGearPanel
{
    public SceneObject wing_level_up_Main,
        wing_level_up_close_btn,
        wing_level_up_help_btn,
        wing_level_up_one_key_btn,
        wing_level_up_btn,
        wing_level_up_over_p_obj;

    [Count(Feed.Slots)]
    public Image[] wing_level_up_rarity_arr,
        wing_level_up_icon_arr;

    /// <summary>
    /// Entries line up with the slots by index, as in the other arrays of this size.
    /// </summary>
    [Count(Feed.Slots)]
    public Label[] wing_level_up_name_arr,
        wing_level_up_count_arr;

    [Count(Feed.Slots)]
    public SceneObject[] wing_level_up_close_btn_arr;
    public Image wing_level_up_over_rarity,
        wing_level_up_over_icon;
    public Label wing_level_up_btn_txt,
        wing_level_up_over_name,
        wing_level_up_over_level,
        wing_level_up_over_exp,
        wing_level_up_over_next_level;
    public Bar wing_level_up_over_pro;

    /// <summary>
    /// Slots is built on this very list, so its entries may change but the list must stay the same
    /// object. Null marks an empty slot.
    /// </summary>
    public List<CollectObj?> wing_level_up_m_list = Feed.EmptySlots();

    protected override MechGear Rules => WingRules.Rules;
    protected override WindowDoor LevelUpDoor =>
        new(wing_level_up_Main, wingLevelUpCloseBtnClick, Door.ClosesOnBackKey, Sound: "ui_open_achieve");

    public void openWingLevelUp() => ToggleLevelUp();

    /// <summary>
    /// Ignored until the HUD reports that it is past a window change; after that it opens the
    /// window or, if open, closes it.
    /// </summary>
    public void openwingBreak()
    {
        if (Registry.Hud.IsPastWindowChange)
            ToggleBreak();
    }

    public void wingLevelUpCloseBtnClick(SceneObject? btn) => LevelUpDoor.Close(btn);

    public void helpClick(SceneObject? btn) => Registry.RewardWindows.ShowHelp(HelpTopic.Wings);

    public void wingEnhanceOneKeyClick(SceneObject? btn) => FillSlots();

    /// <summary>
    /// LevelUp calls the method above when a breakthrough is due, so its test on the HUD holds for
    /// that path too.
    /// </summary>
    public void wingEnhanceLevelUpClick(SceneObject? btn) => LevelUp(openwingBreak);

    public int getwingLvMaxByRarity(int rarity) => Rules.HighestLevel(rarity);

    /// <summary>Whether the wing can still be raised. The method's name says the opposite.</summary>
    public bool checkwingHasMaxLv(CollectObj item, int wantedLevel) =>
        Rules.DemandRoomToRise(item, wantedLevel);

    /// <summary>
    /// Leaves the preview as it was, apart from hiding the comparison; updateOver has to follow to
    /// redraw it.
    /// </summary>
    public void resetwingEnhanceLevelUp()
    {
        wing_level_up_over_p_obj.Active = false;
        Slots.Clear();
    }

    /// <param name="row">The row, from 1.</param>
    public void update_p_lbl(int row, int stat, CollectObj item, int levelsGained) =>
        level_up_change_arr.ElementAtOrDefault(row - 1)?.Show(Rules.Change(item, stat, levelsGained));

    protected override void Awake()
    {
        // Sets neither plus marks nor a caption, which the slots of mech parts do have.
        Slots = new(wing_level_up_m_list, wing_level_up_rarity_arr, wing_level_up_icon_arr)
        {
            Names = wing_level_up_name_arr,
            Counts = wing_level_up_count_arr,
            RemoveKeys = wing_level_up_close_btn_arr,
            Lights = level_up_light_arr,
        };
        Result = new(
            wing_level_up_one_key_btn,
            wing_level_up_over_rarity,
            wing_level_up_over_icon,
            wing_level_up_over_name,
            wing_level_up_over_p_obj,
            new(
                wing_level_up_over_level,
                wing_level_up_over_exp,
                wing_level_up_over_next_level,
                wing_level_up_over_pro,
                wing_level_up_btn_txt
            )
        );
        // Without a tap handler an empty slot opens nothing; the remove keys still work through
        // closeOneM.
        Slots.Bind(tap: null, closeOneM);
        wing_level_up_btn.OnClick(wingEnhanceLevelUpClick);
        wing_level_up_one_key_btn.OnClick(wingEnhanceOneKeyClick);
        wing_level_up_close_btn.OnClick(wingLevelUpCloseBtnClick);
        wing_level_up_help_btn.OnClick(helpClick);
        // Needed before the breakthrough window is used, as it creates the bundle of widgets that
        // the window draws through.
        WireBreak();
    }

    protected override void ResetSlots() => resetwingEnhanceLevelUp();

    protected override void ShowChanges(int gainedLevels)
    {
        // Starts from no rows, because a wing may show fewer stats than the last one did, and the
        // loop touches just the rows it has stats for.
        ChangeRow.Show(level_up_change_arr, changes: []);
        // Index counts from 0 and update_p_lbl from 1, hence the + 1: the second stat has index 1,
        // goes to row 2 and lands in array entry 1. A stat beyond the array's end is skipped
        // without an error.
        foreach (var (index, stat) in Rules.StatsOf(Raised).Index())
            update_p_lbl(index + 1, stat, Raised, gainedLevels);
    }

    protected override void ShowChanged()
    {
        // The wardrobe shows wings as well, so it is refreshed along with what the base class
        // updates.
        Registry.Hud.Wardrobe.updatePlayerWingList();
        base.ShowChanged();
    }

    protected override int SupplyPacks => V_Pack_Sell_UI.WingPacks;
}

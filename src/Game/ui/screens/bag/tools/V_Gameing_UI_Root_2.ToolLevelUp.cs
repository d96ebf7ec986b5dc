/*
 * Opens, closes and wires the window that raises a body tool's level. initBodyToolLevelUp must run
 * first: it builds the material slots, attaches the buttons and also wires the break window.
 * openBodyToolLevelUp then fixes the tool in _raisedTool, which the feeding and break code go on
 * using. The methods at the end answer level questions by passing them to BodyTools.Rules.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_Root_2
{
    public SceneObject bodyTool_level_up_Main,
        bodyTool_level_up_close_btn,
        bodyTool_level_up_help_btn,
        bodyTool_level_up_one_key_btn,
        bodyTool_level_up_btn;

    /// <summary>
    /// These arrays and those below run parallel: one index means the same material slot in all of
    /// them.
    /// </summary>
    [Count(Feed.Slots)]
    public Image[] bodyTool_level_up_rarity_arr,
        bodyTool_level_up_icon_arr;

    [Count(Feed.Slots)]
    public Label[] bodyTool_level_up_name_arr,
        bodyTool_level_up_level_arr;

    [Count(Feed.Slots)]
    public SceneObject[] bodyTool_level_up_close_btn_arr,
        bodyTool_level_up_add_arr,
        bodyTool_cog_arr;

    /// <summary>The tool whose card was open when this window was opened.</summary>
    private CollectObj _raisedTool;
    /// <summary>
    /// Built by initBodyToolLevelUp, and used by FeedTool to spend what lies in the slots.
    /// </summary>
    private MaterialSlots _toolSlots;

    private WindowDoor ToolLevelUpDoor =>
        new(
            bodyTool_level_up_Main,
            bodyToolLevelUpCloseBtnClick,
            Door.ClosesOnBackKey,
            Sound: "ui_open_achieve"
        );

    public void initBodyToolLevelUp()
    {
        // Corner supplies the text for a material's corner, by the same rule that UI_BodyToolItem
        // uses for its cells.
        _toolSlots = new(bodyTool_level_up_m_list, bodyTool_level_up_rarity_arr, bodyTool_level_up_icon_arr)
        {
            Names = bodyTool_level_up_name_arr,
            Counts = bodyTool_level_up_level_arr,
            RemoveKeys = bodyTool_level_up_close_btn_arr,
            PlusMarks = bodyTool_level_up_add_arr,
            Lights = bodyTool_cog_arr,
            Corner = BodyTools.Rules.CornerText,
        };
        _toolSlots.Bind(clickBodyToolLevelUpM, closeOneBodyToolM);
        bodyTool_level_up_btn.OnClick(bodyToolLevelUpClick);
        bodyTool_level_up_one_key_btn.OnClick(bodyToolOneKeyClick);
        bodyTool_level_up_close_btn.OnClick(bodyToolLevelUpCloseBtnClick);
        bodyTool_level_up_help_btn.OnClick(bodyToolLevelUpHelpClick);
        WireToolBreak();
    }

    public void openBodyToolLevelUp()
    {
        // Works as a toggle: if the window was open, this closes it and stops. Nothing below runs
        // unless the window has really opened.
        if (ToolLevelUpDoor.Close() || !ToolLevelUpDoor.Open())
            return;
        // Kept in a field because the card can change later, while feeding and breaking must stay
        // with this tool. An item card must be open at this point.
        _raisedTool = Registry.ItemOnCard!;
        // The arguments are functions that read _raisedTool and the material list when called, so
        // they follow changes made while the window is open.
        bodyTool_level_up_one_key_btn.RefusesUnlessItFills(
            () => BodyTools.Rules.UpToCap(_raisedTool, Registry.Player.Bag.PickForBodyTool(_raisedTool)),
            () => bodyTool_level_up_m_list,
            nothing: "没有可放的装置",
            () => BodyTools.Rules.WhyNothingIsFed(_raisedTool)
        );
        resetBodyToolLevelUp();
        updateOverBodyTool();
        Registry.Hud.SupplyPackWindow.ShowKeysToIt(V_Pack_Sell_UI.ToolPacks);
    }

    /// <summary>
    /// The button argument is optional because bodyToolLevelUpClick also closes the window itself
    /// when a break is needed.
    /// </summary>
    public void bodyToolLevelUpCloseBtnClick(SceneObject? btn = null) => ToolLevelUpDoor.Close(btn);

    public void bodyToolLevelUpHelpClick(SceneObject? btn) => ShowHelp(HelpTopic.BodyTools);

    /// <summary>
    /// Gives the level row the tool would reach with this experience; the gain itself is applied
    /// later, in FeedTool.
    /// </summary>
    public GDEBodyToolRootData getCurBodyToolCanUpToBase(int giveExp) =>
        BodyTools.Rules.Climb(_raisedTool, giveExp).Row;

    public int getBodyToolLvMaxByRarity(int rarity) => BodyTools.Rules.HighestLevel(rarity);

    /// <summary>Whether the tool can be raised to the wanted level.</summary>
    /// <param name="wantedLevel"><see cref="Gadgets.AnyLevel"/> to find out whether the tool can be raised at
    /// all.</param>
    public bool checkBodyToolHasMaxLv(CollectObj curOpItem, int wantedLevel) =>
        BodyTools.Rules.DemandRoomToRise(curOpItem, wantedLevel);
}

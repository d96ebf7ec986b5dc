/*
 * Opens the break window for the piece on the item card and climbs the ladder of the slot that
 * wears it. openBreakEq stores the piece in _gear, which the rebuild window also uses, and the
 * record is looked up from it at each use. A click passes the checks for top level, cost and lead
 * before ClimbStep runs through SaveUtil.AllOrNothing. Opening and climbing both end in
 * updateBreakOver.
 */
namespace EmberWilds;

// After some small upgrades, a breakthrough leads to the slot's next tier
public partial class V_Eq_Break_UI
{
    /// <summary>
    /// A slot at level 5 that needs a break is held back while another is at 2, as 5 + 1 &gt; 2 +
    /// 3; once that one reaches 3, it may go on.
    /// </summary>
    private const int MostLevelsAhead = 3;
    private const string RunsAhead = "不能超过其它最低进阶等级部位3级";

    public SceneObject eq_break_main;

    public SceneObject eq_break_close_btn,
        eq_break_help_btn;

    public Stand eq_break_stand;
    public BreakSheet eq_break_sheet;

    /// <summary>
    /// Relies on openBreakEq having turned away pieces without a record.
    /// </summary>
    private EqBreakObj curEqBreakObj => RecordOf(_gear)!;
    private WindowDoor BreakDoor =>
        new(eq_break_main, eq_break_close_btn_click, Door.ClosesOnBackKey, Sound: "ui_open_achieve");

    /// <summary>A slot may be at most three tiers ahead of any other.</summary>
    private bool WouldRunAhead =>
        curEqBreakObj is { NeedsBreak: true, isMaxLevel: false, curLevel: var level }
        && Registry.Player.GearBreaks.eqBreakArr.Exists(other => level + 1 > other.curLevel + MostLevelsAhead);

    public void openBreakEq()
    {
        // Open comes last, so a piece without a record neither opens the window nor replaces
        // _gear.
        if (Registry.ItemOnCard is not { } gear || RecordOf(gear) == null || !BreakDoor.Open())
            return;
        _gear = gear;
        updateBreakOver();
        Registry.Hud.SupplyPackWindow.ShowKeysToIt(V_Pack_Sell_UI.GearPacks);
    }

    public void updateBreakOver()
    {
        eq_break_stand.Show(_gear);
        eq_break_stand.ShowHalo(curEqBreakObj);
        eq_break_sheet.Show(BreakLadder.Gear, _gear, curEqBreakObj, WouldRunAhead ? RunsAhead : null);
    }

    public void eq_break_btn_click(SceneObject? btn)
    {
        var record = curEqBreakObj;
        if (record.isMaxLevel)
            return;
        // Cost is checked before the lead, so a player who fails both hears only about the cost.
        if (!BreakLadder.Gear.CanPay(record))
            BreakLadder.Gear.TellLack(record);
        else if (WouldRunAhead)
            Announce.Toast(RunsAhead);
        else
            SaveUtil.AllOrNothing(ClimbStep);
    }

    public void eq_break_close_btn_click(SceneObject? btn) => BreakDoor.Close(btn);

    public void eq_break_help_btn_click(SceneObject? btn) =>
        Registry.RewardWindows.ShowHelp(HelpTopic.GearBreak);

    /// <summary>The upgrades of the slot in which the piece is worn; null for a spare weapon.</summary>
    private static EqBreakObj? RecordOf(CollectObj gear) => Registry.Player.GearBreaks.getEqBreakByItem(gear);

    private void ClimbStep()
    {
        // Climb has to come first, since the sheet and the item card are then redrawn from the
        // changed record.
        BreakLadder.Gear.Climb(curEqBreakObj);
        eq_break_stand.Absorb(eq_break_sheet.cost.icon);
        updateBreakOver();
        Registry.Hud.updatePlayerInfo();
        Registry.Hud.showItemInfo(_gear);
    }

    private void WireBreak()
    {
        eq_break_sheet.key.OnClick(eq_break_btn_click);
        eq_break_close_btn.OnClick(eq_break_close_btn_click);
        eq_break_help_btn.OnClick(eq_break_help_btn_click);
    }
}

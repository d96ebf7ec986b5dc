/*
 * Puts materials into the slots and spends them on a level-up. FillSlots loads the portions that
 * the rules pick for the piece's level, and LevelUp either sends the player to the breakthrough or
 * runs SpendSlots as one all-or-nothing save. Both end by calling updateOver when something has
 * changed, so the window matches the slots and the piece.
 */
namespace EmberWilds;

public abstract partial class MechGearPanel
{
    private const string BreakFirst = "先突破，再升级";

    private List<CollectObj> PortionsNow =>
        Rules.Portions(MechGear.PortionSizeNumberAt(Rules.LevelOf(Raised)));

    /// <summary>
    /// Null means that feeding is allowed. The reason to wait is looked up last, so a piece at the
    /// top or before a breakthrough reports that instead.
    /// </summary>
    protected string? WhyNothingIsFed() =>
        Rules.Judge(Raised) switch
        {
            FeedVerdict.AtTop => "已满级",
            FeedVerdict.NeedsBreak => BreakFirst,
            _ when Rules.ReasonToWait(Raised) != null => "先升其他翅膀",
            _ => null,
        };

    protected void FillSlots()
    {
        // The || stops at the first refusal, so one toast at most is shown.
        if (
            RefusesAtTop()
            || Refuses(Rules.Judge(Raised) == FeedVerdict.NeedsBreak ? BreakFirst : null, seconds: 1)
        )
            return;
        Audio_Util.Play("ui_click");
        var portions = PortionsNow;
        if (portions.Count == 0)
            Announce.Toast("无任何可添加的材料", seconds: 1);
        Slots.Fill(portions);
        updateOver();
    }

    /// <summary>Uses the materials in the slots for a level-up.</summary>
    protected void LevelUp(Action openBreak)
    {
        // The top is ruled out before the breakthrough is considered, so a finished piece isn't
        // sent to that window.
        if (RefusesAtTop())
            return;
        if (Rules.Judge(Raised) == FeedVerdict.NeedsBreak)
        {
            openBreak();
            LevelUpDoor.Close();
            return;
        }
        Audio_Util.Play("ui_click");
        if (!Refuses(Rules.ReasonToWait(Raised), seconds: 2))
            SaveUtil.AllOrNothing(SpendSlots);
    }

    private void SpendSlots()
    {
        // Both values are worked out before Spend, because they depend on what the slots hold at
        // this moment.
        int offered = getCurGiveExp();
        var reached = getCurCanUpToBase(offered);
        if (!Slots.Spend(level_up_stand.spot, level_up_stand.burst))
        {
            Registry.Hud.showErrTxt(LangUtil.getStr("没有任何材料，无法升级！"));
            return;
        }
        // The experience is added in any case; the result tells whether a level was gained and
        // decides on the extra cheer below.
        bool hasRisen = Rules.AddExp(Raised, offered, reached);
        SaveUtil.SavePlayerItemList();
        Registry.Player.ThemeDays.CountDeed(Rules.QuestKind);
        updateOver();
        if (hasRisen)
            Result.Preview.CheerNewLevel();
        Celebrate("升级完成");
    }
}

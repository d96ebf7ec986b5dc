/*
 * Pays out a mode's prize and then shows the way to the exit. Awake shuts the box through reset;
 * GuardedBox decides when it may open and calls Open, which swaps the pictures and runs dropNow.
 * That throws out the drop, settles what the mode owes and only then switches the exit on. The
 * type field selects the drop and the settlement, and is also the kind noted when the box is won.
 */
namespace EmberWilds;

/// <summary>The supply box at the end of a mode's run.</summary>
public class M_Ji_Xian_Reward_Box : GuardedBox
{
    /// <summary>Added to the difficulty of a mech battle in the ranking of times, so that it isn't taken for a chapter's difficulty.</summary>
    public const int MechRankings = 4000;

    public int type = SupplyBox.LimitChallenge;
    public bool comesWhenWon;
    public SceneObject init_type_img;
    public SceneObject open_type_img;
    public SceneObject? openBoxThenExit;

    protected override int Kind => type;
    protected override int TooManyMonsters => 5;
    protected override string Refusal => "先消灭大部分敌人后可打开物资箱";

    public void reset()
    {
        Show(isOpened: false);
        openBoxThenExit?.Active = false;
        WayAhead.LeadTo(Object);
        // Winning at once makes the base class skip its check of the guards; opening still needs
        // the area to be cleared.
        if (comesWhenWon)
            Win();
    }

    public void dropNow()
    {
        if (SupplyBox.DropOf(type) is { } drop)
            SupplyBox.ThrowOut(Object, drop);
        Settle();
        openBoxThenExit?.Active = true;
        // The box's own exit comes first; otherwise the map's open exit is used, which may be
        // null.
        WayAhead.LeadTo(openBoxThenExit ?? V_Go_Next_Map.OfMap);
    }

    protected override void Awake() => reset();

    protected override void Open()
    {
        Show(isOpened: true);
        dropNow();
    }

    private void Show(bool isOpened)
    {
        // One assignment keeps the flag and the open picture in step.
        isOpen = open_type_img.Active = isOpened;
        init_type_img.Active = !isOpened;
    }

    private void Settle()
    {
        // Runs for each type; the cases below only add to it.
        SupplyBox.Settle(type);
        switch (type)
        {
            case SupplyBox.MechBattle:
                RankMechBattle();
                break;
            case SupplyBox.StageChallenge:
                ChapterWin.Celebrate(hud => hud.ShowStageWon(Registry.EventStageInFight));
                break;
            case SupplyBox.SpecialQuest:
                EndSpecialQuest();
                break;
        }
    }

    private void EndSpecialQuest()
    {
        if (ActiveQuestObj.On(Registry.Player.getCurMapId())?.Record is { } quest)
            ChapterWin.Celebrate(hud => hud.ShowQuestDone(quest));
        // Speaks even when no quest record was found to celebrate.
        Object.FindBelow<ShowAlertMsg>()?.Speak();
    }

    private void RankMechBattle()
    {
        // Normal difficulty isn't ranked, nor is a run without a start time.
        if (Registry.MechBattleDifficulty == Difficulty.Normal || Registry.TimedRunSince <= 0)
            return;
        int seconds = (int)(Clock.Now - Registry.TimedRunSince);
        // Difficulty 2, for example, would be sent as 4002.
        if (RunTime.IsRanked(seconds))
            MyHttpUtil.updateChapterTimeForRank(
                seconds,
                MechRankings + Registry.MechBattleDifficulty,
                Registry.MechBattleChapter
            );
        // Cleared whether or not the time was ranked, so that it no longer counts as a running
        // measurement.
        Registry.TimedRunSince = RunTime.NotMeasured;
    }
}

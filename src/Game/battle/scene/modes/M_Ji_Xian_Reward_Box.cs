namespace EmberWilds;

/// <summary>The supply box at the end of a mode's run: it throws out the reward, settles the run and shows the way out.</summary>
public class M_Ji_Xian_Reward_Box : GuardedBox
{
    /// <summary>The hard mech battles are ranked like chapters, under difficulties from this number on.</summary>
    public const int MechRankings = 4000;

    /// <summary>A <see cref="SupplyBox"/>.</summary>
    public int type = SupplyBox.LimitChallenge;

    /// <summary>It is hidden until its fight is won.</summary>
    public bool comesWhenWon;

    /// <summary>How it looks while it is shut.</summary>
    public SceneObject init_type_img;

    /// <summary>How it looks once it is open.</summary>
    public SceneObject open_type_img;

    /// <summary>The way out, which appears once the box is open.</summary>
    public SceneObject? openBoxThenExit;

    protected override int Kind => type;
    protected override int TooManyMonsters => 5;
    protected override string Refusal => "先消灭大部分敌人后可打开物资箱";

    /// <summary>A new run begins: the box is shut.</summary>
    public void reset()
    {
        Show(isOpened: false);
        openBoxThenExit?.Active = false;
        WayAhead.LeadTo(Object); // the fights lie on the way to it, and most runs have a clock
        // It wakes only when it is shown, and so after its fight
        if (comesWhenWon)
            Win();
    }

    /// <summary>The box opens, and throws out what is in it.</summary>
    public void dropNow()
    {
        if (SupplyBox.DropOf(type) is { } drop)
            SupplyBox.ThrowOut(Object, drop);
        Settle();
        openBoxThenExit?.Active = true;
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
        isOpen = open_type_img.Active = isOpened;
        init_type_img.Active = !isOpened;
    }

    private void Settle()
    {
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

    /// <summary>What he was sent for is in his hands: its story ends here, and not with a line among other loot.</summary>
    private void EndSpecialQuest()
    {
        if (ActiveQuestObj.On(Registry.Player.getCurMapId())?.Record is { } quest)
            ChapterWin.Celebrate(hud => hud.ShowQuestDone(quest));
        Object.FindBelow<ShowAlertMsg>()?.Speak();
    }

    private void RankMechBattle()
    {
        if (Registry.MechBattleDifficulty == Difficulty.Normal || Registry.TimedRunSince <= 0)
            return;
        int seconds = (int)(Clock.Now - Registry.TimedRunSince);
        if (RunTime.IsRanked(seconds))
            MyHttpUtil.updateChapterTimeForRank(
                seconds,
                MechRankings + Registry.MechBattleDifficulty,
                Registry.MechBattleChapter
            );
        Registry.TimedRunSince = RunTime.NotMeasured;
    }
}

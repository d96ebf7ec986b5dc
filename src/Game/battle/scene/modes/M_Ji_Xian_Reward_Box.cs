namespace EmberWilds;

/// <summary>The supply box at the end of a mode's run: it throws out the reward, settles the run and shows the way out.</summary>
public class M_Ji_Xian_Reward_Box : GuardedBox
{
    /// <summary>The hard mech battles are ranked like chapters, under difficulties from this number on.</summary>
    private const int MechRankings = 4000;

    /// <summary>A <see cref="SupplyBox"/>.</summary>
    public int type = SupplyBox.LimitChallenge;

    /// <summary>Its two looks.</summary>
    public SceneObject init_type_img,
        open_type_img;
    public SceneObject? openBoxThenExit;

    protected override int TooManyMonsters => 5;
    protected override string Refusal => "先消灭大部分敌人后可打开物资箱";

    public void reset()
    {
        Show(isOpened: false);
        openBoxThenExit?.Active = false;
        WayAhead.LeadTo(Object); // the fights lie on the way to it, and most runs have a clock
    }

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
        switch (type)
        {
            case SupplyBox.CoreBattle:
                Registry.sysObj!.genCoreBattleMonsterInfo(false);
                Registry.sysObj.genCoreBattleBuffInfo(false);
                break;
            case SupplyBox.MechBattle:
                CountMechBattle();
                RankMechBattle();
                break;
            case SupplyBox.EventChapter:
                Registry.updateActivityObj?.UpdateStatus();
                ChapterWin.Celebrate(hud => hud.ShowStageWon(Registry.curBattleActiveChapter));
                break;
            case SupplyBox.SpecialQuest:
                EndSpecialQuest();
                break;
        }
    }

    /// <summary>What he was sent for is in his hands: its story ends here, and not with a line among other loot.</summary>
    private void EndSpecialQuest()
    {
        if (ActiveQuestObj.On(Player.getCurMapId())?.baseData is { } quest)
            ChapterWin.Celebrate(hud => hud.ShowQuestDone(quest));
        Object.FindBelow<ShowAlertMsg>()?.Speak();
    }

    private static void CountMechBattle()
    {
        Registry.sysObj!.curJiJiaBattleLastCount--;
        SaveUtil.saveJiJiaBattleAbout();
        var quests = Player.goldQuestListObj;
        quests.check_one_quest_pro(GoldQuestKind.OpenMechBox, paramVal: 0);
        if (Registry.curJiJiaBattleDif == 2)
            quests.check_one_quest_pro(GoldQuestKind.OpenHardMechBox, paramVal: 0);
        else if (Registry.curJiJiaBattleDif == 3)
            quests.check_one_quest_pro(GoldQuestKind.OpenNightmareMechBox, paramVal: 0);
    }

    private void RankMechBattle()
    {
        if (Registry.curJiJiaBattleDif == 1 || Registry.chapter_battle_time <= 0)
            return;
        int seconds = (int)(Clock.Now - Registry.chapter_battle_time);
        if (RunTime.IsRanked(seconds))
            MyHttpUtil.updateChapterTimeForRank(
                seconds,
                MechRankings + Registry.curJiJiaBattleDif,
                Registry.curJiJiaBattleChapter
            );
        Registry.chapter_battle_time = -1;
    }
}

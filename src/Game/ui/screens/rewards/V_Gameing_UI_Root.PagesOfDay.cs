namespace EmberWilds;

// Windows that show what belongs to a day
public partial class V_Gameing_UI_Root
{
    /// <summary>Midnight has passed, perhaps over one that is open.</summary>
    public void TurnPagesOfDay() =>
        Announce.ToEach(
            v_Tv_Ad_Reward.BeginDay,
            NewcomerGifts.BeginDay,
            FeatureDirectory.BeginDay,
            NewServerWindow.BeginDay,
            ThemeDaysWindow.BeginDay,
            v_Gold_Quest_About.BeginDay,
            v_Week_Bonus_UI.BeginDay,
            v_Friend_Sys_UI.BeginDay,
            MechBattleWindow.BeginDay,
            static () => Registry.RewardWindows?.BeginSpecialQuestDay(),
            static () => Registry.RewardWindows?.ShowLimitTries(),
            static () => Registry.RewardWindows?.ShowArcheryTries(),
            static () => Registry.RewardWindows?.ShowAbyssMilestone(),
            static () => Registry.RewardWindows?.updateMiJingView(),
            v_Gameing_UI_MAP.ShowVisits,
            v_Gameing_UI_MAP.ShowMineMilestone,
            v_Gameing_UI_MAP.ShowForest,
            static () => Registry.ShelterWindows?.BeginQuestDay(),
            static () => Registry.ShelterWindows?.BeginMailDay(),
            static () => Registry.ShelterWindows?.ShowSkinGifts(),
            static () => Registry.ElectronicsWindow?.BeginDay(),
            IdleRewardWindows.BeginDay,
            static () => Registry.StageChallengeWindow?.BeginDay(),
            v_New_Year_Quest_UI.BeginDay,
            static () => Registry.HuntingContestWindow?.BeginDay(),
            v_Fun_Rank_UI.BeginDay
        );

    /// <summary>Others have a new day, too. Their lists and places are open in any map.</summary>
    public void AskForOthersAgain()
    {
        Announce.ToEach(
            v_Gameing_UI_MAP.AskForMiners,
            static () => Registry.RewardWindows?.AskForRunners(),
            static () => Registry.RewardWindows?.AskForArchers()
        );
        foreach (var list in World.Interface.Root.AllBelow<ServerListNote>())
            Announce.To(list.BeginDay);
    }
}

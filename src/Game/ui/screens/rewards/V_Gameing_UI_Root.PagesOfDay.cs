/*
 * Tells the windows that a new day has begun and asks the server again for other players' results.
 * Windows reached through a static lambda with "?." are looked up when their turn comes and
 * skipped if missing. Those passed as plain methods are bound while the list is built, so they
 * must exist by then, or the call fails before any page is told. Add a window that may be missing
 * in the lambda form.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_Root
{
    /// <summary>Shows the new day in the windows that can be open at midnight.</summary>
    public void TurnPagesOfDay() =>
        Announce.ToEach(
            TelevisionWindow.BeginDay,
            NewcomerGifts.BeginDay,
            FeatureDirectory.BeginDay,
            NewServerWindow.BeginDay,
            ThemeDaysWindow.BeginDay,
            GrowthQuestsWindow.BeginDay,
            WeekCardWindow.BeginDay,
            FriendsWindow.BeginDay,
            MechBattleWindow.BeginDay,
            static () => Registry.RewardWindows?.BeginSpecialQuestDay(),
            static () => Registry.RewardWindows?.ShowLimitTries(),
            static () => Registry.RewardWindows?.ShowArcheryTries(),
            static () => Registry.RewardWindows?.ShowAbyssMilestone(),
            static () => Registry.RewardWindows?.updateMiJingView(),
            WorldMap.ShowGraveyardTries,
            WorldMap.ShowMineMilestone,
            WorldMap.ShowForest,
            static () => Registry.ShelterWindows?.BeginQuestDay(),
            static () => Registry.ShelterWindows?.BeginSweepDay(),
            static () => Registry.ShelterWindows?.BeginMailDay(),
            static () => Registry.ShelterWindows?.ShowSkinGifts(),
            static () => Registry.ElectronicsWindow?.BeginDay(),
            IdleAndPowerWindows.BeginDay,
            static () => Registry.StageChallengeWindow?.BeginDay(),
            NewYearWindow.BeginDay,
            static () => Registry.HuntingContestWindow?.BeginDay(),
            OneDayContestWindow.BeginDay
        );

    /// <summary>
    /// Renews only what depends on other players. AskForMiners sends no request while the mine's
    /// page is closed.
    /// </summary>
    public void AskForOthersAgain()
    {
        Announce.ToEach(
            WorldMap.AskForMiners,
            static () => Registry.RewardWindows?.AskForFastestInLimit(),
            static () => Registry.RewardWindows?.AskForArchers()
        );
        // Server lists are searched for below the interface's root at each call, so a new one
        // needs no entry here.
        foreach (var list in World.Interface.Root.AllBelow<ServerListNote>())
            Announce.To(list.BeginDay);
    }
}

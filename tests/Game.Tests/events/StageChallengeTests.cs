/*
 * Follows one stage challenge from its opening to its end. Login writes the event's id and times
 * to the registry and then loads a day, Clear wins a stage, and the test reads the state after
 * each login.
 */
namespace EmberWilds.Tests;

public class StageChallengeTests : EventGame
{
    private static HolidayUpdateListObj Challenge => Registry.StageChallenge!;

    private void Login(string id, int day)
    {
        Registry.StageChallengeId = id;
        Registry.StageChallengeStart = $"{ClacUtil.timeToInt(FirstDay)}";
        Registry.StageChallengeEnd = $"{ClacUtil.timeToInt(FirstDay.AddDays(9))}";
        OnServerDay(day);
    }

    [Fact]
    public void The_challenge_ends_on_the_day_after_its_last_stage_was_cleared()
    {
        Login(id: "", day: 1);
        Assert.False(Registry.IsStageChallengeOpen);
        Login("a", day: 1);
        Assert.True(Registry.IsStageChallengeOpen);
        Assert.Equal(HolidayUpdateListObj.Stages, Challenge.updateObjs.Count);
        Assert.Equivalent(new { curChapter = 1, curRemainTime = 2 }, Challenge);
        // Clearing stages 1 to 3 leads to stage 4, which outlasts the login, as do the used tries.
        for (int stage = 1; stage <= 3; stage++)
            Clear(stage);
        SaveUtil.SaveStageChallengeTries(triesLeft: "0");
        Login("a", day: 1);
        Assert.Equal((4, 0), (Challenge.curChapter, Challenge.TriesLeft));
        Challenge.BeginDay();
        for (int stage = 4; stage <= HolidayUpdateListObj.Stages; stage++)
            Clear(stage);
        Login("a", day: 1);
        // Stage 0 means that all are cleared. The challenge stays open until the day changes, and
        // a new id starts again at stage 1.
        Assert.Equal((true, 0, 2), (Registry.IsStageChallengeOpen, Challenge.curChapter, Challenge.TriesLeft));
        Login("a", day: 2);
        Assert.False(Registry.IsStageChallengeOpen);
        Login("b", day: 2);
        Assert.Equal((true, 1), (Registry.IsStageChallengeOpen, Challenge.curChapter));
    }

    private static void Clear(int stage)
    {
        // ClearStage takes no argument, so the stage must be set first.
        Registry.EventStageInFight = stage;
        Challenge.ClearStage();
    }
}

/*
 * Checks the missions on which survivors are sent to find things: how they are offered, run, end
 * and pay. Start sets up a running mission with known rewards and length. Its end is then played
 * through with checkOverTime and the server times that At wraps. Other tests look at the random
 * amount found and at gear from an older save.
 */
namespace EmberWilds.Tests;

public class SurvivorMissionTests : EventGame
{
    private SurviorQuestListObj Missions => Player.SurvivorMissions;

    public SurvivorMissionTests() => Gen_Drop_Pool.BeginQueues();

    private static GetTimeResultData At(DateTime time) => new(time);

    private SurviorQuestObj Start(string rewards = $"{ItemKey.Biscuit}*10")
    {
        const string nothing = "0*0";
        Missions.genNewSurviorQuestList(isFirstEver: true);
        var mission = Missions.Offered[0];
        // The record is copied first, so that the new rewards don't change the one that the
        // mission came with.
        mission.Record = mission.Record.DeepClone();
        (mission.Record.reward_1_str, mission.Record.reward_2_str, mission.Record.reward_3_str) = (
            rewards,
            nothing,
            nothing
        );
        mission.Hours = 5;
        mission.startNow(Registry.LastServerTime);
        return mission;
    }

    [Fact]
    public void A_mission_ends_when_the_server_says_so_and_pays_once()
    {
        var mission = Start();
        Assert.Equal("survior_quest_2", mission.Key);
        var end = Registry.LastServerTime.AddHours(5);
        Assert.Equal(end, mission.EndsAt);
        Missions.genNewSurviorQuestList(isFirstEver: false);
        // New offers leave the running mission in place: one running and three offered make four.
        Assert.Equal((4, 3), (Missions.Missions.Count, Missions.Offered.Count));

        Wait(TimeSpan.FromHours(6));
        mission.checkOverTime(settlesOverdue: false, answer: null);
        // Only the server can end the mission
        Assert.Equal((SurviorQuestObj.Running, true), (mission.State, Registry.HasMissionReward));
        // The server's time is one second short of the end. The mission goes on, and its end moves
        // to ten seconds after the old one.
        mission.checkOverTime(settlesOverdue: true, At(end.AddSeconds(-1)));
        var askedAgain = end.AddSeconds(10);
        Assert.Equal((SurviorQuestObj.Running, askedAgain), (mission.State, mission.EndsAt));
        mission.checkOverTime(settlesOverdue: true, At(askedAgain));
        Assert.Equal(SurviorQuestObj.Finished, mission.State);

        int food = Held(ItemKey.Biscuit);
        mission.getQuestReward();
        mission.surviorQuestRefreshReadySucc(At(end.AddDays(1)));
        mission.getQuestReward();
        // One payment of 10 brings 10 to 12, as the bonus stays below 1.3 times. Two payments
        // would bring at least 20.
        Assert.InRange(Held(ItemKey.Biscuit) - food, 10, 12);
        Restart();
        Assert.Equal(3, Missions.Missions.Count);
    }

    [Theory]
    [InlineData(1, 1, 1)]
    [InlineData(3, 3, 3)]
    // The survivors find the expected number or more, but always less than 1.3 times as much.
    [InlineData(4, 4, 5)]
    [InlineData(20, 20, 25)]
    public void Survivors_find_a_little_more_than_expected(int count, int least, int most)
    {
        // Both ends of the range must turn up, hence the 200 tries. For 20 the limit is 26, which
        // is excluded, so 25 is the most.
        var mission = Start();
        var found = Enumerable
            .Range(0, 200)
            .Select(_ => mission.dropOne(ItemKey.Biscuit, count).count)
            .Distinct()
            .ToList();
        Assert.Equal((least, most), (found.Min(), found.Max()));
    }

    [Theory]
    [InlineData(59, 50)]
    [InlineData(60, 60)]
    public void Gear_of_an_old_mission_is_replaced_by_that_of_the_players_level(int playerLevel, int gearLevel)
    {
        // A mission is saved as its key, its state (3 = finished), its reward, its end, and whether an advert was seen
        Save("Player_Survior_Quest_Has_Get", "survior_quest_11,3,clothes_50_6*1,0,0|0");
        OnServerDay(1);
        // At level 59 the saved clothes_50_6 stay as they are; at level 60 the reward becomes
        // clothes_60_6.
        Player.curLevel = playerLevel;
        Missions.rewardQuestList[0].getQuestReward();
        Assert.Contains(Player.Bag.Items, i => i.Key == $"clothes_{gearLevel}_6");
    }
}

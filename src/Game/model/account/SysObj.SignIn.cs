namespace EmberWilds;

// Daily sign-in, and the newcomer's rewards that open one after another
public partial class SysObj
{
    private const int NewcomerSteps = 9,
        DaysOfCycle = 30;

    /// <summary>A newcomer's gift that doesn't wait for midnight.</summary>
    private const int WaitsForSeconds = 1;

    /// <summary>Day whose reward is next, 1 to 30.</summary>
    public int curLoginRewardGetDay;

    /// <summary>The day whose reward is next, from 1 to 30.</summary>
    public ref int NextLoginRewardDay => ref curLoginRewardGetDay;

    /// <summary>Rewards taken in all.</summary>
    public int curLoginRewardGetTotalDay;

    /// <summary>In all.</summary>
    public ref int LoginRewardsTaken => ref curLoginRewardGetTotalDay;

    /// <summary>The next reward waits from then on.</summary>
    public DateTime cur_Login_RewardClaimTime;

    /// <summary>From then on the next reward waits.</summary>
    public ref DateTime NextLoginReward => ref cur_Login_RewardClaimTime;

    /// <summary>1 to 9; 10 once all are taken.</summary>
    public int curNewBieRewardIdx;

    /// <summary>From 1 to 9; 10 once all his rewards are taken.</summary>
    public ref int NewcomerStep => ref curNewBieRewardIdx;

    /// <summary>The record of the newcomer's next gift; null once all are taken.</summary>
    public GDEDayRewardRootData? curNewBieRrwardRoot;

    /// <summary>The newcomer's next reward waits from then on.</summary>
    public DateTime curNewBieRewardCanClaimTime;

    /// <summary>From then on the next reward waits.</summary>
    public ref DateTime NextNewcomerReward => ref curNewBieRewardCanClaimTime;

    public void initLoginRward()
    {
        var saved = new SavedRecord("sign-in", SaveUtil.getLoginRewardAbout());
        NextLoginRewardDay = Math.Clamp(saved.Amount(0), 1, DaysOfCycle); // no other day could ever be claimed
        LoginRewardsTaken = saved.Amount(1);
        string next = SaveUtil.getNextLoginRewardGetTime();
        if (next.Length == 0)
            genNextLoginRewardGetTime(Registry.LastServerTime, isFirstReward: true);
        else
            NextLoginReward = new SavedRecord("next sign-in", next).Time(0, Registry.LastServerTime);
    }

    /// <summary>The first reward waits already; each other one for the next midnight.</summary>
    public void genNextLoginRewardGetTime(DateTime serverTime, bool isFirstReward)
    {
        NextLoginReward = isFirstReward ? serverTime : ClacUtil.NextMidnight(serverTime);
        SaveUtil.saveNextLoginRewardGetTime(NextLoginReward);
    }

    /// <summary>A day's reward was taken. Thirty days make a cycle.</summary>
    public void CountSignIn(DateTime serverTime)
    {
        NextLoginRewardDay = NextLoginRewardDay % DaysOfCycle + 1;
        LoginRewardsTaken++;
        SaveUtil.saveLoginRewardAbout();
        genNextLoginRewardGetTime(serverTime, isFirstReward: false);
    }

    public void initNewBieRward()
    {
        NewcomerStep = Math.Max(
            1,
            new SavedRecord("newcomer's rewards", SaveUtil.getNewBieRewardAbout()).Amount(0)
        );
        if (NewcomerStep > NewcomerSteps)
            return;
        curNewBieRrwardRoot = GdeRootUtil.getRootData<GDEDayRewardRootData>("time_reward_" + NewcomerStep);
        string next = SaveUtil.getNextNewBieRewardGetTime();
        if (next.Length == 0)
            genNextNewBieRewardGetTime(Registry.LastServerTime);
        else
            NextNewcomerReward = new SavedRecord("next newcomer's reward", next).Time(
                0,
                Registry.LastServerTime
            );
    }

    /// <summary>A newcomer's gift was taken; the next begins to wait.</summary>
    public void CountNewcomerGift(DateTime serverTime)
    {
        NewcomerStep++;
        SaveUtil.saveNewBieRewardAbout();
        if (NewcomerStep > NewcomerSteps)
        {
            (curNewBieRrwardRoot, NextNewcomerReward) = (null, default);
            return;
        }
        curNewBieRrwardRoot = GdeRootUtil.getRootData<GDEDayRewardRootData>("time_reward_" + NewcomerStep);
        genNextNewBieRewardGetTime(serverTime);
    }

    /// <summary>Some steps wait for a while, the others for midnight.</summary>
    public void genNextNewBieRewardGetTime(DateTime serverTime)
    {
        NextNewcomerReward = curNewBieRrwardRoot is { rule: WaitsForSeconds } step
            ? serverTime.AddSeconds(step.rule_val)
            : ClacUtil.NextMidnight(serverTime);
        SaveUtil.saveNextNewBieRewardGetTime(NextNewcomerReward);
    }
}

namespace EmberWilds;

// Daily sign-in, and the newcomer's rewards that open one after another
public partial class SysObj
{
    private const int NewcomerSteps = 9,
        DaysOfCycle = 30;

    /// <summary>
    /// The value of the field <c>rule</c> in the record of a newcomer's gift that opens after some seconds. All others open
    /// at midnight.
    /// </summary>
    private const int WaitsForSeconds = 1;

    /// <summary>The day whose login reward is next, from 1 to 30.</summary>
    public int curLoginRewardGetDay;

    /// <inheritdoc cref="curLoginRewardGetDay"/>
    public ref int NextLoginRewardDay => ref curLoginRewardGetDay;

    /// <summary>How many login rewards the player has ever taken.</summary>
    public int curLoginRewardGetTotalDay;

    /// <inheritdoc cref="curLoginRewardGetTotalDay"/>
    public ref int LoginRewardsTaken => ref curLoginRewardGetTotalDay;

    /// <summary>From when on the next login reward can be claimed.</summary>
    public DateTime cur_Login_RewardClaimTime;

    /// <inheritdoc cref="cur_Login_RewardClaimTime"/>
    public ref DateTime NextLoginReward => ref cur_Login_RewardClaimTime;

    /// <summary>The newcomer's gift that is next, from 1 to 9; 10 once all are taken.</summary>
    public int curNewBieRewardIdx;

    /// <inheritdoc cref="curNewBieRewardIdx"/>
    public ref int NewcomerStep => ref curNewBieRewardIdx;

    /// <summary>The record of the newcomer's next gift; null once all are taken.</summary>
    public GDEDayRewardRootData? curNewBieRrwardRoot;

    /// <summary>From when on the newcomer's next gift can be claimed.</summary>
    public DateTime curNewBieRewardCanClaimTime;

    /// <inheritdoc cref="curNewBieRewardCanClaimTime"/>
    public ref DateTime NextNewcomerReward => ref curNewBieRewardCanClaimTime;

    public void initLoginRward()
    {
        var saved = new SavedRecord("sign-in", SaveUtil.getLoginRewardAbout());
        NextLoginRewardDay = Math.Clamp(saved.Amount(0), 1, DaysOfCycle); // a save with any other day could never claim again
        LoginRewardsTaken = saved.Amount(1);
        string next = SaveUtil.getNextLoginRewardGetTime();
        if (next.Length == 0)
            genNextLoginRewardGetTime(Registry.LastServerTime, isFirstReward: true);
        else
            NextLoginReward = new SavedRecord("next sign-in", next).Time(0, Registry.LastServerTime);
    }

    /// <summary>Sets when the next login reward can be claimed: the first at once, each other one from the next midnight.</summary>
    public void genNextLoginRewardGetTime(DateTime serverTime, bool isFirstReward)
    {
        NextLoginReward = isFirstReward ? serverTime : ClacUtil.NextMidnight(serverTime);
        SaveUtil.saveNextLoginRewardGetTime(NextLoginReward);
    }

    /// <summary>Notes that a day's login reward was taken. Thirty days make a cycle.</summary>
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

    /// <summary>Notes that a newcomer's gift was taken, and begins the wait for the next.</summary>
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

    /// <summary>Sets when the newcomer's next gift can be claimed: some wait for seconds, the others for midnight.</summary>
    public void genNextNewBieRewardGetTime(DateTime serverTime)
    {
        NextNewcomerReward = curNewBieRrwardRoot is { rule: WaitsForSeconds } step
            ? serverTime.AddSeconds(step.rule_val)
            : ClacUtil.NextMidnight(serverTime);
        SaveUtil.saveNextNewBieRewardGetTime(NextNewcomerReward);
    }
}

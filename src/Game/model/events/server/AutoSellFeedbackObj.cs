namespace EmberWilds;

/// <summary>A reward for a number of draws, and whether it was taken.</summary>
public class AutoSellFeedbackObj(AutoSellFeedBackData data)
{
    /// <summary>What the server tells of it.</summary>
    public AutoSellFeedBackData data = data;

    public int hasGet;

    /// <summary>1 once it was.</summary>
    public ref int RewardTaken => ref hasGet;

    /// <summary>It was taken.</summary>
    public bool HasReceive() => RewardTaken == 1;
}

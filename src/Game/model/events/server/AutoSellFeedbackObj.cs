namespace EmberWilds;

/// <summary>A reward for a number of draws, and whether it was taken.</summary>
public class AutoSellFeedbackObj(AutoSellFeedBackData data)
{
    /// <summary>The reward as the server describes it.</summary>
    public AutoSellFeedBackData data = data;

    public int hasGet;

    /// <summary>1 once the reward was taken.</summary>
    public ref int RewardTaken => ref hasGet;

    /// <summary>Whether the reward was taken.</summary>
    public bool HasReceive() => RewardTaken == 1;
}

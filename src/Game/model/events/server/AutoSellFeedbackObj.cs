namespace EmberWilds;

/// <summary>A reward for a number of draws, and whether it was taken.</summary>
public class AutoSellFeedbackObj(AutoSellFeedBackData data)
{
    public AutoSellFeedBackData data = data;

    public int hasGet;

    public ref int RewardTaken => ref hasGet;

    public bool HasReceive() => RewardTaken == 1;
}

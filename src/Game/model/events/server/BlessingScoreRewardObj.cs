namespace EmberWilds;

/// <summary>A reward for a score of the blessing draw, and whether it was taken.</summary>
public class BlessingScoreRewardObj(BlessingScoreRewardData data, int hasGet)
{
    public BlessingScoreRewardData baseData = data;
    public int hasGet = hasGet;
    public int needIntegration;
}

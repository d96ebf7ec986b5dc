using System.Globalization;

namespace EmberWilds;

/// <summary>A reward for a score of the blessing draw, and whether it was taken.</summary>
public class BlessingScoreRewardObj(BlessingScoreRewardData data, int rewardTaken)
{
    public BlessingScoreRewardData baseData = data;

    public ref BlessingScoreRewardData Record => ref baseData;

    public int hasGet = rewardTaken;

    public ref int RewardTaken => ref hasGet;

    public int needIntegration = int.Parse(data.integration, CultureInfo.InvariantCulture);

    public ref int ScoreNeeded => ref needIntegration;

    public CollectObj Item => new(Record.name, int.Parse(Record.count, CultureInfo.InvariantCulture));
}

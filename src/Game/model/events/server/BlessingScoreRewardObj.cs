using System.Globalization;

namespace EmberWilds;

/// <summary>A reward for a score of the blessing draw, and whether it was taken.</summary>
public class BlessingScoreRewardObj(BlessingScoreRewardData data, int rewardTaken)
{
    public BlessingScoreRewardData baseData = data;

    public ref BlessingScoreRewardData Record => ref baseData;

    /// <summary>1 once the reward was taken.</summary>
    public int hasGet = rewardTaken;

    /// <inheritdoc cref="hasGet"/>
    public ref int RewardTaken => ref hasGet;

    /// <summary>The score that the reward needs.</summary>
    public int needIntegration = int.Parse(data.integration, CultureInfo.InvariantCulture);

    /// <inheritdoc cref="needIntegration"/>
    public ref int ScoreNeeded => ref needIntegration;

    public CollectObj Item => new(Record.name, int.Parse(Record.count, CultureInfo.InvariantCulture));
}

using System.Globalization;

namespace EmberWilds;

/// <summary>A reward for a score of the blessing draw, and whether it was taken.</summary>
public class BlessingScoreRewardObj(BlessingScoreRewardData data, int claimed)
{
    public BlessingScoreRewardData baseData = data;

    /// <summary>1 once it was taken.</summary>
    public int hasGet = claimed;

    /// <summary>The score that it takes.</summary>
    public int needIntegration = int.Parse(data.integration, CultureInfo.InvariantCulture);

    public CollectObj Item => new(baseData.name, int.Parse(baseData.count, CultureInfo.InvariantCulture));
}

/*
 * Pairs a score goal with its taken mark, parsing the needed score when built and the item's count
 * at each read of Item.
 */
using System.Globalization;

namespace EmberWilds;

public class BlessingScoreRewardObj(BlessingScoreRewardData data, int rewardTaken)
{
    public BlessingScoreRewardData baseData = data;

    public ref BlessingScoreRewardData Record => ref baseData;

    public int hasGet = rewardTaken;

    /// <summary>
    /// A reference to hasGet, so setting it changes the field.
    /// </summary>
    public ref int RewardTaken => ref hasGet;

    public int needIntegration = int.Parse(data.integration, CultureInfo.InvariantCulture);

    public ref int ScoreNeeded => ref needIntegration;

    public CollectObj Item => new(Record.name, int.Parse(Record.count, CultureInfo.InvariantCulture));
}

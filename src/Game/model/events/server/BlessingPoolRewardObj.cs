using System.Globalization;

namespace EmberWilds;

/// <summary>A rare blessing-draw reward, and how often it was won.</summary>
public class BlessingPoolRewardObj(BlessingPoolRewardData data, int timesWon)
{
    public BlessingPoolRewardData baseData = data;

    public ref BlessingPoolRewardData Record => ref baseData;

    public int hasGetNumber = timesWon;

    public int maxGetCount = Whole(data.count);

    /// <summary>As <see cref="BlessingPoolRewardData.single"/>.</summary>
    public int oneTimeParam = Whole(data.single);

    /// <summary>As <see cref="BlessingPoolRewardData.multiple"/>.</summary>
    public int tenTimeParam = Whole(data.multiple);

    /// <summary>As <see cref="BlessingPoolRewardData.spare"/>.</summary>
    public int otherParam = Whole(data.spare);

    public CollectObj Item => new(Record.name, Whole(Record.number));

    public bool CanGet() => hasGetNumber < maxGetCount;

    private static int Whole(string text) => int.Parse(text, CultureInfo.InvariantCulture);
}

using System.Globalization;

namespace EmberWilds;

/// <summary>A rare blessing-draw reward, and how often it was won.</summary>
public class BlessingPoolRewardObj(BlessingPoolRewardData data, int timesWon)
{
    public BlessingPoolRewardData baseData = data;

    public ref BlessingPoolRewardData Record => ref baseData;

    /// <summary>How often it was won.</summary>
    public int hasGetNumber = timesWon;

    /// <summary>How often it can be.</summary>
    public int maxGetCount = Whole(data.count);

    /// <summary>It is due with every so many single draws; 0 = never.</summary>
    public int oneTimeParam = Whole(data.single);

    /// <summary>It is due with every so many draws in tens; 0 = never.</summary>
    public int tenTimeParam = Whole(data.multiple);

    /// <summary>Chance in 1000 of ten draws in which it isn't due.</summary>
    public int otherParam = Whole(data.spare);

    /// <summary>What one win gives.</summary>
    public CollectObj Item => new(Record.name, Whole(Record.number));

    /// <summary>It hasn't been won as often as it can be.</summary>
    public bool CanGet() => hasGetNumber < maxGetCount;

    private static int Whole(string text) => int.Parse(text, CultureInfo.InvariantCulture);
}

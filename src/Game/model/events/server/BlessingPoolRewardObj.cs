using System.Globalization;

namespace EmberWilds;

/// <summary>A rare blessing-draw reward, and how often it was won.</summary>
public class BlessingPoolRewardObj(BlessingPoolRewardData data, int timesWon)
{
    public BlessingPoolRewardData baseData = data;

    public ref BlessingPoolRewardData Record => ref baseData;

    /// <summary>How often the player has won the reward.</summary>
    public int hasGetNumber = timesWon;

    /// <summary>How often the reward can be won.</summary>
    public int maxGetCount = Whole(data.count);

    /// <summary>The reward is due each time the player has made this many single draws; 0 = never.</summary>
    public int oneTimeParam = Whole(data.single);

    /// <summary>The reward is due each time the player has made this many draws in packs of ten; 0 = never.</summary>
    public int tenTimeParam = Whole(data.multiple);

    /// <summary>The chance, in thousandths, to win the reward in a tenfold draw in which it isn't due.</summary>
    public int otherParam = Whole(data.spare);

    /// <summary>The item that one win gives.</summary>
    public CollectObj Item => new(Record.name, Whole(Record.number));

    /// <summary>Whether the reward can still be won.</summary>
    public bool CanGet() => hasGetNumber < maxGetCount;

    private static int Whole(string text) => int.Parse(text, CultureInfo.InvariantCulture);
}

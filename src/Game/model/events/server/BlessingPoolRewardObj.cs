/*
 * Turns a rare reward's limit and draw terms into numbers when it is built, and tells by CanGet
 * whether it can still be won.
 */
using System.Globalization;

namespace EmberWilds;

/// <summary>A rare blessing-draw reward, and how often it was won.</summary>
public class BlessingPoolRewardObj(BlessingPoolRewardData data, int timesWon)
{
    public BlessingPoolRewardData baseData = data;

    public ref BlessingPoolRewardData Record => ref baseData;

    public int hasGetNumber = timesWon;

    public int maxGetCount = Whole(data.count);

    public int oneTimeParam = Whole(data.single);

    public int tenTimeParam = Whole(data.multiple);

    public int otherParam = Whole(data.spare);

    /// <summary>
    /// Number is the size of one win, count the limit of wins: 5 and 3 allow three wins of five
    /// items.
    /// </summary>
    public CollectObj Item => new(Record.name, Whole(Record.number));

    public bool CanGet() => hasGetNumber < maxGetCount;

    private static int Whole(string text) => int.Parse(text, CultureInfo.InvariantCulture);
}

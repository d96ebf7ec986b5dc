namespace EmberWilds;

/// <summary>A rare reward of the blessing draw, and how often it was won.</summary>
public class BlessingPoolRewardObj(BlessingPoolRewardData data, int hasGet)
{
    public BlessingPoolRewardData baseData = data;
    public int hasGetNumber = hasGet;
    public int maxGetCount, oneTimeParam, tenTimeParam, otherParam;

    public bool CanGet() => hasGetNumber < maxGetCount;
}

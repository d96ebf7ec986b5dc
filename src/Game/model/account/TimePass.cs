namespace EmberWilds;

/// <summary>A pass with two tracks, which the player buys separately.</summary>
public sealed class TimePass(int days)
{
    /// <summary>The player's day on which this round of the pass began; 0 = never.</summary>
    public int StartDay;

    public int CoinTrackBought,
        GoldTrackBought;

    public int CoinClaimed,
        GoldClaimed;

    public int Days => days;

    public bool IsFinished =>
        CoinTrackBought == 1 && GoldTrackBought == 1 && CoinClaimed >= days && GoldClaimed >= days;

    /// <summary>One reward opens each day, the first at once.</summary>
    public bool IsOpen(int day, int today) => today - StartDay >= day - 1;

    public bool HasClaim(int today) =>
        Waits(CoinTrackBought, CoinClaimed, today) || Waits(GoldTrackBought, GoldClaimed, today);

    private bool Waits(int bought, int claimed, int today) =>
        bought == 1 && claimed < days && IsOpen(claimed + 1, today);

    public void Restart(int today)
    {
        CoinTrackBought = GoldTrackBought = CoinClaimed = GoldClaimed = 0;
        StartDay = today;
    }

    public void Read(SavedRecord saved)
    {
        StartDay = saved.Amount(0);
        CoinTrackBought = saved.Amount(1);
        GoldTrackBought = saved.Amount(2);
        CoinClaimed = saved.Amount(3);
        GoldClaimed = saved.Amount(4);
    }

    public string Written() => $"{StartDay}|{CoinTrackBought}|{GoldTrackBought}|{CoinClaimed}|{GoldClaimed}";
}

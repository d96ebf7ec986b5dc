namespace EmberWilds;

/// <summary>Tells when the shelter's shop gets new goods.</summary>
public static class ShopClock
{
    /// <summary>Returns the seconds until the next goods.</summary>
    /// <param name="secondsLate">How many seconds ago the present goods were due; 0 for the first goods of
    /// all.</param>
    /// <param name="saving">The share of the wait that the shop's skin saves.</param>
    public static int NextWait(double secondsLate, float saving)
    {
        int cycle = Consts.const_shop_refresh_time_long;
        int wait = cycle - (int)Math.Round((secondsLate + cycle) % cycle);
        return Math.Max(1, wait - (int)MathF.Ceiling(saving * wait));
    }
}

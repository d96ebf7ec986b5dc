namespace EmberWilds;

/// <summary>Computes a share of a value in the game's way: multiplied in single precision, then rounded up to a whole number.</summary>
public static class RoundUp
{
    public static int Share(float rate, float of) => (int)MathF.Ceiling(rate * of);

    /// <summary>If this method were also called Share, calls with int values would choose it and get a long.</summary>
    public static long LongShare(float rate, long of) => (long)MathF.Ceiling(rate * of);

    /// <summary>Returns an amount with a share of itself added; a rate of 0 or less adds nothing.</summary>
    public static long WithBonus(long amount, float rate) =>
        rate > 0 ? amount + LongShare(rate, amount) : amount;
}

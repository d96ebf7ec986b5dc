namespace EmberWilds;

/// <summary>A share of a value as the game counts it: multiplied in single precision, then rounded up to a whole number.</summary>
public static class RoundUp
{
    /// <summary>The share of a value, rounded up.</summary>
    public static int Share(float rate, float of) => (int)MathF.Ceiling(rate * of);

    /// <summary>Has a name of its own, or whole numbers would come here from <see cref="Share"/>.</summary>
    public static long LongShare(float rate, long of) => (long)MathF.Ceiling(rate * of);

    /// <summary>An amount with a share of itself on top; a rate of 0 or less adds nothing.</summary>
    public static long WithBonus(long amount, float rate) =>
        rate > 0 ? amount + LongShare(rate, amount) : amount;
}

namespace EmberWilds;

/// <summary>A share of a value as the game counts it: multiplied in single precision, then rounded up to a whole number.</summary>
public static class RoundUp
{
    public static int Share(float rate, float of) => (int)MathF.Ceiling(rate * of);
}

namespace EmberWilds;

/// <summary>Claims of four rewards in the decimal digits of one number: 1 = taken.</summary>
public static class ClaimDigits
{
    private static readonly int[] Places = [1, 10, 100, 1000];

    /// <summary>Rewards that don't exist count as taken.</summary>
    public static int Get(int claims, int reward) =>
        reward switch
        {
            >= 0 and < 3 => claims / Places[reward] % 10,
            3 => claims / Places[3],
            _ => 1,
        };

    /// <summary>The claims with this reward taken, too.</summary>
    public static int Set(int claims, int reward) =>
        Get(claims, reward) == 0 ? claims + Places[reward] : claims;
}

namespace EmberWilds;

/// <summary>Stores in one number which of four rewards were claimed: one decimal digit for each, 1 = taken.</summary>
public static class ClaimDigits
{
    private static readonly int[] Places = [1, 10, 100, 1000];

    public static int Get(int claims, int reward) =>
        reward switch
        {
            >= 0 and < 3 => claims / Places[reward] % 10,
            3 => claims / Places[3],
            _ => 1,
        };

    public static int Set(int claims, int reward) =>
        Get(claims, reward) == 0 ? claims + Places[reward] : claims;
}

namespace EmberWilds;

/// <summary>The player's sign-up for supplies on one day of the server.</summary>
public partial class WholeSupplieObj
{
    public const int Steps = 5;

    /// <summary>The date as "yyyyMMdd".</summary>
    public string key = "";

    public int isSignUp;

    /// <summary>The server's day on which the entry was made.</summary>
    public int serverOpenDay;

    public int[] rewardHasGet = new int[Steps];

    public int[] rewardCanGet = new int[Steps];

    public WholeSupplieObj() { }

    public WholeSupplieObj(string text)
    {
        var saved = new SavedRecord("supplies", text, separator: '_');
        (key, isSignUp, serverOpenDay) = (saved.Text(0), saved.Amount(1), saved.Amount(2));
        var claims = saved.Group(3, separator: ',');
        for (int i = 0; i < Steps; i++)
            rewardHasGet[i] = claims.Amount(i);
    }
}

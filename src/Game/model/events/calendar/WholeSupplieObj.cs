namespace EmberWilds;

/// <summary>A server day's sign-up for supplies.</summary>
public partial class WholeSupplieObj
{
    public const int Steps = 5;

    /// <summary>The date: "yyyyMMdd".</summary>
    public string key = "";

    /// <summary>1 once the player has signed up.</summary>
    public int isSignUp;

    /// <summary>The server's day when the entry was made; it chooses the rewards.</summary>
    public int serverOpenDay;

    /// <summary>1 where the step's reward was taken.</summary>
    public int[] rewardHasGet = new int[Steps];

    /// <summary>1 where the step's reward can be taken.</summary>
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

namespace EmberWilds;

/// <summary>A server day's sign-up for supplies.</summary>
public partial class WholeSupplieObj
{
    /// <summary>The date: "yyyyMMdd".</summary>
    public string key = "";
    public int isSignUp, serverOpenDay;
    public int[] rewardHasGet = new int[5], rewardCanGet = new int[5];

    public WholeSupplieObj() { }
    public WholeSupplieObj(string text) => NotBuilt.Yet();
}

namespace EmberWilds;

// Values of the account that gains change
public static partial class SaveUtil
{
    /// <summary>The next result of a pool that was rolled ahead.</summary>
    public static string getOneByDDD(int type, int val, int val2) => NotBuilt.Yet<string>();
}

namespace EmberWilds;

/// <summary>One mission for survivors.</summary>
public partial class SurviorQuestObj
{
    /// <summary>States of a mission.</summary>
    public const int Offered = 1, Running = 2, Finished = 3, Claimed = 4;

    public int doing_type;

    /// <summary>Survivors needed.</summary>
    public int value1;
}

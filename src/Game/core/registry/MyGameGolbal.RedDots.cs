namespace EmberWilds;

// Marks for something to do
public static partial class MyGameGolbal
{
    /// <summary>A daily quest is done, and its reward waits.</summary>
    public static bool Quest_has_new_over_one;

    /// <summary>The reward for today's login waits.</summary>
    public static bool Login_reward_has_new_over_one;

    /// <summary>Survivors are back from a mission, and its reward waits.</summary>
    public static bool Survior_Quest_has_new_over_one;

    /// <summary>Rewards of the gold board wait in its first group: see <see cref="GoldQuestGroup"/>.</summary>
    public static bool Gold_Quest_has_new_over_1;

    /// <summary>In the second.</summary>
    public static bool Gold_Quest_has_new_over_2;

    /// <summary>In the third.</summary>
    public static bool Gold_Quest_has_new_over_3;

    /// <summary>In the fourth.</summary>
    public static bool Gold_Quest_has_new_over_4;

    /// <summary>In the fifth.</summary>
    public static bool Gold_Quest_has_new_over_5;

    /// <summary>In the sixth.</summary>
    public static bool Gold_Quest_has_new_over_6;

    /// <summary>In the seventh.</summary>
    public static bool Gold_Quest_has_new_over_7;

    /// <summary>In the eighth.</summary>
    public static bool Gold_Quest_has_new_over_8;

    /// <summary>In the ninth.</summary>
    public static bool Gold_Quest_has_new_over_9;

    /// <summary>There is enough food to raise a pet.</summary>
    public static bool isOhter90Enough;

    /// <summary>There is enough to raise a body tool.</summary>
    public static bool isOhter85Enough;
}

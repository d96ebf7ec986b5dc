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

    /// <summary>Rewards of the gold board wait, by <see cref="GoldQuestGroup"/>.</summary>
    public static bool Gold_Quest_has_new_over_1;
    public static bool Gold_Quest_has_new_over_2;
    public static bool Gold_Quest_has_new_over_3;
    public static bool Gold_Quest_has_new_over_4;
    public static bool Gold_Quest_has_new_over_5;
    public static bool Gold_Quest_has_new_over_6;
    public static bool Gold_Quest_has_new_over_7;
    public static bool Gold_Quest_has_new_over_8;
    public static bool Gold_Quest_has_new_over_9;

    /// <summary>There is enough food to raise a pet.</summary>
    public static bool isOhter90Enough;

    /// <summary>There is enough to raise a body tool.</summary>
    public static bool isOhter85Enough;
}

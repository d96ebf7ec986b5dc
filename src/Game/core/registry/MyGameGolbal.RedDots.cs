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

    /// <summary>Rewards of the gold board wait in its second group.</summary>
    public static bool Gold_Quest_has_new_over_2;

    /// <summary>Rewards of the gold board wait in its third group.</summary>
    public static bool Gold_Quest_has_new_over_3;

    /// <summary>Rewards of the gold board wait in its fourth group.</summary>
    public static bool Gold_Quest_has_new_over_4;

    /// <summary>Rewards of the gold board wait in its fifth group.</summary>
    public static bool Gold_Quest_has_new_over_5;

    /// <summary>Rewards of the gold board wait in its sixth group.</summary>
    public static bool Gold_Quest_has_new_over_6;

    /// <summary>Rewards of the gold board wait in its seventh group.</summary>
    public static bool Gold_Quest_has_new_over_7;

    /// <summary>Rewards of the gold board wait in its eighth group.</summary>
    public static bool Gold_Quest_has_new_over_8;

    /// <summary>Rewards of the gold board wait in its ninth group.</summary>
    public static bool Gold_Quest_has_new_over_9;

    /// <summary>The player owns enough food to raise a pet.</summary>
    public static bool isOhter90Enough;

    /// <summary>The player owns enough to raise a body tool.</summary>
    public static bool isOhter85Enough;
}

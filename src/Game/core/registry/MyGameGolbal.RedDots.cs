namespace EmberWilds;

// Marks for something to do
public static partial class MyGameGolbal
{
    /// <summary>A daily quest is done, and its reward waits.</summary>
    public static bool Quest_has_new_over_one;

    /// <summary>The reward for today's login waits. For scripts; the game itself has no use for it.</summary>
    public static bool Login_reward_has_new_over_one;

    /// <summary>Survivors are back from a mission, and its reward waits.</summary>
    public static bool Survior_Quest_has_new_over_one;

    /// <summary>Rewards of the gold board wait in its tab for skins; the tabs come as in <see cref="GoldQuestGroup"/>.</summary>
    public static bool Gold_Quest_has_new_over_1;

    /// <summary>Rewards of the gold board wait in its tab for pets.</summary>
    public static bool Gold_Quest_has_new_over_2;

    /// <summary>Rewards of the gold board wait in its tab for craftsmen.</summary>
    public static bool Gold_Quest_has_new_over_3;

    /// <summary>Rewards of the gold board wait in its tab for gems.</summary>
    public static bool Gold_Quest_has_new_over_4;

    /// <summary>Rewards of the gold board wait in its tab for chapters. For scripts; the game itself has no use for it.</summary>
    public static bool Gold_Quest_has_new_over_5;

    /// <summary>Rewards of the gold board wait in its tab for kits.</summary>
    public static bool Gold_Quest_has_new_over_6;

    /// <summary>Rewards of the gold board wait in its tab for cores.</summary>
    public static bool Gold_Quest_has_new_over_7;

    /// <summary>Rewards of the gold board wait in its tab for mechs.</summary>
    public static bool Gold_Quest_has_new_over_8;

    /// <summary>Rewards of the gold board wait in its tab for wings.</summary>
    public static bool Gold_Quest_has_new_over_9;

    /// <summary>Dots call him to raise a pet: he owns enough food, and the level of one of his pet slots can still rise.</summary>
    public static bool isOhter90Enough;

    /// <summary>Dots call him to raise a body tool: he owns enough for it, and the player is at most level 50. The tool's own level doesn't count.</summary>
    public static bool isOhter85Enough;
}

namespace EmberWilds;

// Marks for something to do
public static partial class MyGameGolbal
{
    /// <summary>A daily quest is done, and its reward waits.</summary>
    public static bool Quest_has_new_over_one;

    /// <summary>The reward of a daily quest waits.</summary>
    public static ref bool HasDailyQuestReward => ref Quest_has_new_over_one;

    /// <summary>The reward for today's login waits. For scripts; the game itself has no use for it.</summary>
    public static bool Login_reward_has_new_over_one;

    /// <summary>Survivors are back from a mission, and its reward waits.</summary>
    public static bool Survior_Quest_has_new_over_one;

    /// <summary>Survivors are back from a mission with its reward.</summary>
    public static ref bool HasMissionReward => ref Survior_Quest_has_new_over_one;

    /// <summary>Rewards of the gold board wait in its tab for skins; the tabs come as in <see cref="GoldQuestGroup"/>.</summary>
    public static bool Gold_Quest_has_new_over_1;

    /// <summary>A reward waits in the gold board's group for skins.</summary>
    public static ref bool HasGoldRewardForSkins => ref Gold_Quest_has_new_over_1;

    /// <summary>Rewards of the gold board wait in its tab for pets.</summary>
    public static bool Gold_Quest_has_new_over_2;

    /// <summary>A reward waits in the gold board's group for pets.</summary>
    public static ref bool HasGoldRewardForPets => ref Gold_Quest_has_new_over_2;

    /// <summary>Rewards of the gold board wait in its tab for craftsmen.</summary>
    public static bool Gold_Quest_has_new_over_3;

    /// <summary>A reward waits in the gold board's group for craftsmen.</summary>
    public static ref bool HasGoldRewardForCraftsmen => ref Gold_Quest_has_new_over_3;

    /// <summary>Rewards of the gold board wait in its tab for gems.</summary>
    public static bool Gold_Quest_has_new_over_4;

    /// <summary>A reward waits in the gold board's group for gems.</summary>
    public static ref bool HasGoldRewardForGems => ref Gold_Quest_has_new_over_4;

    /// <summary>Rewards of the gold board wait in its tab for chapters. For scripts; the game itself has no use for it.</summary>
    public static bool Gold_Quest_has_new_over_5;

    /// <summary>Rewards of the gold board wait in its tab for kits.</summary>
    public static bool Gold_Quest_has_new_over_6;

    /// <summary>A reward waits in the gold board's group for kits.</summary>
    public static ref bool HasGoldRewardForKits => ref Gold_Quest_has_new_over_6;

    /// <summary>Rewards of the gold board wait in its tab for cores.</summary>
    public static bool Gold_Quest_has_new_over_7;

    /// <summary>A reward waits in the gold board's group for cores.</summary>
    public static ref bool HasGoldRewardForCores => ref Gold_Quest_has_new_over_7;

    /// <summary>Rewards of the gold board wait in its tab for mechs.</summary>
    public static bool Gold_Quest_has_new_over_8;

    /// <summary>A reward waits in the gold board's group for mechs.</summary>
    public static ref bool HasGoldRewardForMechs => ref Gold_Quest_has_new_over_8;

    /// <summary>Rewards of the gold board wait in its tab for wings.</summary>
    public static bool Gold_Quest_has_new_over_9;

    /// <summary>A reward waits in the gold board's group for wings.</summary>
    public static ref bool HasGoldRewardForWings => ref Gold_Quest_has_new_over_9;

    /// <summary>Dots call him to raise a pet: he owns enough food, and the level of one of his pet slots can still rise.</summary>
    public static bool isOhter90Enough;

    /// <summary>Dots call him to raise a pet: he owns enough food, and the level of one of his pet slots can still rise.</summary>
    public static ref bool CallsToRaisePets => ref isOhter90Enough;

    /// <summary>Dots call him to raise a body tool: he owns enough for it, and the player is at most level 50. The tool's own level doesn't count.</summary>
    public static bool isOhter85Enough;

    /// <summary>Dots call him to raise a body tool: he owns enough for it, and the player is at most level 50. The tool's own level doesn't count.</summary>
    public static ref bool CallsToRaiseTools => ref isOhter85Enough;
}

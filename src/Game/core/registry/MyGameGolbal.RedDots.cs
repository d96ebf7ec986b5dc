namespace EmberWilds;

// Whether something waits for the player, so that a window needs a red dot
public static partial class MyGameGolbal
{
    public static bool Quest_has_new_over_one;

    public static ref bool HasDailyQuestReward => ref Quest_has_new_over_one;

    /// <summary>True while the reward for today's login waits. For scripts; the game itself has no use for it.</summary>
    public static bool Login_reward_has_new_over_one;

    public static bool Survior_Quest_has_new_over_one;

    public static ref bool HasMissionReward => ref Survior_Quest_has_new_over_one;

    /// <summary>
    /// True while rewards of the gold board wait in its tab for skins of the shelter.
    /// The tabs are numbered as in <see cref="GoldQuestGroup"/>.
    /// </summary>
    public static bool Gold_Quest_has_new_over_1;

    /// <inheritdoc cref="Gold_Quest_has_new_over_1"/>
    public static ref bool HasGoldRewardForSkins => ref Gold_Quest_has_new_over_1;

    public static bool Gold_Quest_has_new_over_2;

    public static ref bool HasGoldRewardForPets => ref Gold_Quest_has_new_over_2;

    public static bool Gold_Quest_has_new_over_3;

    public static ref bool HasGoldRewardForCraftsmen => ref Gold_Quest_has_new_over_3;

    public static bool Gold_Quest_has_new_over_4;

    public static ref bool HasGoldRewardForGems => ref Gold_Quest_has_new_over_4;

    /// <summary>True while rewards of the gold board wait in its tab for chapters. For scripts; the game itself has no use for it.</summary>
    public static bool Gold_Quest_has_new_over_5;

    public static bool Gold_Quest_has_new_over_6;

    public static ref bool HasGoldRewardForKits => ref Gold_Quest_has_new_over_6;

    public static bool Gold_Quest_has_new_over_7;

    public static ref bool HasGoldRewardForCores => ref Gold_Quest_has_new_over_7;

    public static bool Gold_Quest_has_new_over_8;

    public static ref bool HasGoldRewardForMechs => ref Gold_Quest_has_new_over_8;

    public static bool Gold_Quest_has_new_over_9;

    public static ref bool HasGoldRewardForWings => ref Gold_Quest_has_new_over_9;

    /// <summary>True while red dots call the player to raise a pet: he owns enough food, and the level of one of his pet slots can still rise.</summary>
    public static bool isOhter90Enough;

    /// <inheritdoc cref="isOhter90Enough"/>
    public static ref bool CallsToRaisePets => ref isOhter90Enough;

    /// <summary>True while red dots call the player to raise a body tool: he owns enough for it, and his own level is at most 50. The tool's own level doesn't count.</summary>
    public static bool isOhter85Enough;

    /// <inheritdoc cref="isOhter85Enough"/>
    public static ref bool CallsToRaiseTools => ref isOhter85Enough;
}

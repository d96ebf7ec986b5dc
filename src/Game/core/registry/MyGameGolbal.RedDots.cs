/*
 * Keeps flags as plain static fields, false until other code sets them, and gives most of them a
 * second, readable name. Such a name is a ref property: it hands out the field itself and not a
 * copy, so a flag set under one name reads as set under the other. Nothing here works a flag out
 * or resets it; it holds its last value until it is assigned again.
 */
namespace EmberWilds;

public static partial class MyGameGolbal
{
    public static bool Quest_has_new_over_one;

    public static ref bool HasDailyQuestReward => ref Quest_has_new_over_one;

    public static bool Login_reward_has_new_over_one;

    public static bool Survior_Quest_has_new_over_one;

    public static ref bool HasMissionReward => ref Survior_Quest_has_new_over_one;

    public static bool Gold_Quest_has_new_over_1;

    public static ref bool HasGoldRewardForSkins => ref Gold_Quest_has_new_over_1;

    public static bool Gold_Quest_has_new_over_2;

    public static ref bool HasGoldRewardForPets => ref Gold_Quest_has_new_over_2;

    public static bool Gold_Quest_has_new_over_3;

    public static ref bool HasGoldRewardForCraftsmen => ref Gold_Quest_has_new_over_3;

    public static bool Gold_Quest_has_new_over_4;

    public static ref bool HasGoldRewardForGems => ref Gold_Quest_has_new_over_4;

    /// <summary>
    /// Has no ref property beside it, unlike its numbered neighbours, so code reaches it by this
    /// name.
    /// </summary>
    public static bool Gold_Quest_has_new_over_5;

    public static bool Gold_Quest_has_new_over_6;

    public static ref bool HasGoldRewardForKits => ref Gold_Quest_has_new_over_6;

    public static bool Gold_Quest_has_new_over_7;

    public static ref bool HasGoldRewardForCores => ref Gold_Quest_has_new_over_7;

    public static bool Gold_Quest_has_new_over_8;

    public static ref bool HasGoldRewardForMechs => ref Gold_Quest_has_new_over_8;

    public static bool Gold_Quest_has_new_over_9;

    public static ref bool HasGoldRewardForWings => ref Gold_Quest_has_new_over_9;

    public static bool isOhter90Enough;

    public static ref bool CallsToRaisePets => ref isOhter90Enough;

    public static bool isOhter85Enough;

    public static ref bool CallsToRaiseTools => ref isOhter85Enough;
}

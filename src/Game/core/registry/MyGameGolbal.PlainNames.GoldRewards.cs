namespace EmberWilds;

// Plain names for the marks of the gold board's groups
public static partial class MyGameGolbal
{
    /// <summary>A reward waits in the gold board's group for skins.</summary>
    public static ref bool HasGoldRewardForSkins => ref Gold_Quest_has_new_over_1;

    /// <summary>A reward waits in the gold board's group for pets.</summary>
    public static ref bool HasGoldRewardForPets => ref Gold_Quest_has_new_over_2;

    /// <summary>A reward waits in the gold board's group for craftsmen.</summary>
    public static ref bool HasGoldRewardForCraftsmen => ref Gold_Quest_has_new_over_3;

    /// <summary>A reward waits in the gold board's group for gems.</summary>
    public static ref bool HasGoldRewardForGems => ref Gold_Quest_has_new_over_4;

    /// <summary>A reward waits in the gold board's group for kits.</summary>
    public static ref bool HasGoldRewardForKits => ref Gold_Quest_has_new_over_6;

    /// <summary>A reward waits in the gold board's group for cores.</summary>
    public static ref bool HasGoldRewardForCores => ref Gold_Quest_has_new_over_7;

    /// <summary>A reward waits in the gold board's group for mechs.</summary>
    public static ref bool HasGoldRewardForMechs => ref Gold_Quest_has_new_over_8;

    /// <summary>A reward waits in the gold board's group for wings.</summary>
    public static ref bool HasGoldRewardForWings => ref Gold_Quest_has_new_over_9;
}

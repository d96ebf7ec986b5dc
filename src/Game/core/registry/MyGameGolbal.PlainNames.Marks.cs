namespace EmberWilds;

// Plain names for what has something new to show
public static partial class MyGameGolbal
{
    /// <summary>The player hasn't seen the special quests yet.</summary>
    public static ref bool AreSpecialQuestsNew => ref is_sys_first_open_for_active_quest;

    /// <inheritdoc cref="is_sys_first_open_for_mi_jing"/>
    public static ref bool AreSecretRealmsNew => ref is_sys_first_open_for_mi_jing;

    /// <summary>The sign over the world map calls the player: his level is low, and he has tried no archery today.</summary>
    public static ref bool IsWorldMapShining => ref is_sys_first_open_for_map;

    /// <inheritdoc cref="is_sys_first_open_for_rock_level_up"/>
    public static ref bool IsGemBenchNew => ref is_sys_first_open_for_rock_level_up;

    /// <summary>Only scripts set it: the game itself never calls the player to the making of pets.</summary>
    public static ref bool IsPetMakingNew => ref is_sys_first_open_for_pet_level_up;

    /// <inheritdoc cref="is_sys_first_open_for_ji_xian"/>
    public static ref bool IsLimitChallengeNew => ref is_sys_first_open_for_ji_xian;

    /// <summary>The reward of a daily quest waits.</summary>
    public static ref bool HasDailyQuestReward => ref Quest_has_new_over_one;

    /// <summary>Survivors are back from a mission with its reward.</summary>
    public static ref bool HasMissionReward => ref Survior_Quest_has_new_over_one;
}

namespace EmberWilds;

// The player's settings, and how often beginners still get each hint
public static partial class MyGameGolbal
{
    /// <summary>Whether the player allows notifications on the device. Only scripts read this.</summary>
    public static bool is_open_local_push;

    /// <summary>Whether numbers show the damage over everybody who is hit. The player can switch them off.</summary>
    public static bool is_open_damage_show = true;

    /// <inheritdoc cref="is_open_damage_show"/>
    public static ref bool ShowsDamage => ref is_open_damage_show;

    /// <summary>The player's setting for effects of the fight.</summary>
    public static bool is_open_efx_show = true;

    /// <inheritdoc cref="is_open_efx_show"/>
    public static ref bool ShowsEffects => ref is_open_efx_show;

    /// <summary>True when blood may stay on the floor where the player stands. This is only noted; nothing in the game uses it.</summary>
    public static bool gb_is_show_drop_blood = true;

    /// <inheritdoc cref="gb_is_show_drop_blood"/>
    public static ref bool ShowsBloodOnFloor => ref gb_is_show_drop_blood;

    /// <summary>True while the player is on a narrow floor. Loot then falls close by, and monsters are hardly knocked back.</summary>
    public static bool gb_is_drop_item_in_place;

    /// <inheritdoc cref="gb_is_drop_item_in_place"/>
    public static ref bool IsFloorNarrow => ref gb_is_drop_item_in_place;

    /// <summary>The setting for vertical sync. Only scripts use this.</summary>
    public static int vSyncCount = 1;

    /// <summary>How many more times the game tells a beginner how to search.</summary>
    public static int gb_searchTipShowTimes = 2;

    /// <inheritdoc cref="gb_searchTipShowTimes"/>
    public static ref int SearchHintsLeft => ref gb_searchTipShowTimes;

    /// <summary>How many more times the game tells a beginner how to dig ore.</summary>
    public static int gb_waKuangTipShowTimes = 2;

    /// <inheritdoc cref="gb_waKuangTipShowTimes"/>
    public static ref int MiningHintsLeft => ref gb_waKuangTipShowTimes;

    /// <summary>How many more times the game tells a beginner how to drive.</summary>
    public static int gb_driveCarTipShowTimes = 1;

    /// <inheritdoc cref="gb_driveCarTipShowTimes"/>
    public static ref int DrivingHintsLeft => ref gb_driveCarTipShowTimes;

    /// <summary>How many more times the game tells a beginner how to read a note.</summary>
    public static int gb_talkTipShowTimes = 1;

    /// <inheritdoc cref="gb_talkTipShowTimes"/>
    public static ref int NoteHintsLeft => ref gb_talkTipShowTimes;

    /// <summary>How many more times the game tells a beginner how to talk to people who have a story.</summary>
    public static int gb_storyTalkTipShowTimes = 1;

    /// <inheritdoc cref="gb_storyTalkTipShowTimes"/>
    public static ref int StoryTalkHintsLeft => ref gb_storyTalkTipShowTimes;
}

namespace EmberWilds;

// Settings and first-use tips
public static partial class MyGameGolbal
{
    /// <summary>The player's setting for notices of the device. For scripts; the game itself has no use for it.</summary>
    public static bool is_open_local_push;

    /// <summary>The player's setting for numbers over whoever is hit.</summary>
    public static bool is_open_damage_show = true;

    /// <summary>Numbers over whoever is hit: a setting of the player.</summary>
    public static ref bool ShowsDamage => ref is_open_damage_show;

    /// <summary>The player's setting for effects of the fight.</summary>
    public static bool is_open_efx_show = true;

    /// <summary>The player's setting for effects of the fight.</summary>
    public static ref bool ShowsEffects => ref is_open_efx_show;

    /// <summary>The place in which the player stands lets blood stay on the floor. Only noted: nothing in the game goes by it.</summary>
    public static bool gb_is_show_drop_blood = true;

    /// <summary>The place in which the player stands lets blood stay on the floor. Only noted: nothing in the game goes by it.</summary>
    public static ref bool ShowsBloodOnFloor => ref gb_is_show_drop_blood;

    /// <summary>What falls has to lie close by, as on a narrow floor.</summary>
    public static bool gb_is_drop_item_in_place;

    /// <summary>He is on a narrow floor: what falls lies close by, and monsters are hardly knocked back.</summary>
    public static ref bool IsFloorNarrow => ref gb_is_drop_item_in_place;

    /// <summary>For scripts; the game itself has no use for it.</summary>
    public static int vSyncCount = 1;

    /// <summary>How often a beginner is still told how to search.</summary>
    public static int gb_searchTipShowTimes = 2;

    /// <summary>How often a beginner is still told how to search.</summary>
    public static ref int SearchHintsLeft => ref gb_searchTipShowTimes;

    /// <summary>How often a beginner is still told how to dig ore.</summary>
    public static int gb_waKuangTipShowTimes = 2;

    /// <summary>How often a beginner is still told how to dig ore.</summary>
    public static ref int MiningHintsLeft => ref gb_waKuangTipShowTimes;

    /// <summary>How often a beginner is still told how to drive.</summary>
    public static int gb_driveCarTipShowTimes = 1;

    /// <summary>How often a beginner is still told how to drive.</summary>
    public static ref int DrivingHintsLeft => ref gb_driveCarTipShowTimes;

    /// <summary>How often a beginner is still told how to read a note.</summary>
    public static int gb_talkTipShowTimes = 1;

    /// <summary>How often a beginner is still told how to read a note.</summary>
    public static ref int NoteHintsLeft => ref gb_talkTipShowTimes;

    /// <summary>How often a beginner is still told how to talk to those who have a story.</summary>
    public static int gb_storyTalkTipShowTimes = 1;

    /// <summary>How often a beginner is still told how to talk to those who have a story.</summary>
    public static ref int StoryTalkHintsLeft => ref gb_storyTalkTipShowTimes;
}

namespace EmberWilds;

// Settings and first-use tips
public static partial class MyGameGolbal
{
    /// <summary>Local notifications on.</summary>
    public static bool is_open_local_push;

    /// <summary>Floating damage numbers on.</summary>
    public static bool is_open_damage_show = true;

    /// <summary>Effects on.</summary>
    public static bool is_open_efx_show = true;

    /// <summary>No zone the player stands in forbids blood drops.</summary>
    public static bool gb_is_show_drop_blood = true;

    /// <summary>Some zone the player stands in asks that drops land in place (close to where they fall).</summary>
    public static bool gb_is_drop_item_in_place;

    /// <summary>Vertical sync count handed to the engine.</summary>
    public static int vSyncCount = 1;

    /// <summary>How often a beginner is still told how to search.</summary>
    public static int gb_searchTipShowTimes = 2;

    /// <summary>How to dig ore.</summary>
    public static int gb_waKuangTipShowTimes = 2;

    /// <summary>How to drive.</summary>
    public static int gb_driveCarTipShowTimes = 1;

    /// <summary>How to talk.</summary>
    public static int gb_talkTipShowTimes = 1;

    /// <summary>How to talk to those who have a story.</summary>
    public static int gb_storyTalkTipShowTimes = 1;
}

/*
 * Holds switches and counters with their starting values, many with a ref property as a second
 * name for the same field. The initializers run once for the process, so a changed value stays
 * changed until other code assigns it again.
 */
namespace EmberWilds;

public static partial class MyGameGolbal
{
    public static bool is_open_local_push;

    public static bool is_open_damage_show = true;

    public static ref bool ShowsDamage => ref is_open_damage_show;

    public static bool is_open_efx_show = true;

    public static ref bool ShowsEffects => ref is_open_efx_show;

    /// <summary>Nothing reads this.</summary>
    public static bool gb_is_show_drop_blood = true;

    /// <inheritdoc cref="gb_is_show_drop_blood"/>
    public static ref bool ShowsBloodOnFloor => ref gb_is_show_drop_blood;

    /// <summary>True while the player is on a narrow floor.</summary>
    public static bool gb_is_drop_item_in_place;

    /// <inheritdoc cref="gb_is_drop_item_in_place"/>
    public static ref bool IsFloorNarrow => ref gb_is_drop_item_in_place;

    public static int vSyncCount = 1;

    /// <summary>
    /// SearchHintsLeft-- lowers this very field, because the property returns it by ref: 2, 1, 0.
    /// Nothing here stops it at zero, so the code that counts down has to test it first.
    /// </summary>
    public static int gb_searchTipShowTimes = 2;

    public static ref int SearchHintsLeft => ref gb_searchTipShowTimes;

    public static int gb_waKuangTipShowTimes = 2;

    public static ref int MiningHintsLeft => ref gb_waKuangTipShowTimes;

    public static int gb_driveCarTipShowTimes = 1;

    public static ref int DrivingHintsLeft => ref gb_driveCarTipShowTimes;

    public static int gb_talkTipShowTimes = 1;

    public static ref int NoteHintsLeft => ref gb_talkTipShowTimes;

    public static int gb_storyTalkTipShowTimes = 1;

    public static ref int StoryTalkHintsLeft => ref gb_storyTalkTipShowTimes;
}

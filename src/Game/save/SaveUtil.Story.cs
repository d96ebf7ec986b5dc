/*
 * Keeps the player's diaries, music list and several small one-value records as strings in the
 * save. Found diaries and music keys are appended to lists divided by '|', while the other records
 * are replaced whole by the string the caller hands over. A new diary may also set an unseen mark,
 * which HasUnseen reads back.
 */
namespace EmberWilds;

public static partial class SaveUtil
{
    private const string DiaryKey = "unlocal_all_diary",
        MusicKey = "has_get_mp3_list";

    public static string getUnlockDiary() => Load(DiaryKey);

    /// <summary>Notes a diary that the player has found.</summary>
    public static void saveNewDiary(string diaryId, bool isNoNews = false)
    {
        Append(DiaryKey, '|', diaryId);
        // The diary is in the list by now; the first one, or one flagged as no news, just gets no
        // unseen mark and no announcement.
        if (diaryId == StoryCues.FirstDiary || isNoNews)
            return;
        NoteUnseen(Unseen.Diary, isThere: true);
        Announce.To(() => Registry.RewardWindows?.openNewDiaryPoint());
    }

    /// <param name="of">One of <see cref="Unseen"/>.</param>
    public static bool HasUnseen(string of) => Load(of) == Noted.Yes;

    public static void NoteUnseen(string of, bool isThere)
    {
        // Writes on a change alone. An empty record counts as not unseen, so passing false for it
        // saves nothing.
        if (HasUnseen(of) != isThere)
            Save(of, Flag(isThere));
    }

    public static string getMp3Info() => Load(MusicKey);

    public static void addMp3Info(string key) => Append(MusicKey, '|', key);

    public static string getRewardNewbie() => Load("Reward_Newbie");

    public static void saveRewardNewbie(string record) => Save("Reward_Newbie", record);

    public static string getPermissionRemindInfo() => Load("first_in_permission_info");

    public static void savePermissionRemindInfo(string record) => Save("first_in_permission_info", record);

    public static string getReOrderByHandKey() => Load("re_order_by_hand_key");

    public static void saveReOrderByHandKey(string span) => Save("re_order_by_hand_key", span);

    /// <summary>"1" once the player has chosen a name.</summary>
    public static string loadChangeNameCount() => Load("change_name_count");

    public static void saveChangeNameCount(string hasChosenName) => Save("change_name_count", hasChosenName);
}

/*
 * Remembers which followers stand in the two slots and which are unlocked. The first slot's record
 * holds two things, the current follower and the unlocked list, as in "Farmer|null,null,Farmer",
 * so a change to one must write the other back too. The second slot has a plain record with just a
 * key. loadCurFollowerFightId creates the first record, and the savers for it do nothing until it
 * exists.
 */
namespace EmberWilds;

public static partial class SaveUtil
{
    private const string FirstSlotKey = "cur_follower_id",
        SecondSlotKey = "cur_follower_id_2";
    private const string NoFollower = Noted.Null,
        NoFollowers = "null,null";

    private static string FirstFollower => Load(FirstSlotKey).Split('|')[0];

    /// <summary>The follower in the first slot, or "". Creates the record of followers if there is none.</summary>
    public static string LoadFollowerKey() => loadCurFollowerFightId();

    public static string loadCurFollowerFightId()
    {
        // With no record yet, getAllFollowerFightId rebuilds the list from the followers' own
        // records, so followers met earlier stay unlocked while the slot starts empty.
        if (Load(FirstSlotKey).Length == 0)
            Save(FirstSlotKey, $"{NoFollower}|{getAllFollowerFightId()}");
        return FirstFollower == NoFollower ? "" : FirstFollower;
    }

    /// <summary>
    /// Returns the unlocked followers. If their list is lost, all followers with a saved record count as unlocked.
    /// </summary>
    public static string getAllFollowerFightId() =>
        new SavedRecord("followers", Load(FirstSlotKey)).Text(1) is { Length: > 0 } listed
            ? listed
            : string.Join(
                ',',
                Enum.GetValues<FollowerFight_All_Pb>()
                    .Where(name => Load(InfoKey(name)).Length > 0)
                    .Select(name => $"{name}")
                    .Prepend(NoFollowers)
            );

    public static void SaveFollowerKey(string followerKey) => saveCurFollowerFightId(followerKey);

    public static void saveCurFollowerFightId(string followerKey)
    {
        // The list is read from the old record while the new text is being built, so changing the
        // current follower keeps the unlocked ones.
        if (Load(FirstSlotKey).Length > 0)
            Save(FirstSlotKey, $"{followerKey}|{getAllFollowerFightId()}");
    }

    public static void saveNewFollowerFight(string followerKey)
    {
        // The key goes to the end of the list: "null,null" becomes "null,null,Farmer". A key that
        // is already listed is added again, which doesn't change the answer of
        // loadFollowerFightHasOpen.
        if (Load(FirstSlotKey).Length > 0)
            Save(FirstSlotKey, $"{FirstFollower}|{getAllFollowerFightId()},{followerKey}");
    }

    /// <summary>
    /// Splitting first compares whole entries, so a key that is just part of a longer one doesn't
    /// count as unlocked.
    /// </summary>
    public static bool loadFollowerFightHasOpen(string followerKey) =>
        getAllFollowerFightId().Split(',').Contains(followerKey);

    public static bool HasUnlockedFollower(string followerKey) => loadFollowerFightHasOpen(followerKey);

    public static string LoadSecondFollowerKey() => loadCurFollowerFightId2();

    public static string loadCurFollowerFightId2() => Load(SecondSlotKey);

    public static void SaveSecondFollowerKey(string followerKey) => saveCurFollowerFightId2(followerKey);

    public static void saveCurFollowerFightId2(string followerKey) => Save(SecondSlotKey, followerKey);
}

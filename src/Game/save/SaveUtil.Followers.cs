namespace EmberWilds;

// Fighting followers: who is unlocked, and who fights
public static partial class SaveUtil
{
    private const string FirstSlotKey = "cur_follower_id",
        SecondSlotKey = "cur_follower_id_2";
    private const string NoFollower = Noted.Null,
        NoFollowers = "null,null";

    private static string FirstFollower => Load(FirstSlotKey).Split('|')[0];

    /// <summary>The follower in the first slot, or ""; asking makes the record that followers are added to.</summary>
    public static string LoadFollowerKey() => loadCurFollowerFightId();

    public static string loadCurFollowerFightId()
    {
        if (Load(FirstSlotKey).Length == 0)
            Save(FirstSlotKey, $"{NoFollower}|{getAllFollowerFightId()}");
        return FirstFollower == NoFollower ? "" : FirstFollower;
    }

    /// <summary>All who are unlocked. When their list is lost, it is those who have ever come along.</summary>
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

    /// <summary>The follower in the first slot.</summary>
    public static void SaveFollowerKey(string followerKey) => saveCurFollowerFightId(followerKey);

    public static void saveCurFollowerFightId(string followerKey)
    {
        if (Load(FirstSlotKey).Length > 0)
            Save(FirstSlotKey, $"{followerKey}|{getAllFollowerFightId()}");
    }

    /// <summary>He has unlocked a follower.</summary>
    public static void saveNewFollowerFight(string followerKey)
    {
        if (Load(FirstSlotKey).Length > 0)
            Save(FirstSlotKey, $"{FirstFollower}|{getAllFollowerFightId()},{followerKey}");
    }

    /// <summary>He has unlocked this follower.</summary>
    public static bool loadFollowerFightHasOpen(string followerKey) =>
        getAllFollowerFightId().Split(',').Contains(followerKey);

    /// <inheritdoc cref="loadFollowerFightHasOpen"/>
    public static bool HasUnlockedFollower(string followerKey) => loadFollowerFightHasOpen(followerKey);

    /// <summary>The key of the follower in the second slot, or "".</summary>
    public static string LoadSecondFollowerKey() => loadCurFollowerFightId2();

    public static string loadCurFollowerFightId2() => Load(SecondSlotKey);

    /// <summary>The follower in the second slot.</summary>
    public static void SaveSecondFollowerKey(string followerKey) => saveCurFollowerFightId2(followerKey);

    public static void saveCurFollowerFightId2(string followerKey) => Save(SecondSlotKey, followerKey);
}

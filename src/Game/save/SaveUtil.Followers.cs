namespace EmberWilds;

// Fighting followers: who is unlocked, who fights, and how each of them is
public static partial class SaveUtil
{
    private const string FirstSlotKey = "cur_follower_id",
        SecondSlotKey = "cur_follower_id_2";
    private const string FollowerBreakKey = "cur_follower_break_info";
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

    public static string loadFollowerFightBreakInfo() => Saved(FollowerBreakKey, whenEmpty: "0,0|0,0");

    /// <summary>Saves the level and experience of both followers' slots.</summary>
    public static void saveFollowerFightBreakInfo()
    {
        var breaks = Registry.Player.FollowerBreaks.curFFBreakObjList;
        Save(
            FollowerBreakKey,
            $"{breaks[0].curLevel},{breaks[0].curExp}|{breaks[1].curLevel},{breaks[1].curExp}"
        );
    }

    private static string InfoKey(FollowerFight_All_Pb name) => "follower_fight_info_" + name;

    /// <summary>Saves the follower of slot 1 or 2; nothing when the slot is empty.</summary>
    public static void saveCurFollowerFightInfo(int slot)
    {
        if ((slot == 1 ? Registry.Follower : Registry.SecondFollower) is not { } follower)
            return;
        const int known = 0; // he has fought: see FollowerFightObj.Newcomer
        var record = Scratch.Clear().Append($"{known}|{follower.curHp}|");
        AddPiece(record, follower.InHand?.Item, Noted.None).Append('|');
        AddList(
            record,
            ',',
            follower.Gear.Slots,
            (text, e) => AddPiece(text, e?.Item, whenNone: SlotText.Empty)
        );
        record.Append($"|{Registry.Player.curLevel}|");
        var picks = follower.Talents.curGetTalentList;
        if (picks.Count == 0)
            record.Append(Noted.None);
        AddList(record, ',', picks, (text, talent) => text.Append(talent));
        Save(InfoKey(follower.Who), record.Append(SpareFields(7)));
    }

    /// <summary>The saved state of a follower, who is given weapon and gear when asked for the first time.</summary>
    public static string[] getFollowerFightInfo(FollowerFight_All_Pb follower)
    {
        string saved = ReadRecord(InfoKey(follower));
        if (saved.Length == 0)
            AllOrNothing(() => Save(InfoKey(follower), saved = Equip(follower)));
        return saved.Split('|');
    }

    /// <inheritdoc cref="getFollowerFightInfo"/>
    public static string[] getFollowerFightInfo2(FollowerFight_All_Pb follower) =>
        getFollowerFightInfo(follower);
}

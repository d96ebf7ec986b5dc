/*
 * Writes a follower's condition as one record with bars between its fields, and reads it back as
 * an array. A follower without a record gets one from Equip on the first read;
 * saveCurFollowerFightInfo later overwrites it in the same field order. Break levels go into a
 * separate record.
 */
namespace EmberWilds;

public static partial class SaveUtil
{
    private const string FollowerBreakKey = "cur_follower_break_info";

    public static string loadFollowerFightBreakInfo() => Saved(FollowerBreakKey, whenEmpty: "0,0|0,0");

    public static void saveFollowerFightBreakInfo()
    {
        // Both entries are taken by index, so the list must hold at least two. Level 2 with 30
        // experience, then an untouched one, gives "2,30|0,0".
        var breaks = Registry.Player.FollowerBreaks.curFFBreakObjList;
        Save(
            FollowerBreakKey,
            $"{breaks[0].curLevel},{breaks[0].curExp}|{breaks[1].curLevel},{breaks[1].curExp}"
        );
    }

    private static string InfoKey(FollowerFight_All_Pb name) => "follower_fight_info_" + name;

    public static void saveCurFollowerFightInfo(int slot)
    {
        // Slot 1 means the first follower and any other number the second; an empty slot leaves
        // the saved record as it was.
        if ((slot == 1 ? Registry.Follower : Registry.SecondFollower) is not { } follower)
            return;
        const int known = 0; // the follower has fought before: see FollowerFightObj.Newcomer
        var record = Scratch.Clear().Append($"{known}|{follower.curHp}|");
        AddPiece(record, follower.InHand?.Item, Noted.None).Append('|');
        AddList(
            record,
            ',',
            follower.Gear.Slots,
            (text, e) => AddPiece(text, e?.Item, whenNone: SlotText.Empty)
        );
        // This field takes the player's level, not a value of the follower.
        record.Append($"|{Registry.Player.curLevel}|");
        var picks = follower.Talents.curGetTalentList;
        if (picks.Count == 0)
            record.Append(Noted.None);
        AddList(record, ',', picks, (text, talent) => text.Append(talent));
        Save(InfoKey(follower.Who), record.Append(SpareFields(7)));
    }

    /// <summary>Returns a follower's record. The first call for a follower gives him his weapon and gear.</summary>
    public static string[] getFollowerFightInfo(FollowerFight_All_Pb follower)
    {
        string saved = ReadRecord(InfoKey(follower));
        // Equip also puts items into the bag and saves it, so it runs in one AllOrNothing with the
        // write of the record. The lambda sets saved, which the split below then uses.
        if (saved.Length == 0)
            AllOrNothing(() => Save(InfoKey(follower), saved = Equip(follower)));
        return saved.Split('|');
    }

    /// <inheritdoc cref="getFollowerFightInfo"/>
    public static string[] getFollowerFightInfo2(FollowerFight_All_Pb follower) =>
        getFollowerFightInfo(follower);
}

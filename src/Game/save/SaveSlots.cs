using System.Globalization;

namespace EmberWilds;

/// <summary>
/// Where each slot of the save belongs, and how new it is. A server that has lost its newest players gives them new
/// numbers, and another machine may have played on: in both cases the player goes on with the wrong save unless he is asked.
/// </summary>
public static class SaveSlots
{
    private const string MovedOut = "moved",
        HomeKey = "slot_home_",
        CopyKey = "slot_copied_";

    /// <summary>A copy that this machine has sent arrives a little later than it was noted.</summary>
    private const long SecondsOnTheWay = 120;

    private static Preferences Store => World.Current.Preferences;

    /// <summary>What the keys of a player's save begin with.</summary>
    /// <param name="player">His number on the server.</param>
    public static string Of(string player) => $"{Consts.const_localstorge_key}{player}@";

    /// <summary>Notes the server and the zone of this slot.</summary>
    public static void NoteServerOfSlot() => Store.Set(HomeKey + Registry.SavePrefix, $"{SlotHome.Now}");

    /// <summary>Roles of this server that nobody plays any more, with the zone of each. Testers have several accounts.</summary>
    private static IEnumerable<(string Zone, FormerRole Role)> Former =>
        from key in Build_Set.is_qa_test_version ? [] : Store.Keys
        where key.StartsWith(HomeKey, StringComparison.Ordinal)
        let home = SlotHome.Read(Store.Get(key))
        let slot = key[HomeKey.Length..]
        where home?.IsOnThisServer == true && slot != Registry.SavePrefix && SaveUtil.HoldsPlayer(slot)
        select (home.Zone, SaveUtil.RoleIn(slot));

    /// <summary>The one that has come furthest in this zone; null when there is none.</summary>
    public static FormerRole? FindFormer() =>
        Former
            .Where(former => former.Zone == Registry.ZoneId)
            .Select(former => former.Role)
            .MaxBy(role => role.Level);

    /// <summary>Where the one lived that has come furthest of all; "" when there is none.</summary>
    public static string FindFormerZone() =>
        Former.OrderByDescending(former => former.Role.Level).FirstOrDefault().Zone ?? "";

    /// <summary>The numbers of all who have played with this save, the one who has come furthest first.</summary>
    public static IEnumerable<long> PlayersIn(Preferences save) =>
        from key in save.Keys
        where key.EndsWith("@" + SaveUtil.ExperienceKey, StringComparison.Ordinal)
        let number = key.Split('@')[0].Replace(Consts.const_localstorge_key, "", StringComparison.Ordinal)
        where long.TryParse(number, CultureInfo.InvariantCulture, out _)
        orderby new SavedRecord("experience", save.Get(key)).Long(0) descending
        select long.Parse(number, CultureInfo.InvariantCulture);

    /// <summary>Who has logged in goes on with that role's save.</summary>
    public static void MoveIn(FormerRole former) =>
        SaveUtil.AllOrNothing(() =>
        {
            SaveUtil.TakeOver(former.Slot);
            Store.Set(HomeKey + former.Slot, MovedOut);
        });

    /// <summary>
    /// The slot and the newest copy on the server are as new as each other. A clock that was ahead once has left a copy
    /// from the future there, so the note never goes back.
    /// </summary>
    /// <param name="savedAt">When the server says it got that copy, if it was asked.</param>
    public static void NoteSlotEqualsServersCopy(long savedAt = 0) =>
        Store.Set(
            CopyKey + Registry.SavePrefix,
            $"{Math.Max(NotedAt, Math.Max(savedAt, ClacUtil.timeToInt(Registry.ServerNow)))}"
        );

    private static long NotedAt =>
        long.TryParse(Store.Get(CopyKey + Registry.SavePrefix), CultureInfo.InvariantCulture, out long noted)
            ? noted
            : 0;

    /// <summary>Another machine has sent a copy since this one did; one that arrives up to two minutes after the note is still this machine's own. <paramref name="savedAt"/>: when the server got the newest one.</summary>
    public static bool IsBehind(long savedAt) => NotedAt > 0 && savedAt > NotedAt + SecondsOnTheWay;
}

public sealed record FormerRole(string Slot, string Name, int Level);

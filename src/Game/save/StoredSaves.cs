using System.Globalization;

namespace EmberWilds;

/// <summary>
/// Saves on this machine that nobody plays now: saves that another save has replaced, and roles (heroes with all their
/// progress) of other servers, zones and accounts.
/// </summary>
public static class StoredSaves
{
    /// <summary>How many saves are kept for each hero. All beginners together count as one.</summary>
    private const int MostKept = 5;

    /// <summary>
    /// Slot names begin with "kept" for replaced saves, and with "homeless" for roles whose number somebody else has got.
    /// </summary>
    private const string Kept = "kept",
        Homeless = "homeless";

    private static Preferences Store => World.Current.Preferences;

    /// <summary>All stored saves.</summary>
    public static IEnumerable<StoredSave> All =>
        from slot in Build_Set.is_qa_test_version ? [] : SaveUtil.SlotsWithPlayers
        where slot != Registry.SavePrefix && !SaveSlots.IsMovedOut(slot)
        select new StoredSave(
            slot,
            SaveSlots.HomeOf(slot),
            SaveUtil.PlayedIn(slot),
            SaveSlots.KnownCopyOf(slot),
            IsA(Kept, slot)
        );

    /// <summary>
    /// The save of this server, zone and account under an earlier number of the player; null when there is none.
    /// </summary>
    public static StoredSave? FormerIn(SlotHome home) => FurthestOf(Former(home));

    private static IEnumerable<StoredSave> Former(SlotHome home) =>
        All.Where(save => !save.IsKept && save.Home?.Is(home) == true);

    /// <summary>
    /// The zone of the role that has come furthest on this server, among the zones that let the player in; "" when
    /// there is none.
    /// </summary>
    public static string FindFormerZone(IEnumerable<string> zones) =>
        FurthestOf(zones.SelectMany(zone => Former(SlotHome.In(zone))))?.Home?.Zone ?? "";

    /// <summary>
    /// The hero whom the player can bring into this zone: who has lived in the zone with the same id, or else with the same
    /// name, or else who has come furthest. A beginner is only offered when there is nobody else, and heroes who live on this
    /// server already aren't offered. Null when there is none.
    /// </summary>
    /// <param name="zones">The zones of the player's server that let him in.</param>
    public static StoredSave? FindFromElsewhere(IEnumerable<string> zones)
    {
        var here = SlotHome.Now;
        var saves = All.Where(save => !save.IsKept).ToLookup(save => save.IsFromElsewhere(here, zones));
        var offered = saves[true]
            .Where(save => !saves[false].Any(other => other.Played.IsOfHeroOf(save.Played)))
            .ToArray();
        var hero = offered.MaxBy(save =>
            (
                !save.Played.IsBeginner,
                save.Home?.Zone == here.Zone,
                save.Home?.ZoneName == here.ZoneName,
                save.Played.Level
            )
        );
        // He may have lived in several places, and have come further in another one
        return FurthestOf(offered.Where(save => save.Played.IsOfHeroOf(hero!.Played)));
    }

    private static StoredSave? FurthestOf(IEnumerable<StoredSave> saves) =>
        saves.MaxBy(save => (save.Played.Level, save.Played.Experience, save.Played.Sittings.All.Count));

    /// <summary>Moves the former saves of this role to the kept ones, since the player goes on with another save.</summary>
    public static void LeaveFormer() =>
        SaveUtil.AllOrNothing(() =>
        {
            foreach (var save in Former(SlotHome.Now).ToArray())
            {
                Keep(save.Slot);
                Vacate(save.Slot);
            }
        });

    /// <summary>Empties a slot whose role lives on elsewhere.</summary>
    private static void Vacate(string slot)
    {
        Delete(slot);
        if (!IsA(Kept, slot) && !IsA(Homeless, slot))
            SaveSlots.NoteMovedOut(slot);
    }

    /// <summary>Keeps a copy of a slot's save before another one replaces it.</summary>
    public static void Keep(string slot)
    {
        if (SaveUtil.HoldsPlayer(slot) && !SaveSlots.IsMovedOut(slot))
            Keep(SaveUtil.RecordsOf(slot), SaveSlots.HomeOf(slot), SaveSlots.KnownCopyOf(slot));
    }

    /// <summary>
    /// Keeps records that don't lie in a slot, such as the server's copy when this machine's save is about to replace it.
    /// </summary>
    /// <param name="playedAt">See <see cref="StoredSave.PlayedAt"/>.</param>
    public static void Keep(Dictionary<string, string> records, SlotHome? home, long playedAt) =>
        SaveUtil.AllOrNothing(() =>
        {
            MakeRoom(SaveUtil.Played(key => records.GetValueOrDefault(key, "")));
            Write(Kept, records, home, playedAt);
        });

    /// <summary>
    /// If this player's slot holds another player's role, moves that role to another slot, where its player will find it.
    /// A server that comes back from a backup can give out a player's number twice.
    /// </summary>
    /// <param name="newestCopyAt">When the server got the player's newest copy; 0 when it has none.</param>
    public static void ClearSlotForPlayer(long newestCopyAt)
    {
        string slot = Registry.SavePrefix;
        // true when the server still keeps the very copy that this slot has sent, even if the server's address or keys
        // are new
        bool isKnownByCopy =
            newestCopyAt > 0 && newestCopyAt == SaveSlots.KnownCopyOf(slot) && !SaveSlots.IsMovedOut(slot);
        if (isKnownByCopy || SaveSlots.Belongs(slot, SlotHome.Now))
            return;
        SaveUtil.AllOrNothing(() =>
        {
            if (SaveUtil.HoldsPlayer(slot) && !SaveSlots.IsMovedOut(slot))
                Write(Homeless, SaveUtil.RecordsOf(slot), SaveSlots.HomeOf(slot), SaveSlots.KnownCopyOf(slot));
            SaveUtil.clearAllLocalNow();
            if (!SaveSlots.IsMovedOut(slot))
                SaveSlots.Forget(slot);
        });
    }

    /// <summary>
    /// Lets the player who has logged in go on with a stored save, and keeps the one that he had. A save from another
    /// server is copied, so it also stays in its own slot.
    /// </summary>
    public static void Take(StoredSave save) =>
        SaveUtil.AllOrNothing(() =>
        {
            var records = SaveUtil.RecordsOf(save.Slot);
            SaveDamage.TakeAnswerAlong(save.Slot);
            if (save.IsKept || save.Home?.IsOnServerOf(SlotHome.Now) == true)
                Vacate(save.Slot);
            Keep(Registry.SavePrefix);
            string orders = SaveUtil.getAllChargeOrderId();
            SaveUtil.ReplaceRecords(records);
            SaveUtil.AddOrders(orders); // the player may have paid for them already
            SaveSlots.SetHome(Registry.SavePrefix, SlotHome.Now);
        });

    /// <summary>Keeps records in another store, as a save that nobody plays yet.</summary>
    /// <inheritdoc cref="Keep(Dictionary{string, string}, SlotHome?, long)"/>
    public static void KeepIn(Preferences store, Dictionary<string, string> records, long playedAt)
    {
        int number = 1;
        while (store.Keys.Any(key => key.StartsWith($"{Kept}_{number}@", StringComparison.Ordinal)))
            number++;
        string slot = $"{Kept}_{number}@";
        foreach (var (key, value) in records)
            store.Set(slot + key, value);
        SaveSlots.NoteKnownCopy(slot, playedAt, store);
    }

    private static bool IsA(string kind, string slot) => slot.StartsWith(kind + "_", StringComparison.Ordinal);

    private static int NumberOf(string slot) =>
        int.Parse(slot.Split('_')[1][..^1], CultureInfo.InvariantCulture);

    private static void Write(string kind, Dictionary<string, string> records, SlotHome? home, long playedAt)
    {
        int last = All.Where(save => IsA(kind, save.Slot)).Select(save => NumberOf(save.Slot)).Append(0).Max();
        string slot = $"{kind}_{last + 1}@";
        foreach (var (key, value) in records)
            Store.Set(slot + key, value);
        if (home != null)
            SaveSlots.SetHome(slot, home);
        SaveSlots.NoteKnownCopy(slot, playedAt);
    }

    /// <summary>
    /// Deletes a kept save when there are too many of this hero: one that is an earlier state of another save, or else the
    /// one with the least progress.
    /// </summary>
    private static void MakeRoom(PlayedSave hero)
    {
        var kept = All.Where(save => save.IsKept && IsSameHero(save.Played))
            .OrderBy(save => NumberOf(save.Slot))
            .ToList();
        if (kept.Count < MostKept)
            return;
        PlayedSave[] all = [.. kept.Select(save => save.Played), SaveUtil.PlayedIn(Registry.SavePrefix)];
        var least =
            kept.Find(save => all.Any(other => other != save.Played && other.Continues(save.Played)))
            ?? kept.MinBy(save => save.Played.Level)!;
        Delete(least.Slot);

        bool IsSameHero(PlayedSave other) =>
            hero.IsBeginner ? other.IsBeginner : !other.IsBeginner && other.IsOfHeroOf(hero);
    }

    private static void Delete(string slot)
    {
        foreach (string key in SaveUtil.RecordsOf(slot).Keys)
            Store.Delete(slot + key);
        SaveSlots.Forget(slot);
    }
}

/// <param name="Home">The role's server, zone and account; null in a save from an older version.</param>
/// <param name="PlayedAt">When the server got the save's last copy; 0 when that isn't known.</param>
/// <param name="IsKept">Whether another save has taken its place.</param>
public sealed record StoredSave(string Slot, SlotHome? Home, PlayedSave Played, long PlayedAt, bool IsKept)
{
    public string PlaceSeenFrom(SlotHome here) =>
        Home == null || Home.Is(here) ? "本机保留的进度"
        : Home.Address.Length == 0 ? "单人游戏"
        : !Home.IsOnServerOf(here) ? $"{Home.ZoneName} {Home.Host}".Trim()
        : Home.Zone == here.Zone ? "其它账号"
        : ZoneNames.Of(Home.Zone, Home.ZoneName);

    /// <summary>Whether the player can't reach this save by choosing a zone.</summary>
    public bool IsFromElsewhere(SlotHome here, IEnumerable<string> zones) =>
        Home == null
        || !Home.IsOnServerOf(here)
        || !zones.Contains(Home.Zone)
        || (Home.Zone == here.Zone && !Home.Is(here));
}

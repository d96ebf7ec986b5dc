using System.Globalization;

namespace EmberWilds;

/// <summary>
/// Where each slot of the save belongs, and which copy on the server its player knows (see
/// <see cref="NoteKnownCopy"/>). Both are noted because a slot's name holds only the player's number, and a server that
/// comes back from a backup gives numbers out again.
/// </summary>
public static class SaveSlots
{
    private const string MovedOut = "moved",
        HomeKey = "slot_home_",
        CopyKey = "slot_copied_",
        SentKey = "slot_sent_";

    /// <summary>The level from which a role counts as grown: its player has more to lose than the first minutes of play.</summary>
    public const int GrownLevel = 3;

    private static Preferences Store => World.Current.Preferences;

    /// <param name="player">The player's number on the server.</param>
    public static string Of(string player) => $"{Consts.const_localstorge_key}{player}@";

    /// <summary>
    /// The server, zone and account to which the slot's role belongs. Null for a slot of older versions, and for one
    /// whose role was moved to another slot.
    /// </summary>
    public static SlotHome? HomeOf(string slot) => SlotHome.Read(Store.Get(HomeKey + slot));

    public static void SetHome(string slot, SlotHome home) => Store.Set(HomeKey + slot, $"{home}");

    public static bool IsMovedOut(string slot) => Store.Get(HomeKey + slot) == MovedOut;

    public static void NoteMovedOut(string slot) => Store.Set(HomeKey + slot, MovedOut);

    /// <summary>
    /// Whether the slot's save belongs to a player who is logged in at this server, zone and account. Slots of older versions
    /// don't say where they belong, so they fit everywhere.
    /// </summary>
    public static bool Belongs(string slot, SlotHome home) =>
        !IsMovedOut(slot) && (HomeOf(slot)?.Is(home) ?? true);

    /// <summary>The numbers of the players who have a save here.</summary>
    public static IEnumerable<long> PlayersIn(Preferences save) =>
        from key in save.Keys
        where key.EndsWith("@" + SaveUtil.ExperienceKey, StringComparison.Ordinal)
        let number = key.Split('@')[0].Replace(Consts.const_localstorge_key, "", StringComparison.Ordinal)
        where long.TryParse(number, CultureInfo.InvariantCulture, out _)
        orderby new SavedRecord("experience", save.Get(key)).Long(0) descending
        select long.Parse(number, CultureInfo.InvariantCulture);

    public static bool HoldsGrownPlayer(Preferences save) =>
        PlayersIn(save).Any(player => SaveUtil.LevelIn(save, Of($"{player}")) >= GrownLevel);

    /// <summary>Notes that the player knows the server's newest copy: this machine has sent or fetched it, or he has decided against it.</summary>
    /// <param name="savedAt">The time at which the server got that copy, by the server's clock. Any other time means another copy, whatever the clocks say.</param>
    /// <param name="store">The store to write to; null for that of the running game.</param>
    public static void NoteKnownCopy(string slot, long savedAt, Preferences? store = null) =>
        (store ?? Store).Set(CopyKey + slot, $"{savedAt}");

    /// <summary>When the server got the copy that the slot's player knows; 0 when he knows none.</summary>
    public static long KnownCopyOf(string slot) =>
        long.TryParse(Store.Get(CopyKey + slot), CultureInfo.InvariantCulture, out long known) ? known : 0;

    /// <summary>Whether the player has played on with an older version of the game since that version has sent a copy of the slot.</summary>
    public static bool HasUnsent(string slot, PlayedSave now) =>
        Store.Get(SentKey + slot) is { Length: > 0 } sent && sent != now.Sum;

    /// <summary>Forgets what an older version of the game has sent.</summary>
    public static void ForgetSent(string slot) => Store.Delete(SentKey + slot);

    public static void Forget(string slot)
    {
        Store.Delete(HomeKey + slot);
        Store.Delete(CopyKey + slot);
        ForgetSent(slot);
    }
}

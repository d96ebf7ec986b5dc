namespace EmberWilds;

/// <summary>The whole save slot as one text, which the server keeps as a copy.</summary>
public static class CloudSave
{
    /// <summary>The last level at which a player can download his copy as often as he wants.</summary>
    public const int FreeDownloadLevel = 10;
    private const string BetweenEntries = "@@@",
        AfterKey = "###";

    public static string Pack() =>
        string.Join(
            BetweenEntries,
            SaveUtil.SlotKeys.Select(key => key + AfterKey + Packed(SaveUtil.ReadByFullKey(key)))
        );

    /// <summary>Replaces the sign @ by its wide twin, which looks the same, where it could be taken for the end of an entry. Otherwise a player's name could bring records of its own into a save.</summary>
    private static string Packed(string value) =>
        value.Contains(BetweenEntries, StringComparison.Ordinal) || value.EndsWith('@')
            ? value.Replace('@', '＠')
            : value;

    /// <summary>The records of a copy, by their keys without the slot.</summary>
    public static Dictionary<string, string> Unpack(string pack)
    {
        var records = new Dictionary<string, string>();
        foreach (string entry in pack.Split(BetweenEntries, StringSplitOptions.RemoveEmptyEntries))
            if (Read(entry) is { } record)
                records[record.Key] = record.Value;
        return records.GetValueOrDefault(SaveUtil.ExperienceKey, "").Length > 0 ? records : [];
    }

    /// <summary>Replaces the current slot by a copy, all at once, so that a power cut leaves either the old save or the new one. The old one is kept beside it.</summary>
    /// <exception cref="InvalidDataException">The copy lacks the player's own records; the save stays as it was.</exception>
    public static void Restore(string pack)
    {
        var records = Unpack(pack);
        if (records.Count == 0)
            throw new InvalidDataException("the copy holds no player of this save");
        SaveUtil.AllOrNothing(() =>
        {
            StoredSaves.Keep(Registry.SavePrefix);
            SaveUtil.ReplaceRecords(records);
            SaveSlots.SetHome(Registry.SavePrefix, SlotHome.Now);
            SaveSlots.ForgetSent(Registry.SavePrefix);
            // If the old save was damaged, the player has now chosen how he goes on
            SaveDamage.NoteChoiceMade();
        });
    }

    /// <summary>As <see cref="Restore"/>, but the models of the copy's events are also told that the save was downloaded.</summary>
    public static void RestoreDownload(string pack) =>
        SaveUtil.AllOrNothing(() =>
        {
            Restore(pack);
            SaveUtil.WriteRecord("download_succ_blessing", SaveUtil.loadBlessingIdInfo());
            SaveUtil.WriteRecord("download_succ_holiday", SaveUtil.loadHolidayIdInfo());
            SaveUtil.WriteRecord("download_succ_autosell", SaveUtil.loadAutoSellIdInfo());
        });

    /// <summary>
    /// Reads a record. Null for anything but a record of this slot. Also null for the index of keys, since the game
    /// builds it anew as it writes the records.
    /// </summary>
    private static (string Key, string Value)? Read(string entry)
    {
        int end = entry.IndexOf(AfterKey, StringComparison.Ordinal);
        if (
            end > 0
            && entry.StartsWith(Registry.SavePrefix, StringComparison.Ordinal)
            && !entry.AsSpan(0, end).Contains("all_keys", StringComparison.Ordinal)
        )
            return (entry[Registry.SavePrefix.Length..end], entry[(end + AfterKey.Length)..]);
        Log.Warn(
            $"an entry of the cloud copy is no record of this save: \"{entry[..Math.Min(60, entry.Length)]}\""
        );
        return null;
    }
}

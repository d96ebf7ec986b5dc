namespace EmberWilds;

/// <summary>The whole save slot as one text, which the server keeps as a copy.</summary>
public static class CloudSave
{
    /// <summary>Copies up to this level can be downloaded as often as one likes.</summary>
    public const int FreeDownloadLevel = 10;
    private const string BetweenEntries = "@@@",
        AfterKey = "###";

    public static string Pack() =>
        string.Join(
            BetweenEntries,
            SaveUtil.SlotKeys.Select(key => key + AfterKey + Packed(SaveUtil.ReadByFullKey(key)))
        );

    /// <summary>A player's name could hold what parts the entries, and so bring records of its own into somebody's save. The wide twin looks the same.</summary>
    private static string Packed(string value) =>
        value.Contains(BetweenEntries, StringComparison.Ordinal) || value.EndsWith('@')
            ? value.Replace('@', '＠')
            : value;

    /// <summary>Puts a copy in the place of the current slot, all at once: whoever pulls the plug has the old save or the new one.</summary>
    /// <exception cref="InvalidDataException">The copy lacks the player's own records; the save stays as it was.</exception>
    public static void Restore(string pack)
    {
        var records = pack.Split(BetweenEntries, StringSplitOptions.RemoveEmptyEntries)
            .Select(Read)
            .OfType<(string Key, string Value)>()
            .ToList();
        string experience = Registry.SavePrefix + SaveUtil.ExperienceKey;
        if (!records.Any(record => record.Key == experience && record.Value.Length > 0))
            throw new InvalidDataException("the copy holds no player of this save");
        SaveUtil.AllOrNothing(() =>
        {
            SaveUtil.clearAllLocalNow();
            foreach (var (key, value) in records)
                SaveUtil.WriteByFullKey(key, value);
            // Who takes a copy has answered how he goes on after damage
            SaveDamage.NoteChoiceMade();
            SaveSlots.NoteSlotEqualsServersCopy();
        });
    }

    /// <summary>Also marks the events of the copy, which tells their models that the save comes from elsewhere.</summary>
    public static void RestoreDownload(string pack) =>
        SaveUtil.AllOrNothing(() =>
        {
            Restore(pack);
            SaveUtil.WriteRecord("download_succ_blessing", SaveUtil.loadBlessingIdInfo());
            SaveUtil.WriteRecord("download_succ_holiday", SaveUtil.loadHolidayIdInfo());
            SaveUtil.WriteRecord("download_succ_autosell", SaveUtil.loadAutoSellIdInfo());
        });

    /// <summary>Nothing but records of this slot comes in from outside, and never its index of keys: that grows with them.</summary>
    private static (string Key, string Value)? Read(string entry)
    {
        int end = entry.IndexOf(AfterKey, StringComparison.Ordinal);
        if (
            end > 0
            && entry.StartsWith(Registry.SavePrefix, StringComparison.Ordinal)
            && !entry.AsSpan(0, end).Contains("all_keys", StringComparison.Ordinal)
        )
            return (entry[..end], entry[(end + AfterKey.Length)..]);
        Log.Warn(
            $"an entry of the cloud copy is no record of this save: \"{entry[..Math.Min(60, entry.Length)]}\""
        );
        return null;
    }
}

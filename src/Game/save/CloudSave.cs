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

    /// <summary>The records of a copy, by keys without the slot; none when it lacks the player's own.</summary>
    public static Dictionary<string, string> Unpack(string pack)
    {
        var records = new Dictionary<string, string>();
        foreach (string entry in pack.Split(BetweenEntries, StringSplitOptions.RemoveEmptyEntries))
            if (Read(entry) is { } record)
                records[record.Key] = record.Value;
        return records.GetValueOrDefault(SaveUtil.ExperienceKey, "").Length > 0 ? records : [];
    }

    /// <summary>Puts a copy in the place of the current slot, all at once: whoever pulls the plug has the old save or the new one. The old one is kept.</summary>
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
            SaveSlots.NoteSent(Registry.SavePrefix, SaveUtil.PlayedIn(Registry.SavePrefix));
            // Who takes a copy has answered how he goes on after damage
            SaveDamage.NoteChoiceMade();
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
            return (entry[Registry.SavePrefix.Length..end], entry[(end + AfterKey.Length)..]);
        Log.Warn(
            $"an entry of the cloud copy is no record of this save: \"{entry[..Math.Min(60, entry.Length)]}\""
        );
        return null;
    }
}

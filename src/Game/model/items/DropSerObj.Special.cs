namespace EmberWilds;

public partial class DropSerObj
{
    private const string Once = "drop_once_";

    /// <summary>How many characters behind <see cref="Once"/> identify the drop.</summary>
    private const int OnceKeyLength = 6;

    public void dropSpeical()
    {
        if (ExtraDrops is not (Noted.Null or ""))
            DropExtras();
        if (Record != null)
            DropOfRow(Record);
        if (isBigBoss)
            DropOfChapter();
        if (isBigBoss || (IsElite && Registry.IsInChapter))
            DropOfPlayerLevel();
    }

    /// <summary>Adds the extra drops. The items behind "null_other" replace what was rolled.</summary>
    private void DropExtras()
    {
        bool isReplacing = false;
        string[] entries = ExtraDrops.Split('|');
        for (int i = 0; i < entries.Length; i++)
        {
            string[] parts = entries[i].Split(',');
            if (parts[0] == "null_other")
                isReplacing = true;
            else if (parts.Length == 2)
                DropEntry(parts[0], CountOf(parts[1]), isReplacing, isFirstReplacing: isReplacing && i == 1);
        }
    }

    private void DropEntry(string key, int count, bool isReplacing, bool isFirstReplacing)
    {
        bool isOnce = key.StartsWith(Once, StringComparison.Ordinal);
        if (isOnce && !FallsNow(key, most: 1))
            return;
        if (isOnce ? isReplacing : isFirstReplacing)
            Things.Clear();
        AddFirst(isOnce ? OnceItem(key) : key, count);
    }

    /// <summary>
    /// Whether the drop falls now. In the player's life it falls at most <paramref name="most"/> times, taken or not.
    /// </summary>
    private static bool FallsNow(string text, int most) =>
        Util.HappensAtMost(text.Substring(Once.Length, OnceKeyLength), most, countsAsUse: true);

    private static string OnceItem(string text) => text[(Once.Length + OnceKeyLength + 1)..];

    private void DropOfRow(GDEDropRootData row)
    {
        DropUnlessEmpty(row.speical_drop1);
        if (difficult != Difficulty.Normal)
            return;
        DropUnlessEmpty(row.speical_drop2);
        DropUnlessEmpty(row.speical_drop3);
        DropUnlessEmpty(row.speical_drop4);
        DropUnlessEmpty(row.speical_drop5);
    }

    /// <summary>
    /// Drops the items of a big boss's chapter. In the key of his drop, such as "h1m12_gb_boss", the number of the
    /// chapter follows the first three characters.
    /// </summary>
    private void DropOfChapter()
    {
        string number = data_key.Substring(3, data_key.IndexOf('_') == 5 ? 2 : 1);
        if (GdeRootUtil.getRootData<GDEChapterRootData>($"chapter_{difficult}_{number}") is not { } chapter)
            return;
        DropUnlessEmpty(chapter.s_item_1);
        DropUnlessEmpty(chapter.s_item_2);
        DropUnlessEmpty(chapter.s_item_3);
        DropUnlessEmpty(chapter.s_item_4);
        DropUnlessEmpty(chapter.s_item_5);
    }

    private void DropOfPlayerLevel()
    {
        var level = Registry.Player.Record;
        DropForBoss(level.drop_for_boss_1);
        DropForBoss(level.drop_for_boss_2);
        DropForBoss(level.drop_for_boss_3);
        if (!isBigBoss)
            return;
        DropForBoss(level.drop_for_big_boss_1);
        DropForBoss(level.drop_for_big_boss_2);
    }

    private void DropUnlessEmpty(string text)
    {
        if (text != Noted.None)
            dropOneSpeical(text, fixedCount: 0);
    }

    private void DropForBoss(string text)
    {
        if (text != Noted.None)
            dropOneSpeical(text, dropCountForBoss(text));
    }

    /// <summary><paramref name="fixedCount"/> replaces the count unless it is 0.</summary>
    public void dropOneSpeical(string specialDrop, int fixedCount)
    {
        // Parts of the school bus come from achievements only
        if (specialDrop.Contains(Consts.SchoolBusPart) || specialDrop.Split('|') is not [var key, var number])
            return;
        if (key.Contains("drop_once"))
        {
            // Such an item drops once in the player's life. During a fight against two bosses, it can drop a second time
            int most = Registry.DoubleBossDeathsLeft >= 1 ? 2 : 1;
            if (FallsNow(key, most))
                AddFirst(OnceItem(key), CountOf(number));
            return;
        }
        int count = fixedCount == 0 ? CountOf(number) : fixedCount;
        if (count != 0)
            AddFirst(key, count);
    }

    /// <summary>Reads a count: a number, or a random one between two numbers with "~" between them; 0 for any other text.</summary>
    private static int CountOf(string text)
    {
        if (
            text.Split('~') is [var least, var most]
            && int.TryParse(least, out int from)
            && int.TryParse(most, out int to)
        )
            return Util.rndInt(from, to + 1);
        return text.ToWhole();
    }

    public int dropCountForBoss(string dropSet)
    {
        if (dropSet.Split('|') is not [_, var number])
            return 0;
        int count = CountOf(number);
        return Util.rndInt(0, 3) switch
        {
            0 => count,
            1 => (int)MathF.Round(count * 1.2f),
            _ => (int)MathF.Round(count * 1.4f),
        };
    }
}

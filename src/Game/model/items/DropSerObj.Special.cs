namespace EmberWilds;

// Drops besides the rolls: of the caller, of its row, of a boss's chapter and of the player's level
public partial class DropSerObj
{
    /// <summary>Stands before a thing that falls once in a life.</summary>
    private const string Once = "drop_once_";

    /// <summary>After that come this many letters of its own, one sign, and the thing.</summary>
    private const int OnceKeyLength = 6;

    /// <summary>What falls besides the rolls, or in their place.</summary>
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

    /// <summary>What the caller wants besides; after "null_other" it replaces what was rolled.</summary>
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

    /// <summary>It counts as fallen from now on. Only elites and bosses have such things, and what they leave comes home however he leaves.</summary>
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

    /// <summary>The key of a big boss names its chapter after three letters, with one digit or two.</summary>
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

    /// <summary>Grants a text of a key and a count; <paramref name="fixedCount"/> 0 takes the count of the text.</summary>
    public void dropOneSpeical(string specialDrop, int fixedCount)
    {
        // Parts of the school bus come from achievements only
        if (specialDrop.Contains(Consts.SchoolBusPart) || specialDrop.Split('|') is not [var key, var number])
            return;
        if (key.Contains("drop_once"))
        {
            // 2 for an elite who dies while two bosses are fought; theirs falls when none of them is left
            int most = Registry.DoubleBossDeathsLeft >= 1 ? 2 : 1;
            if (FallsNow(key, most))
                AddFirst(OnceItem(key), CountOf(number));
            return;
        }
        int count = fixedCount == 0 ? CountOf(number) : fixedCount;
        if (count != 0)
            AddFirst(key, count);
    }

    /// <summary>A number, or any from the first to the second of two; 0 for what is neither.</summary>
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

    /// <summary>What the text says, or a fifth or two fifths more.</summary>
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

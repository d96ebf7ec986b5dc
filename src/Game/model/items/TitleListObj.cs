namespace EmberWilds;

/// <summary>The player's titles: how far each is earned, which ones he wears for their bonus, and which ones others see.</summary>
public partial class TitleListObj
{
    private const int Titles = 22;

    public List<TitleObj> allTitleList = [];

    public Dictionary<string, SavedRecord> local_data = [];

    public TitleListObj()
    {
        foreach (string entry in SaveUtil.getTitleAbout().Split('|'))
        {
            var saved = new SavedRecord("title", entry, separator: ',');
            local_data[saved.Text(0)] = saved;
        }
        for (int i = 1; i <= Titles; i++)
        {
            string key = "title_" + i;
            var root =
                GdeRootUtil.getRootData<GDETitleRootData>(key)
                ?? throw new KeyNotFoundException("no title " + key);
            var saved = local_data.GetValueOrDefault(key, new SavedRecord("title", text: ""));
            allTitleList.Add(
                new TitleObj(
                    root,
                    cur_progress: saved.Amount(1),
                    isEarned: saved.Amount(2),
                    isWorn: saved.Amount(3),
                    isShown: saved.Amount(4),
                    isNewlyEarned: saved.Amount(5)
                )
            );
        }
    }

    public int getCurEquipCount() => allTitleList.Count(t => t.IsWorn == 1);

    public int getCurViewCount() => allTitleList.Count(t => t.IsSeenByOthers == 1);

    /// <summary>
    /// Returns a mark for the look of the player's name (red, glowing or plain), and the numbers of the titles
    /// that others see.
    /// </summary>
    public string NameFlags()
    {
        var skins = Registry.Account.Skins;
        string mark =
            skins.HasBonus(SkinGroup.Ranking, RankingLook.MoreVisitsAndRedName) ? ShownName.RedMark
            : skins.HasBonus(SkinGroup.Ranking, RankingLook.GlowingName) ? ShownName.GlowingMark
            : ShownName.NoMark;
        return mark
            + string.Concat(allTitleList.Select((title, i) => title.IsSeenByOthers == 1 ? "," + (i + 1) : ""));
    }

    /// <summary>Kills aren't updated here: they count when they happen.</summary>
    public void initOnce()
    {
        foreach (int kind in allTitleList.Select(t => t.Record.type).Distinct())
        {
            if (kind != TitleKind.Kills)
                NoteChange(kind);
        }
    }
}

/*
 * Stores the three pages of the collection book, the player's titles and his rank. A page is a
 * list of rows, each a key followed by its numbers, and loading fits the saved rows into the list
 * of a new page. Titles are saved through SaveLater, so their text is built when the record is
 * written and not at the call. Titles and rank have no default here.
 */
namespace EmberWilds;

public static partial class SaveUtil
{
    private const string PetBookKey = "Player_Honor_Pet_Pro",
        StoneBookKey = "Player_Honor_Stone_Pro",
        CoreBookKey = "Player_Honor_Core_Pro";
    private const string TitlesKey = "Player_Title_about",
        RankKey = "Player_Step_about";

    /// <summary>
    /// Has 21 rows, from pet1 to pet21. To add a pet, extend this list, because LoadBook returns
    /// only rows that are named here.
    /// </summary>
    private static readonly string NewPetBook = NewBook(Numbered("pet", first: 1, last: 21));
    /// <summary>
    /// Has 20 rows: stone1 to stone6, stone8, stone10 to stone19, and a star row for 12, 13 and 14.
    /// There is no row for stone7 or stone9.
    /// </summary>
    private static readonly string NewStoneBook = NewBook([
        .. Numbered("stone", first: 1, last: 6),
        "stone8",
        .. Numbered("stone", first: 10, last: 19),
        "stone12" + Consts.StarRow,
        "stone13" + Consts.StarRow,
        "stone14" + Consts.StarRow,
    ]);
    /// <summary>
    /// Has 40 rows: the 20 cores, then the star row of each in the same order.
    /// </summary>
    private static readonly string NewCoreBook = NewBook([
        .. Numbered("core", first: 1, last: 20),
        .. Numbered("core", first: 1, last: 20).Select(core => core + Consts.StarRow),
    ]);

    /// <summary>
    /// Both ends are included, so first 10 and last 19 give ten names.
    /// </summary>
    private static IEnumerable<string> Numbered(string name, int first, int last) =>
        Enumerable.Range(first, last - first + 1).Select(i => name + i);

    /// <summary>A page of the collection book on which nothing was found yet.</summary>
    private static string NewBook(IEnumerable<string> rows) =>
        string.Join('|', rows.Select(row => row + ",0,0,0,0,0,0"));

    /// <summary>A page of the collection book. Rows that the save lacks are taken from a new page, since nothing else would ever add them.</summary>
    private static string LoadBook(string key, string whenNew)
    {
        // An empty save splits into one empty string. It matches no row, so the whole new page is
        // returned.
        string[] saved = Load(key).Split('|');
        // The comma is part of the compared start; without it "pet1" would also match the row of
        // pet10. The new page sets the order of the result, the first saved match wins, and saved
        // rows with a key it lacks are dropped.
        var rows =
            from row in whenNew.Split('|')
            let start = row[..(row.IndexOf(',') + 1)]
            select Array.Find(saved, known => known.StartsWith(start, StringComparison.Ordinal)) ?? row;
        return string.Join('|', rows);
    }

    public static string loadHonorPetAbout() => LoadBook(PetBookKey, NewPetBook);

    public static string loadHonorStoneAbout() => LoadBook(StoneBookKey, NewStoneBook);

    public static string loadHonorCoreAbout() => LoadBook(CoreBookKey, NewCoreBook);

    public static void saveHonorPetAbout() => Save(PetBookKey, Book(Registry.Player.CollectionBook.PetRows));

    public static void saveHonorStoneAbout() =>
        Save(StoneBookKey, Book(Registry.Player.CollectionBook.StoneRows));

    public static void saveHonorCoreAbout() =>
        Save(CoreBookKey, Book(Registry.Player.CollectionBook.CoreRows));

    /// <summary>
    /// Writes the key and then the numbers, as in "pet3,1,0,0,0,0,0", which is the shape LoadBook
    /// looks for. A row's list may be of any length.
    /// </summary>
    private static string Book(Dictionary<GDEItemRootData, List<int>> rows) =>
        string.Join('|', rows.Select(row => $"{row.Key.pb_key},{string.Join(',', row.Value)}"));

    public static string getTitleAbout() => Load(TitlesKey);

    /// <summary><paramref name="areNoLongerNew"/> is true when the player looks at the titles.</summary>
    public static void saveTitleAbout(bool areNoLongerNew = false) =>
        SaveLater(
            TitlesKey,
            record =>
                AddList(
                    record,
                    '|',
                    Registry.Player.Titles.allTitleList,
                    (text, title) =>
                        AddRow(
                            text.Append(title.Record.Key).Append(','),
                            ',',
                            title.cur_progress,
                            title.Earned,
                            title.IsWorn,
                            title.IsSeenByOthers,
                            areNoLongerNew ? 0 : title.NewlyEarned
                        )
                )
        );

    public static string getPlayerStepAbout() => Load(RankKey);

    /// <summary>
    /// Writes the whole rank at once, with nothing but its place to tell one field from another.
    /// Inserting or moving a field would shift the meaning of later ones in records already saved;
    /// one spare field is kept at the end.
    /// </summary>
    public static void savePlayerStepAbout()
    {
        var rank = Registry.Player.OwnRank;
        Save(
            RankKey,
            Row(
                rank.Number,
                rank.RewardsTaken,
                rank.ArcheryDone,
                rank.SpecialQuestsDone,
                rank.HeadquartersDone,
                rank.GuildHallVisits,
                rank.VisitsDone,
                rank.LimitChallengesDone,
                rank.GuildBossesFought,
                rank.GraveyardDone,
                rank.WorldBossDone,
                rank.MineDone,
                rank.ForestDone,
                // whether the bag has ever held this many things of a rarity, such as two orange pets (isPet6Count2)
                rank.isPet6Count2,
                rank.isRock6Count2,
                rank.isStone6Count2,
                rank.isPet7Count2,
                rank.isRock7Count4,
                rank.isStone7Count2,
                rank.isRock7Count8,
                rank.isPet8Count2,
                rank.isStone8Count1,
                rank.isRock8Count3,
                rank.isPet8Count4
            ) + SpareFields(1)
        );
    }
}

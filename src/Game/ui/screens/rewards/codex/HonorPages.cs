namespace EmberWilds;

/// <summary>A cell of the collection book.</summary>
/// <param name="Rarity">The rarity, from blue to pink. In a row that shows an item's stars, blue stands for the first star.</param>
/// <param name="State">The state of the cell: <see cref="HonorBook.Missing"/>, <see cref="HonorBook.Got"/> or
/// <see cref="HonorBook.Lit"/>.</param>
/// <param name="IsSetOn">Whether all cells of the row are lit.</param>
public readonly record struct HonorCell(GDEItemRootData Row, int Rarity, int State, bool IsSetOn = false);

/// <summary>Lays out the pages of the collection book.</summary>
public static class HonorPages
{
    public const int Pets = 1,
        Stones = 2,
        Cores = 3;

    private const int Last = HonorBook.Entries - 1;

    private static readonly string[] TopStones = ["stone12", "stone13", "stone14"];

    public static List<HonorCell> Of(int page)
    {
        var book = Registry.Player.CollectionBook;
        return page switch
        {
            Pets => Lay(
                book.PetRows,
                row => isCurSeasonHasPet(row.pb_key, Registry.Account.SeasonNumber),
                _ => true
            ),
            Stones => Lay(book.StoneRows, _ => true, row => TopStones.Contains(row.pb_key)),
            Cores => Lay(book.CoreRows, _ => true, row => row.rarity != HonorBook.StarRowRarity),
            _ => [],
        };
    }

    /// <summary>Whether this kind of pet exists in this season.</summary>
    public static bool isCurSeasonHasPet(string pet, int season) =>
        season
        >= pet switch
        {
            "pet14" => 2,
            "pet16" or "pet17" => 3,
            "pet15" => 4,
            "pet18" => 5,
            "pet20" => 6,
            "pet19" => 7,
            "pet21" => 8,
            _ => 0,
        };

    private static List<HonorCell> Lay(
        Dictionary<GDEItemRootData, List<int>> rows,
        Predicate<GDEItemRootData> isThere,
        Predicate<GDEItemRootData> hasTop
    )
    {
        var shown = rows.Where(row => isThere(row.Key)).ToList();
        return
        [
            .. shown
                // The stars of a pink item are shown only when the player has got the item (the row's last entry)
                .Where(row =>
                    row.Key.rarity != HonorBook.StarRowRarity || row.Value[Last] != HonorBook.Missing
                )
                .SelectMany(row => Five(row.Key, row.Value)),
            .. shown
                .Where(row => hasTop(row.Key))
                .Select(row => new HonorCell(row.Key, Rarity.Pink, row.Value[Last])),
        ];
    }

    private static IEnumerable<HonorCell> Five(GDEItemRootData row, List<int> states)
    {
        bool isSetOn = states.Take(Last).All(state => state == HonorBook.Lit);
        return states.Take(Last).Select((state, i) => new HonorCell(row, Rarity.Blue + i, state, isSetOn));
    }
}

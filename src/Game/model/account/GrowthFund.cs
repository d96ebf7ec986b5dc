/*
 * Keeps which of a fund's two tracks are bought and which rewards of each step are claimed, and
 * turns that into one saved text and back. Read fills the fields from such a text, Written puts
 * them back into the same layout, and Fresh gives the text of a fund with nothing bought or
 * claimed. Fresh and Read both take the number of steps from the fund's kind.
 */
namespace EmberWilds;

/// <summary>A growth fund with a coin track and a gold track, which are bought separately.</summary>
/// <param name="number">A <see cref="FundKind"/>.</param>
public sealed class GrowthFund(int number)
{
    public const int Unclaimed = 0;

    public int CoinTrackBought,
        GoldTrackBought;

    /// <summary>For each stage, a number for each of its two rewards: 1 once claimed.</summary>
    public readonly Dictionary<int, int[]> CoinClaims = [],
        GoldClaims = [];

    /// <summary>
    /// A number that isn't one of the three named kinds gets 21 steps.
    /// </summary>
    private static int Steps(int number) =>
        number switch
        {
            FundKind.Levels => 12,
            FundKind.Chapters => 18,
            FundKind.Abyss => 17,
            _ => 21,
        };

    public static string Fresh(int fundKind)
    {
        // Each track starts with one "0_0" pair per step: a fund by levels gets twelve of them,
        // joined by '|'.
        string claims = string.Join('|', Enumerable.Repeat("0_0", Steps(fundKind)));
        return $"0|0#{claims}#{claims}";
    }

    public void Read(string text)
    {
        var record = new SavedRecord($"growth fund {number}", text, separator: '#');
        var bought = record.Group(0);
        CoinTrackBought = bought.Amount(0);
        GoldTrackBought = bought.Amount(1);
        ReadClaims(CoinClaims, record.Group(1));
        ReadClaims(GoldClaims, record.Group(2));
    }

    private void ReadClaims(Dictionary<int, int[]> claims, SavedRecord saved)
    {
        claims.Clear();
        // Fills the keys from 0 upwards without a gap. Written relies on that, because it looks up
        // each number below Count.
        for (int step = 0; step < Steps(number); step++)
        {
            var pair = saved.Group(step, separator: '_');
            claims[step] = [pair.Amount(0), pair.Amount(1)];
        }
    }

    public string Written() =>
        $"{CoinTrackBought}|{GoldTrackBought}#{Written(CoinClaims)}#{Written(GoldClaims)}";

    private static string Written(Dictionary<int, int[]> claims) =>
        string.Join(
            '|',
            Enumerable.Range(0, claims.Count).Select(step => $"{claims[step][0]}_{claims[step][1]}")
        );

    public bool IsUsedUp =>
        CoinTrackBought == 1
        && CoinClaims.Keys.All(step => IsClaimed(CoinClaims, step) && IsClaimed(GoldClaims, step));

    /// <summary>
    /// A step that is missing from the dictionary counts as unclaimed, as does one with just one of
    /// its two rewards taken.
    /// </summary>
    private static bool IsClaimed(Dictionary<int, int[]> claims, int step) =>
        claims.TryGetValue(step, out int[]? pair) && pair[0] != Unclaimed && pair[1] != Unclaimed;
}

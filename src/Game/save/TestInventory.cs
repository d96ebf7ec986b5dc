/*
 * Builds the stock of a well-equipped account as one line of text, with entries parted by "|". A
 * plain stack is written as its key, "*" and a count, while the gear carries further fields so
 * that each piece can be told apart. Text puts the line together anew each time it is read, taking
 * number ranges from Numbers and stacks from Stacks.
 */
namespace EmberWilds;

/// <summary>What an account for trying the late game begins with.</summary>
public static class TestInventory
{
    /// <summary>
    /// The place in this list becomes the number behind "#" in Text, so clothes get 20170501#1 and
    /// ak1 gets 20170501#8.
    /// </summary>
    private static readonly string[] Gear =
    [
        GradedKey.OfLevel("clothes", level: 70, Rarity.Red),
        GradedKey.OfLevel("shose", level: 70, Rarity.Red),
        GradedKey.OfLevel("pants", level: 70, Rarity.Red),
        GradedKey.OfLevel("hat", level: 70, Rarity.Red),
        GradedKey.OfLevel("armor", level: 70, Rarity.Red),
        GradedKey.OfLevel("near1", level: 70, Rarity.Red),
        GradedKey.OfLevel("usp1", level: 70, Rarity.Red),
        GradedKey.OfLevel("ak1", level: 70, Rarity.Red),
    ];

    /// <summary>
    /// A gap in a family's numbers has to be spelt out: food takes 1 to 6 and 8 to 16, and so
    /// leaves out 7.
    /// </summary>
    public static string Text =>
        string.Join(
            '|',
            [
                $"{ItemKey.HighMechCraft}*9999999",
                .. Stacks("hp", count: 999999, 7, 1, 2, 3, 4, 6, 9),
                .. Stacks("food", count: 999999, [.. Numbers(1, 6), .. Numbers(8, 16)]),
                .. Stacks("water", count: 999999, Numbers(1, 7)),
                .. Stacks("material", count: 999999, Numbers(1, 26)),
                $"{ItemKey.DismantlingKit}*999999",
                $"{ItemKey.Toolbox}*1",
                $"{ItemKey.Gold}*50000",
                $"{ItemKey.Coins}*1000000",
                .. Stacks("other", count: 20, Numbers(4, 7)),
                .. Stacks("bullet", count: 99999999, Numbers(1, 4)),
                .. Stacks("other", count: 999999, Numbers(8, 16)),
                .. Stacks("other", count: 20, [.. Numbers(17, 23), .. Numbers(31, 35), 38, 39, 48]),
                .. Stacks("mp3_", count: 1, Numbers(1, 7)),
                // one piece of each kind, with a key of its own and no changes yet
                .. Gear.Select((key, i) => $"{key}*1*20170501#{i + 1}*0*0*0*0*0*0*0"),
            ]
        );

    /// <summary>
    /// Both ends count: Numbers(4, 7) gives 4, 5, 6 and 7.
    /// </summary>
    private static int[] Numbers(int first, int last) => [.. Enumerable.Range(first, last - first + 1)];

    /// <summary>
    /// Keeps the order of the numbers it is given, so hp begins with "hp7*999999" and goes on with
    /// "hp1*999999".
    /// </summary>
    private static IEnumerable<string> Stacks(string family, int count, params int[] numbers) =>
        numbers.Select(n => $"{family}{n}*{count}");
}

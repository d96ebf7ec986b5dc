/*
 * Pairs the powers of two from 2 to 8192 with the sprites of their tiles, and finds a number's
 * place in that table.
 */
namespace EmberWilds;

/// <summary>How a tile looks.</summary>
public sealed record TileStyle(int Number, string TileSprite);

public sealed class TileStyleHolder : Component
{
    private const int Last = 12;

    public static TileStyleHolder Instance { get; private set; } = null!;

    /// <summary>
    /// Entry i holds 2 &lt;&lt; i, so IndexOf(8) = 3 - 1 = 2 finds the entry of 8.
    /// </summary>
    public TileStyle[] TileStyles =
    [
        .. Enumerable.Range(0, Last + 1).Select(i => new TileStyle(2 << i, Picture(i))),
    ];

    [PictureName]
    private static string Picture([CheckedWith("0..12")] int style) => $"arcade#tile_{style}";

    protected override void Awake() => Instance = this;

    /// <summary>The index of a number's style.</summary>
    public static int IndexOf(int number) => Math.Min(int.Log2(number) - 1, Last);
}

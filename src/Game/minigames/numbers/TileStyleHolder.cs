namespace EmberWilds;

/// <summary>How a tile looks. The tile 2 shows a screw, and the highest tiles show a crown.</summary>
public sealed record TileStyle(int Number, string TileSprite);

/// <summary>The styles of the tiles: which picture each number has.</summary>
public sealed class TileStyleHolder : Component
{
    private const int Last = 12;

    public static TileStyleHolder Instance { get; private set; } = null!;

    /// <summary>The styles of the numbers, from 2 on.</summary>
    public TileStyle[] TileStyles =
    [
        .. Enumerable.Range(0, Last + 1).Select(i => new TileStyle(2 << i, Picture(i))),
    ];

    [PictureName]
    private static string Picture([CheckedWith("0..12")] int style) => $"arcade#tile_{style}";

    protected override void Awake() => Instance = this;

    /// <summary>The index of a number's style. From 8192 on, all tiles show crowns.</summary>
    public static int IndexOf(int number) => Math.Min(int.Log2(number) - 1, Last);
}

namespace EmberWilds;

/// <summary>How a tile looks. The tile 2 shows a screw, and the highest tiles show a crown.</summary>
public sealed record TileStyle(int Number, string TileSprite);

/// <summary>The looks of the tiles.</summary>
public sealed class TileStyleHolder : Component
{
    private const int Last = 12;

    public static TileStyleHolder Instance { get; private set; } = null!;

    /// <summary>The looks of the numbers, from the 2 on.</summary>
    public TileStyle[] TileStyles =
    [
        .. Enumerable.Range(0, Last + 1).Select(i => new TileStyle(2 << i, Picture(i))),
    ];

    [PictureName]
    private static string Picture([CheckedWith("0..12")] int style) => $"arcade#tile_{style}";

    protected override void Awake() => Instance = this;

    /// <summary>The index of a number's look. From 8192 on all tiles are crowns.</summary>
    public static int IndexOf(int number) => Math.Min(int.Log2(number) - 1, Last);
}

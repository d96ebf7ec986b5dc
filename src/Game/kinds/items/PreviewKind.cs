namespace EmberWilds;

/// <summary>The place that asks for the preview of an item: the <c>showType</c> of <c>showBaseItemInfo</c>.</summary>
public static class PreviewKind
{
    public const int Reward = 0;

    /// <summary>A preview beside a list of offers, as a part of its window.</summary>
    public const int Offer = 1;
    public const int OtherPlayer = 2;

    /// <summary>A <see cref="Reward"/> in a window that lies above the others: the preview must lie higher still.</summary>
    public const int RewardOnTop = 3;

    /// <summary>An <see cref="Offer"/> that shows which worn pieces belong to its set.</summary>
    public const int ShopOffer = 4;

    public const int Pack = 5;

    /// <summary>The preview of a name that was tapped in the ticker.</summary>
    public const int Link = 6;

    public static bool IsOffer(int kind) => kind is Offer or ShopOffer;

    /// <summary>Whether somebody owns the item, so that it has its own values and affixes.</summary>
    public static bool IsOnePiece(int kind) => kind is OtherPlayer or Link;

    public static bool ShowsSet(int kind) => kind is OtherPlayer or ShopOffer or Pack or Link;
}

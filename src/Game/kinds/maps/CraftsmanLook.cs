namespace EmberWilds;

/// <summary>What the skins of the craftsman's bench do: the <c>effect_type</c> of their records.</summary>
public static class CraftsmanLook
{
    public const int MoreEquipment = 1;

    public const int MoreWeapons = 2;

    public const int MoreOfBoth = 3;

    /// <summary>Does the same as <see cref="MoreOfBoth"/>, and brings a letter with a gift each season.</summary>
    public const int MoreOfBothAndSeasonGift = 4;

    public const int BetterSeasonGift = 5;
}

namespace EmberWilds;

/// <summary>What the looks of the craftsman's bench do: the <c>effect_type</c> of a <see cref="SkinGroup.Craftsman"/>. The first four raise the chance that what he searches or beats drops weapons or equipment.</summary>
public static class CraftsmanLook
{
    /// <summary>What he searches or beats drops gear more often.</summary>
    public const int MoreEquipment = 1;

    /// <summary>What he searches or beats drops weapons more often.</summary>
    public const int MoreWeapons = 2;

    /// <summary>What he searches or beats drops more gear and weapons.</summary>
    public const int MoreOfBoth = 3;

    /// <summary>A letter with a gift comes with each season, too.</summary>
    public const int MoreOfBothAndSeasonGift = 4;

    /// <summary>The letter of each season holds more.</summary>
    public const int BetterSeasonGift = 5;
}

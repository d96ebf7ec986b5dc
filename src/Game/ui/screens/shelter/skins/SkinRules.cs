using System.Globalization;

namespace EmberWilds;

/// <summary>The rules for the skins of the shelter's facilities: which form of a skin comes next, and what it costs.</summary>
public static class SkinRules
{
    /// <summary>Values of <see cref="SkinItemObj.OwnedStage"/>, and of <see cref="StageTowardsUltimate"/>.</summary>
    public const int NoStage = 0,
        Owned = 1,
        Ultimate = SkinItemObj.OwnedInSuperForm;

    private const int TicketsForUltimate = 3;

    /// <summary>
    /// Returns how far the skin is towards its ultimate form; <see cref="NoStage"/> for a skin that has none.
    /// </summary>
    public static int StageTowardsUltimate(SkinItemObj skin) =>
        skin.superBaseList == null ? NoStage : skin.OwnedStage;

    /// <summary>Returns the form of the skin that the player can get next; null when he has them all.</summary>
    public static GDESkinRootData? NextStep(SkinItemObj skin) =>
        // stage 0: the player doesn't own the skin yet
        skin.OwnedStage == NoStage
            ? skin.Record
        : StageTowardsUltimate(skin) == Owned ? skin.superBaseList![0]
        : null;

    /// <summary>
    /// Returns the price of a form in gold, which is the second part of the record's text. Below 1 the form can't be
    /// bought, only made.
    /// </summary>
    public static int Price(GDESkinRootData step) =>
        int.Parse(step.price_str.Split('#')[1], CultureInfo.InvariantCulture);

    public static Materials MaterialsFor(GDESkinRootData step) =>
        Materials.Of([step.key_1, step.key_2, step.key_3, step.key_4, step.key_5, step.key_6], step.need_str);

    public static int TicketsFor(SkinItemObj skin) =>
        StageTowardsUltimate(skin) == Owned ? TicketsForUltimate : 1;

    /// <summary>Returns the ticket that takes the place of all materials.</summary>
    [ItemKey]
    public static string? TicketOf([CheckedWith("1..8")] int rarity) =>
        rarity switch
        {
            Rarity.Green => ItemKey.GreenSkinTicket,
            Rarity.Purple => ItemKey.PurpleSkinTicket,
            Rarity.Gold => ItemKey.GoldSkinTicket,
            Rarity.Orange => ItemKey.OrangeSkinTicket,
            _ => null,
        };
}

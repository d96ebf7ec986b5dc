using System.Globalization;

namespace EmberWilds;

/// <summary>
/// The rules for the steps of a look: how far the look has come, and what its next step costs.
/// </summary>
public static class SkinRules
{
    /// <summary>Values of <see cref="SkinItemObj.OwnedStage"/>, and of <see cref="StageTowardsUltimate"/>.</summary>
    public const int NoStage = 0,
        Owned = 1,
        Ultimate = SkinItemObj.OwnedInSuperForm;

    private const int TicketsForUltimate = 3;

    /// <summary>Returns how far the look is towards its ultimate stage; <see cref="NoStage"/> for a look that has none.</summary>
    public static int StageTowardsUltimate(SkinItemObj skin) =>
        skin.superBaseList == null ? NoStage : skin.OwnedStage;

    /// <summary>Returns the record with the price and materials of the look's next step; null when there is nothing left to get.</summary>
    public static GDESkinRootData? NextStep(SkinItemObj skin) =>
        // stage 0: the player doesn't own the look yet
        skin.OwnedStage == NoStage
            ? skin.Record
        : StageTowardsUltimate(skin) == Owned ? skin.superBaseList![0]
        : null;

    /// <summary>Returns the price of a step in gold, which is the second part of the record's text. Below 1 the step can't be bought, only made.</summary>
    public static int Price(GDESkinRootData step) =>
        int.Parse(step.price_str.Split('#')[1], CultureInfo.InvariantCulture);

    public static Materials MaterialsFor(GDESkinRootData step) =>
        Materials.Of([step.key_1, step.key_2, step.key_3, step.key_4, step.key_5, step.key_6], step.need_str);

    /// <summary>Returns how many tickets make the look's next step without materials.</summary>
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

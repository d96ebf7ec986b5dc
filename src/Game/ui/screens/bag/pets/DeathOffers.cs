namespace EmberWilds;

public enum DeathOffer
{
    Nothing,
    PetPack,

    /// <summary>The pack with a sword for six yuan.</summary>
    FirstCharge,

    PowerGuide,
}

/// <summary>Chooses what is offered to a player who has died.</summary>
public static class DeathOffers
{
    /// <summary>Returns the offers from which one is drawn by chance.</summary>
    public static DeathOffer[] For(bool hasFirstCharge, bool hasPetPack, int map)
    {
        bool isAtHome = map is MapId.Shelter or MapId.Camp or MapId.MineEntrance or MapId.LumberCamp;
        DeathOffer[] packs = (hasFirstCharge, hasPetPack) switch
        {
            (true, true) => [],
            (true, false) => [DeathOffer.PetPack],
            (false, true) => [DeathOffer.FirstCharge],
            (false, false) => [DeathOffer.PetPack, DeathOffer.FirstCharge],
        };
        return [.. packs, isAtHome ? DeathOffer.PowerGuide : packs.LastOrDefault()];
    }
}

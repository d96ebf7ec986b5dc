namespace EmberWilds;

public enum SetLamp
{
    Dark,

    /// <summary>The lamp of a piece that counts for the set together with the shown piece.</summary>
    Lit,

    /// <summary>The lamp of a worn piece whose set the shown piece would join.</summary>
    Blinks,
}

/// <summary>The five lamps that show which pieces of an equipment set the player has on.</summary>
public static class SetLamps
{
    /// <param name="isPieceWorn">Whether the shown piece is worn itself. Then the other pieces are lit instead of blinking.</param>
    public static SetLamp[] Of(CollectObj piece, IEnumerable<CollectObj?> worn, bool isPieceWorn)
    {
        var lamps = new SetLamp[EquipType.Armour - EquipType.Clothes + 1];
        foreach (var other in worn)
            if (other != null && other.CountsForSet() && other.GearSet == piece.GearSet)
                lamps[SlotOf(other)] = isPieceWorn ? SetLamp.Lit : SetLamp.Blinks;
        lamps[SlotOf(piece)] = SetLamp.Lit;
        return lamps;
    }

    /// <inheritdoc cref="Of(CollectObj, IEnumerable{CollectObj?}, bool)"/>
    public static SetLamp[] Of(CollectObj piece, IEnumerable<EquipObj?> worn, bool isPieceWorn) =>
        Of(piece, worn.Select(slot => slot?.Item), isPieceWorn);

    private static int SlotOf(CollectObj piece) => piece.Record.subType - EquipType.Clothes;
}

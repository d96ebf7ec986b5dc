namespace EmberWilds;

public enum SetLamp
{
    Dark,

    /// <summary>The lamp of the shown piece, and of each piece of its set that is worn together with it.</summary>
    Lit,

    /// <summary>The lamp of a worn piece of the set while the shown piece itself isn't worn.</summary>
    Blinks,
}

/// <summary>The five lamps of an equipment set, one for each piece.</summary>
public static class SetLamps
{
    public static SetLamp[] Of(CollectObj piece, IEnumerable<CollectObj?> worn, bool isPieceWorn)
    {
        var lamps = new SetLamp[EquipType.Armour - EquipType.Clothes + 1];
        foreach (var other in worn)
            if (other != null && other.CountsForSet() && other.GearSet == piece.GearSet)
                lamps[SlotOf(other)] = isPieceWorn ? SetLamp.Lit : SetLamp.Blinks;
        lamps[SlotOf(piece)] = SetLamp.Lit;
        return lamps;
    }

    public static SetLamp[] Of(CollectObj piece, IEnumerable<EquipObj?> worn, bool isPieceWorn) =>
        Of(piece, worn.Select(slot => slot?.Item), isPieceWorn);

    private static int SlotOf(CollectObj piece) => piece.Record.subType - EquipType.Clothes;
}

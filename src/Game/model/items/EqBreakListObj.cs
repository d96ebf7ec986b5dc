namespace EmberWilds;

/// <summary>The break records of the gear positions: one for all weapons, then one for each equipment slot.</summary>
public partial class EqBreakListObj(string saved)
{
    /// <summary>The place of clothes; the other pieces follow in the order of their slots.</summary>
    public const int OfClothes = 1;

    private const int OfWeapons = 0,
        TypeBeforeFirstSlot = 10,
        Places = 6;

    /// <summary>First that of all weapons, then one for each slot of gear.</summary>
    public List<EqBreakObj> eqBreakArr =
    [
        .. BreakRecord.Read(saved, Places).Select(r => new EqBreakObj(r.Level, r.Experience)),
    ];

    public EqBreakObj Weapons => eqBreakArr[OfWeapons];

    /// <summary>The record of the item's position. <paramref name="othersBreaks"/>: the records of the other player whose weapon it is.</summary>
    public EqBreakObj? getEqBreakByItem(CollectObj item, EqBreakListObj? othersBreaks = null)
    {
        if (item.Record.type != ItemKind.Weapon)
            return Record(this, item.EquipRecord!.type - TypeBeforeFirstSlot);
        if (othersBreaks != null)
            return Record(othersBreaks, OfWeapons);
        return item.IsWorn ? Record(this, OfWeapons) : null;
    }

    /// <summary>Null for what has no such position.</summary>
    private static EqBreakObj? Record(EqBreakListObj list, int position) =>
        list.eqBreakArr.ElementAtOrDefault(position);
}

namespace EmberWilds;

/// <summary>How far the slots for gear have grown: one record for all weapons, then one for each equipment slot.</summary>
public partial class EqBreakListObj(string saved)
{
    /// <summary>The index of the record for clothes.</summary>
    public const int OfClothes = 1;

    private const int OfWeapons = 0,
        TypeBeforeFirstSlot = 10,
        Places = 6;

    public List<EqBreakObj> eqBreakArr =
    [
        .. BreakRecord.Read(saved, Places).Select(r => new EqBreakObj(r.Level, r.Experience)),
    ];

    public EqBreakObj Weapons => eqBreakArr[OfWeapons];

    /// <summary><paramref name="othersBreaks"/> are the records of another player, if the weapon is his.</summary>
    public EqBreakObj? getEqBreakByItem(CollectObj item, EqBreakListObj? othersBreaks = null)
    {
        if (item.Record.type != ItemKind.Weapon)
            return Record(this, item.EquipRecord!.type - TypeBeforeFirstSlot);
        if (othersBreaks != null)
            return Record(othersBreaks, OfWeapons);
        return item.IsWorn ? Record(this, OfWeapons) : null;
    }

    private static EqBreakObj? Record(EqBreakListObj list, int position) =>
        list.eqBreakArr.ElementAtOrDefault(position);
}

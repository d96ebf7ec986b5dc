namespace EmberWilds;

public static partial class SaveUtil
{
    // Points that the two supply groups have gathered, four slots each
    private const string SupplyKey = "supply_progress";
    private const int SlotsOfGroup = 4;

    /// <summary>Adds points to a slot that takes <paramref name="mostPoints"/> at most, and tells how many went in.</summary>
    public static int saveSupplyProgress(int groupType, int slotOfGroup, int point, int mostPoints)
    {
        if (Load(SupplyKey).Length == 0)
            return 0;
        int[] points = SupplyPoints();
        int slot = SupplyPlace(groupType, slotOfGroup);
        int added = Math.Min(point, mostPoints - points[slot]);
        if (added <= 0)
            return 0;
        points[slot] += added;
        Save(SupplyKey, Row(points));
        return added;
    }

    public static int AddSupplyPoints(int groupType, int slotOfGroup, int point, int mostPoints) =>
        saveSupplyProgress(groupType, slotOfGroup, point, mostPoints);

    public static void clearSupplyGroupPro() => Save(SupplyKey, Zeros(2 * SlotsOfGroup));

    /// <param name="groupType">A <see cref="SupplyGroup"/>; any other number asks for both.</param>
    public static int[] getSupplyGroupPro(int groupType)
    {
        BeginSupplies();
        int[] points = SupplyPoints();
        return groupType switch
        {
            SupplyGroup.FoodAndAmmunition => points[..SlotsOfGroup],
            SupplyGroup.MedicineAndMaterials => points[SlotsOfGroup..],
            _ => points,
        };
    }

    public static int SupplyIn(int supplyGroup, int slot)
    {
        BeginSupplies();
        return new SavedRecord("supplies", Load(SupplyKey)).Amount(SupplyPlace(supplyGroup, slot));
    }

    /// <summary>Makes the record of the supplies if there is none.</summary>
    private static void BeginSupplies()
    {
        if (Load(SupplyKey).Length == 0)
            clearSupplyGroupPro();
    }

    private static int SupplyPlace(int group, int slot) =>
        group == SupplyGroup.MedicineAndMaterials ? slot + SlotsOfGroup : slot;

    private static int[] SupplyPoints()
    {
        var saved = new SavedRecord("supplies", Load(SupplyKey));
        return [.. Enumerable.Range(0, 2 * SlotsOfGroup).Select(slot => saved.Amount(slot))];
    }
}

namespace EmberWilds;

/// <summary>Finds the accessories of one kind in worn gear.</summary>
public static class WornStones
{
    public static void Collect(CollectObj? item, int stoneType, List<GDEStoneRootData> found)
    {
        if (item?.FirstStone?.StoneRecord is { } first && first.type == stoneType)
            found.Add(first);
        if (item?.SecondStone?.StoneRecord is { } second && second.type == stoneType)
            found.Add(second);
    }

    /// <summary>Every hit calls this, so it makes no list.</summary>
    public static float Sum(CollectObj? item, int stoneType) =>
        ValueOf(item?.FirstStone, stoneType) + ValueOf(item?.SecondStone, stoneType);

    private static float ValueOf(CollectObj? stone, int stoneType) =>
        stone?.StoneRecord is { } row && row.type == stoneType ? row.value1_float : 0;
}

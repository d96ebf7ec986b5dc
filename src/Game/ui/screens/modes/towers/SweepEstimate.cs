namespace EmberWilds;

/// <summary>Estimates what a sweep of the abyss might bring.</summary>
public static class SweepEstimate
{
    /// <summary>Deeper floors add only elite monsters to the estimate.</summary>
    private const int FullFloors = SweptRun.FullAbyssFloors;

    /// <summary>Returns what a sweep might bring.</summary>
    /// <param name="floor">The floor to fight next.</param>
    public static List<CollectObj> OfAbyss(int floor)
    {
        var chapter = GdeRootUtil.Needed<GDEChapterRootData>("deep_hole_1000_one");
        var drops = GdeRootUtil.Needed<GDECurAreaSetRootData>("deep_hole_1000_area_set");
        int[] met =
        [
            .. SweptRun
                .Abyss(chapter, nextFloor: Math.Min(floor, FullFloors + 1), nextFloorOnNormal: floor)
                .Encounters,
        ];
        List<CollectObj> found = [];
        foreach (int encounter in met)
        {
            foreach (var item in SweepEvent.Of(encounter, SweepKind.Abyss, chapter, drops).Roll())
                Add(found, item);
        }
        return found;
    }

    private static void Add(List<CollectObj> found, CollectObj item)
    {
        if (item.Record.type is ItemKind.Weapon or ItemKind.Equipment)
            return;
        if (found.Find(other => other.Key == item.Key) is { } same)
            same.count += item.count;
        else
            found.Insert(item.Record.type == ItemKind.Box ? 0 : found.Count, item);
    }
}

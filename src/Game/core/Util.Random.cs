namespace EmberWilds;

public static partial class Util
{
    public static float rndFloat(float from, float to) => World.Current.Chance.Range(from, to);

    public static int rndInt(int from, int below) => World.Current.Chance.Range(from, below);

    /// <summary>Returns the index of a random item; -1 when the list holds none.</summary>
    public static int getRndItemInList(IReadOnlyList<CollectObj?> list) => RandomFilled(list);

    /// <summary>Returns the index of a random mech; -1 when the list holds none.</summary>
    public static int getRndJiJiaInList(IReadOnlyList<JiJiaObj?> list) => RandomFilled(list);

    private static int RandomFilled<T>(IReadOnlyList<T?> list)
        where T : class
    {
        int[] filled = [.. Enumerable.Range(0, list.Count).Where(i => list[i] != null)];
        return filled.Length == 0 ? -1 : World.Current.Chance.Pick(filled);
    }
}

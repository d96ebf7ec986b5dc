namespace EmberWilds;

/// <summary>The button that fills all slots of a level-up or merge.</summary>
public static class FillKey
{
    private const string Fills = "一键放入",
        HasFilled = "已放好";

    /// <summary>Makes the button look disabled while it would put nothing new into the slots.</summary>
    /// <remarks>Call this when the window opens.</remarks>
    /// <param name="obstacle">Returns null when something may be put in.</param>
    public static void RefusesUnlessItFills(
        this SceneObject key,
        Func<IEnumerable<CollectObj?>> pick,
        Func<IEnumerable<CollectObj?>> laid,
        string nothing,
        Func<string?>? obstacle = null
    )
    {
        List<(string, int)> picked = [];
        int? seenSaves = null;
        key.RefusesWhile(() =>
        {
            string? refusal = obstacle?.Invoke() ?? Refusal(Picked(), Contents(laid()), nothing);
            key.Get<Button>().Text = LangUtil.getStr(refusal ?? Fills);
            return refusal != null;
        });

        // The result is kept, because the button checks several times a second whether it refuses
        List<(string, int)> Picked()
        {
            if (seenSaves != SaveUtil.BagSaves)
                (picked, seenSaves) = (Contents(pick()), SaveUtil.BagSaves);
            return picked;
        }
    }

    private static string? Refusal(List<(string, int)> picked, List<(string, int)> laid, string nothing) =>
        picked.Count == 0 ? nothing
        : picked.SequenceEqual(laid) ? HasFilled
        : null;

    private static List<(string Key, int Count)> Contents(IEnumerable<CollectObj?> things) =>
        [.. things.OfType<CollectObj>().Select(thing => (thing.Key, thing.count)).Order()];
}

namespace EmberWilds;

/// <summary>The button that fills all slots of a level-up or merge.</summary>
public static class FillKey
{
    private const string Fills = "一键放入",
        HasFilled = "已放好";

    /// <summary>
    /// Keeps the button off, and says why, while there is nothing to put into the slots, or while they already hold
    /// what the button would put in.
    /// </summary>
    /// <remarks>
    /// Call it when the window opens. The bag is looked through then, and again whenever it has changed.
    /// </remarks>
    /// <param name="pick">Returns what a tap would put in.</param>
    /// <param name="laid">Returns what lies in the slots; an empty one may be null.</param>
    /// <param name="nothing">The text for when there is nothing to put in.</param>
    /// <param name="obstacle">Returns why nothing may be put in; null when something may.</param>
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

        // The result is kept, because the rule is asked many times a second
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

namespace EmberWilds;

/// <summary>The key that fills all slots of a level-up or merge.</summary>
public static class FillKey
{
    private const string Fills = "一键放入",
        HasFilled = "已放好";

    /// <summary>The key is off, and says why, while there is nothing to put in or the same lies there already.</summary>
    /// <remarks>For a window that opens: the bag is looked through now, and whenever it has changed.</remarks>
    /// <param name="pick">What a tap would put in.</param>
    /// <param name="laid">What lies in the slots; a free one may be null.</param>
    /// <param name="nothing">Says that there is nothing.</param>
    /// <param name="obstacle">Says why nothing may go in, if that is so.</param>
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

        // The rule is asked many times a second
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

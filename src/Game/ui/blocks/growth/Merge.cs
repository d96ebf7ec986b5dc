/*
 * Holds the rules for merging several items of one rarity into a better one. Judge decides whether
 * the pieces suffice, and Refusal turns its verdict into text for the player. Spread and Uses must
 * agree on which slots a red merge occupies. Once a merge is done, Grant puts the result into the
 * bag, while Log and OfferSaleIfPink react to the rarity made. MergeResult draws the outcome,
 * either known or still uncertain.
 */
namespace EmberWilds;

public enum MergeVerdict
{
    Ready,
    TooFew,

    /// <summary>
    /// Reported only once there are enough pieces, since Judge tests the count first.
    /// </summary>
    Mixed,
}

public static class Merge
{
    private const string Mixed = "材料品质必须相同";

    /// <summary>How many cores, gems or accessories a merge takes: five, but only three red ones.</summary>
    public static int PiecesNeeded(int rarity) => rarity == Rarity.Red ? 3 : Feed.Slots;

    /// <summary>Whether a merge of this rarity uses the slot.</summary>
    public static bool Uses(int slot, int rarity) => rarity != Rarity.Red || slot is > 0 and < Feed.Slots - 1;

    /// <summary>
    /// The first rarity sets the number needed unless need is given. Two orange and one red are too
    /// few, while four orange and one red are mixed. An empty list is too few.
    /// </summary>
    public static MergeVerdict Judge(IReadOnlyList<int> rarities, int? need = null) =>
        rarities.Count == 0 || rarities.Count < (need ?? PiecesNeeded(rarities[0])) ? MergeVerdict.TooFew
        : rarities.Any(rarity => rarity != rarities[0]) ? MergeVerdict.Mixed
        : MergeVerdict.Ready;

    /// <summary>
    /// Counts list entries, not the sizes of stacks.
    /// </summary>
    public static MergeVerdict JudgePieces(List<CollectObj> pieces) =>
        Judge([.. pieces.Select(p => p.Record.rarity)]);

    /// <summary>
    /// Null when the merge can go ahead. Two red pieces ask for 3 - 2 = 1 more red one; without
    /// pieces the text asks for a full set of any one quality.
    /// </summary>
    public static string? Refusal(List<CollectObj> pieces, string measure, string noun) =>
        (JudgePieces(pieces), pieces) switch
        {
            (MergeVerdict.Ready, _) => null,
            (MergeVerdict.Mixed, _) => Mixed,
            (_, [{ Record.rarity: var rarity }, ..]) =>
                $"再放{PiecesNeeded(rarity) - pieces.Count}{measure}{Util.ColourName(rarity)}{noun}",
            _ => $"再放{Feed.Slots}{measure}同品质的{noun}",
        };

    /// <summary>Returns one entry for each slot.</summary>
    public static List<CollectObj?> Spread(IReadOnlyList<CollectObj> pieces)
    {
        // Red pieces start one slot further right, in the slots that Uses allows. The range then
        // begins at -1, where ElementAtOrDefault gives null: three red pieces become null, a, b,
        // c, null.
        int first = pieces is [{ Record.rarity: Rarity.Red }, ..] ? 1 : 0;
        return [.. Enumerable.Range(-first, Feed.Slots).Select(pieces.ElementAtOrDefault)];
    }

    /// <summary>
    /// Comparing with the first piece is enough as long as each piece was checked this way when it
    /// was added.
    /// </summary>
    public static string? Mismatch(List<CollectObj> chosen, CollectObj thing) =>
        chosen.Count == 0 || chosen[0].Record.rarity == thing.Record.rarity ? null : Mixed;

    public static bool Admits(List<CollectObj> chosen, CollectObj thing)
    {
        string? mismatch = Mismatch(chosen, thing);
        if (mismatch != null)
            Announce.Toast(mismatch);
        return mismatch == null;
    }

    /// <summary>
    /// Relies on rarities being consecutive numbers and on both grades sharing the same pb_key.
    /// </summary>
    public static string NextKey(CollectObj thing) =>
        GradedKey.Of(thing.Record.pb_key, thing.Record.rarity + 1);

    /// <summary>
    /// Takes a fraction: 0.5 stands for 50 percent.
    /// </summary>
    public static string Percent(float share) => ClacUtil.Rounded(share * 100, decimals: 2) + "%";

    public static void OfferSaleIfPink(int madeRarity, int saleKind)
    {
        // The account is asked only after a pink result, because && stops at the first false.
        if (madeRarity == Rarity.Pink && Registry.Account.OfferSale(saleKind))
            Announce.To(() => Registry.Hud?.ShowSpecialOffer());
    }

    public static void Log(int madeRarity, string spent, string made)
    {
        // Results of other rarities give null and are not logged.
        string? line = madeRarity switch
        {
            Rarity.Orange => $"消耗金_{spent}_得到橙_{made}",
            Rarity.Red => $"消耗橙_{spent}_得到红_{made}",
            Rarity.Pink => $"消耗红_{spent}_得到超级红_{made}",
            _ => null,
        };
        if (line != null)
            MyHttpUtil.updateLog(LogKind.Notable, line);
    }

    /// <summary>
    /// Each name gets a leading underscore: A and B become "_A_B".
    /// </summary>
    public static string Names(IEnumerable<CollectObj> pieces) =>
        string.Concat(pieces.Select(p => "_" + p.ShownName));

    /// <summary>
    /// False for an empty sequence, which has no kind at all.
    /// </summary>
    public static bool AreOneKind(IEnumerable<CollectObj> materials) =>
        materials.DistinctBy(material => material.Record.subType).Count() == 1;

    public static void Grant(CollectObj result, string sourceInServerLog = PlayerItemListObj.NotInServerLog)
    {
        Registry.Player.Bag.Gain(result, sourceInServerLog);
        // Only results of red rarity or above are announced to everyone.
        if (result.Record.rarity >= Rarity.Red)
            MyHttpUtil.TellEveryone(result, NoticeKind.ItemGained, whatHappened: "合成了");
    }
}

public readonly record struct MergeResult(Image Frame, Image Icon, SceneObject QuestionMark, Label Name)
{
    /// <summary>
    /// May stay null for windows without this effect; ShowUnknown then skips it.
    /// </summary>
    public UI_Loop_Anim? Shine { get; init; }

    public void Clear() => ShowUnknown(Rarity.White, name: "");

    public void ShowUnknown(int rarity, string name)
    {
        Frame.Art = ItemPictures.BagFrame(rarity);
        Icon.Object.Active = false;
        QuestionMark.Active = true;
        ItemSlot.Write(Name, name, rarity);
        if (Shine != null)
            ItemSlot.Shine(Shine, rarity);
    }

    public void Show(CollectObj result)
    {
        // Sets frame, name and shine, but also hides the icon and shows the question mark. The
        // next two lines undo that, so they have to follow.
        ShowUnknown(result.Record.rarity, result.ShownName);
        ItemSlot.Show(Frame, Icon, result);
        QuestionMark.Active = false;
    }
}

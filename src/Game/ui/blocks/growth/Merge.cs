namespace EmberWilds;

public enum MergeVerdict
{
    Ready,
    TooFew,
    Mixed,
}

/// <summary>The rules of making one thing of the next rarity from several of one.</summary>
public static class Merge
{
    /// <summary>Of cores, crystals and accessories: five, but only three red ones.</summary>
    public static int Need(int rarity) => rarity == Rarity.Red ? 3 : Feed.Slots;

    /// <summary>Whether a slot takes part: red things use the middle three.</summary>
    public static bool Uses(int slot, int rarity) => rarity != Rarity.Red || slot is > 0 and < Feed.Slots - 1;

    /// <param name="rarities">One entry for each piece.</param>
    /// <param name="need">How many it takes, where that isn't <see cref="Need"/>.</param>
    public static MergeVerdict Judge(IReadOnlyList<int> rarities, int? need = null) =>
        rarities.Count == 0 || rarities.Count < (need ?? Need(rarities[0])) ? MergeVerdict.TooFew
        : rarities.Any(rarity => rarity != rarities[0]) ? MergeVerdict.Mixed
        : MergeVerdict.Ready;

    /// <summary>Materials of one kind are sure to give that kind.</summary>
    public static bool AreOneKind(IEnumerable<CollectObj> materials) =>
        materials.DistinctBy(material => material.baseData.subType).Count() == 1;

    /// <summary>Puts the result into the bag, and tells all players of a red or better one.</summary>
    public static void Grant(CollectObj result, string source)
    {
        const int ItemNotice = 2;
        MyGameGolbal.playerObj!.itemListObj.pickItem(result, true, true, false, source);
        if (result.baseData.rarity >= Rarity.Red)
            MyHttpUtil.submitVornNotice(result, ItemNotice, "合成了");
    }
}

/// <summary>The big slot that shows what a merge gives, as the part LevelUp has it.</summary>
public readonly record struct MergeResult(Image Frame, Image Icon, SceneObject QuestionMark, Label Name)
{
    public UI_Loop_Anim? Shine { get; init; }

    /// <summary>Nothing is put in yet.</summary>
    public void Clear() => ShowUnknown(Rarity.White, "");

    /// <summary>Only its rarity is sure.</summary>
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
        ShowUnknown(result.baseData.rarity, result.ShownName);
        ItemSlot.Show(Frame, Icon, result.baseData);
        QuestionMark.Active = false;
    }
}

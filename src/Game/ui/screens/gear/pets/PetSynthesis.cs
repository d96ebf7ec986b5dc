namespace EmberWilds;

/// <summary>
/// The rules by which three pets of one rarity become one of the next. A pink pet counts as a red one.
/// </summary>
public static class PetSynthesis
{
    public const int Need = 3;

    public static int RarityUpToRed(CollectObj pet) => Math.Min(pet.Record.rarity, Rarity.Red);

    public static MergeVerdict Judge(IEnumerable<CollectObj> pets) =>
        Merge.Judge([.. pets.Select(RarityUpToRed)], Need);

    public static string? Refusal(List<CollectObj> pets) =>
        Judge(pets) switch
        {
            MergeVerdict.Ready => null,
            MergeVerdict.TooFew => $"再放{Need - pets.Count}只同品质的宠物",
            _ => "三只的品质要相同",
        };

    /// <summary>Makes the pet that comes out of a merge.</summary>
    public static CollectObj Offspring(IReadOnlyList<CollectObj> pets)
    {
        var parent = pets[Util.rndInt(0, pets.Count)];
        return new CollectObj(GradedKey.Of(parent.Record.pb_key, RarityUpToRed(parent) + 1), 1);
    }

    /// <summary>Returns the affixes and skills that a new pet of this rarity is sure to have.</summary>
    public static (int Advanced, int Legendary, int Skills) Endowment(int rarity) =>
        rarity switch
        {
            < Rarity.Blue => (0, 0, 0),
            Rarity.Blue => (1, 0, 0),
            Rarity.Purple => (2, 0, 0),
            Rarity.Gold => (2, 0, 1),
            Rarity.Orange => (2, 1, 1),
            Rarity.Red => (2, 2, 2),
            _ => (3, 2, 3),
        };

    public static IEnumerable<string> Promises(int rarity)
    {
        var (advanced, legendary, skills) = Endowment(rarity);
        yield return LangUtil.getStr("[6CFF58]获得1个[-]{0}[6CFF58]宠物[-]", ItemSlot.RarityName(rarity));
        yield return LangUtil.getStr("[52CDFF]拥有{0}个高级属性[-]", $"{advanced}");
        if (legendary > 0)
            yield return LangUtil.getStr("[FF5422]拥有{0}个传奇属性[-]", $"{legendary}");
        if (skills > 0)
            yield return LangUtil.getStr("[C626FF]拥有{0}个宠物技能[-]", $"{skills}");
    }

    /// <summary>Returns the line for the server's log; null unless the merge makes a red or a pink pet.</summary>
    public static string? LogLine(IReadOnlyList<CollectObj> pets, CollectObj offspring)
    {
        string names = string.Concat(pets.Select(pet => "_" + pet.Record.name));
        return offspring.Record.rarity switch
        {
            Rarity.Red => $"消耗橙{names}_得到红{offspring.Record.name}",
            Rarity.Pink => $"消耗红{names}_得到粉{offspring.Record.name}",
            _ => null,
        };
    }
}

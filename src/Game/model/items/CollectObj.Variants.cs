namespace EmberWilds;

public partial class CollectObj
{
    /// <summary>Orange gear below full quality counts as gold gear.</summary>
    private int RarityOfAffixes => IsImperfectOrange ? Rarity.Gold : Record.rarity;

    public void genRockEpic()
    {
        for (int i = 0; i < GemAffixVariants.Length; i++)
        {
            do GemAffixVariants[i] = Util.rndInt(1, VariantsOfAffix + 1);
            while (i == 3 && IsUselessForWeapon(GemAffixVariants[i]));
        }
    }

    /// <summary>Whether a weapon can't use this variant of the fourth gem affix, since it is for another way of fighting.</summary>
    private bool IsUselessForWeapon(int id)
    {
        const int ForGuns = 2,
            ForBlades = 3,
            blade = 1;
        return (Record.type, Record.subType) switch
        {
            (ItemKind.Weapon, blade) => id == ForGuns,
            (ItemKind.Weapon, > blade) => id == ForBlades,
            _ => false,
        };
    }

    public void genStoneEpic()
    {
        for (int i = 0; i < StoneAffixVariants.Length; i++)
            StoneAffixVariants[i] = Util.rndInt(1, VariantsOfAffix + 1);
    }

    /// <summary>Draws the effects that breakthroughs will give to a core.</summary>
    public void genCoreBreakEpic()
    {
        for (int i = 0; i < CoreAffixKinds.Length; i++)
        {
            int last = i is 0 or 2 ? CoreKind.SprintTime : CoreKind.Defence;
            CoreAffixKinds[i] = Util.rndInt(CoreKind.First, last + 1);
        }
    }
}

namespace EmberWilds;

// Which variants of affixes gems, accessories and cores wake
public partial class CollectObj
{
    /// <summary>Orange gear below full quality rolls like gold gear.</summary>
    private int RarityOfAffixes => IsImperfectOrange ? Rarity.Gold : Record.rarity;

    /// <summary>Rolls which variant of each gem affix the piece will have, once its gems wake them.</summary>
    public void genRockEpic()
    {
        for (int i = 0; i < GemAffixVariants.Length; i++)
        {
            do GemAffixVariants[i] = Util.rndInt(1, VariantsOfAffix + 1);
            while (i == 3 && IsUselessForWeapon(GemAffixVariants[i]));
        }
    }

    /// <summary>The fourth gem affix speaks of a way of fighting; a weapon gets none of another's.</summary>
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

    /// <summary>Which variant of its affix each later star will bring.</summary>
    public void genStoneEpic()
    {
        for (int i = 0; i < StoneAffixVariants.Length; i++)
            StoneAffixVariants[i] = Util.rndInt(1, VariantsOfAffix + 1);
    }

    /// <summary>The first and third may say something of skills, the others only make stronger.</summary>
    public void genCoreBreakEpic()
    {
        for (int i = 0; i < CoreAffixKinds.Length; i++)
        {
            int last = i is 0 or 2 ? CoreKind.SprintTime : CoreKind.Defence;
            CoreAffixKinds[i] = Util.rndInt(CoreKind.First, last + 1);
        }
    }
}

namespace EmberWilds;

/// <summary>How attack, defence or health of an item grows, and which records raise it.</summary>
public sealed class StatGrowth
{
    private static readonly StatGrowth[] All =
    [
        new()
        {
            RarityFactors = Consts.AttackByRarity,
            PetPerLevel = Consts.pet_rarity_atk_lv_up_grow,
            MechPerLevel = Consts.ji_jia_atk_lv_up_grow,
            WingPerLevel = Consts.wing_atk_lv_up_grow,
            AffixType = AffixKind.OwnAttack,
            StoneType = StoneKind.Attack,
            GemType = GemKind.Attack,
            AddOnType = MechKind.OwnAttack,
        },
        new()
        {
            RarityFactors = Consts.DefenceByRarity,
            PetPerLevel = Consts.pet_rarity_def_lv_up_grow,
            MechPerLevel = Consts.ji_jia_def_lv_up_grow,
            WingPerLevel = Consts.wing_def_lv_up_grow,
            AffixType = AffixKind.OwnDefence,
            StoneType = StoneKind.Defence,
            GemType = GemKind.Defence,
            AddOnType = MechKind.OwnDefence,
        },
        new()
        {
            RarityFactors = Consts.HealthByRarity,
            PetPerLevel = Consts.pet_rarity_hp_lv_up_grow,
            MechPerLevel = Consts.ji_jia_hp_lv_up_grow,
            WingPerLevel = Consts.wing_hp_lv_up_grow,
            AffixType = AffixKind.OwnHealth,
            StoneType = StoneKind.Health,
            GemType = GemKind.Health,
            AddOnType = MechKind.OwnHealth,
        },
    ];

    public required float[] RarityFactors { get; init; }
    public required float PetPerLevel { get; init; }
    public required float MechPerLevel { get; init; }
    public required float WingPerLevel { get; init; }

    /// <summary>An <see cref="AffixKind"/>.</summary>
    public required int AffixType { get; init; }

    /// <summary>A <see cref="StoneKind"/>.</summary>
    public required int StoneType { get; init; }

    /// <summary>A <see cref="GemKind"/>.</summary>
    public required int GemType { get; init; }

    /// <summary>A <see cref="MechKind"/>.</summary>
    public required int AddOnType { get; init; }

    /// <summary>Returns the stat that an accessory raises; 0 if it raises none of the three.</summary>
    public static int RaisedBy(int stoneKind) =>
        1 + Array.FindIndex(All, growth => growth.StoneType == stoneKind);

    /// <summary><paramref name="stat"/> is attack, defence or health.</summary>
    public static StatGrowth Of(int stat) => All[stat - 1];

    public int OfPet(int level, int rarity) => RoundUp(PetPerLevel * level * RarityFactors[rarity - 1]);

    public int OfMech(int level, int rarity) => RoundUp(MechPerLevel * level * RarityFactors[rarity - 1]);

    /// <summary>Returns what a wing adds to a stat.</summary>
    public int OfWing(int level, int rarity, bool isItsStat) =>
        RoundUp(
            isItsStat
                ? WingPerLevel * level * RarityFactors[rarity - 1]
                : WingPerLevel * level * 0.2f * RarityFactors[rarity - 1]
        );

    /// <summary>Rounds up to a whole number.</summary>
    public static int RoundUp(float value)
    {
        float above = MathF.Ceiling(value);
        return above is >= int.MinValue and < int.MaxValue ? (int)above : int.MinValue;
    }
}

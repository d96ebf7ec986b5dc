using System.Globalization;

namespace EmberWilds;

// Attack, defence, health and rates of the item
public partial class CollectObj
{
    /// <summary>The quality of an orange or red piece that has all of its full values.</summary>
    public const float PerfectQuality = 0;

    /// <summary>The <see cref="OrangeQuality"/> of a piece that is rolled only when the player is told of it.</summary>
    private const float NotRolled = -1;

    /// <summary>The <see cref="OrangeQuality"/> of a piece that has all of its full values, before the player is told of it.</summary>
    private const float PerfectUnidentified = -2;

    /// <summary>What a raised piece gets of the difference to the next rarity.</summary>
    private const float ShareOfRaise = 0.85f;

    /// <summary>An orange piece that has less than its full values.</summary>
    private bool IsImperfectOrange =>
        OrangeQuality is not (PerfectQuality or PerfectUnidentified) && !float.IsNaN(OrangeQuality);

    /// <summary>Computes all values of the player's own item anew.</summary>
    public void Recompute() => updateEquipAllClac(isOtherPlayers: false);

    /// <summary>Computes all values anew.</summary>
    /// <param name="isOtherPlayers">Another player's item: the level of the pet and the break records are given.</param>
    public void updateEquipAllClac(
        bool isOtherPlayers = false,
        int givenPetLevel = 0,
        EqBreakObj? gearBreak = null,
        PetBreakObj? petBreak = null
    )
    {
        // The last three are for scripts: the game leaves them at 0
        (Attack, Defence, Health, otherAtk, otherDef, otherHp) = (0, 0, 0, 0, 0, 0);
        (CriticalRate, CriticalDamageRate, HitRate, DodgeRate) = (0, 0, 0, 0);
        updateRockEpic();
        if (EquipRecord is not { } row)
            return;

        int? petLevel =
            isOtherPlayers ? givenPetLevel
            : IsWorn ? Registry.Player?.Pets?.getPetLvByItem(this)
            : null;
        float breakRate = isOtherPlayers
            ? equipOtherPUpValIntByBreakAll(gearBreak, petBreak)
            : equipPUpValIntByBreakAll();
        if (row.atk != 0)
            UpdateStat(StatKind.Attack, row.atk, petLevel, breakRate, out BareAttack, out Attack);
        if (row.def != 0)
            UpdateStat(StatKind.Defence, row.def, petLevel, breakRate, out BareDefence, out Defence);
        if (row.hp != 0)
            UpdateStat(StatKind.Health, row.hp, petLevel, breakRate, out BareHealth, out Health);
        UpdateRate(StatKind.Critical, row.crticalRate_float, ref BareCriticalRate, ref CriticalRate);
        UpdateRate(
            StatKind.CriticalDamage,
            row.crticalDamageRate_float,
            ref BareCriticalDamageRate,
            ref CriticalDamageRate
        );
        UpdateRate(StatKind.Hit, row.mingzhongRate_float, ref BareHitRate, ref HitRate);
        UpdateRate(StatKind.Dodge, row.shanbiRate_float, ref BareDodgeRate, ref DodgeRate);
    }

    private void UpdateStat(
        int stat,
        int rowValue,
        int? petLevel,
        float breakRate,
        out int first,
        out int final
    )
    {
        var growth = StatGrowth.Of(stat);
        first =
            Record.type == ItemKind.Pet && petLevel is { } level
                ? rowValue + growth.OfPet(level, Record.rarity)
            : IsImperfectOrange ? getBadOragneTrueIntByType(stat, OrangeQuality)
            : RedQuality != PerfectQuality ? getBadOragneTrueIntByType(stat, RedQuality)
            : rowValue;
        final = first;
        if (Record.type != ItemKind.Pet)
        {
            if (MechPartLevel >= 1)
                final += growth.OfMech(MechPartLevel, Record.rarity);
            else if (wing_level >= 1)
                final += growth.OfWing(wing_level, Record.rarity, isItsStat: Record.subType == stat);
        }
        final = equipPUpValInt(final, stat, breakRate);
    }

    private void UpdateRate(int stat, float rowRate, ref float first, ref float final)
    {
        if (rowRate == 0)
            return;
        first =
            IsImperfectOrange ? getBadOragneTrueFloatByType(stat, OrangeQuality)
            : RedQuality != PerfectQuality ? getBadOragneTrueFloatByType(stat, RedQuality)
            : rowRate;
        final = equipPUpValFloat(first);
    }

    public int getBadOragneTrueIntByType(int stat, float quality) =>
        stat is StatKind.Attack or StatKind.Defence or StatKind.Health
            ? StatGrowth.RoundUp(WhenIdentified(quality) * RowValue(stat))
            : 0;

    public float getBadOragneTrueFloatByType(int stat, float quality)
    {
        float factor = (Record.rarity, Record.type) switch
        {
            (Rarity.Orange, ItemKind.Weapon) => OrangeRateFactor(
                Consts.WeaponRatesByRarity,
                WhenIdentified(quality)
            ),
            (Rarity.Orange, ItemKind.Equipment) => OrangeRateFactor(
                Consts.EquipmentRatesByRarity,
                WhenIdentified(quality)
            ),
            (Rarity.Red, _) => quality,
            _ => 1,
        };
        return factor * RowRate(stat);
    }

    /// <summary>The share that a quality below 0 turns into.</summary>
    private static float WhenIdentified(float quality) =>
        quality == PerfectUnidentified ? 0 : MathF.Abs(quality);

    /// <summary>From the rates of purple gear up to a little above those of gold gear.</summary>
    private static float OrangeRateFactor(float[] byRarity, float quality) =>
        byRarity[Rarity.Purple - 1]
        + quality
            * (
                byRarity[Rarity.Gold - 1]
                - byRarity[Rarity.Purple - 1]
                + (byRarity[Rarity.Orange - 1] - byRarity[Rarity.Gold - 1]) * 0.1f
            );

    /// <summary>Whether the piece has attack, defence or health of its own. Only then does a bonus on it count.</summary>
    public bool HasStat(int stat) => EquipRecord != null && RowValue(stat) != 0;

    private int RowValue(int stat) =>
        stat switch
        {
            StatKind.Attack => EquipRecord!.atk,
            StatKind.Defence => EquipRecord!.def,
            _ => EquipRecord!.hp,
        };

    private float RowRate(int stat) =>
        stat switch
        {
            StatKind.Critical => EquipRecord!.crticalRate_float,
            StatKind.CriticalDamage => EquipRecord!.crticalDamageRate_float,
            StatKind.Hit => EquipRecord!.mingzhongRate_float,
            StatKind.Dodge => EquipRecord!.shanbiRate_float,
            _ => 0,
        };

    /// <summary>A value with everything on the item that raises it.</summary>
    public int equipPUpValInt(int value, int stat, float breakRate)
    {
        float rate =
            AffixRate(Affix1, stat)
            + AffixRate(Affix2, stat)
            + AffixRate(Affix3, stat)
            + StoneRate(FirstStone, stat)
            + StoneRate(SecondStone, stat);
        for (int socket = 0; socket < Gems.Length; socket++)
            rate += GemRate(socket, stat);
        rate =
            rate
            + AddOnRate(AddOn1, stat)
            + AddOnRate(AddOn2, stat)
            + AddOnRate(AddOn3, stat)
            + FittedMechRate(stat);
        if (Record.type == ItemKind.Pet && Record.valueType1 == stat)
            rate += Record.value1;
        return value
            + StatGrowth.RoundUp(
                (rate + EntryOfStep(Consts.const_pet_star_up_rate_arr, PetStars) + breakRate) * value
            );
    }

    /// <param name="type">Changes nothing.</param>
    public float equipPUpValFloat(float value, int type = 0) => value;

    private static float AffixRate(GDEEquipEpicRootData? affix, int stat) =>
        affix?.type == StatGrowth.Of(stat).AffixType ? affix.value1_float : 0;

    private static float StoneRate(CollectObj? stone, int stat) =>
        stone?.StoneRecord is { } row && row.type == StatGrowth.Of(stat).StoneType
            ? row.value1_float * (EntryOfStep(Consts.const_stone_break_rate_arr, stone.StarsOfAccessory) + 1)
            : 0;

    private float GemRate(int socket, int stat)
    {
        if (Gems[socket] is not { } gem || gem.Record.subType != StatGrowth.Of(stat).GemType)
            return 0;
        float raised = 0;
        foreach (var affix in ActiveGemAffixes)
        {
            // 1 acts on the first socket, 2 on the first two, 3 on all
            if (
                affix.type is GemAffix.FirstSocket or GemAffix.TwoSockets or GemAffix.AllSockets
                && socket < affix.type
            )
                raised += affix.value1;
        }
        return gem.Record.value1 * (1 + raised);
    }

    private static float AddOnRate(GDEJiJiaRootData? addOn, int stat) =>
        addOn?.type == StatGrowth.Of(stat).AddOnType ? addOn.value1_float : 0;

    private float FittedMechRate(int stat)
    {
        if (Record.type != ItemKind.MechPart || !IsInMech || Registry.Player?.Mech is not { } mech)
            return 0;
        return Math.Max(
            0,
            stat switch
            {
                StatKind.Attack => mech.PartsAttackBonus,
                StatKind.Defence => mech.PartsDefenceBonus,
                _ => mech.PartsHealthBonus,
            }
        );
    }

    /// <summary>An entry of a table by step; a damaged step counts as the nearest.</summary>
    private static float EntryOfStep(float[] table, int step) => table[Math.Clamp(step, 0, table.Length - 1)];

    /// <summary>What the level of the break record gives: the given one, or that of the slot in which the player wears the item.</summary>
    public float equipPUpValIntByBreak(EqBreakObj? gearBreak, PetBreakObj? petBreak) =>
        Record.type switch
        {
            ItemKind.Weapon or ItemKind.Equipment => SumOfSteps(
                Consts.const_eq_break_up_rate_arr,
                (gearBreak ?? OwnGearBreak)?.curLevel ?? 0
            ),
            ItemKind.Pet => SumOfSteps(
                Consts.const_pet_break_up_rate_arr,
                (petBreak ?? OwnPetBreak)?.curLevel ?? 0
            ),
            _ => 0,
        };

    private static float SumOfSteps(float[] table, int level)
    {
        float sum = 0;
        for (int i = 1; i <= Math.Min(level, table.Length - 1); i++)
            sum += table[i];
        return sum;
    }

    private EqBreakObj? OwnGearBreak =>
        IsWorn && IsWornByPlayer ? Registry.Player?.GearBreaks?.getEqBreakByItem(this) : null;

    private PetBreakObj? OwnPetBreak => IsWorn ? Registry.Player?.Pets?.getPetBreakByItem(this) : null;

    /// <summary>Level and sub-levels of the slot in which the player wears the item; breaks don't count in the survival mode.</summary>
    public float equipPUpValIntByBreakAll() =>
        Registry.IsInSurvival
            ? 0
            : Record.type switch
            {
                ItemKind.Weapon or ItemKind.Equipment => equipOtherPUpValIntByBreakAll(
                    OwnGearBreak,
                    petBreak: null
                ),
                ItemKind.Pet => equipOtherPUpValIntByBreakAll(gearBreak: null, OwnPetBreak),
                _ => 0,
            };

    public float equipOtherPUpValIntByBreakAll(EqBreakObj? gearBreak, PetBreakObj? petBreak) =>
        Record.type switch
        {
            ItemKind.Weapon or ItemKind.Equipment when gearBreak != null =>
                Consts.const_eq_break_sub_level_up_rate * gearBreak.SubLevelsInAll
                    + equipPUpValIntByBreak(gearBreak, petBreak: null),
            ItemKind.Pet when petBreak != null => Consts.const_pet_break_sub_level_up_rate
                * petBreak.SubLevelsInAll
                + equipPUpValIntByBreak(gearBreak: null, petBreak),
            _ => 0,
        };

    /// <summary>What one rarity more would add to attack, defence or health.</summary>
    /// <param name="share">How much of that gain is wanted; 1 = all of it.</param>
    public int getBasePTrueIntByType(float share, int stat)
    {
        if (stat is not (StatKind.Attack or StatKind.Defence or StatKind.Health))
            return 0;
        return StatGrowth.RoundUp(
            StatGrowth.RoundUp(GainOfOneRarity(StatGrowth.Of(stat).RarityFactors, RowValue(stat))) * share
        );
    }

    /// <summary>What one rarity more would add to a rate of a weapon or a piece of equipment.</summary>
    public float getBasePTrueFloatByType(float share, int stat) =>
        Record.type switch
        {
            ItemKind.Weapon => GainOfOneRarity(Consts.WeaponRatesByRarity, RowRate(stat)) * share,
            ItemKind.Equipment => GainOfOneRarity(Consts.EquipmentRatesByRarity, RowRate(stat)) * share,
            _ => 0,
        };

    private float GainOfOneRarity(float[] byRarity, float value)
    {
        int rarity = Record.rarity;
        if (rarity >= byRarity.Length)
            return 0;
        return (byRarity[rarity] - byRarity[rarity - 1]) * ShareOfRaise * (value / byRarity[rarity - 1]);
    }

    /// <summary>A value as it stands now, written for the player.</summary>
    public string getBasePTrueByType(int stat) =>
        stat switch
        {
            StatKind.Attack => Attack.ToString(CultureInfo.InvariantCulture),
            StatKind.Defence => Defence.ToString(CultureInfo.InvariantCulture),
            StatKind.Health => Health.ToString(CultureInfo.InvariantCulture),
            StatKind.Critical => ClacUtil.valToRateTxtF(CriticalRate, decimals: 2),
            StatKind.CriticalDamage => ClacUtil.valToRateTxtF(CriticalDamageRate, decimals: 2),
            StatKind.Hit => ClacUtil.valToRateTxtF(HitRate, decimals: 3),
            StatKind.Dodge => ClacUtil.valToRateTxtF(DodgeRate, decimals: 3),
            _ => "",
        };
}

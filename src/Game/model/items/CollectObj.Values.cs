/*
 * Computes what an item gives its wearer: attack, defence, health and four rates.
 * updateEquipAllClac clears the old values, takes the base numbers from EquipRecord and sends them
 * through UpdateStat or UpdateRate, which store a bare and a final value. Quality lowers the base
 * and levels add to it, and equipPUpValInt then applies the bonus rates in one go. After a change
 * to anything that counts here, such as a gem, Recompute must run before the values are read.
 */
namespace EmberWilds;

public partial class CollectObj
{
    /// <summary>The quality of an orange or red piece that has its full values.</summary>
    public const float PerfectQuality = 0;

    /// <summary>The <see cref="OrangeQuality"/> of a piece whose quality is rolled only when the player asks for it.</summary>
    private const float NotRolled = -1;

    /// <summary>The <see cref="OrangeQuality"/> of a piece that has its full values, before the player knows it.</summary>
    private const float PerfectUnidentified = -2;

    private const float ShareOfRaise = 0.85f;

    /// <summary>
    /// A quality of 0 or -2 stands for full values, so both give false. An identified 0.3, a hidden
    /// -0.3 and the unrolled -1 give true. NaN needs its own check because it differs from both
    /// constants and would otherwise count as imperfect.
    /// </summary>
    private bool IsImperfectOrange =>
        OrangeQuality is not (PerfectQuality or PerfectUnidentified) && !float.IsNaN(OrangeQuality);

    public void Recompute() => updateEquipAllClac(isOtherPlayers: false);

    /// <param name="isOtherPlayers">Whether the item belongs to another player. Then the caller passes the level of the pet and the growth of the slots.</param>
    public void updateEquipAllClac(
        bool isOtherPlayers = false,
        int givenPetLevel = 0,
        EqBreakObj? gearBreak = null,
        PetBreakObj? petBreak = null
    )
    {
        (Attack, Defence, Health, otherAtk, otherDef, otherHp) = (0, 0, 0, 0, 0, 0);
        (CriticalRate, CriticalDamageRate, HitRate, DodgeRate) = (0, 0, 0, 0);
        // This comes before the return below, so it also runs for items without an EquipRecord,
        // whose values then stay 0.
        updateRockEpic();
        if (EquipRecord is not { } row)
            return;

        // Null means that no pet level counts: the item is the player's own and isn't worn, or
        // there is no player yet. UpdateStat then leaves out the growth of the pet.
        int? petLevel =
            isOtherPlayers ? givenPetLevel
            : IsWorn ? Registry.Player?.Pets?.getPetLvByItem(this)
            : null;
        float breakRate = isOtherPlayers
            ? equipOtherPUpValIntByBreakAll(gearBreak, petBreak)
            : equipPUpValIntByBreakAll();
        // A stat that the row lacks is skipped. Its final value stays at the 0 set above, so
        // neither levels nor bonuses can give a piece a stat it doesn't have.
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
        // The first case that fits decides. A pet with a known level gets its growth added here,
        // so it is part of the bare value; the quality cases replace the row's number instead of
        // adding to it.
        first =
            Record.type == ItemKind.Pet && petLevel is { } level
                ? rowValue + growth.OfPet(level, Record.rarity)
            : IsImperfectOrange ? getBadOragneTrueIntByType(stat, OrangeQuality)
            : RedQuality != PerfectQuality ? getBadOragneTrueIntByType(stat, RedQuality)
            : rowValue;
        final = first;
        if (Record.type != ItemKind.Pet)
        {
            // This growth goes into the final value only. A row value of 100 with a growth of 20
            // and rates of 0.25 in all gives a bare 100 and a final 120 + 30 = 150.
            if (MechPartLevel >= 1)
                final += growth.OfMech(MechPartLevel, Record.rarity);
            else if (wing_level >= 1)
                final += growth.OfWing(wing_level, Record.rarity, isItsStat: Record.subType == stat);
        }
        final = equipPUpValInt(final, stat, breakRate);
    }

    /// <summary>
    /// Rates know neither levels nor growth: the base is the row's rate or the one lowered by
    /// quality. A row rate of 0 leaves both targets as they are.
    /// </summary>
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

    /// <summary>A bonus on a stat counts only if the piece itself gives that stat.</summary>
    public bool HasStat(int stat) => EquipRecord != null && RowValue(stat) != 0;

    /// <summary>
    /// EquipRecord must not be null, which HasStat checks first. Any stat besides attack and
    /// defence is read as health, so this isn't for the rates.
    /// </summary>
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

    public int equipPUpValInt(int value, int stat, float breakRate)
    {
        // All rates are added up before they are applied once, so they don't build on each other:
        // 0.1 and 0.2 on a value of 100 give 30 more, not 32.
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
        // A pet's own bonus counts only for the stat that its record names in valueType1.
        if (Record.type == ItemKind.Pet && Record.valueType1 == stat)
            rate += Record.value1;
        // Only the bonus is rounded, not the sum, so the given value itself comes through
        // unchanged.
        return value
            + StatGrowth.RoundUp(
                (rate + EntryOfStep(Consts.const_pet_star_up_rate_arr, PetStars) + breakRate) * value
            );
    }

    /// <summary>
    /// Rates get no bonus here: the value comes back as it is and type has no effect, so the bare
    /// and final rates that UpdateRate stores are equal.
    /// </summary>
    public float equipPUpValFloat(float value, int type = 0) => value;
}

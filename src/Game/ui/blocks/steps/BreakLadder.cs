namespace EmberWilds;

/// <summary>
/// What an item's advances and breakthroughs cost and bring. Advances fill the item's tier, and a breakthrough then
/// opens the next tier.
/// </summary>
public sealed record BreakLadder(string Noun, [ItemKey] string AdvanceKey, [ItemKey] string BreakKey)
{
    public const int LastLevel = 20;
    private const int ExperienceOfSubLevel = 10,
        LastLevelWithHalo = 12,
        ShownValues = 2,
        AdvancesForDot = 3;

    public static readonly BreakLadder Gear = new("装备", ItemKey.GearAdvance, ItemKey.GearBreak)
    {
        LevelShares = Consts.const_eq_break_up_rate_arr,
        SubLevelShare = Consts.const_eq_break_sub_level_up_rate,
        Quests = (EventQuestKind.AdvanceGear, EventQuestKind.BreakGear),
        Between = " ",
    };

    public static readonly BreakLadder Pets = new("宠物", ItemKey.PetAdvance, ItemKey.PetBreak)
    {
        LevelShares = Consts.const_pet_break_up_rate_arr,
        SubLevelShare = Consts.const_pet_break_sub_level_up_rate,
        Quests = (EventQuestKind.AdvancePet, EventQuestKind.BreakPet),
    };

    public required float[] LevelShares { get; init; }
    public required float SubLevelShare { get; init; }

    /// <summary>The <see cref="EventQuestKind"/>s that count advances and breakthroughs.</summary>
    public required (int Advance, int Break) Quests { get; init; }

    public string Between { get; init; } = "";

    /// <summary>The rarity of the halo that the breakthrough from this level brings; null for none.</summary>
    public static int? HaloAfter(int level) =>
        level % 2 == 0 && level <= LastLevelWithHalo ? level / 2 + Rarity.Green : null;

    public Need Cost(BreakRecord record) =>
        record switch
        {
            { NeedsBreak: true } => new(BreakKey, record.maxExp / ExperienceOfSubLevel),
            _ => new(AdvanceKey, CostOfAdvance(record.maxExp)),
        };

    /// <summary>How many pieces of material an advance costs, which is also the experience that it gives.</summary>
    public static int CostOfAdvance(int stepExp, int costOfLongest = 40) =>
        stepExp switch
        {
            <= 200 => 10,
            <= 340 => 20,
            _ => costOfLongest,
        };

    public bool IsWorthADot(BreakRecord record) =>
        !record.isMaxLevel
        && Cost(record) is var cost
        && Purse.Held(cost.Key) >= cost.Amount * (record.NeedsBreak ? 1 : AdvancesForDot);

    public bool CanPay(BreakRecord record) => new Materials([Cost(record)]).AreHeld;

    public void TellLack(BreakRecord record) =>
        Announce.Toast(Noun + (record.NeedsBreak ? "突破材料不足" : "进阶材料不足"));

    /// <summary>Pays for the next advance or breakthrough and makes it. Checks only whether the player can pay.</summary>
    public void Climb(BreakRecord record)
    {
        var cost = Cost(record);
        bool breaks = record.NeedsBreak;
        if (!new Materials([cost]).Take())
            return;
        if (breaks)
            record.breakNow();
        else
            record.getExp(cost.Amount);
        EventQuests.Count(breaks ? Quests.Break : Quests.Advance);
        Announce.Toast(breaks ? "突破成功！" : "进阶成功！");
        Audio_Util.Play("ui_talent_level_up");
    }

    public List<ValueChange> ChangesByNextAdvance(CollectObj item, BreakRecord record)
    {
        float now = SubLevelShare * record.SubLevelsInAll,
            then = SubLevelShare * (record.SubLevelsInAll + Cost(record).Amount / ExperienceOfSubLevel);
        return [.. Values(item).Select(value => value.Growth(now, then))];
    }

    public IEnumerable<string> GainsOfAdvances(CollectObj item, BreakRecord record) =>
        Values(item).Select(value => value.Word + value.Bonus(SubLevelShare * record.SubLevelsInAll));

    public string Gains(CollectObj item, int level)
    {
        return Gain("防御", item.BareDefence)
            + Gain(Between + "生命", item.BareHealth)
            + Gain(Between + "攻击", item.BareAttack);

        string Gain(string word, int amount) =>
            amount > 0 ? word + new BaseValue(word, amount).Bonus(LevelShares[level]) : "";
    }

    private static IEnumerable<BaseValue> Values(CollectObj item) => BaseValue.Of(item).Take(ShownValues);
}

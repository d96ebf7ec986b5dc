namespace EmberWilds;

// What the collections give
public abstract partial class GrownStats
{
    /// <summary>A row is a set once this many entries at its front are lit.</summary>
    private const int WholeSet = 5;

    // Tools and kits

    public void updateBodyToolEffect()
    {
        foreach (var tool in Owner.BodyTools.Fitted)
        {
            if (tool == null)
                continue;
            AddAffixes(tool);
            if (tool.body_tool_step > 0)
                AddBodyToolBreak(tool.BodyToolRecord?.type ?? 0, tool.body_tool_step, tool.Record.rarity);
            AddFlat(tool.Attack, tool.Defence, tool.Health);
        }
    }

    /// <summary>A break raises another stat than the levels do.</summary>
    private void AddBodyToolBreak(int tool, int step, int rarity)
    {
        if (tool is BodyToolKind.Turret or BodyToolKind.Trap)
            AddFlat(StatKind.Defence, ClacUtil.getBodyToolDefByBreak(step, rarity));
        else if (tool == BodyToolKind.FloorFire)
            AddFlat(StatKind.Attack, ClacUtil.getBodyToolAtkByBreak(step, rarity));
        else
            AddFlat(StatKind.Health, ClacUtil.getBodyToolHpByBreak(step, rarity));
    }

    public void updateKitEffect()
    {
        if (Owner.curLevel < Consts.KitsOpenAt)
            return;
        foreach (var kit in Owner.Kits.Fitted)
        {
            if (kit == null)
                continue;
            AddAffixes(kit);
            if (kit.kit_step > 0)
                AddKitBreak(kit.KitRecord?.type ?? 0, kit.kit_step, kit.Record.rarity);
            AddFlat(kit.Attack, kit.Defence, kit.Health);
        }
    }

    private void AddKitBreak(int kit, int step, int rarity)
    {
        if (kit == KitKind.Giant)
            AddFlat(StatKind.Health, ClacUtil.getKitHpByBreak(step, rarity));
        if (kit == KitKind.Defence)
            AddFlat(StatKind.Attack, ClacUtil.getKitAtkByBreak(step, rarity));
        if (kit == KitKind.Lightning)
            AddFlat(StatKind.Defence, ClacUtil.getKitDefByBreak(step, rarity));
    }

    /// <summary>Tools and kits have no third affix.</summary>
    private void AddAffixes(CollectObj item)
    {
        addEpicEffect(item.Affix1);
        addEpicEffect(item.Affix2);
        addEpicEffect(item.SuperAffix1);
        addEpicEffect(item.SuperAffix2);
    }

    // Collections

    public void updatePowerUpEffect()
    {
        var guide = Owner.GrowthGuide;
        updateTab(guide.tab_1_list);
        updateTab(guide.tab_2_list);
        updateTab(guide.tab_3_list);
        updateTab(guide.tab_4_list);
        updateTab(guide.tab_5_list);
        updateTab(guide.tab_6_list);
        updateTab(guide.tab_7_list);

        void updateTab(List<PowerUpObj> entries)
        {
            foreach (var entry in entries)
                updateOnePowerUp(entry);
        }
    }

    public void AddGrowthGuide() => updatePowerUpEffect();

    public void updateOnePowerUp(PowerUpObj powerUpObj) =>
        AddFlat(powerUpObj.curEfftetType, powerUpObj.Effect);

    public void updateCoreEffect()
    {
        AddCores(Owner.Cores);
        InstantSearchChance += Owner.Cores.skill_auto_search_up_rate;
    }

    /// <summary>What is lit in the collection book.</summary>
    public void updateHonorEffect()
    {
        var book = Owner.CollectionBook;
        foreach (var (row, states) in book.PetRows)
            updateHourOneEffect(states, row);
        foreach (var (row, states) in book.StoneRows)
            updateHourOneEffect(states, row);
        foreach (var (row, states) in book.CoreRows)
            updateHourOneEffect(states, row);
    }

    /// <summary>Every lit entry counts as often as its place in the row; a row of stars once more. A whole set adds three times the value.</summary>
    public void updateHourOneEffect(List<int> statusList, GDEItemRootData baseData)
    {
        int extra = baseData.rarity == HonorBook.StarRowRarity ? 1 : 0,
            times = 0,
            litAtFront = 0;
        for (int i = 0; i < statusList.Count; i++)
        {
            if (statusList[i] != HonorBook.Lit)
                continue;
            times += i + 1 + extra;
            if (i < WholeSet)
                litAtFront++;
        }
        if (litAtFront == WholeSet)
            times += 3;
        AddFlat(baseData.valueType2, (int)baseData.value2 * times);
    }

    public void updateTalentEffect()
    {
        AddTalents(Owner.Talents.FirstColumn);
        AddTalents(Owner.Talents.SecondColumn);
        AddTalents(Owner.Talents.ThirdColumn);
    }

    private void AddTalents(Dictionary<string, List<TalentObj>> column)
    {
        foreach (var row in column.Values)
        {
            foreach (var talent in row)
                addOneTalentEffect(talent);
        }
    }

    public void addOneTalentEffect(TalentObj talentObj)
    {
        if (talentObj.curLevel >= 1)
            AddLearnedRate(talentObj.Record.type, talentObj.Record.value1_float * talentObj.curLevel);
    }

    public virtual void updateScienceEffect()
    {
        foreach (var column in Owner.Research.Columns.Values)
        {
            foreach (var entry in column)
                addOneScienceEffect(entry);
        }
    }

    public void addOneScienceEffect(ScienceObj scienceObj)
    {
        if (scienceObj.curLevel >= 1)
            AddLearnedRate(scienceObj.Record.type, scienceObj.Record.value1 * scienceObj.curLevel);
    }

    public void updateGuildSkillEffect()
    {
        foreach (var column in Owner.GuildSkills.Columns.Values)
        {
            foreach (var skill in column)
                addOneGuildSkillEffect(skill);
        }
    }

    public void addOneGuildSkillEffect(GuildSkillObj skillObj)
    {
        float value = skillObj.Record.value1 * skillObj.curLevel;
        if (skillObj.Record.type == ScienceKind.Healing)
            curHealUpRate += value;
        else if (skillObj.Record.type == ScienceKind.AgainstLittleBosses)
            curUpToLittleBossDamageRate += value;
        else
            AddLearnedRate(skillObj.Record.type, value);
    }

    public void updateTitleEffect()
    {
        foreach (var title in Owner.Titles.allTitleList)
        {
            if (title.IsWorn == 1)
                AddRate(title.Record.effect_type, title.Record.effect_value);
        }
    }

    /// <summary>What his ranks give.</summary>
    public void updatePlayerStepEffect()
    {
        var steps = Owner.OwnRank;
        int reached = Math.Min(steps.Number, steps.allPlayerStepList.Count);
        for (int i = 0; i < reached; i++)
            AddFlat(steps.allPlayerStepList[i].effect_type, (int)steps.allPlayerStepList[i].effect_value);
    }

    /// <summary>From the first follower's break health, from the second's attack, from both defence.</summary>
    public void updateFFightBreakBaseEffect()
    {
        var breaks = Owner.FollowerBreaks.curFFBreakObjList;
        if (Registry.AssignedFollower is { } first && breaks[0].curLevel > 0)
        {
            AddFlat(
                StatKind.Health,
                Inherited(Consts.const_f_fight_break_up_rate_1, first.LastingHealth, breaks[0].curLevel)
            );
            AddFlat(
                StatKind.Defence,
                Inherited(Consts.const_f_fight_break_up_rate_2, first.LastingDefence, breaks[0].curLevel)
            );
        }
        if (Registry.AssignedSecondFollower is { } second && breaks[1].curLevel > 0)
        {
            AddFlat(
                StatKind.Attack,
                Inherited(Consts.const_f_fight_break_up_rate_1, second.LastingAttack, breaks[1].curLevel)
            );
            AddFlat(
                StatKind.Defence,
                Inherited(Consts.const_f_fight_break_up_rate_2, second.LastingDefence, breaks[1].curLevel)
            );
        }
    }

    private static int Inherited(float rate, float of, int level) => (int)MathF.Ceiling(rate * of * level);

    /// <summary>For raising all parts of the mech.</summary>
    private void AddMechEnhancement()
    {
        var mech = Owner.Mech;
        AddFlat(mech.LevelsAttack, mech.LevelsDefence, mech.LevelsHealth);
    }
}

/*
 * Builds a follower's values from his level record, gear, talents, cores and slot growth.
 * updateAllCur starts from reset, because each later step adds to running totals. A changed power
 * rating is passed on to the player, whose own stats inherit from the follower's lasting values.
 */
namespace EmberWilds;

public partial class FollowerFightObj
{
    /// <summary>Buffs and gear sets are added last, since the power rating doesn't count them.</summary>
    public override void updateAllCur()
    {
        reset();
        updateEquipEffect();
        updateTalentEffect();
        updateCoreEffect();
        (initAtk, initDef, initHp) = (curAtk, curDef, maxHp);
        AddBreak();
        LastingAttack = curAtk + RoundUp.Share(AttackShareAdded, curAtk);
        LastingDefence = curDef + RoundUp.Share(DefenceShareAdded, curDef);
        // The added health is cut to a whole number: a share of 0.05 of 1010 is 50.5 and adds 50.
        LastingHealth = maxHp + (long)(HealthShareAdded * maxHp);

        updateBuffEffect();
        updateEqGroupBuff();
        ApplyPercentages();
        // A health of 0 counts as full here, so a fallen follower is revived unless the caller
        // puts the 0 back, as Recount does.
        if (curHp > maxHp || curHp == 0)
            curHp = maxHp;

        long power = clacPower();
        if (power == basePower)
            return;
        basePower = power;
        Registry.Player?.clacPowerNow();
        // The player inherits attack, defence or health only from a slot with a level above 0, so
        // otherwise his stats needn't be computed again.
        if (SlotBreaks.curLevel > 0)
            Registry.Player?.ComputeStats();
    }

    /// <summary>Computes the follower's values anew without reviving him.</summary>
    public void Recount()
    {
        long health = curHp;
        ComputeStats();
        if (health == 0)
            curHp = 0;
    }

    public void reset() => Reset(Record.hp, Record.atk, Record.crtical);

    public void updateTalentEffect()
    {
        var talents = Talents;
        // Only rows with a choice are read, since PickOf indexes the list of choices.
        for (int row = 0; row < talents.curGetTalentList.Count; row++)
            addOneTalentEffect(talents.PickOf(row));
        curGetExpUpRate += talents.upMyExpRate;
    }

    /// <summary>Adds a talent for attack, health or defence. Talents of other kinds are ignored here.</summary>
    public void addOneTalentEffect(TalentObj talentObj)
    {
        var talent = talentObj.Record;
        if (talent.type is TalentKind.Attack or TalentKind.Health or TalentKind.Defence)
            AddLearnedRate(talent.type, talent.value1_float);
    }

    /// <summary>Both followers share the cores.</summary>
    public void updateCoreEffect()
    {
        if (Registry.Account?.FollowerCores is { } cores)
            AddCores(cores);
    }

    private void AddBreak()
    {
        float rate = Consts.const_f_fight_break_sub_level_up_rate * SlotBreaks.SubLevelsInAll;
        AttackShareAdded += rate;
        DefenceShareAdded += rate;
        HealthShareAdded += rate;
    }

    public void updateEqGroupBuff() => AddEquipmentSets(Gear);

    public long clacPower() => PowerService.Rate(LastingHealth, LastingAttack, LastingDefence);
}

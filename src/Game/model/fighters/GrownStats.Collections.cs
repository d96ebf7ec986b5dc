/*
 * Turns the player's growth guide, cores, collection book, titles, rank steps, follower slots and
 * mech into bonuses. The methods read their source through Owner and add to running totals with
 * AddFlat, AddRate or AddCores. AddCollections calls them in a fixed order, except for the growth
 * guide, which has its own entry point. Running one twice without clearing the totals counts its
 * bonus twice.
 */
namespace EmberWilds;

public abstract partial class GrownStats
{
    /// <summary>A row gives an extra bonus if its first five entries are lit.</summary>
    private const int WholeSet = 5;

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

    /// <summary>
    /// Does the same as updatePowerUpEffect, so a recount must call only one of the two.
    /// </summary>
    public void AddGrowthGuide() => updatePowerUpEffect();

    public void updateOnePowerUp(PowerUpObj powerUpObj) =>
        AddFlat(powerUpObj.curEfftetType, powerUpObj.Effect);

    public void updateCoreEffect()
    {
        AddCores(Owner.Cores);
        // AddCores also serves followers, whose own updateCoreEffect adds no search chance, so the
        // player's is added here.
        InstantSearchChance += Owner.Cores.skill_auto_search_up_rate;
    }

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

    /// <summary>Adds the bonus of one row of the collection book.</summary>
    public void updateHourOneEffect(List<int> statusList, GDEItemRootData baseData)
    {
        int extra = baseData.rarity == HonorBook.StarRowRarity ? 1 : 0,
            times = 0,
            litAtFront = 0;
        for (int i = 0; i < statusList.Count; i++)
        {
            if (statusList[i] != HonorBook.Lit)
                continue;
            // A lit entry counts by its place, so later ones are worth more. With the first five
            // lit, a plain row gets 1+2+3+4+5 = 15 and a star row 2+3+4+5+6 = 20; the whole set
            // then adds 3, for 18 or 23. A sixth lit entry adds its own 6 or 7 but can't stand in
            // for one of the first five.
            times += i + 1 + extra;
            if (i < WholeSet)
                litAtFront++;
        }
        if (litAtFront == WholeSet)
            times += 3;
        // The cast applies to value2 before the product: 2.5 at 18 times gives 36, not 45.
        AddFlat(baseData.valueType2, (int)baseData.value2 * times);
    }

    public void updateTitleEffect()
    {
        foreach (var title in Owner.Titles.allTitleList)
        {
            if (title.IsWorn == 1)
                AddRate(title.Record.effect_type, title.Record.effect_value);
        }
    }

    public void updatePlayerStepEffect()
    {
        var steps = Owner.OwnRank;
        // The rank number may exceed the list, in which case each listed step counts once.
        int reached = Math.Min(steps.Number, steps.allPlayerStepList.Count);
        for (int i = 0; i < reached; i++)
            AddFlat(steps.allPlayerStepList[i].effect_type, (int)steps.allPlayerStepList[i].effect_value);
    }

    public void updateFFightBreakBaseEffect()
    {
        // Index 0 is the first follower's slot, which gives health and defence; index 1 is the
        // second's, which gives attack and defence. A slot without a follower or with level 0
        // gives nothing.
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

    /// <summary>
    /// Rounds up, so any positive product gives at least 1: a rate of 0.01, 1234 health and level 3
    /// make 37.02, which becomes 38.
    /// </summary>
    private static int Inherited(float rate, float of, int level) => (int)MathF.Ceiling(rate * of * level);

    private void AddMechEnhancement()
    {
        var mech = Owner.Mech;
        AddFlat(mech.LevelsAttack, mech.LevelsDefence, mech.LevelsHealth);
    }
}

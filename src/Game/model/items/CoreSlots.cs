namespace EmberWilds;

/// <summary>Sixteen slots for cores, and what the fitted cores add up to.</summary>
public abstract partial class CoreSlots
{
    public const int Count = 16;
    private const int SameKindAtMost = 2;
    private const int Groups = 18;

    public CollectObj?[] coreArr = new CollectObj?[Count];

    public ref CollectObj?[] Fitted => ref coreArr;

    /// <param name="clearsFittedMarks">Whether to mark all cores in the bag as not fitted before loading.</param>
    protected CoreSlots(string[] savedKeys, bool clearsFittedMarks)
    {
        var bag = Registry.Player.Bag.Items;
        if (clearsFittedMarks)
            bag.ForEach(i => i.IsCoreFitted = false);
        for (int i = 0; i < Fitted.Length; i++)
        {
            Fitted[i] = SlotText.Find(bag, ItemKind.Core, savedKeys, i);
            if (Fitted[i] is { } core)
                core.IsCoreFitted = true;
        }
        updateCoreP();
    }

    protected abstract string SaveKey { get; }
    protected abstract void RefreshOwners();

    public void updateCoreP()
    {
        Clear();
        foreach (var core in Fitted)
        {
            if (core == null)
                continue;
            updateOneCoreEffect(core.CoreRecord, core.StarsOfCore);
            updateOneCoreEffect(core.AbsorbedCore1);
            updateOneCoreEffect(core.AbsorbedCore2);
            updateOneCoreEffect(core.AbsorbedCore3);
            updateOneCoreEffect(core.AbsorbedCore4);
            foreach (var affix in core.CoreAffixes)
                updateOneCoreEffect(affix);
        }
        for (int i = 1; i <= Groups; i++)
        {
            if (GdeRootUtil.getRootData<GDECoreRootData>("core_group_" + i) is not { } group)
                continue;
            // value1_ps is the lowest rarity that counts
            int count =
                group.value1_ps == Rarity.White
                    ? getCurEqCoreCount()
                    : getCurEqCoreCountForRarity((int)group.value1_ps);
            // the level of these records is the number of cores that they need
            if (count >= group.level)
                updateOneCoreEffect(group);
        }
    }

    private void Clear()
    {
        skill_bao_nu_damage_up_rate = MineDamageBonus = SprintTimeBonus = skill_dian_ci_dun_def_up_rate = 0;
        skill_sui_gu_damage_up_rate =
            skill_light_ball_damage_up_rate =
            skill_ice_ball_damage_up_rate =
            skill_red_ball_damage_up_rate =
                0;
        skill_auto_search_up_rate = skill_shoot_dian_ju_rate = skill_shoot_xian_jin_rate = 0;
        skill_floor_fire_rate = skill_floor_ice_rate = skill_floor_light_rate = 0;
        skill_atk_up_rate =
            skill_def_up_rate =
            skill_hp_up_rate =
            skill_criticl_up_rate =
            skill_criticl_damage_up_rate =
                0;
        HitBonus = DodgeBonus = 0;
    }

    public int getCurEqCoreCount() => Fitted.Count(c => c != null);

    public int getCurEqCoreCountForRarity(int rarity) => Fitted.Count(c => c?.Record.rarity >= rarity);

    private int FirstFree => Array.IndexOf(Fitted, null);

    /// <summary>Sums up the effects anew after this core has changed, if it is fitted here.</summary>
    public void checkCoreInMy(CollectObj core)
    {
        if (!core.IsCoreFitted || !Fitted.Contains(core))
            return;
        updateCoreP();
        RefreshOwners();
    }

    /// <summary>Saves the slots, and the bag with them: a core's own record says that it is fitted.</summary>
    public void saveToLocal()
    {
        SaveUtil.WriteRecord(SaveKey, string.Join('|', Fitted.Select(SlotText.Of)));
        SaveUtil.SavePlayerItemList();
    }
}

namespace EmberWilds;

/// <summary>Sixteen core slots and what the fitted cores add up to.</summary>
public abstract partial class CoreSlots
{
    public const int Count = 16;
    private const int SameKindAtMost = 2;
    private const int Groups = 18;

    public CollectObj?[] coreArr = new CollectObj?[Count];

    /// <summary>By slot.</summary>
    public ref CollectObj?[] Fitted => ref coreArr;

    /// <param name="clearsFittedMarks">For the collection that is loaded first: one that says it is fitted and is in no slot would be lost.</param>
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

    /// <summary>Sums everything anew: cores, what they have absorbed, their break affixes, and the bonuses for many of them.</summary>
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
            // It says from which rarity on cores count
            int count =
                group.value1_ps == Rarity.White
                    ? getCurEqCoreCount()
                    : getCurEqCoreCountForRarity((int)group.value1_ps);
            // of these records the level is the number of cores that they ask for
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

    public void updateOneCoreEffect(GDECoreRootData? coreBase, int stars = 0)
    {
        if (coreBase == null)
            return;
        float value = coreBase.value1_float;
        if (stars > 0)
            value *=
                1
                + Consts.const_core_break_rate_arr[
                    Math.Min(stars, Consts.const_core_break_rate_arr.Length - 1)
                ];
        switch (coreBase.type)
        {
            case CoreKind.Attack:
                skill_atk_up_rate += value;
                break;
            case CoreKind.Defence:
                skill_def_up_rate += value;
                break;
            case CoreKind.Health:
                skill_hp_up_rate += value;
                break;
            case CoreKind.CriticalDamage:
                skill_criticl_damage_up_rate += value;
                break;
            case CoreKind.Hit:
                HitBonus += value;
                break;
            case CoreKind.Dodge:
                DodgeBonus += value;
                break;
            case CoreKind.RageDamage:
                skill_bao_nu_damage_up_rate += value;
                break;
            case CoreKind.MineDamage:
                MineDamageBonus += value;
                break;
            case CoreKind.SprintTime:
                SprintTimeBonus += value;
                break;
            case CoreKind.ShieldStrength:
                skill_dian_ci_dun_def_up_rate += value;
                break;
            case CoreKind.BoneBreakerDamage:
                skill_sui_gu_damage_up_rate += value;
                break;
            case CoreKind.LightningBallDamage:
                skill_light_ball_damage_up_rate += value;
                break;
            case CoreKind.IceBallDamage:
                skill_ice_ball_damage_up_rate += value;
                break;
            case CoreKind.FireBallDamage:
                skill_red_ball_damage_up_rate += value;
                break;
            case CoreKind.InstantSearchChance:
                skill_auto_search_up_rate += value;
                break;
            case CoreKind.SawChance:
                skill_shoot_dian_ju_rate += value;
                break;
            case CoreKind.TrapChance:
                skill_shoot_xian_jin_rate += value;
                break;
            case CoreKind.FireChance:
                skill_floor_fire_rate += value;
                break;
            case CoreKind.IceChance:
                skill_floor_ice_rate += value;
                break;
            case CoreKind.LightningChance:
                skill_floor_light_rate += value;
                break;
            case CoreKind.CriticalChanceOfCoreSets:
                skill_criticl_up_rate += value;
                break;
        }
    }

    /// <summary>How many cores are fitted.</summary>
    public int getCurEqCoreCount() => Fitted.Count(c => c != null);

    /// <summary>How many of the fitted cores are of this rarity or a higher one.</summary>
    public int getCurEqCoreCountForRarity(int rarity) => Fitted.Count(c => c?.Record.rarity >= rarity);

    private int FirstFree => Array.IndexOf(Fitted, null);

    /// <summary>Why no slot takes this core; null when one does.</summary>
    public string? RefusalToFit(CollectObj item)
    {
        // Slots open one after another: when the first free one is closed, so are the rest
        if (FirstFree < 0 || Registry.Player.curLevel < Consts.const_core_open_level_arr[FirstFree])
            return "没有符合等级的空槽位";
        return Fitted.Count(c => c?.Record.subType == item.Record.subType) >= SameKindAtMost
            ? "同类型核心只能同时安装2件"
            : null;
    }

    /// <summary>Fits a core into the first free slot that the player's level has opened, if there aren't two of its kind already.</summary>
    public bool addOneCore(CollectObj item)
    {
        if (RefusalToFit(item) is { } refusal)
        {
            Announce.Toast(refusal, seconds: 1);
            return false;
        }
        Fitted[FirstFree] = item;
        item.IsCoreFitted = true;
        updateCoreP();
        RefreshOwners();
        saveToLocal();
        return true;
    }

    /// <inheritdoc cref="addOneCore"/>
    public bool FitIntoFreeSlot(CollectObj item) => addOneCore(item);

    public bool delOneCore(CollectObj item)
    {
        int slot = Array.IndexOf(Fitted, item);
        if (slot < 0)
            return false;
        item.IsCoreFitted = false;
        Announce.To(() => Registry.Hud?.CoreWindows.addItemPrefabToGrid(item, laysOutGrid: true));
        Fitted[slot] = null;
        saveToLocal();
        updateCoreP();
        RefreshOwners();
        return true;
    }

    /// <summary>The core goes back into the bag.</summary>
    public bool TakeOut(CollectObj item) => delOneCore(item);

    /// <summary>A core has changed; when it is one of these, so has their sum.</summary>
    public void checkCoreInMy(CollectObj core)
    {
        if (!core.IsCoreFitted || !Fitted.Contains(core))
            return;
        updateCoreP();
        RefreshOwners();
    }

    /// <summary>The bag is saved with the slots: a core's own record tells that it is fitted.</summary>
    public void saveToLocal()
    {
        SaveUtil.WriteRecord(SaveKey, string.Join('|', Fitted.Select(SlotText.Of)));
        SaveUtil.SavePlayerItemList();
    }
}

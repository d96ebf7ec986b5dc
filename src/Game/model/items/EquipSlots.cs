namespace EmberWilds;

/// <summary>The worn pieces of equipment, and the sets that they make.</summary>
public abstract class EquipSlots
{
    public const int Pieces = 5;

    public EquipObj?[] equipArr = new EquipObj?[Pieces];

    /// <summary>The worn pieces, from <see cref="EquipType.Clothes"/> on; null for an empty slot.</summary>
    public ref EquipObj?[] Slots => ref equipArr;

    public bool isUseByPlayer;

    public List<EqGroupObj> curEqGroupList = [];

    /// <summary>The shares that a long combo adds to attack, defence and health.</summary>
    public float eqGroup_atk_up_rate,
        eqGroup_def_up_rate,
        eqGroup_hp_up_rate;

    /// <summary>The <see cref="SetStep"/> of the set for long combos (连班).</summary>
    public int eqGroup_type_1_level;

    /// <summary>The <see cref="SetStep"/> of the set for mines (爆破组).</summary>
    public int eqGroup_type_2_level;

    /// <summary>The <see cref="SetStep"/> of the set for guns (满仓).</summary>
    public int eqGroup_type_3_level;

    /// <summary>The <see cref="SetStep"/> of the set for the fury blast (怒炉).</summary>
    public int eqGroup_type_4_level;

    /// <summary>The <see cref="SetStep"/> of the set for blades and the shield (避雷针).</summary>
    public int eqGroup_type_5_level;

    /// <inheritdoc cref="eqGroup_type_1_level"/>
    public ref int ComboSetStep => ref eqGroup_type_1_level;

    /// <inheritdoc cref="eqGroup_type_2_level"/>
    public ref int LandMineSetStep => ref eqGroup_type_2_level;

    /// <inheritdoc cref="eqGroup_type_3_level"/>
    public ref int GunSetStep => ref eqGroup_type_3_level;

    /// <inheritdoc cref="eqGroup_type_4_level"/>
    public ref int FurySetStep => ref eqGroup_type_4_level;

    /// <inheritdoc cref="eqGroup_type_5_level"/>
    public ref int BladeAndShieldSetStep => ref eqGroup_type_5_level;

    /// <param name="slot">An <see cref="EquipType"/> from <see cref="EquipType.Clothes"/> on.</param>
    public ref EquipObj? Worn(int slot) => ref Slots[slot - EquipType.Clothes];

    protected void Load(string[] slots, List<CollectObj> bag)
    {
        for (int i = 0; i < Slots.Length; i++)
        {
            if (SlotText.Find(bag, ItemKind.Equipment, slots, i) is not { } item)
                continue;
            Loading(item);
            Slots[i] = new EquipObj(item.Record.link_key, item);
            item.MarkWorn(isWorn: true, isUseByPlayer);
        }
        updateCurEqGroup();
    }

    protected virtual void Loading(CollectObj item) { }

    /// <summary>Finds the sets that the worn pieces make.</summary>
    public void updateCurEqGroup()
    {
        (eqGroup_atk_up_rate, eqGroup_def_up_rate, eqGroup_hp_up_rate) = (0, 0, 0);
        curEqGroupList.Clear();
        foreach (var equip in Slots)
        {
            if (
                equip?.Item is not { } piece
                || !piece.CountsForSet()
                || getEqGroupByType(piece.GearSet, SetStep.TwoPieces) != null
            )
                continue;
            int count = Slots.Count(e =>
                e != null && e.Item.CountsForSet() && e.Item.GearSet == piece.GearSet
            );
            if (count >= 2)
                curEqGroupList.Add(
                    new EqGroupObj(
                        piece.GearSet,
                        count switch
                        {
                            2 => SetStep.TwoPieces,
                            3 or 4 => SetStep.ThreePieces,
                            _ => SetStep.AllFivePieces,
                        },
                        piece.GearSetRecord
                    )
                );
        }
        ComboSetStep = StepOf(GearSetKind.Combo);
        LandMineSetStep = StepOf(GearSetKind.LandMine);
        GunSetStep = StepOf(GearSetKind.Gun);
        FurySetStep = StepOf(GearSetKind.Fury);
        BladeAndShieldSetStep = StepOf(GearSetKind.BladeAndShield);
    }

    private int StepOf(int setNumber) => getEqGroupByType(setNumber, SetStep.TwoPieces)?.level ?? 0;

    public EqGroupObj? getEqGroupByType(int setNumber, int step)
    {
        foreach (var group in curEqGroupList)
        {
            if (group.type == setNumber && group.level >= step)
                return group;
        }
        return null;
    }

    public void checkFireEqGroupEffect(int comboBonus, bool isOn, float share, bool isPlayer)
    {
        float rate = isOn ? share : 0;
        if (comboBonus == ComboBonus.Attack)
            eqGroup_atk_up_rate = rate;
        if (comboBonus == ComboBonus.Defence)
            eqGroup_def_up_rate = rate;
        if (comboBonus == ComboBonus.Health)
            eqGroup_hp_up_rate = rate;
        RefreshWearer(isPlayer);
    }

    protected abstract void RefreshWearer(bool isPlayer);

    /// <summary>
    /// Returns the slot for a piece, or -1 if there is none. With <paramref name="onlyIntoEmptySlot"/> a taken slot
    /// doesn't count.
    /// </summary>
    protected int SlotFor(CollectObj item, bool onlyIntoEmptySlot)
    {
        int slot = (item.EquipRecord?.type ?? 0) - EquipType.Clothes;
        return slot >= 0 && slot < Slots.Length && !(onlyIntoEmptySlot && Slots[slot] != null) ? slot : -1;
    }

    protected CollectObj? Wear(CollectObj item, int slot)
    {
        var outgoing = Slots[slot]?.Item;
        outgoing?.MarkWorn(isWorn: false, byPlayer: false);
        item.MarkWorn(isWorn: true, isUseByPlayer);
        Slots[slot] = new EquipObj(item.Record.link_key, item);
        return outgoing;
    }
}

namespace EmberWilds;

/// <summary>A follower or another player's avatar who fights beside the player.</summary>
public abstract partial class Companion : FighterStats, IBuffTarget
{
    public int curLevel;

    public long curHp,
        maxHp;

    public float curMoveSpeed;

    public int curAtk,
        curDef;
    public WeaponObj? curWeaponObj;

    /// <summary>Null for bare hands.</summary>
    public ref WeaponObj? InHand => ref curWeaponObj;

    public NormalEquipListObj normalEquipListObj;

    public ref NormalEquipListObj Gear => ref normalEquipListObj;

    public BuffListObj buffListObj = new(isOfPlayer: false);

    public ref BuffListObj Buffs => ref buffListObj;

    /// <summary>Computes the companion's values. Code that changes one of their sources has to call this.</summary>
    public void ComputeStats() => updateAllCur();

    public abstract void updateAllCur();

    /// <summary>
    /// Sets the values that the companion has without gear and bonuses. Defence starts at 0: it comes from gear alone.
    /// </summary>
    protected void Reset(int health, int attack, float critical)
    {
        ClearRates();
        (maxHp, curAtk, curDef) = (health, attack, 0);
        curCrticalRate = critical;
        curCrticalDamageRate = Consts.const_player_crtical_damage_rate;
        curMoveSpeed = Consts.PlayerSpeed;
    }

    public void updateEquipEffect()
    {
        foreach (var equip in Gear.Slots)
            AddAnew(equip?.Item);
        AddAnew(InHand?.Item);
    }

    private void AddAnew(CollectObj? item)
    {
        if (item == null)
            return;
        item.Recompute();
        addOneEquipEffect(item);
    }

    public void addOneEquipEffect(CollectObj gear)
    {
        curAtk += gear.Attack;
        maxHp += gear.Health;
        curDef += gear.Defence;
        AddItemRates(gear);
        addEpicEffect(gear.Affix1, gear.EquipRecord);
        addEpicEffect(gear.Affix2, gear.EquipRecord);
        addEpicEffect(gear.Affix3, gear.EquipRecord);
        addEpicEffect(gear.SuperAffix1, gear.EquipRecord);
        addEpicEffect(gear.SuperAffix2, gear.EquipRecord);
        AddSockets(gear);
    }

    /// <summary>An affix that raises the piece's own values counts twice: in those values, and once more here.</summary>
    public void addEpicEffect(GDEEquipEpicRootData? epicBase, GDEEquipRootData? eqBase)
    {
        switch (epicBase?.type)
        {
            case null:
                break;
            case AffixKind.OwnHealth:
                maxHp += RoundUp.Share(epicBase.value1_float, eqBase?.hp ?? 0);
                break;
            case AffixKind.OwnAttack:
                curAtk += RoundUp.Share(epicBase.value1_float, eqBase?.atk ?? 0);
                break;
            case AffixKind.OwnDefence:
                curDef += RoundUp.Share(epicBase.value1_float, eqBase?.def ?? 0);
                break;
            default:
                AddAffixRate(epicBase);
                break;
        }
    }

    public void updateBuffEffect()
    {
        foreach (var buff in Buffs.buffList)
            addOneBuffEffect(buff);
    }

    /// <summary>
    /// Adds the shares by which attack, defence and health rise. Call this once, after everything else is added.
    /// </summary>
    protected void ApplyPercentages()
    {
        curAtk += RoundUp.Share(AttackShareAdded, curAtk);
        curDef += RoundUp.Share(DefenceShareAdded, curDef);
        maxHp += RoundUp.Share(HealthShareAdded, maxHp);
    }

    BuffListObj IBuffTarget.Buffs => Buffs;

    public void Heal(float percent, bool showsGainInHud)
    {
        int amount = RoundUp.Share(percent * 0.01f, maxHp);
        if (amount > 0)
            amount += RoundUp.Share(curHealUpRate, amount);
        changeHp(amount, showsGainInHud);
        if (amount > 0)
            Announce.To(() => NumberUtil.showPlayerDamage(new DamageObj(HitKind.Heal, amount), OwnFighterId));
    }

    /// <summary>Gives the companion full health, and removes all buffs.</summary>
    public void playDead()
    {
        changeHp(maxHp, showsGainInHud: false);
        Buffs.clearAllBuff();
    }
}

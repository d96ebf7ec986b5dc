namespace EmberWilds;

// Frozen, dizzy, weakened, bleeding
public partial class V_Monster
{
    private const int IceHeardInCrowdsPercent = 5;

    public bool gb_is_freeze_ing,
        gb_is_dizzy_ing,
        gb_is_low_atk_ing;
    public SceneObject freezeEffect,
        dizzyEffect,
        lowAtkEffect,
        bleedEffect;

    /// <summary>Frozen or dizzy: it neither thinks nor moves.</summary>
    public bool IsHeld => gb_is_freeze_ing || gb_is_dizzy_ing;

    /// <summary>A challenge with run buffs, where monsters come in crowds.</summary>
    internal static bool IsInRun => Registry.isInSpeedBattle || Registry.isInJiXian || Registry.isInYingJiu;

    /// <summary>Whoever burrows or splits must get to the end of that, or nothing could ever hit it again.</summary>
    private bool TakesStatuses =>
        monsterObj != null
        && !isDead
        && !isBoss()
        && !isDefIng
        && !_isBurrowing
        && !_isSplitting
        && !Registry.isInArenaBattle_2;

    public void addBuff(BuffObj buff)
    {
        if (!TakesStatuses)
            return;
        int kind = buff.baseData.sub_type;
        if (kind == BuffKind.Stun)
            Audio_Util.Play("black3_boom");
        else if (kind == BuffKind.Freeze && (!IsInRun || World.Chance.Percent(IceHeardInCrowdsPercent)))
            Audio_Util.Play("ice_boom");
        if (monsterObj.addBuff(buff))
            Open(kind);
    }

    /// <param name="key">A <see cref="BuffKey"/>.</param>
    /// <param name="blow">The damage that a wound bleeds by.</param>
    public void Afflict(string key, float seconds = BuffObj.RecordTimes, float blow = 0)
    {
        if (TakesStatuses)
            addBuff(new BuffObj(key, seconds, blow));
    }

    /// <summary>Ends all statuses, and leaves its mind as it is.</summary>
    public void clearBuff()
    {
        monsterObj?.buffList.Clear();
        gb_is_freeze_ing = gb_is_dizzy_ing = gb_is_low_atk_ing = false;
        freezeEffect.Active = dizzyEffect.Active = lowAtkEffect.Active = bleedEffect.Active = false;
    }

    public void CheckBuff()
    {
        if (monsterObj?.buffList is not { Count: > 0 } buffs)
            return;
        // A tick may kill, which empties the list
        for (int i = 0; i < buffs.Count; i++)
        {
            var buff = buffs[i];
            int kind = buff.baseData.sub_type;
            if (buff.SecondsLeft <= 0)
            {
                buffs.RemoveAt(i--);
                Close(kind);
            }
            if (kind == BuffKind.MonsterBleeding && buff.baseData.cast_skip > 0 && buff.checkSkipCast(Clock.Delta))
                Bleed(buff);
        }
    }

    public void openFreezeEffect() => Hold(freezeEffect, ref gb_is_freeze_ing, isOn: true);

    public void closeFreezeEffect() => Hold(freezeEffect, ref gb_is_freeze_ing, isOn: false);

    public void openDizzyEffect() => Hold(dizzyEffect, ref gb_is_dizzy_ing, isOn: true);

    public void closeDizzyEffect() => Hold(dizzyEffect, ref gb_is_dizzy_ing, isOn: false);

    public void openLowAtkEffect() => lowAtkEffect.Active = gb_is_low_atk_ing = true;

    public void closeLowAtkEffect() => lowAtkEffect.Active = gb_is_low_atk_ing = false;

    public void openBleedEffect() => bleedEffect.Active = true;

    public void closeBleedEffect() => bleedEffect.Active = false;

    public void updateAnimForStatus()
    {
        sp.Speed = IsHeld ? 0 : 1;
        if (IsHeld)
        {
            disableAi();
            CloseWeapons();
        }
        else if (isOpenAi)
            enableAi();
    }

    private void Bleed(BuffObj wound)
    {
        long amount = Math.Max(1, (long)MathF.Ceiling(wound.refVal * wound.baseData.value1));
        hurtNow(Object, new DamageObj(HitKind.Plain, amount, 0), isNoHard: true);
    }

    private void Open(int kind)
    {
        switch (kind)
        {
            case BuffKind.Freeze:
                openFreezeEffect();
                break;
            case BuffKind.Stun:
                openDizzyEffect();
                break;
            case BuffKind.AttackDown:
                openLowAtkEffect();
                break;
            case BuffKind.MonsterBleeding:
                openBleedEffect();
                break;
        }
    }

    private void Close(int kind)
    {
        switch (kind)
        {
            case BuffKind.Freeze:
                closeFreezeEffect();
                break;
            case BuffKind.Stun:
                closeDizzyEffect();
                break;
            case BuffKind.AttackDown:
                closeLowAtkEffect();
                break;
            case BuffKind.MonsterBleeding:
                closeBleedEffect();
                break;
        }
    }

    private void Hold(SceneObject effect, ref bool status, bool isOn)
    {
        effect.Active = status = isOn;
        updateAnimForStatus();
    }
}

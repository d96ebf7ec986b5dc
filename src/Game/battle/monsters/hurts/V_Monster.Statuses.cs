namespace EmberWilds;

// Frozen, dizzy, weakened, bleeding
public partial class V_Monster
{
    private const int IceHeardInCrowdsPercent = 5;

    public bool gb_is_freeze_ing,
        gb_is_dizzy_ing,
        gb_is_low_atk_ing;
    public SceneObject freezeEffect,
        dizzyEffect;
    public SceneObject? lowAtkEffect,
        bleedEffect;

    /// <summary>Frozen or dizzy: it neither thinks nor moves.</summary>
    public bool IsHeld => gb_is_freeze_ing || gb_is_dizzy_ing;

    /// <summary>A challenge with run buffs, where monsters come in crowds.</summary>
    internal static bool IsInRun => MyGameGolbal.isInSpeedBattle || MyGameGolbal.isInJiXian || MyGameGolbal.isInYingJiu;

    /// <summary>Whoever burrows or splits must get to the end of that, or nothing could ever hit it again.</summary>
    private bool TakesStatuses =>
        monsterObj != null
        && !isDead
        && !isBoss()
        && !isDefIng
        && !_isBurrowing
        && !_isSplitting
        && !MyGameGolbal.isInArenaBattle_2;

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
            ShowStatus(kind, true);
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
        freezeEffect.Active = dizzyEffect.Active = false;
        lowAtkEffect?.Active = false;
        bleedEffect?.Active = false;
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
                ShowStatus(kind, false);
            }
            if (kind == BuffKind.MonsterBleeding && buff.baseData.cast_skip > 0 && buff.checkSkipCast(Clock.Delta))
                Bleed(buff);
        }
    }

    public void updateAnimForStatus()
    {
        sp.Speed = IsHeld ? 0 : 1;
        if (IsHeld)
            disableAi();
        else if (isOpenAi)
            enableAi();
    }

    private void Bleed(BuffObj wound)
    {
        long amount = Math.Max(1, (long)MathF.Ceiling(wound.refVal * wound.baseData.value1));
        hurtNow(Object, new DamageObj(HitKind.Plain, amount, 0), true, null, false, null);
    }

    private void ShowStatus(int kind, bool isOn)
    {
        switch (kind)
        {
            case BuffKind.Freeze:
                freezeEffect.Active = gb_is_freeze_ing = isOn;
                updateAnimForStatus();
                break;
            case BuffKind.Stun:
                dizzyEffect.Active = gb_is_dizzy_ing = isOn;
                updateAnimForStatus();
                break;
            case BuffKind.AttackDown:
                gb_is_low_atk_ing = isOn;
                lowAtkEffect?.Active = isOn;
                break;
            case BuffKind.MonsterBleeding:
                bleedEffect?.Active = isOn;
                break;
        }
    }
}

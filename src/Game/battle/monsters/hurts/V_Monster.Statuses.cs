/*
 * Gives a monster its statuses and ends them. addBuff turns away monsters that take none, lets
 * Stats store the buff and shows it through Turn; CheckBuff removes statuses whose time is up and
 * lets wounds bleed. For freeze and stun, Turn also calls StandStillOrGoOn, which halts or resumes
 * the AI and the animation according to the flags that Turn has just set.
 */
namespace EmberWilds;

public partial class V_Monster
{
    /// <summary>
    /// Chance in percent that a freeze is heard in a mode with run buffs; in other modes it is
    /// heard each time.
    /// </summary>
    private const int IceHeardInCrowdsPercent = 5;

    public bool IsFrozenOrDizzy => gb_is_freeze_ing || gb_is_dizzy_ing;

    private bool TakesStatuses =>
        Stats != null
        && !isDead
        && !IsBossOrElite()
        && !IsInvulnerable
        && !_isBurrowing
        && !_isSplitting
        && !Registry.IsInMeleeArena;

    public void addBuff(BuffObj buff)
    {
        if (!TakesStatuses)
            return;
        int kind = buff.Record.sub_type;
        if (kind == BuffKind.Stun)
            Audio_Util.Play("black3_boom", Object);
        else if (
            kind == BuffKind.Freeze
            && (!V_Player.IsInModeWithRunBuffs || World.Chance.Percent(IceHeardInCrowdsPercent))
        )
            Audio_Util.Play("ice_boom", Object);
        // The status is shown only if Stats accepts the buff.
        if (Stats.addBuff(buff))
            Turn(kind, isOn: true);
    }

    /// <param name="key">The <see cref="BuffKey"/> of the status.</param>
    /// <param name="blow">The damage of the blow that made a wound.</param>
    public void Afflict(string key, float seconds = BuffObj.SecondsOfRecord, float blow = 0)
    {
        if (TakesStatuses)
            addBuff(new BuffObj(key, seconds, blow));
    }

    /// <summary>Ends all statuses, but doesn't switch a paralysed monster's AI on again.</summary>
    public void clearBuff()
    {
        Stats?.buffList.Clear();
        // This calls the table's delegates directly, not the method Turn, which would also run
        // StandStillOrGoOn.
        foreach (var look in StatusLooks)
            look.Turn(this, false);
    }

    public void CheckBuff()
    {
        if (Stats?.buffList is not { Count: > 0 } buffs)
            return;
        // A status may kill the monster here, which empties the list
        for (int i = 0; i < buffs.Count; i++)
        {
            var buff = buffs[i];
            int kind = buff.Record.sub_type;
            if (buff.SecondsLeft <= 0)
            {
                // Stepping back keeps the next status from being skipped: after removing index 1,
                // i goes to 0 and the loop returns to 1.
                buffs.RemoveAt(i--);
                Turn(kind, isOn: false);
            }
            if (kind == BuffKind.MonsterBleeding && buff.Record.cast_skip > 0 && buff.Tick(Clock.Delta))
                Bleed(buff);
        }
    }

    public void updateAnimForStatus()
    {
        Figure.Speed = IsFrozenOrDizzy ? 0 : 1;
        if (IsFrozenOrDizzy)
        {
            disableAi();
            CloseWeapons();
            isAttacking &= IsOnItsWay; // who is in the air still lands
        }
        else if (ActsByItself)
            enableAi();
    }

    public void StandStillOrGoOn() => updateAnimForStatus();

    private void Bleed(BuffObj wound)
    {
        // Rounds up and deals at least 1: a blow of 30 with a value1 of 0.05 gives 1.5, so 2.
        long amount = Math.Max(1, (long)MathF.Ceiling(wound.ValueFromSource * wound.Record.value1));
        hurtNow(attacker: Object, new DamageObj(HitKind.Plain, amount), withoutStagger: true);
    }
}

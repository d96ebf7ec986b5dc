/*
 * Runs the buffs on a fighter of the player's side. CheckBuff goes through the list at each call:
 * Expire ends or weakens buffs whose time is up, and Tick lets the others poison, burn, heal or
 * strike. The hero's buffs belong to Registry.Player and those of the others to Companion, so most
 * methods branch on IsHero. Damage from ticks goes through hurt like any other, and may therefore
 * kill the fighter in the middle of the loop.
 */
namespace EmberWilds;

public partial class V_Player_Follower_Normal
{
    private const float SavingPause = 10;

    public SceneObject posionDeBuffBoomPb;

    public SceneObject burnDeBuffBoomPb;

    private float _savedAt;

    public void addBuff(BuffObj buffObj, bool alwaysLands = false)
    {
        if (IsHero)
            Registry.Player.addBuff(buffObj, alwaysLands);
        else
            Companion?.addBuff(buffObj, alwaysLands);
    }

    /// <summary>Ends the buffs whose time is up, and lets the others act.</summary>
    public void CheckBuff()
    {
        // A buff may kill the fighter here, which empties the list
        var buffs = Buffs.buffList;
        for (int i = 0; i < buffs.Count; i++)
        {
            var buff = buffs[i];
            float left = buff.SecondsLeft;
            if (left <= 0)
            {
                Expire(buff);
                // The next buff slides into this index once the old one is gone, and a weakened
                // one is looked at again. Expire must therefore remove the buff or leave it time,
                // or the loop won't move on.
                i--;
            }
            else if (IsHero && buff.Record.is_show_icon)
                buff.playerBuffJs?.updateTimeTxt(left);
            // While driving, Tick isn't called, so the count towards the next effect stands still,
            // though the buff's time is still checked.
            if (buff.Record.cast_skip > 0 && !Registry.IsDriving && buff.Tick(Clock.Delta))
                Tick(buff);
        }
        if (!IsHero)
            return;
        Registry.Hud?.updateBuffShowTxt();
        // Saves the hero's lasting buffs at most once in ten seconds, not at every call.
        if (Clock.Now < _savedAt + SavingPause)
            return;
        _savedAt = Clock.Now;
        Buffs.SaveLasting();
    }

    public void clearAllDebuff()
    {
        AsHero?.clearAllDebuff();
        AsFollower?.clearAllDebuff();
        AsOtherPlayer?.clearAllDebuff();
    }

    public void clearAllDebuffBySkill()
    {
        ShowCleansing();
        // The effects of each harmful kind are turned off first, then the debuffs themselves are
        // cleared.
        foreach (int kind in HarmKinds)
            Turn(kind, isOn: false);
        clearAllDebuff();
    }

    public void openPosionBuffBoomEffect()
    {
        Bursts.Play(posionDeBuffBoomPb, Middle.Position);
        Sound("posion_debuff_boom");
    }

    public void openBurnBuffBoomEffect()
    {
        Bursts.Play(burnDeBuffBoomPb, Middle.Position);
        Sound("burn_debuff_boom");
    }

    private void GiveBuff(string key, float seconds = BuffObj.SecondsOfRecord) =>
        addBuff(new BuffObj(key, seconds));

    private void Expire(BuffObj buff)
    {
        if (buff.TurnIntoWeakerOne())
        {
            // A weaker buff stays on, so its effect isn't turned off; only the stats must be
            // worked out again.
            IBuffTarget fighter = IsHero ? Registry.Player : Companion!;
            fighter.ComputeStats();
            return;
        }
        Turn(buff.Record.sub_type, isOn: false);
        if (IsHero)
            Registry.Player.delBuff(buff);
        else
            Companion!.delBuff(buff);
    }

    private void Tick(BuffObj buff)
    {
        switch (buff.Record.sub_type)
        {
            case BuffKind.Poison:
                hurt(attacker: null, HurtType.PoisonTick, TickDamage(buff));
                openPosionBuffBoomEffect();
                break;
            case BuffKind.Burn:
                hurt(attacker: null, HurtType.BurnTick, TickDamage(buff));
                openBurnBuffBoomEffect();
                break;
            case BuffKind.Bleeding:
                hurt(attacker: null, HurtType.BleedingTick, TickDamage(buff));
                break;
            case BuffKind.Regeneration when IsHero:
                HitProcs.HealPlayer(share: buff.Record.value1);
                break;
            case BuffKind.Regeneration:
                // Heal wants a percentage where HealPlayer takes a share, so 0.02 becomes 2.
                Companion!.Heal(percent: buff.Record.value1 * 100, showsGainInHud: false);
                break;
            case BuffKind.KitLightning:
                StrikeNearMonsters();
                break;
        }
    }

    /// <summary>
    /// Takes a share of the value that the buff got from its source, then subtracts the fighter's
    /// relief: 0.25 of 200 is 50, and a relief of 0.5 leaves 25. Amounts below 1 are replaced by a
    /// small random number.
    /// </summary>
    private DamageObj TickDamage(BuffObj buff)
    {
        int amount = RoundUp.Share(buff.Record.value1, buff.ValueFromSource);
        float relief = IsHero ? Registry.Player.curDownDotDamage : Companion!.curDownDotDamage;
        if (relief > 0)
            amount -= RoundUp.Share(relief, amount);
        return new DamageObj(HitKind.Plain, amount < 1 ? Util.rndInt(0, 3) : amount);
    }

    private static void StrikeNearMonsters()
    {
        if (
            Registry.Player.Kits.WithSkill?.KitRecord is not { } kit
            || Registry.MonstersInReach is not { } near
        )
            return;
        int bolts = (int)kit.value1_ps;
        bool hasStruck = false;
        // Looks only at the first monsters in the list, one for each bolt; an empty or dead entry
        // uses up its turn. With 3 bolts and 5 monsters, the last two are left out.
        for (int i = 0; i < Math.Min(bolts, near.Count); i++)
        {
            if (near[i]?.vMonster is { Exists: true, isDead: false } monster)
                hasStruck |= SkillCasts.StrikeWithLightning(
                    monster.Feet.Position,
                    SkillCasts.DamageOfShare(shareOfAttack: kit.value1, Registry.Player.Attack)
                );
        }
        // One sound serves all bolts, and none is played if nothing was struck.
        if (hasStruck)
            Audio_Util.Play(SkillCasts.BoltSound);
    }
}

/*
 * Takes hits on a monster's shield, which has a block health of its own. HitShield decides whether
 * a hit reaches the shield, charges the damage to that health and calls BreakShield once
 * changeBlockHp returns less than 1. RaiseShield renews the shield's stats before it sets the flag
 * and shows the HUD bar.
 */
namespace EmberWilds;

public partial class V_Monster
{
    /// <summary>True while the monster's shield is up.</summary>
    public bool isUseBlocking;
    public ref bool IsShieldUp => ref isUseBlocking;

    private bool IsShieldedByMech => Kind == Monster_All_Pb.boss1;

    private void HitShield(in MonsterHit hit)
    {
        var damage = hit.Damage;
        // A hit that is no blow counts only in the archery modes, or when the player deals it as a
        // mech.
        bool reachesIt =
            hit.Way == HitWay.Blow || V_Player.IsInLimitOrArchery || (hit.IsByPlayer && Registry.Hero.IsMech);
        if (reachesIt)
            EventSounds.playMonsterHurtAudio(Kind, Object, hit.Source);
        else
        {
            (damage.damageType, damage.damage) = (HitKind.BlockedByMonster, 0);
            Registry.Hud?.ShowUrgentHint(
                LangUtil.getStr(
                    IsShieldedByMech
                        ? "机甲已开启防御护盾，需用近战武器击破！"
                        : "怪物皮肤已硬化，需用近战武器击破！"
                ),
                seconds: 2
            );
        }
        float bonus = Fighters.Stats(hit.Attacker)?.curAtkBlockDamageUpRate ?? 0;
        damage.damage += RoundUp.LongShare(bonus, damage.damage);
        // A blocked hit left at 0 skips changeBlockHp, so it can't break the shield, but
        // ShowShield still runs.
        if (damage.damage > 0 && Stats.changeBlockHp(-damage.damage) < 1)
            BreakShield();
        ShowShield();
    }

    private void BreakShield()
    {
        IsShieldUp = false;
        HitFeel.ShieldBreaks(this);
        ShieldEffect?.Object.Active = false;
        Toast(IsShieldedByMech ? "护盾已被击破！" : "硬化皮肤被击破！", seconds: 3);
        if (HasBarsInHud)
            Registry.Hud?.hideBossBlockBar();
    }

    private void RaiseShield()
    {
        Stats.RenewShield();
        IsShieldUp = true;
        openBlockEffect();
        Audio_Util.Play("block_open", Object);
        if (HasBarsInHud)
            Registry.Hud?.showBossBlockBar();
    }
}

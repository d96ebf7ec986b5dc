/*
 * Heals the hero by a share of his full health and, separately, shows a short glow.
 */
namespace EmberWilds;

public partial class V_Player
{
    private const float HealingGlowSeconds = 1.5f;

    public void HealShare(float share)
    {
        // Rounded up: a share of 0.18 of 101 gives 19.
        long health = (long)Math.Ceiling(Registry.Player.maxHp * (double)share);
        Registry.Player.changeHp(health);
        NumberUtil.showPlayerDamage(new DamageObj(HitKind.Heal, health), FighterId.Player);
    }

    public void ShowHealing()
    {
        // A call during the glow doesn't prolong it.
        if (heal_effect.Active)
            return;
        heal_effect.Active = true;
        Timeline.Plan(HealingGlowSeconds, () => heal_effect.Active = false);
    }
}

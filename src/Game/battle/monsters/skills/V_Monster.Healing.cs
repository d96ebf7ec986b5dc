namespace EmberWilds;

// The numbers in most names here are values of MonsterSkill
public partial class V_Monster
{
    /// <summary>
    /// Whether the boss has prepared to heal itself: wholly (105), or by a share of its health (130).
    /// </summary>
    public bool is_boss_skill_105_cast,
        is_boss_skill_130_cast;

    /// <summary>Whether the boss has healed itself wholly, which it does only once.</summary>
    public bool is_boss_skill_105_has_use;

    /// <summary>Begins <see cref="MonsterSkill.HealWhole"/>.</summary>
    /// <param name="skillId">Not used.</param>
    public void playSkill_105(int skillId = MonsterSkill.HealWhole)
    {
        const float hurtEnough = 0.55f;
        TurnAndAct(CastState);
        if (Stats.maxHp * hurtEnough >= Stats.curHp && !is_boss_skill_105_has_use)
            is_boss_skill_105_cast = is_boss_skill_105_has_use = true;
    }

    public void playSkill_105_cast()
    {
        if (!is_boss_skill_105_cast)
            return;
        is_boss_skill_105_cast = false;
        ShowHealing(Registry.BossHealing);
        Heal(Stats.maxHp, shown: new(HitKind.Heal, damage: 0));
    }

    /// <summary>Begins <see cref="MonsterSkill.Heal"/>.</summary>
    public void playSkill_130()
    {
        TurnAndAct(CastState);
        is_boss_skill_130_cast = true;
    }

    public void playSkill_130_cast()
    {
        if (!is_boss_skill_130_cast)
            return;
        is_boss_skill_130_cast = false;
        ShowHealing(Registry.BossHealing);
        Heal((long)(RateWhenWounded * Stats.maxHp));
    }

    /// <summary>Heals an ordinary monster that gains health from its own hits.</summary>
    public void suck_blood_now()
    {
        ShowHealing(Registry.MonsterFeeding);
        Heal((long)MathF.Round(Number(KindProfile!.attack_sp_value) * Stats.maxHp));
    }

    public void openBlockEffect() => ShieldEffect?.Object.Active = true;

    private void ShowHealing(SceneObject? template)
    {
        Bursts.Play(template, getFootPos());
        Audio_Util.Play("monster_heal", Object);
    }

    private void Heal(long amount, DamageObj? shown = null)
    {
        if (Registry.IsPlayerDead)
            return;
        shown ??= new(HitKind.MonsterHeal, amount);
        NumberUtil.showDamage(Feet.Position, shown, Middle.Position);
        Stats.changeHp(amount, shown.damageType);
        ShowHealth();
    }
}

namespace EmberWilds;

/// <summary>How talents, cores and sets of gear strengthen the hero's four skills.</summary>
public static class SkillStrength
{
    private const float MineFactorOfSet = 1.5f,
        HealedByShieldOfSet = 0.2f;

    /// <param name="skill">The <see cref="HeroSkill"/>.</param>
    /// <param name="plain">The seconds between two uses, without talents.</param>
    public static float WaitOf(int skill, float plain, TalentListObj talents) =>
        skill switch
        {
            HeroSkill.Sprint => plain * (1 - talents.SprintWaitCut),
            HeroSkill.Shield => plain * (1 - talents.ShieldWaitCut),
            _ => plain,
        };

    public static float ShareOfAttackOfMine(float plain, EquipSlots gear) =>
        plain * (gear.LandMineSetStep >= SetStep.TwoPieces ? MineFactorOfSet : 1);

    public static float SecondsOfSprint(float plain, CoreSlots cores) =>
        plain * (1 + Math.Max(0, cores.SprintTimeBonus));

    /// <summary>The buff that talents add to a sprint, and its seconds; null when no talent adds one.</summary>
    public static (string Buff, float Seconds)? GiftOfSprint(TalentListObj talents) =>
        talents.SprintHitRateSeconds != 0 ? (BuffKey.GreatHitRateUp, talents.SprintHitRateSeconds)
        : talents.SprintDodgeSeconds != 0 ? (BuffKey.GreatDodgeUp, talents.SprintDodgeSeconds)
        : null;

    public static float HealedByShield(EquipSlots gear) =>
        gear.BladeAndShieldSetStep >= SetStep.TwoPieces ? HealedByShieldOfSet : 0;
}

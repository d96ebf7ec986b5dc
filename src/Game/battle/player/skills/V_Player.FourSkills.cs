/*
 * Carries out the hero's four skills. UseSkill picks the method by number, with every value other
 * than the first three cases raising the shield. Each method takes its strength from the talent
 * record, lets SkillStrength or the player's talents adjust it, and returns the quest kind for
 * which the use counts.
 */
namespace EmberWilds;

public partial class V_Player
{
    private const float WholeRage = 100,
        SprintHalfHeight = 2.25f,
        SprintZoomSeconds = 0.6f,
        SprintEndSeconds = 2;

    /// <param name="skill">The skill: one of the first four of <see cref="HeroSkill"/>.</param>
    /// <returns>The <see cref="PassQuestKind"/> for which the use counts.</returns>
    public int UseSkill(int skill, GDETalentRootData record) =>
        skill switch
        {
            HeroSkill.LandMine => LayMine(record),
            HeroSkill.RageBurst => Burst(record),
            HeroSkill.Sprint => Sprint(record),
            _ => RaiseShield(record),
        };

    private int LayMine(GDETalentRootData record)
    {
        // Two pieces of the mine set multiply the share by 1.5, so a value2 of 2 becomes 3.
        HitBody.setLandBoom(SkillStrength.ShareOfAttackOfMine(record.value2, Registry.Player.Equipment));
        Audio_Util.Play("skill1");
        return PassQuestKind.LayMine;
    }

    private int Burst(GDETalentRootData record)
    {
        float fillsRage = Registry.Player.Talents.skill2_up_rate;
        // The rate is a chance: 0.25 fills the rage in about a quarter of the uses. The test for 0
        // keeps a roll of exactly 0 from passing without the talent.
        if (fillsRage != 0 && Util.rndFloat(0, 1) <= fillsRage && !Registry.Player.IsRaging)
            GainRage(WholeRage);
        // Comes before the picture because it returns the widening: 0.5 draws the blast at 1.5
        // times its size.
        float widening = EnableSkillNearAttackBox(shareOfAttack: record.value2);
        openSkill2PowerBoomEffect(scaleRate: 1 + widening);
        Audio_Util.Play("skill2");
        return PassQuestKind.RageBurst;
    }

    private int Sprint(GDETalentRootData record)
    {
        Audio_Util.Play("skill3");
        EndBuffs(BuffKind.Slow);
        var speed = new BuffObj(record.buff1, BuffObj.SecondsOfRecord);
        // The buff is made first so that its own seconds can be stretched: 5 seconds with a bonus
        // of 0.2 become 6.
        speed.Seconds = SkillStrength.SecondsOfSprint(speed.Seconds, Registry.Player.Cores);
        Registry.Player.addBuff(speed);
        // The pattern doesn't match null, so without a fitting talent no second buff is added.
        if (SkillStrength.GiftOfSprint(Registry.Player.Talents) is var (buff, seconds))
            GainBuff(buff, seconds);
        CameraRig.Zoom(SprintHalfHeight, SprintZoomSeconds);
        After(SprintZoomSeconds, () => CameraRig.EndCloseLook(SprintEndSeconds));
        return PassQuestKind.Sprint;
    }

    private int RaiseShield(GDETalentRootData record)
    {
        HitBody.openGetBuffNormalEffect();
        openSkillBlockEffect(shareOfHealth: record.value2);
        Audio_Util.Play("skill4");
        // The share is 0 below two pieces of the set, which skips both the buff and the healing.
        if (SkillStrength.HealedByShield(Registry.Player.Equipment) is > 0 and var healed)
        {
            GainBuff(BuffKey.GearSetHealthUp);
            HealShare(healed);
            ShowHealing();
        }
        return PassQuestKind.RaiseShield;
    }
}

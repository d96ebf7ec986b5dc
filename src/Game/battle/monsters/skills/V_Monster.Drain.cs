namespace EmberWilds;

// Pulses hurt whoever is near the boss, and the boss heals after each of them, even if it has hit nobody
public partial class V_Monster
{
    /// <summary>The drain's full size, as a multiple of the size of its box in the template.</summary>
    private const float DrainScale = 3;

    /// <summary>The box that hurts at a <see cref="MonsterSkill.LifeDrain"/>.</summary>
    public SceneObject? skill_201_box;

    /// <summary>The effect that shows a <see cref="MonsterSkill.LifeDrain"/>.</summary>
    public SceneObject? skill_201_shine;

    /// <summary>Begins <see cref="MonsterSkill.LifeDrain"/>.</summary>
    public void playSkill_201()
    {
        const int pulses = 4;
        const float firstPulse = 0.5f,
            drainedShare = 0.015f;
        PlaySoundIfKind(Monster_All_Pb.boss11, "boss11_suck_blood");
        TurnAndAct("skill_201");
        Arm(skill_201_box, CopyDamage());
        skill_201_shine!.Active = true;
        for (int i = 0; i < pulses; i++)
        {
            IfAliveAfter(firstPulse + i, anim_event_skill_201_one);
            IfAliveAfter(firstPulse + i + 1, () => Heal((long)(Stats.maxHp * drainedShare)));
        }
        After(firstPulse + pulses, anim_event_skill_201_end);
    }

    public void anim_event_skill_201_one()
    {
        const float seed = 0.01f;
        World.Tweens.Kill(skill_201_box!);
        skill_201_box!.LocalScale = new(seed);
        Reopen(skill_201_box);
        World.Tweens.Scale(skill_201_box, new(DrainScale), seconds: 1).Ease(Ease.Linear);
        float radius = skill_201_box.Get<Collider>().Radius * DrainScale;
        Warnings.Circle(Object, Position, radius, seconds: 1);
        World.Effects.Play("drain_pulse", Position, scale: radius, important: true);
    }

    public void anim_event_skill_201_end() => skill_201_shine!.Active = skill_201_box!.Active = false;

    public void skill_201_anim_end() => isAttacking = false;
}

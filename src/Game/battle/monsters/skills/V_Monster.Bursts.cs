/*
 * Runs two skills that hurt in a fixed pattern of places, each pattern being a child of SkillParts
 * named like its clip. StartBurst plays the clip and marks each place until the clip's enable
 * event, whose name it is given; that event calls OpenBurst, which opens a copy of the pattern.
 */
namespace EmberWilds;

public partial class V_Monster
{
    /// <summary>Begins <see cref="MonsterSkill.NearBursts"/>.</summary>
    public void playSkill_23() => StartBurst("skill_23", nameof(enable_skill_23_box));

    /// <summary>Begins <see cref="MonsterSkill.FarBursts"/>.</summary>
    public void playSkill_26() => StartBurst("skill_26", nameof(enable_skill_26_box));

    public void enable_skill_23_box() => OpenBurst("skill_23");

    public void enable_skill_26_box() => OpenBurst("skill_26");

    public void playSkill_23_end() => isAttacking = false;

    public void playSkill_26_end() => isAttacking = false;

    private void StartBurst(string name, string opening)
    {
        Audio_Util.Play("boss11_skill", Object);
        TurnAndAct(name);
        foreach (var hit in SkillParts!.Child(name)!.Children)
            Warnings.Circle(Object, hit, hit.Position, SecondsTo(opening));
    }

    /// <summary>Opens a burst, which stays where it was announced though the boss walks on.</summary>
    private void OpenBurst(string name)
    {
        const float openSeconds = 2;
        var pattern = SkillParts!.Child(name)!;
        // The pattern itself stays as it was, ready to be copied for the next burst.
        var burst = pattern.Clone(Object.Parent, keepWorldPlace: true);
        var damage = CopyDamage();
        foreach (var hit in burst.Children)
            Warnings.FitToMark(Arm(hit, damage));
        // Opened last, when each box has its damage and fits its mark.
        burst.Active = true;
        Timeline.Plan(openSeconds, burst.Destroy);
    }
}

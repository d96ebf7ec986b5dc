/*
 * Prepares the hit boxes and shines that the boss's skills share, and puts the skills' counters
 * and flags back to their starting values. The boxes hang from SkillParts, which stays null until
 * EquipSkills has run, so code that touches them has to allow for null.
 */
namespace EmberWilds;

public partial class V_Monster
{
    partial void EquipSkills()
    {
        if (SkillParts != null)
            return;
        // For an initScale of 2 the parts get 0.5, which cancels the boss's own scale.
        SkillParts = World.Templates.Make("monsters/skill_about", Object)!;
        // The parts are measured in world units, whatever the size of the boss
        SkillParts.LocalScale = Vector2.One / initScale;
        skill_2_box = SkillParts.Child("skill_2_box");
        skill_4_box = SkillParts.Child("skill_4_box");
        skill_8_box = SkillParts.Child("skill_8_box");
        skill_15_box = SkillParts.Child("skill_15_box");
        skill_16_box = SkillParts.Child("skill_16_box");
        skill_11_shine = SkillParts.Child("skill_11");
        skill_201_box = SkillParts.Child("skill_201_damage_box");
        skill_201_shine = SkillParts.Child("skill_201_shine");
        // These boxes travel with the boss, so they keep their full height instead of being
        // flattened like a round mark. The template must contain all three.
        foreach (var runs in new[] { skill_2_box, skill_15_box, skill_16_box })
            Warnings.FitToLane(runs!.Get<Collider>());
        Warnings.FitToMark(skill_4_box);
        Warnings.FitToMark(skill_8_box);
        Warnings.FitToMark(skill_201_box, DrainScale);
        skill_8_line = SkillParts.Child("line");
    }

    partial void ResetSkills()
    {
        skill_5_ball_count = skill_flyBall_count = FirstBalls;
        CountToLay = skill_10_cur_type = 0;
        skill_113_spawn_monster_count = skill_9_spawn_monster_count = 1;
        SkillToLay = SkillToLayInRows = 0;
        is_boss_skill_fly_ball_cast = is_boss_skill_107_cast = is_boss_skill_9_cast = false;
        is_boss_skill_105_cast = is_boss_skill_105_has_use = false;
        spawnJiaChongLineSp?.Object.Active = false;
    }

    /// <summary>
    /// Before EquipSkills has run, the count is null, the comparison is false and the loop does
    /// nothing.
    /// </summary>
    private void CloseSkillBoxes()
    {
        cur_skill_19_shine?.Active = false;
        for (int i = 0; i < SkillParts?.Children.Count; i++)
            SkillParts.Children[i].Active = false;
    }
}

/*
 * Keeps the rest time of one skill and shows it as a mask and a number. init makes the skill
 * ready, useSkill starts the rest, and updateItem has to be called regularly, as it alone counts
 * the time down.
 */
namespace EmberWilds.SpaceShooter;

/// <summary>A button for a skill, which shows how many seconds the skill still rests.</summary>
public sealed class PlaneSkillButton : Component
{
    public Image? imageMask;
    public Label? txtCd;

    public float skillCdTime;

    public float curHaveSkillCdTime;
    public bool canClickSkill;

    public void init(float skillCdTime)
    {
        this.skillCdTime = curHaveSkillCdTime = skillCdTime;
        BeReady();
    }

    public bool canClick() => canClickSkill;

    /// <summary>Uses the skill.</summary>
    public bool useSkill()
    {
        if (!canClickSkill)
            return false;
        canClickSkill = false;
        curHaveSkillCdTime = skillCdTime;
        return true;
    }

    public void updateItem()
    {
        if (canClickSkill)
            return;
        curHaveSkillCdTime -= Clock.Delta;
        // The mask shrinks with the rest: 6 of 8 seconds left fill 0.75 of it. The label shows
        // whole seconds, so 2.6 reads as 3.
        imageMask!.Filled = curHaveSkillCdTime / skillCdTime;
        txtCd!.Text = $"{curHaveSkillCdTime:0}";
        if (curHaveSkillCdTime > 0)
            return;
        curHaveSkillCdTime = 0;
        BeReady();
    }

    private void BeReady()
    {
        canClickSkill = true;
        imageMask!.Filled = 0;
        txtCd!.Text = "";
    }
}

namespace EmberWilds.SpaceShooter;

/// <summary>A button for a skill, which shows how many seconds the skill still rests. Scripts use it; the game itself doesn't.</summary>
public sealed class PlaneSkillButton : Component
{
    /// <summary>The shade over the button. It shrinks while the skill rests.</summary>
    public Image? imageMask;
    public Label? txtCd;

    /// <summary>Seconds for which the skill rests.</summary>
    public float skillCdTime;

    /// <summary>Seconds until the skill can be used again.</summary>
    public float curHaveSkillCdTime;
    public bool canClickSkill;

    public void init(float skillCdTime)
    {
        this.skillCdTime = curHaveSkillCdTime = skillCdTime;
        BeReady();
    }

    public bool canClick() => canClickSkill;

    /// <summary>Uses the skill, which rests from then on. Returns false while the skill still rests.</summary>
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

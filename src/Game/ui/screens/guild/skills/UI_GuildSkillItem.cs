/*
 * Shows one guild skill as a cell and lets the player choose it. init ties skill and cell together
 * and draws the cell; updateInfo must run again when a level changes, since nothing here watches
 * for it. Choosing the cell makes it the chosen skill and has the skill window show its details.
 */
namespace EmberWilds;

/// <summary>The cell of one skill on the training wall.</summary>
public sealed class UI_GuildSkillItem : Component, IChoosable, ITouched
{
    private const int Open = 1,
        Locked = 2;

    /// <summary>A skill below this level has its level written in green, any other in white.</summary>
    private const int GreenBelow = 20;

    private static readonly Colour Greyed = Colour.FromBytes(128, 128, 128),
        Growing = new(0, 1, 0);

    public GuildSkillObj skillObj = null!;
    public Image skill_icon;
    public Label skill_level,
        skill_name;
    public SceneObject skill_level_obj,
        choose_img,
        arrow,
        lock_icon;

    /// <summary>
    /// Without a guild the level counts as 0, so an open skill that isn't complete gives
    /// GuildTooLow.
    /// </summary>
    public SkillState State =>
        TrainingRules.StateOf(skillObj, Registry.GuildWindows.Membership.selfGuild?.level ?? 0);

    /// <summary>
    /// The link goes both ways, so the cell can also be reached from its skill.
    /// </summary>
    public void init(GuildSkillObj skill)
    {
        (skillObj, skill.uiGuildSkillItemJs) = (skill, this);
        updateInfo();
    }

    /// <summary>
    /// Asks only about the skill above: one that is complete or held back by the guild's level
    /// still counts as Open.
    /// </summary>
    public int getSkillShowType() => TrainingRules.IsOpen(skillObj) ? Open : Locked;

    public void updateInfo()
    {
        bool isOpen = getSkillShowType() == Open;
        skill_icon.Art = UI_ScienceItem.Icon(skillObj.Record.imgId);
        skill_icon.Tint = isOpen ? Colour.White : Greyed;
        skill_name.Text = LangUtil.getStr(skillObj.Record.name);
        skill_name.Alpha = isOpen ? 1 : 0.6f;
        skill_level_obj.Active = isOpen;
        lock_icon.Active = !isOpen;
        skill_level.Text = $"{skillObj.curLevel}";
        // Level 19 is still green, level 20 white.
        skill_level.Tint = skillObj.curLevel < GreenBelow ? Growing : Colour.White;
        // Rows 1 and 2 have an arrow to the skill below; row 3 is the last and has none.
        arrow.Active = skillObj.row < TrainingRules.Rows;
    }

    public void OnClick()
    {
        Audio_Util.Play("ui_science_select");
        Choose();
    }

    public void Choose()
    {
        RowList.Choose(ref Registry.ChosenGuildSkill, this);
        Registry.GuildWindows.SkillWindow.showSkillInfo(this);
    }

    public void showChooseBg() => choose_img.Active = true;

    public void hideChooseBg() => choose_img.Active = false;
}

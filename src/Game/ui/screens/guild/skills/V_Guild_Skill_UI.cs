/*
 * Shows the guild's skills in a grid and sells one level at a time for guild points. Opening fills
 * the grid from Registry.Player.GuildSkills and chooses the first node; showSkillInfo draws the
 * details, price and button of a node. The up button runs skillWorkOver, which buys for the node
 * in Registry.ChosenGuildSkill, so a node must be chosen first. Payment, level and save go through
 * one SaveUtil.AllOrNothing call, and the window is redrawn only afterwards.
 */
namespace EmberWilds;

/// <summary>The window of the training wall, where a member buys skills with his points.</summary>
public sealed class V_Guild_Skill_UI : Component
{
    public SceneObject skillMain,
        skillItemPb,
        skill_close_btn,
        skill_locked_mark,
        skill_complete_mark;
    public Grid uiSkillGrid;
    public Label skill_info_name,
        skill_info_desc,
        skill_info_p_1,
        skill_info_p_2,
        skill_info_level,
        skill_info_tip,
        need_point_txt,
        guild_point_txt;
    public Image skill_info_icon;
    public Widget skill_burst;
    public Button skill_up_btn;
    public List<UI_GuildSkillItem> uiGuildSkillItems = [];

    private static Dictionary<string, List<GuildSkillObj>> Columns => Registry.Player.GuildSkills.Columns;

    private static Price PriceOf(GuildSkillObj skill) => new(TrainingRules.Cost(skill), Currency.GuildPoints);

    private WindowDoor RoomDoor =>
        new(skillMain, skillCloseBtnClick, Door.OpensOverAnother, Sound: "ui_open_science");
    private RowList<UI_GuildSkillItem> Nodes => field ??= new(skillItemPb, uiSkillGrid, uiGuildSkillItems);

    protected override void Awake()
    {
        skill_close_btn.OnClick(skillCloseBtnClick);
        skill_up_btn.OnClick(skillWorkOver);
    }

    public void openSkillPanel(SceneObject? btn)
    {
        if (!RoomDoor.Open())
            return;
        // The columns are merged and sorted by row, then by column, so a skill at row 1, column 2
        // comes before one at row 2, column 1.
        var rowByRow = Columns.Values.SelectMany(column => column).OrderBy(skill => (skill.row, skill.col));
        Nodes.Fill(rowByRow, (node, skill) => node.init(skill));
        Nodes.First?.Choose();
    }

    public void skillCloseBtnClick(SceneObject? btn)
    {
        // The choice is dropped only when the door reports that it closed; without a choice
        // skillWorkOver returns at once.
        if (RoomDoor.Close(btn))
            RowList.ChooseNone(ref Registry.ChosenGuildSkill);
    }

    public void showSkillInfo(UI_GuildSkillItem node)
    {
        var (skill, state) = (node.skillObj, node.State);
        var record = skill.Record;
        skill_info_icon.Art = UI_ScienceItem.Icon(record.imgId);
        skill_info_name.Text = LangUtil.getStr(record.name);
        skill_info_desc.Text = LangUtil.getStr(record.desc);
        skill_info_level.Text = $"{skill.curLevel}";
        (skill_info_p_1.Text, skill_info_p_2.Text) = ResearchTexts.Effect(record, skill.curLevel);
        (skill_info_tip.Text, skill_info_tip.Tint) = TrainingRules.Tip(state, skill);
        skill_locked_mark.Active = state is SkillState.Locked or SkillState.GuildTooLow;
        skill_complete_mark.Active = state == SkillState.Complete;
        skill_up_btn.Object.Active = state != SkillState.Complete;
        // A Ready skill that costs too much keeps the button usable but sets Refuses;
        // skillWorkOver still relies on the result of Pay.
        skill_up_btn.Usable = state == SkillState.Ready;
        skill_up_btn.Refuses = !PriceOf(skill).IsAffordable;
        need_point_txt.Text = LangUtil.getStr("消耗贡献点:{0}", PriceOf(skill).Text);
        guild_point_txt.Text = LangUtil.getStr("贡献点:{0}", SaveUtil.loadGuildContributionValue());
    }

    public void skillWorkOver(SceneObject? btn = null)
    {
        // Nothing chosen, or a chosen skill in any state but Ready, ends here before points are
        // touched.
        if (Registry.ChosenGuildSkill is not { State: SkillState.Ready, skillObj: var skill } node)
            return;
        // Set inside the callback and read after it, to tell a refused payment from a purchase.
        bool isPaid = false;
        SaveUtil.AllOrNothing(() =>
        {
            isPaid = PriceOf(skill).Pay(purpose: "联盟技能");
            if (!isPaid)
                return;
            // The level rises only after Pay has succeeded and before the save, so the saved list
            // holds the new level.
            skill.curLevel++;
            SaveUtil.SaveGuildSkillList(Columns);
        });
        if (!isPaid)
            return;
        Registry.Player.ComputeStats();
        // Each node is refreshed, not only the bought one, because the points and a level have
        // changed.
        uiGuildSkillItems.ForEach(each => each.updateInfo());
        showSkillInfo(node);
        Registry.GuildWindows.ShowDots();
        Audio_Util.Play("repair_success");
        Audio_Util.Play("ui_talent_level_up");
        Announce.Toast("升级完成");
        Cheer.Flash(skill_info_icon, skill_burst);
    }
}

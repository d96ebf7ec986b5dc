/*
 * Fills the sheet that describes the chosen talent and sets up its raise button. showTalentInfo
 * runs when a badge is chosen and again after a raise, and rewrites the whole sheet from the
 * talent's current state. It relies on WireTalents having stored the button's bright art, and on
 * the badge being in uiTalentItemList.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_Root_3
{
    public Image talent_info_icon;
    public Label talent_info_name,
        talent_info_desc,
        talent_info_level,
        talent_info_p_1,
        talent_info_p_2,
        talent_info_tip,
        talent_free_point_txt;
    public Button talent_up_btn,
        talent_close_btn,
        talentHelpBtn;

    /// <summary>The icons of the hero's skills: land mine, rage, sprint and shield.</summary>
    [Count(4)]
    public SceneObject[] talent_mini_skill_icon_arr;

    /// <summary>For most talents, each lamp stands for one level.</summary>
    [Count(5)]
    public SceneObject[] talent_lamp_arr;

    /// <summary>
    /// The raise button's usual and pressed art, stored by WireTalents before
    /// ShowWhetherPointsAreLeft first overwrites them.
    /// </summary>
    private (string Art, string Down) _brightTalentKey;

    public void showTalentInfo(UI_TalentItem cell)
    {
        var talent = cell.Talent;
        bool isFull = TalentRules.IsAtTop(talent),
            mayRise = TalentRules.MayRise(TalentTree, talent);
        talent_info_icon.Art = UI_TalentItem.IconOf(talent.Record.imgId);
        talent_info_name.Text = talent.Record.name;
        talent_info_desc.Text = talent.Record.desc;
        talent_info_level.Text = $"{talent.curLevel}";
        // Lights the level's share of the lamps, rounded up, without dividing. With five lamps,
        // level 3 of 10 lights two (0 and 10 are below 15), level 1 of 1 lights all five, and
        // level 0 lights none.
        foreach (var (i, lamp) in talent_lamp_arr.Index())
            lamp.Active = i * talent.Record.max_level < talent.curLevel * talent_lamp_arr.Length;
        // Skill numbers start at 1 and the array at 0, so a talent with Skill 0 lights no icon.
        foreach (var (i, mark) in talent_mini_skill_icon_arr.Index())
            mark.Active = i + 1 == TalentTexts.Of(talent.Record.type).Skill;

        talent_info_p_1.Text = TalentTexts.Current(talent);
        talent_info_p_2.Text = TalentTexts.Following(talent);
        // Hides the parent and not just the label, as Following has no real next level to tell of
        // here.
        talent_info_p_2.Object.Parent!.Active = !isFull;
        talent_up_btn.Object.Active = mayRise;
        ShowWhetherPointsAreLeft();
        talent_info_tip.Object.Active = !mayRise;
        talent_info_tip.Text = isFull ? LangUtil.getStr("已满级") : TalentTexts.Why(cell.Lock);
        talent_info_tip.Tint = Colour.Parse(isFull ? "25B237" : "FF5C5C");
        LetEnterGoOnFrom(cell);
    }

    /// <summary>While the shown talent can't be raised, lets the Enter key choose the next one that can.</summary>
    private void LetEnterGoOnFrom(UI_TalentItem shown)
    {
        bool isStuck = TalentTree.FreePoints > 0 && !TalentRules.MayRise(TalentTree, shown.Talent);
        // The badge must be in the list: otherwise IndexOf gives -1 and the slice below throws.
        int at = uiTalentItemList.IndexOf(shown);
        // Searches from the shown badge to the end and then from the start, so with six badges and
        // at = 4 the order is 4, 5, 0, 1, 2, 3. Badges under an inactive parent are passed over,
        // since the player can't see them.
        var next = isStuck
            ? uiTalentItemList[at..]
                .Concat(uiTalentItemList[..at])
                .FirstOrDefault(badge =>
                    badge.Object.Parent!.Active && TalentRules.MayRise(TalentTree, badge.Talent)
                )
            : null;
        // Sets the flag on every badge, so an earlier choice is cleared; when next is null, none
        // keeps it.
        foreach (var badge in uiTalentItemList)
            badge.Object.Get<Button>().CallsForEnter = badge == next;
    }

    /// <summary>Makes the button look off while no point is left.</summary>
    private void ShowWhetherPointsAreLeft()
    {
        // Only the look changes. The button still takes taps, and talentUpClick then says that
        // points are missing.
        bool isBright = TalentTree.FreePoints > 0;
        string off = talent_up_btn.OffArt;
        (talent_up_btn.Object.Get<Image>().Art, talent_up_btn.DownArt) = isBright
            ? _brightTalentKey
            : (off, off);
        talent_up_btn.Object.FindBelow<Gleam>()!.Object.Active = isBright;
    }
}

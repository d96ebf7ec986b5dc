/*
 * Writes the current kind of hunt into the window: titles, day, rules and arena picture.
 */
namespace EmberWilds;

public partial class V_Activity_Hunting_UI
{
    public Label tab_4_tip_1_txt;

    /// <summary>All rules but the last, which is in <see cref="tab_4_tip_2_txt"/>.</summary>
    [Count(4)]
    public Label[] huntRules;

    [Count(3)]
    public SceneObject[] arenas;

    private void ShowKind()
    {
        if (HuntKind.Current is not { } kind)
            return;
        title_txt.Text = tab_4_txt.Text = tab_4_choose_txt.Text = LangUtil.getStr(kind.Name);
        tab_4_tip_1_txt.Text = $"{kind.Name}开启中-第{Registry.Account.HuntingContest.DayOfHunt}日";
        // The text has five lines: Zip puts the first four into huntRules, and the fifth, with the
        // advice, goes to the label below.
        string[] rules = kind.RulesAndAdvice.Split('\n');
        foreach (var (rule, text) in huntRules.Zip(rules))
            rule.Text = text;
        tab_4_tip_2_txt.Text = rules[^1];
        // Kinds count from 1, so number 2 shows arenas[1] alone.
        foreach (var (index, arena) in arenas.Index())
            arena.Active = index + 1 == kind.Number;
        noGuildPromptObj.Active = Registry.GuildWindows?.Membership.selfGuild == null;
    }
}

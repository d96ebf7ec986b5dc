namespace EmberWilds;

// The one panel in which every window explains its rules
public partial class V_Gameing_UI_Root_2
{
    private const int MostRules = 8;

    public SceneObject uiNormalHelpBg,
        uiNormalHelpTranform;
    public ScrollView uiNormalHelpScrollView;

    /// <summary>One for each rule with a number.</summary>
    [Count(MostRules)]
    public SceneObject[] helpCards;

    [Count(MostRules)]
    public Label[] helpRules;

    /// <summary>What follows the rules, such as a list of chances.</summary>
    public Label uiNormalHelpText;
    public Button uiNormalHelpCloseBtn;

    /// <param name="type">A <see cref="HelpTopic"/>.</param>
    public void openNormalHelp(int type)
    {
        Audio_Util.Play("ui_alert");
        uiNormalHelpBg.Active = true;
        V_Close_Win_Manager.addOpenWinToList(closeNormalHelp);
        ShowRules(HelpTexts.Of(type).Split('\n'));
        uiNormalHelpScrollView.Restart();
        Util.alertWin(uiNormalHelpTranform);
    }

    private void ShowRules(string[] lines)
    {
        int rules = lines.TakeWhile(line => line.Length > 0 && char.IsAsciiDigit(line[0])).Take(MostRules).Count();
        for (int i = 0; i < MostRules; i++)
        {
            helpCards[i].Active = i < rules;
            helpRules[i].Text = i < rules ? lines[i] : "";
        }
        uiNormalHelpText.Text = string.Join('\n', lines[rules..]).Trim('\n');
        uiNormalHelpText.Object.Active = rules < lines.Length;
    }

    public void closeNormalHelp(SceneObject? btn)
    {
        Audio_Util.Play("ui_click");
        uiNormalHelpBg.Active = false;
        Registry.vGameJewelUIRoot?.canMove = true;
        Registry.vGame2048UIRoot?.canMove = true;
        V_Close_Win_Manager.delOpenWinToList(closeNormalHelp);
    }

    public void deepHoleHelpBtnClick(SceneObject? btn) => openNormalHelp(HelpTopic.Abyss);

    private void WireHelp() => uiNormalHelpCloseBtn.OnClick(closeNormalHelp);
}

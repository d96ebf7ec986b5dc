/*
 * Shows a topic's rules in a scrolling window. openNormalHelp splits the text from HelpTexts into
 * lines, and ShowRules has HelpSheet group them and spreads them over a fixed set of rows. While
 * the window is open, closeNormalHelp is listed in OpenWindows.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_Root_2
{
    private const int MostLines = 24;

    public SceneObject uiNormalHelpBg;

    public SceneObject uiNormalHelpTranform;
    public ScrollView uiNormalHelpScrollView;

    [Count(MostLines)]
    public SceneObject[] helpLines,
        helpCards,
        helpPairs;

    [Count(MostLines)]
    public Label[] helpRules;

    /// <summary>
    /// Row i owns the entries 2i and 2i + 1, so row 3 uses 6 and 7.
    /// </summary>
    [Count(2 * MostLines)]
    public SceneObject[] helpEntries;

    [Count(2 * MostLines)]
    public Label[] helpEntryTexts;

    /// <summary>The rest of a page that has more than <see cref="MostLines"/> lines.</summary>
    public Label uiNormalHelpText;
    public Button uiNormalHelpCloseBtn;

    /// <param name="topic">A <see cref="HelpTopic"/>.</param>
    public void ShowHelp(int topic) => openNormalHelp(topic);

    public void openNormalHelp(int topic)
    {
        Audio_Util.Play("ui_alert");
        uiNormalHelpBg.Active = true;
        OpenWindows.Add(closeNormalHelp);
        ShowRules(HelpTexts.Of(topic).Split('\n'));
        uiNormalHelpScrollView.ScrollToStart();
        Util.PopUp(uiNormalHelpTranform);
    }

    private void ShowRules(string[] lines)
    {
        var page = HelpSheet.Lines(lines);
        // Visits unused rows too, so that nothing of a longer earlier page remains; for them the
        // default line has only nulls.
        for (int i = 0; i < MostLines; i++)
        {
            var (rule, first, second) = i < page.Count ? page[i] : default;
            helpLines[i].Active = i < page.Count;
            helpCards[i].Active = rule != null;
            helpRules[i].Text = rule ?? "";
            helpPairs[i].Active = first != null;
            helpEntryTexts[2 * i].Text = first ?? "";
            // Only the right entry is switched by itself, since the left one is filled whenever
            // the pair is shown.
            helpEntries[2 * i + 1].Active = second != null;
            helpEntryTexts[2 * i + 1].Text = second ?? "";
        }
        // Of a page with 26 lines, 24 fill the rows and the last 2 go into this label, with paired
        // entries joined by two spaces.
        var rest = page.Skip(MostLines);
        uiNormalHelpText.Text = string.Join(
            '\n',
            rest.Select(line => line.Rule ?? $"{line.First}  {line.Second}")
        );
        uiNormalHelpText.Object.Active = rest.Any();
    }

    public void closeNormalHelp(SceneObject? btn)
    {
        Audio_Util.Play("ui_click");
        uiNormalHelpBg.Active = false;
        // Moves are allowed again in whichever of the two games has a window.
        Registry.JewelGameWindow?.canMove = true;
        Registry.NumberGameWindow?.canMove = true;
        OpenWindows.Remove(closeNormalHelp);
    }

    public void deepHoleHelpBtnClick(SceneObject? btn) => ShowHelp(HelpTopic.Abyss);

    private void WireHelp() => uiNormalHelpCloseBtn.OnClick(closeNormalHelp);
}

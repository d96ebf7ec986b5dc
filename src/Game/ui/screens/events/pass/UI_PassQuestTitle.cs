/*
 * Draws the tab of one season week and loads that week's quests when it is clicked. The chosen tab
 * is kept in Registry.ChosenSeasonWeek, so choosing one tab can put out another without a list of
 * them all. init chooses the tab of the current week by itself.
 */
namespace EmberWilds;

/// <summary>The tab of a week, in the line above the season's quests.</summary>
public sealed class UI_PassQuestTitle : Component
{
    private const int DaysOfWeek = 7;

    private static readonly Colour Chosen = Colour.FromBytes(75, 255, 255),
        Later = Colour.FromBytes(109, 109, 109);

    /// <summary>Number of the week in the season, from 1.</summary>
    public int weekNo;

    public Label title_name_txt;
    public SceneObject skipImg;
    public SceneObject new_icon;
    public SceneObject lamp;
    public SceneObject ring;

    private static V_Gameing_UI_Pass_Sys Window => Registry.Hud.SeasonPassWindow;
    private bool HasBegun => weekNo <= Registry.Account.SeasonWeek;

    public void init(int no)
    {
        weekNo = no;
        title_name_txt.Text = LangUtil.getStr("第{0}周", $"{no}");
        skipImg.Active = no < Consts.WeeksInSeason;
        lamp.Active = HasBegun;
        // Sets the resting look first, so a tab that is used again doesn't keep its old ring.
        deChooseMy();
        if (no == Registry.Account.SeasonWeek)
            chooseMy();
        else if (!HasBegun)
            title_name_txt.Tint = Later;
    }

    public void chooseMy()
    {
        // The remembered tab may have been destroyed since, hence the check of Exists before it is
        // touched.
        if (Registry.ChosenSeasonWeek is { Exists: true } before)
            before.deChooseMy();
        Registry.ChosenSeasonWeek = this;
        title_name_txt.Tint = Chosen;
        ring.Active = true;
    }

    public void deChooseMy()
    {
        title_name_txt.Tint = HasBegun ? Colour.White : Later;
        ring.Active = false;
    }

    protected override void Awake() => Object.OnClick(Choose);

    private void Choose(SceneObject? btn)
    {
        // A week to come only tells when it opens, and a click on the chosen tab does nothing, so
        // its quests aren't loaded again.
        if (!HasBegun)
            TellOpening();
        else if (Registry.ChosenSeasonWeek != this)
        {
            Window.showCurQusetList(weekNo);
            chooseMy();
        }
    }

    private void TellOpening()
    {
        // Week 1 opens with the season, so one week is taken off: week 3 opens 7 * (3 - 1) = 14
        // days after the start.
        var opening = Registry.Account.curSeasonStartTime.AddDays(DaysOfWeek * (weekNo - 1));
        string daysAndHours = ClacUtil.DaysAndHours(opening, Registry.ServerNow, countsBegunHour: true);
        Announce.Toast(daysAndHours + "后开启", seconds: 1);
    }
}

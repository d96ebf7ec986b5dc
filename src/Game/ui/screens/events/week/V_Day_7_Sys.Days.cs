namespace EmberWilds;

// The seven days of a week in the event for new servers, each with a shop and groups of quests
public partial class V_Day_7_Sys
{
    /// <summary>How many lists a day has at most.</summary>
    private const int MostTitles = 6;

    public SceneObject tab1_for_charge_tip;

    [Count(DaysOfWeek)]
    public SceneObject[] day_btn_arr,
        day_choose_btn_arr,
        day_lock_arr;

    [Count(DaysOfWeek)]
    public Label[] dayNames;

    [Count(DaysOfWeek)]
    public Label[] chosenDayNames;

    [Count(MostTitles)]
    public Button[] tab1_title_btn_arr;

    [Count(MostTitles)]
    public SceneObject[] tab1_title_btn_choose_arr;

    [Count(MostTitles)]
    public Label[] tab1_title_txt_arr;

    /// <summary>The day that is shown, 1 to 7 in both weeks.</summary>
    public int last_click_day = 1;

    /// <summary>
    /// The day since the server opened, from 1, but at least the first day of the shown week. So a week that has
    /// begun stays open when the server's clock is set back.
    /// </summary>
    private int Today => Math.Max(Registry.ServerDay, IsFirstWeek ? 1 : DaysOfWeek + 1);
    private int DaysBefore => IsFirstWeek ? 0 : DaysOfWeek;

    /// <summary>The number of the shop among the day's lists, from 1.</summary>
    private int ShopTitle => IsFirstWeek ? 2 : 1;

    private Dictionary<int, string[]> Titles => IsFirstWeek ? DayTitles.FirstWeek : DayTitles.SecondWeek;

    public void openTabBg1()
    {
        ShowPadlocks();
        day_ckick(Today);
    }

    public void BeginDay()
    {
        if (day_7_main.Active)
            ShowPadlocks();
    }

    /// <param name="day">1 to 7: a day of the shown week. From 8 on: the day since the server opened.</param>
    public void day_ckick(int day)
    {
        int serverDay = day > DaysOfWeek ? Math.Min(day, DaysBefore + DaysOfWeek) : DaysBefore + day;
        if (Today < serverDay)
        {
            Announce.Toast($"新服开启还未到第{serverDay}天，请稍作等待");
            return;
        }
        last_click_day = serverDay - DaysBefore;
        checkCurTitleAlertPoint(last_click_day);
        showDayChoose();
        tab1_title_btn_click(title: 1);
    }

    public void showDayChoose()
    {
        new TabBar(day_btn_arr, day_choose_btn_arr).Show(last_click_day);
        string[] titles = Titles[last_click_day];
        for (int i = 0; i < MostTitles; i++)
        {
            tab1_title_btn_arr[i].Object.Active = i < titles.Length;
            if (i < titles.Length)
                tab1_title_txt_arr[i].Text = titles[i];
        }
    }

    /// <param name="title">Counted from 1.</param>
    public void tab1_title_btn_click(int title)
    {
        clearTab1Grid();
        tab1_for_charge_tip.Active = title < ShopTitle;
        if (title < ShopTitle)
            showChargeList();
        else if (title == ShopTitle)
            showShopList();
        else
            showQuestList(title - ShopTitle);
        showTitleChoose(title);
    }

    public void showTitleChoose(int tab)
    {
        foreach (var (i, mark) in tab1_title_btn_choose_arr.Index())
            mark.Active = i + 1 == tab;
    }

    private void ShowPadlocks()
    {
        foreach (var (i, padlock) in day_lock_arr.Index())
            padlock.Active = DaysBefore + i + 1 > Today;
    }

    private void NameDays()
    {
        for (int i = 0; i < DaysOfWeek; i++)
            dayNames[i].Text = chosenDayNames[i].Text = $"第{DaysBefore + i + 1}天";
    }

    private void WireDays()
    {
        new TabBar(day_btn_arr, day_choose_btn_arr) { PageDepth = 1 }.Bind(day_ckick);
        tab1_title_btn_arr.OnClickAt(i => tab1_title_btn_click(i + 1));
        foreach (var title in tab1_title_btn_arr)
        {
            title.PageDepth = 2;
            title.Object.Add(new TabNews());
        }
    }
}

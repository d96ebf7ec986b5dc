namespace EmberWilds;

public partial class V_Gameing_UI_Guild_Sys
{
    public SceneObject guildSalaryPanel,
        guildSalaryItemPb,
        btn_guild_salary_close;
    public Label lbl_guild_all_donate;
    public Grid guildSalaryGrid;

    /// <summary>The row of the ninth day, which comes first in the list.</summary>
    public UI_GuildSalaryItem fixeddSalaryItem;

    /// <summary>The nine days of the cycle; the ninth comes first.</summary>
    public List<GuildSalaryData> guildSalaryData = [];

    public List<UI_GuildSalaryItem> uiSalaryItem = [];

    private WindowDoor SalaryDoor =>
        new(guildSalaryPanel, closeGuildSalaryPanelBtnClick, Door.OpensOverAnother);
    private RowList<UI_GuildSalaryItem> SalaryRows =>
        field ??= new(guildSalaryItemPb, guildSalaryGrid, uiSalaryItem);

    private void WireSalary()
    {
        btn_guild_salary_close.OnClick(closeGuildSalaryPanelBtnClick);
        initSalaryData();
    }

    public void initSalaryData()
    {
        guildSalaryData = SalaryCycle.Read();
        if (BeginNextCycle())
            guildSalaryData = SalaryCycle.Read();
    }

    public void openGuildSalaryPanel(SceneObject? btn)
    {
        if (SalaryDoor.Open())
            ShowGuildSalaryPanelData();
    }

    public void closeGuildSalaryPanelBtnClick(SceneObject? btn) => SalaryDoor.Close(btn);

    public void ShowGuildSalaryPanelData()
    {
        lbl_guild_all_donate.Text = LangUtil.getStr("本期累计贡献:{0}", $"{GuildData.ContributedThisCycle()}");
        Show(fixeddSalaryItem, guildSalaryData[0]);
        SalaryRows.Fill(guildSalaryData.Skip(1).OrderBy(Turn), Show);

        void Show(UI_GuildSalaryItem row, GuildSalaryData day)
        {
            row.SetCallBack(updateSalaryPanel);
            row.init(day);
        }
    }

    /// <summary>Begins a new cycle when all days are claimed. Returns whether it has begun.</summary>
    public bool isNeedUpdateSalaryData()
    {
        guildSalaryData.ForEach(day => day.CheckCanGet());
        if (!guildSalaryData.TrueForAll(day => day.RewardTaken == 1))
            return false;
        SalaryCycle.Begin();
        return true;
    }

    /// <inheritdoc cref="isNeedUpdateSalaryData"/>
    public bool BeginNextCycle() => isNeedUpdateSalaryData();

    /// <summary>Updates the list after a claim.</summary>
    public void updateSalaryPanel()
    {
        if (BeginNextCycle())
        {
            initSalaryData();
            ShowGuildSalaryPanelData();
            ErrorLine.Show("本期数据刷新成功", seconds: 2);
        }
        ShowDots();
    }

    /// <summary>Below the ninth day, the list begins with the days whose pay can be taken and ends with the paid ones.</summary>
    private static int Turn(GuildSalaryData day) =>
        day.RewardTaken == 1 ? 2
        : day.canGet == 1 ? 0
        : 1;
}

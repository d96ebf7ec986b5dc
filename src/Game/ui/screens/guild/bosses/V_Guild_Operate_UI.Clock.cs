namespace EmberWilds;

public partial class V_Guild_Operate_UI
{
    /// <summary>The server's time as it came with the list, plus the seconds since then.</summary>
    public DateTime serverTime;

    /// <summary>Seconds until the rows count down again.</summary>
    public float timeTip;

    protected override void Update()
    {
        if (!guild_operate_list_main.Active)
            return;
        timeTip -= Clock.RealDelta;
        if (curShowBoss != null && guild_operate_battle_main.Active)
            ShowFlight(curShowBoss);
        if (uiGuildItem.Count > 0 && timeTip <= 0)
            CountOn();
    }

    /// <summary>Counts the rows down by a second.</summary>
    private void CountOn()
    {
        timeTip = 1;
        bool hasOneFled = false;
        foreach (var row in uiGuildItem)
            if (row.GetStatus() != GuildOperateBoss.Fled)
                row.updateTime(serverTime);
            else if (row.Object.Active)
                (row.Object.Active, hasOneFled) = (false, true);
        if (hasOneFled)
            Rows.LayOut(backToStart: false);
        serverTime = serverTime.AddSeconds(1);
    }
}

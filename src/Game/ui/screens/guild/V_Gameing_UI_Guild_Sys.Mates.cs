namespace EmberWilds;

// While the player is at home, the game asks the server again and again what other members have changed in the guild
public partial class V_Gameing_UI_Guild_Sys
{
    private const float ListenAgainSeconds = 10;

    /// <summary>
    /// The names under which the guild list and the guild's hall stand in <see cref="OpenWindows.curOpenWinList"/>.
    /// </summary>
    private const string ListOnTop = nameof(V_Gameing_UI_Guild_Sys) + "." + nameof(closeGuildListPaneBtnClick),
        HallOnTop = nameof(V_Gameing_UI_Guild_Sys) + "." + nameof(closeGuildHallPanelBtnClick);

    private float _listensAgainIn;

    /// <summary>True while another window lies over the guild's hall or the guild list.</summary>
    private bool IsInRoom =>
        IsHouseOpen && !IsHallInFront && OpenWindows.curOpenWinList is not [ListOnTop, ..];

    private bool IsHallInFront => guildHallPanel.Active && OpenWindows.curOpenWinList is [HallOnTop, ..];

    protected override void Update()
    {
        _listensAgainIn -= Clock.RealDelta;
        if (_listensAgainIn <= 0 && IsHallInFront)
            ListenToMates();
    }

    public void ListenToMates()
    {
        if (PlayerLevel < Consts.GuildOpensAt || IsInRoom)
            return;
        _listensAgainIn = ListenAgainSeconds;
        MyHttpUtil.getUserGuildInfoQuietly(json =>
        {
            if (IsInRoom)
                return;
            string? news = TakePlace(json);
            ShowDots();
            TellOfPlace(news);
            if (news == null && IsHallInFront)
                ShowGuild();
        });
    }
}

namespace EmberWilds;

// The player joins a guild, a chosen one or any that takes him
public partial class V_Gameing_UI_Guild_Sys
{
    /// <summary>The button that lets the server choose a guild for the player.</summary>
    public SceneObject btn_quick_join;

    /// <param name="code">What has come of an application: <see cref="UI_GuildItem.Waits"/> or <see cref="UI_GuildItem.JoinedAtOnce"/>.</param>
    public void joinGuildCallBack(int code)
    {
        if (code == UI_GuildItem.JoinedAtOnce)
            MoveIn();
    }

    public void btn_quick_join_onClick(SceneObject? btn)
    {
        Audio_Util.Play("ui_click");
        MyHttpUtil.quickJoinGuild(reply =>
        {
            if (reply.IsDone())
                MoveIn();
        });
    }

    /// <summary>
    /// Leads the player from the list into his new guild. When he has closed the list meanwhile, the hall isn't
    /// opened.
    /// </summary>
    private void MoveIn()
    {
        if (!guildListPanel.Active)
        {
            getGuildInfo();
            return;
        }
        closeGuildListPaneBtnClick();
        openGuildWindow();
    }
}

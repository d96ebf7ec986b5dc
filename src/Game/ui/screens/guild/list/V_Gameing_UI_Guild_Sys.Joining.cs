namespace EmberWilds;

public partial class V_Gameing_UI_Guild_Sys
{
    public SceneObject btn_quick_join;

    /// <param name="code"><see cref="UI_GuildItem.Waits"/> or <see cref="UI_GuildItem.JoinedAtOnce"/>.</param>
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

    /// <summary>When he has closed the list meanwhile, the hall isn't opened.</summary>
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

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

    /// <summary>Opens the guild's hall, unless the player has closed the list meanwhile.</summary>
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

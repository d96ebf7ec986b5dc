namespace EmberWilds;

public partial class V_Activity_Hunting_UI
{
    public SceneObject btn_ranking_open;
    public SceneObject btn_open_red_point;
    public Label btn_ranking_txt;
    public SceneObject tab_hunt_new_icon;

    /// <summary>
    /// Shows the button while a hunt runs, if the player owns the shelter and is in his own camp or shelter.
    /// </summary>
    public void checkShowBtn()
    {
        Registry.Account.HuntingContest.SettleOrOpen();
        if (!Registry.Account.HuntingContest.isOpen || !V_Gameing_UI_Root.HasEventKeys)
            return;
        btn_ranking_open.Active = true;
        UpdateRedPoint();
        if (HuntKind.Current is { } kind)
            btn_ranking_txt.Text = LangUtil.getStr(kind.Name);
        Registry.Hud.ArrangeTopKeys();
    }

    public void UpdateRedPoint() =>
        btn_open_red_point.Active = tab_hunt_new_icon.Active =
            Registry.Account.HuntingContest.isOpen
            && Registry.Account.HuntingContest.FreeEntriesLeft > 0
            && Registry.Player.curLevel >= OpenLevel;
}

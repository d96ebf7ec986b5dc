namespace EmberWilds;

// The hunt's button at the top of the screen, and the red dots for a free try
public partial class V_Activity_Hunting_UI
{
    /// <summary>The hunt's button at the top of the screen.</summary>
    public SceneObject btn_ranking_open;

    /// <summary>The red dot on the hunt's button at the top of the screen.</summary>
    public SceneObject btn_open_red_point;
    public Label btn_ranking_txt;

    /// <summary>The red dot on the last tab, shown while a free try is left.</summary>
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

    /// <summary>
    /// Marks the button and the last tab while the player has a free try left today and the level for the hunt.
    /// </summary>
    public void UpdateRedPoint() =>
        btn_open_red_point.Active = tab_hunt_new_icon.Active =
            Registry.Account.HuntingContest.isOpen
            && Registry.Account.HuntingContest.FreeEntriesLeft > 0
            && Registry.Player.curLevel >= OpenLevel;
}

namespace EmberWilds;

// The key that opens the hunt, and the dots for a free entry
public partial class V_Activity_Hunting_UI
{
    /// <summary>The key at the top of a hub.</summary>
    public SceneObject btn_ranking_open;

    /// <summary>Its dot.</summary>
    public SceneObject btn_open_red_point;
    public Label btn_ranking_txt;

    /// <summary>On the last tab: a free entry is left.</summary>
    public SceneObject tab_hunt_new_icon;

    /// <summary>Also when the last hunt was settled, wherever the player is by then.</summary>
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

    /// <summary>A free entry of today is left, and the player is let in.</summary>
    public void UpdateRedPoint() =>
        btn_open_red_point.Active = tab_hunt_new_icon.Active =
            Registry.Account.HuntingContest.isOpen
            && Registry.Account.HuntingContest.FreeEntriesLeft > 0
            && Registry.Player.curLevel >= OpenLevel;
}

namespace EmberWilds;

// The one panel in which every window explains its rules
public partial class V_Gameing_UI_Root_2
{
    public SceneObject uiNormalHelpBg,
        uiNormalHelpTranform;
    public ScrollView uiNormalHelpScrollView;
    public Label uiNormalHelpText;
    public Button uiNormalHelpCloseBtn;

    /// <param name="type">A <see cref="HelpTopic"/>.</param>
    public void openNormalHelp(int type)
    {
        Audio_Util.Play("ui_alert");
        uiNormalHelpBg.Active = true;
        V_Close_Win_Manager.addOpenWinToList(closeNormalHelp);
        uiNormalHelpText.Text = HelpTexts.Of(type);
        uiNormalHelpScrollView.Restart();
        Util.alertWin(uiNormalHelpTranform);
    }

    public void closeNormalHelp(SceneObject? btn)
    {
        Audio_Util.Play("ui_click");
        uiNormalHelpBg.Active = false;
        Registry.vGameJewelUIRoot?.canMove = true;
        Registry.vGame2048UIRoot?.canMove = true;
        V_Close_Win_Manager.delOpenWinToList(closeNormalHelp);
    }

    public void deepHoleHelpBtnClick(SceneObject? btn) => openNormalHelp(HelpTopic.Abyss);

    private void WireHelp() => uiNormalHelpCloseBtn.OnClick(closeNormalHelp);
}

/*
 * Holds the parts of a quest row and switches it to its finished look, in which the running mark
 * and the speed-up key are hidden.
 */
namespace EmberWilds;

/// <summary>Row of a list: special-quest, survivor-dispatch and reward-display rows.</summary>
public partial class UI_SurviorQuestItem : Component
{
    public SurviorQuestObj? surviorQuestObj;
    public Label time_txt;
    public SceneObject hasOverTip,
        doingTip,
        new_icon,
        speedUpBtn;

    /// <summary>
    /// False also when a parent is hidden, so a row in a closed window doesn't count as shown.
    /// </summary>
    public bool IsShown => Object.ActiveInHierarchy;

    public void ShowTimeLeft(string left) => time_txt.Text = LangUtil.getStr("剩余: {0}", left);

    public void ShowFinished()
    {
        hasOverTip.Active = new_icon.Active = true;
        doingTip.Active = speedUpBtn.Active = false;
    }

    public void AdViewOver(bool isWatched) => NotBuilt.Yet();
}

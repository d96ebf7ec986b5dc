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
}

namespace EmberWilds;

// The signs over a facility, one of each kind for each look
public partial class M_Can_Talk
{
    /// <summary>Over whatever he can turn to now, one for each look.</summary>
    public SceneObject? talk_icon,
        talk_icon_1,
        talk_icon_2,
        talk_icon_3,
        talk_icon_4,
        talk_icon_5;

    /// <summary>The drill has no second look: its scene puts the sign that it can be raised here.</summary>
    public ref SceneObject? CanBeRaisedSign => ref talk_icon_1;

    /// <summary>Over a facility where work goes on, or that has something for the player; one for each look.</summary>
    public SceneObject? working_icon,
        working_icon_1,
        working_icon_2,
        working_icon_3,
        working_icon_4,
        working_icon_5;

    /// <summary>Work goes on there, or something waits for the player.</summary>
    public ref SceneObject? WorkOrCallSign => ref working_icon;

    /// <summary>The way to the survival mode has no second look: its scene puts the sign of a gift here.</summary>
    public ref SceneObject? GiftSign => ref working_icon_1;

    /// <summary>Shows or hides the bubble over it, and returns that.</summary>
    public SceneObject? showTalkIcon(bool isShow)
    {
        var icon = TalkIconOf(Look);
        icon?.Active = isShow;
        return icon;
    }

    public void showWorkingIcon(bool isShow) => WorkingIconOf(Look)?.Active = isShow;

    /// <summary>The sign that there is work here, or something to fetch.</summary>
    public void ShowWorkOrCallSign(bool isShow) => showWorkingIcon(isShow);

    private SceneObject? TalkIconOf(int look) =>
        Pick(look, talk_icon, CanBeRaisedSign, talk_icon_2, talk_icon_3, talk_icon_4, talk_icon_5);

    private SceneObject? WorkingIconOf(int look) =>
        Pick(look, WorkOrCallSign, GiftSign, working_icon_2, working_icon_3, working_icon_4, working_icon_5);
}

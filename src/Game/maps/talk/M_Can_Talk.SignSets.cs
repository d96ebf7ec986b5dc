namespace EmberWilds;

// The signs over a facility. Each kind of sign has one object for each skin of the facility
public partial class M_Can_Talk
{
    /// <summary>The speech bubble that says that the player can use the point, one for each skin.</summary>
    public SceneObject? talk_icon,
        talk_icon_1,
        talk_icon_2,
        talk_icon_3,
        talk_icon_4,
        talk_icon_5;

    /// <summary>
    /// The sign for a drill that can be raised. The drill has no second skin, so its scene keeps the sign in this field.
    /// </summary>
    public ref SceneObject? CanBeRaisedSign => ref talk_icon_1;

    /// <summary>The sign for work in progress or for something to fetch, one for each skin.</summary>
    public SceneObject? working_icon,
        working_icon_1,
        working_icon_2,
        working_icon_3,
        working_icon_4,
        working_icon_5;

    public ref SceneObject? WorkOrCallSign => ref working_icon;

    /// <summary>
    /// The sign that a gift waits at the entrance. The entrance has no second skin, so its scene keeps the sign in this
    /// field.
    /// </summary>
    public ref SceneObject? GiftSign => ref working_icon_1;

    public SceneObject? showTalkIcon(bool isShow)
    {
        var icon = TalkIconOf(Look);
        icon?.Active = isShow;
        return icon;
    }

    public void showWorkingIcon(bool isShow) => WorkingIconOf(Look)?.Active = isShow;

    public void ShowWorkOrCallSign(bool isShow) => showWorkingIcon(isShow);

    private SceneObject? TalkIconOf(int look) =>
        Pick(look, talk_icon, CanBeRaisedSign, talk_icon_2, talk_icon_3, talk_icon_4, talk_icon_5);

    private SceneObject? WorkingIconOf(int look) =>
        Pick(look, WorkOrCallSign, GiftSign, working_icon_2, working_icon_3, working_icon_4, working_icon_5);
}

namespace EmberWilds;

/// <summary>The row of a member or an applicant.</summary>
public abstract class GuildPerson : Component
{
    public Label title_txt,
        name_txt,
        lv_txt;

    public Button viewBtn;
    public GuildDoll doll;

    /// <summary>The tween that lets a red name glow.</summary>
    public AttachedTween tweenColor;

    public Action<MemberAction>? callBack;

    protected GearLook GearView => field ??= new(viewBtn);

    public void SetCallBack(Action<MemberAction> callback) => callBack = callback;

    /// <param name="nameLook">The colour of the name, and the titles beside it.</param>
    protected void DrawPerson(string id, string name, string nameLook, int level, GuildLook look)
    {
        doll.Show(id, look);
        GearView.Set(id, name);
        var shown = ShownName.Read(nameLook);
        name_txt.Text =
            name == "" ? LangUtil.getOneEnName(Util.rndInt(0, LangUtil.nameArr.Length)) : Markup.Quoted(name);
        shown.Show(name_txt, tweenColor, Colour.White);
        title_txt.Text = shown.Titles;
        lv_txt.Text = LangUtil.getStr("等级:{0}", $"{level}");
    }
}

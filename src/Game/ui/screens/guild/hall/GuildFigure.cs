namespace EmberWilds;

/// <summary>The figure of a member who stands in the hall. A tap shows his gear, unless he is the player himself.</summary>
public sealed class GuildFigure : Component
{
    public GuildDoll doll;
    public Label name_txt;
    public Button touch_area;

    private GearLook Look => field ??= new(touch_area);

    public void Show(GuildMemberData member)
    {
        Object.Active = true;
        name_txt.Text = ShownName.Of(member.name, otherwise: "神秘组织");
        doll.Show(member.id, member.look);
        touch_area.Object.Active = member.id != Registry.UserId;
        Look.Set(member.id, member.name);
    }
}

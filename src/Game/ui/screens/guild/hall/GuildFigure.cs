using System.Text.Json;
using static EmberWilds.MyGameGolbal;

namespace EmberWilds;

/// <summary>A member in his own gear, as he stands in the hall.</summary>
public sealed class GuildFigure : Component
{
    private const int GearPictures = 5,
        GearOfOthers = 4;

    public Image body;

    [Count(GearPictures)]
    public Image[] clothes;
    public Label name_txt;
    public Button touch_area;

    /// <summary>Steps forward when he is dressed.</summary>
    public SceneObject figure;

    private string _id = "";

    private GearLook Look => field ??= new(touch_area);

    public void Empty()
    {
        _id = "";
        Object.Active = false;
    }

    public void Show(GuildMemberData member)
    {
        bool isNew = _id != member.id;
        _id = member.id;
        Object.Active = true;
        name_txt.Text = ShownName.Of(member.name, "神秘组织");
        if (_id == server_user_id)
        {
            touch_area.Object.Active = false;
            new Doll(body, clothes).ShowPlayer();
            figure.Active = true;
            return;
        }
        touch_area.Object.Active = true;
        Look.Set(member.id, member.name);
        if (!isNew)
            return;
        figure.Active = false;
        clothes[GearOfOthers].Art = ""; // their profiles tell of no more
        MyHttpUtil.getPlayerLook(member.id, look => Dress(member.id, look));
    }

    /// <summary>By then somebody else may stand here.</summary>
    private void Dress(string id, JsonElement look)
    {
        if (id == _id)
            figure.Active = vGameingUIRoot!.TryDress(
                [.. clothes[..GearOfOthers], body],
                look.Text("equip_list"),
                look.Text("item_about_list_2"),
                look.Text("player_skin", "0")
            );
    }
}

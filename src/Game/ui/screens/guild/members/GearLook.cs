using System.Text.Json;
using static EmberWilds.MyGameGolbal;

namespace EmberWilds;

/// <summary>A key that shows somebody in his gear. He is asked for once.</summary>
public sealed class GearLook(Button key)
{
    private string _id = "",
        _name = "";
    private JsonElement? _gear;

    public void Set(string id, string name)
    {
        (_id, _name, _gear) = (id, name, null);
        key.Usable = true;
        key.OnClick(clickViewBtn);
    }

    public void clickViewBtn(SceneObject? btn)
    {
        Audio_Util.Play("ui_click");
        if (_gear is { } known)
            Show(known);
        else if (_id == "")
            Announce.Toast("暂时无法获得该玩家信息", 2);
        else
            Ask(_id);
    }

    /// <summary>By the time of the answer the key may stand beside somebody else, or be gone.</summary>
    private void Ask(string id)
    {
        key.Usable = false;
        vGameingUIRoot3!.AskForPlayer(
            id,
            isAwaited: () => key.IsAlive && key.Object.ActiveInHierarchy && _id == id,
            Show,
            ended: () => key.Usable = true
        );
    }

    private void Show(JsonElement gear)
    {
        if (!gear.Has("base_info"))
            return;
        _gear = gear;
        vGameingUIRoot3!.showOtherPlayerInfo(gear, ShownName.Of(_name, "神秘组织"), false);
    }
}

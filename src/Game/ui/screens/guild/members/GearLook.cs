using System.Text.Json;

namespace EmberWilds;

/// <summary>A button that shows a player in his gear.</summary>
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

    /// <summary>
    /// Shows the player's gear. By the time of the server's answer the button may stand beside somebody else, or be
    /// gone.
    /// </summary>
    public void clickViewBtn(SceneObject? btn)
    {
        Audio_Util.Play("ui_click");
        string asked = _id;
        Registry.ShelterWindows.AskForPlayerOnce(
            asked,
            _gear,
            key,
            isAwaited: () => key.Exists && key.Object.ActiveInHierarchy && _id == asked,
            Show
        );
    }

    private void Show(JsonElement gear)
    {
        if (!gear.Has("base_info"))
            return;
        _gear = gear;
        Registry.ShelterWindows.showOtherPlayerInfo(
            gear,
            ShownName.Of(_name, otherwise: "神秘组织"),
            isAboveOtherWindows: false
        );
    }
}

using System.Text.Json;

namespace EmberWilds;

/// <summary>A key that shows somebody in his gear. He is asked for once.</summary>
public sealed class GearLook(Button key)
{
    private string _id = "",
        _name = "";
    private JsonElement? _gear;

    /// <summary>From now on the key shows the gear of this player.</summary>
    public void Set(string id, string name)
    {
        (_id, _name, _gear) = (id, name, null);
        key.Usable = true;
        key.OnClick(clickViewBtn);
    }

    /// <summary>By the time of the answer the key may stand beside somebody else, or be gone.</summary>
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

namespace EmberWilds;

/// <summary>The row of one of the mech's three places for wings, with the wings that hang in it.</summary>
public class UI_EqWingItem : Component
{
    public CollectObj? itemObj;

    /// <summary>From 0. The place takes only wings whose <c>subType</c> is this number plus one.</summary>
    public int curIdx;
    public WornSlot slot;
    public Image wings;
    public Label kind,
        title,
        values;
    public Button showKey,
        changeKey;

    /// <summary>The note ("显示中") on the wings that everybody sees on the mech.</summary>
    public SceneObject shown;

    /// <summary>The dot on wings that lack an accessory or a gem.</summary>
    public SceneObject hint;

    private static V_Player_Skin_UI Wardrobe => Registry.Hud.Wardrobe;

    public void init(CollectObj? item, int slotNumber)
    {
        (itemObj, this.curIdx) = (item, slotNumber);
        changeKey.OnClick(changeWing);
        showKey.OnClick(showThisNow);
        slot.Object.OnClick(itemObj == null ? changeWing : showInfo);
        updateInfo();
    }

    public void updateInfo()
    {
        kind.Text = WingTexts.Kind(curIdx);
        wings.Art = ItemPictures.WingOnMech(curIdx + 1);
        wings.Tint = itemObj == null ? new(0.1f, 0.08f, 0.18f) : Colour.White;
        changeKey.Text = itemObj == null ? "安装" : "更换";
        shown.Active = itemObj != null && itemObj == Registry.Player.Wings.ShownWing;
        showKey.Object.Active = itemObj != null && !shown.Active;
        hint.Active = itemObj != null && (itemObj.FirstStone == null || itemObj.Gems[0] == null);
        if (itemObj == null)
        {
            slot.Empty();
            title.Text = values.Text = "";
            return;
        }
        slot.Show(itemObj, Util.RarityOfStep(itemObj.wing_step), ItemSlot.Level(itemObj.wing_level));
        ItemSlot.Write(title, LangUtil.getStr(itemObj.Record.name), itemObj.Record.rarity);
        values.Text = WingTexts.Values(itemObj);
    }

    public void showThisNow(SceneObject? btn)
    {
        Registry.Player.Wings.showOne(itemObj!);
        Wardrobe.updatePlayerWingList();
        Announce.Toast("操作完成");
    }

    public void changeWing(SceneObject? btn)
    {
        Registry.Hud.closeItemInfo();
        Wardrobe.openWingList(curIdx);
    }

    public void showInfo(SceneObject? btn = null) => Registry.Hud.showItemInfo(itemObj!);
}

/*
 * Shows one buff of the current run with its frame, icon, name, effect and number of stacks. Use
 * init first: it stores the buff that updateInfo and clickIcon read.
 */
namespace EmberWilds;

/// <summary>The row of a buff held in this run, with how often it was taken.</summary>
public sealed class UI_Ji_Xian_Buff_item : Component
{
    public MapBuffObj? mapBuffObj;
    public Image rairty_img,
        buff_icon;
    public Label countLabel,
        itemName,
        effectTxt;

    public void init(MapBuffObj mapBuffObj)
    {
        this.mapBuffObj = mapBuffObj;
        rairty_img.OnClick(clickIcon);
        updateInfo();
    }

    /// <summary>
    /// Reads the stack count anew, so calling it again is enough when the same buff is taken once
    /// more.
    /// </summary>
    public void updateInfo()
    {
        var buff = mapBuffObj!.Record;
        rairty_img.Art = ItemPictures.BagFrame(buff.rarity);
        buff_icon.Art = RunBuff.Icon(buff.icon);
        countLabel.Text = ItemSlot.Times(mapBuffObj.StackCount);
        ItemSlot.Write(itemName, LangUtil.getStr(buff.name), buff.rarity);
        effectTxt.Text = RunBuff.Description(buff);
    }

    public void clickIcon(SceneObject? btn) =>
        Announce.Toast(RunBuff.Description(mapBuffObj!.Record), seconds: 3);
}

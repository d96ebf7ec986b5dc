namespace EmberWilds;

public partial class PlayerObj
{
    /// <summary>
    /// Applies the effect of an item that the player has used. The caller has lowered the count already; an empty stack
    /// leaves the bag.
    /// </summary>
    public void ApplyAndSaveUseOf(CollectObj collectObj, bool isSaveNow = true) =>
        useItemForBag(collectObj, isSaveNow);

    public void useItemForBag(CollectObj collectObj, bool isSaveNow = true)
    {
        const string origin = "背包使用";
        ApplyEffect(collectObj.Record.valueType1, collectObj.Record.value1, withoutHealBonus: false);
        ApplyEffect(collectObj.Record.valueType2, collectObj.Record.value2, withoutHealBonus: false);
        if (Registry.IsInSurvival && SurvivalBag.Items.Contains(collectObj))
        {
            SurvivalBag.SaveAfterUse(collectObj);
            return;
        }
        if (collectObj.count == 0)
        {
            Bag.delItem(collectObj, isSaveNow: true, showsNow: true, origin);
            return;
        }
        Bag.TellCountLeft(collectObj, collectObj.count);
        Registry.Hud?.ShowBagChange(collectObj); // without Announce, which would allocate memory for each shot
        if (isSaveNow)
            SaveUtil.SavePlayerItemList();
        MyHttpUtil.updateItemLog(collectObj, origin, ItemFlow.Used);
    }
}

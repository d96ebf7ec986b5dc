namespace EmberWilds;

// From the save
public partial class PlayerItemListObj
{
    public PlayerItemListObj()
    {
        itemList = SaveUtil.LoadPlayerItemList();
        foreach (var item in itemList)
        {
            if (
                item.baseData.type
                is ItemKind.Weapon
                    or ItemKind.Equipment
                    or ItemKind.MechPart
                    or ItemKind.Wing
                    or ItemKind.Pet
            )
                LinkSockets(item);
        }
        CountMoney();
        updateCount();
    }

    /// <summary>Saved sockets name their stones and gems; the items themselves lie in this list.</summary>
    private void LinkSockets(CollectObj item)
    {
        if (item.hasStoneLocalKey.Length > 0)
            item.FirstStone = getItemByLocalKey(item.hasStoneLocalKey, SocketKind.Stone);
        if (item.hasStoneLocalKey_2.Length > 0)
            item.SecondStone = getItemByLocalKey(item.hasStoneLocalKey_2, SocketKind.Stone);
        for (int i = 0; i < item.hasRockLocalKey.Length; i++)
        {
            string socket = item.hasRockLocalKey[i]; // a gem's local key, "@" and its key
            if (socket != Noted.None && getItemByLocalKey(socket.Split('@')[0], SocketKind.Gem) is { } gem)
                item.Gems[i] = gem;
        }
        item.Recompute();
    }
}

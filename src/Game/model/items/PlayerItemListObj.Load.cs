/*
 * Loads the saved bag and restores the links between items that are kept as keys. LinkSockets
 * turns the keys of stones and gems into objects of the same bag, so Items must be filled before
 * it runs.
 */
namespace EmberWilds;

public partial class PlayerItemListObj
{
    public PlayerItemListObj()
    {
        Items = SaveUtil.LoadPlayerItemList();
        foreach (var item in Items)
        {
            if (
                item.Record.type
                is ItemKind.Weapon
                    or ItemKind.Equipment
                    or ItemKind.MechPart
                    or ItemKind.Wing
                    or ItemKind.Pet
            )
                LinkSockets(item);
        }
        CountMoney();
        // Comes after the linking, because getItemByLocalKey can set an item's GemCountInSockets
        // to 0, and FillsCell reads it.
        CountCells();
    }

    private void LinkSockets(CollectObj item)
    {
        if (item.FirstStoneOwnKey.Length > 0)
            item.FirstStone = getItemByLocalKey(item.FirstStoneOwnKey, SocketKind.Stone);
        if (item.SecondStoneOwnKey.Length > 0)
            item.SecondStone = getItemByLocalKey(item.SecondStoneOwnKey, SocketKind.Stone);
        for (int i = 0; i < item.GemKeys.Length; i++)
        {
            string socket = item.GemKeys[i]; // the gem's OwnKey, "@" and its Key
            if (socket != Noted.None && getItemByLocalKey(socket.Split('@')[0], SocketKind.Gem) is { } gem)
                item.Gems[i] = gem;
        }
        item.Recompute();
    }
}

namespace EmberWilds;

// Stones and gems in the item's sockets
public partial class CollectObj
{
    public void addStone(CollectObj stone)
    {
        hasStone = stone;
        FinishStone(stone);
    }

    public void addStone_2(CollectObj stone)
    {
        hasStone_2 = stone;
        FinishStone(stone);
    }

    private void FinishStone(CollectObj stone)
    {
        stone.myStoneHasByUseCount++;
        bool isOnSomebody = is_equip_ing || myWingHasByUse || IsInMech;
        if (isOnSomebody && stone.myStoneBase?.type is StoneKind.Attack or StoneKind.Defence or StoneKind.Health)
            RefreshWearer();
        SaveUtil.SavePlayerItemList();
    }

    public void equipRock(CollectObj rock, int socketIdx)
    {
        rock.myRockHasByUseCount++;
        hasRockList[socketIdx] = rock;
        updateEquipAllClac();
        RefreshWearer();
        SaveUtil.SavePlayerItemList();
    }

    /// <summary>The follower whose window is open, else the player.</summary>
    private static void RefreshWearer()
    {
        if (Registry.ShelterWindows is { is_view_follower_info: true } window)
            (window.curFollowerId == FollowerPosts.First ? Registry.Follower : Registry.SecondFollower)?.updateAllCur();
        else
            Registry.playerObj?.RecountAll();
    }

    /// <summary>Takes over what is in the sockets of the piece it replaces, and gives that one its own, so that nothing gets lost.</summary>
    public void TakeSocketsOf(CollectObj outgoing)
    {
        for (int i = 0; i < hasRockList.Length; i++)
        {
            if (outgoing.hasRockList[i] != null)
                (hasRockList[i], outgoing.hasRockList[i]) = (outgoing.hasRockList[i], hasRockList[i]);
        }
        if (outgoing.hasStone != null)
        {
            (hasStone, outgoing.hasStone) = (outgoing.hasStone, hasStone);
            (hasStoneLocalKey, outgoing.hasStoneLocalKey) = (outgoing.hasStoneLocalKey, hasStoneLocalKey);
        }
        if (outgoing.hasStone_2 != null)
        {
            (hasStone_2, outgoing.hasStone_2) = (outgoing.hasStone_2, hasStone_2);
            (hasStoneLocalKey_2, outgoing.hasStoneLocalKey_2) = (outgoing.hasStoneLocalKey_2, hasStoneLocalKey_2);
        }
    }
}

/*
 * Puts accessories and gems into an item's sockets and moves them to the piece that takes its
 * place. Fitting one raises its count of used sockets, refreshes the wearer's values where needed
 * and saves the item list. SwapSocketsWith only exchanges contents: it neither recomputes nor
 * saves, so that is left to its caller.
 */
using System.Text.Json.Serialization;

namespace EmberWilds;

public partial class CollectObj
{
    public void addStone(CollectObj stone)
    {
        FirstStone = stone;
        FinishStone(stone);
    }

    public void PutIntoFirstSocket(CollectObj stone) => addStone(stone);

    public void addStone_2(CollectObj stone)
    {
        SecondStone = stone;
        FinishStone(stone);
    }

    public void PutIntoSecondSocket(CollectObj stone) => addStone_2(stone);

    private void FinishStone(CollectObj stone)
    {
        stone.StoneCountInSockets++;
        // Only accessories for attack, defence or health make the wearer's values be computed
        // again, and only if the item is in use.
        bool isOnSomebody = IsWorn || IsWingFitted || IsInMech;
        if (
            isOnSomebody
            && stone.StoneRecord?.type is StoneKind.Attack or StoneKind.Defence or StoneKind.Health
        )
            RefreshWearer();
        SaveUtil.SavePlayerItemList();
    }

    /// <summary>The first socket is 0.</summary>
    public void equipRock(CollectObj rock, int socket)
    {
        // The order matters: the gem must be in its socket before Recompute counts it, and the
        // item's values must be ready before the wearer adds them up.
        rock.GemCountInSockets++;
        Gems[socket] = rock;
        Recompute();
        RefreshWearer();
        SaveUtil.SavePlayerItemList();
    }

    /// <summary>Computes the values of the fighter who wears the item.</summary>
    private static void RefreshWearer()
    {
        // The item doesn't know its wearer, so the open window decides. With a follower's sheet
        // open it is the follower shown there, otherwise the player.
        if (Registry.ShelterWindows is { IsFollowerSheetOpen: true } window)
            (
                window.ShownFollower == FollowerPosts.First ? Registry.Follower : Registry.SecondFollower
            )?.ComputeStats();
        else
            Registry.Player?.ComputeBonusesAndStats();
    }

    /// <summary>Exchanges accessories and gems with the piece that this one replaces, so that nothing gets lost.</summary>
    public void SwapSocketsWith(CollectObj outgoing)
    {
        // Only places that the outgoing piece has filled are exchanged. If it has a gem in socket
        // 0 alone, this piece's gem in socket 1 stays where it is.
        for (int i = 0; i < Gems.Length; i++)
        {
            if (outgoing.Gems[i] != null)
                (Gems[i], outgoing.Gems[i]) = (outgoing.Gems[i], Gems[i]);
        }
        // The accessory and its key move together, because the save names the accessory by that
        // key.
        if (outgoing.FirstStone != null)
        {
            (FirstStone, outgoing.FirstStone) = (outgoing.FirstStone, FirstStone);
            (FirstStoneOwnKey, outgoing.FirstStoneOwnKey) = (outgoing.FirstStoneOwnKey, FirstStoneOwnKey);
        }
        if (outgoing.SecondStone != null)
        {
            (SecondStone, outgoing.SecondStone) = (outgoing.SecondStone, SecondStone);
            (SecondStoneOwnKey, outgoing.SecondStoneOwnKey) = (outgoing.SecondStoneOwnKey, SecondStoneOwnKey);
        }
    }

    public CollectObj? getOneRockByIdx(int socket) => Gems[socket];
}

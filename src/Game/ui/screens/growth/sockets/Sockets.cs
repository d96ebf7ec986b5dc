namespace EmberWilds;

/// <summary>What the button on the card of a gem or an accessory does.</summary>
public enum SocketAction
{
    /// <summary>No button: the card shows what lies in the socket already.</summary>
    None,
    Change,
    Insert,
    ChooseForMerge,
    ChooseForStars,
}

/// <summary>The rules that gems and accessories share when they are put into a piece of gear.</summary>
public static class Sockets
{
    public static IEnumerable<CollectObj> Spare(int kind) =>
        Registry.Player.Bag.Items.Where(item =>
            item.Record.type == kind && item is { CountOutsideSockets: > 0, isInStoreRoom: false }
        );

    public static bool HasSpareFor(CollectObj gear, int kind) =>
        Spare(kind)
            .Any(
                kind == ItemKind.Stone
                    ? stone => StoneRules.Suits(gear, stone)
                    : gem => !Idle.IsWhollyIn(gear, gem)
            );

    /// <param name="card">Which card is shown, such as <see cref="SocketCell.FittedCard"/>.</param>
    public static SocketAction ActionOf(int card, bool isTaken) =>
        card switch
        {
            SocketCell.FittedCard => SocketAction.None,
            SocketCell.MergeCard => SocketAction.ChooseForMerge,
            SocketCell.StarsCard => SocketAction.ChooseForStars,
            _ => isTaken ? SocketAction.Change : SocketAction.Insert,
        };

    public static string Caption(SocketAction action, string insert) =>
        LangUtil.getStr(
            action switch
            {
                SocketAction.Change => "更换",
                SocketAction.Insert => insert,
                _ => "选择",
            }
        );

    /// <summary>
    /// Returns a warning if the gem or accessory does nothing in the gear that is shown
    /// (<see cref="Registry.ItemOnCard"/>); otherwise "".
    /// </summary>
    public static string Warning(SocketAction action, CollectObj fitting) =>
        action is SocketAction.ChooseForMerge or SocketAction.ChooseForStars
            ? ""
            : Idle.InSocket(Registry.ItemOnCard!, fitting) ?? "";

    /// <summary>Updates the stack's cell in the bag. A stack has no cell while all its copies are in sockets.</summary>
    public static void RecountInBag(CollectObj stack, bool goesToFrontOfBag)
    {
        if (stack.CountOutsideSockets > 1)
            Registry.Hud.updateOneItemCountInBagByLk(stack.OwnKey);
        else
            Registry.Hud.ShowBagChange(stack, goesToFrontOfBag);
    }

    public static void ShowChanged(CollectObj gear)
    {
        if (gear.IsInUse && Wearer.Follower is { } follower)
        {
            follower.ComputeStats();
            Registry.ShelterWindows.updateFollowerInfo();
        }
        else if (gear.IsInUse)
        {
            Registry.Player.ComputeBonusesAndStats();
            Registry.Hud.updatePlayerInfo();
        }
        Registry.ChosenCell?.updateInfo();
        Registry.Hud.showItemInfo(gear);
        if (Registry.Hud.Wardrobe.player_wing_list_main is { Active: true })
            Registry.Hud.Wardrobe.updatePlayerWingList();
        Registry.Hud.RewardWindows.updatePetList(choosesFirst: false, listsAnew: false);
    }
}

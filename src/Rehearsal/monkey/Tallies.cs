using System.Reflection;

namespace EmberWilds.Rehearsal;

/// <summary>Checks that random taps leave an account in order: no count is negative, and no item is marked wrongly.</summary>
public static class Tallies
{
    private static readonly FieldInfo[] Counts =
    [
        .. typeof(SysObj)
            .GetFields()
            .Where(field =>
                field.FieldType == typeof(int)
                && field.Name.Contains("count", StringComparison.OrdinalIgnoreCase)
            ),
    ];

    /// <summary>Fields that are computed anew when the game starts or a window opens.</summary>
    public static readonly string[] Derived =
    [
        "bag_count",
        "myPb",
        "uiGuildSkillItemJs",
        "Q_item", // the healing item on the quick key: the game chooses it anew
        "curHNew", // the player's health: it is saved only after it has changed much, and so are the next two
        "curFood",
        "curWater",
        "isHasHandSetQ", // whether the player has chosen the healing item himself
        "isUnLock",
        "goldQuestListObj",
        "powerService",
        "_sale1",
        "_sale2",
        "bodo_ShopService", // a player who has bought everything finds new offers at the next start
        "guild_ShopService",
        "tripShopService",
        "curOtherPlayerShopList", // the offers of a shelter that was visited
        "curFriendList", // the friends whom the server named last
        "eqGroupSellEndTime",
        "danJiaCount", // the rounds in a gun, which is loaded when the game starts
        "bulletCount",
        "_shownChange",
        "_showHealth",
        "curOneWeekBonus",
        "openDayIdx", // the day of the last hunt; it changes when the player looks at the next hunt
        "curDay", // computed when an offer is looked at
        "curTimeCd",
        "guildBuffRootAll",
    ];

    public static string? Negative(SysObj account) =>
        Array.Find(Counts, count => (int)count.GetValue(account)! < 0)?.Name;

    /// <summary>An item that is worn although the bag no longer has it.</summary>
    public static CollectObj? WornGhost(PlayerObj player)
    {
        HashSet<CollectObj> bag = [.. player.Bag.Items];
        return Worn(player).FirstOrDefault(item => item != null && !bag.Contains(item));
    }

    private static IEnumerable<CollectObj?> Worn(PlayerObj player)
    {
        var worn = Gear(player.UsualWeapons.Slots, player.UsualGear)
            .Concat(player.Pets.InSlots)
            .Concat(player.BodyTools.Fitted)
            .Concat(player.Kits.Fitted)
            .Concat(player.Cores.Fitted)
            .Concat(player.Wings.WingArr)
            .Concat(player.Mech.Parts.Select(part => part?.Item))
            .Concat(Registry.Account.FollowerCores.Fitted);
        foreach (var follower in Followers)
            worn = worn.Concat(Gear([follower?.InHand], follower?.Gear));
        return worn;
    }

    /// <summary>Returns what is wrong with the marks of an item; null if all are right.</summary>
    public static string? Miscounted(PlayerObj player)
    {
        var bag = player.Bag.Items;
        var uses = bag.SelectMany(Settings).CountBy(setting => setting).ToDictionary();
        HashSet<CollectObj?> worn = [.. Worn(player)];
        foreach (var item in bag)
        {
            int counted = item.StoneCountInSockets + item.GemCountInSockets,
                used = uses.GetValueOrDefault(item);
            if (counted != used)
                return $"{item.Key} counts {counted} sockets and sits in {used}";
            if (!item.IsInUse && Settings(item).Any())
                return $"{item.Key} has kept its stones and gems in the bag";
            if (item.IsInUse && !worn.Contains(item) && !IsAnIdlersOwn(item))
                return $"{item.Key} says that it is worn";
        }
        return null;
    }

    private static IEnumerable<CollectObj> Settings(CollectObj item) =>
        item.Gems.Append(item.FirstStone).Append(item.SecondStone).OfType<CollectObj>();

    /// <summary>Followers who aren't chosen keep their gear.</summary>
    private static bool IsAnIdlersOwn(CollectObj item) =>
        Enum.GetValues<FollowerFight_All_Pb>()
            .Where(follower => SaveUtil.HasUnlockedFollower($"{follower}"))
            .Any(follower => SaveUtil.getFollowerFightInfo(follower).Any(part => part.Contains(item.OwnKey)));

    private static FollowerFightObj?[] Followers =>
        [Registry.AssignedFollower, Registry.AssignedSecondFollower];

    private static IEnumerable<CollectObj?> Gear(IEnumerable<WeaponObj?> weapons, EquipSlots? equipment) =>
        [.. weapons.Select(weapon => weapon?.Item), .. equipment?.Slots.Select(piece => piece?.Item) ?? []];

    public static Snapshot Lasting(PlayerObj player)
    {
        var followers = Followers;
        foreach (var follower in followers)
            EndBuffs(follower?.Buffs, () => follower!.Recount());
        EndBuffs(player.Buffs, player.ComputeStats);
        var rounds = player.UsualWeapons.Slots.Select(gun => gun?.RoundsInClip + gun?.SpareRounds);
        return new([player, Registry.Account, followers, rounds.ToArray()], [.. Snapshot.Passing, .. Derived]);
    }

    private static void EndBuffs(BuffListObj? buffs, Action recount)
    {
        if (buffs is not { buffList.Count: > 0 })
            return;
        buffs.clearAllBuff();
        recount();
    }
}

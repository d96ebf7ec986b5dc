/*
 * Decides what the boxes of the game modes and some other drop keys hold. DropOfMode matches the
 * key and runs the method for it, and passes keys it doesn't know to DropOfPlace unless a world
 * boss fight is on. The methods add fixed items, draws from Pool or rewards from data records.
 * Their order counts, because AddFirst puts an item in front and some steps then read Things[0].
 */
using System.Globalization;

namespace EmberWilds;

// What the boxes of the game modes hold is decided here, not in the drop table
public partial class DropSerObj
{
    /// <summary>A value that callers pass instead of the difficulty. The box then holds no map of the headquarters.</summary>
    public const int WithoutHeadquartersMap = -1;

    /// <summary>
    /// A value that callers pass instead of the difficulty, for a sweep of the rescue mode.
    /// The box then also holds what the player would find on his way.
    /// </summary>
    public const int RescueSweep = 2;
    /// <summary>
    /// dropJiXianRushNow also multiplies its counts by the last floor, so changing it moves both
    /// the street that gives orange gear and the size of the rush reward.
    /// </summary>
    private const int LastFloorOfLimit = LimitChallenge.Streets,
        FloorWithGearBreak = 5;

    /// <summary>
    /// Parsed once, when the class is initialised, from texts of the form "key*1.5". The invariant
    /// culture keeps the dot as decimal sign whatever the device's language is. A text without a
    /// star or a valid number throws there, which makes the whole class unusable.
    /// </summary>
    private static readonly (string Key, float Count)[] Pool = Array.ConvertAll(
        Consts.const_Base_drop_pool,
        text =>
        {
            string[] parts = text.Split('*');
            return (parts[0], float.Parse(parts[1], CultureInfo.InvariantCulture));
        }
    );

    private bool DropOfMode(string key)
    {
        switch (key)
        {
            case "mi_jing_A_drop":
                dropMiJingNow(inFirstRealm: true);
                return true;
            case "mi_jing_B_drop":
                dropMiJingNow(inFirstRealm: false);
                return true;
            case "ji_xian_reward_box":
                dropJiXianNow();
                return true;
            case "ji_xian_rush":
                dropJiXianRushNow();
                return true;
            case "active_quest":
                dropActiveQuest();
                return true;
            case "special_quest_reward_box":
                DropSpecialQuest();
                return true;
            case "kuang_dong_reward_box":
                dropKuangDong();
                return true;
            case "cai_hong_reward_box":
                dropCaiHong();
                return true;
            case "lin_di_reward_box":
                dropLinDi();
                return true;
        }
        // During a world boss fight, a key without a case above gives three lots of 30 coins and
        // counts as handled, so false can be returned only outside such a fight.
        if (!Registry.IsInWorldBossFight)
            return DropOfPlace(key);
        Repeat(3, () => AddLast(ItemKey.Coins, 30));
        return true;
    }

    private bool DropOfPlace(string key)
    {
        switch (key)
        {
            case "drop_tang_guo":
                Repeat(2, () => AddLast(ItemKey.Candy, 1));
                break;
            case "ying_jiu_reward_box":
                dropYingJiu();
                break;
            case "core_battle_reward_box":
                DropCoreBattle();
                break;
            case "guild_chapter_boss":
                Repeat(5, () => AddLast(ItemKey.Coins, 220));
                break;
            case "ji_jia_battle_reward_box":
                DropMechBattle();
                break;
            case "active_chapter_battle_reward_box":
                DropActiveChapter();
                break;
            case "ghost_normal_drop":
                AddFromPool(picks: 5, factor: 1);
                break;
            case "ghost_gold_drop":
                // The logged change has to match the gold dropped, here 5 x 10 = 50; the same goes
                // for the 35 of the rush below.
                MyHttpUtil.updateGoldLog(change: 50, sourceInServerLog: "墓地捡取");
                Repeat(5, () => AddLast(ItemKey.Gold, 10));
                break;
            case "ghost_rush_drop":
                AddLast(ItemKey.Coins, 2000);
                AddLast(ItemKey.Gold, 35);
                MyHttpUtil.updateGoldLog(change: 35, sourceInServerLog: "墓地扫荡");
                AddFromPool(picks: 10, factor: 1);
                break;
            case "ghost_coin_drop":
                Repeat(5, () => AddLast(ItemKey.Coins, 100));
                break;
            case "big_map_day_reward":
                AddFromPool(picks: 5, factor: 1.2f);
                AddLast(ItemKey.Coins, 300);
                break;
            case "speed_battle_reward_box":
                const int lastFloorForPets = 19;
                // Floors 1, 3, 5 and so on up to 19 add the pet item; even floors and those above
                // 19 give coins alone.
                if (Registry.ArcheryFloor <= lastFloorForPets && Registry.ArcheryFloor % 2 == 1)
                    AddLast(ItemKey.PetAdvance, 1);
                Repeat(5, () => AddLast(ItemKey.Coins, 10));
                break;
            default:
                return false;
        }
        return true;
    }

    private void dropMiJingNow(bool inFirstRealm)
    {
        var account = Registry.Account;
        // Counts grow with the account's progress. A pool count of 10 becomes 30 in the first
        // realm at proficiency 0 and 45 at 50. In the other realm it becomes 19 with no floors
        // passed and 33 from 100 floors on, where the bonus stops growing.
        if (inFirstRealm)
            AddOthersFromPool(picks: 5, count: v => v * 3 * (1 + account.MeetingProficiency / 100f));
        else
            AddOthersFromPool(
                picks: 8,
                count: v => v * 1.875f * (1 + Math.Min(account.HeadquartersFloorsPassed, 100) / 130f)
            );

        if (inFirstRealm)
            AddFirst(ItemKey.BodyToolFood, 1);
        else if (Util.rndInt(0, 100) >= 71)
            AddFirst(GradedKey.Of($"bodyTool{Util.rndInt(1, 5)}", Rarity.Orange), 1);
        else
            AddFirst(ItemKey.BodyToolFood, 2);

        // Only the first realm looks at the difficulty here; the notes of the other realm drop
        // whatever the caller passes.
        if (!inFirstRealm)
            AddFirst(ItemKey.MeetingNotes, 1);
        else if (difficult != WithoutHeadquartersMap)
            AddFirst(ItemKey.HeadquartersMap, 1);

        AddOrangeGear();
        foreach (int rarity in (int[])[Rarity.Blue, Rarity.Blue, Rarity.Purple, Rarity.Purple])
            AddFirst(DropUtil.DropGear(rarity), 1);
    }

    private void dropJiXianNow()
    {
        // The last street gives orange gear, street 5 a GearBreak, and the others a GearAdvance.
        if (Registry.LimitChallengeStreet == LastFloorOfLimit)
            AddOrangeGear();
        else
            AddFirst(
                Registry.LimitChallengeStreet == FloorWithGearBreak ? ItemKey.GearBreak : ItemKey.GearAdvance,
                1
            );
        AddOthersFromPool(
            picks: 4,
            count: v => v * 0.5f * (1 + Registry.Account.LimitChallengeProficiency / 100f)
        );
    }

    private void dropJiXianRushNow()
    {
        AddFirst(ItemKey.GearBreak, 1);
        AddFirst(ItemKey.GearAdvance, 10);
        AddOrangeGear();
        // The same formula as in dropJiXianNow, times the last floor. There are still only 4
        // picks, so a rush gives larger counts and not more kinds of items.
        AddOthersFromPool(
            picks: 4,
            count: v => v * 0.5f * LastFloorOfLimit * (1 + Registry.Account.LimitChallengeProficiency / 100f)
        );
        AddLast(ItemKey.Experience, 61200);
    }

    private void dropActiveQuest()
    {
        // The reward text has the form "key|count,key|count". An entry that doesn't split into two
        // parts, or whose count isn't a whole number, is skipped silently. Without a chosen quest
        // the list is empty and just the pet food drops.
        foreach (string entry in Registry.ChosenSpecialQuest?.Record.ad_reward.Split(',') ?? [])
        {
            if (entry.Split('|') is [var key, var number] && int.TryParse(number, out int count))
                AddFirst(key, count);
        }
        AddFirst(ItemKey.PetFood, 4);
    }

    /// <summary>Drops the rewards of the map's special quest.</summary>
    private void DropSpecialQuest()
    {
        // A map without a special quest gives nothing, not even the pet food, unlike
        // dropActiveQuest.
        if (ActiveQuestObj.On(Registry.Player.getCurMapId())?.Record is not { } quest)
            return;
        AddReward(quest.reward_1_str);
        AddReward(quest.reward_2_str);
        AddReward(quest.reward_3_str);
        AddLast(ItemKey.PetFood, 4);
    }

    private void dropKuangDong() =>
        Repeat(5, () => AddFirst(GradedKey.Of($"rock{Util.rndInt(1, 4)}", Rarity.White), 1));

    private void dropCaiHong() => Repeat(10, () => AddFirst(ItemKey.Candy, 1));

    /// <summary>Drops the day's item of the forest several times, and more often if the player has paid.</summary>
    private void dropLinDi()
    {
        bool isPaid = ExtraDrops == "pay";
        int times = isPaid ? 9 : 7;
        // Day 2 drops more often than the other days: 9 times instead of 7, or 12 instead of 9 if
        // paid.
        if (Registry.ForestDayInFight == 2)
            times = isPaid ? 12 : 9;
        var (key, count) = Registry.ForestDayInFight switch
        {
            1 => (ItemKey.Coins, 2000),
            2 => (ItemKey.Electronics, 2),
            3 => (ItemKey.RifleBullets, 200),
            4 => (ItemKey.Bandage, 18),
            5 => (ItemKey.Biscuit, 10),
            6 => (ItemKey.HandgunBullets, 200),
            7 => (ItemKey.Wood, 40),
            _ => ("", 0),
        };
        // A day outside 1 to 7 ends here, before Things[0] is read as if it were the day's item.
        if (count == 0)
            return;
        Repeat(times, () => AddFirst(key, count));
        // The name must be read before FollowerAdvance goes to the front, or the message would
        // name that item. The message shows the total: on day 1 without payment, 7 x 2000 = 14000.
        string name = LangUtil.getStr(Things[0].Record.name);
        AddFirst(ItemKey.FollowerAdvance, 10);
        Announce.To(() =>
            Registry.Hud?.showAlertTxt($"{LangUtil.getStr("累计发现")}[{name}] x{count * times}", seconds: 6)
        );
    }

    private void dropYingJiu()
    {
        AddLast(ItemKey.Coins, 1000);
        AddLast(ItemKey.KitFood, 2);
        if (difficult != RescueSweep)
            return;
        AddLast(ItemKey.KitFood, 1);
        AddLast(ItemKey.ThanksPoints, 85);
        AddLast(ItemKey.Experience, 16888);
    }

    private void DropCoreBattle()
    {
        const string lesser = ItemKey.WhiteCoreBox,
            better = ItemKey.GreenCoreBox;
        // The rarity sets both how many lots of boxes drop, from two to four, and which of them
        // are the better kind; the factor is the size of each lot. At Gold with a factor of 3,
        // three lots of 3 are lesser boxes and the fourth is 3 better ones.
        int rarity = Registry.Account.MutantRarity,
            count = Registry.Account.MutantRewardFactor;
        AddLast(ItemKey.Coins, 1000);
        AddLast(lesser, count);
        AddLast(rarity == Rarity.Red ? better : lesser, count);
        if (rarity >= Rarity.Blue)
            AddLast(rarity >= Rarity.Orange ? better : lesser, count);
        if (rarity >= Rarity.Purple)
            AddLast(rarity >= Rarity.Gold ? better : lesser, count);
    }

    private void DropMechBattle()
    {
        string key = $"ji_jia_battle_reward_{Registry.MechBattleDifficulty}_{Registry.MechBattleChapter}";
        // The key joins difficulty and chapter, so each pair in use needs its own record. If one
        // is missing, RewardRow logs the key and nothing is added.
        if (RewardRow(key) is not { } row)
            return;
        AddReward(row.reward1);
        AddReward(row.reward2);
        AddReward(row.reward3);
        // The fourth reward is optional, and NoReward in the record marks that there is none.
        if (row.reward4 != Noted.NoReward)
            AddReward(row.reward4);
    }

    private void DropActiveChapter()
    {
        if (RewardRow("Active_Chapter_" + Registry.EventStageInFight) is not { } row)
            return;
        AddReward(row.reward1);
        AddReward(row.reward2);
        AddReward(row.reward3);
        AddReward(row.reward4);
        AddReward(row.reward5);
    }

    private static GDENormalRewardRootData? RewardRow(string key)
    {
        var row = GdeRootUtil.getRootData<GDENormalRewardRootData>(key);
        if (row == null)
            Log.Error("no reward record " + key);
        return row;
    }

    private void AddOrangeGear()
    {
        AddFirst(DropUtil.DropGear(Rarity.Orange), 1);
        // RollQuality must come straight after AddFirst, while the new gear is still at index 0;
        // anything added in between would be rolled instead.
        Things[0].RollQuality();
    }

    /// <summary>Adds items from the pool.</summary>
    private void AddFromPool(int picks, float factor) =>
        Repeat(
            picks,
            () =>
            {
                // Each pick is independent, so one item can come up several times. The cast cuts
                // off the fraction: a count of 3 with factor 1.2 gives 3.
                var (key, count) = Pool[Util.rndInt(0, Pool.Length)];
                AddLast(key, (int)(count * factor));
            }
        );

    /// <summary>Adds items from the pool, each at most once, in front of the other drops.</summary>
    /// <param name="count">Computes the count of an item from its count in the pool.</param>
    private void AddOthersFromPool(int picks, Func<float, float> count)
    {
        // Both bounds are valid indexes, hence the Length - 1. Counts are rounded here and not cut
        // off as in AddFromPool, and exact halves go to the even number: 2.5 gives 2 and 3.5 gives
        // 4.
        foreach (int i in ClacUtil.DrawDifferent(picks, least: 0, most: Pool.Length - 1))
            AddFirst(Pool[i].Key, (int)MathF.Round(count(Pool[i].Count)));
    }

    private static void Repeat(int times, Action add)
    {
        for (int i = 0; i < times; i++)
            add();
    }
}

/*
 * Draws a mission's rewards, reads them back from a save and pays them. genDropResult and
 * ReadRewards both fill two lists in step: drop_list for display and drop_dict with the keys and
 * counts. Pay works from drop_dict alone, so a reward missing there is never handed out.
 */
using System.Globalization;

namespace EmberWilds;

public partial class SurviorQuestObj
{
    /// <summary>A reward's count is at most this many times the count in its record.</summary>
    private const float MostTimes = 1.3f;

    private const int NotableRarity = Rarity.Red;

    /// <summary>The kinds of gear that are drawn in advance.</summary>
    private const int Equipment = 1,
        Weapon = 2,
        BetterEquipment = 3,
        BetterWeapon = 4;

    /// <summary>The rewards as items, only to be shown: <see cref="Pay"/> makes them anew.</summary>
    public List<CollectObj> drop_list = [];

    public List<HolidayItem> drop_dict = [];

    /// <summary>
    /// Rewards are separated by '#'. The catch sits inside the loop, so an unknown item loses only
    /// itself and the rest still load.
    /// </summary>
    private void ReadRewards(string text)
    {
        foreach (string reward in text.Split('#'))
        {
            try
            {
                if (Util.ToItemObj(reward) is not { } item)
                    continue;
                drop_list.Add(item.AsPromised());
                drop_dict.Add(new HolidayItem(item.Key, Text(item.count)));
            }
            catch (KeyNotFoundException missing)
            {
                Log.Error($"mission: the reward \"{reward}\" is dropped", missing);
            }
        }
    }

    /// <summary>
    /// Must name the same words as genEq, which turns them into real item keys.
    /// </summary>
    public static bool IsGear(string key) => key is "equip" or "weapon" or "equip2" or "weapon2";

    public void genDropResult()
    {
        // startNow draws again for a mission that got rewards in its constructor; without
        // clearing, both draws would be paid.
        drop_list.Clear();
        drop_dict.Clear();
        foreach (string reward in (string[])[Record.reward_1_str, Record.reward_2_str, Record.reward_3_str])
        {
            var terms = new SavedRecord(Key, reward, separator: '*');
            if (!EventRewards.IsNone(terms.Text(0)))
                drop_list.Add(dropOne(key: terms.Text(0), count: terms.Amount(1)).AsPromised());
        }
    }

    public CollectObj dropOne(string key, int count)
    {
        // Gear becomes one drawn item, whatever the count. Other counts vary: 10 gives a bound of
        // 13 and draws rndInt(10, 13), while 0 gives a bound of 0 and stays 0.
        if (genEq(key) is { Length: > 0 } gear)
            (key, count) = (gear, 1);
        else if (MathF.Ceiling(count * MostTimes) is var bound && bound > count)
            count = Util.rndInt(count, (int)bound);
        var item = new CollectObj(key, count);
        drop_dict.Add(new HolidayItem(item.Key, Text(count)));
        return item;
    }

    /// <summary>
    /// An empty result means that the key isn't gear, and dropOne then keeps the key as it is.
    /// </summary>
    public string genEq(string type) =>
        type switch
        {
            "equip" => SaveUtil.NextRolled(RolledAhead.MissionGear, Equipment),
            "weapon" => SaveUtil.NextRolled(RolledAhead.MissionGear, Weapon),
            "equip2" => SaveUtil.NextRolled(RolledAhead.MissionGear, BetterEquipment),
            "weapon2" => SaveUtil.NextRolled(RolledAhead.MissionGear, BetterWeapon),
            _ => "",
        };

    /// <summary>The caller must make sure that the mission has ended.</summary>
    public void getQuestReward()
    {
        if (State == Claimed)
            return;
        SaveUtil.AllOrNothing(Pay);
        MyHttpUtil.updateItemListLog(drop_list, sourceInServerLog: "幸存者任务");
    }

    private void Pay()
    {
        // Set before SaveMissions, so the save holds the mission as claimed; it also makes a
        // second getQuestReward return early.
        State = Claimed;
        foreach (var reward in drop_dict)
        {
            var item = HolidayDataClass.GetCollect(reward).RenewedIfOutgrown();
            // Kept out of the server log here because getQuestReward logs the whole list once
            // after paying.
            EventRewards.Give(item, PlayerItemListObj.NotInServerLog);
            if (item.Record.rarity >= NotableRarity)
                MyHttpUtil.TellEveryone(item, NoticeKind.ItemGained, whatHappened: "在幸存者派遣中获得");
        }
        SaveUtil.SaveMissions();
    }

    private static string Text(int count) => count.ToString(CultureInfo.InvariantCulture);
}

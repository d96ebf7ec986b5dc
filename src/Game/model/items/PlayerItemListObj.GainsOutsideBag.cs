/*
 * Handles gains that never reach the bag: points of an event that is over, and points, followers
 * and skins that go straight to the player or the account. addItem asks RefuseLatePoints first and
 * then TakeGain, and goes on to the bag only if both return false. As the bag's save doesn't cover
 * these gains, several branches here write their own.
 */
namespace EmberWilds;

public partial class PlayerItemListObj
{
    /// <summary>Refuses points of an event that is over, and tells the server. Returns false for other items.</summary>
    private static bool RefuseLatePoints(CollectObj item)
    {
        var (lastDay, text) = item.Key switch
        {
            ItemKey.FirstWeekScore => (ServerWeek.First.LastDay, "超时后获得新服积分"),
            ItemKey.HalfMonthScore => (ServerWeek.Second.LastDay, "超时后获得半月积分"),
            _ => (0, ""),
        };
        // 0 marks a key without a last day, so other items leave before the server day is worked
        // out.
        if (lastDay == 0)
            return false;
        // Days drops the part of a day, and the first day counts as 1. After 6 days and 23 hours
        // it is day 7, which a last day of 7 still allows; one hour later it is day 8 and the
        // points are refused.
        Registry.ServerDay = (Registry.ServerNow - Registry.ServerFirstDay).Days + 1;
        if (Registry.ServerDay <= lastDay)
            return false;
        MyHttpUtil.updateLog(LogKind.Notable, text + item.count);
        return true;
    }

    /// <summary>
    /// Gives the player points, experience, followers and skins, which never lie in the bag. Returns false for other items.
    /// </summary>
    private static bool TakeGain(CollectObj item)
    {
        switch (item.Record.type)
        {
            case ItemKind.NotAnItem:
                // A key without a case in TakePoints still counts as handled and doesn't get into
                // the bag.
                TakePoints(item);
                return true;
            case ItemKind.Follower:
                TakeFollower(item.Record.pb_key);
                return true;
            case ItemKind.Skin:
                SaveUtil.AddOwnedSkin(item.Record.subType);
                Announce.To(() => Registry.Hero?.setCurSkin(item.Record.subType));
                return true;
            default:
                return false;
        }
    }

    private static void TakePoints(CollectObj item)
    {
        var player = Registry.Player;
        switch (item.Key)
        {
            case ItemKey.TalentPoint:
                player.Talents.EarnPoint();
                Announce.Toast("获得1个天赋点数", seconds: 3);
                break;
            case ItemKey.PassExperience:
                Announce.To(() => Registry.Hud?.SeasonPassWindow.getExp(item.count));
                break;
            case ItemKey.Experience:
                player.GainExp(item.count, ExperienceFrom.Reward);
                break;
            case ItemKey.PassPoints:
                Registry.Account.SeasonPoints += item.count;
                SaveUtil.saveSeasonInfo();
                Announce.Toast("赛季点数 x" + item.count, seconds: 3);
                break;
            case ItemKey.Survivor:
                // Must be read before the survivor is added: a newcomer who fills the last place
                // would otherwise get no message.
                bool hasRoom = !Registry.Account.IsShelterFull;
                Registry.Account.addOneSurvivor(isTold: false);
                if (hasRoom)
                    Announce.Toast("获得1个幸存者", seconds: 3);
                break;
            case ItemKey.Stamina:
                Registry.Stamina += item.count;
                SaveUtil.SaveStamina();
                Announce.Toast("获得体力 x" + item.count, seconds: 3);
                break;
        }
    }

    private static void TakeFollower(string key)
    {
        // Without a follower's actor the newcomer comes as the first follower, otherwise as the
        // second. The key is saved either way.
        if (Registry.FollowerActor == null)
            Registry.Player.BringFirstFollower(key);
        else
            Registry.Player.BringSecondFollower(key, evenIfDown: true);
        SaveUtil.saveNewFollowerFight(key);
    }
}

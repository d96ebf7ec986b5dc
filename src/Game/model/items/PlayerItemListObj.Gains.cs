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
        if (lastDay == 0)
            return false;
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
        if (Registry.FollowerActor == null)
            Registry.Player.BringFirstFollower(key);
        else
            Registry.Player.BringSecondFollower(key, evenIfDown: true);
        SaveUtil.saveNewFollowerFight(key);
    }

    /// <param name="held">The stack that the item has joined; the item itself if there was none.</param>
    private void FollowUp(CollectObj item, CollectObj held)
    {
        var player = Registry.Player;
        switch (item.Record.type)
        {
            case ItemKind.Healing:
                player.checkQByAddItem(held);
                PassProgress(PassQuestKind.GetHealingItem);
                break;
            case ItemKind.Food:
                player.checkFoodByAddItem(held);
                PassProgress(PassQuestKind.GetFood);
                break;
            case ItemKind.Water:
                player.checkWaterByAddItem(held);
                PassProgress(PassQuestKind.GetWater);
                break;
            case ItemKind.Weapon:
                player.UsualWeapons.pickWeapon(item);
                player.Achievements?.check_Achieve_pick_up_weapon_count();
                GearProgress(item);
                break;
            case ItemKind.Equipment:
                player.UsualGear.pickEquip(item);
                GearProgress(item);
                break;
            case ItemKind.Bullets:
                player.UsualWeapons.addSomeButtle(item);
                break;
            case ItemKind.Spendable:
                TakeMoney(item, held.count);
                break;
            case ItemKind.Box:
                SaveUtil.NoteUnseen(Unseen.BoxOf(item.Key), isThere: true);
                Announce.To(() => Registry.Hud?.MarkBagForBox());
                break;
            case ItemKind.Pet:
                WelcomePet(item);
                break;
            case ItemKind.Stone:
                if (item.Record.rarity == Rarity.Orange)
                    PassProgress(PassQuestKind.GetOrangeStone);
                player.CollectionBook?.NoteStone(item);
                break;
            case ItemKind.Core:
                player.CollectionBook?.NoteCore(item);
                break;
            case ItemKind.MusicRecord:
                player.Achievements?.CountPageOrRecord(item.Record.pb_key);
                HeroWords.RemarkOn(HeroMoment.FoundMusicRecord);
                break;
        }
    }

    private void TakeMoney(CollectObj item, int total)
    {
        switch (item.Record.pb_key)
        {
            case ItemKey.Gold:
                goldCount = total;
                break;
            case ItemKey.Coins:
                CoinsHeld = total;
                break;
            case ItemKey.Candy when Registry.HolidayEvent is { IsOpen: true } holiday:
                holiday.AddCandyScore(item.count);
                break;
            case ItemKey.ExchangeTicket when Registry.VendingMachineEvent is { IsOpen: true } machine:
                machine.AddScore(item.count);
                break;
        }
    }
}

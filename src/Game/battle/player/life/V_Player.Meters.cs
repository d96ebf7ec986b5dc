/*
 * Wears down food and water, and heals the hero and his followers at home, by three countdowns.
 * Each call of checkFoodWater takes the real time of one frame off them, and one that runs out has
 * its effect and starts again. highLifeCost has to set the intervals first: with an interval of 0
 * a countdown would end at every call.
 */
namespace EmberWilds;

// Hunger, thirst and the healing at home count real seconds
public partial class V_Player
{
    private const int LevelOfWeakness = 16;
    private const float HealedShare = 0.2f;

    public float checkFoodTimeTip;
    public float checkWaterTimeTip;

    /// <summary>Seconds until the next healing at home.</summary>
    public float checkHpUpTimeTip;

    /// <summary>For how many seconds a point of food lasts.</summary>
    public float foodHighTip;
    public float waterHighTip;

    private static bool MetersWait =>
        Registry.Hud is { IsAsideForWindow: true }
        || Registry.IsOnLift
        || Registry.IsMapChanging
        || Registry.IsDriving
        || IsInLimitOrArchery;

    public void SetPaceOfHunger() => highLifeCost();

    /// <summary>The parameters aren't used.</summary>
    public void highLifeCost(int type = 0, bool isOpen = false)
    {
        foodHighTip = Consts.const_player_lost_food_speed;
        waterHighTip = Consts.const_player_lost_water_speed;
    }

    public void checkFoodWater()
    {
        // The countdowns stand still meanwhile and later go on from where they were.
        if (MetersWait)
            return;
        var record = Registry.Player;
        int map = record.getCurMapId();
        bool isHome = map is MapId.Shelter or MapId.Camp;
        // Healing has no interval of its own but uses that of water. Away from home its countdown
        // isn't touched, because isHome is tested first.
        if (isHome && CountDown(ref checkHpUpTimeTip, waterHighTip))
            HealAtHome(record);
        if (MapId.IsHub(map) || Registry.IsInGameRoom || Registry.IsInSurvival)
            return;
        if (CountDown(ref checkFoodTimeTip, foodHighTip))
        {
            record.changeFood(change: -1, showsLoss: false);
            // Tested only after a loss, so want hurts once per interval and not in every frame.
            if (record.curFood == 0)
                SufferWant(record);
        }
        if (CountDown(ref checkWaterTimeTip, waterHighTip))
        {
            record.changeWater(change: -1, showsLoss: false);
            if (record.curWater == 0)
                SufferWant(record);
        }
    }

    /// <summary>Returns true when the time is over. It then begins anew with the whole interval.</summary>
    private bool CountDown(ref float left, float interval)
    {
        left -= Clock.RealDelta;
        if (left > 0)
            return false;
        // Time beyond zero is dropped: with 0.1 left and a frame of 0.3 seconds, the next interval
        // is still whole. One call thus takes one point at most.
        left = interval;
        return true;
    }

    private static void HealAtHome(PlayerObj record)
    {
        if (record.Health != record.maxHp)
            record.changeHp(RoundUp.Share(HealedShare, record.maxHp));
        // The hero has had his share by now; only the followers go without.
        if (Registry.IsFollowerGoingToRest)
            return;
        HealAtHome(Registry.Follower);
        HealAtHome(Registry.SecondFollower);
    }

    private static void HealAtHome(FollowerFightObj? follower)
    {
        if (follower != null && follower.curHp < follower.maxHp)
            follower.changeHp(RoundUp.Share(HealedShare, follower.maxHp), showsGainInHud: true);
    }

    private void SufferWant(PlayerObj record)
    {
        HitBody.hurt(attacker: null, HurtType.HungerOrThirst);
        if (record.curLevel >= LevelOfWeakness)
            record.addBuff(new BuffObj(BuffKey.Slow, BuffObj.SecondsOfRecord));
    }
}

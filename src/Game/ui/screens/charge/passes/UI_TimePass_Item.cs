/*
 * Draws one day of a pass and wires its pictures to the handlers that take the rewards. The row
 * keeps only its day and pass number; Plan and Pass look up the rest at each access, so init has
 * to set both numbers before anything is drawn or tapped. updateInfo works out every mark from the
 * account's counts and bought flags, and must run again after they change.
 */
namespace EmberWilds;

/// <summary>A day of a pass, with one reward in the coin lane and one or two in the gold lane.</summary>
public partial class UI_TimePass_Item : Component
{
    /// <summary>The drawing of the road behind the days repeats after this many days.</summary>
    private const int SheetsOfRoad = 10;

    private const float SheetWidth = 113,
        RoadStart = 570;

    /// <summary>The day of the pass, from 1.</summary>
    public int getDay;

    /// <summary>The number of the pass, from 1: see <see cref="PassPlan"/>.</summary>
    public int time_pass_type;
    public Label title_lv_1,
        title_lv_2;
    public SceneObject title_light_1,
        title_dark_1,
        title_light_2,
        title_dark_2;

    /// <summary>The pictures of the rewards: 1 for the coin lane, 2 and 3 for the gold lane.</summary>
    public Image reward_rarity_1,
        reward_rarity_2,
        reward_rarity_3,
        reward_icon_1,
        reward_icon_2,
        reward_icon_3;

    public Label reward_count_1,
        reward_count_2,
        reward_count_3;

    [Count(2)]
    public Image[] road;
    public SceneObject has_get_1,
        has_get_2,
        has_get_3,
        alert_point_1,
        alert_point_2,
        alert_point_3,
        reward_light_1,
        reward_light_2,
        reward_light_3;

    /// <summary>
    /// A number outside 1 to 4 throws, as there is no plan for it.
    /// </summary>
    private PassPlan Plan => PassPlan.Of(time_pass_type);

    /// <summary>
    /// Uses the same number as Plan, so the account's passes must stay in the order of
    /// PassPlan.All.
    /// </summary>
    private TimePass Pass => Registry.Account.timePasses[time_pass_type - 1];

    public void init(int day, int passNumber)
    {
        (getDay, time_pass_type) = (day, passNumber);
        title_lv_1.Text = title_lv_2.Text = $"第{day}天";
        // Each day shifts the drawing one sheet further left, and the remainder starts it over.
        // Day 1 lies at 570, day 2 at 457, day 10 at -447, and day 11 at 570 again.
        foreach (var picture in road)
            picture.PutAt(new(RoadStart - (day - 1) % SheetsOfRoad * SheetWidth, 0));
        updateInfo();
    }

    public void updateInfo()
    {
        var (plan, pass) = (Plan, Pass);
        // Days are taken without gaps, so a count of 3 means that days 1 to 3 are taken and day 4
        // is not.
        bool isOpen = pass.IsOpen(getDay, Registry.PlayerDay),
            isCoinTaken = pass.CoinClaimed >= getDay,
            isGoldTaken = pass.GoldClaimed >= getDay;
        (title_light_1.Active, title_dark_1.Active) = (!isCoinTaken, isCoinTaken);
        (title_light_2.Active, title_dark_2.Active) = (!isGoldTaken, isGoldTaken);

        Show(plan.CoinReward, reward_rarity_1, reward_icon_1, reward_count_1);
        Mark(
            has_get_1,
            reward_light_1,
            alert_point_1,
            isCoinTaken,
            isOpen,
            isBought: pass.CoinTrackBought == 1
        );
        Show(plan.GoldRewards[0], reward_rarity_2, reward_icon_2, reward_count_2);
        Mark(
            has_get_2,
            reward_light_2,
            alert_point_2,
            isGoldTaken,
            isOpen,
            isBought: pass.GoldTrackBought == 1
        );

        // Plans with a single gold reward have no element 1, so it is read only after this check,
        // and the parent of the third frame is hidden instead.
        bool hasSecond = plan.GoldRewards.Length > 1;
        reward_rarity_3.Object.Parent!.Active = hasSecond;
        if (hasSecond)
            Show(plan.GoldRewards[1], reward_rarity_3, reward_icon_3, reward_count_3);
        // The second gold reward has no count of its own; it shares the state of the first because
        // one tap takes both.
        Mark(
            has_get_3,
            reward_light_3,
            alert_point_3,
            isGoldTaken,
            isOpen,
            isBought: pass.GoldTrackBought == 1
        );
    }

    protected override void Awake()
    {
        reward_icon_1.OnClick(reward_1_click);
        reward_icon_2.OnClick(reward_2_click);
        reward_icon_3.OnClick(reward_2_click);
    }

    private static void Show(string reward, Image frame, Image icon, Label count) =>
        ItemSlot.Show(frame, icon, count, Util.ToItemObj(reward)!);

    /// <summary>
    /// A reward is due from the day it opens until it is taken, even in a lane that is not bought.
    /// RewardGlow gets the purchase separately and can tell the two cases apart.
    /// </summary>
    private static void Mark(
        SceneObject taken,
        SceneObject light,
        SceneObject dot,
        bool isTaken,
        bool isOpen,
        bool isBought
    )
    {
        taken.Active = isTaken;
        RewardGlow.Show(light, dot, isDue: isOpen && !isTaken, isBought);
    }
}

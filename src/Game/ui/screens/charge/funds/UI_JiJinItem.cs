namespace EmberWilds;

/// <summary>
/// A tier of a growth fund: the goal that the player has to reach, and two rewards, each of which he takes in two halves.
/// </summary>
public partial class UI_JiJinItem : Component
{
    private const int CoinLane = 0,
        GoldLane = 1;

    /// <summary>Number of the fund, from 1.</summary>
    public int ji_jin_type;

    /// <summary>Number of the tier in the fund, from 0.</summary>
    public int reward_idx;

    /// <summary>The number that the tier asks for, such as a level or a floor.</summary>
    public int getLv;

    /// <summary>What the tier pays in each lane, for both halves together.</summary>
    public int coin_count,
        gold_count;

    /// <summary>The difficulty of a tier that asks for a chapter.</summary>
    public int dif_id;

    public Label title_lv_1,
        title_lv_2;

    public SceneObject reward_icon_1,
        reward_icon_1_2,
        reward_icon_2,
        reward_icon_2_2,
        has_get_1,
        has_get_1_2,
        has_get_2,
        has_get_2_2,
        alert_point_1,
        alert_point_1_2,
        alert_point_2,
        alert_point_2_2,
        reward_light_1,
        reward_light_1_2,
        reward_light_2,
        reward_light_2_2;
    public Label reward_count_1,
        reward_count_1_2,
        reward_count_2,
        reward_count_2_2;

    private FundPlan Plan => FundPlan.Of(ji_jin_type);
    private GrowthFund Fund => Registry.Account.growthFunds[ji_jin_type - 1];

    public bool IsDone => !Claims(CoinLane).Contains(0) && !Claims(GoldLane).Contains(0);

    /// <param name="fundKind">A <see cref="FundKind"/>.</param>
    public void init(int level, int coinCount, int goldCount, int step, int fundKind)
    {
        (getLv, this.coin_count, this.gold_count, reward_idx, this.ji_jin_type) = (
            level,
            coinCount,
            goldCount,
            step,
            fundKind
        );
        dif_id = Plan.DifficultyOf(step);
        title_lv_1.Text = title_lv_2.Text = LangUtil.getStr(Plan.Demand(step));
        reward_count_1.Text = reward_count_1_2.Text = ItemSlot.Times(coinCount / 2);
        reward_count_2.Text = reward_count_2_2.Text = ItemSlot.Times(goldCount / 2);
        updateInfo();
    }

    protected override void Awake()
    {
        reward_icon_1.OnClick(reward_1_click_1);
        reward_icon_1_2.OnClick(reward_1_click_2);
        reward_icon_2.OnClick(reward_2_click_1);
        reward_icon_2_2.OnClick(reward_2_click_2);
    }

    private int[] Claims(int lane) => (lane == CoinLane ? Fund.CoinClaims : Fund.GoldClaims)[reward_idx];

    private bool IsBought(int lane) => (lane == CoinLane ? Fund.CoinTrackBought : Fund.GoldTrackBought) == 1;

    private CollectObj Reward(int lane) =>
        lane == CoinLane ? new(Plan.CoinItem, coin_count / 2) : new(ItemKey.Gold, gold_count / 2);

    private SceneObject IconOf(int lane, int half) =>
        (lane, half) switch
        {
            (CoinLane, 1) => reward_icon_1,
            (CoinLane, _) => reward_icon_1_2,
            (_, 1) => reward_icon_2,
            _ => reward_icon_2_2,
        };
}

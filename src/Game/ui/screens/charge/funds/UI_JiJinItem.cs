namespace EmberWilds;

/// <summary>A step of a growth fund: what it asks, and the two halves of each lane's reward.</summary>
public class UI_JiJinItem : Component
{
    /// <summary>The lanes, which are bought apart.</summary>
    private const int CoinLane = 0,
        GoldLane = 1;

    /// <summary>How faint the rewards of a lane are before it is bought.</summary>
    private const float Unbought = 0.5f;

    /// <summary>The fund, from 1.</summary>
    public int ji_jin_type;

    /// <summary>The step in it, from 0.</summary>
    public int reward_idx;

    /// <summary>What the step asks, as a number of the fund's measure.</summary>
    public int getLv;

    /// <summary>For both halves together.</summary>
    public int coin_count,
        gold_count;

    /// <summary>The difficulty of a step that asks for a chapter. For scripts; the game itself has no use for it.</summary>
    public int dif_id;

    public Label title_lv_1,
        title_lv_2;

    /// <summary>The plant has grown as far as this step.</summary>
    public SceneObject stem_grown;

    /// <summary>What a lane asks is ticked off, once that lane is bought.</summary>
    [Count(2)]
    public SceneObject[] reachedMarks;

    /// <summary>Beside a step that is reached, and whose lane isn't bought.</summary>
    [Count(2)]
    public SceneObject[] unboughtNotes;

    /// <summary>A lane's title while there is something left in it, in the colour of the fund's measure.</summary>
    public SceneObject title_light_1,
        title_light_1_2,
        title_light_1_3,
        title_light_2,
        title_light_2_2,
        title_light_2_3;

    /// <summary>A lane's title once nothing is left in it.</summary>
    public SceneObject title_dark_1,
        title_dark_2;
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

    /// <summary>The two halves of the coin lane's reward; those of the gold lane always show gold.</summary>
    public Image reward_icon_sprite_1_1,
        reward_icon_sprite_1_2,
        reward_rarity_1,
        reward_rarity_2;

    private FundPlan Plan => FundPlan.Of(ji_jin_type);
    private GrowthFund Fund => Registry.Account.growthFunds[ji_jin_type - 1];

    /// <summary>Everything in both lanes was taken.</summary>
    public bool IsDone => !Claims(CoinLane).Contains(0) && !Claims(GoldLane).Contains(0);

    /// <param name="level">What the step asks, see <see cref="getLv"/>.</param>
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

    public void updateInfo()
    {
        bool isReached = Plan.IsReached(reward_idx, FundProgress.OfPlayer);
        stem_grown.Active = isReached;
        foreach (var (lane, mark) in reachedMarks.Index())
            mark.Active = isReached && IsBought(lane);
        foreach (var (lane, note) in unboughtNotes.Index())
            note.Active = isReached && !IsBought(lane);
        ShowHalves(
            CoinLane,
            isReached,
            (has_get_1, reward_light_1, alert_point_1),
            (has_get_1_2, reward_light_1_2, alert_point_1_2)
        );
        ShowHalves(
            GoldLane,
            isReached,
            (has_get_2, reward_light_2, alert_point_2),
            (has_get_2_2, reward_light_2_2, alert_point_2_2)
        );
        ShowTitle(CoinLane, title_dark_1, title_light_1, title_light_1_2, title_light_1_3);
        ShowTitle(GoldLane, title_dark_2, title_light_2, title_light_2_2, title_light_2_3);
        var item = Reward(CoinLane).Record;
        ItemSlot.Show(reward_rarity_1, reward_icon_sprite_1_1, item);
        ItemSlot.Show(reward_rarity_2, reward_icon_sprite_1_2, item);
    }

    /// <param name="half">1 or 2.</param>
    public void reward_1_click(int half) => ClaimHalf(CoinLane, half);

    /// <param name="half">1 or 2.</param>
    public void reward_2_click(int half) => ClaimHalf(GoldLane, half);

    public void reward_1_click_1(SceneObject? btn) => reward_1_click(half: 1);

    public void reward_1_click_2(SceneObject? btn) => reward_1_click(half: 2);

    public void reward_2_click_1(SceneObject? btn) => reward_2_click(half: 1);

    public void reward_2_click_2(SceneObject? btn) => reward_2_click(half: 2);

    protected override void Awake()
    {
        reward_icon_1.OnClick(reward_1_click_1);
        reward_icon_1_2.OnClick(reward_1_click_2);
        reward_icon_2.OnClick(reward_2_click_1);
        reward_icon_2_2.OnClick(reward_2_click_2);
    }

    private int[] Claims(int lane) => (lane == CoinLane ? Fund.CoinClaims : Fund.GoldClaims)[reward_idx];

    private bool IsBought(int lane) => (lane == CoinLane ? Fund.CoinTrackBought : Fund.GoldTrackBought) == 1;

    /// <summary>Half of what the step pays in a lane.</summary>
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

    private void ClaimHalf(int lane, int half)
    {
        int[] claims = Claims(lane);
        string? refusal =
            claims[half - 1] != 0 ? "该奖励已领取"
            : !IsBought(lane) ? "请先购买基金，强烈推荐！"
            : !Plan.IsReached(reward_idx, FundProgress.OfPlayer) ? Plan.TooEarly(reward_idx)
            : null;
        if (refusal != null)
        {
            Announce.Toast(refusal, seconds: 1);
            return;
        }
        Claim.MarkAndGrant(
            stateNow: ClaimState.Ready,
            () =>
            {
                claims[half - 1] = 1;
                SaveUtil.SaveFund(ji_jin_type);
            },
            [Reward(lane)],
            $"基金{ji_jin_type}领取"
        );
        updateInfo();
        Cheer.Flash(IconOf(lane, half).Get<Widget>());
        Registry.Hud.PurchaseWindow.RenewOffersAndDots();
    }

    private void ShowHalves(
        int lane,
        bool isReached,
        params (SceneObject Taken, SceneObject Light, SceneObject Dot)[] halves
    )
    {
        foreach (var (half, (taken, light, dot)) in halves.Index())
        {
            taken.Active = Claims(lane)[half] != 0;
            IconOf(lane, half + 1).Get<Widget>().Alpha = IsBought(lane) ? 1 : Unbought;
            RewardGlow.Show(light, dot, isDue: isReached && !taken.Active, IsBought(lane));
        }
    }

    /// <param name="lights">For levels, for chapters, and for all else.</param>
    private void ShowTitle(int lane, SceneObject dark, params SceneObject[] lights)
    {
        dark.Active = !Claims(lane).Contains(0);
        int colour = Math.Min((int)Plan.Measure, lights.Length - 1);
        foreach (var (i, light) in lights.Index())
            light.Active = i == colour && !dark.Active;
    }
}

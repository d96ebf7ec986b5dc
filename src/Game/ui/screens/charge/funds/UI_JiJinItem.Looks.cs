namespace EmberWilds;

public partial class UI_JiJinItem
{
    private const float Unbought = 0.5f;

    /// <summary>The part of the plant's stem that appears once the tier is reached.</summary>
    public SceneObject stem_grown;

    [Count(2)]
    public SceneObject[] reachedMarks;

    [Count(2)]
    public SceneObject[] unboughtNotes;

    /// <summary>The titles of the coins' side and the gold's side, until the side's whole reward is taken.</summary>
    public SceneObject title_light_1,
        title_light_1_2,
        title_light_1_3,
        title_light_2,
        title_light_2_2,
        title_light_2_3;

    /// <summary>The titles of the coins' side and the gold's side, once the side's whole reward is taken.</summary>
    public SceneObject title_dark_1,
        title_dark_2;

    public Image reward_icon_sprite_1_1,
        reward_icon_sprite_1_2,
        reward_rarity_1,
        reward_rarity_2;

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

    /// <param name="lights">The lit titles: for funds of levels, for funds of chapters, and for all other funds.</param>
    private void ShowTitle(int lane, SceneObject dark, params SceneObject[] lights)
    {
        dark.Active = !Claims(lane).Contains(0);
        int colour = Math.Min((int)Plan.Measure, lights.Length - 1);
        foreach (var (i, light) in lights.Index())
            light.Active = i == colour && !dark.Active;
    }
}

namespace EmberWilds;

/// <summary>A window that gives three items away.</summary>
public abstract class GiftWindow : Component
{
    [Count(GiftShelf.Size)]
    public Image[] reward_icon_arr,
        reward_rarity_arr;

    [Count(GiftShelf.Size)]
    public Label[] reward_count_arr,
        reward_name_arr;

    [Count(GiftShelf.Size)]
    public SceneObject[] reward_has_get;

    public List<CollectObj> rewardList = [];

    protected virtual GiftShelf Shelf =>
        new(reward_rarity_arr, reward_icon_arr, reward_count_arr, reward_name_arr, reward_has_get);
}

/// <summary>A window that gives three items away, which all gleam, whatever their rarity.</summary>
public abstract class ShiningGiftWindow : GiftWindow
{
    [Count(GiftShelf.Size)]
    public UI_Loop_Anim[] item_shine_arr;

    protected sealed override GiftShelf Shelf => base.Shelf with { Shines = item_shine_arr };
}

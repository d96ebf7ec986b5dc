namespace EmberWilds;

/// <summary>Shows the rewards for the places in the first week's ranking.</summary>
public class RewardBandGallery : Component
{
    private const int Bands = 11;

    public SceneObject bandPb;
    public Grid bandGrid;
    public List<UI_Day7_Rank_Reward_Item> bands = [];

    protected override void Start() =>
        new RowList<UI_Day7_Rank_Reward_Item>(bandPb, bandGrid, bands).Fill(
            GdeRootUtil.Series<GDESellRootData>("day7_rank_reward_", Bands),
            (row, band) => row.init(band)
        );
}

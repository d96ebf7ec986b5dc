namespace EmberWilds;

/// <summary>Row of a list: guild salary.</summary>
public partial class UI_GuildSalaryItem : Component
{
    public void getAdReward() => NotBuilt.Yet();

    public void TvAdViewOver(bool isWatched) => NotBuilt.Yet();
}

namespace EmberWilds;

public partial class V_Gameing_UI_Root
{
    public void showBossHpBar() => NotBuilt.Yet();

    public void showTopName(string str, float delayHideTime) => NotBuilt.Yet();

    public float s_map_battle_cooldown;

    public AttachedTween? map_time_label_tween;

    /// <summary>The keys of the first purchase and of the daily gift, with their dots.</summary>
    public void ShowFirstOffers() => NotBuilt.Yet();

    /// <summary>The key of the chapter's ranking, and the dots of the gold quests.</summary>
    public void ShowChapterWon() => NotBuilt.Yet();
}

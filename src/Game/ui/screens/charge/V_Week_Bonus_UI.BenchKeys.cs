namespace EmberWilds;

// The keys of the week cards in the windows of accessories, crystals and cores. A window asks for its key when it opens.
public partial class V_Week_Bonus_UI
{
    private const int StoneGroup = 2,
        GemGroup = 4,
        CoreGroup = 6;

    public SceneObject stone_week_btn,
        rock_week_btn,
        core_week_btn;

    public void OfferForStones() => Offer(StoneGroup, stone_week_btn, stone_week_btn_click);

    public void OfferForGems() => Offer(GemGroup, rock_week_btn, rock_week_btn_click);

    public void OfferForCores() => Offer(CoreGroup, core_week_btn, core_week_btn_click);

    public void stone_week_btn_click(SceneObject? btn) => NotBuilt.Yet();

    public void rock_week_btn_click(SceneObject? btn) => NotBuilt.Yet();

    public void core_week_btn_click(SceneObject? btn) => NotBuilt.Yet();

    private void Offer(int group, SceneObject key, Action<SceneObject?> open)
    {
        MyGameGolbal.vGameingUIRoot!.Leads(key, open);
        Announce.To(() => checkShowBtn(group));
    }
}

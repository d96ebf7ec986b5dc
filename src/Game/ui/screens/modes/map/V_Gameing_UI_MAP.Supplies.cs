/*
 * Lets the player collect supplies from the raft while the account has some left. ShowSupplies
 * runs when the map opens and WireSupplies once at the start; a click on the raft pays out, lowers
 * the count, saves and redraws through updateBigMapReward. That method also sets isJieRi, which
 * decides between plain and festive supplies, so it has to run before a click can give the festive
 * ones.
 */
namespace EmberWilds;

// The raft on the world map, which brings supplies every day
public partial class V_Gameing_UI_MAP
{
    // For supplies, DropSerObj gets one of these numbers instead of a difficulty
    private const int PlainSupplies = 1,
        FestiveSupplies = 2;
    private const string Supplies = "big_map_day_reward",
        SuppliesLocked = "{0}级开启（每日领取奖励）";

    public SceneObject dayRewardBtn,
        dayRewardBtnAlertPoint,
        dayRewardBtnTalk,
        dayRewardTalkTip,
        dayRewardJieRiTip;
    public AttachedTween dayRewardBox;
    public Label dayRewardBtnOpenTip,
        dayRewardTitle;

    public Label dayRewardTip;

    /// <summary>True once the map was opened during a festival.</summary>
    public bool isJieRi;

    private static bool HasSupplies => Registry.Account.MapSuppliesLeft > 0;

    public void updateBigMapReward()
    {
        var festival = Festival.At(Registry.LastServerTime);
        // The flag is only ever raised here: it stays true after the festival has ended, while the
        // title and the festive tip follow the present time.
        isJieRi |= festival != null;
        dayRewardTitle.Text = LangUtil.getStr(festival?.Present ?? "漂流物资");
        dayRewardJieRiTip.Active = festival != null;
        bool isOpen = Registry.Player.curLevel >= Consts.SuppliesOpenAt;
        dayRewardTalkTip.Active = isOpen && HasSupplies;
        dayRewardBtnAlertPoint.Active = isOpen && HasSupplies;
        if (!isOpen)
            dayRewardTip.Text = "";
        else if (HasSupplies)
        {
            dayRewardTip.Text = LangUtil.getStr(
                "[i]今日可领取{0}次[i]",
                $"{Registry.Account.MapSuppliesLeft}"
            );
            dayRewardBox.PlayForward();
        }
        else
            dayRewardTip.Text = LangUtil.getStr("[i]明日可领取[i]");
    }

    public void dayRewardBtnClick(SceneObject? button)
    {
        // A refusal ends the click before anything is dropped or counted.
        if (!Admits(Consts.SuppliesOpenAt, SuppliesLocked))
            return;
        if (!HasSupplies)
        {
            Announce.Toast("明日可领取", seconds: 1);
            return;
        }
        var drop = new DropSerObj(Supplies, isJieRi ? FestiveSupplies : PlainSupplies);
        Util.dropItem(Registry.Hero.Object, drop, goesIntoBag: true);
        // The count falls before the redraw, which reads it: with 1 left it becomes 0, HasSupplies
        // turns false, and the tip tells the player to return tomorrow.
        Registry.Account.MapSuppliesLeft--;
        SaveUtil.saveBigMapRewardAbout();
        updateBigMapReward();
        Registry.Player.ThemeDays.CountDeed(EventQuestKind.MapSupplies);
        Registry.Account.FeatureTasks.CountUse(FeatureKind.MapSupplies);
    }

    private void ShowSupplies()
    {
        dayRewardBtn.Active = Registry.IsWingUpdateOut;
        new MapMode(
            dayRewardBtn,
            dayRewardBtnAlertPoint,
            dayRewardBtnTalk,
            dayRewardBtnOpenTip,
            Consts.SuppliesOpenAt,
            HasSupplies
        ).Show(Registry.Player.curLevel);
        // The raft's texts and dots are refreshed only when the raft itself is shown.
        if (Registry.IsWingUpdateOut)
            updateBigMapReward();
    }

    private void WireSupplies() => dayRewardBtn.OnClick(dayRewardBtnClick);
}

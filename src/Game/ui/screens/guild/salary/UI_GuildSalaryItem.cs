/*
 * Draws one day of the guild's salary and pays it out. init stores the day, has it check whether
 * it is earned, wires the buttons and calls updateInfo, which draws everything from the day's
 * marks. A claim through clickBuyBtn marks and saves the day, grants the reward, redraws the row
 * and tells the panel. The extra pay for an advert has its own mark and leaves the ordinary claim
 * open.
 */
namespace EmberWilds;

/// <summary>The row of one day of the salary.</summary>
public sealed partial class UI_GuildSalaryItem : Component
{
    /// <summary>The reward of the ninth day, for which the table names none.</summary>
    [ItemKey]
    private const string NinthReward = ItemKey.OrangeDefenceGem;

    public GuildSalaryData data = null!;
    public string curItemKey = "";
    public Image rairty_img,
        item_icon;
    public Label countLabel,
        itemName,
        tiaoJianLabel,
        progressLabel,
        adTipLabel;
    public Button getBtn;
    public SceneObject getBtnRot;
    public SceneObject hasGetTip,
        adTipBtn,
        ready_bg;

    private Action? _claimed;

    /// <summary>
    /// Reads curItemKey, which updateInfo sets, so the row must have been drawn once before this is
    /// used.
    /// </summary>
    private CollectObj Reward => new(curItemKey, data.itemCount);
    /// <summary>
    /// Earned but not yet claimed. It relies on the canGet that CheckCanGet noted last and doesn't
    /// check the day again.
    /// </summary>
    private bool IsWaiting => data is { canGet: 1, RewardTaken: 0 };

    public void init(GuildSalaryData day)
    {
        data = day;
        day.CheckCanGet();
        getBtn.OnClick(clickBuyBtn);
        adTipBtn.OnClick(clickAdViewBtn);
        rairty_img.OnClick(reward_icon_click);
        updateInfo();
    }

    public void SetCallBack(Action claimed) => _claimed = claimed;

    public void updateInfo()
    {
        bool isClaimed = data.RewardTaken == 1;
        curItemKey = data.itemKey == "" ? NinthReward : data.itemKey;
        var reward = Reward;
        ItemSlot.Show(rairty_img, item_icon, countLabel, reward);
        ItemSlot.Write(itemName, LangUtil.getStr("第{0}天可领取", $"{data.day}"), reward.Record.rarity);
        tiaoJianLabel.Text = LangUtil.getStr("需要在本期累计获得贡献达到{0}", $"{data.needCount}");
        // On day 3 of the cycle the row of day 5 shows 3/5, and from day 5 on it stays at 5/5.
        // Without a current day it shows 0/5.
        progressLabel.Text = isClaimed ? "" : $"{Math.Min(SalaryCycle.Today ?? 0, data.day)}/{data.day}";
        progressLabel.Object.Parent!.Active = !isClaimed;

        getBtn.Object.Active = !isClaimed;
        getBtn.Usable = getBtnRot.Active = ready_bg.Active = IsWaiting;
        hasGetTip.Active = isClaimed;
        // Depends on canGet alone, so the button stays after the ordinary claim. Once the extra
        // pay is taken it still shows, but can't be pressed.
        adTipBtn.Active = data.canGet == 1;
        bool isUsed = data.ClaimedForAdvert == 1;
        adTipLabel.Text =
            isUsed ? "[i]已领取[/i]  "
            : isClaimed ? $"[i]观看{Consts.AdvertWord}再次领取[/i]"
            : $"[i]观看{Consts.AdvertWord}多领一份[/i]"; // "claim again" would be wrong before the first claim
        adTipBtn.Get<Button>().Usable = !isUsed;
    }

    public void reward_icon_click(SceneObject? btn) => ItemSlot.Preview(Reward);

    public void clickBuyBtn(SceneObject? btn = null)
    {
        if (!Registry.Hud.IsPastWindowChange)
            return;
        Audio_Util.Play("ui_click");
        SaveUtil.AllOrNothing(() =>
        {
            // A day already claimed isn't waiting either, so it too is passed as Unearned. When
            // nothing is granted, the row is left as it was.
            if (
                !Claim.MarkAndGrant(
                    IsWaiting ? ClaimState.Ready : ClaimState.Unearned,
                    Mark,
                    [Reward],
                    sourceInServerLog: "联盟工资"
                )
            )
                return;
            updateInfo();
            Cheer.Flash(item_icon);
            // Comes last because the panel may begin a new cycle here if this was the last
            // unclaimed day, and that resets the marks of all days.
            _claimed?.Invoke();
        });

        void Mark()
        {
            data.RewardTaken = 1;
            SaveUtil.saveGuildSalaryAbout();
        }
    }
}

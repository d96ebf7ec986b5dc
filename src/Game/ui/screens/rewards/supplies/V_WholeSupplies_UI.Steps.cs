namespace EmberWilds;

// The five goals, each for a number of people who sign up
public partial class V_WholeSupplies_UI
{
    private const int AllClaimed = SupplyDrive.Steps + 1;
    private const float SecondsAfterClaim = 0.5f;

    [Count(SupplyDrive.Steps)]
    public Image[] items_rarity;

    [Count(SupplyDrive.Steps)]
    public Image[] items_icon;

    [Count(SupplyDrive.Steps)]
    public Label[] items_count,
        items_name;

    /// <summary>
    /// The rewards that each player gets at once for a reached goal, in addition to the shared supplies.
    /// </summary>
    [Count(SupplyDrive.Steps)]
    public Image[] gift_rarity,
        gift_icon;

    [Count(SupplyDrive.Steps)]
    public Label[] gift_count;

    /// <summary>The marks on the goals for which enough people have signed up.</summary>
    [Count(SupplyDrive.Steps)]
    public SceneObject[] items_already_get;

    [Count(SupplyDrive.Steps)]
    public SceneObject[] items_taken;

    [Count(SupplyDrive.Steps)]
    public SceneObject[] items_point;

    /// <summary>Returns today's progress; 0 until the server has sent today's end time.</summary>
    public double getCurProgress()
    {
        var now = Registry.ServerNow;
        if (endTime < now.Date)
            return 0;
        var drive =
            Registry.ServerDay == 1
                ? SupplyDrive.OfFirstDay(Registry.ServerOpenedAt, endTime)
                : new(now.Date, endTime);
        return drive.ProgressAt(now);
    }

    public void calculateStatus(double progress)
    {
        for (int i = 0; i < SupplyDrive.Steps; i++)
            supplieObj!.rewardCanGet[i] = SupplyDrive.IsReached(progress, i) ? 1 : 0;
    }

    public void UpdateViewNew()
    {
        double progress = getCurProgress();
        calculateStatus(progress);
        updateView(progress);
        showCanGetItem();
    }

    public void updateView(double progress)
    {
        for (int i = 0; i < SupplyDrive.Steps; i++)
        {
            var supplies = SuppliesOf(i);
            ItemSlot.Show(items_rarity[i], items_icon[i], items_count[i], supplies);
            items_count[i].Text = LangUtil.getStr("x{0}万", $"{supplies.count}");
            ItemSlot.Show(gift_rarity[i], gift_icon[i], gift_count[i], RewardOf(i));
            items_name[i].Text = LangUtil.getStr("{0}人奖励", $"{SupplyDrive.PeopleOf(i)}");
            items_already_get[i].Active = supplieObj!.rewardCanGet[i] == 1;
            items_taken[i].Active = StateOf(i) == ClaimState.Claimed;
            items_point[i].Active = StateOf(i) == ClaimState.Ready;
        }
        slider_person.Value = SupplyDrive.BarAt(progress);
        tip_person_count.Text = SupplyDrive.PeopleAt(progress, HasSignedUp);
        tip_txt_1.Text = HasSignedUp
            ? "你已报名，支援物资零点寄到邮箱"
            : "支援物资即将到达！请幸存者尽快[FF2626]报名[-]";
        tip_txt_3.Text = LangUtil.getStr(
            "活动持续至{0}，每天1期，零点发送支援奖励至邮箱",
            ClacUtil.DateText(Registry.ServerOpenedAt.AddDays(WholeSupplieListObj.LastDay))
        );
        btn_sign_up.Active = btn_sign_up_point.Active = !HasSignedUp;
        already_sign_up.Active = HasSignedUp;
    }

    /// <param name="step">The index of the goal, from 0.</param>
    public void showAllRewardItem(int step)
    {
        var supplies = SuppliesOf(step);
        supplies.count = 1;
        ItemSlot.Preview(supplies);
    }
}

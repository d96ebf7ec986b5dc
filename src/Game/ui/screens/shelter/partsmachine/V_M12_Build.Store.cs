/*
 * Pays out the parts that the machine has stored, and shows how many wait. The stock isn't saved
 * as an amount: DaysStored derives it from today and the first unclaimed day, and each claim moves
 * that day to tomorrow. ShowStore repaints after a claim, at a new day and on opening.
 */
namespace EmberWilds;

public partial class V_M12_Build
{
    [ItemKey]
    private const string Parts = ItemKey.Electronics;

    /// <summary>The machine's level, as its card shows it. A claim is paid by the same level.</summary>
    public int cur_level;

    public Button m12_build_get_btn;

    [Count(3)]
    public SceneObject[] day_crates;

    /// <summary>
    /// On day 10 with day 9 unclaimed, 10 - 9 + 1 = 2 days. After the claim the first unclaimed day
    /// is 11, which gives 0. The count stops at 3, so older days are lost.
    /// </summary>
    private static int DaysStored =>
        PartsOutput.DaysStored(Registry.PlayerDay, Registry.Account.ElectronicsWaitFromDay);

    public void m12_build_get_btn_click(SceneObject? button)
    {
        int days = DaysStored;
        if (days == 0)
        {
            Announce.Toast("已领取", seconds: 1);
            return;
        }
        // Level 5 and 2 days give 10 parts and 2 tickets: the tickets don't grow with the level.
        List<CollectObj> output = [new(Parts, cur_level * days), new(ItemKey.AdvertTicket, days)];
        Registry.RewardWindows.ListRewardsIfSeveral(output);
        // The new day and the goods are saved together, so that neither a second claim nor a lost
        // one can come of a failure between them.
        SaveUtil.AllOrNothing(() =>
        {
            Registry.Account.ElectronicsWaitFromDay = Registry.PlayerDay + 1;
            SaveUtil.saveM12GetDay();
            foreach (var item in output)
                Registry.Player.Bag.Gain(item, sourceInServerLog: "电子元件机", isTold: false);
        });
        ShowStore();
    }

    /// <summary>
    /// A closed card needs nothing, because opening it calls ShowStore anyway.
    /// </summary>
    public void BeginDay()
    {
        if (MachineDoor.IsOpen)
            ShowStore();
    }

    private void ShowStore()
    {
        int days = DaysStored;
        m12_build_get_tip_txt.Text =
            days == 0
                ? "今日已领取（最多可累计3日产出）"
                : $"当前可领电子元件x{cur_level * days}（最多可累计3日产出）";
        m12_build_get_btn_point.Active = days > 0;
        m12_build_get_btn.Refuses = days == 0;
        m12_build_get_btn.Text = days == 0 ? "今日已领取" : "领取";
        foreach (var (i, crate) in day_crates.Index())
            crate.Active = i < days;
    }
}

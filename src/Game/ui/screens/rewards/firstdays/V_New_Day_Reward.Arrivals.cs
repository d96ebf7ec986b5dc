/*
 * Shows and pays the two gifts for reaching the camp and the shelter. A click on a gift's button
 * acts by its ClaimState: an unearned gift explains the way or leads there, any other is tried
 * with Take, and a success calls ShowArrivals to draw both gifts again. ShowArrivals also dims the
 * close button by the same rule that new_day_reward_close_btn_click uses to refuse closing. Awake
 * calls WireArrivals to connect the clicks.
 */
namespace EmberWilds;

public partial class V_New_Day_Reward
{
    private const int ChapterBeforeCamp = MapId.BrokenBridge;
    private const float LongToastSeconds = 3;

    public Image camp_reward,
        baseCity_reward;
    public SceneObject camp_reward_alert_point,
        camp_reward_has_get,
        baseCity_reward_alert_point,
        baseCity_reward_has_get;

    public Button camp_reward_get_btn;
    public Button baseCity_reward_get_btn;
    public Label camp_reward_tip,
        baseCity_reward_tip,
        baseCity_reward_get_btn_txt;

    /// <summary>
    /// True only in the chapter before the camp, and no longer once it is won or its boss is
    /// entering. It only changes the wording, from "第2章" to "本章".
    /// </summary>
    private static bool IsOnTheWayToCamp =>
        Registry.Player.getCurMapId() == ChapterBeforeCamp && !Registry.IsChapterWonOrBossEntering;

    /// <summary>
    /// Whether the player is in the camp, where the way to the shelter begins, and hasn't reached the shelter yet.
    /// </summary>
    private static bool LeadsToShelter =>
        ArrivalGift.Shelter.State == ClaimState.Unearned && Registry.Player.getCurMapId() == MapId.Camp;

    public void camp_reward_click(SceneObject? btn) => Explain(ArrivalGift.Camp);

    public void baseCity_reward_click(SceneObject? btn) => Explain(ArrivalGift.Shelter);

    public void camp_reward_get_btn_click(SceneObject? btn)
    {
        if (ArrivalGift.Camp.State == ClaimState.Unearned)
            Announce.Toast($"请先抵达营地再领取（通关{(IsOnTheWayToCamp ? "本章" : "第2章")}即可抵达）");
        else if (ArrivalGift.Camp.Take())
            ShowArrivals();
    }

    public void baseCity_reward_get_btn_click(SceneObject? btn)
    {
        // This test has to come before the general one for Unearned, because LeadsToShelter is
        // itself a case of Unearned and would otherwise never be reached.
        if (LeadsToShelter)
            ShowTheRoad();
        else if (ArrivalGift.Shelter.State == ClaimState.Unearned)
            Announce.Toast("请先抵达避难所再领取（通关第3章即可抵达避难所）", LongToastSeconds);
        else if (ArrivalGift.Shelter.Take())
            ShowArrivals();
    }

    /// <summary>
    /// The count of 1 serves the icon and the preview; claiming goes through Take instead.
    /// </summary>
    private static CollectObj MainThingOf(ArrivalGift gift) => new(gift.MainThing, count: 1);

    private static void Explain(ArrivalGift gift) => ItemSlot.Preview(MainThingOf(gift));

    private static void Show(ArrivalGift gift, Image icon, Button get, SceneObject dot, SceneObject taken)
    {
        icon.Art = ItemPictures.Icon(MainThingOf(gift).Record.imgId);
        // Unearned shows a refusing button, Ready a working button with a dot, and Claimed only
        // the taken mark.
        get.Object.Active = gift.State != ClaimState.Claimed;
        get.Refuses = gift.State == ClaimState.Unearned;
        FreeGift.LetEnterTake(get, isFree: gift.State == ClaimState.Ready);
        dot.Active = gift.State == ClaimState.Ready;
        taken.Active = gift.State == ClaimState.Claimed;
    }

    private void ShowArrivals()
    {
        Show(ArrivalGift.Camp, camp_reward, camp_reward_get_btn, camp_reward_alert_point, camp_reward_has_get);
        camp_reward_tip.Text =
            ArrivalGift.Camp.State != ClaimState.Unearned ? "通关第2章抵达营地"
            : IsOnTheWayToCamp ? "通关本章抵达营地\n（偶遇NPC、获取奖励）"
            : "通关第2章抵达营地\n（偶遇NPC、获取奖励）";

        Show(
            ArrivalGift.Shelter,
            baseCity_reward,
            baseCity_reward_get_btn,
            baseCity_reward_alert_point,
            baseCity_reward_has_get
        );
        baseCity_reward_tip.Text =
            ArrivalGift.Shelter.State == ClaimState.Unearned
                ? "通关第3章抵达避难所\n（经营避难所、解锁玩法）"
                : "通关第3章抵达避难所";
        baseCity_reward_get_btn_txt.Text = LeadsToShelter ? "前往" : "领取";
        // Show has just set Refuses to true for an unearned gift, so this must follow it. In the
        // camp, true & !true gives false and the button works as "前往"; elsewhere the value stays
        // as it was.
        baseCity_reward_get_btn.Refuses &= !LeadsToShelter;

        const float Refusing = 0.4f;
        // Only the look changes here; the refusal itself is in the close handler, so the two
        // conditions must stay alike.
        bool mayClose =
            ArrivalGift.Camp.State != ClaimState.Ready && ArrivalGift.Shelter.State != ClaimState.Ready;
        new_day_reward_close_btn.Get<Widget>().Alpha = mayClose ? 1 : Refusing;
    }

    /// <summary>
    /// Closes the window and puts the player beside the camp's exit, unless a gift keeps the window open.
    /// </summary>
    private void ShowTheRoad()
    {
        const int WayOut = 7;
        new_day_reward_close_btn_click();
        // The close handler returns nothing, so the door tells whether it closed. The shelter's
        // gift is unearned on this path, so of the two gifts only the camp's can have refused.
        if (MainDoor.IsOpen)
            return;
        Registry.CurrentMap?.goToPoint(WayOut);
        Announce.Toast("从这里走出营地，进入第3章", LongToastSeconds);
    }

    private void WireArrivals()
    {
        camp_reward.OnClick(camp_reward_click);
        baseCity_reward.OnClick(baseCity_reward_click);
        camp_reward_get_btn.OnClick(camp_reward_get_btn_click);
        baseCity_reward_get_btn.OnClick(baseCity_reward_get_btn_click);
    }
}

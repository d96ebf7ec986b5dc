/*
 * Starts a run through the meeting realm and holds what both secret realms share: stamina cost,
 * event count and map draw. A click first asks a refusal method and shows its text, if any.
 * Otherwise it demands the stamina, then enters or asks for confirmation of a sweep. EnterMeeting
 * pays, saves and closes the window before it counts the deed and moves to the map.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_Root_2
{
    /// <summary>
    /// At proficiency 9 DrawRealm passes 7 as the upper bound of its draw, and at 10 it passes 10,
    /// which opens the remaining maps.
    /// </summary>
    private const int RealmCost = 10,
        HeadquartersSeconds = 360,
        RealmMaps = 10,
        FirstRealmMaps = 7,
        AllMapsAt = 10;

    private static readonly Colour HeadquartersClock = Colour.FromBytes(255, 91, 43);

    /// <summary>The player's maps of the headquarters. Each entry costs one.</summary>
    private static int HeadquartersMapsOwned => Registry.Player.Bag.getItemCount(ItemKey.HeadquartersMap);

    public void mi_jing_A_go_btn_click(SceneObject? btn)
    {
        if (MeetingRefusal() is { } refusal)
            Announce.Toast(refusal, seconds: 3);
        else if (DemandRealmStamina())
            EnterMeeting(Registry.Account);
    }

    public void mi_jing_A_rush_btn_click(SceneObject? btn)
    {
        if (MeetingSweepRefusal() is { } refusal)
            Announce.Toast(refusal, seconds: 3);
        else if (DemandRealmStamina())
            Registry.Hud.Confirm(ConfirmKind.SweepBrokenUpMeeting);
    }

    /// <summary>
    /// Null means that the player may enter. The level is tested first, so a player below it hears
    /// about the level even when he has no tries left.
    /// </summary>
    private static string? MeetingRefusal() =>
        Registry.Player.curLevel < Consts.RealmsOpenAt ? LangUtil.getStr("{0}级开启", $"{Consts.RealmsOpenAt}")
        : Registry.Account.MeetingRealmTriesLeft < 1 ? "次数不足，请等待明日恢复"
        : null;

    private static string? MeetingSweepRefusal() =>
        Registry.Account.MeetingProficiency < MeetingSweepOpensAt ? "熟练度达到3级可进行快速探索"
        : Registry.Account.MeetingRealmTriesLeft < 1 ? "次数不足，请等待明日重置"
        : null;

    private void EnterMeeting(SysObj account)
    {
        Stamina.Spend(RealmCost);
        // Taken off before SaveRealms, so that the save already holds the try as used.
        account.MeetingRealmTriesLeft--;
        SaveUtil.SaveRealms();
        miJingCloseBtnClick();

        var player = Registry.Player;
        player.DailyQuests?.CountDeed(DailyQuestKind.BreakUpMeeting);
        account.FeatureTasks.CountUse(FeatureKind.SecretRealm);
        CountForEvents(EventQuestKind.BreakUpMeeting);

        // The first flag is common to both realms and the second tells which one it is. Both are
        // set before goToMap, so that code run by the move can tell the realms apart.
        Registry.IsInSecretRealm = Registry.IsBreakingUpMeeting = true;
        Registry.Hud.goToMap(DrawRealm(account.MeetingProficiency), Player_in_area_id.area0);
        MyHttpUtil.updateLog(LogKind.BrokenUpMeeting, "讨伐怪物挑战1次");
    }

    /// <summary>
    /// Both realms report here, so that a run counts for the new server's event and for the theme
    /// days alike.
    /// </summary>
    private static void CountForEvents(int quest)
    {
        Registry.Player.NewServerEvent.CountDeed(quest);
        Registry.Player.ThemeDays.CountDeed(quest);
    }

    /// <summary>Draws the map of a secret realm.</summary>
    private static int DrawRealm(int proficiency) =>
        MapId.FirstSecretRealm + Util.rndInt(0, proficiency < AllMapsAt ? FirstRealmMaps : RealmMaps);

    /// <summary>
    /// Tests the stamina without spending it; the methods that enter a realm call Stamina.Spend
    /// with the same cost.
    /// </summary>
    private bool DemandRealmStamina() => Stamina.Demand(RealmCost, miJingCloseBtnClick);
}

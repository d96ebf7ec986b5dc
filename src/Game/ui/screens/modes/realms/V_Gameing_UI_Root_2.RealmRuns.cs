namespace EmberWilds;

// The ways into the secret realms: what a run costs, and what it begins with
public partial class V_Gameing_UI_Root_2
{
    private const int RealmCost = 10,
        HeadquartersSeconds = 360,
        RealmMaps = 10,
        FirstRealmMaps = 7,
        AllMapsAt = 10;

    private static readonly Colour HeadquartersClock = Colour.FromBytes(255, 91, 43);

    /// <summary>Each way into the headquarters costs one.</summary>
    private static int HeadquartersMapsOwned => Registry.Player.Bag.getItemCount(ItemKey.HeadquartersMap);

    /// <summary>The player sets out to break up a meeting of the monsters.</summary>
    public void mi_jing_A_go_btn_click(SceneObject? btn)
    {
        if (MeetingRefusal() is { } refusal)
            Announce.Toast(refusal, seconds: 3);
        else if (HasStaminaForRealm())
            EnterMeeting(Registry.Account);
    }

    /// <summary>Asks whether a meeting of the monsters shall be swept.</summary>
    public void mi_jing_A_rush_btn_click(SceneObject? btn)
    {
        if (MeetingSweepRefusal() is { } refusal)
            Announce.Toast(refusal, seconds: 3);
        else if (HasStaminaForRealm())
            Registry.Hud.Confirm(ConfirmKind.SweepBrokenUpMeeting);
    }

    /// <summary>Why he can't set out to break up a meeting of the monsters; null: he can.</summary>
    private static string? MeetingRefusal() =>
        Registry.Player.curLevel < Consts.RealmsOpenAt ? LangUtil.getStr("{0}级开启", $"{Consts.RealmsOpenAt}")
        : Registry.Account.MeetingRealmTriesLeft < 1 ? "次数不足，请等待明日恢复"
        : null;

    /// <summary>Why a meeting of the monsters can't be swept; null: it can.</summary>
    private static string? MeetingSweepRefusal() =>
        Registry.Account.MeetingProficiency < MeetingSweepOpensAt ? "熟练度达到3级可进行快速探索"
        : Registry.Account.MeetingRealmTriesLeft < 1 ? "次数不足，请等待明日重置"
        : null;

    /// <summary>The player sets out for the next floor of the headquarters.</summary>
    public void mi_jing_B_next_go_btn_click(SceneObject? btn) =>
        goToMiJingBNow(Registry.Account.HeadquartersFloorsPassed + 1);

    /// <summary>The first row of the floor list: the highest cleared floor without a fight.</summary>
    public void mi_jing_B_go_floor_btn_1_click(SceneObject? btn)
    {
        if (HeadquartersMapsOwned < 1)
            Announce.Toast("总部地图不足，无法快速探索", seconds: 3);
        else if (HasStaminaForRealm())
            Registry.Hud.Confirm(ConfirmKind.SweepHeadquarters);
    }

    /// <param name="row">The row of the floor list, from 0 for the one below its first.</param>
    public void mi_jing_B_go_floor(int row)
    {
        if (HeadquartersMapsOwned < 1)
        {
            Announce.Toast("总部地图不足，无法进入", seconds: 3);
            return;
        }
        mi_jing_B_close_choose_floor_btn_click();
        goToMiJingBNow(Registry.Account.HeadquartersFloorsPassed - row * FloorsBetweenListed);
    }

    public void goToMiJingBNow(int goToFloor)
    {
        if (goToFloor > Consts.const_MiJing_B_max_level)
            Announce.Toast("暂未开放", seconds: 3);
        else if (HeadquartersMapsOwned < 1)
            Announce.Toast("总部地图不足，无法进入", seconds: 3);
        else if (HasStaminaForRealm() && Registry.Player.Bag.Spend(ItemKey.HeadquartersMap, count: 1))
            EnterHeadquarters(Registry.Account, goToFloor);
    }

    private void EnterMeeting(SysObj account)
    {
        Stamina.Spend(RealmCost);
        account.MeetingRealmTriesLeft--;
        SaveUtil.SaveRealms();
        miJingCloseBtnClick();

        var player = Registry.Player;
        player.DailyQuests?.CountDeed(DailyQuestKind.BreakUpMeeting);
        account.FeatureTasks.CountUse(FeatureKind.SecretRealm);
        CountForEvents(EventQuestKind.BreakUpMeeting);

        Registry.IsInSecretRealm = Registry.IsBreakingUpMeeting = true;
        Registry.Hud.goToMap(DrawRealm(account.MeetingProficiency), Player_in_area_id.area0);
        MyHttpUtil.updateLog(LogKind.BrokenUpMeeting, "讨伐怪物挑战1次");
    }

    private void EnterHeadquarters(SysObj account, int floor)
    {
        Stamina.Spend(RealmCost);
        account.TotalHeadquartersFights++;
        account.HeadquartersFloorInFight = floor;
        SaveUtil.SaveRealms();
        miJingCloseBtnClick();

        Registry.IsInSecretRealm = Registry.IsInHeadquarters = true;
        Registry.HeadquartersHazards = RealmHazards.Draw(account.HeadquartersFloorsPassed);
        var hud = Registry.Hud;
        hud.updateMiJingBEventTxt();
        hud.ModeSecondsLeft = HeadquartersSeconds;
        hud.MapClock.Tint = HeadquartersClock;
        hud.ShowMapClock();
        hud.ShowStatusLine(LangUtil.getStr("剩余战斗时长: 6分钟！"), hidesAfterSeconds: 8);
        hud.goToMap(DrawRealm(account.MeetingProficiency), Player_in_area_id.area0);

        CountForEvents(EventQuestKind.Headquarters);
        MyHttpUtil.updateLog(LogKind.Headquarters, "讨伐总部挑战1次");
        Registry.Player.OwnRank.CountDeed(RankRule.Headquarters);
    }

    private static void CountForEvents(int quest)
    {
        Registry.Player.NewServerEvent.CountDeed(quest);
        Registry.Player.ThemeDays.CountDeed(quest);
    }

    /// <summary>The last three are for who knows the others.</summary>
    private static int DrawRealm(int proficiency) =>
        MapId.FirstSecretRealm + Util.rndInt(0, proficiency < AllMapsAt ? FirstRealmMaps : RealmMaps);

    private bool HasStaminaForRealm() => Stamina.HasOrLeadsToMore(RealmCost, miJingCloseBtnClick);
}

/*
 * Decides whether the player may go down into the abyss and takes him there. RefusalOfAbyss holds
 * the rules; the click shows its text, while ObstacleOnKey turns the same verdict into a shorter
 * note for the page. EnterAbyss checks nothing itself, so it may only be called after the refusal
 * and the stamina have been looked at.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_Root_2
{
    public void deepHole1000EnterBtnClick(SceneObject? btn)
    {
        Audio_Util.Play("ui_click");
        if (RefusalOfAbyss() is { } refusal)
            Announce.Toast(refusal, seconds: 3);
        else if (Stamina.Demand(Stamina.AbyssCost, deepHole1000CloseBtnClick))
            EnterAbyss();
    }

    /// <summary>
    /// Returns null when the way is open. The level comes first, then the daily limit, which binds
    /// only normal. If 10 floors opened a day, on day 3 floor 30 would be allowed and floor 31
    /// refused.
    /// </summary>
    private static string? RefusalOfAbyss()
    {
        int floor = AbyssTier.NextFloor,
            openToday = AbyssFloorsADay * Registry.PlayerDay;
        if (Registry.Player.curLevel < AbyssGate)
            return LangUtil.getStr(
                IsNightmareAbyss ? "{0}级开启噩梦难度无尽深渊" : "{0}级开启无尽深渊",
                $"{AbyssGate}"
            );
        if (!IsNightmareAbyss && floor > openToday)
            return LangUtil.getStr(
                "今日开放至第{0}层，你已达到上限，明日将开放至{1}层",
                $"{openToday}",
                $"{openToday + AbyssFloorsADay}"
            );
        return floor >= Consts.EndOfAbyss ? LangUtil.getStr("暂未开放") : null;
    }

    /// <summary>
    /// Asks RefusalOfAbyss first, so the key and the click can't disagree. Stamina is left out here
    /// and dealt with on the click.
    /// </summary>
    private static string? ObstacleOnKey() =>
        RefusalOfAbyss() == null ? null
        : Registry.Player.curLevel < AbyssGate ? LangUtil.getStr("{0}级开启", $"{AbyssGate}")
        : AbyssTier.IsAtBottom ? "已到底层"
        : LangUtil.getStr("明日再开放{0}层", $"{AbyssFloorsADay}");

    private void EnterAbyss()
    {
        Stamina.Spend(Stamina.AbyssCost);
        Audio_Util.stopAllMoveSound();
        var player = Registry.Player;
        // This is the chapters' difficulty; that of the abyss is Registry.AbyssDifficulty
        player.setCurDifficult(Difficulty.Normal);
        // The first floor on normal begins in area 0; other runs begin in a random one.
        int area = !IsNightmareAbyss && AbyssTier.NextFloor == 1 ? 0 : Util.rndInt(0, AbyssAreas);
        // Leaves out the area entered now. With 4 areas and a start in 2, the list would be 0, 1,
        // 3.
        Registry.AbyssAreasLeft = [.. Enumerable.Range(0, AbyssAreas).Except([area])];

        Registry.Account.FeatureTasks.CountUse(FeatureKind.Abyss);
        player.DailyQuests?.CountDeed(DailyQuestKind.EnterAbyss);
        player.ThemeDays.CountDeed(EventQuestKind.EnterAbyss);
        Registry.Account.SeasonQuests?.CountDeed(PassQuestKind.EnterAbyss);

        deepHole1000CloseBtnClick();
        Registry.Hud.goToMap(MapId.Abyss, (Player_in_area_id)area);
        if (!IsNightmareAbyss)
            MyHttpUtil.updateLog(LogKind.Abyss, "挑战无尽深渊");
    }
}

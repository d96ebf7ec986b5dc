/*
 * Handles the mode buttons on the map. A handler with a minimum level asks Admits, which toasts
 * the refusal itself, and then either calls Travel or opens the mode's own window. Two of the
 * Ready buttons tell a rumour about a place that isn't open, while the mech's calls
 * openJiJiaReady. WireModes connects the buttons to their handlers, the graveyard's included, and
 * has to run before they respond.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_MAP
{
    private const float RumourSeconds = 3;

    public void mapWorldBossBtnClick(SceneObject? button)
    {
        if (Admits(Consts.WorldBossOpensAt, refusal: "{0}级开启世界首领"))
            Travel(MapId.WorldBoss);
    }

    public void mapYingJiuBtnClick(SceneObject? button)
    {
        if (Admits(Consts.RescueOpensAt, refusal: "{0}级开启（获取新的主动技能）"))
            Travel(MapId.Rescue);
    }

    public void mapFaMuChangBtnClick(SceneObject? button)
    {
        if (Admits(Consts.LumberCampOpensAt, refusal: "{0}级开启（获取红色品质装备）"))
            Travel(MapId.LumberCamp);
    }

    public void mapKuangDongBtnClick(SceneObject? button)
    {
        if (Admits(Consts.MineOpensAt, refusal: "{0}级开启（获取大量晶石）"))
            Travel(MapId.MineEntrance);
    }

    /// <summary>
    /// The game room has no minimum level, so Admits isn't asked.
    /// </summary>
    public void mapGameRoomBtnClick(SceneObject? button) => Travel(MapId.GameRoom);

    /// <summary>
    /// Opens a window instead of travelling, so the map isn't closed here; the handlers for the
    /// mech and archery work alike.
    /// </summary>
    public void mapCoreBattleBtnClick(SceneObject? button = null)
    {
        if (Admits(Consts.CoresOpenAt, refusal: "{0}级开启挑战变异生物"))
            Registry.Hud.CoreWindows.openCoreBattle();
    }

    public void mapJiJiaBattleBtnClick(SceneObject? button = null)
    {
        if (Admits(Consts.MechOpensAt, refusal: "{0}级开启（获取机甲套装）"))
            Registry.Hud.MechBattleWindow.OpenBattleUI(button);
    }

    public void speedBattleBtnClick(SceneObject? button = null)
    {
        if (Admits(Consts.ArcheryOpensAt, refusal: "{0}级开启（Roguelike玩法挑战）"))
            Registry.Hud.RewardWindows.openSpeedBattle();
    }

    public void mapCoreBattleBtnReadyBtnClick(SceneObject? button) =>
        Announce.Toast(
            "据悉该地区出现携带珍贵物品的变异生物，但迟迟未发现其踪迹……（功能暂未开放）",
            RumourSeconds
        );

    public void mapYingJiuReadyBtnClick(SceneObject? button) =>
        Announce.Toast(
            "据悉该地区有生还者的迹象和重要物资，但大量感染者聚守，无法进入（功能暂未开放）",
            RumourSeconds
        );

    public void mapJiJiaBattleReadyBtnClick(SceneObject? button) => openJiJiaReady();

    /// <summary>
    /// The refusal is a text key whose {0} takes the level. For a gate of 10, a player at level 9
    /// sees the toast with 10 and gets false; at level 10 the result is true and nothing is shown.
    /// </summary>
    private static bool Admits(int level, string refusal)
    {
        if (Registry.Player.curLevel < level)
            Announce.Toast(LangUtil.getStr(refusal, $"{level}"));
        return Registry.Player.curLevel >= level;
    }

    /// <summary>
    /// Closes the map before the move, so its window isn't left open over the new area; the player
    /// arrives in area0.
    /// </summary>
    private void Travel(int map)
    {
        mapCloseBtnClick();
        Registry.Hud.goToMap(map, Player_in_area_id.area0);
    }

    private void WireModes()
    {
        var hud = Registry.Hud;
        mapWorldBossBtn.OnClick(mapWorldBossBtnClick);
        mapYingJiuBtn.OnClick(mapYingJiuBtnClick);
        mapFaMuChangBtn.OnClick(mapFaMuChangBtnClick);
        mapKuangDongBtn.OnClick(mapKuangDongBtnClick);
        mapGameRoomBtn.OnClick(mapGameRoomBtnClick);
        mapCoreBattleBtn.OnClick(mapCoreBattleBtnClick);
        mapJiJiaBattleBtn.OnClick(mapJiJiaBattleBtnClick);
        mapMuDiBtn.OnClick(mapMuDiBtnClick);
        speedBattleBtn.OnClick(speedBattleBtnClick);
        mapCoreBattleBtnReadyBtn.OnClick(mapCoreBattleBtnReadyBtnClick);
        mapYingJiuReadyBtn.OnClick(mapYingJiuReadyBtnClick);
        mapJiJiaBattleReadyBtn.OnClick(mapJiJiaBattleReadyBtnClick);
    }
}

namespace EmberWilds;

public partial class V_Gameing_UI_MAP
{
    public SceneObject mapWorldBossBtn,
        mapWorldBossBtnAlertPoint,
        mapWorldBossBtnTalk;

    /// <summary>
    /// While the core battles are switched off, <c>mapCoreBattleBtnReadyBtn</c> announces them instead.
    /// </summary>
    public SceneObject mapCoreBattleBtn,
        mapCoreBattleBtnReadyBtn,
        mapCoreBattleBtnAlertPoint,
        mapCoreBattleTalk;

    /// <summary>The place of the mech's battles.</summary>
    public SceneObject mapJiJiaBattleBtn,
        mapJiJiaBattleReadyBtn,
        mapJiJiaBattleBtnAlertPoint,
        mapJiJiaBattleBtnTalk;

    /// <summary>The place of the rescue.</summary>
    public SceneObject mapYingJiuBtn,
        mapYingJiuReadyBtn,
        mapYingJiuBtnAlertPoint,
        mapYingJiuBtnTalk;

    /// <summary>The place of the lumber camp.</summary>
    public SceneObject mapFaMuChangBtn,
        mapFaMuChangBtnAlertPoint,
        mapFaMuChangBtnTalk;

    /// <summary>The place of the mine.</summary>
    public SceneObject mapKuangDongBtn,
        mapKuangDongBtnAlertPoint,
        mapKuangDongBtnTalk;

    /// <summary>The place of the graveyard.</summary>
    public SceneObject mapMuDiBtn,
        mapMuDiBtnAlertPoint,
        mapMuDiBtnTalk;

    /// <summary>The place of the archery challenge.</summary>
    public SceneObject speedBattleBtn,
        speedBattleBtnAlertPoint,
        speedBattleBtnTalk,
        speedBattleBtnForGuide;

    /// <summary>The place of the arcade.</summary>
    public SceneObject mapGameRoomBtn,
        mapGameRoomBtnAlertPoint,
        gameRoomTalk;
}

namespace EmberWilds;

// The places on the world map, one for each mode
public partial class V_Gameing_UI_MAP
{
    /// <summary>The place of the world boss: its button, the red dot on it, and the bubble over it.</summary>
    public SceneObject mapWorldBossBtn,
        mapWorldBossBtnAlertPoint,
        mapWorldBossBtnTalk;

    /// <summary>
    /// The place of the core battles against mutants. While they are switched off, <c>mapCoreBattleBtnReadyBtn</c>
    /// announces them instead.
    /// </summary>
    public SceneObject mapCoreBattleBtn,
        mapCoreBattleBtnReadyBtn,
        mapCoreBattleBtnAlertPoint,
        mapCoreBattleTalk;

    /// <summary>
    /// The place of the mech's battles. While they are switched off, <c>mapJiJiaBattleReadyBtn</c> announces them
    /// instead.
    /// </summary>
    public SceneObject mapJiJiaBattleBtn,
        mapJiJiaBattleReadyBtn,
        mapJiJiaBattleBtnAlertPoint,
        mapJiJiaBattleBtnTalk;

    /// <summary>
    /// The place of the rescue. While it is switched off, <c>mapYingJiuReadyBtn</c> announces it instead.
    /// </summary>
    public SceneObject mapYingJiuBtn,
        mapYingJiuReadyBtn,
        mapYingJiuBtnAlertPoint,
        mapYingJiuBtnTalk;

    /// <summary>The place of the lumber camp: its button, the red dot on it, and the bubble over it.</summary>
    public SceneObject mapFaMuChangBtn,
        mapFaMuChangBtnAlertPoint,
        mapFaMuChangBtnTalk;

    /// <summary>The place of the mine: its button, the red dot on it, and the bubble over it.</summary>
    public SceneObject mapKuangDongBtn,
        mapKuangDongBtnAlertPoint,
        mapKuangDongBtnTalk;

    /// <summary>The place of the graveyard: its button, the red dot on it, and the bubble over it.</summary>
    public SceneObject mapMuDiBtn,
        mapMuDiBtnAlertPoint,
        mapMuDiBtnTalk;

    /// <summary>The place of the archery challenge, with a sign that points a newcomer to it.</summary>
    public SceneObject speedBattleBtn,
        speedBattleBtnAlertPoint,
        speedBattleBtnTalk,
        speedBattleBtnForGuide;

    /// <summary>The place of the arcade, where the small games stand.</summary>
    public SceneObject mapGameRoomBtn,
        mapGameRoomBtnAlertPoint,
        gameRoomTalk;
}

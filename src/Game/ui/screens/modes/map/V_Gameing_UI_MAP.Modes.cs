/*
 * Lists the modes on the world map as MapMode entries, each of which ties a place's objects to its
 * opening level and to a flag that says whether something is left to do there. openMapMain first
 * lets OfferOrAnnounce choose between place and notice for the modes that depend on an update,
 * then builds the list and shows each entry for the player's level. The flags are read from the
 * account while the list is built, so a later change appears only when the list is built again.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_MAP
{
    public Label mapWorldBossBtnOpenTip,
        mapCoreBattleOpenTip,
        mapJiJiaBattleBtnOpenTip,
        mapYingJiuOpenTip;

    public Label mapFaMuChangBtnOpenTip;
    public Label mapKuangDongBtnOpenTip,
        mapMuDiOpenTip,
        speedBattleBtnOpenTip,
        GameRoomPrompt;

    /// <summary>
    /// An earned reward that wasn't taken yet counts as well, so this can be true with 0 tries
    /// left.
    /// </summary>
    private static bool HasArcheryTry =>
        Registry.Account.ArcheryTriesLeft >= 1
        || (Registry.Account.IsArcheryRewardEarned && !Registry.Account.IsArcheryRewardTaken);

    /// <summary>
    /// Either of the two games is enough. Each one checks its own update and level here, because
    /// the arcade's entry in Modes has level 0 and so holds nobody back.
    /// </summary>
    private static bool HasGameLeft =>
        (
            Registry.IsMechUpdateOut
            && Registry.Player.curLevel >= Consts.JewelGameOpensAt
            && Registry.Account.JewelGame.WaitsForPlayer
        )
        || (
            Registry.IsCoreUpdateOut
            && Registry.Player.curLevel >= Consts.NumberGameOpensAt
            && Registry.Account.NumberGame.GamesLeft > 0
        );

    /// <summary>
    /// Built anew on each read. The lumber camp differs from the others: its flag is true only
    /// while the full number of daily fights is left, so it goes out after the first fight.
    /// </summary>
    private MapMode[] Modes =>
        [
            new(
                mapWorldBossBtn,
                mapWorldBossBtnAlertPoint,
                mapWorldBossBtnTalk,
                mapWorldBossBtnOpenTip,
                Consts.WorldBossOpensAt,
                Registry.Account.WorldBossFightsLeft > 0
            ),
            new(
                mapCoreBattleBtn,
                mapCoreBattleBtnAlertPoint,
                mapCoreBattleTalk,
                mapCoreBattleOpenTip,
                Consts.CoresOpenAt,
                Registry.Account.CoreBattlesLeft > 0
            ),
            new(
                mapJiJiaBattleBtn,
                mapJiJiaBattleBtnAlertPoint,
                mapJiJiaBattleBtnTalk,
                mapJiJiaBattleBtnOpenTip,
                Consts.MechOpensAt,
                Registry.Account.MechBattlesLeft > 0
            ),
            new(
                mapYingJiuBtn,
                mapYingJiuBtnAlertPoint,
                mapYingJiuBtnTalk,
                mapYingJiuOpenTip,
                Consts.RescueOpensAt,
                Registry.Account.RescueTriesLeft > 0
            ),
            new(
                mapFaMuChangBtn,
                mapFaMuChangBtnAlertPoint,
                mapFaMuChangBtnTalk,
                mapFaMuChangBtnOpenTip,
                Consts.LumberCampOpensAt,
                Registry.Account.ForestFightsLeft == DailyTries.Forest
            ),
            new(
                mapKuangDongBtn,
                mapKuangDongBtnAlertPoint,
                mapKuangDongBtnTalk,
                mapKuangDongBtnOpenTip,
                Consts.MineOpensAt,
                Registry.Account.MineSweepsLeft > 0
            ),
            new(
                mapMuDiBtn,
                mapMuDiBtnAlertPoint,
                mapMuDiBtnTalk,
                mapMuDiOpenTip,
                Consts.GraveyardOpensAt,
                Registry.Account.IsGraveyardEnabled && Registry.Account.GraveyardTriesLeft > 0
            ),
            new(
                speedBattleBtn,
                speedBattleBtnAlertPoint,
                speedBattleBtnTalk,
                speedBattleBtnOpenTip,
                Consts.ArcheryOpensAt,
                HasArcheryTry
            ),
            new(mapGameRoomBtn, mapGameRoomBtnAlertPoint, gameRoomTalk, GameRoomPrompt, Level: 0, HasGameLeft),
        ];

    /// <summary>Shows the place of a mode, or a notice of it while the mode is switched off.</summary>
    private static void OfferOrAnnounce(bool isOn, SceneObject key, SceneObject notice, int level)
    {
        key.Active = isOn;
        // The notice appears a little before the mode's level: for a mode of level 10 it shows
        // from level 8. It is never active together with the place itself.
        notice.Active = !isOn && Registry.Player.curLevel >= level - LevelsOfNotice;
        notice.Get<MapPlace>().Show(isOpen: false);
    }
}

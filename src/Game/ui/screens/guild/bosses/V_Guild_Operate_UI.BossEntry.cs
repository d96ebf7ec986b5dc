/*
 * Takes the player from the battle window into the fight. The click checks what is known here,
 * then the server is asked, and only its consent leads to SetOut, which closes the windows and
 * starts the journey.
 */
namespace EmberWilds;

public partial class V_Guild_Operate_UI
{
    public void operate_battle_enter_btn_click(SceneObject? btn)
    {
        if (!GuildRoad.DemandHome() || curShowBoss is not { } boss)
            return;
        // All three are needed: health left, a try at this boss and a try for today. One toast
        // serves for whichever is missing.
        if (boss is not { bossHP: > 0, TriesLeftHere: >= 1, TriesLeftToday: >= 1 })
        {
            Announce.Toast("今日挑战次数已用完", seconds: 1);
            return;
        }
        MyHttpUtil.checkGuildBossChallengeStatus(
            boss.IdOnServer,
            reply =>
            {
                // Meanwhile the player may have opened another boss, closed the window or set out
                if (
                    reply.IsOn("ok")
                    && boss == curShowBoss
                    && guild_operate_battle_main.Active
                    && MapScenes.IsAtHome
                )
                    SetOut();
            }
        );
    }

    /// <summary>
    /// The deeds count on setting out, whatever the outcome of the fight. Closing the windows
    /// leaves curShowBoss as it is.
    /// </summary>
    private void SetOut()
    {
        operate_battle_close_btn_click();
        operate_list_close_btn_click();
        Registry.Hud.closeRushBtnClick();
        Registry.ShelterWindows.chapterCloseBtnClick();
        Registry.IsInGuildBossFight = true;
        GuildRoad.SetOut(MapId.GuildBoss);
        Registry.Player.NewServerEvent.CountDeed(EventQuestKind.GuildBossFight);
        Registry.Player.OwnRank.CountDeed(RankRule.GuildBoss);
        Registry.Player.NewYearEvent.CountDeed(NewYearQuestKind.GuildBossFight);
    }
}

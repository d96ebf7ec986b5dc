/*
 * Asks the server for the best players of the chosen difficulty, shows them on the mine's page and
 * opens the full ranking.
 */
using System.Text.Json;

namespace EmberWilds;

public partial class V_Gameing_UI_MAP
{
    public void AskForMiners()
    {
        if (!MineDoor.IsOpen)
            return;
        // Remembers the difficulty at the time of asking. An answer that arrives after a switch of
        // tabs or after closing is dropped, or it would put names under the wrong difficulty.
        int diff = Registry.MineDifficulty;
        MyHttpUtil.getRank(
            reply =>
            {
                if (MineDoor.IsOpen && Registry.MineDifficulty == diff)
                    getKuangDongRankSucc(reply);
            },
            IsNightmareMine ? "kuang_dong_floor_2" : "kuang_dong_floor",
            TopPlayers.Count
        );
    }

    public void getKuangDongRankSucc(JsonElement reply) => kuangDongSheet.ShowBest(reply);

    public void KuanDongRewardRankBtnClick(SceneObject? button)
    {
        kuangDongSheet.ranking_dot.Active = false;
        Registry.Hud.OpenRanking(IsNightmareMine ? ModeBoard.OfNightmareMine : ModeBoard.OfMine);
    }
}

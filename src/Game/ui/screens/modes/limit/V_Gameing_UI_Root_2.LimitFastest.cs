/*
 * Fetches the fastest players from the server and shows their names, with a note when there are
 * none to show.
 */
using System.Text.Json;

namespace EmberWilds;

public partial class V_Gameing_UI_Root_2
{
    public Label ji_xian_rank_txt;

    public void AskForFastestInLimit()
    {
        if (!LimitDoor.IsOpen)
            return;
        MyHttpUtil.getRank(
            reply =>
            {
                // The player may have closed the window by the time the reply comes; it is then
                // dropped.
                if (LimitDoor.IsOpen)
                    getJiXianRankSucc(reply);
            },
            "ji_xian_time",
            TopPlayers.Count
        );
    }

    public void getJiXianRankSucc(JsonElement reply) => ShowFastest(TopPlayers.Read(reply));

    public void ji_xian_rank_btn_click(SceneObject? btn) =>
        Registry.Hud.OpenRanking(ModeBoard.OfLimitChallenge);

    private void ShowFastest(string names)
    {
        ji_xian_rank_txt.Text = names;
        ji_xian_rank_note.Object.Active = names == "";
    }
}

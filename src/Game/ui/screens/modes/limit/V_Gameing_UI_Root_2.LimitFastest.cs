using System.Text.Json;

namespace EmberWilds;

// Who was fastest in the limit challenge
public partial class V_Gameing_UI_Root_2
{
    /// <summary>The names of the three fastest players.</summary>
    public Label ji_xian_rank_txt;

    /// <summary>Asks the server who was fastest in the limit challenge.</summary>
    public void AskForFastestInLimit()
    {
        if (!LimitDoor.IsOpen)
            return;
        MyHttpUtil.getRank(
            reply =>
            {
                if (LimitDoor.IsOpen)
                    getJiXianRankSucc(reply);
            },
            "ji_xian_time",
            TopPlayers.Count
        );
    }

    /// <summary>Shows who was fastest in the limit challenge, as the server tells it.</summary>
    public void getJiXianRankSucc(JsonElement reply) => ShowFastest(TopPlayers.Read(reply));

    public void ji_xian_rank_btn_click(SceneObject? btn) =>
        Registry.Hud.OpenRanking(ModeBoard.OfLimitChallenge);

    private void ShowFastest(string names)
    {
        ji_xian_rank_txt.Text = names;
        ji_xian_rank_note.Object.Active = names == "";
    }
}

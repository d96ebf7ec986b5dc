using System.Text.Json;

namespace EmberWilds;

public partial class V_JiJia_Battle_UI
{
    public void jiJiaBattleRankBtnClick(SceneObject? button) =>
        Registry.Hud.OpenRanking(ModeBoard.OfMechBattle);

    public void getJiJiaBattleRankSucc(JsonElement reply) =>
        ji_jia_battle_rank_txt.Text = Podium.WinnersText(reply);

    /// <summary>
    /// Asks for the three fastest players of a fight. A reply that comes after the player has chosen another fight is
    /// ignored.
    /// </summary>
    private void AskForTopThree(MechBattle battle)
    {
        MyHttpUtil.getRank(Hear, battle.Board, Podium.Places);

        void Hear(JsonElement reply)
        {
            if (Exists && battle == MechBattle.Chosen)
                getJiJiaBattleRankSucc(reply);
        }
    }
}

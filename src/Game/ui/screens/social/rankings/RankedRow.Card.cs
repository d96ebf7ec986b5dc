using System.Text.Json;

namespace EmberWilds;

public abstract partial class RankedRow
{
    /// <summary>Stands in place of the ranked value for a player who is looked at outside of a ranking.</summary>
    public const int NoValue = -1;

    public Button viewBtn;

    public void clickNameBtn(SceneObject? btn) => ShownName.Read(nameFlag).Explain();

    public void clickViewBtn(SceneObject? btn = null)
    {
        Audio_Util.Play("ui_click");
        if (!DemandProfile())
            return;
        viewBtn.Usable = false;
        var (player, board) = (player_id, Registry.Hud.ShownRanking);
        Registry.ShelterWindows.AskForPlayer(
            player,
            isAwaited: () => IsShown(player) && Registry.Hud.ShownRanking == board,
            data => ShowCard(data, rankVal, NameOnCard, IsCardOnTop),
            ended: () => viewBtn.Usable = true
        );
    }

    /// <summary>Whether the row still shows this player.</summary>
    protected bool IsShown(string player) => Exists && Object.ActiveInHierarchy && player_id == player;

    protected virtual string NameOnCard => playerName;
    protected virtual bool IsCardOnTop => false;

    /// <param name="value">The value by which the ranking sorts the player, or <see cref="NoValue"/>.</param>
    public static void ShowCard(JsonElement player, int value, string name, bool isOnTop = false)
    {
        Registry.ShelterWindows.openOtherPlayerBaseCityInfo(player, value, name, isOnTop);
        Registry.Account.SeasonQuests?.CountDeed(PassQuestKind.ViewPlayer);
    }

    /// <summary>Returns whether the server has told who the player is. If not, a message says so.</summary>
    protected bool DemandProfile()
    {
        if (player_id.Length > 0)
            return true;
        Announce.Toast("暂时无法获得该玩家信息");
        return false;
    }
}

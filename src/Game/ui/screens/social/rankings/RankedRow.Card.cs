using System.Text.Json;

namespace EmberWilds;

// The row leads to the card of its player
public abstract partial class RankedRow
{
    /// <summary>A player who is looked at outside of any ranking has nothing that he is ranked by.</summary>
    public const int NoValue = -1;

    /// <summary>Shows his card.</summary>
    public Button viewBtn;

    public void clickNameBtn(SceneObject? btn) => ShownName.Read(nameFlag).Explain();

    /// <summary>Asks the server for his profile, and shows his card.</summary>
    public void clickViewBtn(SceneObject? btn = null)
    {
        Audio_Util.Play("ui_click");
        if (!IsKnown())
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

    /// <summary>Rows are used again for others, and closed windows keep theirs.</summary>
    protected bool IsShown(string player) => Exists && Object.ActiveInHierarchy && player_id == player;

    protected virtual string NameOnCard => playerName;
    protected virtual bool IsCardOnTop => false;

    /// <param name="value">What he is ranked by, or <see cref="NoValue"/>.</param>
    public static void ShowCard(JsonElement player, int value, string name, bool isOnTop = false)
    {
        Registry.ShelterWindows.openOtherPlayerBaseCityInfo(player, value, name, isOnTop);
        Registry.Account.SeasonQuests?.CountDeed(PassQuestKind.ViewPlayer);
    }

    /// <summary>False: the server hasn't told who he is, and the player reads so.</summary>
    protected bool IsKnown()
    {
        if (player_id.Length > 0)
            return true;
        Announce.Toast("暂时无法获得该玩家信息");
        return false;
    }
}

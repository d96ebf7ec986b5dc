using System.Text.Json;

namespace EmberWilds;

public partial class V_Gameing_UI_Root_3
{
    private int _profileQuestion;

    /// <summary>
    /// Asks the server for a player's profile. Only the last request counts, and only while its answer is still wanted.
    /// </summary>
    /// <param name="isAwaited">Whether the answer is still wanted: the window that asks is open, and shows the same
    /// player.</param>
    /// <param name="ended">Called in any case when the request is over, so that the button in a list's row can be
    /// used again.</param>
    public void AskForPlayer(
        string player,
        Func<bool> isAwaited,
        Action<JsonElement> show,
        Action? ended = null
    )
    {
        int question = ++_profileQuestion;
        Registry.Hud.showUiLoadingAnim();
        MyHttpUtil.getPlayerData(player, Hear, failed: Fail);

        void Hear(JsonElement profile)
        {
            ended?.Invoke();
            if (question != _profileQuestion)
                return;
            Registry.Hud?.hideUiLoadingAnim();
            if (isAwaited())
                show(profile);
        }

        void Fail()
        {
            ended?.Invoke();
            if (question != _profileQuestion || !isAwaited())
                return;
            if (ended == null)
                ErrorLine.NoConnection();
            else
                ErrorLine.Show("刷新列表失败", seconds: 2);
        }
    }

    /// <summary>Shows a player's profile.</summary>
    public void AskForPlayerOnce(
        string player,
        JsonElement? known,
        Button key,
        Func<bool> isAwaited,
        Action<JsonElement> show
    )
    {
        if (known is { } profile)
        {
            show(profile);
            return;
        }
        if (player == "")
        {
            Announce.Toast("暂时无法获得该玩家信息");
            return;
        }
        key.Usable = false;
        AskForPlayer(player, isAwaited, show, ended: () => key.Usable = true);
    }
}

using System.Text.Json;

namespace EmberWilds;

// Every look at another player begins with this question
public partial class V_Gameing_UI_Root_3
{
    private int _profileQuestion;

    /// <summary>Asks the server for somebody's profile. Only the last question is answered, and only while the answer is still wanted.</summary>
    /// <param name="isAwaited">The window that asks is open, and shows what it showed.</param>
    /// <param name="ended">Called in any case, for a row of a list: its key can be used again.</param>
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

    /// <summary>Asks for a player's profile by a key in a row, which rests meanwhile. What is known already isn't asked for again.</summary>
    /// <param name="isAwaited">Rows are used again: the answer may be about somebody who stood there before.</param>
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

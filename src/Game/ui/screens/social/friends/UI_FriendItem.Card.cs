/*
 * Opens the card of the row's player. Both view buttons lead to viewPlayer, which passes on the
 * profile kept in playerData and, when an answer comes, stores and shows it.
 */
using System.Text.Json;

namespace EmberWilds;

public partial class UI_FriendItem
{
    public JsonElement? playerData;

    public void clickViewBtn(SceneObject? btn) => viewPlayer(viewBtn);

    public void clickViewBtn2(SceneObject? btn) => viewPlayer(viewBtn2);

    public void viewPlayer(Button key)
    {
        Audio_Util.Play("ui_click");
        // Copied because init can give this row another player before the answer comes; IsStill
        // compares the copy with the row's present player.
        string asked = player_id;
        Registry.ShelterWindows.AskForPlayerOnce(
            asked,
            playerData,
            key,
            isAwaited: () => IsStill(asked),
            data =>
            {
                playerData = data;
                ShowCard(data);
            }
        );
    }

    private void ShowCard(JsonElement profile) => RankedRow.ShowCard(profile, RankedRow.NoValue, playerName);
}

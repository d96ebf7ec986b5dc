namespace EmberWilds;

/// <summary>A game that the player can go on with: where it lies, how far it has come and when it was last played.</summary>
/// <param name="Note">Chapter and time, or something else that speaks for or against this game.</param>
/// <param name="Copy">The copy on the server, if the game comes from there.</param>
public sealed record SavedGame(string Title, string Level, string Note, BigDataObj? Copy = null)
{
    public static SavedGame New => new("新的角色", "1", "从头开始");

    public static SavedGame Of(string title, PlayedSave save, long playedAt, BigDataObj? copy = null) =>
        new(title, $"{save.Level}", $"{save.Road}\n{PlayedOn(playedAt)}", copy);

    private static string PlayedOn(long time) =>
        time > 0 ? $"{ClacUtil.intToTime(time):yyyy-MM-dd HH:mm}" : "时间不详";
}

/// <summary>Shows a saved game of this machine or of the server.</summary>
public sealed class SavedGameCard : Component
{
    public SceneObject camp,
        sky;
    public CopyCarrier carrier;
    public Label place,
        level,
        note;

    public void Show(SavedGame game)
    {
        (camp.Active, sky.Active) = (game.Copy == null, game.Copy != null);
        if (game.Copy != null)
            carrier.Show(game.Copy);
        place.Text = game.Title;
        level.Text = $"{game.Level}级";
        note.Text = game.Note;
    }
}

namespace EmberWilds;

/// <summary>A game that the player can go on with: where it lies, how far it has come and when it was last played.</summary>
/// <param name="Hero">The hero's name; "" while he has none.</param>
/// <param name="Note">Chapter and time, or something else that speaks for or against this game.</param>
/// <param name="Copy">The copy on the server, if the game comes from there.</param>
public sealed record SavedGame(
    string Title,
    string Level,
    string Note,
    BigDataObj? Copy = null,
    string Hero = ""
)
{
    public static SavedGame New => new("新的角色", "1", "从头开始");

    /// <param name="sentAt">When the server got the save, which tells about when an older version has played it.</param>
    public static SavedGame Of(string title, PlayedSave save, long sentAt, BigDataObj? copy = null) =>
        new(
            title,
            $"{save.Level}",
            $"{save.Road}\n{PlayedOn(save.LastPlay.At > 0 ? save.LastPlay.At : sentAt)}",
            copy,
            HeroOf(save)
        );

    /// <summary>The save in the player's slot, or a copy of it.</summary>
    /// <remarks>Who plays alone knows of no server. So the title tells him on which machine he has played.</remarks>
    public static SavedGame OfPlayer(PlayedSave save, long sentAt, BigDataObj? copy = null)
    {
        string title =
            !Deployment.HasOwnServer ? (copy == null ? "本机进度" : "服务器备份")
            : save.LastPlay.Machine == "" ? (copy == null ? "本机进度" : "自动备份")
            : save.LastPlay.Machine == LastPlay.ThisMachine ? "这台电脑上的进度"
            : "另一台电脑上的进度";
        return Of(title, save, sentAt, copy);
    }

    public static string HeroOf(PlayedSave save) => PlayerName.IsMissing(save.Name) ? "" : save.Name;

    private static string PlayedOn(long time) =>
        time > 0 ? $"{ClacUtil.intToTime(time):yyyy-MM-dd HH:mm}" : "时间不详";
}

/// <summary>Shows a saved game of this machine or of the server.</summary>
public sealed class SavedGameCard : Component
{
    public SceneObject camp,
        sky;
    public CopyCarrier carrier;
    public Label hero,
        place,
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
        hero.Text = game.Hero;
    }
}

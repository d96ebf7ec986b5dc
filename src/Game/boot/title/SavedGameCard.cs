namespace EmberWilds;

/// <summary>A game that the player can go on with: what it is called, how far it has come, and what else speaks for or against it.</summary>
/// <param name="Copy">The server's, if it comes from there.</param>
public sealed record SavedGame(string Title, string Level, string Note, BigDataObj? Copy = null);

/// <summary>Shows one above the key that chooses it: at the fire of this machine's camp, or carried above the clouds.</summary>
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

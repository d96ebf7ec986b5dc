namespace EmberWilds;

/// <summary>A row for a save that nobody plays now, with the button that brings it back.</summary>
public sealed class UI_StoredSave : Component
{
    public Label hero,
        place,
        level,
        road,
        time;
    public Button takeBtn;

    public void Show(SavedGame game, Action take)
    {
        string[] note = game.Note.Split('\n');
        hero.Text = game.Hero.Length > 0 ? game.Hero : "未取名";
        place.Text = game.Title;
        level.Text = $"{game.Level}级";
        (road.Text, time.Text) = (note[0], note[1]);
        takeBtn.OnClick(_ => take());
    }
}

/*
 * Tells the end of the story as a film with timed captions, then a title card, and at last
 * switches on the exit. TakeScreen has to run before Epilogue, since it makes the film that
 * Epilogue plays. Skip cuts all this short and goes straight to the exit.
 */
namespace EmberWilds;

// The film after the player's farewell, which tells how the story ends
public sealed partial class Ending
{
    private IEnumerable<float> Epilogue()
    {
        _film!.Play();
        foreach (var (shot, seconds) in _film.shots.Zip(_film.seconds))
        foreach (float wait in Captions(shot.Name, seconds))
            yield return wait;
        Registry.Hud.TitleCard.Active = true;
        foreach (float wait in Captions("title", TitleSeconds))
            yield return wait;
        exit.Active = true;
    }

    private static IEnumerable<float> Captions(string shot, float seconds)
    {
        string[] lines = [.. TextTable.Of("ending")[shot].Select(row => row["text"])];
        // Each line gets a share of the shot's time by its reading time: 6 seconds for lines of 1
        // and 2 give waits of 2 and 4.
        float toRead = lines.Sum(ReadingTime.Of);
        foreach (string line in lines)
        {
            Registry.Hud.FilmText.Text = line;
            yield return seconds * ReadingTime.Of(line) / toRead;
        }
    }

    private void TakeScreen()
    {
        Registry.Hero.BecomeHimself();
        Registry.Hero.Movement.playerDir = Facing.UpRight;
        Cutscene.Begin();
        Registry.Hud.hideBtnTalk();
        Registry.Hud.hideWayArrow();
        Registry.Hud.hud_main.Alpha = 0;
        Registry.Hud.filmBars.Active = true;
        Registry.Hud.SkipFilmKey.OnClick(Skip);
        _film = World.Templates.Make("station/last_film", Registry.mainCamera!.Mount)!.Get<Film>();
        EventSounds.LoadBank(Music);
        Audio_Util.PlayMusic(Music);
    }

    private void Skip(SceneObject? button)
    {
        // Without this the captions would run on after the skip.
        World.Routines.StopAll(this);
        exit.Active = true;
    }
}

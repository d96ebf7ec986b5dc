/*
 * Repeats a song every 6.5 seconds and, if the hero is within earshot, sends notes drifting one by
 * one to the end point, where they vanish.
 */
namespace EmberWilds;

/// <summary>Somebody who sings far down a passage.</summary>
public sealed class DistantTune : Component
{
    private const float EverySeconds = 6.5f,
        NotesApart = 0.7f,
        DriftSeconds = 2.6f,
        Earshot = 9;

    public string sound = "";
    public SceneObject[] notes = [];

    public SceneObject end;

    protected override void Start() => After(seconds: 1, Sing);

    private void Sing()
    {
        // Booked before the distance check, so the song goes on after rounds in which the hero is
        // away.
        After(EverySeconds, Sing);
        if (Registry.Hero is not { } hero || Vector2.Distance(hero.Position, Position) > Earshot)
            return;
        Audio_Util.PlayAt(sound, Position);
        for (int i = 0; i < notes.Length; i++)
        {
            // Gives each callback its own note; they would otherwise share i, which has passed the
            // last index by the time they run.
            var note = notes[i];
            After(i * NotesApart, () => Drift(note));
        }
    }

    private void Drift(SceneObject note)
    {
        note.Position = Position;
        note.Active = true;
        World.Tweens.Move(note, end.Position, DriftSeconds);
        After(DriftSeconds, () => note.Active = false);
    }
}

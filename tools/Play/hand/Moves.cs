/*
 * Turns a string of words into input for the session, one after the other. Make splits it at white
 * space; MakeOne sends a word with a colon to Do and takes the rest as keys with an optional time
 * for Hold. Do either feeds the input and runs the frames for it, or lets the test player act
 * until a place is reached or the time is up. Whether the mouse is down outlasts a call of Make,
 * so a drag can span several.
 */
using System.Globalization;
using System.Numerics;
using System.Text.RegularExpressions;
using EmberWilds;
using EmberWilds.Rehearsal;
using Engine;

namespace Play;

/// <summary>Makes moves such as "D2 _1.5 tap:UI_B". docs/rehearsal.md lists the words.</summary>
internal sealed partial class Moves(Trial trial)
{
    private const float NearDistance = 4.5f,
        TapSeconds = 0.1f,
        LongestWaySeconds = 1800;
    private const int Mouse = 0;

    private bool _holdsMouse;

    private Session Session => trial.Session;

    /// <returns>Empty if all moves were made.</returns>
    public string Make(string moves)
    {
        // The first move that fails ends the string: those before it stay made, those after it are
        // skipped, and the message goes to the caller instead of stopping the run.
        try
        {
            foreach (string move in moves.Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries))
                MakeOne(move);
            return "";
        }
        catch (Exception trouble) when (trouble is RehearsalException or FormatException or ArgumentException)
        {
            return trouble.Message;
        }
    }

    private void MakeOne(string move)
    {
        // Splits at the first colon alone, so type:a:b types a:b. A word without an argument still
        // needs its colon, as in up:
        if (move.Split(':', count: 2) is [var word, var what])
            Do(word, what);
        else if (KeysAndSeconds().Match(move) is { Success: true } keys)
            Hold(
                [.. keys.Groups["keys"].Value.Select(KeyOf)],
                keys.Groups["seconds"].Value is { Length: > 0 } seconds ? Number(seconds) : TapSeconds
            );
        else
            throw new FormatException($"no move \"{move}\"");
    }

    private void Do(string word, string what)
    {
        switch (word)
        {
            case "key":
                string[] key = what.Split(',');
                Hold([Enum.Parse<Key>(key[0])], key is [_, var seconds] ? Number(seconds) : TapSeconds);
                break;
            case "type":
                // Spaces can't occur here because Make has split at them; a line break is written
                // as \n.
                Session.Type(what.Replace("\\n", "\n", StringComparison.Ordinal));
                break;
            case "tap":
                Session.Tap(what);
                break;
            case "xy":
                Session.TapAt(PlaceOf(what));
                break;
            case "mouse":
                Drag(PlaceOf(what));
                break;
            case "up":
                Session.World.Input.Lift(Mouse);
                Session.Frame();
                _holdsMouse = false;
                break;
            case "hover":
                Session.World.Input.Point(PlaceOf(what));
                Session.Frame();
                break;
            case "wheel":
                Session.World.Input.Turn(Number(what));
                Session.Frame();
                break;
            case "map":
                MapRuns.Travel(trial, int.Parse(what));
                break;
            case "go":
                trial.Player.WalkTo(PlaceOf(what));
                break;
            case "calm":
                LetThumbsPlay(Number(what), IsEnemyNear);
                break;
            case "auto":
                LetThumbsPlay(Number(what), () => false);
                break;
            case "tomap":
                int map = int.Parse(what);
                bool IsThere() => MapScenes.IsOn(map) && Entrance.HasArrived;
                LetThumbsPlay(LongestWaySeconds, IsThere);
                // Playing also ends when the time runs out, so the arrival has to be checked
                // again.
                if (!IsThere())
                    throw new RehearsalException($"he didn't get to map {map}");
                break;
            default:
                throw new FormatException($"no move \"{word}:\"");
        }
    }

    private void Hold(Key[] keys, float seconds)
    {
        // The keys are down together for the whole time; the extra frame at the end lets the game
        // notice the release before the next move.
        foreach (var key in keys)
            Session.World.Input.Press(key);
        Session.Run(seconds);
        foreach (var key in keys)
            Session.World.Input.Release(key);
        Session.Frame();
    }

    private void Drag(Vector2 place)
    {
        Session.World.Input.Point(place);
        // mouse:100,100 mouse:300,100 up: touches at the first place, drags to the second and
        // lifts there.
        if (_holdsMouse)
            Session.World.Input.Drag(Mouse, place);
        else
            Session.World.Input.Touch(Mouse, place);
        _holdsMouse = true;
        Session.Frame();
    }

    private void LetThumbsPlay(float seconds, Func<bool> isThere)
    {
        float end = trial.Seconds + seconds;
        trial.Player.PlayUntil(() => isThere() || trial.Seconds >= end);
    }

    private static bool IsEnemyNear() =>
        TestPlayer.Living.Any(enemy =>
            enemy.ActsByItself
            && Vector2.Distance(enemy.getFootPos(), Registry.Hero.getFootPos()) < NearDistance
        );

    private static Key KeyOf(char sign) =>
        sign switch
        {
            '_' => Key.Space,
            '^' => Key.Shift,
            _ => Enum.Parse<Key>($"{sign}"),
        };

    private static Vector2 PlaceOf(string text) =>
        text.Split(',') is [var x, var y]
            ? new(Number(x), Number(y))
            : throw new FormatException($"\"{text}\" is no place such as 640,360");

    /// <summary>
    /// A point is the decimal sign whatever the computer's language, since a comma separates the
    /// numbers of a place.
    /// </summary>
    private static float Number(string text) => float.Parse(text, CultureInfo.InvariantCulture);

    /// <summary>Without keys the player only waits.</summary>
    [GeneratedRegex(@"^(?<keys>[A-Z_^]*)(?<seconds>\d*\.?\d*)$")]
    private static partial Regex KeysAndSeconds();
}

/*
 * Turns the samples of a running session into a 16-bit WAV file and a text list beside it. Before
 * each frame, Note hooks Hear into the current world's sounds, works out the scene and lists which
 * voices began or ended. Hear writes the samples, and their running count is the clock behind
 * every time in the list. Dispose must run while the session is still alive: it lists what still
 * sounds, adds the loudness table and fills in the WAV head, whose lengths are only known then.
 */
using EmberWilds.Rehearsal;
using Engine;

namespace Play;

/// <summary>Records what a listener hears of a run as a WAV file, with a list of when each sound began and ended.</summary>
internal sealed class Recording : IDisposable
{
    private const int HeadBytes = 44;
    private const short Channels = 2;
    private const double FightSeconds = 2;

    private readonly Session _session;
    private readonly BinaryWriter _sound;
    private readonly StreamWriter _list;
    /// <summary>
    /// The use count is part of the key, so a voice object that is used again counts as a new
    /// sound.
    /// </summary>
    private readonly Dictionary<(Voice Voice, int Turn), (string Name, double Since)> _sounding = [];
    private readonly SoundTable _table = new();
    /// <summary>
    /// Counts single samples, so a left and right pair adds two.
    /// </summary>
    private long _samples;
    private string _place = "",
        _scene = "";
    /// <summary>
    /// Minus infinity makes the time since the last fight infinite, so no recording starts as a
    /// fight.
    /// </summary>
    private double _foughtAt = double.NegativeInfinity;

    public Recording(Session session, string folder, string name)
    {
        Directory.CreateDirectory(folder);
        string path = Path.Combine(folder, $"{name}-{session.Setup.FramesASecond:0}fps");
        _sound = new BinaryWriter(File.Create(path + ".wav"));
        // Keeps room for the head, which WriteHead overwrites at the end.
        _sound.Write(new byte[HeadBytes]);
        _list = new StreamWriter(path + ".txt");
        _session = session;
        _session.BeforeFrame += Note;
    }

    private double Seconds => _samples / Channels / (double)SoundPack.SampleRate;

    private void Hear(ReadOnlySpan<float> heard)
    {
        // Scales to 16 bits and drops the fraction: 0.5 becomes 16383.
        foreach (float sample in heard)
            _sound.Write((short)(sample * short.MaxValue));
        _samples += heard.Length;
        // The scene is the one that Note found last, so it changes only between frames.
        _table.Hear(heard, _scene);
    }

    /// <summary>Listens to the running world, which is another one after a restart.</summary>
    private void Note()
    {
        var sounds = _session.World.Sounds;
        sounds.Listener = Hear;
        string place = Place(sounds);
        if (place != _place)
            _list.WriteLine($"{Seconds, 8:0.00} == {_place = place}");
        _scene = Scene(sounds);
        // Voices that are over may still be in the list, so they are filtered out here and show up
        // below as ended.
        var now = sounds.Voices.Where(voice => !voice.IsOver).ToDictionary(voice => (voice, voice.UseCount));
        foreach (var (key, voice) in now)
            if (_sounding.TryAdd(key, (voice.Name, Seconds)))
                _list.WriteLine($"{Seconds, 8:0.00} + {voice.Name} {voice.Volume:0.00}{SideOf(voice)}");
        // The copy made by ToList lets the loop remove entries from the dictionary it came from.
        foreach (var (key, (name, since)) in _sounding.Where(one => !now.ContainsKey(one.Key)).ToList())
        {
            _list.WriteLine($"{Seconds, 8:0.00} - {name} after {Seconds - since:0.00}");
            _sounding.Remove(key);
        }
    }

    private string Scene(Sounds sounds)
    {
        // Each such voice renews the mark, so a fight lasts until two seconds after the last one:
        // heard until 10.0, it ends at 12.0.
        if (
            sounds.Voices.Any(voice =>
                voice is TakeVoice { IsOver: false, Kind.Name: "foe" or "hit" or "boss" }
            )
        )
            _foughtAt = Seconds;
        // The first case that fits wins, so a film during a fight is listed as a film.
        string deed =
            Registry.Hud is not { Exists: true } hud ? "title"
            : hud.TitleCard.Active ? "title card"
            : hud.filmBars.Active ? "film"
            : hud.IsAsideForWindow ? "window"
            : Seconds - _foughtAt < FightSeconds ? "fight"
            : "calm";
        return $"{Registry.MapScene} {deed}";
    }

    /// <summary>-1 = left, 1 = right; an empty text for a sound without a place.</summary>
    private static string SideOf(Voice voice) => voice.Place == null ? "" : $" side {voice.Pan:0.0}";

    private static string Place(Sounds sounds)
    {
        string Held(string name, SoundGroup group) =>
            (group.Muted ? $" {name} muted" : "") + (group.Paused ? $" {name} paused" : "");
        string windows = string.Join(' ', OpenWindows.curOpenWinList.Select(window => window.ToString()));
        return $"{Registry.MapScene} {Registry.Player?.getCurAreaId()} {windows}"
            + $"{(Registry.IsPlayerDead ? " dead" : "")}"
            + Held("effects", sounds.Effects)
            + Held("ambience", sounds.Ambience)
            + Held("music", sounds.Music);
    }

    public void Dispose()
    {
        _session.BeforeFrame -= Note;
        _session.World.Sounds.Listener = null;
        // A dot marks sounds that were cut off by the end of the recording.
        foreach (var (name, since) in _sounding.Values)
            _list.WriteLine($"{Seconds, 8:0.00} . {name} since {since:0.00}");
        foreach (string line in _table.Lines())
            _list.WriteLine(line);
        _list.Dispose();
        WriteHead();
        _sound.Dispose();
    }

    private void WriteHead()
    {
        const int FormatBytes = 16;
        const short Plain = 1,
            Bytes = sizeof(short);
        int length = (int)(_samples * Bytes);
        _sound.Seek(0, SeekOrigin.Begin);
        _sound.Write("RIFF"u8);
        // The RIFF size leaves out its own first 8 bytes: 1000 samples make 2000 bytes of data and
        // a size of 2036.
        _sound.Write(HeadBytes - 8 + length);
        _sound.Write("WAVEfmt "u8);
        _sound.Write(FormatBytes);
        _sound.Write(Plain);
        _sound.Write(Channels);
        _sound.Write(SoundPack.SampleRate);
        _sound.Write(SoundPack.SampleRate * Channels * Bytes);
        _sound.Write((short)(Channels * Bytes));
        _sound.Write((short)(8 * Bytes));
        _sound.Write("data"u8);
        _sound.Write(length);
    }
}

namespace Engine;

public sealed partial class Sounds
{
    private const int MostAtOnce = 3;
    private const int Few = 3;

    /// <summary>The least number of samples between the beginnings of two sounds of one name: 40 ms.</summary>
    private const int Apart = SoundPack.SampleRate * 40 / 1000;
    private const int FanfaresApart = SoundPack.SampleRate * 150 / 1000;
    private const float Yielding = .65f, // the exponent in ShareOf
        Detune = .03f, // a share of the pitch
        LevelSpread = 1; // in decibels

    private readonly Dictionary<string, TakeHistory> _histories = [];

    /// <summary>A sound with several takes never plays the same one twice in a row.</summary>
    private TakeVoice? StartTake(SoundItem item, float volume)
    {
        if (!_histories.TryGetValue(item.Name, out var history))
            _histories.Add(item.Name, history = new TakeHistory());
        long now = _mixer.Now,
            start = Math.Max(now, history.LastStart + Apart);
        if (start - now >= MostAtOnce * Apart)
            return null;
        if (item.Kind.QuietensMusic && now < history.LastStart + FanfaresApart)
            return null;
        MakeRoom(item.Name);
        if (_mixer.FindVoiceFor(item.Kind) is not { } voice)
            return null;
        history.LastStart = start;
        int take = history.NextTake(item.Takes.Length, _chance);
        float pitch = item.KeepsPitch ? 1 : 1 + _chance.Range(-Detune, Detune);
        voice.Begin(
            item,
            take,
            Effects,
            volume * ShareOf(item.Kind) * MathF.Pow(10, _chance.Range(-LevelSpread, LevelSpread) / 20),
            pitch,
            // Only loops are in stereo
            loops: item.Channels == 2
        );
        voice.FramesToWait = (int)(start - now);
        if (item.Channels == 2)
            voice.FadeIn(seconds: 0); // even 0 gives a short fade, without which the beginning of a loop clicks
        return voice;
    }

    /// <summary>The more sounds there are already, the softer a new one is.</summary>
    private float ShareOf(SoundKind kind)
    {
        int sounding = 0;
        foreach (var voice in _mixer.Voices)
            if (voice is TakeVoice { IsOver: false, IsFadingOut: false } take && take.Group == Effects)
                sounding++;
        return kind.Importance == SoundKind.NeverDropped || sounding < Few
            ? 1
            : MathF.Pow((float)Few / sounding, Yielding);
    }

    private void DropDoubles()
    {
        var voices = _mixer.Voices;
        for (int i = 1; i < voices.Count; i++)
            if (voices[i] is TakeVoice { IsNew: true, Loops: false } && HasDoubleBefore(i))
                voices[i].FadeOut(seconds: 0);
    }

    /// <summary>Whether the same sound has begun at the same place in this frame.</summary>
    private bool HasDoubleBefore(int later)
    {
        var (voices, voice) = (_mixer.Voices, _mixer.Voices[later]);
        for (int i = 0; i < later; i++)
            if (
                voices[i] is { IsNew: true, IsOver: false } first
                && first.Name == voice.Name
                && first.Place == voice.Place
            )
                return true;
        return false;
    }

    private void MakeRoom(string name)
    {
        Voice? oldest = null;
        int count = 0;
        foreach (var voice in _mixer.Voices)
        {
            if (voice.Name != name || voice.IsFadingOut || voice.IsOver)
                continue;
            oldest ??= voice;
            count++;
        }
        if (count >= MostAtOnce)
            oldest!.FadeOut(seconds: .02f);
    }
}

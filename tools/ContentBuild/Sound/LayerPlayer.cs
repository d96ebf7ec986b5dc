/*
 * Computes one layer and adds it to a mix. Play writes the pitch of each sample, lets Bend disturb
 * it and add it up to a phase, and calls the method of the layer's source to fill the wave. Then
 * Shape filters it, Envelope gives it its course in time and Breathe lets its level swing. Random
 * numbers come from one Dice in a fixed order, so a draw that is added or moved changes all that
 * follow it. The buffers are shared between the steps, and a step may take one only when the step
 * before is done with it.
 */
namespace ContentBuild.Sound;

/// <summary>Plays a layer of a sound once. It reuses its buffers, so each thread needs a player of its own.</summary>
public sealed class LayerPlayer
{
    private const float HighestRing = 17000;

    private float[] _wave = [],
        _pitch = [],
        _line = [],
        _voice = [],
        _sway = [];
    private double[] _phase = [];

    /// <summary>
    /// The mix must have room for layer.Length(change.Stretch) samples. They are added to what is
    /// there, so layers can sound together.
    /// </summary>
    public void Play(Layer layer, Change change, float level, Dice dice, Span<float> mix)
    {
        int length = layer.Length(change.Stretch);
        var wave = Take(ref _wave, length);
        var pitch = Take(ref _pitch, length);
        layer.Pitch.Fill(pitch, change.Pitch, change.Stretch);
        // Noise has no pitch, so it skips Bend and draws no random numbers for it. Tone and Voice
        // read the _phase that Bend leaves behind.
        if (layer.Source != Source.Noise)
            Bend(layer, pitch, dice);
        switch (layer.Source)
        {
            case Source.Noise:
                dice.Noise(wave);
                break;
            case Source.Tone:
                Tone(layer, change, wave, pitch);
                break;
            case Source.Pluck:
                Pluck(layer, wave, pitch[0], dice);
                break;
            case Source.Ring:
                Ring(layer, change, wave, pitch, dice);
                break;
            case Source.Voice:
                Voice(layer, change, wave, pitch, dice);
                break;
        }
        // Filters come before the envelope: they ring on after their input, and the fade at the
        // end must have the last word to reach zero.
        Shape(layer, change, wave, dice);
        Envelope(layer, change.Stretch, wave);
        Breathe(layer, wave, dice);
        level *= FactorOfDecibel(layer.Level);
        for (int i = 0; i < wave.Length; i++)
            mix[i] += wave[i] * level;
    }

    /// <summary>
    /// 0 dB gives 1, -20 dB gives .1 and -6 dB about .5.
    /// </summary>
    public static float FactorOfDecibel(float level) => MathF.Pow(10, level / 20);

    /// <summary>
    /// The samples of the last use are still in the buffer, so a caller must overwrite or clear
    /// them. Half as much again is allocated, so that slightly longer layers don't allocate each
    /// time. A span from an earlier call for the same buffer shares its memory or, after growth,
    /// refers to the old array.
    /// </summary>
    private static Span<T> Take<T>(ref T[] buffer, int length)
    {
        if (buffer.Length < length)
            buffer = new T[length + length / 2];
        return buffer.AsSpan(0, length);
    }

    private void Bend(Layer layer, Span<float> pitch, Dice dice)
    {
        if (layer.Vibrato is { } vibrato)
        {
            // A random start, so that takes with different dice don't swing together.
            double turn = dice.Next();
            // Depth is in semitones: 1 moves the pitch by a factor between 2^(-1/12) = .944 and
            // 2^(1/12) = 1.059.
            for (int i = 0; i < pitch.Length; i++)
                pitch[i] *= float.Exp2(
                    vibrato.Depth / 12 * Sine(turn + vibrato.Rate * (double)i / Recipe.SampleRate)
                );
        }
        if (layer.Rough > 0)
        {
            // Turning points a second: few for slow changes, many for quick ones
            foreach (float rate in (ReadOnlySpan<float>)[25, 90])
            {
                var slip = Take(ref _line, pitch.Length);
                dice.Wander(slip, rate);
                // Divided by 6, a roughness of 1 means up to 2 semitones up or down for each of
                // the two rates.
                for (int i = 0; i < pitch.Length; i++)
                    pitch[i] *= float.Exp2(layer.Rough * slip[i] / 6);
            }
        }
        // The pitch is added up instead of multiplied by the time, so a change of pitch bends the
        // wave without a jump. The phase counts periods, and the sum is a double because it grows
        // through the whole sound.
        var phase = Take(ref _phase, pitch.Length);
        double sum = 0;
        for (int i = 0; i < pitch.Length; i++)
            phase[i] = sum += pitch[i] / (double)Recipe.SampleRate;
    }

    /// <summary>
    /// Whole turns are dropped while the number is still a double; as a float, a large one would
    /// lose the fraction that matters.
    /// </summary>
    private static float Sine(double turns) => MathF.Sin((float)(turns - Math.Floor(turns)) * MathF.Tau);

    private void Tone(Layer layer, Change change, Span<float> wave, ReadOnlySpan<float> pitch)
    {
        if (layer.Bend is { } bend)
        {
            var index = Take(ref _line, wave.Length);
            bend.Index.Fill(index, factor: 1, change.Stretch, straight: true);
            // The index is in radians and the phase in periods, hence the division. The new phase
            // replaces the old one, so the waves below need not know of the bend.
            for (int i = 0; i < wave.Length; i++)
                _phase[i] += index[i] * Sine(_phase[i] * bend.Ratio) / MathF.Tau;
        }
        if (layer.Wave == "sin")
        {
            for (int i = 0; i < wave.Length; i++)
                wave[i] = Sine(_phase[i]);
            return;
        }
        if (layer.Wave == "tri")
        {
            // Phase 0 gives 1, .25 gives 0 and .5 gives -1.
            for (int i = 0; i < wave.Length; i++)
                wave[i] = 2 * Math.Abs(2 * (float)(_phase[i] - Math.Floor(_phase[i])) - 1) - 1;
            return;
        }
        // Whatever is not "sin", "tri" or "saw" ends up as a pulse. The table is chosen anew for
        // each sample, so a rising pitch loses overtones before they get too high: a saw at 440 Hz
        // has 16000 / 440 = 36 tones.
        var harmonics = layer.Wave == "saw" ? Harmonics.Saw : Harmonics.Pulse(layer.PulseWidth);
        for (int i = 0; i < wave.Length; i++)
            wave[i] = Harmonics.Read(harmonics.For(pitch[i]), _phase[i]);
    }

    /// <summary>Makes the sound of a plucked string.</summary>
    private void Pluck(Layer layer, Span<float> wave, float pitch, Dice dice)
    {
        // A line of noise goes round, and its length sets the pitch. Only the pitch at the start
        // counts, since the line can't change its length later.
        float turn = Recipe.SampleRate / pitch - layer.PickSoftness / 2, // the loop averages neighbouring samples, which delays the sound
            between = turn - (int)turn,
            last = 0;
        var line = Take(ref _line, (int)turn + 1);
        dice.Noise(line);
        for (int i = 0, at = 0; i < wave.Length; i++)
        {
            int next = at + 1 == line.Length ? 0 : at + 1;
            // Reads between two samples to get a delay that is no whole number. For a turn of
            // 100.25 the line has 101 places: .25 * 101 + .75 * 100 = 100.25.
            float value = line[at] * between + line[next] * (1 - between);
            // Averaging with the sample before dulls the high tones a little more in each round,
            // and Keep lets the whole fade. A softness of 0 averages nothing, 1 takes half of
            // each.
            line[at] = layer.Keep * ((1 - layer.PickSoftness / 2) * value + layer.PickSoftness / 2 * last);
            wave[i] = last = value;
            at = next;
        }
    }

    private static void Ring(
        Layer layer,
        Change change,
        Span<float> wave,
        ReadOnlySpan<float> pitch,
        Dice dice
    )
    {
        wave.Clear();
        float level = .5f;
        foreach (var partial in layer.Partials)
        {
            // the upper tones are a little out of tune
            double ratio = partial.Ratio * (partial.Ratio > 1 ? 1 + .012 * dice.Around() : 1);
            // Drawn even if the tone turns out too high below, so that leaving it out doesn't
            // change the random numbers of the next ones.
            double start = Math.Tau * dice.Next();
            // After Fall * Stretch * RingTime seconds the tone is down to 10^-2, a hundredth of
            // its level.
            double fade = Math.Pow(
                10,
                -2 / (layer.Fall * (double)change.Stretch * partial.RingTime * Recipe.SampleRate)
            );
            if (Math.Max(pitch[0], pitch[^1]) * ratio <= HighestRing)
                RingOne(
                    wave,
                    pitch,
                    steady: layer.Pitch.IsSteady && layer.Vibrato == null,
                    ratio,
                    start,
                    level * partial.Level,
                    fade
                );
            // Also counts the tones that were left out, so the others keep their levels.
            level *= layer.Edge;
        }
    }

    /// <summary>Adds one tone that fades.</summary>
    private static void RingOne(
        Span<float> wave,
        ReadOnlySpan<float> pitch,
        bool steady,
        double ratio,
        double start,
        double level,
        double fade
    )
    {
        // A point turns around the origin and moves inwards by the fade; its height is the sound.
        // This takes a few multiplications for each sample instead of a sine.
        double x = level * Math.Cos(start),
            y = level * Math.Sin(start),
            turnX = 0,
            turnY = 0;
        for (int i = 0; i < wave.Length; i++)
        {
            if (i == 0 || !steady && i % 16 == 0) // a changing pitch is only read at every 16th sample
                (turnY, turnX) = Math.SinCos(Math.Tau * ratio * pitch[i] / Recipe.SampleRate);
            wave[i] += (float)y;
            // Kept aside, because y still needs the old x.
            double next = fade * (x * turnX - y * turnY);
            y = fade * (x * turnY + y * turnX);
            x = next;
        }
    }

    private void Voice(Layer layer, Change change, Span<float> wave, ReadOnlySpan<float> pitch, Dice dice)
    {
        var throat = Take(ref _voice, wave.Length);
        // One table serves the whole sound, with as many overtones as fit at its lowest pitch.
        float lowest = pitch[0];
        foreach (float value in pitch)
            lowest = Math.Min(lowest, value);
        float[] period = Harmonics.Throat.For(lowest);
        var gravel = Take(ref _line, wave.Length);
        dice.Wander(gravel, pointsPerSecond: 45);
        for (int i = 0; i < wave.Length; i++)
        {
            // In a rough voice, strong and weak periods take turns.
            double half = _phase[i] / 2 - Math.Floor(_phase[i] / 2);
            // half runs from 0 to 1 over two periods, so this is the first half of each period, in
            // which the breath is stronger.
            float open = half % .5 < .25 ? 1 : .4f;
            throat[i] =
                Harmonics.Read(period, _phase[i])
                    * (1 + layer.Rough * (.9f * gravel[i] + (half < .5 ? .5f : -.5f)))
                + 3 * layer.Breath * dice.Around() * open;
        }
        wave.Clear();
        ReadOnlySpan<float> sharpness = [6, 8, 9],
            levels = [.5f, .325f, .15f];
        // _sway is free here, as Shape fills it only after the voice is done. Likewise the formant
        // may overwrite the gravel in _line.
        var frequency = Take(ref _sway, wave.Length);
        var formant = Take(ref _line, wave.Length);
        for (int mouth = 0; mouth < levels.Length; mouth++)
        {
            // The resonances follow a changed pitch only partly: an octave up moves them by 2^.4 =
            // 1.32. The layer needs three mouth curves.
            layer
                .Mouth[mouth]
                .Fill(frequency, layer.MouthPitch * MathF.Pow(change.Pitch, .4f), change.Stretch);
            // Each resonance filters its own copy, since the filter overwrites its input.
            throat.CopyTo(formant);
            Filter.Run(formant, Pass.Band, frequency, sharpness[mouth]);
            for (int i = 0; i < wave.Length; i++)
                wave[i] += formant[i] * levels[mouth];
        }
    }

    private void Shape(Layer layer, Change change, Span<float> wave, Dice dice)
    {
        var sway = Span<float>.Empty;
        if (layer.Sway is { } wind)
        {
            sway = Take(ref _sway, wave.Length);
            dice.Wander(sway, wind.Rate);
            for (int i = 0; i < sway.Length; i++)
                sway[i] = float.Exp2(wind.Semitones / 12 * sway[i]);
        }
        // Filters follow a changed pitch halfway: an octave up raises them by 1.41.
        float factor = MathF.Sqrt(change.Pitch) * change.Bright;
        foreach (var shaper in layer.Shapers)
        {
            if (shaper.Pass == Pass.Drive)
            {
                // This scale lets an input of 1 come out as 1, whatever the strength.
                Filter.Drive(wave, shaper.Q, 1 / MathF.Tanh(shaper.Q));
                continue;
            }
            var frequency = Take(ref _line, wave.Length);
            shaper.Frequency.Fill(frequency, factor, change.Stretch);
            for (int i = 0; i < sway.Length; i++)
                frequency[i] *= sway[i];
            // A single value lets the filter compute its factors once. With sway the frequency
            // moves even if its curve is steady.
            Filter.Run(
                wave,
                shaper.Pass,
                shaper.Frequency.IsSteady && sway.IsEmpty ? frequency[..1] : frequency,
                shaper.Q
            );
        }
    }

    private static void Envelope(Layer layer, float stretch, Span<float> wave)
    {
        // At least 1, so the division below never meets a zero.
        int rise = Math.Max(1, (int)(layer.Rise * stretch * Recipe.SampleRate)),
            hold = rise + (int)(layer.Hold * stretch * Recipe.SampleRate);
        for (int i = 0; i < rise && i < wave.Length; i++)
            wave[i] *= i / (float)rise;
        if (layer.Source is not (Source.Ring or Source.Pluck)) // these two fade by themselves
            for (int i = hold; i < wave.Length; i++)
            {
                // The cube falls fast and then slowly: halfway through, .5 becomes .125.
                float left = 1 - (i - hold) / (float)(wave.Length - hold);
                wave[i] *= left * left * left;
            }
        const int EndSamples = 220; // five milliseconds, without which the end would click
        // At most a third of the wave, so the shortest layer of 64 samples fades over its last 21.
        int end = Math.Min(wave.Length / 3, EndSamples);
        for (int i = 0; i < end; i++)
            wave[^(i + 1)] *= i / (float)end;
    }

    private void Breathe(Layer layer, Span<float> wave, Dice dice)
    {
        if (layer.Tremolo is { } tremolo)
        {
            double turn = dice.Next();
            // The factor goes from 1 - Depth to 1, so a tremolo never makes the sound louder.
            for (int i = 0; i < wave.Length; i++)
                wave[i] *=
                    1
                    - tremolo.Depth * (.5f + .5f * Sine(turn + tremolo.Rate * (double)i / Recipe.SampleRate));
        }
        if (layer.Sway is { Level: > 0 } wind)
        {
            var line = Take(ref _line, wave.Length);
            // A new random curve, so the level moves independently of the filters, by up to
            // wind.Level dB up or down.
            dice.Wander(line, wind.Rate);
            for (int i = 0; i < wave.Length; i++)
                wave[i] *= FactorOfDecibel(wind.Level * line[i]);
        }
    }
}

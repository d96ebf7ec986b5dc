/*
 * Converts one finished Rig into a FigureKind, in which parts are known by index instead of by
 * name. Compile goes through clips, parts and poses; on the way, Art requests each drawing that
 * they mention and collects it in a table that becomes part of the result. The burst and the speed
 * of the feet are worked out from the converted clips, so those come first. Questionable clips are
 * reported as faults, but conversion goes on. CheckStates is a separate call, which Rigs makes
 * only for kinds. Rigs runs several compilers at once, each with its own tables, but with common
 * drawings and faults.
 */
using System.Globalization;
using System.Numerics;
using ContentBuild.Art;
using Engine;

namespace ContentBuild.Rigs;

/// <summary>Turns a rig with everything that it inherits into the form that the game plays, and checks its clips.</summary>
internal sealed class RigCompiler(Rig rig, Drawings drawings, Faults faults)
{
    /// <summary>At the value <c>Still</c>, a channel changes nothing.</summary>
    private static readonly (string Word, Channel Channel, float Still)[] Channels =
    [
        ("turn", Channel.Turn, 0),
        ("x", Channel.X, 0),
        ("y", Channel.Y, 0),
        ("step", Channel.Step, 0),
        ("scale", Channel.Scale, 1),
        ("sx", Channel.ScaleX, 1),
        ("sy", Channel.ScaleY, 1),
        ("fade", Channel.Fade, 1),
        ("show", Channel.Show, 1),
    ];

    /// <summary>The longest chain of parts that each move "as" the next one. Any longer chain must be a circle.</summary>
    private const int DeepestAs = 8;

    /// <summary>
    /// A name's position is the index that tracks, links and poses use. It matches the array of
    /// parts in Compile, because both follow the order of rig.Parts.
    /// </summary>
    private readonly List<string> _partNames = [.. rig.Parts.Keys];
    /// <summary>
    /// Filled by Art under the name as the rig writes it, so each name is requested once for this
    /// rig.
    /// </summary>
    private readonly Dictionary<string, string> _pictures = [];

    public FigureKind Compile()
    {
        // ToList runs the conversion here and only once. Clip also requests pictures and reports
        // faults, so a query that is read twice would repeat the faults.
        var clips = rig.Clips.Values.Select(Clip).ToList();
        // Clip puts a clip's own name first, which is why Names[0] finds "dead" here.
        if (rig.Clips.ContainsKey("dead") && !rig.Clips.ContainsKey("dead_boom"))
            clips.Add(Burst(clips.First(c => c.Names[0] == "dead")));
        var parts = rig.Parts.Select(p => Part(p.Key, p.Value)).ToArray();
        // A pose with several names is the same object under each, so Distinct leaves one of it.
        var poses = rig.Poses.Values.Distinct().Select(Pose).ToArray();
        return new()
        {
            Name = rig.Name,
            Title = rig["title"]?.Text ?? "",
            Scale = Rig.Number(rig["scale"], otherwise: 1),
            ShadowWidth = Rig.Number(rig["shadow"], otherwise: 100),
            DistanceFactor = rig.DistanceFactor,
            StepDirection = Pair(rig["ahead"]) ?? -Vector2.UnitX,
            FeetSpeed = FeetSpeed(clips),
            Parts = parts,
            Clips = [.. clips],
            Poses = poses,
            Pictures = _pictures,
        };
    }

    /// <summary>
    /// Every missing word gets a default here, whereas a pose keeps it as null. A part with
    /// on="body" comes out like one without "on", with an empty DrawnBy.
    /// </summary>
    private FigurePart Part(string name, Dictionary<string, Word> words)
    {
        float Value(string word, float other) => Rig.Number(words.GetValueOrDefault(word), other);
        return new(name)
        {
            Parent = Index(words.GetValueOrDefault("parent")),
            StretchesTo = Index(words.GetValueOrDefault("reach")),
            DrawnBy = words.GetValueOrDefault("on") is { Text: not "body" } on ? on.Text : "",
            Art = Art(words.GetValueOrDefault("art")) ?? "",
            At = Pair(words.GetValueOrDefault("at")) ?? default,
            Scale = Pair(words.GetValueOrDefault("scale")) ?? Vector2.One,
            Tip = Pair(words.GetValueOrDefault("tip")) ?? Vector2.UnitY,
            Turn = Value("turn", other: 0),
            Z = Value("z", other: 0),
            TurnFactor = Value("gain", other: 1),
            Length = Value("len", other: 30),
            TipLagSeconds = Value("loose", other: 0),
            Show = Value("show", other: 1) > 0.5f,
        };
    }

    /// <summary>
    /// Gives -1 for a part without the link. CheckLinks has removed links to unknown parts, so the
    /// others are found.
    /// </summary>
    private int Index(Word? part) => part == null ? -1 : _partNames.IndexOf(part.Text);

    private FigurePose Pose(RigPose pose) =>
        new(
            pose.Names,
            Pair(pose.StepDirection),
            [
                .. pose.Sets.Select(set =>
                {
                    // Null means that the pose leaves the value alone; 0 would be a real change.
                    float? Value(string word) => set.Words[word] is { } w ? Rig.Number(w, otherwise: 0) : null;
                    // The grammar gives "set" the same attributes as "part", so those that a pose
                    // can't change, such as "len" or "tip", have to be refused here.
                    foreach (
                        string word in set.Words.Words.Keys.Except([
                            "part",
                            "with",
                            "art",
                            "at",
                            "scale",
                            "turn",
                            "z",
                            "gain",
                            "show",
                        ])
                    )
                        faults.Add(set.Words.File, set.Words.Line, $"a pose can't change {word}=\"…\"");
                    return new PoseChange(
                        _partNames.IndexOf(set.Part),
                        Rig.Split(set.Words["with"]),
                        Art(set.Words["art"]),
                        Pair(set.Words["at"]),
                        Pair(set.Words["scale"]),
                        Value("turn"),
                        Value("z"),
                        Value("gain"),
                        Show: set.Words["show"] is { } show ? show.Text == "1" : null
                    );
                }),
            ]
        );

    /// <summary>
    /// A single number counts for both axes, because it is the first and the last: "2" gives (2,
    /// 2), and "3 -4" gives (3, -4). Null stays null, so that each caller can choose its own
    /// default.
    /// </summary>
    private static Vector2? Pair(Word? word)
    {
        if (word == null)
            return null;
        string[] both = Rig.Split(word);
        return new(
            float.Parse(both[0], CultureInfo.InvariantCulture),
            float.Parse(both[^1], CultureInfo.InvariantCulture)
        );
    }

    /// <summary>
    /// Returns the name unchanged and requests its picture as a side effect. Null and empty text
    /// pass through without a request, which lets a pose tell "not changed" from "no drawing".
    /// </summary>
    private string? Art(Word? art)
    {
        if (art is { Text.Length: > 0 } && !_pictures.ContainsKey(art.Text))
            _pictures[art.Text] = drawings.RequestPicture(Full(art.Text), rig.Colours, art.File, art.Line);
        return art?.Text;
    }

    /// <summary>
    /// A name without '#' belongs to the rig's own file: "arm" in a rig with the file "man" becomes
    /// "man#arm".
    /// </summary>
    private string Full(string art) => art.Contains('#') ? art : $"{rig.File}#{art}";

    /// <summary>Requests the part's drawings with an ending such as "_hurt", where they exist.</summary>
    private void Variants(string part, string ending, Word where)
    {
        // Poses can give the part other drawings, so the ending is tried on each of those and on
        // the part's usual one.
        var own = rig
            .Poses.Values.SelectMany(p => p.Sets)
            .Where(s => s.Part == part)
            .Select(s => s.Words["art"]?.Text)
            .Append(rig.Parts[part].GetValueOrDefault("art")?.Text);
        // A drawing without such a variant is skipped silently, since not every drawing needs one.
        foreach (string? art in own)
            if (!string.IsNullOrEmpty(art) && drawings.Has(Full(art + ending)))
                Art(new(art + ending, where.File, where.Line));
    }

    private FigureClip Clip(RigClip clip)
    {
        var tracks = new List<FigureTrack>();
        var arts = new List<ArtTrack>();
        foreach (string part in clip.Keys.Keys)
        {
            // A part gets a track only for a channel that it has itself or finds through "as". The
            // rest value is the channel's own, but for Show it is the part's "show", so a part
            // that is usually hidden rests hidden.
            foreach (var (word, channel, rest) in Channels)
                if (Find(clip, part, word) is var (text, shift))
                    tracks.Add(
                        new(
                            _partNames.IndexOf(part),
                            channel,
                            Curves.Read(
                                text.Text,
                                channel == Channel.Show
                                    ? Rig.Number(rig.Parts[part].GetValueOrDefault("show"), otherwise: 1)
                                    : rest
                            ),
                            shift
                        )
                    );
            // Drawings change in steps and have no curve, so they go into a list of their own.
            if (Find(clip, part, "art") is var (steps, later))
                arts.Add(new(_partNames.IndexOf(part), Arts(part, steps, later)));
        }
        var events = clip.Events.Select(Event).OrderBy(e => e.At).ToArray();
        // The clip's own name must stay first, because Compile looks for "dead" there. The aliases
        // follow.
        string[] names = [clip.Name, .. rig.ClipAliases.Where(a => a.Value == clip.Name).Select(a => a.Key)];
        Check(clip, tracks, events);
        return new(names, clip.Seconds, clip.Loops, clip.IsDrawnByBody, [.. tracks], [.. arts], events);
    }

    /// <summary>A part that moves "as" another one uses the text of that part.</summary>
    private static (Word Text, float Shift)? Find(RigClip clip, string part, string word, int depth = 0)
    {
        // Two parts that move "as" each other would call this without end. Past the limit the
        // channel counts as missing.
        if (depth > DeepestAs || !clip.Keys.TryGetValue(part, out var key))
            return null;
        // Text of its own is used without a shift, so "after" delays only what comes from another
        // part.
        if (key.TryGetValue(word, out var own))
            return (own, 0);
        if (
            !key.TryGetValue("as", out var other)
            || Find(clip, other.Text, word, depth + 1) is not var (text, shift)
        )
            return null;
        // The shifts add up along the chain. If a moves as b after 10, and b as c after 5, then a
        // plays the text of c with a shift of 15.
        return (text, shift + Rig.Number(key.GetValueOrDefault("after"), otherwise: 0));
    }

    private (float, string)[] Arts(string part, Word text, float shift)
    {
        // Text without a time is one drawing for the whole clip, so the shift doesn't matter.
        if (!text.Text.Contains(':'))
            return [(0, Step(text.Text))];
        // The shift can carry a step past the end, where it wraps round, so the steps are sorted
        // afterwards. With a shift of 60, "0:a 50:b" gives 60 for a and 110 % 100 = 10 for b, and
        // b comes first.
        return
        [
            .. Rig.Split(text)
                .Select(step => step.Split(':', 2))
                .Select(step =>
                    (
                        At: (float.Parse(step[0], CultureInfo.InvariantCulture) + shift) % 100,
                        Art: Step(step[1])
                    )
                )
                .OrderBy(step => step.At),
        ];

        // Requests what the step needs and returns its text as written. A leading '+' marks an
        // ending for the part's current drawing and stays in the result.
        string Step(string art)
        {
            if (art.StartsWith('+'))
                Variants(part, art[1..], text);
            else
                Art(new(art, text.File, text.Line));
            return art;
        }
    }

    private static ClipEvent Event(Node node)
    {
        // "hit(3)" loses its last bracket and splits into "hit" and "3"; plain "hit" has no second
        // piece and gets the number 0. The time becomes a fraction from 0 to 1, while curves and
        // drawings count in percent.
        string[] call = node["call"]!.Text.TrimEnd(')').Split('(');
        return new(
            Rig.Number(node["at"], otherwise: 0) / 100,
            call[0],
            Number: call.Length > 1 ? int.Parse(call[1], CultureInfo.InvariantCulture) : 0,
            node["on"] is { Text: not "body" } on ? on.Text : ""
        );
    }

    /// <summary>For kinds without a burst of their own: the last picture of "dead" becomes larger and disappears.</summary>
    private FigureClip Burst(FigureClip dead)
    {
        // First every track is frozen at its last value. Scale and fade of parts without a parent
        // are left out, because the loop below gives these parts new tracks for both.
        var tracks = new List<FigureTrack>();
        foreach (
            var track in dead.Tracks.Where(t =>
                t.Channel is not (Channel.Scale or Channel.Fade)
                || rig.Parts[_partNames[t.Part]].ContainsKey("parent")
            )
        )
            tracks.Add(track with { Curve = new(new CurveKey(0, End(track))), LaterPercent = 0 });
        for (int i = 0; i < _partNames.Count; i++)
        {
            if (rig.Parts[_partNames[i]].ContainsKey("parent"))
                continue;
            // Without a track the channel is at rest, which is 1 for both scale and fade.
            float Last(Channel channel) =>
                dead.Tracks.Where(t => t.Part == i && t.Channel == channel).Select(End).FirstOrDefault(1);
            float scale = Last(Channel.Scale),
                fade = Last(Channel.Fade);
            // The curve starts from the size at the end of "dead", so the change of clip shows no
            // jump. From 0.8 it goes to 0.896, back to 0.84 and up to 1.04.
            tracks.Add(
                new(
                    i,
                    Channel.Scale,
                    new(
                        new(0, scale),
                        new(40, scale * 1.12f),
                        new(50, scale * 1.05f),
                        new(64, scale * 1.3f, Ease.InCubic)
                    ),
                    LaterPercent: 0
                )
            );
            // The fade holds until 60 and is 0 at 72, after the largest size at 64. In a clip of
            // half a second that is 0.36 seconds.
            tracks.Add(
                new(i, Channel.Fade, new(new(0, fade), new(60, fade), new(72, 0, Ease.Jump)), LaterPercent: 0)
            );
        }
        // The steps are sorted by time, so the last one is the picture with which "dead" ends.
        var arts = dead.Arts.Select(a => a with { Steps = [(0, a.Steps[^1].Art)] });
        return new(
            ["dead_boom"],
            Seconds: 0.5f,
            Loops: false,
            dead.IsDrawnByBody,
            [.. tracks],
            [.. arts],
            [new(At: 1, Call: "deadAnimPlayOver", Number: 0, CalledBy: "")]
        );
    }

    /// <summary>
    /// A delayed track hasn't reached the end of its curve when the clip ends: with a delay of 20
    /// it stands at 80.
    /// </summary>
    private static float End(FigureTrack track) => track.Curve.At(percent: 100 - track.LaterPercent);

    /// <summary>Returns the speed at which the feet or wheels of the clip "move" don't slide over the ground.</summary>
    private float FeetSpeed(List<FigureClip> clips)
    {
        // Looks through all names, so a clip that has "move" only as an alias counts too. Without
        // one the speed is 0.
        if (clips.Find(c => c.Names.Contains("move")) is not { } move)
            return 0;
        float scale = Rig.Number(rig["scale"], otherwise: 1);
        if (_partNames.IndexOf("foot_1") is >= 0 and var foot)
            return Fastest(Channel.Step, foot) * rig.DistanceFactor * scale;
        // Degrees per second become radians and are multiplied by the radius, which is the wheel's
        // height above 0, so minus its Y. A full turn in one second at Y = -12 gives about 75.4,
        // before the scale.
        if (_partNames.IndexOf("wheel_1") is >= 0 and var wheel)
            return Fastest(Channel.Turn, wheel)
                * (MathF.PI / 180)
                * -(Pair(rig.Parts["wheel_1"].GetValueOrDefault("at")) ?? default).Y
                * scale;
        return 0;

        // Takes the speed of the longest linear stretch, not the highest speed; of equally long
        // ones the first counts. A step from -20 to 20 between 0 and 60, in a clip of 0.8 seconds,
        // gives 40 / 0.48, about 83.
        float Fastest(Channel channel, int part)
        {
            var curve = move.Tracks.FirstOrDefault(t => t.Part == part && t.Channel == channel).Curve;
            float longest = 0,
                speed = 0;
            for (int i = 1; i < (curve?.Keys.Count ?? 0); i++)
            {
                var (from, to) = (curve!.Keys[i - 1], curve.Keys[i]);
                if (to.Ease != Ease.Linear || to.At - from.At <= longest)
                    continue;
                longest = to.At - from.At;
                speed = MathF.Abs(to.Value - from.Value) / (longest / 100 * move.Seconds);
            }
            return speed;
        }
    }

    /// <summary>
    /// Only reports; the clip is compiled as it is.
    /// </summary>
    private void Check(RigClip clip, List<FigureTrack> tracks, ClipEvent[] events)
    {
        void Fault(Node where, string what) =>
            faults.Add(where.File, where.Line, $"{rig.Name}, {clip.Name}: {what}");
        // A loop goes from 100 straight back to 0, so different values would show as a jump. The
        // small tolerance allows for rounding.
        foreach (var track in clip.Loops ? tracks : [])
            if (MathF.Abs(track.Curve.At(0) - track.Curve.At(100)) > 0.001f)
                Fault(
                    clip.Where,
                    $"the loop starts with {_partNames[track.Part]} {track.Channel} {track.Curve.At(0)} and ends with {track.Curve.At(100)}"
                );
        if (clip.Name.StartsWith("attack"))
        {
            static bool Ends(ClipEvent e) => e.Call.Contains("end", StringComparison.OrdinalIgnoreCase);
            // All is also true for an empty list, so an attack without events gets this fault and
            // the next one.
            if (events.All(Ends))
                Fault(clip.Where, "an attack needs an event that hits");
            // The comparison is exact, and at="100" gives exactly 1.
            if (!events.Any(e => e.At == 1 && Ends(e)))
                Fault(clip.Where, "an attack needs its end event at 100, or the attacker stays locked");
        }
        // One pose track that starts away from rest is enough. A clip without such tracks isn't
        // reported.
        if (
            clip.Name == "hurt"
            && tracks.Where(IsPose).ToList() is { Count: > 0 } poses
            && poses.All(t => t.Curve.At(0) == Rest(t.Channel))
        )
            Fault(clip.Where, "it must start in the hit pose, because the game holds its first picture");
    }

    private static bool IsPose(FigureTrack track) =>
        track.Channel is not (Channel.Step or Channel.Fade or Channel.Show);

    /// <summary>
    /// These values must agree with those in Channels; a new channel needs its rest value in both
    /// places.
    /// </summary>
    private static float Rest(Channel channel) =>
        channel is Channel.Turn or Channel.X or Channel.Y or Channel.Step ? 0 : 1;

    /// <summary>A kind of figure must be able to stand, walk, strike, be hurt and die, unless it says otherwise.</summary>
    public void CheckStates()
    {
        // Any clip whose name starts with "attack" counts as an attack, but the other states need
        // their exact name. Aliases aren't looked at.
        foreach (string state in new[] { "idle", "move", "attack", "hurt", "dead" })
            if (
                !rig.Without.Contains(state)
                && !rig.Clips.Keys.Any(c => c == state || (state == "attack" && c.StartsWith(state)))
            )
                faults.Add(
                    rig.Where.File,
                    rig.Where.Line,
                    $"{rig.Name} has no clip \"{state}\"; if that is meant, write without=\"{state}\""
                );
    }
}

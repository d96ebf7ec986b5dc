/*
 * Saves the effects to a binary file and loads them again. The file holds bare values one after
 * the other, without field names, so Save, WriteKind and WriteLayer must match Load, ReadKind and
 * ReadLayer in order and type; a change on one side alone shifts whatever follows. Kinds come
 * first, then ramps, pictures and templates. A missing file loads as Empty.
 */
namespace Engine;

/// <summary>All effects as the content build has made them, with their templates.</summary>
public sealed record EffectPack(
    EffectKind[] Kinds,
    Dictionary<string, Colour[]> Ramps,
    Dictionary<string, string> Pictures,
    Dictionary<string, EffectTemplate> Templates
)
{
    /// <summary>
    /// Shared by everyone who loads a missing file, so nothing may be added to its dictionaries.
    /// </summary>
    public static readonly EffectPack Empty = new([], [], [], []);

    /// <summary>
    /// Joins both names with a space: "smoke" and "red" give "smoke red". Code that stores under
    /// such a key and code that looks it up must agree on this form.
    /// </summary>
    public static string Key(string art, string ramp) => $"{art} {ramp}";

    public void Save(string path)
    {
        using var to = new BinaryWriter(File.Create(path));
        to.WriteAll(Kinds, WriteKind);
        to.WriteAll(
            Ramps,
            static (to, ramp) =>
            {
                to.Write(ramp.Key);
                to.WriteAll(ramp.Value, Packing.WriteColour);
            }
        );
        to.WriteAll(
            Pictures,
            static (to, picture) =>
            {
                to.Write(picture.Key);
                to.Write(picture.Value);
            }
        );
        to.WriteAll(
            Templates,
            static (to, t) =>
            {
                // None of the seven may be null, since BinaryWriter throws on a null string. Scale
                // follows them as the only number.
                foreach (
                    string text in new[]
                    {
                        t.Key,
                        t.Value.Effect,
                        t.Value.Ramp,
                        t.Value.Figure,
                        t.Value.Art,
                        t.Value.ColliderShape,
                        t.Value.HurtLayer,
                    }
                )
                    to.Write(text);
                to.Write(t.Value.Scale);
            }
        );
    }

    public static EffectPack Load(string path)
    {
        if (!File.Exists(path))
            return Empty;
        using var from = new BinaryReader(new MemoryStream(File.ReadAllBytes(path)));
        // Arguments are evaluated from left to right as written, named ones too, so the reads
        // follow the order of the file. A key that occurs twice makes the dictionary's constructor
        // throw.
        return new(
            from.ReadAll(ReadKind),
            new(
                from.ReadAll(static from =>
                    KeyValuePair.Create(from.ReadString(), from.ReadAll(Packing.ReadColour))
                )
            ),
            new(from.ReadAll(static from => KeyValuePair.Create(from.ReadString(), from.ReadString()))),
            new(
                from.ReadAll(static from =>
                {
                    // The order is that in which Save writes them, with the template's name first
                    string[] texts = [.. Enumerable.Range(0, 7).Select(_ => from.ReadString())];
                    // The seven texts have been read by now, so ReadSingle gets the number behind
                    // them, although Scale stands between Ramp and Figure here.
                    return KeyValuePair.Create(
                        texts[0],
                        new EffectTemplate(
                            Effect: texts[1],
                            Ramp: texts[2],
                            Scale: from.ReadSingle(),
                            Figure: texts[3],
                            Art: texts[4],
                            ColliderShape: texts[5],
                            HurtLayer: texts[6]
                        )
                    );
                })
            )
        );
    }

    private static void WriteKind(BinaryWriter to, EffectKind e)
    {
        to.Write(e.Name);
        to.WriteAll(e.Layers, WriteLayer);
        to.Write(e.Title);
        to.Write(e.Seconds);
        to.Write(e.Scale);
        to.Write(e.Ramp);
        to.Write(e.Loops);
        to.Write(e.FacesUp);
        to.Write(e.Warns);
        to.WriteNames(e.Clips);
        to.WriteAll(
            e.Calls,
            static (to, call) =>
            {
                to.Write(call.At);
                to.Write(call.Method);
            }
        );
        to.Write(e.ShakeKind);
        to.Write(e.FigureHoldSeconds);
        to.WriteColour(e.Flash);
    }

    /// <summary>
    /// Initializers run from top to bottom after the constructor's arguments, so these properties
    /// can't be sorted or regrouped without doing the same in WriteKind.
    /// </summary>
    private static EffectKind ReadKind(BinaryReader from) =>
        new(Name: from.ReadString(), Layers: from.ReadAll(ReadLayer))
        {
            Title = from.ReadString(),
            Seconds = from.ReadSingle(),
            Scale = from.ReadSingle(),
            Ramp = from.ReadString(),
            Loops = from.ReadBoolean(),
            FacesUp = from.ReadBoolean(),
            Warns = from.ReadBoolean(),
            Clips = from.ReadNames(),
            Calls = from.ReadAll(static from => new EffectCall(
                At: from.ReadSingle(),
                Method: from.ReadString()
            )),
            ShakeKind = from.ReadInt32(),
            FigureHoldSeconds = from.ReadSingle(),
            Flash = from.ReadColour(),
        };

    /// <summary>
    /// Enums are stored by number: one byte each, two for the flags. A new member in the middle of
    /// an enum changes what the numbers in existing files mean, so those must then be built anew.
    /// </summary>
    private static void WriteLayer(BinaryWriter to, EffectLayer l)
    {
        to.Write((byte)l.Shape);
        to.Write(l.StartSeconds);
        to.Write(l.LifeSeconds);
        to.Write((byte)l.On);
        to.Write((ushort)l.Flags);
        to.Write(l.CircleHeight);
        foreach (var v in new[] { l.At, l.To, l.Arc, l.SourceSize, l.AreaSize })
            to.WriteVector(v);
        to.Write((byte)l.Source);
        to.Write((byte)l.Area);
        to.Write(l.Ramp);
        to.Write(l.Name);
        to.WriteNames(l.Arts);
        to.WriteAll(
            l.Colours,
            static (to, key) =>
            {
                to.Write(key.At);
                to.Write(key.Tone);
                to.WriteColour(key.Own);
            }
        );
        // Stores only the curves that are set, each behind its index. If just Scale (0) and Fade
        // (3) are set, two entries are written, with the numbers 0 and 3.
        to.WriteAll(
            l.Curves.Index().Where(c => c.Item != null).ToList(),
            static (to, curve) =>
            {
                to.Write((byte)curve.Index);
                curve.Item!.Write(to);
            }
        );
    }

    private static EffectLayer ReadLayer(BinaryReader from)
    {
        // The shape has to come first in the file, as the constructor needs it before any property
        // is set.
        var layer = new EffectLayer((EffectShape)from.ReadByte())
        {
            StartSeconds = from.ReadSingle(),
            LifeSeconds = from.ReadSingle(),
            On = (EffectPlace)from.ReadByte(),
            Flags = (EffectFlags)from.ReadUInt16(),
            CircleHeight = from.ReadSingle(),
            At = from.ReadVector(),
            To = from.ReadVector(),
            Arc = from.ReadVector(),
            SourceSize = from.ReadVector(),
            AreaSize = from.ReadVector(),
            Source = (BitSource)from.ReadByte(),
            Area = (AreaShape)from.ReadByte(),
            Ramp = from.ReadString(),
            Name = from.ReadString(),
            Arts = from.ReadNames(),
            Colours = from.ReadAll(static from => new ColourKey(
                At: from.ReadSingle(),
                Tone: from.ReadSByte(),
                Own: from.ReadColour()
            )),
        };
        // Counts by itself instead of using ReadAll, because each curve goes to the slot that its
        // byte names; the other slots stay null. WriteAll must therefore store its count as a
        // 7-bit encoded number. An index beyond the last EffectWord throws.
        for (int left = from.Read7BitEncodedInt(); left > 0; left--)
            layer.Curves[from.ReadByte()] = Curve.Read(from);
        return layer;
    }
}

/*
 * Turns a figure kind into a compact deflate-compressed byte array and back. Pack and Unpack set
 * up the streams, and beneath them each Write method has a Read twin that walks the same nested
 * data: parts, clips with their tracks, pictures and events, then poses with their changes. Only
 * its position tells what a value is, so a twin must read the same types in the same order as they
 * were written. A field that is added, moved or given another type needs the same edit on both
 * sides, and data packed earlier no longer reads correctly.
 */
using System.IO.Compression;

namespace Engine;

public sealed partial class FigureKind
{
    public byte[] Pack()
    {
        var packed = new MemoryStream();
        // Disposing the writer also closes the deflate stream, which only then puts out its last
        // block. The bytes must therefore be taken after this block; ToArray still works on a
        // closed MemoryStream.
        using (var to = new BinaryWriter(new DeflateStream(packed, CompressionLevel.SmallestSize)))
            Write(to);
        return packed.ToArray();
    }

    /// <summary>
    /// Takes over the stream: disposing the reader closes the given stream as well, so the caller
    /// can't read on from it.
    /// </summary>
    public static FigureKind Unpack(Stream packed)
    {
        using var from = new BinaryReader(new DeflateStream(packed, CompressionMode.Decompress));
        return Read(from);
    }

    private void Write(BinaryWriter to)
    {
        to.Write(Name);
        to.Write(Title);
        to.Write(Scale);
        to.Write(ShadowWidth);
        to.Write(DistanceFactor);
        to.Write(FeetSpeed);
        to.WriteVector(StepDirection);
        // Extent is stored because Measure needs the pictures' sizes to work it out. Measure must
        // have run before packing, or the unpacked kind has an empty rectangle.
        to.WriteVector(Extent.From);
        to.WriteVector(Extent.To);
        to.WriteAll(Parts, WritePart);
        to.WriteAll(Clips, WriteClip);
        to.WriteAll(Poses, WritePose);
        to.WriteAll(
            Pictures,
            static (to, p) =>
            {
                to.Write(p.Key);
                to.Write(p.Value);
            }
        );
    }

    /// <summary>
    /// C# runs the initializers from top to bottom, so the order of these lines is the order of
    /// reading. States are not stored; State finds them again on demand.
    /// </summary>
    private static FigureKind Read(BinaryReader from) =>
        new()
        {
            Name = from.ReadString(),
            Title = from.ReadString(),
            Scale = from.ReadSingle(),
            ShadowWidth = from.ReadSingle(),
            DistanceFactor = from.ReadSingle(),
            FeetSpeed = from.ReadSingle(),
            StepDirection = from.ReadVector(),
            Extent = (from.ReadVector(), from.ReadVector()),
            Parts = from.ReadAll(ReadPart),
            Clips = from.ReadAll(ReadClip),
            Poses = from.ReadAll(ReadPose),
            Pictures = new(
                from.ReadAll(static from => KeyValuePair.Create(from.ReadString(), from.ReadString()))
            ),
        };

    private static void WritePart(BinaryWriter to, FigurePart p)
    {
        to.Write(p.Name);
        // A signed byte keeps the -1 that means no part, but limits both indices to 127. An index
        // of 130 would come back as -126.
        to.Write((sbyte)p.Parent);
        to.Write((sbyte)p.StretchesTo);
        to.Write(p.DrawnBy);
        to.Write(p.Art);
        to.WriteVector(p.At);
        to.WriteVector(p.Scale);
        to.WriteVector(p.Tip);
        to.Write(p.Turn);
        to.Write(p.Z);
        to.Write(p.Show);
        to.Write(p.TurnFactor);
        to.Write(p.Length);
        to.Write(p.TipLagSeconds);
    }

    private static FigurePart ReadPart(BinaryReader from) =>
        new(from.ReadString())
        {
            Parent = from.ReadSByte(),
            StretchesTo = from.ReadSByte(),
            DrawnBy = from.ReadString(),
            Art = from.ReadString(),
            At = from.ReadVector(),
            Scale = from.ReadVector(),
            Tip = from.ReadVector(),
            Turn = from.ReadSingle(),
            Z = from.ReadSingle(),
            Show = from.ReadBoolean(),
            TurnFactor = from.ReadSingle(),
            Length = from.ReadSingle(),
            TipLagSeconds = from.ReadSingle(),
        };

    private static void WriteClip(BinaryWriter to, FigureClip c)
    {
        to.WriteNames(c.Names);
        to.Write(c.Seconds);
        to.Write(c.Loops);
        to.Write(c.IsDrawnByBody);
        to.WriteAll(c.Tracks, WriteTrack);
        to.WriteAll(c.Arts, WriteArts);
        to.WriteAll(c.Events, WriteEvent);
    }

    private static FigureClip ReadClip(BinaryReader from) =>
        new(
            Names: from.ReadNames(),
            Seconds: from.ReadSingle(),
            Loops: from.ReadBoolean(),
            IsDrawnByBody: from.ReadBoolean(),
            Tracks: from.ReadAll(ReadTrack),
            Arts: from.ReadAll(ReadArts),
            Events: from.ReadAll(ReadEvent)
        );

    private static void WriteTrack(BinaryWriter to, FigureTrack t)
    {
        // Unlike the parent index of a part, this one is never -1, so an unsigned byte serves and
        // reaches 255.
        to.Write((byte)t.Part);
        // The number of the channel is stored (Turn = 0, X = 1, Y = 2), so reordering the enum
        // changes what packed tracks move.
        to.Write((byte)t.Channel);
        t.Curve.Write(to);
        to.Write(t.LaterPercent);
    }

    private static FigureTrack ReadTrack(BinaryReader from) =>
        new(
            Part: from.ReadByte(),
            Channel: (Channel)from.ReadByte(),
            Curve.Read(from),
            LaterPercent: from.ReadSingle()
        );

    private static void WriteArts(BinaryWriter to, ArtTrack a)
    {
        to.Write((byte)a.Part);
        to.WriteAll(
            a.Steps,
            static (to, s) =>
            {
                to.Write(s.FromPercent);
                to.Write(s.Art);
            }
        );
    }

    private static ArtTrack ReadArts(BinaryReader from) =>
        new(Part: from.ReadByte(), Steps: from.ReadAll(static from => (from.ReadSingle(), from.ReadString())));

    private static void WriteEvent(BinaryWriter to, ClipEvent e)
    {
        to.Write(e.At);
        to.Write(e.Call);
        to.Write(e.Number);
        to.Write(e.CalledBy);
    }

    private static ClipEvent ReadEvent(BinaryReader from) =>
        new(
            At: from.ReadSingle(),
            Call: from.ReadString(),
            Number: from.ReadInt32(),
            CalledBy: from.ReadString()
        );

    private static void WritePose(BinaryWriter to, FigurePose p)
    {
        to.WriteNames(p.Names);
        // A missing direction stays null and is not confused with a zero vector.
        to.WriteMaybe(p.StepDirection, Packing.WriteVector);
        to.WriteAll(p.Changes, WriteChange);
    }

    private static FigurePose ReadPose(BinaryReader from) =>
        new(
            Names: from.ReadNames(),
            StepDirection: from.ReadMaybe(Packing.ReadVector),
            Changes: from.ReadAll(ReadChange)
        );

    private static void WriteChange(BinaryWriter to, PoseChange c)
    {
        to.Write((byte)c.Part);
        to.WriteNames(c.OnlyBeside);
        // The flag keeps null apart from "", and Write(string) would throw on null.
        to.Write(c.Art != null);
        if (c.Art != null)
            to.Write(c.Art);
        to.WriteMaybe(c.At, Packing.WriteVector);
        to.WriteMaybe(c.Scale, Packing.WriteVector);
        to.WriteMaybe(c.Turn, static (to, v) => to.Write(v));
        to.WriteMaybe(c.Z, static (to, v) => to.Write(v));
        to.WriteMaybe(c.TurnFactor, static (to, v) => to.Write(v));
        to.WriteMaybe(c.Show, static (to, v) => to.Write(v));
    }

    private static PoseChange ReadChange(BinaryReader from) =>
        new(
            Part: from.ReadByte(),
            OnlyBeside: from.ReadNames(),
            from.ReadBoolean() ? from.ReadString() : null,
            At: from.ReadMaybe(Packing.ReadVector),
            Scale: from.ReadMaybe(Packing.ReadVector),
            Turn: from.ReadMaybe(ReadSingle),
            Z: from.ReadMaybe(ReadSingle),
            TurnFactor: from.ReadMaybe(ReadSingle),
            Show: from.ReadMaybe(static from => from.ReadBoolean())
        );

    /// <summary>
    /// Gives ReadMaybe a function that takes the reader, as BinaryReader's own ReadSingle has no
    /// parameter for it.
    /// </summary>
    private static float ReadSingle(BinaryReader from) => from.ReadSingle();
}

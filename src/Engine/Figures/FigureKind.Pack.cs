using System.IO.Compression;

namespace Engine;

/// <summary>The compact form in which the content build hands a kind to the game.</summary>
public sealed partial class FigureKind
{
    public byte[] Pack()
    {
        var packed = new MemoryStream();
        using (var to = new BinaryWriter(new DeflateStream(packed, CompressionLevel.SmallestSize))) Write(to);
        return packed.ToArray();
    }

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
        to.Write(Shadow);
        to.Write(Span);
        to.Write(FeetSpeed);
        Write(to, Ahead);
        Write(to, Parts, WritePart);
        Write(to, Clips, WriteClip);
        Write(to, Poses, WritePose);
        Write(to, Pictures, static (to, p) => { to.Write(p.Key); to.Write(p.Value); });
    }

    private static FigureKind Read(BinaryReader from) => new()
    {
        Name = from.ReadString(), Title = from.ReadString(), Scale = from.ReadSingle(), Shadow = from.ReadSingle(),
        Span = from.ReadSingle(), FeetSpeed = from.ReadSingle(), Ahead = ReadVector(from),
        Parts = ReadAll(from, ReadPart), Clips = ReadAll(from, ReadClip), Poses = ReadAll(from, ReadPose),
        Pictures = new(ReadAll(from, static from => KeyValuePair.Create(from.ReadString(), from.ReadString()))),
    };

    private static void WritePart(BinaryWriter to, FigurePart p)
    {
        to.Write(p.Name);
        to.Write((sbyte)p.Parent);
        to.Write((sbyte)p.Reach);
        to.Write(p.Owner);
        to.Write(p.Art);
        Write(to, p.At);
        Write(to, p.Scale);
        Write(to, p.Tip);
        to.Write(p.Turn);
        to.Write(p.Z);
        to.Write(p.Show);
        to.Write(p.Gain);
        to.Write(p.Length);
        to.Write(p.Loose);
    }

    private static FigurePart ReadPart(BinaryReader from) => new(from.ReadString())
    {
        Parent = from.ReadSByte(), Reach = from.ReadSByte(), Owner = from.ReadString(), Art = from.ReadString(),
        At = ReadVector(from), Scale = ReadVector(from), Tip = ReadVector(from), Turn = from.ReadSingle(), Z = from.ReadSingle(),
        Show = from.ReadBoolean(), Gain = from.ReadSingle(), Length = from.ReadSingle(), Loose = from.ReadSingle(),
    };

    private static void WriteClip(BinaryWriter to, FigureClip c)
    {
        WriteNames(to, c.Names);
        to.Write(c.Seconds);
        to.Write(c.Loops);
        to.Write(c.Whole);
        Write(to, c.Tracks, static (to, t) =>
        {
            to.Write((byte)t.Part);
            to.Write((byte)t.Channel);
            t.Curve.Write(to);
            to.Write(t.Shift);
        });
        Write(to, c.Arts, static (to, a) =>
        {
            to.Write((byte)a.Part);
            Write(to, a.Steps, static (to, s) => { to.Write(s.At); to.Write(s.Art); });
        });
        Write(to, c.Events, static (to, e) => { to.Write(e.At); to.Write(e.Call); to.Write(e.Number); to.Write(e.Owner); });
    }

    private static FigureClip ReadClip(BinaryReader from) => new(ReadNames(from), from.ReadSingle(), from.ReadBoolean(), from.ReadBoolean(),
        ReadAll(from, static from => new FigureTrack(from.ReadByte(), (Channel)from.ReadByte(), Curve.Read(from), from.ReadSingle())),
        ReadAll(from, static from => new ArtTrack(from.ReadByte(), ReadAll(from, static from => (from.ReadSingle(), from.ReadString())))),
        ReadAll(from, static from => new ClipEvent(from.ReadSingle(), from.ReadString(), from.ReadInt32(), from.ReadString())));

    private static void WritePose(BinaryWriter to, FigurePose p)
    {
        WriteNames(to, p.Names);
        WriteMaybe(to, p.Ahead, Write);
        Write(to, p.Changes, static (to, c) =>
        {
            to.Write((byte)c.Part);
            WriteNames(to, c.With);
            to.Write(c.Art != null);
            if (c.Art != null) to.Write(c.Art);
            WriteMaybe(to, c.At, Write);
            WriteMaybe(to, c.Scale, Write);
            WriteMaybe(to, c.Turn, static (to, v) => to.Write(v));
            WriteMaybe(to, c.Z, static (to, v) => to.Write(v));
            WriteMaybe(to, c.Gain, static (to, v) => to.Write(v));
            WriteMaybe(to, c.Show, static (to, v) => to.Write(v));
        });
    }

    private static FigurePose ReadPose(BinaryReader from) => new(ReadNames(from), ReadMaybe(from, ReadVector), ReadAll(from, static from =>
        new PoseChange(from.ReadByte(), ReadNames(from), from.ReadBoolean() ? from.ReadString() : null, ReadMaybe(from, ReadVector), ReadMaybe(from, ReadVector),
            ReadMaybe(from, ReadSingle), ReadMaybe(from, ReadSingle), ReadMaybe(from, ReadSingle), ReadMaybe(from, static from => from.ReadBoolean()))));

    private static float ReadSingle(BinaryReader from) => from.ReadSingle();
    private static void Write(BinaryWriter to, Vector2 v) { to.Write(v.X); to.Write(v.Y); }
    private static Vector2 ReadVector(BinaryReader from) => new(from.ReadSingle(), from.ReadSingle());
    private static void WriteNames(BinaryWriter to, string[] names) => Write(to, names, static (to, name) => to.Write(name));
    private static string[] ReadNames(BinaryReader from) => ReadAll(from, static from => from.ReadString());

    private static void Write<T>(BinaryWriter to, IReadOnlyCollection<T> all, Action<BinaryWriter, T> write)
    {
        to.Write7BitEncodedInt(all.Count);
        foreach (var one in all) write(to, one);
    }

    private static T[] ReadAll<T>(BinaryReader from, Func<BinaryReader, T> read)
    {
        var all = new T[from.Read7BitEncodedInt()];
        for (int i = 0; i < all.Length; i++) all[i] = read(from);
        return all;
    }

    private static void WriteMaybe<T>(BinaryWriter to, T? value, Action<BinaryWriter, T> write) where T : struct
    {
        to.Write(value != null);
        if (value != null) write(to, value.Value);
    }

    private static T? ReadMaybe<T>(BinaryReader from, Func<BinaryReader, T> read) where T : struct => from.ReadBoolean() ? read(from) : null;
}

/*
 * Extends BinaryWriter and BinaryReader with pairs of methods that mirror each other and keep no
 * state. The bytes carry neither names nor types, so values must be read in exactly the order in
 * which they were written. Lists and optional values take a delegate for their content, which lets
 * the pairs be nested.
 */
namespace Engine;

/// <summary>Writes and reads the values in the packs of the content build.</summary>
public static class Packing
{
    /// <summary>The version of all packs. Raise it when any pack is written in another way: all content is then built anew.</summary>
    public const int Version = 5;

    internal static void WriteAll<T>(
        this BinaryWriter to,
        IReadOnlyCollection<T> all,
        Action<BinaryWriter, T> write
    )
    {
        // The count comes first because ReadAll sizes its array by it; an empty list is a single
        // zero byte.
        to.Write7BitEncodedInt(all.Count);
        foreach (var one in all)
            write(to, one);
    }

    internal static T[] ReadAll<T>(this BinaryReader from, Func<BinaryReader, T> read)
    {
        var all = new T[from.Read7BitEncodedInt()];
        for (int i = 0; i < all.Length; i++)
            all[i] = read(from);
        return all;
    }

    internal static void WriteNames(this BinaryWriter to, string[] names) =>
        to.WriteAll(names, static (to, name) => to.Write(name));

    internal static string[] ReadNames(this BinaryReader from) =>
        from.ReadAll(static from => from.ReadString());

    internal static void WriteVector(this BinaryWriter to, Vector2 v)
    {
        to.Write(v.X);
        to.Write(v.Y);
    }

    /// <summary>
    /// C# evaluates arguments from left to right, so X is read before Y, as written.
    /// </summary>
    internal static Vector2 ReadVector(this BinaryReader from) => new(from.ReadSingle(), from.ReadSingle());

    internal static void WriteColour(this BinaryWriter to, Colour c)
    {
        to.Write(c.R);
        to.Write(c.G);
        to.Write(c.B);
        to.Write(c.A);
    }

    internal static Colour ReadColour(this BinaryReader from) =>
        new(from.ReadSingle(), from.ReadSingle(), from.ReadSingle(), from.ReadSingle());

    internal static void WriteMaybe<T>(this BinaryWriter to, T? value, Action<BinaryWriter, T> write)
        where T : struct
    {
        // Null becomes a lone false; ReadMaybe calls its delegate only after true.
        to.Write(value != null);
        if (value != null)
            write(to, value.Value);
    }

    internal static T? ReadMaybe<T>(this BinaryReader from, Func<BinaryReader, T> read)
        where T : struct => from.ReadBoolean() ? read(from) : null;
}

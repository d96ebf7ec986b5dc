/*
 * Checks the wire format and its helpers: encryption and signing, the escaping of form fields, the
 * key file, and a console that outlives its terminal. The byte-for-byte and signature tests share
 * one cipher with fixed keys, so their results can be repeated. The console test swaps writers
 * that belong to the whole process and puts them back, and the key file test works in a temporary
 * folder that it deletes at the end.
 */
using System.Diagnostics;
using EmberWilds.Wire;

namespace EmberWilds.Server.Tests;

public class WireTests
{
    /// <summary>
    /// All ten keys are equal, so the expected bytes don't depend on which of them a key number
    /// picks.
    /// </summary>
    private static readonly WireCipher Cipher = new(
        new WireKeys(
            [.. Enumerable.Repeat("0123456789abcdefghijklmnopqrstuv", 10)],
            "0123456789abcdef",
            "abcd1234"
        )
    );

    /// <summary>Games and servers of different versions read each other's messages, so these bytes never change.</summary>
    [Theory]
    [InlineData(
        "version=1.001&platform=2&server=1",
        "26F6yz5JSfFrcga9dZdjsGbI4wMCX7mj8tYjT/GajwW12VziMUSRbxmZ1HxdLmrv",
        "2DF5C3075141329B63D8ADA50251DBF2"
    )]
    [InlineData("", "B65JadISOmfhRTti1zuNZg==", null)]
    public void Messages_have_the_same_bytes_in_every_version(string form, string body, string? signature)
    {
        // Each direction is compared with the fixed text, because a change made alike in both
        // would still pass a mere round trip.
        Assert.Equal(body, Cipher.ToBody(form, key: 7));
        Assert.Equal(form, Cipher.FromBody(body, key: 7));
        if (signature != null)
            Assert.Equal(signature, Cipher.Sign(seconds: 1700000000, body));
    }

    private sealed class ClosedTerminal : StringWriter
    {
        public override void Write(char value) => throw new IOException("Input/output error");

        /// <summary>
        /// StringWriter stores a whole string without calling Write(char), so the string overloads
        /// must be led to the throwing one.
        /// </summary>
        public override void Write(string? value) => Write(' ');

        public override void WriteLine(string? value) => Write(' ');
    }

    [Fact]
    public void A_closed_terminal_ends_neither_the_program_nor_its_log()
    {
        var (output, errors) = (Console.Out, Console.Error);
        var heard = new List<string>();
        try
        {
            Console.SetOut(new ClosedTerminal());
            Console.SetError(new ClosedTerminal());
            // Comes after the broken writers are in place, so that the two lines below have to get
            // past them.
            LastingConsole.Use(heard.Add);
            Console.WriteLine("all is well");
            Console.Error.WriteLine("the disk is full");
        }
        finally
        {
            Console.SetOut(output);
            Console.SetError(errors);
        }
        Assert.Equal(["the disk is full"], heard);
    }

    [Fact]
    public void Only_the_beginning_of_a_body_is_signed()
    {
        // Exactly as long as the signed part: an added "b" falls just outside it, while dropping
        // the first character shortens what is signed.
        string body = new('a', WireCipher.SignedLength);
        Assert.Equal(Cipher.Sign(seconds: 5, body), Cipher.Sign(seconds: 5, body + "b"));
        Assert.NotEqual(Cipher.Sign(seconds: 5, body), Cipher.Sign(seconds: 5, body[1..]));
    }

    [Theory]
    [InlineData("x y", "x+y")]
    [InlineData("1&2=3", "1%262%3d3")]
    [InlineData("中~_-.*()", "%e4%b8%ad~_-.*()")]
    [InlineData("a\n@|`", "a%0a%40%7c%60")]
    public void Special_characters_in_values_are_escaped(string value, string escaped)
    {
        // The second field shows that an escaped & or = in the first value doesn't shift the
        // border between fields.
        string form = WireForm.Join([new("a", value), new("b", "1")]);
        Assert.Equal($"a={escaped}&b=1", form);
        Assert.Equal(value, WireForm.Split(form)["a"]);
    }

    [Fact]
    public void Reading_many_short_fields_costs_little_more_than_one_long_field()
    {
        // Makes "0=&1=&2=&" and so on, 688,890 characters in all, to be compared with one value of
        // that length.
        string many = string.Concat(Enumerable.Range(0, 100_000).Select(number => $"{number}=&"));
        Assert.InRange(Cost(many), 0, 4 * Cost("a=" + new string('x', many.Length)));

        static long Cost(string form)
        {
            // Allocated bytes, unlike time, don't depend on how busy the machine is. Only this
            // thread's are counted.
            long before = GC.GetAllocatedBytesForCurrentThread();
            WireForm.Split(form);
            return GC.GetAllocatedBytesForCurrentThread() - before;
        }
    }

    [Fact]
    public void The_encryption_keys_are_made_once_and_only_their_user_can_read_them()
    {
        // The folder "deep" doesn't exist yet, so Load has to make it.
        string path = Path.Combine(
            Directory.CreateTempSubdirectory("keys-").FullName,
            "deep",
            WireKeys.FileName
        );
        var all = new WireKeys[8];
        // Eight loads race to make the missing file. All must end up with the same keys, and no
        // other file may be left beside it.
        Parallel.For(0, all.Length, i => all[i] = WireKeys.Load(path));
        Assert.Single(all.Select(k => string.Join(' ', k.Keys) + k.Vector + k.Salt).Distinct());
        Assert.Equal(10, all[0].Keys.Distinct().Count());
        if (!OperatingSystem.IsWindows())
            Assert.Equal(UnixFileMode.UserRead | UnixFileMode.UserWrite, File.GetUnixFileMode(path));
        Assert.Single(Directory.GetFiles(Path.GetDirectoryName(path)!));

        File.WriteAllText(path, "not a key");
        // The first load replaces the damaged file; the second must read back what the first has
        // stored.
        Assert.Equal(WireKeys.Load(path).Keys, WireKeys.Load(path).Keys);
        Assert.Equal("not a key", File.ReadAllText(path + ".damaged"));
        if (OperatingSystem.IsLinux())
        {
            File.Delete(path);
            File.CreateSymbolicLink(path, "/dev/zero"); // as in an unpacked folder that came from somebody else
            Assert.Equal(WireKeys.Load(path).Keys, WireKeys.Load(path).Keys);
            File.Delete(path);
            // Opening a pipe for reading normally waits for a writer, and none comes here, so a
            // plain read would hang the test.
            Process.Start("mkfifo", path).WaitForExit();
            Assert.Equal(WireKeys.Load(path).Keys, WireKeys.Load(path).Keys);
        }
        Directory.Delete(Path.GetDirectoryName(Path.GetDirectoryName(path))!, recursive: true);
    }
}

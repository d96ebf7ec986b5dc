/*
 * Checks which files PatchMaker puts into a patch, given a published game, a new build and, if
 * there is one, the last patch. The constructor lays out the published game in a temporary folder,
 * Build adds further builds beside it, and Make turns one of them into a signed zip and returns
 * its contents with the maker's remarks. A patch made with a last one needs that one's zip, so
 * Make has to run for the earlier build first.
 */
using System.IO.Compression;
using System.Security.Cryptography;
using ContentBuild.Patches;
using EmberWilds.Wire;
using Engine;

namespace ContentBuild.Tests;

public sealed class PatchTests : IDisposable
{
    private readonly string _folder = Directory.CreateTempSubdirectory("patch-").FullName;
    /// <summary>
    /// A fresh key pair for each test: Make signs with the private half and checks the signature
    /// with the public one.
    /// </summary>
    private readonly ECDsa _publisher = ECDsa.Create(ECCurve.NamedCurves.nistP256);

    public PatchTests()
    {
        Build("published", "1.9", ("data/Item.csv", "a"), ("ui/shop.xml", "b"), ("sound/shot.ogg", "c"));
        // Makes the published folder differ from a build as a released game does: it has no
        // .stamps, but a key and a licence that no build contains. The test expects neither an
        // entry nor a remark about them.
        Directory.Delete(Path.Combine(_folder, "published", ".stamps"), recursive: true);
        File.WriteAllText(Path.Combine(_folder, "published", "UpdateKey.pem"), "key");
        File.WriteAllText(Path.Combine(_folder, "published", "sound", "LICENCE.txt"), "free");
    }

    public void Dispose()
    {
        _publisher.Dispose();
        Directory.Delete(_folder, recursive: true);
    }

    /// <summary>Writes the files, and for each a picture of one pixel whose data is the first letter of the file's text.</summary>
    private void Build(string name, string version, params (string Name, string Text)[] files)
    {
        // Version.txt and .stamps/ui are written too, but get no picture. The text of a listed
        // file mustn't be empty, since its first letter becomes the pixel.
        foreach (var (file, text) in files.Append(("Version.txt", version)).Append((".stamps/ui", version)))
        {
            string path = Path.Combine(_folder, name, file);
            Directory.CreateDirectory(Path.GetDirectoryName(path)!);
            File.WriteAllText(path, text);
        }
        PicturePack.Write(
            Path.Combine(_folder, name, PicturePack.FileName),
            [
                .. files.Select(file =>
                    (new Picture(file.Name, 1, 1, pivot: default), new byte[] { (byte)file.Text[0] })
                ),
            ]
        );
    }

    private (Dictionary<string, string> Files, List<string> Remarks) Make(string build, string? last = null)
    {
        string archive = Path.Combine(_folder, build + ".zip");
        var maker = new PatchMaker(
            Path.Combine(_folder, "published"),
            Path.Combine(_folder, build),
            last == null ? null : Path.Combine(_folder, last + ".zip")
        );
        maker.Make(archive, _publisher.ExportPkcs8PrivateKeyPem());
        // Checked on every call, so each patch that a test makes is also proved to be signed, with
        // the signature in a file beside the zip.
        Assert.True(
            PatchSeal.IsSigned(
                new MemoryStream(File.ReadAllBytes(archive)),
                File.ReadAllBytes(archive + ".sig"),
                _publisher.ExportSubjectPublicKeyInfoPem()
            )
        );
        using var zip = ZipFile.OpenRead(archive);
        // ToDictionary reads all entries here, before the zip is closed.
        return (
            zip.Entries.ToDictionary(e => e.FullName, e => new StreamReader(e.Open()).ReadToEnd()),
            maker.Remarks
        );
    }

    [Fact]
    public void A_patch_holds_changed_files_and_restores_what_the_last_patch_changed()
    {
        Build(
            "first",
            "1.91",
            ("data/Item.csv", "a"),
            ("ui/shop.xml", "x"),
            ("ui/new.xml", "n"),
            ("sound/shot.ogg", "y")
        );
        var (files, remarks) = Make("first");
        // Item.csv is the same as in the published game and stays out. The pictures differ because
        // the texts do, and .stamps is left out although the build has it.
        Assert.Equal(
            ["UpdateFilesList.txt", "Version.txt", "pictures.pack", "ui/new.xml", "ui/shop.xml"],
            files.Keys.Order(StringComparer.Ordinal)
        );
        Assert.Equal(["sound/shot.ogg differs, but no patch can bring it"], remarks);

        Build("second", "1.92", ("data/Item.csv", "z"), ("ui/shop.xml", "b"), ("sound/shot.ogg", "c"));
        (files, remarks) = Make("second", last: "first");
        // shop.xml is back to its published text "b", yet it must be in the patch, because games
        // that took the first patch hold "x".
        Assert.Equal(("z", "b", "1.92"), (files["data/Item.csv"], files["ui/shop.xml"], files["Version.txt"]));
        Assert.Equal(["ui/new.xml came with the last patch and stays in the games"], remarks);

        // The version is measured against the last patch, 1.92, and not against the published 1.9,
        // as the message shows.
        Build("third", "1.10", ("data/Item.csv", "q"));
        Assert.Contains(
            "1.10 isn't higher than 1.92",
            Assert.Throws<InvalidDataException>(() => Make("third", "second")).Message
        );
    }
}

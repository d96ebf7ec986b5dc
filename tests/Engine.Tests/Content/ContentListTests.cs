/*
 * Checks that a list written for a content folder later reveals files that are missing or changed,
 * and that XML files load from folders with unusual names. The tests fill a temporary folder
 * through Write, let ContentList.Write record it, do some damage and compare what FindDamaged
 * returns. The list has to be written before the damage, as it is what the files are compared
 * with.
 */
namespace Engine.Tests;

public sealed class ContentListTests : IDisposable
{
    /// <summary>
    /// xUnit makes a new instance for each case, so each has a folder of its own, which Dispose
    /// deletes.
    /// </summary>
    private readonly string _folder = Directory.CreateTempSubdirectory("content-").FullName;

    public void Dispose() => Directory.Delete(_folder, recursive: true);

    private void Write(string file, string text)
    {
        string path = Path.Combine(_folder, file);
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        File.WriteAllText(path, text);
    }

    /// <summary>
    /// A null text deletes the file, and a null result means that nothing is reported.
    /// </summary>
    [Theory]
    [InlineData("data/Stone.csv", "stone_1,5\n", "data/Stone.csv")] // the file's end is missing
    [InlineData("data/Stone.csv", "stone_1,5\nstone_2,9\n", "data/Stone.csv")] // the file is as long as it was
    [InlineData("data/Stone.csv", "", "data/Stone.csv")]
    [InlineData("data/Stone.csv", null, "data/Stone.csv")]
    [InlineData("scenes/camp.pack", "other", null)] // outside data/ only the size is compared, and it is the same
    [InlineData("Pages.json", "{ }", null)] // the publisher adds this file later, so the list leaves it out
    [InlineData("sound/new.ogg", "more", null)]
    [InlineData(ContentList.FileName, null, ContentList.FileName)]
    [InlineData(ContentList.FileName, "", ContentList.FileName)] // a full disk can leave an empty list
    public void Damaged_files_are_found(string file, string? text, string? found)
    {
        Write("data/Stone.csv", "stone_1,5\nstone_2,6\n");
        Write("scenes/camp.pack", "trees");
        Write("Pages.json", "{}");
        ContentList.Write(_folder);
        if (text == null)
            File.Delete(Path.Combine(_folder, file));
        else
            Write(file, text);
        // Files chosen by isRead are compared by content: "stone_2,9" is as long as "stone_2,6"
        // and must still be found.
        Assert.Equal(
            found == null ? [] : [found],
            ContentList.FindDamaged(_folder, isRead: path => path.StartsWith("data/"))
        );
    }

    [Fact]
    public void Links_count_as_files_and_broken_links_as_damaged_files()
    {
        Write("data/Stone.csv", "stone_1,5\n");
        Write("scenes/camp.pack", "trees");
        ContentList.Write(_folder);
        // Each file moves aside and a link takes its place. The moved files are not in the list,
        // so they are not reported.
        foreach (string file in (string[])["data/Stone.csv", "scenes/camp.pack"])
        {
            string path = Path.Combine(_folder, file);
            File.Move(path, $"{path}.elsewhere");
            File.CreateSymbolicLink(path, $"{path}.elsewhere");
        }
        Assert.Empty(ContentList.FindDamaged(_folder, isRead: _ => true));
        File.Delete(Path.Combine(_folder, "scenes/camp.pack.elsewhere"));
        Assert.Equal(["scenes/camp.pack"], ContentList.FindDamaged(_folder, isRead: _ => true));
    }

    /// <summary>
    /// If the path were taken for an address, "%20" would turn into a space and the file would not
    /// be found.
    /// </summary>
    [Fact]
    public void Files_are_read_from_a_folder_that_looks_like_a_web_address()
    {
        Write("下载/EmberWilds%20linux/camp.xml", "<Scene name='camp'/>");
        string path = Path.Combine(_folder, "下载/EmberWilds%20linux/camp.xml");
        Assert.Equal("camp", XmlFile.Load(path).Attribute("name")!.Value);
    }
}

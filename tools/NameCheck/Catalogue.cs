/*
 * Gathers the names that the built content offers, so that names used in code can be compared with
 * them. The constructor fills one set for each marking attribute, which Marked looks up by the
 * attribute's class name. Records fills the sets of table keys when they are first asked for and
 * keeps them in a dictionary. Both draw on helpers that read the content folder: Column for
 * tables, Files, Layouts and Pictures for the rest.
 */
using ContentBuild.Data.Checks;
using EmberWilds;
using Engine;

namespace NameCheck;

/// <summary>All names that exist: those of the built content, and those of the server's requests.</summary>
public sealed class Catalogue
{
    private const string ItemTable = "Item",
        DropTable = "Drop";

    private readonly string _content;
    private readonly Dictionary<string, NameSet> _marked;
    private readonly Dictionary<string, NameSet> _tables = [];

    /// <param name="dropsOfModes">Keys of drops that the code makes itself.</param>
    public Catalogue(World world, IEnumerable<string> requests, IEnumerable<string> dropsOfModes)
    {
        // Has to be set first, because the helpers called below build their paths from it.
        _content = world.Setup.ContentFolder;
        // Entered ahead of time, so that Records finds this set and does not build one from the
        // table alone, which would lack the drops made by code.
        _tables[DropTable] = new("record", Column(DropTable, "key").Concat(dropsOfModes))
        {
            Table = DropTable,
        };
        var templates = Files("prefabs").Concat(world.Effects.Names);
        var items = Column(ItemTable, "key").ToHashSet();
        _marked = new()
        {
            [nameof(SoundNameAttribute)] = new("sound", world.Sounds.Names),
            [nameof(EffectNameAttribute)] = new("effect", world.Effects.Names),
            [nameof(PictureNameAttribute)] = new("picture", Pictures()),
            [nameof(FigureNameAttribute)] = new("figure", world.Figures.Names),
            [nameof(TemplateNameAttribute)] = new("template", templates) { Derives = world.Templates.Exists },
            [nameof(SceneNameAttribute)] = new("scene", Files("scenes")),
            [nameof(LayoutNameAttribute)] = new("layout", Layouts()),
            [nameof(RequestNameAttribute)] = new("request", requests),
            [nameof(ItemKeyAttribute)] = new("item", items)
            {
                Table = ItemTable,
                Derives = key => ItemKeys.Exists(WithoutSet(key), items.Contains),
            },
        };
    }

    /// <summary>
    /// Throws for an attribute that has no set here. Record keys are such a case: their table
    /// depends on the record class, so callers go to Records.
    /// </summary>
    public NameSet Marked(string attribute) => _marked[attribute];

    /// <param name="recordClass">Such as "GDEQuestRootData".</param>
    public NameSet Records(string recordClass)
    {
        // Cuts off both ends of the class name: "GDEQuestRootData" has 16 characters, and 3 up to
        // 8 leaves "Quest". A name too short for both ends throws.
        string table = recordClass["GDE".Length..^"RootData".Length];
        if (!_tables.TryGetValue(table, out var keys))
            _tables[table] = keys = new("record", Column(table, "key")) { Table = table };
        return keys;
    }

    /// <summary>
    /// Returns the distinct values of a column, if asked only from rows where another column has a
    /// given value.
    /// </summary>
    public HashSet<string> Column(string table, string column, (string Column, string Value)? only = null)
    {
        string path = Path.Combine(_content, "data", table + ".csv");
        // A missing file counts as a table without columns, so it ends in the FormatException
        // below.
        string[] columns = File.Exists(path) ? File.ReadLines(path).First().Split(',') : [];
        int IndexOf(string name) =>
            Array.IndexOf(columns, name) is >= 0 and var at
                ? at
                : throw new FormatException($"no column {table}.{name}");

        int wanted = IndexOf(column);
        // Without a condition this is the wanted column again, and its value is not tested.
        int tested = IndexOf(only?.Column ?? column);
        using var file = new CsvFile(path);
        var values = new HashSet<string>();
        while (file.Read())
            if (only == null || file.Text(tested) == only.Value.Value)
                values.Add(file.Text(wanted));
        return values;
    }

    /// <summary>The fourth part of a gear's key names the set that the piece belongs to.</summary>
    private static string WithoutSet(string key) => key.Count('_') == 3 ? key[..key.LastIndexOf('_')] : key;

    /// <summary>
    /// Names are paths inside the folder, without extension and with forward slashes:
    /// "prefabs/ui/box.xml" becomes "ui/box".
    /// </summary>
    private IEnumerable<string> Files(string folder) =>
        from file in Directory.EnumerateFiles(
            Path.Combine(_content, folder),
            "*.xml",
            SearchOption.AllDirectories
        )
        let path = Path.GetRelativePath(Path.Combine(_content, folder), file)
        select Path.ChangeExtension(path, null).Replace('\\', '/');

    /// <summary>Each line of the index begins with two names of the same window: that of its file, and its id.</summary>
    private IEnumerable<string> Layouts() =>
        File.ReadLines(Path.Combine(_content, "ui", "index.txt")).SelectMany(line => line.Split(' ').Take(2));

    private IEnumerable<string> Pictures()
    {
        // Scenes have packs of their own next to the common one, and their names count alike.
        var packs = Directory.EnumerateFiles(Path.Combine(_content, "scenes"), "*.pack");
        foreach (string path in packs.Append(Path.Combine(_content, PicturePack.FileName)))
        {
            using var pack = PicturePack.Open(path);
            foreach (string name in pack.Names)
                yield return name;
        }
    }
}

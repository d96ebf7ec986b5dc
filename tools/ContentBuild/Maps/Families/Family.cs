/*
 * Turns a family element into at most one template per row. Make first collects the names that the
 * pattern asks for, then gathers the rows and checks each name once, and goes on to fill the
 * pattern only if that added no faults. Fill computes a row's defaults, then copies the pattern
 * with its values, taking measurements from the row's figure where the row itself is silent. A
 * FormatException inside a row is reported and costs that row alone; one about the whole family
 * goes to the caller.
 */
using System.Xml.Linq;
using ContentBuild.Data;
using Engine;

namespace ContentBuild.Maps;

/// <summary>A pattern for templates, and a list of rows.</summary>
internal sealed class Family(Build build, string file, XElement source, Figures figures, Curves curves)
{
    private readonly FamilyRows _rows = new(build, file);

    /// <summary>
    /// A mistake in the pattern would fail in row after row; this set lets the same message for the
    /// same line be reported once, with the first row that met it.
    /// </summary>
    private readonly HashSet<(int Line, string What)> _told = [];

    /// <summary>A family is a pattern for many templates.</summary>
    public static bool IsOne(XElement source) =>
        source.Name == "obj" && (source.Attribute("for") != null || source.Attribute("path") != null);

    public List<(string File, XElement Template)> Make()
    {
        if (source.Attribute("path") == null)
            throw new FormatException("a family needs path=\"…{name}\"");
        // The list of faults is shared by the build, so the count is compared with this one to
        // notice those added here.
        int faults = build.Faults.Count;
        var asked = Asked().ToList();
        GatherRows(asked.Select(a => a.Name));
        foreach (var (name, where) in asked.DistinctBy(a => a.Name))
            CheckName(name, SceneTree.LineOf(where));
        if (build.Faults.Count > faults)
            return [];
        if (!_rows.All.Any())
            throw new FormatException("the family has no rows");
        return [.. _rows.All.SelectMany(Make)];
    }

    /// <summary>
    /// The attributes of a "rows" element itself aren't searched for names.
    /// </summary>
    private IEnumerable<(string Name, XAttribute Where)> Asked() =>
        source
            .DescendantsAndSelf()
            .Where(e => e.Name != "rows")
            .Attributes()
            .SelectMany(a => NamesIn(a).Select(name => (name, a)));

    private static IEnumerable<string> NamesIn(XAttribute attribute)
    {
        // Here the whole value is the name of a column, without braces around it.
        if (attribute.Parent!.Name == "each" && attribute.Name == "place")
            return [attribute.Value];
        var names = Pattern.NamesIn(attribute);
        // An <each> gives "place" and "i" their values
        return attribute.Parent.Ancestors("each").Any() ? names.Except(["place", "i"]) : names;
    }

    /// <summary>
    /// Each attribute of a "let" is a value for rows that lack it, except "needs", which is its
    /// condition.
    /// </summary>
    private IEnumerable<XAttribute> Defaults =>
        source.Elements("let").Attributes().Where(a => a.Name != "needs");

    private void GatherRows(IEnumerable<string> asked)
    {
        foreach (var rows in source.Elements("rows"))
            _rows.Derive(rows);
        if ((string?)source.Attribute("for") is { } name)
        {
            string folder = Path.GetDirectoryName(file)!,
                list = Path.Combine(folder, name);
            var lists = Directory.EnumerateFiles(folder, "*.csv").Select(Path.GetFileName);
            if (name.EndsWith("/*.csv") && Directory.Exists(Path.GetDirectoryName(list)))
                foreach (string each in Directory.GetFiles(Path.GetDirectoryName(list)!, "*.csv").Order())
                    _rows.Read(each, asked);
            else if (File.Exists(list))
                _rows.Read(list, asked);
            else
                build.Faults.AddWithHint(
                    file,
                    SceneTree.LineOf(source),
                    $"no list \"{name}\" beside this file",
                    name,
                    lists!
                );
        }
        // Names that a "let" provides count as columns, so CheckName accepts them even if no list
        // has them.
        _rows.Columns.UnionWith(Defaults.Select(a => a.Name.LocalName));
        _rows.Inherit();
    }

    /// <summary>
    /// A column goes before a figure's fact of the same name. A fact passes if at least one figure
    /// can answer it; whether the row's own figure can is left to Fill.
    /// </summary>
    private void CheckName(string name, int line)
    {
        if (_rows.Columns.Contains(name))
            return;
        var kinds = figures.Names.Select(kind => figures.Find(kind)!);
        if (!FigureFacts.IsFact(name))
            build.Faults.AddWithHint(
                file,
                line,
                $"no row has \"{name}\"",
                name,
                [.. _rows.Columns, .. FigureFacts.Lengths, "muzzle"]
            );
        else if (!kinds.Any(kind => FigureFacts.CanAnswer(kind, name)))
            build.Faults.AddWithHint(
                file,
                line,
                $"no figure has \"{name}\"",
                name,
                kinds.SelectMany(FigureFacts.Of)
            );
    }

    private IEnumerable<(string, XElement)> Make(Row row)
    {
        string place = $"row \"{row.Name}\" of {Path.GetFileName(row.Place.File)}({row.Place.Line})";
        try
        {
            // A row that doesn't meet the conditions is left out without a fault.
            if (Fill(row) is not { } template)
                return [];
            string path =
                (string?)template.Attribute("path") ?? throw new FormatException("its path has an empty hole");
            // These two belong to the family, not to the template made from it.
            template.Attributes().Where(a => a.Name.LocalName is "for" or "path").Remove();
            // Without a name of its own, the template is called after the last part of its path:
            // "guns/pistol" gives "pistol".
            if (template.Attribute("name") == null)
                template.SetAttributeValue("name", Path.GetFileName(path));
            // The template claims the path that a file of its own would have. An existing file, or
            // a refusal by TryRedirect, means that the path is taken.
            string ownFile = build.SourcePath($"prefabs/{path}.xml");
            if (File.Exists(ownFile) || !build.Faults.TryRedirect(ownFile, file, place))
                throw new FormatException($"there is a template \"{path}\" already");
            return [(ownFile, template)];
        }
        catch (FormatException wrong)
        {
            int line = SceneTree.LineOf((wrong as PatternException)?.Where ?? source);
            if (_told.Add((line, wrong.Message)))
                build.Faults.Add(file, line, $"{place}: {wrong.Message}");
            return [];
        }
    }

    /// <summary>Null when the row doesn't meet the conditions in "needs" of the pattern's outermost element.</summary>
    private XElement? Fill(Row row)
    {
        // Reads the row alone. FigureOf must fill the figure with this one: with the pattern
        // below, a fact used in the figure's own attributes would ask for the figure again without
        // end.
        var plain = new Pattern(name => row[name]) { Curves = curves };
        var pattern = new Pattern(name =>
            row.Says(name) || !FigureFacts.IsFact(name) ? row[name] : FigureOf(plain)?[name]
        )
        {
            Curves = curves,
            KeepsLines = true,
        };
        // Filled values are stored in the row at once, and the conditions of the next "let" are
        // tested after that, so a later one can build on an earlier one. What the row already says
        // is kept.
        foreach (var let in source.Elements("let").Where(pattern.Wants))
        foreach (var value in let.Attributes().Where(a => a.Name != "needs" && !row.Says(a.Name.LocalName)))
            if (pattern.Fill(value) is { } filled)
                row.Values[value.Name.LocalName] = filled;

        var template = pattern.Copy(Shape).SingleOrDefault();
        // Called for its exception: a figure of unknown kind is reported even if the pattern asks
        // for none of its facts.
        if (template != null)
            FigureOf(plain);
        return template;
    }

    /// <summary>
    /// Built on first use and then shared by the rows.
    /// </summary>
    private XElement Shape => field ??= Without(source, "rows", "let");

    private static XElement Without(XElement source, params string[] tags)
    {
        var shape = new XElement(source);
        // Copying an element loses its line numbers, so they are set again for later faults. This
        // must come before the removal, since copies and originals are paired by position.
        foreach (var (copy, original) in shape.DescendantsAndSelf().Zip(source.DescendantsAndSelf()))
            SceneTree.SetLine(copy, SceneTree.LineOf(original));
        shape.Elements().Where(e => tags.Contains(e.Name.LocalName)).Remove();
        return shape;
    }

    /// <summary>
    /// Takes the first figure component that the row's conditions let through. Without one, or with
    /// an empty kind, the answer is null and a fact asked of it stays empty.
    /// </summary>
    private FigureFacts? FigureOf(Pattern row)
    {
        var figure = source
            .Descendants("com")
            .Where(com => (string?)com.Attribute("is") == nameof(Figure))
            .SelectMany(row.Copy)
            .FirstOrDefault();
        if ((string?)figure?.Attribute("Kind") is not { } kind)
            return null;
        if (figures.Names.Contains(kind))
            return new(figures.Find(kind)!, figure);
        string hint = Faults.Nearest(kind, figures.Names) is { } near ? $"; did you mean \"{near}\"?" : "";
        throw new FormatException($"no figure \"{kind}\"{hint}");
    }
}

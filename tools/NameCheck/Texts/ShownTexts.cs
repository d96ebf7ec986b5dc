/*
 * Collects each text that holds at least one Chinese character, with its place, from three
 * sources: string literals in syntax trees, attributes of XML layouts and cells of CSV tables.
 * Strings that belong together (arguments of one call, attributes of one element, cells of one
 * row) are joined by a full-width colon into one ShownText. In code and tables, parts that are
 * computed become ShownText.Gap. The results are lazy, so files are opened while the caller
 * enumerates.
 */
using System.Text.RegularExpressions;
using System.Xml;
using System.Xml.Linq;
using Engine;
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.CSharp;
using Microsoft.CodeAnalysis.CSharp.Syntax;
using NameCheck.Code;

namespace NameCheck.Texts;

/// <summary>Collects the Chinese texts of code, layouts and tables.</summary>
public static partial class ShownTexts
{
    private const string Jump = "jump_type",
        SecondTask = "desc2";

    /// <summary>An attribute of layouts: what a place on the map offers the player.</summary>
    private const string Gain = "gain";

    /// <summary>
    /// Literals in one argument list share that list as their key: Show("标题", "id", "内容") gives
    /// "标题：内容". A literal elsewhere is a group of its own. The place is that of the first literal
    /// in the group, even if that one has no Chinese and was dropped.
    /// </summary>
    public static IEnumerable<ShownText> InCode(IEnumerable<SyntaxTree> files) =>
        from literal in Literals(files)
        group literal by literal.Parent is ArgumentSyntax { Parent: { } list } ? list : literal into together
        let text = string.Join('：', together.Select(Written).Where(text => text.Any(ShownText.IsChinese)))
        where text.Length > 0
        select new ShownText(text, SourceFiles.PlaceOf(together.First()));

    /// <summary>
    /// Without SetLineInfo each line number would be 0.
    /// </summary>
    public static IEnumerable<ShownText> InLayouts(string folder) =>
        from path in Directory.EnumerateFiles(folder, "*.xml", SearchOption.AllDirectories)
        from element in XDocument.Load(path, LoadOptions.SetLineInfo).Descendants()
        let texts = element.Attributes().Where(attribute => attribute.Value.Any(ShownText.IsChinese))
        let text = string.Join('：', texts.Select(a => a.Name == Gain ? $"可获得{a.Value}" : a.Value))
        where text.Length > 0
        select new ShownText(text, new(path, ((IXmlLineInfo)element).LineNumber));

    /// <summary>
    /// Searches the folder itself only, whereas layouts are also found in subfolders.
    /// </summary>
    public static IEnumerable<ShownText> InTables(string folder) =>
        Directory.EnumerateFiles(folder, "*.csv").SelectMany(InTable);

    private static IEnumerable<ShownText> InTable(string path)
    {
        using var file = new CsvFile(path);
        // This is -1 if the table has no such column; the test for jump > 0 then leaves LeadsTo
        // empty.
        int jump = file.Columns.ToList().IndexOf(Jump);
        while (file.Read())
        {
            if (file[0].StartsWith("#"))
                continue;
            // A rank has two tasks, and its go button leads to the first one
            var cells = Enumerable
                .Range(0, file.CellsInRow)
                .Where(i => file.Columns[i] != SecondTask)
                .Select(file.Text);
            // Chinese inside braces still counts here, because formulas are replaced only after
            // the cells are joined.
            string text = string.Join('：', cells.Where(cell => cell.Any(ShownText.IsChinese)));
            if (text.Length > 0)
                yield return new(Formula().Replace(text, $"{ShownText.Gap}"), new(path, file.Line))
                {
                    LeadsTo =
                        jump > 0 && jump < file.CellsInRow && file.Text(jump) is not ("" or "0") and var to
                            ? [to]
                            : [],
                };
        }
    }

    private static IEnumerable<ExpressionSyntax> Literals(IEnumerable<SyntaxTree> files) =>
        SourceFiles
            .Nodes<ExpressionSyntax>(files)
            .Where(node =>
                node.IsKind(SyntaxKind.StringLiteralExpression) || node is InterpolatedStringExpressionSyntax
            );

    private static string Written(ExpressionSyntax literal) =>
        literal is InterpolatedStringExpressionSyntax interpolated
            ? string.Concat(
                interpolated.Contents.Select(part =>
                    part is InterpolatedStringTextSyntax text ? text.TextToken.ValueText : $"{ShownText.Gap}"
                )
            )
            : ((LiteralExpressionSyntax)literal).Token.ValueText;

    /// <summary>
    /// Matches innermost braces only: of "{a{b}}" just "{b}" is replaced, and the outer braces
    /// stay.
    /// </summary>
    [GeneratedRegex(@"\{[^{}]*\}")]
    private static partial Regex Formula();
}

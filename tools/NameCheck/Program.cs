/*
 * Runs the name checks and prints their findings. It compiles the game's source into an index,
 * loads the built content into a world, and makes the catalogue of valid names from the world, the
 * server's requests and case labels in the code. Layouts and scenes are then bound to the
 * component classes. The findings go into two lists, and Report weighs both against the
 * exceptions.
 */
using ContentBuild;
using EmberWilds;
using Engine;
using NameCheck;
using NameCheck.Code;
using NameCheck.Content;
using NameCheck.Texts;

// Run by ./check names [--prune] [--waiting]; see docs/names.md
string root = Build.FindRoot();
// Content is read in its built form, so it must be built first, while findings point to the
// written sources where one is found.
string built = Path.Combine(root, "artifacts", "content");
string written = Path.Combine(root, "content");
var game = typeof(GameWorld).Assembly;

var gameFiles = SourceFiles.Read(Path.Combine(root, "src", "Game"));
gameFiles.AddRange(SourceFiles.Read(Path.Combine(root, "src", "Desktop")));
var serverFiles = SourceFiles.Read(Path.Combine(root, "src", "Server"));
var code = new CodeIndex(SourceFiles.Compile(game.GetName().Name!, gameFiles));
var requests = new ServerRequests(serverFiles);

using var world = new World(new WorldSetup(built));
var catalogue = new Catalogue(
    world,
    requests.Names,
    dropsOfModes: SourceFiles.CaseLabels(gameFiles, nameof(DropSerObj))
);
var components = ComponentTypes.Names.ToDictionary(name => name, name => ComponentTypes.Find(name)!);
var layouts = new LayoutBindings(ContentFile.ReadAll(built, written, "ui"));
var scenes = new SceneBindings(
    [.. ContentFile.ReadAll(built, written, "scenes"), .. ContentFile.ReadAll(built, written, "prefabs")],
    components
);

// Made into a list because both wording and promises go through it.
var texts = ShownTexts
    .InCode(gameFiles)
    .Concat(ShownTexts.InLayouts(Path.Combine(written, "ui")))
    .Concat(ShownTexts.InTables(Path.Combine(written, "text")))
    .Concat(ShownTexts.InTables(Path.Combine(written, "data", "tables")))
    .ToList();
var wording = Wording.Of(Path.Combine(root, "docs", "texts.md"));
var promises = new Promises(Path.Combine(written, "text", "places.csv"));

// The spreads run the lazy checks here. The layout check asks scenes.Sets, so both layouts and
// scenes must exist by now.
List<Finding> unmet =
[
    .. new CodeNames(code, catalogue, scenes.ValuesOf).Check(),
    .. new Families(code, catalogue).Check(game.GetTypes()),
    .. ServerGoods.Check(Path.Combine(root, "src", "Server", "Settings", "usual.json"), catalogue),
    .. layouts.Check(components, scenes.Sets, code),
    .. scenes.Check(catalogue, layouts, code),
    .. InsistedChildren.Check(gameFiles),
    .. texts.SelectMany(wording.Check),
    .. texts.SelectMany(promises.Check),
    .. NamedKeys.Check(gameFiles),
    .. new SecondNames(code).Check(),
    .. new BypassedMethods(code).Check(),
    .. ModeLists.Check(gameFiles),
];
List<Finding> unbuilt = [.. Unbuilt.EmptyClasses(gameFiles), .. requests.FixedReplies()];

var report = new Report(ExceptionList.Of(root), unmet, unbuilt);
if (args.Contains("--prune"))
{
    report.Prune(Path.Combine(root, ExceptionList.FileName));
    // Pruning moves the lines and shortens the list, so it is read again; the old report would
    // still show the removed entries as faults.
    report = new Report(ExceptionList.Of(root), unmet, unbuilt);
}
var lines = (args.Contains("--waiting") ? report.Waiting() : []).Concat(
    report.Faults.Select(fault => fault.Message())
);
foreach (string line in lines)
    Console.WriteLine(line.Replace(root + Path.DirectorySeparatorChar, ""));
Console.WriteLine(report.Summary());
// Waiting findings don't change the exit code, but stale exceptions and those without a reason do.
return report.Faults.Count == 0 ? 0 : 1;

/*
 * Reads all rig files, compiles every rig and kind in them, and writes the figures into one pack.
 * Run hands the nodes to Rigs, which registers them by name, resolves who inherits from whom on
 * one thread, and then compiles the results in parallel. The pictures are measured last, and with
 * any fault in the build nothing is measured or written. Names is a lighter way in for code that
 * needs only the names.
 */
using System.Collections.Concurrent;
using ContentBuild.Art;
using Engine;

namespace ContentBuild.Rigs;

public sealed class RigStep : IBuildStep
{
    public string Name => "rigs";

    public IEnumerable<string> Inputs(Build build) => ["art/rigs"];

    public IEnumerable<string> Outputs(Build build) => [build.BuiltPath("figures.pack")];

    /// <summary>
    /// Gives the names of rigs and kinds alike, and an empty set if the folder is missing. Files
    /// for which the grammar returns null are left out.
    /// </summary>
    internal static HashSet<string> Names(Build build)
    {
        var unheard = new Faults(); // these faults aren't shown, because the step itself reports them
        var files = Directory.Exists(build.SourcePath("art/rigs"))
            ? Directory.EnumerateFiles(build.SourcePath("art/rigs"), "*.xml")
            : [];
        return
        [
            .. files
                .Select(path => RigFile.Grammar.Read(path, unheard))
                .OfType<Node>()
                .SelectMany(rig => rig.All("kind").Prepend(rig))
                .Select(n => n.Name),
        ];
    }

    public void Run(Build build)
    {
        string shadow = build.Drawings.RequestPicture(
            "effects#shadow",
            colours: null,
            build.SourcePath("art/effects.svg"),
            line: 1
        );
        // The fixed order makes the result independent of the file system, including which of two
        // equal names is kept.
        var kinds = new Rigs(
            Directory
                .EnumerateFiles(build.SourcePath("art/rigs"), "*.xml")
                .Order(StringComparer.Ordinal)
                .Select(path => RigFile.Grammar.Read(path, build.Faults)),
            build.Faults
        ).Compile(build.Drawings);
        if (build.Faults.Any)
            return;
        Measure(kinds, build.Drawings);
        Engine.Figures.Write(build.BuiltPath("figures.pack"), shadow, kinds);
    }

    private static void Measure(List<FigureKind> kinds, Drawings drawings)
    {
        // Several kinds can ask for the same picture at once. GetOrAdd may then create more than
        // one Lazy, but it keeps and returns only one, so each picture is baked once.
        var known = new ConcurrentDictionary<string, Lazy<Picture>>();
        Parallel.ForEach(
            kinds,
            kind => kind.Measure(name => known.GetOrAdd(name, _ => new(() => Bake(name))).Value)
        );

        Picture Bake(string name)
        {
            var baked = drawings.BakePacked(name);
            return new(name, baked.Width, baked.Height, baked.Pivot);
        }
    }
}

/// <summary>All rigs and kinds by their names.</summary>
public sealed class Rigs
{
    private readonly Faults _faults;
    /// <summary>
    /// Base is the rig around a kind, and null for a rig itself. The order here is the order of the
    /// compiled figures.
    /// </summary>
    private readonly OrderedDictionary<string, (string? Base, Node Node)> _nodes = [];
    /// <summary>
    /// Null stands for a rig that failed or is still being built.
    /// </summary>
    private readonly Dictionary<string, Rig?> _done = [];

    public Rigs(IEnumerable<Node?> files, Faults faults)
    {
        _faults = faults;
        foreach (var rig in files)
        {
            if (rig == null)
                continue;
            Add(of: null, rig);
            foreach (var kind in rig.All("kind"))
                Add(rig.Name, kind);
        }
    }

    /// <summary>
    /// The first node with a name stays; a later one is reported and ignored.
    /// </summary>
    private void Add(string? of, Node node)
    {
        if (!_nodes.TryAdd(node.Name, (of, node)))
            _faults.Add(
                node.File,
                node.Line,
                $"\"{node.Name}\" exists already in {_nodes[node.Name].Node.File}({_nodes[node.Name].Node.Line})"
            );
    }

    public List<FigureKind> Compile(Drawings drawings)
    {
        // This must be finished before the parallel part, because Find writes to a plain
        // dictionary. Rigs that failed drop out here.
        var rigs = _nodes
            .Values.Select(n => (n.Node, Rig: Find(n.Node.Name)))
            .Where(r => r.Rig != null)
            .ToList();
        var kinds = new FigureKind[rigs.Count];
        // Each turn has its own compiler and fills only its own place, so the order stays the same
        // whichever finishes first.
        Parallel.For(
            0,
            rigs.Count,
            i =>
            {
                var compiler = new RigCompiler(rigs[i].Rig!, drawings, _faults);
                kinds[i] = compiler.Compile();
                // A rig may be only a model for its kinds, so it needn't have all states.
                if (rigs[i].Node.Tag == "kind")
                    compiler.CheckStates();
            }
        );
        return [.. kinds];
    }

    /// <summary>A kind inherits from its own rig, unless it names another model.</summary>
    private string? ModelOf(string name) =>
        _nodes.TryGetValue(name, out var found) ? found.Node["like"]?.Text ?? found.Base : null;

    /// <summary>
    /// Builds the model first, by calling itself, and keeps each result, so that all who inherit
    /// from a rig share one object.
    /// </summary>
    private Rig? Find(string name)
    {
        if (_done.TryGetValue(name, out var done))
            return done;
        var node = _nodes[name].Node;
        _done[name] = null; // so that a fault is reported only once
        string? like = ModelOf(name);
        if (like != null && !_nodes.ContainsKey(like))
        {
            _faults.AddWithHint(
                node.File,
                node.Line,
                $"{name} is like \"{like}\", which doesn't exist",
                like,
                _nodes.Keys
            );
            return null;
        }
        // This must come before the call below. In a circle, that call would meet the null stored
        // above, and the rig would be built as if it had no model.
        if (Likeness.IsCircle(name, ModelOf))
        {
            _faults.Add(node.File, node.Line, $"{name} is like itself, by way of \"{like}\"");
            return null;
        }
        // If the model itself failed, Find returns null and this rig is built without it. The
        // fault of the model still keeps the pack from being written.
        return _done[name] = new Rig(like == null ? null : Find(like), node, _faults);
    }
}

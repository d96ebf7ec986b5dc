/*
 * Compiles the XML of art/effects into one pack. Run gathers the elements of all files in one
 * list, indexes ramps and effects by name, compiles the effects, resolves the templates and
 * requests a picture for each drawing in each ramp it is shown with. Mistakes are collected in
 * build.Faults instead of stopping the step at once, so one run reports as many as possible, and
 * the pack is only written when there are none. The order in Run matters, since AddClippedEffects
 * changes both the effects and the templates that the later calls read.
 */
using System.Globalization;
using Engine;

namespace ContentBuild.Effects;

/// <summary>Reads all effects, ramps and templates of art/effects and writes effects.pack.</summary>
public sealed class EffectStep : IBuildStep
{
    /// <summary>
    /// The attributes of a ramp, in the order in which its colours are put into the pack.
    /// </summary>
    private static readonly string[] Tones = ["a", "b", "c", "d"];

    /// <summary>The drawings with which the game itself draws beams and lights.</summary>
    private static readonly string[] DrawnByGame = ["disc", "band"];

    public string Name => "effects";

    /// <summary>
    /// The rigs count as input because Templates checks each figure against the names that RigStep
    /// gives.
    /// </summary>
    public IEnumerable<string> Inputs(Build build) => ["art/effects", "art/rigs"];

    public IEnumerable<string> Outputs(Build build) => [build.BuiltPath("effects.pack")];

    public void Run(Build build)
    {
        var faults = build.Faults;
        // The ordinal order makes the result independent of how the file system lists the files,
        // and decides which of two equal names counts as the first. A file that can't be parsed
        // gives null and is dropped here; its fault keeps the pack from being written.
        var all = Directory
            .EnumerateFiles(build.SourcePath("art/effects"), "*.xml")
            .Order(StringComparer.Ordinal)
            .Select(path => EffectFile.Grammar.Read(path, faults))
            .OfType<Node>()
            .SelectMany(file => file.Kids)
            .ToList();
        var ramps = ByName(all, "ramp", faults);
        var effects = ByName(all, "effect", faults);
        // Has to run before the compiler and Templates: it adds effects that must be compiled and
        // points templates to them.
        AddClippedEffects(all, effects);
        var compiler = new EffectCompiler(effects, faults);
        var kinds = effects.ToDictionary(
            e => e.Key,
            e => compiler.Compile(e.Value, all.Find(n => n.Tag == "calls"))
        );
        var templates = Templates(build, all, kinds, ramps);
        var pictures = Pictures(build, kinds, effects, ramps, templates);
        // Looks at all faults of the build, so one that was reported before this step also keeps
        // the pack from being written.
        if (faults.Any)
            return;
        // The grammar leaves out a ramp without all four tones, so none of these lookups gives
        // null.
        var tones = ramps.ToDictionary(
            r => r.Key,
            r => Tones.Select(tone => Colour.Parse(r.Value[tone]!.Text)).ToArray()
        );
        new EffectPack(
            [.. kinds.Values],
            tones,
            pictures,
            templates.ToDictionary(t => t.Key, t => t.Value.Shown)
        ).Save(build.BuiltPath("effects.pack"));
    }

    /// <summary>
    /// Gives each template with a clip an effect of its own. For effect="fire" clip="burn", an
    /// effect "fire:burn" is added with like="fire" and clip="burn", and the template then names
    /// "fire:burn".
    /// </summary>
    private static void AddClippedEffects(List<Node> all, Dictionary<string, Node> effects)
    {
        foreach (var template in all.Where(n => n.Tag == "template"))
        {
            if (template["clip"] is not { } clip || template["effect"] is not { } effect)
                continue;
            // The template keeps the unknown name, which Templates then reports as it was written.
            if (!effects.ContainsKey(effect.Text))
                continue;
            // Carries the place of the clip attribute, so a fault about this name leads there.
            var name = new Word($"{effect.Text}:{clip.Text}", clip.File, clip.Line);
            var copy = new Node("effect", template.File, template.Line);
            (copy.Words["name"], copy.Words["like"], copy.Words["clip"]) = (name, effect, clip);
            // Templates with the same effect and clip share one added effect, so a name that
            // exists already is no fault here.
            effects.TryAdd(name.Text, copy);
            template.Words["effect"] = name;
        }
    }

    /// <summary>
    /// The tag must have a required name in the grammar, because Node.Name throws without one. The
    /// first element with a name is kept and later ones are reported.
    /// </summary>
    private static Dictionary<string, Node> ByName(List<Node> all, string tag, Faults faults)
    {
        var named = new Dictionary<string, Node>();
        foreach (var node in all.Where(n => n.Tag == tag))
            if (!named.TryAdd(node.Name, node))
                faults.Add(
                    node.File,
                    node.Line,
                    $"there is a {tag} \"{node.Name}\" already, in {named[node.Name].File}({named[node.Name].Line})"
                );
        return named;
    }

    /// <summary>
    /// One element can define several templates, as "names" is split and each name gets an entry
    /// with the same values. The node is kept beside the result so that Pictures can report faults
    /// at its place.
    /// </summary>
    private static Dictionary<string, (Node Node, EffectTemplate Shown)> Templates(
        Build build,
        List<Node> all,
        Dictionary<string, EffectKind> kinds,
        Dictionary<string, Node> ramps
    )
    {
        var templates = new Dictionary<string, (Node, EffectTemplate)>();
        var figures = Rigs.RigStep.Names(build);
        foreach (var node in all.Where(n => n.Tag == "template"))
        {
            string Text(string word) => node[word]?.Text ?? "";
            // Only a name that was given is checked; a missing attribute is allowed and becomes
            // "".
            void Check(string word, IEnumerable<string> valid)
            {
                if (node[word] is { } name && !valid.Contains(name.Text))
                    build.Faults.AddWithHint(name.File, name.Line, $"no {word} \"{name}\"", name.Text, valid);
            }
            Check("effect", kinds.Keys);
            Check("ramp", ramps.Keys);
            Check("figure", figures);
            string art = node["art"] is { } drawing
                ? build.Drawings.RequestPicture(drawing.Text, colours: null, drawing.File, drawing.Line)
                : "";
            // The invariant culture reads the dot as the decimal sign whatever the machine's
            // settings. Without the attribute, the scale is 1.
            float scale = node["scale"] is { } size ? float.Parse(size.Text, CultureInfo.InvariantCulture) : 1;
            foreach (string name in Rigs.Rig.Split(node["names"]))
                if (
                    !templates.TryAdd(
                        name,
                        (
                            node,
                            new(
                                Text("effect"),
                                Text("ramp"),
                                scale,
                                Text("figure"),
                                art,
                                Text("collider"),
                                Text("hurts")
                            )
                        )
                    )
                )
                    build.Faults.Add(node.File, node.Line, $"the template \"{name}\" is named twice");
        }
        return templates;
    }

    /// <summary>
    /// Walks through the effects as they can be shown and returns one picture per pair of drawing
    /// and ramp, under the key that EffectPack.Key makes.
    /// </summary>
    private static Dictionary<string, string> Pictures(
        Build build,
        Dictionary<string, EffectKind> kinds,
        Dictionary<string, Node> nodes,
        Dictionary<string, Node> ramps,
        Dictionary<string, (Node Node, EffectTemplate Shown)> templates
    )
    {
        var pictures = new Dictionary<string, string>();
        // The pairs of effect and ramp already walked. This also ends the recursion when two
        // effects play each other.
        var done = new HashSet<(string, string)>();
        foreach (string plain in DrawnByGame)
            Need(plain, ramp: "", nodes.Values.First());
        foreach (var kind in kinds.Values)
        {
            Play(kind.Name, kind.Ramp, nodes[kind.Name]);
            foreach (string ramp in Rigs.Rig.Split(nodes[kind.Name]["ramps"]))
                Play(kind.Name, ramp, nodes[kind.Name]);
        }
        // A template without a ramp needs nothing more, since the loop above has covered each
        // effect with its own ramp.
        foreach (var (node, shown) in templates.Values)
            if (shown.Effect.Length > 0 && shown.Ramp.Length > 0)
                Play(shown.Effect, shown.Ramp, node);
        return pictures;

        void Play(string effect, string ramp, Node where)
        {
            // An unknown effect can only come from a template here and was reported by Templates,
            // so it is passed over silently.
            if (!done.Add((effect, ramp)) || !kinds.TryGetValue(effect, out var kind))
                return;
            foreach (var layer in kind.Layers)
            {
                // A layer's own ramp wins over the one the effect is played with: played with
                // "fire", a layer with ramp "ice" stays "ice" and one without becomes "fire".
                string own = layer.Ramp.Length > 0 ? layer.Ramp : ramp;
                foreach (string art in layer.Arts)
                    Need(art, own, where);
                if (layer.Shape != EffectShape.Play)
                    continue;
                // The played effect gets the layer's ramp or else its own default, not the ramp of
                // the effect that plays it.
                if (!kinds.ContainsKey(layer.Name))
                    build.Faults.AddWithHint(
                        where.File,
                        where.Line,
                        $"{effect} plays \"{layer.Name}\", which doesn't exist",
                        layer.Name,
                        kinds.Keys
                    );
                else
                    Play(layer.Name, layer.Ramp.Length > 0 ? layer.Ramp : kinds[layer.Name].Ramp, where);
            }
        }

        void Need(string art, string ramp, Node where)
        {
            string key = EffectPack.Key(art, ramp);
            // Also keeps an unknown ramp from being reported again for the same drawing.
            if (pictures.ContainsKey(key))
                return;
            Dictionary<string, string>? colours = null;
            // With an unknown ramp the colours stay null and the picture is still requested, so
            // faults in the drawing can show up in the same run.
            if (ramp.Length > 0 && !ramps.ContainsKey(ramp))
                build.Faults.AddWithHint(where.File, where.Line, $"no ramp \"{ramp}\"", ramp, ramps.Keys);
            else if (ramp.Length > 0)
                colours = Tones.ToDictionary(tone => tone, tone => ramps[ramp][tone]!.Text);
            pictures[key] = build.Drawings.RequestPicture($"effects#{art}", colours, where.File, where.Line);
        }
    }
}

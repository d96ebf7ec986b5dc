using System.Numerics;
using System.Xml.Linq;
using Engine;

namespace ContentBuild.Maps;

/// <summary>Lays a map's floors, roads, pits and the lines painted on them.</summary>
internal sealed class MapFloors(Build build, MapSite site, Props props, Things things)
{
    private static readonly HashSet<string> Options = ["hard", "w", "marks", "deep", "skin"];

    public void Lay(XElement map)
    {
        string under = (string?)map.Attribute("base") ?? "void";
        site.Ground.Everywhere(MaterialOf(under));
        if (under != "void")
            site.Floor.Fill(new Footprint(0, 0, site.Size.X, site.Size.Y), true);
        foreach (var element in map.Elements())
            site.Try(element, () => Lay(element, element.Name.LocalName));
        foreach (var pit in map.Elements("pit"))
            site.Try(pit, () => Pit(pit));
        foreach (var line in map.Elements("line"))
            site.Try(
                line,
                () =>
                {
                    foreach (var drawing in line.Attributes())
                        Strip(line, drawing.Name.LocalName, Shapes.Places(drawing.Value), 0.98f);
                }
            );
    }

    private void Lay(XElement element, string word)
    {
        switch (word)
        {
            case "ground":
                bool hard = (string?)element.Attribute("hard") == "yes";
                foreach (var (material, text) in MaterialsOf(element))
                    Region(material, Shapes.Area(text, hard), isLaidOn: true);
                break;
            case "road":
                foreach (var (material, text) in MaterialsOf(element))
                    Road(element, material, Shapes.Smooth(Shapes.Places(text), closed: false));
                break;
            case "room":
                Region(
                    MaterialOf((string?)element.Attribute("floor") ?? "concrete"),
                    BoxOf(element).Corners,
                    isLaidOn: false
                );
                break;
            case "edge":
                site.Ground.Outside(MaterialOf("void"), BoxOf(element));
                site.Floor.ClearOutside(BoxOf(element));
                break;
        }
    }

    private static Footprint BoxOf(XElement element) => Shapes.Box((string?)element.Attribute("box") ?? "");

    private Material MaterialOf(string name) =>
        site.Theme.Materials.GetValueOrDefault(name)
        ?? throw new FormatException(
            $"no floor \"{name}\""
                + (Faults.Nearest(name, site.Theme.Materials.Keys) is { } near ? $"; did you mean \"{near}\"?" : "")
        );

    private IEnumerable<(Material Material, string Text)> MaterialsOf(XElement element) =>
        element
            .Attributes()
            .Where(a => !Options.Contains(a.Name.LocalName))
            .Select(a => (MaterialOf(a.Name.LocalName), a.Value));

    private void Region(Material material, Vector2[] outline, bool isLaidOn)
    {
        site.Ground.Region(material, outline, isLaidOn);
        if (isLaidOn && material.Rim != null)
            Rim(material, outline, material.Rim, material.RimSteps);
        site.Floor.Fill(outline, material.Name != "void");
    }

    private void Road(XElement road, Material material, Vector2[] middle)
    {
        var outline = Shapes.Band(middle, (float?)road.Attribute("w") ?? 1.8f);
        site.Ground.Road(material, Shapes.Crumbled(outline, MapSite.Dice($"{material.Name} {outline[0]}")));
        site.Floor.Fill(outline, true);
        if ((string?)road.Attribute("marks") is { } marks)
            Strip(road, marks, middle, 1.1f);
    }

    /// <summary>Tufts that grow over the edge of a floor.</summary>
    private void Rim(Material material, Vector2[] outline, string drawing, float[] steps)
    {
        var dice = MapSite.Dice($"{material.Name} {outline.Length} {outline[0]}");
        bool clockwise = Shapes.IsClockwise(outline);
        var (least, most) = (steps[0] / Units.PixelsInWorld, steps[1] / Units.PixelsInWorld);
        string picture = build.Drawings.NameOf($"ground#{drawing}", material.Colours);
        float skip = 0;
        foreach (var (at, along) in Shapes.Walk([.. outline, outline[0]], least, least / 2))
        {
            if ((skip -= least) > 0)
                continue;
            skip = least + (most - least) * dice.NextSingle() - least / 2;
            float turn = Shapes.Clockwise(along) + (clockwise ? 180 : 0);
            if (at.X > -0.1f && at.Y > -0.1f && at.X < site.Size.X + 0.1f && at.Y < site.Size.Y + 0.1f)
                site.Ground.Decal(picture, at, turn, underMarks: true);
        }
    }

    /// <summary>A drawing repeated along a line.</summary>
    private void Strip(XElement element, string id, Vector2[] line, float step)
    {
        if (props.Find(id, null, site.File, SceneTree.LineOf(element)) is not { } prop)
            return;
        foreach (var (at, along) in Shapes.Walk(line, step, step / 2))
            site.Ground.Decal(prop.Picture, at, Shapes.Clockwise(along), underMarks: true);
    }

    private void Pit(XElement pit)
    {
        float deep = (float?)pit.Attribute("deep") ?? 0.7f;
        foreach (var (material, text) in MaterialsOf(pit))
        {
            var outline = Shapes.Area(text);
            site.Ground.Pit(material, outline, deep, (string?)pit.Attribute("skin") ?? "brick", site.Theme.Wall);
            site.Pits.Fill(outline, true);
            if (material.Name == "molten")
                Glow(outline, deep);
        }
    }

    /// <summary>Small lights all over a pit of molten metal.</summary>
    private void Glow(Vector2[] outline, float deep)
    {
        var (low, high) = (outline.Aggregate(Vector2.Min), outline.Aggregate(Vector2.Max));
        for (float x = low.X + 0.6f; x < high.X; x += 1.3f)
        for (float y = low.Y + 0.5f; y < high.Y - deep / 2; y += 1.1f)
            if (site.Pits[new Vector2(x, y)] && site.Pits[new Vector2(x, y + deep)])
                site.Tree.Add(things.Scenery, things.Light("melt", new(x, y), 1.9f, 0.2f));
    }
}

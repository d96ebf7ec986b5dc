using System.Globalization;
using System.Numerics;
using System.Xml.Linq;
using static ContentBuild.Maps.BuiltMap;

namespace ContentBuild.Maps;

/// <summary>Finds lights on a map that have no lamp or fire near them.</summary>
internal sealed class LampCheck(BuiltMap map)
{
    /// <summary>In world units.</summary>
    private const float Beside = 1.6f;

    /// <summary>A placed light may reach this many times as far as the lamp beside it.</summary>
    private const float FurtherThanLamp = 2;

    public IEnumerable<Flaw> Flaws()
    {
        var lights = map.Components("Lamp")
            .Select(lamp => (Object: lamp.Parent!, At: PlaceOf(lamp.Parent!), Radius: RadiusOf(lamp)))
            .ToLookup(light => NameOf(light.Object) == Things.PlacedLight);
        return lights[true]
            .Where(light =>
                !lights[false]
                    .Any(lamp =>
                        Vector2.Distance(lamp.At, light.At) <= Beside
                        && light.Radius <= lamp.Radius * FurtherThanLamp
                    )
            )
            .Select(light => new Flaw(
                light.Object,
                $"nothing shines near the light at {Shapes.Text(light.At)}: put a lamp there, or move it to one"
            ));
    }

    /// <summary>0 when the text is no number.</summary>
    private static float RadiusOf(XElement lamp) =>
        float.TryParse((string?)lamp.Attribute("Radius"), CultureInfo.InvariantCulture, out float radius)
            ? radius
            : 0;
}

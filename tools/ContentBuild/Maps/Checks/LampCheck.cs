using System.Globalization;
using System.Numerics;
using System.Xml.Linq;
using static ContentBuild.Maps.BuiltMap;

namespace ContentBuild.Maps;

/// <summary>Finds a map's lights near which nothing shines: on the ground they look like stains.</summary>
internal sealed class LampCheck(BuiltMap map)
{
    /// <summary>A light may fall so far beside its lamp, in world units.</summary>
    private const float Beside = 1.6f;

    /// <summary>A candle doesn't light up a hall: a light reaches at most so many times as far as its lamp alone.</summary>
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

    /// <summary>Whoever loads the scene tells of a radius that is no number.</summary>
    private static float RadiusOf(XElement lamp) =>
        float.TryParse((string?)lamp.Attribute("Radius"), CultureInfo.InvariantCulture, out float radius)
            ? radius
            : 0;
}

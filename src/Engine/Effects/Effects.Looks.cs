/*
 * Makes looks, each an effect kind in one colour ramp, on first request, keeps them in _looks, and
 * finds their pictures and colours in the pack.
 */
namespace Engine;

public sealed partial class Effects
{
    private readonly Dictionary<(string, string), EffectLook> _looks = [];

    internal EffectLook? LookOf(string name, string? ramp)
    {
        if (Find(name) is not { } kind)
            return null;
        // Filled in before the lookup, so that null and the kind's own ramp share one look.
        ramp ??= kind.Ramp;
        if (_looks.TryGetValue((name, ramp), out var look))
            return look;
        Painter.DiscPicture ??= Picture("disc", ramp: "");
        Painter.BandPicture ??= Picture("band", ramp: "");
        return _looks[(name, ramp)] = new EffectLook(kind, ramp, this);
    }

    internal Picture Picture(string art, string ramp)
    {
        if (
            Pack.Pictures.TryGetValue(EffectPack.Key(art, ramp), out string? name)
            || Pack.Pictures.TryGetValue(EffectPack.Key(art, ramp: ""), out name)
        )
            return _world.Pictures[name];
        _misses.Report("effect drawing in this ramp", EffectPack.Key(art, ramp));
        // The last resort is this art in whichever ramp comes first; First throws when the pack
        // has none.
        return _world.Pictures[Pack.Pictures.First(p => p.Key.StartsWith(art + " ")).Value];
    }

    /// <summary>Returns the four colours of a ramp. <see cref="ColourKey.Tone"/> is an index into them.</summary>
    internal Colour[] Tones(string ramp) =>
        Pack.Ramps.GetValueOrDefault(ramp) ?? [Colour.White, Colour.White, Colour.White, Colour.White];
}

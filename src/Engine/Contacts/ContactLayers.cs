/*
 * Gives each layer name the index of one bit in a ulong, so that a single AND tells whether two
 * layers may touch. Meet declares names and fills the masks in _meets; Mask and Of only look names
 * up, so a layer has to be declared first. An unknown name is logged and treated as the standard
 * layer, index 0.
 */
namespace Engine;

/// <summary>The names of up to 64 layers, and the pairs of layers that may touch.</summary>
public sealed class ContactLayers
{
    public const string Standard = "Default";

    internal const int Most = sizeof(ulong) * 8;

    private readonly List<string> _names = [Standard];
    private readonly ulong[] _meets = new ulong[Most];

    public ContactLayers() => Meet(Standard, Standard);

    public ContactLayers Meet(string layer, params ReadOnlySpan<string> others)
    {
        int a = IndexOf(layer, declare: true);
        foreach (string other in others)
        {
            int b = IndexOf(other, declare: true);
            // Set both ways, so it doesn't matter which layer is named first: for indices 0 and 2,
            // _meets[0] gains 4 and _meets[2] gains 1.
            _meets[a] |= 1ul << b;
            _meets[b] |= 1ul << a;
        }
        return this;
    }

    public IReadOnlyList<string> Names => _names;

    public ulong Mask(params ReadOnlySpan<string> names)
    {
        ulong mask = 0;
        foreach (string name in names)
            mask |= Of(name).Bit;
        return mask;
    }

    internal (ulong Bit, ulong Meets) Of(string layer)
    {
        int at = IndexOf(layer, declare: false);
        return (1ul << at, _meets[at]);
    }

    private int IndexOf(string layer, bool declare)
    {
        int at = _names.IndexOf(layer);
        if (at >= 0)
            return at;
        if (!declare)
        {
            Log.Error($"no contact layer \"{layer}\"");
            return 0;
        }
        if (_names.Count == Most)
            throw new InvalidOperationException($"more than {Most} contact layers");
        _names.Add(layer);
        return _names.Count - 1;
    }
}

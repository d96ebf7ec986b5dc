/*
 * Awake builds an index by name once, and GetPool reads only that index.
 */
namespace EmberWilds;

/// <summary>Lists of pictures that a scene keeps for its scripts.</summary>
public class AtlasesPool : Component
{
    public class AtlasesPoolItem
    {
        public string name = "";
        public List<string> sprites = [];
    }

    public List<AtlasesPoolItem> atlasesPools = [];
    private Dictionary<string, AtlasesPoolItem> _byName = [];

    /// <summary>
    /// Two lists with the same name throw here, and lists added later aren't found.
    /// </summary>
    protected override void Awake() => _byName = atlasesPools.ToDictionary(pool => pool.name);

    public AtlasesPoolItem? GetPool(string poolName) => _byName.GetValueOrDefault(poolName);
}

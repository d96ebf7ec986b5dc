namespace EmberWilds;

/// <summary>Lists of pictures that a scene names for its scripts.</summary>
public class AtlasesPool : Component
{
    public class AtlasesPoolItem
    {
        public string name = "";
        public List<string> sprites = [];
    }

    public List<AtlasesPoolItem> atlasesPools = [];
    private Dictionary<string, AtlasesPoolItem> dict = [];

    protected override void Awake() => dict = atlasesPools.ToDictionary(pool => pool.name);

    public AtlasesPoolItem? GetPool(string poolName) => dict.GetValueOrDefault(poolName);
}

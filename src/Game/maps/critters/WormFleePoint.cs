/*
 * Puts `count` worms of one kind around this object when it starts, unless no player is registered
 * by then.
 */
namespace EmberWilds;

/// <summary>A few critters that sit here until the player comes among them.</summary>
public class WormFleePoint : Component
{
    private const float Spread = 0.5f;

    public Worm_All_Pb wormPb;
    public int count;

    /// <summary>
    /// Every read rolls anew, so x and y get separate offsets of up to 0.5 either way.
    /// </summary>
    private static float Aside => Util.rndFloat(-Spread, Spread);

    public void spawnWorm()
    {
        for (int i = 0; i < count; i++)
            World.Templates.Make(TemplateOf(wormPb), Object)!.Position = Position + new Vector2(Aside, Aside);
    }

    protected override void Start()
    {
        if (Registry.Player != null)
            spawnWorm();
    }

    [TemplateName]
    private static string TemplateOf(Worm_All_Pb kind) => $"LoadPrefab/Worm/{kind}_for_flee";
}

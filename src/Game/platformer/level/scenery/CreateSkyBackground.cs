/*
 * Stacks sky tiles from top to bottom under tileParent: each band repeats as often as counts says,
 * followed by a transition with clouds strewn over it. CreateSprites first removes the drawn
 * children of an earlier run, so it can be called again.
 */
namespace EmberWilds.KorruEngine;

/// <summary>Builds a column of sky from pictures. No level uses it.</summary>
public sealed class CreateSkyBackground : Component
{
    private const float TileHeight = 3;
    private const int CloudOrder = -995,
        SkyOrder = -1000;

    /// <summary>
    /// One number for each band; with fewer numbers than bands, CreateSprites would fail on the
    /// index.
    /// </summary>
    public int[] counts = [1, 1, 1, 1];

    public List<SceneObject> bands = [];

    public List<SceneObject> transitions = [];

    public List<SceneObject> clouds = [];

    /// <summary>In tiles.</summary>
    public float spriteWidth = 10;
    public int cloudCount = 8;

    public SceneObject? tileParent;

    public void CreateSprites()
    {
        if (bands.Count == 0 || tileParent == null)
            return;
        foreach (var old in tileParent.Children.Where(static o => o.FindBelow<Drawable>() != null).ToArray())
            old.DestroyNow();
        // The height of the top tile. Four bands of 1 and three transitions give (4 + 3 - 1) * 3 =
        // 18, so the seventh tile lies at 0.
        float y = (counts.Sum() + transitions.Count - 1) * TileHeight;
        for (int band = 0; band < bands.Count; band++)
        {
            for (int i = 0; i < counts[band]; i++, y -= TileHeight)
                Put(bands[band], new(0, y), SkyOrder).LocalScale = new(spriteWidth, 1);
            if (band >= transitions.Count)
                continue;
            Put(transitions[band], new(0, y), SkyOrder).LocalScale = new(spriteWidth, 1);
            Strew(y);
            y -= TileHeight;
        }
    }

    private void Strew(float y)
    {
        // Each side is split into equal slots with one cloud at random in each: 10 * 3 / (2 * 8) =
        // 1.875 wide, so eight reach 15.
        float width = spriteWidth * TileHeight / (2 * cloudCount);
        for (int side = 1; side >= -1 && clouds.Count > 0; side -= 2)
        for (int i = 0; i < cloudCount; i++)
            Put(
                clouds[i % clouds.Count],
                new(side * World.Chance.Range(width * i, width * (i + 1)), y),
                CloudOrder
            );
    }

    private SceneObject Put(SceneObject template, Vector2 place, int order)
    {
        var made = template.Clone(tileParent);
        made.Name = template.Name;
        made.LocalPosition = place;
        foreach (var drawn in made.AllBelow<Drawable>())
            drawn.Order = order;
        return made;
    }
}

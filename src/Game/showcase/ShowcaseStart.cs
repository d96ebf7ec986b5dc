/*
 * Begin supplies what a trial walk needs: a fight, a hero with a fox at the relivePoint object or
 * else near the origin, then music and controls.
 */
namespace EmberWilds.Showcase;

/// <summary>Puts the sample hero into a scene, so that any map can be walked before the real game is there.</summary>
public static class ShowcaseStart
{
    public static void Begin(World world)
    {
        // A fight or hero already in a loaded scene is kept, whereas the controls scene is made on
        // each call.
        if (All<ShowcaseFight>(world) == null)
            world.Scenes.Make("fight").Add<ShowcaseFight>();
        if (All<ShowcaseHero>(world) == null)
        {
            var land = world
                .Scenes.Loaded.SelectMany(s => s.Roots)
                .SelectMany(r => r.Subtree())
                .FirstOrDefault(o => o.Name == "relivePoint");
            world.Templates.Make("showcase/hero")!.Position = land?.Position ?? default;
            world.Templates.Make("showcase/fox")!.Position = (land?.Position ?? default) + new Vector2(-0.6f, -0.2f);
        }
        world.Sounds.PlayMusic("game_bg_1", 0.65f);
        world.Scenes.Make("controls").Add<ShowcaseControls>();
    }

    /// <summary>
    /// Gives the first match found under the roots of the loaded scenes, not a collection, and null
    /// when there is none.
    /// </summary>
    internal static T? All<T>(World world)
        where T : class =>
        world
            .Scenes.Loaded.SelectMany(s => s.Roots)
            .Select(r => r.FindBelow<T>())
            .FirstOrDefault(found => found != null);
}

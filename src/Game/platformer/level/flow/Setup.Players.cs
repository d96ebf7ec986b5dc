/*
 * Provides the players in the first level and readies them in each one. FindPlayers prefers a
 * player who already stands in the level and otherwise clones templates, which MakePlayer tags and
 * layers. changePlayerPostion then hands the main player to the scene manager and the camera,
 * resets his state and starts the placing.
 */
using static EmberWilds.KorruEngine.TagLayerHelper;

namespace EmberWilds.KorruEngine;

// Finds or makes the player, and puts him where the level begins
public partial class Setup
{
    private const string PlayerSorting = GameWorld.BehindFiguresLayer;
    private const int SturdyHealth = 1000;

    private void FindPlayers()
    {
        Manager.players = [];
        Manager.player = Object.Parent?.Child("Player")?.Find<KorruActor>();
        if (Manager.player != null)
            Manager.players.Add(Manager.player);
        else
            foreach (var template in Manager.settings.playerTemplates.Take(Manager.settings.numberOfPlayers))
                Manager.players.Add(MakePlayer(template));
        // Stays null if there are no templates either; changePlayerPostion then stops early.
        Manager.player ??= Manager.players.FirstOrDefault();
    }

    internal static KorruActor MakePlayer(SceneObject template)
    {
        var made = template.Clone();
        made.Name = template.Name;
        AddSceneObject(made, isPlayer: true);
        foreach (var part in made.Subtree())
            Mark(part);
        return made.Get<KorruActor>();
    }

    /// <summary>
    /// SceneLoader reacts to the Player tag, so parts with a controller or an attack lose it and
    /// can't set off an exit. An attack tagged Reflector without a controller keeps its tag, and
    /// all other parts become Player.
    /// </summary>
    private static void Mark(SceneObject part)
    {
        bool strikes = part.Find<Attack>() != null;
        if (part.Find<KorruController>() != null || (strikes && part.Tag != Tag_Name.Reflector))
            part.Tag = Tag_Name.Untagged;
        else if (!strikes)
            part.Tag = Tag_Name.Player;
        foreach (var drawn in part.Components.OfType<Drawable>())
            drawn.Layer = PlayerSorting;
    }

    public void changePlayerPostion()
    {
        foreach (var boundary in Object.Parent?.Child("Gizmos")?.AllBelow<SceneBoundary>() ?? [])
            boundary.Init();
        Scenes.player = Manager.player;
        if (Manager.player is not { } player)
            return;
        var camera = KorruCameraBase.Main;
        if (camera is { usePlayerAsTarget: true })
            camera.SetFocusObject(player.Object);
        player.slots.controller?.SetStateToDefault(
            canInterruptSelf: false,
            disallowFallingState: false,
            allowTransitionFromDeath: false
        );
        player.ForceDamagedStateEnd();
        if (Registry.HasTestHealthInAdventure && player.hp is { } health)
        {
            health.current = health.max = SturdyHealth;
            health.bar?.SetMaxValue(SturdyHealth);
            health.bar?.SetValue(SturdyHealth, willAnimateTransition: false);
        }
        // Has to come before the placing, because PutToSpawnPoint makes the players active again.
        Manager.MakePlayersInactive();
        // While isSceneLoading is true the started routine ends early, and Load places the players
        // again later.
        Scenes.MovePlayerToSpawnPoint();
        camera?.CenterOnPlayer();
        Manager.Play();
    }
}

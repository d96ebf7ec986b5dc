/*
 * Puts the players in place once a level is there. MovePlayerToSpawnPoint starts the routine
 * Place, which picks the spawn point or an entrance, moves the players, and then gives them back
 * the colliders and the time that Load took from them. While the old level is still being replaced
 * the routine ends early, and Load starts it again later. Otherwise it waits for the fade and
 * raises OnPlayerPositioned, on which LevelRules relies.
 */
namespace EmberWilds.KorruEngine;

// Where the players stand when a level of the adventure begins
public sealed partial class KorruSceneManager
{
    public void MovePlayerToSpawnPoint()
    {
        isLoadingNewScene = true;
        World.Routines.Run(this, Place());
    }

    private IEnumerator<float> Place()
    {
        // The first loader whose identifier equals loadPoint wins; if none matches, the players
        // stay where they are.
        if (playerSpawnType == PlayerSpawnType.SpawnPoint)
            PutToSpawnPoint();
        else if (sceneLoaders.Find(loader => loader.identifier == loadPoint) is { } entrance)
            PutTo(entrance);
        yield return Routines.NextFrame;
        yield return Moment;
        foreach (var actor in Players)
        {
            SwitchColliders(actor, on: true);
            if (actor.timeStop.isTimeStopped)
                actor.StartTime();
            // From here on an exit reacts to this actor again, since SceneLoader ignores actors
            // with this flag.
            actor.isBeingLoadedIntoNewScene = false;
        }
        if (PhysicsManager.Instance.isSceneLoading)
            yield break; // the player is placed once more when the old level is gone
        while (ScreenFade.Instance.fadeType == ScreenFade.FadeType.Out)
            yield return Routines.NextFrame; // otherwise a player who holds a direction button would run into the first hole before he sees it
        if (KorruCameraBase.Main is { usePlayerAsTarget: true } camera)
            camera.CenterOnPlayer();
        isLoadingNewScene = false;
        OnPlayerPositioned?.Invoke();
    }

    private void PutToSpawnPoint()
    {
        var flag = InLevel<Checkpoint>()
            .LastOrDefault(flag => flag.id == LivesManager.Instance.lastCheckpointID);
        // Falls back in steps: the checkpoint, then the first root with a child
        // "PlayerSpawnPoint", then the origin (0, 0).
        var place =
            flag?.Position
            ?? CurrentLevel
                ?.Roots.Select(static root => root.Child("PlayerSpawnPoint"))
                .FirstOrDefault(static point => point != null)
                ?.Position
            ?? default;
        GameManager.Instance.MakePlayersActive();
        if (flag != null)
            GameManager.Instance.OnPlayerSpawn(); // shows the ready message, and lets the players move only some seconds later
        foreach (var actor in Players)
        {
            actor.slots.controller?.SetDirection(
                flag is { playerSpawnDirection: Direction.Horizontal.Left }
                    ? Direction.Horizontal.Left
                    : Direction.Horizontal.Right
            );
            Put(actor, place);
        }
    }

    private static void Put(KorruActor actor, Vector2 place)
    {
        actor.SetPosition(place);
        actor.loadedIntoScenePoint = place;
    }

    /// <summary>Puts the players beside an entrance, as far from its middle as they were at the exit of the last level.</summary>
    private void PutTo(SceneLoader entrance)
    {
        // Without a collider on both the main player and the entrance nobody is moved.
        if (player?.slots.collider is not { } own || entrance.Object.Find<Collider>() is not { } door)
            return;
        bool isCarried = entrance.isAttachedToSceneObject;
        float away = isCarried ? 0 : 1;
        // Takes off what the player has moved since the exit was recorded: with an offset of 2 and
        // a player now 0.5 lower, 1.5 remains. Both axes are filled, but each edge below reads
        // just one.
        var along = isCarried
            ? default
            : new Vector2(playerOffsetFromSceneLoader) - (playerPositionOnSceneExit - player.Position);
        var box = Box.Of(door);
        Vector2 half = playerColliderSizes.FirstOrDefault() / 2,
            at = entrance.Position;
        // The gap is 1, or 0 at a carried entrance. For a left edge with box.Right = 2, half.X =
        // 0.5 and no collider offset, x becomes 1 + 2 + 0.5 = 3.5.
        var place = entrance.edge switch
        {
            SceneBoundary.Edge.Left => new(away + box.Right + half.X - own.Offset.X, at.Y + along.Y),
            SceneBoundary.Edge.Right => new(box.Left - away - half.X + own.Offset.X, at.Y + along.Y),
            SceneBoundary.Edge.Bottom => new(at.X + along.X, away + box.Top + half.Y - own.Offset.Y),
            SceneBoundary.Edge.Top => new(at.X + along.X, box.Bottom - away - half.Y + own.Offset.Y),
            _ => player.Position,
        };
        foreach (var actor in Players)
        {
            Put(actor, place);
            if (entrance.edge is SceneBoundary.Edge.Left or SceneBoundary.Edge.Right)
                ClampActorToSceneLoader(actor, door);
        }
    }

    /// <summary>
    /// Keeps the actor's height within the door. A door from 0 to 4 and a collider 2 high without
    /// offset allow 1 to 3, so y = 5 becomes 3.
    /// </summary>
    public static void ClampActorToSceneLoader(KorruActor actor, Collider sceneLoaderCollider)
    {
        if (actor.slots.collider is not { } own)
            return;
        var door = Box.Of(sceneLoaderCollider);
        float low = door.Bottom + own.Size.Y / 2 + own.Offset.Y,
            high = door.Top - own.Size.Y / 2 - own.Offset.Y;
        float y = actor.Position.Y;
        actor.SetPosition(actor.Position with { Y = y < low ? low : MathF.Min(y, high) });
    }
}

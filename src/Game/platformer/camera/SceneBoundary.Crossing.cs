/*
 * Decides what becomes of whoever touches the band beyond a level's edge. Touching alone isn't
 * enough: Beyond measures how far the position lies past the line, and whoever isn't far enough
 * out is reported again until he is gone or has left the band. The player can fall into a pit
 * here, while other things are cleared.
 */
using static EmberWilds.KorruEngine.TagLayerHelper;

namespace EmberWilds.KorruEngine;

// What happens to actors and things that cross the edge
public partial class SceneBoundary
{
    private const float GoneBeyond = 0.5f * GlobalValues.tileSize,
        CloseBeyond = 0.15f * GlobalValues.tileSize;

    protected override void OnTriggerEnter(Collider mine, Collider other)
    {
        if (other.Object.Tag == Tag_Name.Player && other.Object.Find<KorruActor>() is { } actor)
        {
            SetSceneBoundary();
            CheckBottomlessPit(actor);
            if (actor.Position.X > Position.X)
                actor.SetPosition(actor.Position);
        }
        else if (other.Object.Tag is not (Tag_Name.Terrain or Tag_Name.Untagged))
            ProcessCollision(mine, other);
    }

    /// <summary>
    /// Only a level edge can be a pit, not an upright one. With the bottom edge at 0, a player 0.4
    /// tiles below it is asked about again, and at 0.6 tiles he has fallen in.
    /// </summary>
    public void CheckBottomlessPit(KorruActor actor)
    {
        if (
            !isBottomlessPit
            || IsUpright
            || GameManager.Instance.player == null
            || actor.isBeingLoadedIntoNewScene
            || actor.isDead
        )
            return;
        if (Beyond(actor.Position) > GoneBeyond)
            GameManager.Instance.OnPlayerEnteredBottomlessPit(actor);
        else
            ReEnableCollider();
    }

    /// <summary>Lets the edge report once more everybody who still stands in it.</summary>
    public void ReEnableCollider()
    {
        if (boxCollider == null)
            return;
        boxCollider.Enabled = false;
        boxCollider.Enabled = true;
    }

    private void ProcessCollision(Collider mine, Collider other)
    {
        if (
            edge == Edge.None
            || other.Object.Find<KorruObject>() is not { } thing
            || thing is KorruActor { isDead: true }
        )
            return;
        if (!thing.VanishesBeyondEdges && !(isBottomlessPit && thing.willDieInBottomlessPits))
            return;
        float beyond = Beyond(thing.Position);
        if (beyond > GoneBeyond)
        {
            // A cleared thing needs no further report, so this leaves before TellAgain.
            thing.Clear();
            return;
        }
        if (beyond > CloseBeyond)
            thing.OnSceneBoundaryCollisionInsideBuffer();
        World.Contacts.TellAgain(mine, other); // asks again at the next time step, since the thing isn't far enough outside yet
    }

    /// <summary>
    /// Positive outside the level and negative inside, at whichever edge: for a left edge at X = 2,
    /// a thing at X = 1 gives (1 - 2) * -1 = 1.
    /// </summary>
    private float Beyond(Vector2 place) =>
        ((IsUpright ? place.X : place.Y) - (IsUpright ? Position.X : Position.Y)) * Outwards;
}

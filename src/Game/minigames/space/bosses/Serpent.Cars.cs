/*
 * Builds the train behind the head. CoupleCars clones the cars and hangs the tail on last; each
 * link gets the object ahead of it and a distance to keep. AddPart, also used for the head's
 * picture, sends a part's hits to onColliderHit.
 */
namespace EmberWilds.SpaceShooter;

public sealed partial class Serpent
{
    public sealed class BodySettings
    {
        public SceneObject? template;
        public int count;

        /// <summary>In units.</summary>
        public float space = 0.4f;
    }

    public BodySettings bodySettings = new();
    public SceneObject? tail;

    /// <summary>In units.</summary>
    public float tailSpace = 0.36f;

    private void CoupleCars()
    {
        // Holding the cars outside the head keeps them from turning with it, and lets End remove
        // them with one Destroy.
        _cars = new SceneObject(World, "cars", Field.FoesAndPickups);
        var ahead = Object;
        // Without a template no car is made, and the tail follows the head directly.
        for (int i = 0; i < bodySettings.count && bodySettings.template is { } car; i++)
            ahead = Couple(car.Clone(_cars), ahead, bodySettings.space);
        if (tail != null)
        {
            tail.SetParent(_cars);
            Couple(tail, ahead, tailSpace);
        }
    }

    private SceneObject Couple(SceneObject car, SceneObject ahead, float space)
    {
        car.Position = Position;
        car.Active = true;
        var part = AddPart(car);
        (part.head, part.distanceToHead) = (ahead, space);
        return car;
    }

    private SerpentBody AddPart(SceneObject part)
    {
        var body = part.Add(new SerpentBody());
        body.SetColliderEvent(onColliderHit);
        _bodyParts.Add(body);
        return body;
    }
}

/*
 * Start collects the effects below the object, and Watch then compares the player's distance with
 * SeenWithin about once a second and switches them together.
 */
namespace EmberWilds;

/// <summary>Switches off the effects that hang on its object while the player is far away.</summary>
public class M_Far_Away_Close : Component
{
    private const float SeenWithin = 9;

    public SceneObject[] psObjArr = [];

    protected override void Start()
    {
        psObjArr =
        [
            .. Object.AllBelow<Effect>().Select(effect => effect.Object).Where(found => found != Object),
        ];
        if (psObjArr.Length > 0 && Registry.Player != null)
            World.Routines.Run(this, Watch(Util.rndFloat(0.8f, 1.2f)));
    }

    private IEnumerator<float> Watch(float periodSeconds)
    {
        while (true)
        {
            yield return periodSeconds;
            bool isNear = Util.DistanceToPlayer(Position) <= SeenWithin;
            // The first effect stands for all, since they are switched together; Start guarantees
            // that there is one.
            if (Object.Parent is { Active: false } || psObjArr[0].Active == isNear)
                continue;
            foreach (var effect in psObjArr)
                effect.Active = isNear;
        }
    }
}

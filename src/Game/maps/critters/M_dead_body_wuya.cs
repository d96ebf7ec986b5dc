/*
 * Lets a crow peck at random until it is scared off. reset chooses which way it faces, both at the
 * start and on each spawn, and Update keeps to that side when it draws an action. flyNow sets
 * isFly, which ends the pecking and makes further calls do nothing, and destroys the crow after
 * its flight.
 */
namespace EmberWilds;

/// <summary>A crow that pecks about until the player comes near.</summary>
public class M_dead_body_wuya : PlayerZone
{
    private const float FlightSeconds = 3;

    public Figure anim;
    public SceneObject[] flyToPosArr = [];

    public bool isBack,
        isFly;

    public float nextActionTip;

    public void reset()
    {
        (isBack, isFly, nextActionTip) = (World.Chance.Percent(50), false, 0);
        anim.Play(isBack ? "back_idle" : "front_idle");
    }

    public void flyNow()
    {
        if (isFly)
            return;
        isFly = true;
        // Needs at least one place to fly to.
        var target = World.Chance.Pick(flyToPosArr).Position;
        (anim.FlipX, anim.Layer, anim.HasShadow) = (target.X > Position.X, GameWorld.OverheadLayer, false);
        anim.Play("fly");
        World.Tweens.Move(Object, target, FlightSeconds).Ease(Ease.Linear);
        Audio_Util.Play("dead_body_wuya_fly", Object);
        After(FlightSeconds, Object.Destroy);
    }

    protected override void Start() => reset();

    protected override void OnSpawned() => reset();

    protected override void PlayerEnters() => flyNow();

    protected override void Update()
    {
        // The countdown is 0 after a reset, so the first action comes without a pause.
        if (isFly || !Clock.CountDown(ref nextActionTip))
            return;
        nextActionTip = Util.rndInt(1, 3);
        string action = (isBack, Pecks: World.Chance.Percent(50)) switch
        {
            (true, true) => "back_action_1",
            (true, false) => "back_action_2",
            (false, true) => "front_action_1",
            (false, false) => "front_action_2",
        };
        // Starts from the beginning, so that the same action can be seen twice in a row.
        anim.Play(action, from: 0);
    }
}

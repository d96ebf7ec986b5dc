/*
 * Gives the tutorial scenes their small stage directions: speech, hints, poses, walks and timed
 * steps. The scenes call At several times in a row, and each call plans its steps from that same
 * moment, so the times don't add up.
 */
namespace EmberWilds;

public partial class GuideFirst
{
    private static void Say(string text, float seconds) =>
        Registry.Hud.ShowSpeech(LangUtil.getStr(text), seconds);

    private static void ClearToast() => Registry.Hud.showAlertTxt("", seconds: 0);

    private static void Hint(SceneObject hint, float seconds)
    {
        hint.Active = true;
        Timeline.Plan(seconds, () => hint.Active = false);
    }

    private static void Groan() => Audio_Util.Play("walk_call_ren");

    private static void EndGroans() => Audio_Util.Stop("walk_call_ren");

    private static void Stand(int facing)
    {
        Registry.Hero.Movement.playerDir = facing;
        Registry.Hero.Movement.playIdleAnim();
    }

    private static void Pose(string state) => Registry.Hero.Movement.PlayInScene(state, Facing.DownRight);

    private static void Halt()
    {
        Audio_Util.Stop("player_walk");
        Pose("guide_idle");
    }

    /// <summary><c>gait</c> is the animation.</summary>
    private void Walk(SceneObject to, float seconds, string gait)
    {
        // Nothing here ends the sound or the animation on arrival, so the scene has to plan Halt
        // for that moment, as step1 does with a walk of 5 seconds and At(5, Halt).
        World.Tweens.Move(Registry.Hero.Object, to.Position, seconds).Ease(Ease.Linear);
        Audio_Util.Play("player_walk");
        Pose(gait);
    }

    /// <summary>Plans steps for a time, in seconds from the beginning of the scene.</summary>
    private void At(float seconds, params Action[] steps)
    {
        foreach (var step in steps)
            After(seconds, step);
    }
}

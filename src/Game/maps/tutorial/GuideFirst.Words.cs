/*
 * Gives the tutorial's scenes short calls for speech, sound, pose and hints; Hint returns at once
 * and leaves the switching off to Timeline.
 */
namespace EmberWilds;

// What he says, and the hints
public partial class GuideFirst
{
    private static void Say(string text, float seconds) =>
        Registry.Hud.ShowSpeech(LangUtil.getStr(text), seconds);

    private static void ClearToast() => Registry.Hud.showAlertTxt("", seconds: 0);

    private static void Groan() => Audio_Util.Play("walk_call_ren");

    /// <summary>
    /// Stops the sound by the name that Groan plays, so both names must change together.
    /// </summary>
    private static void EndGroans() => Audio_Util.Stop("walk_call_ren");

    private static void Stand(int facing)
    {
        Registry.Hero.Movement.playerDir = facing;
        Registry.Hero.Movement.playIdleAnim();
    }

    private static void Hint(SceneObject hint, float seconds)
    {
        hint.Active = true;
        Timeline.Plan(seconds, () => hint.Active = false);
    }

    /// <summary>
    /// Each step gets the same delay, so the steps don't wait for one another.
    /// </summary>
    private void At(float seconds, params Action[] steps)
    {
        foreach (var step in steps)
            After(seconds, step);
    }
}

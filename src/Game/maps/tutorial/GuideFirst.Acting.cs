namespace EmberWilds;

// What he says and does in the scenes, what is heard there, and the hints
public partial class GuideFirst
{
    private static void Say(string text, float seconds) =>
        Registry.Hud.ShowSpeech(LangUtil.getStr(text), seconds);

    /// <summary>Takes the present line away.</summary>
    private static void ClearToast() => Registry.Hud.showAlertTxt("", seconds: 0);

    /// <summary>Shows a pointer of the display for a while.</summary>
    private static void Hint(SceneObject hint, float seconds)
    {
        hint.Active = true;
        Timeline.Plan(seconds, () => hint.Active = false);
    }

    /// <summary>One of his mates groans.</summary>
    private static void Groan() => Audio_Util.Play("walk_call_ren");

    private static void EndGroans() => Audio_Util.Stop("walk_call_ren");

    /// <summary>He stands and looks there.</summary>
    private static void Stand(int facing)
    {
        Registry.Hero.Movement.playerDir = facing;
        Registry.Hero.Movement.playIdleAnim();
    }

    /// <summary>He plays this state.</summary>
    private static void Pose(string state) => Registry.Hero.Movement.PlayInScene(state, Facing.DownRight);

    private static void Halt()
    {
        Audio_Util.Stop("player_walk");
        Pose("guide_idle");
    }

    /// <summary>He walks there in the state that <c>gait</c> names.</summary>
    private void Walk(SceneObject to, float seconds, string gait)
    {
        World.Tweens.Move(Registry.Hero.Object, to.Position, seconds).Ease(Ease.Linear);
        Audio_Util.Play("player_walk");
        Pose(gait);
    }

    /// <summary>Does this so many seconds after the scene has begun.</summary>
    private void At(float seconds, params Action[] steps)
    {
        foreach (var step in steps)
            After(seconds, step);
    }
}

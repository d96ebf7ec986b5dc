/*
 * Runs the ending as a single routine: the farewell talk, the boarding, then the film. Meanwhile
 * Update watches the HUD and places the player beside the speaker once her story opens.
 */
namespace EmberWilds;

public sealed partial class Ending
{
    private static readonly Vector2 BesideHer = new(0.8f, -0.1f);

    private bool _isBesideHer;

    private void SayGoodbye()
    {
        SendCompanyAhead();
        // The parts are lazy iterators, so Departure takes the screen only after Farewell has run
        // out.
        World.Routines.Run(this, Farewell().Concat(Departure()).Concat(Epilogue()).GetEnumerator());
    }

    /// <summary>Hides pets and followers.</summary>
    private static void SendCompanyAhead()
    {
        Registry.Hero.hidePet();
        Registry.Hero.HideFollowers();
    }

    protected override void Update()
    {
        bool isFarewell = Registry.Hud.isPlayingStory && Registry.Hud.curStoryNpcObj == farewell.Object;
        // True only in the frame in which the farewell opens; otherwise the move would start again
        // every frame.
        if (isFarewell && !_isBesideHer)
        {
            SendCompanyAhead();
            Registry.Hero.BecomeHimself();
            World.Tweens.Move(Registry.Hero.Object, farewell.Position + BesideHer, StepSeconds);
            Registry.Hero.Movement.playerDir = Facing.Left;
            Registry.Hero.Movement.playIdleAnim();
        }
        _isBesideHer = isFarewell;
    }

    private IEnumerable<float> Farewell()
    {
        foreach (float wait in PassingWords.HearOut())
            yield return wait;
        // A farewell already marked or finished isn't started again, and the routine goes straight
        // on.
        if (Util.HasNeverHappened(FarewellKey) && !farewell.isStoryEnd)
            farewell.startTalk();
        while (Registry.Hud.isPlayingStory)
            yield return Routines.NextFrame;
        Util.MarkAsHappened(FarewellKey); // this comes last, so that a player who quits in the middle hears it all again
    }
}

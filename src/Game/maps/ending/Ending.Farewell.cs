namespace EmberWilds;

// He says goodbye
public sealed partial class Ending
{
    private static readonly Vector2 BesideHer = new(0.8f, -0.1f);

    private bool _isBesideHer;

    private void SayGoodbye()
    {
        SendCompanyAhead();
        World.Routines.Run(this, Farewell().Concat(Departure()).Concat(Epilogue()).GetEnumerator());
    }

    /// <summary>They took the freighter, as he is told in the farewell.</summary>
    private static void SendCompanyAhead()
    {
        Registry.Hero.hidePet();
        Registry.Hero.HideFollowers();
    }

    /// <summary>However the farewell has begun, he stands alone, and not before her.</summary>
    protected override void Update()
    {
        bool isFarewell = Registry.Hud.isPlayingStory && Registry.Hud.curStoryNpcObj == farewell.Object;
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
        if (Util.HasNeverHappened(FarewellKey) && !farewell.isStoryEnd)
            farewell.startTalk();
        while (Registry.Hud.isPlayingStory)
            yield return Routines.NextFrame;
        Util.MarkAsHappened(FarewellKey); // only now: whoever quits in the middle hears it all
    }
}

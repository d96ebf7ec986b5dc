namespace EmberWilds;

// The hero is brought before the speaker
public sealed partial class UnmissableTalk
{
    private static readonly Vector2 Beside = new(0.6f, -0.1f);

    private void Begin(Action? then)
    {
        (_isHeard, _isComing, _then) = (true, true, then);
        Registry.Hero.Movement.stopMove();
        World.Routines.Run(this, ComeUp());
    }

    /// <summary>
    /// Whoever has something to tell has his say first: it is about what was before.
    /// A fight or his haste may have led the hero on, and so he is brought before the speaker.
    /// </summary>
    private IEnumerator<float> ComeUp()
    {
        Cutscene.Begin();
        if (cast.Length > 0)
            ShowCompany(false);
        // Asked each frame, it also holds back new words and forgets what was only to be muttered
        while (Registry.IsPlayerDead || PassingWords.MustFinishFirst() || V_Gameing_UI_Root.IsPlaceBeingNamed)
            yield return Routines.NextFrame;
        Registry.Hero.BecomeHimself();
        if (FetchesHim)
        {
            speaker!.FallSilent(); // or he would be offered the key there
            Registry.Hero.TravelCover.Darken();
            yield return FadeSeconds;
            var side = Registry.Hero.Position.X < speaker.Position.X ? -Beside : Beside;
            Registry.Hero.setPlayerPos(
                stand?.Position ?? World.Paths.Nearest(speaker.Position + side),
                WhoComesAlong.All
            );
            ShowCompany(false);
            Registry.Hero.TravelCover.Lighten();
            yield return FadeSeconds;
        }
        Cutscene.End();
        speaker!.startTalk();
        _isComing = false;
    }
}

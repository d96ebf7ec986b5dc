namespace EmberWilds;

// How the player is brought to a person whom he mustn't miss
public sealed partial class UnmissableTalk
{
    private static readonly Vector2 Beside = new(0.6f, -0.1f);

    private void Begin(Action? then)
    {
        (_isHeard, _isComing, _then) = (true, true, then);
        Registry.Hero.Movement.stopMove();
        World.Routines.Run(this, ComeUp());
    }

    /// <summary>Begins the talk.</summary>
    private IEnumerator<float> ComeUp()
    {
        Cutscene.Begin();
        if (cast.Length > 0)
            ShowCompany(false);
        while (Registry.IsPlayerDead || PassingWords.HoldUp() || V_Gameing_UI_Root.IsPlaceBeingNamed)
            yield return Routines.NextFrame;
        Registry.Hero.BecomeHimself();
        if (FetchesHim)
        {
            speaker!.FallSilent(); // otherwise the use button would appear when the player is put beside the speaker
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

using EmberWilds;
using EmberWilds.Rehearsal;

namespace Play;

/// <summary>Plays a mode on a map of its own, from the button that begins it until the player is home again, however it ends.</summary>
internal sealed class Expedition(Hands hands, TestPlayer tester)
{
    private const int MostDeaths = 2;
    private const float TravelSeconds = 2,
        UsualSeconds = 420;
    private const string AnyPartner = "UI_OtherPlayerItem[0]/chooseBtn";

    private bool IsHome => MapId.IsHub(hands.Player.getCurMapId()) && Entrance.HasArrived;
    private float Now => hands.Session.World.Clock.RealNow;

    /// <returns>False if there is no such button now.</returns>
    public bool BeginAndPlay(string key, float mostSeconds = UsualSeconds)
    {
        if (!hands.Session.IsShown(key) || !hands.Tap(hands.Session.Find(key)))
            return false;
        hands.Session.Run(TravelSeconds);
        if (Registry.OpenChoice == ChooseKind.SkipFloors && hands.Tap(Registry.Hud.SecondChoiceKey))
            hands.Session.Run(TravelSeconds);
        if (hands.Session.IsShown(AnyPartner) && hands.Tap(hands.Session.Find(AnyPartner)))
            hands.Session.Run(TravelSeconds);
        Play(mostSeconds);
        return true;
    }

    /// <summary>Plays from the mode's map until the player is home. If it takes too long, he leaves by the pause menu.</summary>
    public void Play(float mostSeconds = UsualSeconds)
    {
        float end = Now + mostSeconds;
        int deaths = tester.Deaths;
        tester.PlayUntil(() => IsHome || tester.Deaths > deaths + MostDeaths || Now > end);
        if (!IsHome)
            hands.GoHome();
    }
}

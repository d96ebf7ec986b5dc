using EmberWilds;
using EmberWilds.Rehearsal;

namespace Play;

/// <summary>Plays a mode on a map of its own until the player is home again.</summary>
internal sealed class Expedition(Hands hands, TestPlayer tester)
{
    private const int MostDeaths = 2;
    private const float TravelSeconds = 2,
        UsualSeconds = 420;
    private const string AnyPartner = "UI_OtherPlayerItem[0]/chooseBtn";

    private bool IsHome => MapId.IsHub(hands.Player.getCurMapId()) && Entrance.HasArrived;
    private float Now => hands.Session.World.Clock.RealNow;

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

    /// <summary>If the mode takes too long, the player leaves by the pause menu.</summary>
    public void Play(float mostSeconds = UsualSeconds)
    {
        float end = Now + mostSeconds;
        int deaths = tester.Deaths;
        tester.PlayUntil(() => IsHome || tester.Deaths > deaths + MostDeaths || Now > end);
        if (!IsHome)
            hands.GoHome();
    }
}

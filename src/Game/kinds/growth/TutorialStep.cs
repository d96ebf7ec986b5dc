namespace EmberWilds;

/// <summary>The steps of the tutorial that the server is told of, in the order in which players come to them.</summary>
public static class TutorialStep
{
    public const string Wakes = "tut#1";
    public const string TakesClub = "tut#2";
    public const string MeetsMates = "tut#3";
    public const string MayStrike = "tut#4";
    public const string WinsFirstFight = "tut#5";
    public const string FilmBegins = "tut#6";
    public const string FilmIsOver = "tut#7";
    public const string FindsMedicine = "tut#8";
    public const string RunsThroughTraffic = "tut#9";
    public const string IsHandedGun = "tut#10";
    public const string PlatformsFail = "tut#11";
    public const string FurnaceFails = "tut#12";
    public const string FightsOnPlatforms = "tut#13";
    public const string FirstLift = "tut#14";
    public const string SecondLift = "tut#15";
    public const string ThirdLift = "tut#16";
}

using EmberWilds;
using EmberWilds.Rehearsal;

namespace Play;

/// <summary>A mode, and how a player comes to it.</summary>
/// <param name="Window">The way to it is walked first.</param>
/// <param name="Keys">Those that set out from there.</param>
/// <param name="Reward">Has grown when he is home again.</param>
internal sealed record Mode(string Name, int Map, string Window, string[] Keys, Func<long> Reward)
{
    /// <summary>How many maps the game draws the first one from. He sets out until he has seen them all.</summary>
    public int Maps { get; init; } = 1;

    /// <summary>A run goes from one to the next.</summary>
    public bool GoesFromMapToMap { get; init; }

    /// <summary>What tells one of them from the others.</summary>
    public Func<string> Place { get; init; } = static () => Registry.MapScene.Replace("chapter_", "");

    /// <summary>A defeat brings something too: a boss keeps his wounds, and a hunt counts until then.</summary>
    public bool MayBeLost { get; init; }

    /// <summary>He rests at home until his mech is ready.</summary>
    public bool TakesMech { get; init; }

    /// <summary>0 = that of the account which its window is shown with.</summary>
    public int Level { get; init; }

    /// <summary>0 = that on which its window is shown.</summary>
    public int ServerDay { get; init; }

    /// <summary>What else he has by then.</summary>
    public Action<PlayerObj>? Outfit { get; init; }

    public SessionSetup Setup
    {
        get
        {
            var setup = Ways.Find(Window)!.Setup;
            return setup with
            {
                Level = Level > 0 ? Level : setup.Level,
                Day = ServerDay > 0 ? ServerDay : setup.Day,
                Prepare = setup.Prepare + Outfit,
            };
        }
    }

    /// <summary>By its window and keys, until the map is there.</summary>
    /// <returns>What he has of the mode's reward when he leaves.</returns>
    public long SetOut(Session session)
    {
        if (TakesMech)
            session.Run(Consts.jijia_change_cd_sec);
        Ways.Find(Window)!.Walk(session);
        long before = Reward();
        foreach (string key in Keys)
        {
            session.RunUntil(() => session.IsShown(key), mostSeconds: 5, $"\"{key}\" is shown");
            session.Tap(key);
        }
        session.RunUntil(() => IsOn && Entrance.HasArrived);
        return before;
    }

    /// <summary>The player is on a map of this mode.</summary>
    public bool IsOn =>
        !MapId.IsHub(Registry.Player.getCurMapId()) && Family(Registry.MapScene) == Family(MapScenes.Of(Map));

    /// <summary>Without its number: a map may draw one of several scenes.</summary>
    private static string Family(string scene) => scene.TrimEnd([.. "0123456789"]);

    public override string ToString() => Name;
}

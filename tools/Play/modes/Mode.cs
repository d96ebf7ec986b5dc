using EmberWilds;
using EmberWilds.Rehearsal;

namespace Play;

/// <summary>A mode, and how a player gets into it.</summary>
/// <param name="Window">As <see cref="Ways"/> names it.</param>
/// <param name="Reward">How much the player has of what the mode pays; it must be more when he is home again.</param>
internal sealed record Mode(string Name, int Map, string Window, string[] Keys, Func<long> Reward)
{
    /// <summary>The game picks one of the maps by chance, so the player starts again until he has seen all.</summary>
    public int Maps { get; init; } = 1;

    public bool GoesFromMapToMap { get; init; }

    public Func<string> Place { get; init; } = static () => Registry.MapScene.Replace("chapter_", "");

    /// <summary>True when a defeat also brings something.</summary>
    public bool MayBeLost { get; init; }

    public bool TakesMech { get; init; }

    /// <summary>The player's level; 0 = as in the window's <see cref="Way"/>.</summary>
    public int Level { get; init; }

    /// <summary>0 = as in the window's <see cref="Way"/>.</summary>
    public int ServerDay { get; init; }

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

    /// <returns>How much the player had of the mode's reward before he left.</returns>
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

    public bool IsOn =>
        !MapId.IsHub(Registry.Player.getCurMapId()) && Family(Registry.MapScene) == Family(MapScenes.Of(Map));

    /// <summary>Without its number, since a map can use one of several scenes.</summary>
    private static string Family(string scene) => scene.TrimEnd([.. "0123456789"]);

    public override string ToString() => Name;
}
